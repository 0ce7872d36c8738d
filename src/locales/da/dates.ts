import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: 'I dag',
  yesterday: 'I går',
  sunday: 'søndag',
  monday: 'mandag',
  tuesday: 'tirsdag',
  wednesday: 'onsdag',
  thursday: 'torsdag',
  friday: 'fredag',
  saturday: 'lørdag',
} as const satisfies Translation<typeof english>
