export const errors = {
  missingDayForExerciseChange: 'The workout for this exercise is missing',
  exerciseChangeUnavailable: 'This exercise cannot be switched right now',
  createFreeSessionFailed: 'Could not create free workout',
  createSessionFailed: 'Could not create workout',
  missingSelectedExercises: 'No exercises selected',
  clientUpgradeRequired:
    'This version of Tovrik is no longer supported. Update the app, or reload the website, to continue.',
  unexpectedWithCode: 'Something went wrong. Try again. Error code: {errorId}',
} as const
