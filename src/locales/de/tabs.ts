import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Start',
  stats: 'Fortschritt',
  allSessions: 'Tagebuch',
  programs: 'Programme',
  templates: 'Gespeicherte Trainings',
} as const satisfies Translation<typeof english>
