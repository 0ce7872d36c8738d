import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Início',
  stats: 'Progresso',
  allSessions: 'Histórico',
  programs: 'Programas',
  templates: 'Treinos salvos',
} as const satisfies Translation<typeof english>
