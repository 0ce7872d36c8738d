/*
 * Supplies the Italian names of the main tabs.
 */
import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

/**
 * Keys follow the English module and not the visible word: `stats` reads «Progressi» and
 * `allSessions` reads «Diario».
 */
export const tabs = {
  home: 'Inizio',
  stats: 'Progressi',
  allSessions: 'Diario',
  programs: 'Programmi',
  templates: 'Allenamenti salvati',
} as const satisfies Translation<typeof english>
