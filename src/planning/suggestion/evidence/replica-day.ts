import { groupBy } from '@/domain/basics/lists'
import { buildEvidenceDays } from '@/domain/prescription/build-evidence-days'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { readHistoryRevision } from '@/domain/training-days/record-revisions'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { createRecordMemo } from './record-memo'

/** What the evidence reads of a day of the training log. */
export type ReplicaDay = Pick<
  TrainingDay,
  'dayId' | 'date' | 'detailLoaded' | 'detailRevision' | 'startedAt' | 'registered' | 'muscleScoresV2' | 'exercises'
> & { revision?: number }

/** The device's days, set against the server's evidence. */
export interface Replica {
  /** The days that speak for themselves: loaded, not deleted and not after the reference date. */
  replacingDays: readonly ReplicaDay[]
  /** The days whose server evidence no longer counts: the replacing and the deleted ones. */
  replacedDayIds: ReadonlySet<string>
  replacedDates: ReadonlySet<string>
  locallyChangedDayIds: ReadonlySet<string>
  /** The device holds every day that the server knows, and so needs none of the server's counts. */
  isComplete: boolean
}

export interface DaySets {
  /** The sets that did not fail to synchronise. */
  sets: readonly LoggedSet[]
  byDrill: ReadonlyMap<number, readonly LoggedSet[]>
}

const rememberSets = createRecordMemo<DaySets>()
const rememberEvidence = createRecordMemo<readonly EvidenceDay[]>()

/** A changed day is a new record, or announces its change; so one logged set costs the work of one day. */
export function setsOfDay(day: ReplicaDay): DaySets {
  return rememberSets(day, [readHistoryRevision(day)], () => {
    const sets = day.exercises.filter((set) => !isFailedSet(set))
    return { sets, byDrill: groupBy(sets, (set) => set.drillId) }
  })
}

/** What the day says of one drill. */
export function evidenceOfDay(day: ReplicaDay, drillId: number): readonly EvidenceDay[] {
  const sets = setsOfDay(day).byDrill.get(drillId)
  if (!sets) return []
  return rememberEvidence(sets, [], () => {
    const times = { sessionStartedAt: day.startedAt ?? null, sessionRegisteredAt: day.registered ?? null }
    const evidenceDays = buildEvidenceDays(sets, new Map([[day.dayId, day.revision ?? 0]]))
    return evidenceDays.map((evidenceDay) => Object.assign(evidenceDay, times))
  })
}
