import { isDeepStrictEqual } from 'node:util'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { normalizeLoggedSet } from '@/domain/sets/normalize-logged-set'
import { withRecordedLoad } from '@/domain/sets/recorded-load'
import { loadSetupSnapshotPatch } from '@/domain/sets/set-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { LoadValue } from '@/domain/units/load-value'
import { unitTracksRir } from '@/domain/units/tracking-types'
import { weightReps } from '@/domain/units/unit-ids'
import type { AddSetInput, EditSetInput } from './set-shapes'

function toStoredSet(fields: object, drill: DrillRecord | undefined): LoggedSet {
  const set = normalizeLoggedSet(fields)
  const seconds = durationSecondsOf(set)
  const duration =
    seconds > 0 ? { minute: Math.floor(seconds / 60), second: seconds % 60 } : { minute: null, second: null }
  const rir = unitTracksRir(set.unitId) ? set.rir : null
  return withRecordedLoad({ ...set, ...duration, repetitions: set.repetitions || null, rir }, drill)
}

/** The drill may be unknown: an own drill that never arrived must not cost the lifter its sets. */
export function newSet(
  input: AddSetInput & { id: string; registered: string },
  { date, ownWeight }: TrainingDay,
  drill: DrillRecord | undefined,
): LoggedSet {
  const unitId = input.unitId ?? drill?.unitId ?? weightReps
  return toStoredSet({ ...input, date, ownWeight, unitId, categoryId: drill?.categoryId, revision: 1 }, drill)
}

/** Their loads follow, where those depend on the body. */
export function setsAtWeight(
  sets: readonly LoggedSet[],
  ownWeight: LoadValue,
  drillsById: ReadonlyMap<number, DrillRecord>,
): LoggedSet[] {
  return sets.map((set) => withRecordedLoad({ ...set, ownWeight }, drillsById.get(set.drillId)))
}

export function editedSet(set: LoggedSet, edit: EditSetInput, drill: DrillRecord | undefined): LoggedSet {
  const { equipmentLoadSetupId, load, assistanceLoad, addonLoad } = edit
  const snapshot = loadSetupSnapshotPatch(set, { equipmentLoadSetupId, load, assistanceLoad, addonLoad })
  const edited = toStoredSet({ ...set, ...edit, ...snapshot }, drill)
  // The edit has come before, with a workout that was given back, and another device may have gone on from there.
  if (isDeepStrictEqual(plainCopy(edited), set)) return set
  return { ...edited, revision: (set.revision ?? 0) + 1 }
}
