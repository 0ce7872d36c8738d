import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Commencer',
  stats: 'Progrès',
  allSessions: 'Journal',
  programs: 'Programmes',
  templates: 'Entraînements enregistrés',
} as const satisfies Translation<typeof english>
