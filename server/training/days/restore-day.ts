import * as v from 'valibot'
import type { RestoreDayReply } from '@/domain/api/day-wire'
import { distinct, latestText } from '@/domain/basics/lists'
import { applyDayTimingEvent } from '@/domain/days/lifecycle-events'
import type { EquipmentProfileSnapshot } from '@/domain/equipment/equipment-profile'
import { parseSupersets } from '@/domain/plans/supersets'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { defineChange } from '../../calls/define-call'
import { catalogIdShape, idShape, numberShape, parseInput, readOrRefuse, recordShape } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { completeProgramDay } from '../../plans/program-completion'
import { saveDay, saveDayFields } from '../save-day'
import { saveSets } from '../sets/save-sets'
import { newSet } from '../sets/set-entries'
import { addSetShape } from '../sets/set-shapes'
import { readStoredDay, requireStoredDay, type StoredDay } from '../store/day-store'
import { readSet } from '../store/set-store'
import { carriedShape, dateShape, measureShape, momentShape, parsedShape } from '../value-shapes'
import { dayContentEntries, entryModeShape, ownWeightShape } from './day-shapes'

const momentOrNull = v.nullish(momentShape, null)

/** A day as a device holds it. The figures are left out: the server works them out. */
const heldDayShape = v.object({
  ...dayContentEntries,
  dayId: idShape,
  detailRevision: v.optional(numberShape, 0),
  date: dateShape,
  entryMode: entryModeShape,
  registered: momentShape,
  lastActivityAt: momentShape,
  startedAt: momentOrNull,
  startTimeSource: v.nullish(v.literal('manual')),
  endedAt: momentOrNull,
  reopenedAt: momentOrNull,
  closedAt: momentOrNull,
  closedReason: v.nullish(v.picklist(['manual', 'inactive_timeout']), null),
  timingLockedAt: momentOrNull,
  ownWeight: ownWeightShape,
  supersets: parsedShape(parseSupersets),
  reopenPendingDrillIds: v.optional(v.array(catalogIdShape), []),
  equipmentProfileSnapshot: v.nullish(
    carriedShape<EquipmentProfileSnapshot>({
      selectedEquipmentKeys: v.array(v.string()),
      availableVariantFamilyIds: v.array(measureShape),
      equipmentLoadSettings: recordShape,
    }),
  ),
  exercises: v.array(
    v.object({ ...addSetShape.entries, id: idShape, registered: momentShape, revision: v.optional(measureShape, 1) }),
  ),
})

type HeldDay = v.InferOutput<typeof heldDayShape>

function dayOf({ exercises: _sets, detailRevision: _read, ...held }: HeldDay): TrainingDay {
  const copy = { ...held, revision: 0, detailLoaded: true, exercises: [] }
  const { detailRevision: _revision, ...day } = readOrRefuse(() => normalizeTrainingDay(copy))
  return day
}

/** The device's sets, except those that were deleted. With `onlyLost`, those that the server lacks or has from before an edit. */
function setsOf(
  change: Change,
  { dayId, exercises }: HeldDay,
  day: TrainingDay,
  { onlyLost = false } = {},
): LoggedSet[] {
  const { drillsById } = readUserCatalogue(change)
  return exercises.flatMap((held) => {
    const known = readSet(change, held.id)
    const isLost = known === undefined || (known?.dayId === dayId && (known.revision ?? 0) < held.revision)
    const isTaken = onlyLost ? isLost : known === undefined || known?.dayId === dayId
    return isTaken ? { ...newSet(held, day, drillsById.get(held.drillId)), revision: held.revision } : []
  })
}

/** Also an empty draft beside another: the next workout that is started clears both away. */
function storeWhole(change: Change, held: HeldDay, known: StoredDay | undefined): void {
  const day = dayOf(held)
  const fields = { state: 'kept', fieldsRevision: change.revise('training') } as const
  const stored = known ?? { ...fields, day: saveDay(change, null, { ...fields, day }) }
  saveDay(change, stored, { ...fields, day: { ...day, exercises: setsOf(change, held, day) } })
}

/** For a workout that has gone on since. True when it had ended on the device, and so ends here. */
function addLostSets(change: Change, held: HeldDay, stored: StoredDay): boolean {
  const sets = setsOf(change, held, stored.day, { onlyLost: true })
  if (sets.length > 0) {
    const others = stored.day.exercises.filter((set) => !sets.some(({ id }) => id === set.id))
    const drillIds = distinct(sets.map((set) => set.drillId))
    const changedAt = latestText(sets.map((set) => set.registered)) ?? undefined
    saveSets(change, stored, { fields: { exercises: [...others, ...sets] }, drillIds, changedAt })
  }
  const { closedAt, closedReason, timingLockedAt } = held
  const current = requireStoredDay(change, held.dayId)
  if (!closedAt || !closedReason || current.day.closedAt || closedAt < current.day.lastActivityAt) return false
  const closing = { closedAt, reason: closedReason, timingLockedAt: timingLockedAt ?? undefined }
  saveDayFields(change, current, applyDayTimingEvent(current.day, { type: 'complete', ...closing }))
  return true
}

const inputShape = v.object({
  lastSharedRevision: numberShape,
  day: v.looseObject({ activeProgramSession: v.nullish(v.looseObject({ completedAt: momentOrNull })) }),
})

/**
 * A device gives back a workout that was lost when the server was set back to an older copy of its data. What was changed
 * since then stays, and a workout or set that was deleted does not return.
 */
export const restoreDay = defineChange(
  { method: 'POST', path: '/restore_day', input: inputShape },
  (change, { day, lastSharedRevision }): RestoreDayReply => {
    const held = parseInput(heldDayShape, day)
    const known = readStoredDay(change, held.dayId)
    if (known === null) return { success: true }
    // A device that has not read the day since another added sets must not take those away.
    const isNewer = !known || known.day.revision <= Math.min(lastSharedRevision, held.detailRevision)
    if (isNewer) storeWhole(change, held, known)
    const hasEndedHere = isNewer || addLostSets(change, held, known)
    const completedAt = day.activeProgramSession?.completedAt
    if (hasEndedHere && completedAt) completeProgramDay(change, requireStoredDay(change, held.dayId), completedAt)
    return { success: true, revision: readStoredDay(change, held.dayId)?.day.revision }
  },
)
