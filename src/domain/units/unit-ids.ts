/** The numbers by which drills and sets name their tracking type. `tracking-types.ts` says what each is made of. */
export const weightReps = 1
export const timeDistance = 2
export const weightDistanceTime = 3
export const repsOnly = 4
export const timeOnly = 5
export const repsTime = 6
