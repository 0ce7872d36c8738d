import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

export const tabs = {
  home: 'Start',
  stats: 'Progress',
  allSessions: 'Log',
  programs: 'Programs',
  templates: 'Saved workouts',
} as const satisfies Translation<typeof english>
