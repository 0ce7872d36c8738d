import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

export const dates = {
  today: "Aujourd'hui",
  yesterday: 'Hier',
  sunday: 'Dimanche',
  monday: 'Lundi',
  tuesday: 'Mardi',
  wednesday: 'Mercredi',
  thursday: 'Jeudi',
  friday: 'Vendredi',
  saturday: 'Samedi',
} as const satisfies Translation<typeof english>
