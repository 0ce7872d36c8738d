/*
 * Supplies Portuguese names for today, yesterday and the weekdays.
 */
import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

/**
 * Entries are found by key, so listing Sunday first sets no week start.
 */
export const dates = {
  today: 'Hoje',
  yesterday: 'Ontem',
  sunday: 'Domingo',
  monday: 'Segunda-feira',
  tuesday: 'Terça-feira',
  wednesday: 'Quarta-feira',
  thursday: 'Quinta-feira',
  friday: 'Sexta-feira',
  saturday: 'Sábado',
} as const satisfies Translation<typeof english>
