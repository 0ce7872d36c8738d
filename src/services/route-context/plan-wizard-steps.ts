/** The steps of making a program, as the address names them. */
export const programSteps = {
  basics: '1',
  goal: '2',
  focusMuscle: '2b',
  type: '3',
  locations: '4',
  exercises: '5',
  workouts: '6',
  summary: '7',
} as const
export type ProgramStep = (typeof programSteps)[keyof typeof programSteps]

/** The steps of making a saved workout. One that is taken over from a past day asks for its locations third. */
export const savedWorkoutSteps = {
  kind: '1',
  locations: '2',
  duration: '3',
  exercises: '4',
  targets: '5',
  name: '6',
} as const
export type SavedWorkoutStep = (typeof savedWorkoutSteps)[keyof typeof savedWorkoutSteps]
