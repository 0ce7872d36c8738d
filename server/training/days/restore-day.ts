import * as v from 'valibot'
import type { RestoreDayReply } from '@/domain/api/restore-wire'
import { distinct } from '@/domain/basics/lists'
import type { EquipmentProfileSnapshot } from '@/domain/equipment/equipment-profile'
import { parseSupersets } from '@/domain/plans/supersets'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import { holdsNoteOrPlan } from '@/domain/training-days/active-workout-policy'
import { allPartsAt, ownParts, type PartRevisions } from '@/domain/training-days/day-parts'
import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import { pendingDrillsAfter } from '@/domain/training-days/lifecycle/pending-drills'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { FiguredDay, TrainingDay } from '@/domain/training-days/training-day'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { readTrainingBodyweight } from '../../account/health/body-metric-store'
import { defineChange } from '../../calls/define-call'
import { applyOnce, isApplied, retireMutations } from '../../calls/replay'
import { catalogIdShape, idListShape, idShape, readOrRefuse, recordShape, revisionShape } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { completeProgramDay, undoProgramCompletion } from '../../plans/program-completion'
import { unfigured } from '../figures/day-comparisons'
import { saveDay } from '../save-day'
import { changeDrill, moveSets } from '../sets/change-drill'
import { orderSets, reorderSets } from '../sets/reorder-sets'
import { timingAfter } from '../sets/save-sets'
import { newSet, setsAtWeight } from '../sets/set-entries'
import { addSetShape, drillChangeShape, reorderShape } from '../sets/set-shapes'
import { findLiveDraftId, readStoredDay, requireDay, requireStoredDay, type StoredDay } from '../store/day-store'
import { readSet } from '../store/set-store'
import { carriedShape, dateShape, measureShape, momentShape, parsedShape } from '../value-shapes'
import { isInUse } from './closing-calls'
import { dayContentEntries, dayUpdateShape, entryModeShape, ownWeightShape } from './day-shapes'
import { changeDay, updateDay } from './update-day'

const momentOrNull = v.nullish(momentShape, null)

const heldSetShape = v.object({
  ...addSetShape.entries,
  id: idShape,
  registered: v.optional(momentShape),
  revision: v.optional(revisionShape, 1),
  placedRevision: v.optional(revisionShape),
})

/** A day as a device holds it, without its figures: the server works them out. */
const heldDayShape = v.object({
  ...dayContentEntries,
  dayId: idShape,
  revision: revisionShape,
  fieldsRevision: v.optional(revisionShape),
  detailRevision: v.optional(revisionShape),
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
  exercises: v.array(heldSetShape),
})

const inputShape = v.object({
  day: heldDayShape,
  // A phone may have read the day before one of its parts was told apart.
  partRevisions: v.optional(v.partial(v.object(v.entriesFromList([...ownParts, 'remainder'], revisionShape)))),
  setIds: v.nullable(idListShape(idShape)),
  isChanged: v.boolean(),
  programSessionCompletedAt: momentOrNull,
  closingIds: v.optional(idListShape(idShape), []),
  updates: v.optional(v.array(v.object({ ...dayUpdateShape.entries, clientMutationId: idShape })), []),
  arrangements: v.optional(
    v.array(
      v.union([
        v.object({ ...drillChangeShape.entries, clientMutationId: idShape }),
        v.object({ ...reorderShape.entries, clientMutationId: idShape }),
      ]),
    ),
    [],
  ),
})

type HeldDay = v.InferOutput<typeof heldDayShape>

type RestoreInput = v.InferOutput<typeof inputShape>

/** A device with a fast clock may have ended the workout too early, and has yet to hear so. */
function openIfInUse(day: FiguredDay, nowMs: number): FiguredDay {
  const { closedAt, timingLockedAt } = day
  const open = {
    ...day,
    closedAt: null,
    closedReason: null,
    // An earlier end may have locked its times for good.
    timingLockedAt: timingLockedAt === closedAt ? null : timingLockedAt,
  }
  return day.closedReason === 'inactive_timeout' && isInUse(open, nowMs) ? open : day
}

/** Its place in its program is what the server knows of it: that moves only with the program. */
function fieldsOf(
  { exercises: _sets, fieldsRevision: _from, ...held }: HeldDay,
  known: TrainingDay | undefined,
): FiguredDay {
  const copy = { ...held, detailLoaded: true, exercises: [] }
  const { detailRevision: _read, ...day } = readOrRefuse(() => normalizeTrainingDay(copy))
  const { activeProgramSession: session } = day
  const completedAt = known?.activeProgramSession?.completedAt ?? null
  return unfigured({ ...day, activeProgramSession: session && { ...session, completedAt } })
}

