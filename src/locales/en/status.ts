export const status = {
  muscleStatusTitle: 'Muscle status',
  muscleLoadTitle: 'Muscle load',
  recoveryTitle: 'Recovery',
  seeMuscleLoad: 'View muscle load',
  seeRecovery: 'View recovery',
} as const
