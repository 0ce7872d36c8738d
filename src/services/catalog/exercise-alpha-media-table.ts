import type { ExerciseAlphaMediaEntry } from './exercise-media'

/** The instruction pictures that ship, by exercise image id. The picture script writes this file. */
export const exerciseAlphaMediaTable: Readonly<Record<string, ExerciseAlphaMediaEntry>> = {}
