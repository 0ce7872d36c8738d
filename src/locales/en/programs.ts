export const programs = {
  loadProgramError: 'Could not load program',
  eachSessionNeedsExercise: 'Each workout must have at least one exercise',
  previewFailed: 'Could not create program suggestion',
  saveFailed: 'Could not save program',
  deleteFailed: 'Could not delete program',
  restartFailed: 'Could not restart program',
  withoutSessions: 'The program has no workouts.',
  deloadChoiceRequired: 'Choose whether to start the easier week or skip it before your next workout.',
  completed: 'The program is complete',
  allMusclesResting: 'The program workout only targets muscle groups that are set to full rest.',
} as const
