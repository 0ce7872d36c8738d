import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: 'I dag',
  yesterday: 'I går',
  sunday: 'söndag',
  monday: 'måndag',
  tuesday: 'tisdag',
  wednesday: 'onsdag',
  thursday: 'torsdag',
  friday: 'fredag',
  saturday: 'lördag',
} as const satisfies Translation<typeof english>
