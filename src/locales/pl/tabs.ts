/*
 * Supplies the Polish names of the main tabs.
 */
import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

/**
 * Keys and labels differ in places: `allSessions` reads "Dziennik" and `stats` reads "Postęp".
 */
export const tabs = {
  home: 'Start',
  stats: 'Postęp',
  allSessions: 'Dziennik',
  programs: 'Programy',
  templates: 'Zapisane treningi',
} as const satisfies Translation<typeof english>
