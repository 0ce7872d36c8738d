import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: 'I dag',
  yesterday: 'Yesterday',
  sunday: 'Sunday',
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thursday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
} as const satisfies Translation<typeof english>
