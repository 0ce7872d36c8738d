import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Inicio',
  stats: 'Progreso',
  allSessions: 'Diario',
  programs: 'Programas',
  templates: 'Guardados',
} as const satisfies Translation<typeof english>