/** What only a move or an order of sets changes. */
const placeOf = ({ drillId, categoryId, sourceExerciseInstanceId, setNumber, placedRevision }: LoggedSet) => ({
  drillId,
  categoryId,
  sourceExerciseInstanceId,
  setNumber,
  placedRevision,
})

/** The sets of both, each as it was last edited, where it was last placed. One that was deleted on either side stays so. */
function mergeSets(
  change: Change,
  { day: held, setIds }: RestoreInput,
  day: TrainingDay,
  knownRevision: number,
): LoggedSet[] {
  const { drillsById } = readUserCatalogue(change)
  // Answers to its own changes have raised its revision, and tell nothing of what others had logged or moved.
  const isLatest = held.revision > knownRevision && (held.detailRevision ?? held.revision) >= knownRevision
  const returning = held.exercises.flatMap((set) => {
    const known = readSet(change, set.id)
    if (known === null || (known && known.dayId !== held.dayId)) return []
    const { registered = day.lastActivityAt, revision, placedRevision = 0 } = set
    const isEdited = !known || revision > (known.revision ?? 0)
    const knownPlacing = known?.placedRevision ?? 0
    const isPlaced = !known || placedRevision > knownPlacing || (placedRevision === knownPlacing && isLatest)
    if (!isEdited && !isPlaced) return []
    const placed = { ...set, registered, ...(!isPlaced && placeOf(known)) }
    const returned = { ...newSet(placed, day, drillsById.get(placed.drillId)), revision }
    return isEdited ? returned : { ...known, ...placeOf(returned) }
  })
  // The device may have heard of a deletion elsewhere.
  const isDeleted = (id: string) => isLatest && setIds?.includes(id) === false
  const others = day.exercises.filter(({ id }) => !isDeleted(id) && !returning.some((set) => id === set.id))
  const sets = setsAtWeight([...others, ...returning], day.ownWeight, drillsById)
  return distinct(sets.map((set) => set.drillId)).reduce((numbered, id) => renumberDrillSets(numbered, id), sets)
}

/** Of an account's days, one at most has yet to begin. The other comes back with its first set. */
function clearOtherDraft(change: Change, day: TrainingDay): void {
  const draftId = isLiveDraft(day) ? findLiveDraftId(change) : undefined
  if (!draftId || draftId === day.dayId) return
  const draft = requireStoredDay(change, draftId)
  saveDay(change, draft, { ...draft, state: 'cleared' })
}

/** Of each part of the day itself, the later state. */
function mergeParts(held: StoredDay, heldFrom: PartRevisions, known: StoredDay): StoredDay {
  const later = (part: keyof PartRevisions) => (heldFrom[part] >= known.partRevisions[part] ? held : known)
  const { day, partRevisions } = later('remainder')
  const fieldsRevision = Math.max(held.fieldsRevision, known.fieldsRevision)
  const merged = { ...known, day: { ...day }, fieldsRevision, partRevisions: { ...partRevisions } }
  for (const part of ownParts) {
    Object.assign(merged.day, { [part]: later(part).day[part] })
    merged.partRevisions[part] = later(part).partRevisions[part]
  }
  // Those that an end has put away belong to the planned ones.
  const { reopenPendingDrillIds } = later('pendingDrillIds').day
  return { ...merged, day: { ...merged.day, reopenPendingDrillIds } }
}

function saveMerged(change: Change, input: RestoreInput, known: StoredDay | undefined): void {
  const { day: held, isChanged } = input
  // At the same revision, the device may have changed more, and been answered, without having heard of anything else.
  // One from a time when this machine's clock was ahead would refuse every later update as a conflict.
  const fieldsRevision = Math.min(held.fieldsRevision ?? held.revision, change.revise('training'))
  const heldFrom = { ...allPartsAt(fieldsRevision), ...input.partRevisions }
  const copy: StoredDay = {
    state: 'kept',
    day: { ...fieldsOf(held, known?.day), exercises: known?.day.exercises ?? [] },
    fieldsRevision,
    partRevisions: { ...heldFrom, ...(isChanged && { remainder: change.revise('training') }) },
  }
  const fields = known ? mergeParts(copy, heldFrom, known) : copy
  const exercises = mergeSets(change, input, fields.day, known?.day.revision ?? 0)
  const merged = openIfInUse({ ...fields.day, exercises }, change.nowMs)
  // The times of a summary come from sets that only another device may give back.
  const timing = input.setIds && timingAfter(change, merged, merged.lastActivityAt)
  const day = { ...merged, ...timing, ...pendingDrillsAfter(merged) }
  // A note or a plan that is newer than the clearing brings the day back, as a set does.
  const isNewer = fields.fieldsRevision > (known?.fieldsRevision ?? 0)
  const state = exercises.length > 0 || (isNewer && holdsNoteOrPlan(day)) ? 'kept' : fields.state
  if (state === 'kept') clearOtherDraft(change, day)
  const base = known ?? { ...fields, day: saveDay(change, null, fields) }
  saveDay(change, base, { ...fields, state, day })
}

