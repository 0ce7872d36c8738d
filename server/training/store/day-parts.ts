import { isDeepStrictEqual } from 'node:util'
import { ownParts, type PartRevisions } from '@/domain/training-days/day-parts'
import type { TrainingDay } from '@/domain/training-days/training-day'

const ownKeys: readonly string[] = ownParts

/** What any change of a day brings along, and what goes with its planned drills. */
const followingKeys = ['lastActivityAt', 'exercises', 'reopenPendingDrillIds']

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
