export const superset = {
  modeForExercise: 'Training mode for {exercise}',
  create: 'Create superset',
  choose: 'Choose two exercises',
  description:
    'A superset means doing two exercises back to back: one set of each, then a rest. Warm-ups are done separately.',
  label: 'Superset {label}',
  remove: 'Unpair',
  resume: 'Resume superset',
  next: 'Next round: {exercise}',
  direct: 'Go straight to {exercise}',
  same: 'One more set here',
  finish: 'Finish this exercise',
  finishPair: 'Finish superset',
  switchHint: 'No rest between exercises',
  restHint: 'Rest between rounds',
  error: 'Could not save the superset. Try again.',
} as const
