import { isDeepStrictEqual } from 'node:util'
import type { TrainingDay } from '@/domain/training-days/training-day'

/** What a device changes of a day without touching the remainder: its times, its end and the plan that it follows. */
export const ownParts = [
  'note',
  'drillNotes',
  'ownWeight',
  'supersets',
  'trainingGuidance',
  'pendingDrillIds',
] as const satisfies (keyof TrainingDay)[]

const ownKeys: readonly string[] = ownParts

/** What any change of a day brings along. */
const followingKeys = ['lastActivityAt', 'exercises']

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

export const latestOfParts = (revisions: PartRevisions): number => Math.max(...Object.values(revisions))

/** An own part counts as changed once it is named, or a device that gives back an older state would outrank it. */
export function partsAfter(
  before: PartRevisions,
  day: TrainingDay,
  fields: Partial<TrainingDay>,
  revision: number,
): PartRevisions {
  const changesRemainder = Object.entries(fields).some(
    ([key, value]) =>
      ![...ownKeys, ...followingKeys].includes(key) && !isDeepStrictEqual(value, day[key as keyof TrainingDay]),
  )
  const after = { ...before, ...(changesRemainder && { remainder: revision }) }
  for (const part of ownParts) if (part in fields) after[part] = revision
  return after
}
