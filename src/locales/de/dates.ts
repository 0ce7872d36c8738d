/*
 * Gives the German names for today, yesterday and the seven weekdays.
 */
import type { dates as english } from '../en/dates'
import type { Translation } from '../message-types'

/**
 * The weekdays start with Sunday, the same order as JavaScript's `Date.getDay()`, where 0 is
 * Sunday. Since the entries are looked up by name, a numeric day has to be mapped to its key
 * first; 3, for example, belongs to `wednesday`.
 */
export const dates = {
  today: 'Heute',
  yesterday: 'Gestern',
  sunday: 'Sonntag',
  monday: 'Montag',
  tuesday: 'Dienstag',
  wednesday: 'Mittwoch',
  thursday: 'Donnerstag',
  friday: 'Freitag',
  saturday: 'Samstag',
} as const satisfies Translation<typeof english>
