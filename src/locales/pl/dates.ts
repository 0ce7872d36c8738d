import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: 'Dzisiaj',
  yesterday: 'Wczoraj',
  sunday: 'Niedziela',
  monday: 'Poniedziałek',
  tuesday: 'Wtorek',
  wednesday: 'Środa',
  thursday: 'Czwartek',
  friday: 'Piątek',
  saturday: 'Sobota',
} as const satisfies Translation<typeof english>
