/** The rows of the profile page, in the groups that fold out. */
export const profileGroups = [
  {
    key: 'training',
    icon: 'free-workout',
    rows: [
      'experienceLevel',
      'prioritizedMuscleGroups',
      'defaultFreeTrainingMode',
      'preferredWeightUnit',
      'weightDisplayMode',
    ],
  },
  { key: 'personal', icon: 'person', rows: ['bodyVariant', 'birthYear', 'height'] },
  {
    key: 'app',
    icon: 'sliders',
    rows: ['language', 'drillLanguage', 'theme', 'celebrationSounds', 'restNotifications'],
  },
] as const

export type ProfileRowKey = (typeof profileGroups)[number]['rows'][number]