/** Whether the workout has the end and the reopening that the device shows. */
const isClosedAsHeld = ({ closedAt, reopenedAt }: TrainingDay, held: HeldDay) =>
  closedAt === held.closedAt && reopenedAt === held.reopenedAt

/** Each under its own id: when the device gives the workout back once more, what others have made of it since stays. */
function makeUnsentChanges(change: Change, { day: held, updates, arrangements }: RestoreInput): string[] {
  const { dayId } = held
  const isAsHeld = isClosedAsHeld(requireStoredDay(change, dayId).day, held)
  // A reopening that is still to come by itself would replace the drills that were planned after it. That update waits, and
  // the later ones with it, or it would undo them.
  const isWaiting = ({ pendingDrillIds, clientMutationId }: (typeof updates)[number]) =>
    !isAsHeld && pendingDrillIds && !isApplied(change, clientMutationId)
  const firstWaiting = updates.findIndex(isWaiting)
  const updateIds = updates.slice(0, firstWaiting < 0 ? undefined : firstWaiting).map((update) => {
    const { clientMutationId: id } = update
    applyOnce(change, updateDay.path, id, () => changeDay(change, { ...update, dayId }))
    return id
  })
  const arrangementIds = arrangements.map((arrangement) => {
    const input = { ...arrangement, dayId }
    const { clientMutationId: id } = input
    if ('targetDrillId' in input) applyOnce(change, changeDrill.path, id, () => moveSets(change, input))
    else applyOnce(change, reorderSets.path, id, () => orderSets(change, input))
    return id
  })
  return [...updateIds, ...arrangementIds]
}

/** A reopened workout counts for its program only once its session is completed anew. */
function followProgram(
  change: Change,
  { day: held, programSessionCompletedAt: completedAt }: RestoreInput,
  known: StoredDay | undefined,
): void {
  const stored = requireStoredDay(change, held.dayId)
  const { reopenedAt, activeProgramSession } = stored.day
  // Clocks differ. So the times count only where the reopening is news to whoever tells of the completion.
  const isOutdated = (at: string, heardOf: string | null | undefined) =>
    reopenedAt !== null && reopenedAt !== heardOf && at < reopenedAt
  if (isOutdated(activeProgramSession?.completedAt ?? '', known?.day.reopenedAt)) undoProgramCompletion(change, stored)
  if (completedAt && !isOutdated(completedAt, held.reopenedAt))
    completeProgramDay(change, requireStoredDay(change, held.dayId), completedAt)
}

/**
 * The device's unsent end and reopening are made once the workout is as the device shows it. When the device gives it back
 * once more, they stay made, whatever others have made of it since. Else they are still to come by themselves.
 */
function takeClosings(
  change: Change,
  { day: held, programSessionCompletedAt, closingIds }: RestoreInput,
  day: TrainingDay,
): string[] {
  const isAsHeld =
    isClosedAsHeld(day, held) && Boolean(day.activeProgramSession?.completedAt) === Boolean(programSessionCompletedAt)
  if (isAsHeld) retireMutations(change, closingIds)
  return closingIds.filter((id) => isApplied(change, id))
}

/**
 * A device gives back a workout of which this server, set back to an older copy of its data, has lost all or some. What
 * was changed here since then stays, and nothing that was deleted returns.
 */
export const restoreDay = defineChange(
  { method: 'POST', path: '/restore_day', input: inputShape },
  (change, input): RestoreDayReply => {
    const { dayId } = input.day
    const known = readStoredDay(change, dayId)
    if (known === null) return { success: true, day: null }
    saveMerged(change, input, known)
    const arrangedIds = makeUnsentChanges(change, input)
    followProgram(change, input, known)
    const { day, state } = requireStoredDay(change, dayId)
    return {
      success: true,
      day: state === 'kept' ? requireDay(change, dayId) : null,
      arrangedIds: [...arrangedIds, ...takeClosings(change, input, day)],
      bodyweightEntry: input.updates.some((update) => update.bodyweightRegistration)
        ? readTrainingBodyweight(change, dayId)
        : null,
    }
  },
)
