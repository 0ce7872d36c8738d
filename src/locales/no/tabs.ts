import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Start',
  stats: 'Statistikk',
  allSessions: 'Økter',
  programs: 'Programmer',
  templates: 'Lagrede økter',
} as const satisfies Translation<typeof english>
