import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Start',
  stats: 'Voortgang',
  allSessions: 'Logboek',
  programs: "Programma's",
  templates: 'Opgeslagen trainingen',
} as const satisfies Translation<typeof english>
