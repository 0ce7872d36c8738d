export const tabs = {
  home: 'Start',
  stats: 'Progress',
  allSessions: 'Log',
  programs: 'Programs',
  templates: 'Saved workouts',
} as const
