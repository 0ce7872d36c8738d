import { distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { freeInstanceOf } from '@/domain/plans/free-segments'
import type { ActiveProgramExercise, ActiveTemplateExercise } from '@/domain/plans/planned-exercise-types'
import { replaceSupersetDrill } from '@/domain/plans/supersets'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { weightReps } from '@/domain/units/unit-ids'
import type { DayPlan, LabelledDrill, PlannedDay } from './day-plan'
import {
  continueFreeSegmentWithDrill,
  continueProgramExerciseWithDrill,
  continueTemplateExerciseWithDrill,
  replaceFreeSegmentDrill,
  withFreshRevision,
  withProgramDrill,
  withTemplateDrill,
} from './drill-replacement'
import { openFreeSegment } from './open-free-segment'
import type { PlannedExerciseSplitResult } from './planned-exercise-edits'
import { returnPlannedSets } from './return-planned-sets'

export type DrillContinuationOutcome = 'continued' | 'manual_added' | 'already_available'

export interface DrillContinuation {
  outcome: DrillContinuationOutcome
  plan: Partial<DayPlan>
}

function doneSetsOf(day: PlannedDay, drillId: number): LoggedSet[] {
  return day.exercises.filter((set) => set.drillId === drillId && !isFailedSet(set))
}

function retargetProgramExercise(exercise: ActiveProgramExercise, { id, drill, label }: LabelledDrill) {
  if (!drill) throw new Error(`Replacement drill ${id} has no strength RIR target`)
  return withProgramDrill(exercise, { replacementDrill: drill, replacementLabel: label })
}

function retargetTemplateExercise(exercise: ActiveTemplateExercise, { id, drill, label }: LabelledDrill) {
  const replacementDrill = drill ?? { id, unitId: exercise.unitId, restProfileKey: null, movementPattern: null }
  return withTemplateDrill(exercise, { replacementDrill, replacementLabel: label })
}

/** The sets that another drill left to this one go on to the next; null when it was left none. */
function retargetFreeSegment(day: PlannedDay, oldId: number, { drill, label }: LabelledDrill) {
  const exercises = day.freeSessionExerciseSegments
  const segment = exercises.findLast(({ drillId }) => drillId === oldId)
  if (!segment || !drill) return null
  const swap = replaceFreeSegmentDrill({
    exercises,
    sourceExerciseInstanceId: segment.sourceExerciseInstanceId,
    sourceDrillId: oldId,
    replacementDrill: drill,
    replacementLabel: label,
  })
  return swap.ok ? swap.exercises : null
}

function retargetPlan(day: PlannedDay, oldId: number, next: LabelledDrill): Partial<DayPlan> {
  const { activeProgramSession: program, activeTemplateSession: template } = day
  const isOld = (exercise: { drillId: number }) => exercise.drillId === oldId
  const plan: Partial<DayPlan> = {}
  if (program?.exercises.some(isOld)) {
    const exercises = program.exercises.map((one) => (isOld(one) ? retargetProgramExercise(one, next) : one))
    plan.activeProgramSession = { ...program, exercises }
  }
  if (template?.exercises.some(isOld)) {
    const exercises = template.exercises.map((one) => (isOld(one) ? retargetTemplateExercise(one, next) : one))
    plan.activeTemplateSession = { ...template, exercises }
  }
  const segments = retargetFreeSegment(day, oldId, next)
  if (segments) plan.freeSessionExerciseSegments = segments
  return plan
}

/** The rack is free again: what is left of an exercise goes back to a drill that it was begun with. Null for any other. */
function returnToEarlierDrill(day: PlannedDay, drillId: number, earlierDrillId: number): Partial<DayPlan> | null {
  const { activeProgramSession: program, activeTemplateSession: template } = day
  const doneSets = doneSetsOf(day, drillId)
  const workSets = listWorkOfPlan(doneSets)
  const request = {
    drillId,
    earlierDrillId,
    isBegun: doneSets.length > 0,
    completedWorkSetsOf: (id: string) => workSets.filter((set) => set.sourceExerciseInstanceId === id).length,
  }
  if (program) {
    const exercises = returnPlannedSets({ ...request, exercises: program.exercises, revise: withFreshRevision })
    return exercises && { activeProgramSession: { ...program, exercises } }
  }
  if (template) {
    const exercises = returnPlannedSets({ ...request, exercises: template.exercises, revise: withFreshRevision })
    return exercises && { activeTemplateSession: { ...template, exercises } }
  }
  const segments = returnPlannedSets({ ...request, exercises: day.freeSessionExerciseSegments })
  return segments && { freeSessionExerciseSegments: segments }
}

/** A planned exercise gets no drill that the day has elsewhere: one of the two could then never be completed. */
export function canGiveWayTo(day: PlannedDay, oldId: number, nextId: number): boolean {
  const planned = [...(day.activeProgramSession?.exercises ?? []), ...(day.activeTemplateSession?.exercises ?? [])]
  const isNextInUse = [...planned, ...doneSetsOf(day, nextId)].some(({ drillId }) => drillId === nextId)
  const isOldPlanned = planned.some(({ drillId }) => drillId === oldId)
  return !isOldPlanned || !isNextInUse || returnToEarlierDrill(day, oldId, nextId) !== null
}

/**
 * The plan after a drill without sets gave way to another; null when it has sets, when nothing changes, or when it can't.
 * Throws when a program's exercise would get a drill without a strength prescription.
 */
export function replaceUnstartedDrill(day: PlannedDay, oldId: number, next: LabelledDrill): Partial<DayPlan> | null {
  if (doneSetsOf(day, oldId).length > 0 || !canGiveWayTo(day, oldId, next.id)) return null
  const suggestion = day.freeSessionSuggestion
  const isOld = (exercise: { drillId: number }) => exercise.drillId === oldId
  const pending = day.pendingDrillIds.map((id) => (id === oldId ? next.id : id))
  if (day.sessionMode === 'free' && !pending.includes(next.id)) pending.push(next.id)

  const plan = returnToEarlierDrill(day, oldId, next.id) ?? retargetPlan(day, oldId, next)
  if (suggestion?.exercises.some(isOld)) {
    plan.freeSessionSuggestion = { ...suggestion, exercises: suggestion.exercises.filter((one) => !isOld(one)) }
  }
  const isPendingChanged = pending.some((id, index) => id !== day.pendingDrillIds[index])
  if (!isPendingChanged && Object.keys(plan).length === 0) return null
  return { ...plan, pendingDrillIds: distinct(pending), supersets: replaceSupersetDrill(day.supersets, oldId, next.id) }
}

/** A drill that gives way to another in mid-exercise. */
export interface DrillInHand extends LabelledDrill {
  /** The work sets that a free workout has asked for; null when the device doesn't know. */
  askedSetCount: number | null
}

/** With the number of sets that was asked for, also where sets that were moved to the drill have left it a segment without. */
function freeSegmentOf(day: PlannedDay, { id, drill, label, askedSetCount }: DrillInHand) {
  const segments = day.freeSessionExerciseSegments
  const held = segments.findLast(({ drillId }) => drillId === id)
  const slotId = held?.plannedSourceExerciseInstanceId
  const isShared = segments.filter((one) => one.plannedSourceExerciseInstanceId === slotId).length > 1
  // Those that share a slot have a number all of them, or none.
  if (held && (held.sets !== null || isShared)) return held
  const segment =
    held ??
    openFreeSegment(day, {
      sourceExerciseInstanceId: freeInstanceOf(day, id),
      plannedDrillId: id,
      drillId: id,
      drillLabel: label,
      unitId: drill?.unitId ?? weightReps,
    })
  const sets = askedSetCount ?? segment.sets
  return { ...segment, plannedSets: sets, sets }
}

const nothingToSplit: DrillContinuation = { outcome: 'manual_added', plan: {} }

function continuationOf<Exercise>(
  split: PlannedExerciseSplitResult<Exercise>,
  toPlan: (exercises: Exercise[]) => Partial<DayPlan>,
): DrillContinuation | null {
  if (split.ok) return { outcome: 'continued', plan: toPlan(split.exercises) }
  return split.error === 'no_remaining_sets' ? nothingToSplit : null
}

function splitPlan(day: PlannedDay, old: DrillInHand, next: LabelledDrill<DrillRecord>): DrillContinuation | null {
  const { sessionMode, activeProgramSession: program, activeTemplateSession: template } = day
  const workSets = listWorkOfPlan(doneSetsOf(day, old.id))
  const splitOf = ({ sourceExerciseInstanceId }: { sourceExerciseInstanceId: string }) => ({
    sourceExerciseInstanceId,
    completedWorkSetCount: workSets.filter((set) => set.sourceExerciseInstanceId === sourceExerciseInstanceId).length,
    replacementDrill: next.drill,
    replacementLabel: next.label,
  })

  if (sessionMode === 'program' && program) {
    const source = program.exercises.find(({ drillId }) => drillId === old.id)
    if (!source) return nothingToSplit
    const split = continueProgramExerciseWithDrill({ ...splitOf(source), exercises: program.exercises })
    return continuationOf(split, (exercises) => ({ activeProgramSession: { ...program, exercises } }))
  }
  if (sessionMode === 'template' && template) {
    const source = template.exercises.find(({ drillId }) => drillId === old.id)
    if (!source) return nothingToSplit
    const split = continueTemplateExerciseWithDrill({ ...splitOf(source), exercises: template.exercises })
    return continuationOf(split, (exercises) => ({ activeTemplateSession: { ...template, exercises } }))
  }
  const source = freeSegmentOf(day, old)
  const split = continueFreeSegmentWithDrill({ ...splitOf(source), source, exercises: day.freeSessionExerciseSegments })
  return continuationOf(split, (exercises) => ({ freeSessionExerciseSegments: exercises }))
}

/**
 * The drills that wait in the day, are planned in it or have sets. A free day plans nothing beyond these: a segment may
 * outlast the drill that was taken out of the day.
 */
export function drillIdsOfDay(day: PlannedDay | null): number[] {
  if (!day) return []
  const exercises = [
    ...(day.activeProgramSession?.exercises ?? []),
    ...(day.activeTemplateSession?.exercises ?? []),
    ...day.exercises.filter((set) => !isFailedSet(set)),
  ]
  return distinct([...day.pendingDrillIds, ...exercises.map(({ drillId }) => drillId)])
}

/** Whether a drill can have the other's sets: a program prescribes repetitions with a weight, and nothing else. */
export function canBePlannedFor(
  day: PlannedDay | null,
  drillId: number | null | undefined,
  next: Pick<DrillRecord, 'unitId'>,
): boolean {
  const isOfProgram = day?.activeProgramSession?.exercises.some((exercise) => exercise.drillId === drillId) ?? false
  return !isOfProgram || next.unitId === weightReps
}

/**
 * The drills that can't take over from this one: those of the day, but for one that the same exercise was begun with, and
 * those that its program can't prescribe.
 */
export function drillIdsNotToSwitchTo(
  day: PlannedDay | null,
  drillId: number | null | undefined,
  drills: readonly Pick<DrillRecord, 'id' | 'unitId'>[],
): number[] {
  const inUse = drillIdsOfDay(day).filter((id) => !day || !drillId || !returnToEarlierDrill(day, drillId, id))
  return [...inUse, ...drills.filter((drill) => !canBePlannedFor(day, drillId, drill)).map(({ id }) => id)]
}

/** The done sets stay with the old drill and the remaining ones go to the next; null when that can't be done. */
export function continueWithOtherDrill(
  day: PlannedDay,
  old: DrillInHand,
  next: LabelledDrill<DrillRecord>,
  nowIso: string,
): DrillContinuation | null {
  if (doneSetsOf(day, old.id).length === 0) return null
  const knownDrillIds = [...drillIdsOfDay(day), ...day.freeSessionExerciseSegments.map(({ drillId }) => drillId)]
  const returned = returnToEarlierDrill(day, old.id, next.id)
  let continuation: DrillContinuation | null
  if (returned) continuation = { outcome: 'continued', plan: returned }
  else if (knownDrillIds.includes(next.id)) continuation = { outcome: 'already_available', plan: {} }
  else continuation = splitPlan(day, old, next)
  if (!continuation) return null

  // A superset counts its rounds from its creation, so the new pair starts anew.
  const formerPairIds = day.supersets.filter(({ drillIds }) => drillIds.includes(old.id)).map(({ id }) => id)
  const supersets = replaceSupersetDrill(day.supersets, old.id, next.id).map((superset) =>
    formerPairIds.includes(superset.id) ? { ...superset, createdAt: nowIso } : superset,
  )
  const pendingDrillIds = distinct([...day.pendingDrillIds, old.id, next.id])
  return { outcome: continuation.outcome, plan: { ...continuation.plan, supersets, pendingDrillIds } }
}
