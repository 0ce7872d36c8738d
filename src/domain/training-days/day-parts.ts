import type { TrainingDay } from './training-day'

/** The revision up to which a device has seen the day's own fields, rather than its sets. */
export const fieldsRevisionOf = (day: TrainingDay): number => day.fieldsRevision ?? day.revision

/** What a device changes of a day without touching the remainder: its times, its end and the plan that it follows. */
export const ownParts = [
  'note',
  'drillNotes',
  'ownWeight',
  'supersets',
  'trainingGuidance',
  'pendingDrillIds',
] as const satisfies (keyof TrainingDay)[]

/** The last change of each part of a day, rather than of its sets. */
export type PartRevisions = Record<(typeof ownParts)[number] | 'remainder', number>

export function allPartsAt(revision: number): PartRevisions {
  return {
    note: revision,
    drillNotes: revision,
    ownWeight: revision,
    supersets: revision,
    trainingGuidance: revision,
    pendingDrillIds: revision,
    remainder: revision,
  }
}
