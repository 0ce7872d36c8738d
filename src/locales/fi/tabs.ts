import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Aloitus',
  stats: 'Edistyminen',
  allSessions: 'Harjoitukset',
  programs: 'Ohjelmat',
  templates: 'Tallennetut harjoitukset',
} as const satisfies Translation<typeof english>
