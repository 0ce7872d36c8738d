import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: 'Tänään',
  yesterday: 'Eilen',
  sunday: 'Sunnuntai',
  monday: 'Maanantai',
  tuesday: 'Tiistai',
  wednesday: 'Keskiviikko',
  thursday: 'Torstai',
  friday: 'Perjantai',
  saturday: 'Lauantai',
} as const satisfies Translation<typeof english>
