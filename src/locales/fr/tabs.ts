import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Accueil',
  stats: 'Progrès',
  allSessions: 'Journal',
  programs: 'Programmes',
  templates: 'Séances types',
} as const satisfies Translation<typeof english>
