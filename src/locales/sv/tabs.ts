import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Start',
  stats: 'Framsteg',
  allSessions: 'Logg',
  programs: 'Program',
  templates: 'Sparade träningspass',
} as const satisfies Translation<typeof english>
