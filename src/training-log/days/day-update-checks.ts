import type { DayUpdatePayload } from '@/domain/api/day-wire'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { parseSupersets } from '@/domain/plans/supersets'
import { isPlannedDay, parseTrainingGuidance } from '@/domain/plans/training-guidance'
import { normalizeIsoTimestamp } from '@/domain/time/timestamps'
import { changesEntryTiming, entryTimingAfter, type UpdateMoment } from '@/domain/training-days/day-update-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { roundedOwnWeight } from '@/domain/units/body-weight'
import { requireLoadsAtOwnWeight } from '../sets/own-weight'

function withResolvedTiming(day: TrainingDay | null, update: DayUpdatePayload, moment: UpdateMoment): DayUpdatePayload {
  if (!changesEntryTiming(update)) return update
  if (!day?.detailLoaded) throw new Error('Missing complete day for entry mode change')
  const { date, startedAt, endedAt } = entryTimingAfter(day, update, moment)
  return { ...update, entryModeChangedAt: update.entryModeChangedAt ?? moment.now, date, startedAt, endedAt }
}

function checkGuidance(day: TrainingDay | null, update: DayUpdatePayload): void {
  if (update.trainingGuidance === undefined) return
  const isOpenFreeDay = day && !day.closedAt && day.entryMode === 'live' && !isPlannedDay({ ...day, ...update })
  if (!isOpenFreeDay || parseTrainingGuidance(update.trainingGuidance) === 'invalid') {
    throw new Error('Invalid training guidance update')
  }
}

function drillIdsAfter(day: TrainingDay, update: DayUpdatePayload): Set<number> {
  const {
    pendingDrillIds = day.pendingDrillIds,
    activeProgramSession = day.activeProgramSession,
    activeTemplateSession = day.activeTemplateSession,
    freeSessionExerciseSegments = day.freeSessionExerciseSegments,
  } = update
  const rows = [
    ...day.exercises,
    ...(activeProgramSession?.exercises ?? []),
    ...(activeTemplateSession?.exercises ?? []),
    ...freeSessionExerciseSegments,
  ]
  return new Set([...pendingDrillIds, ...rows.map((row) => row.drillId)])
}

function checkSupersets(day: TrainingDay | null, update: DayUpdatePayload): void {
  if (update.supersets === undefined) return
  const membersOf = ({ drillIds }: DaySuperset) => drillIds.join()
  const heldPairs = new Set(day?.supersets.map(membersOf))
  const newPairs = parseSupersets(update.supersets)?.filter((superset) => !heldPairs.has(membersOf(superset)))
  // Another device may finish the workout while an exercise is being removed from it. Its pair ends all the same.
  if (!day || !newPairs || (day.closedAt && newPairs.length > 0)) throw new Error('Invalid superset update')
  // One that the day has may have lost a member on another device. That must not hold up the rest of the plan.
  const drillIds = drillIdsAfter(day, update)
  if (!newPairs.every((superset) => superset.drillIds.every((drillId) => drillIds.has(drillId)))) {
    throw new Error('Superset member is missing from day')
  }
}

function checkWeighing(day: TrainingDay | null, { bodyweightRegistration, ownWeight }: DayUpdatePayload): void {
  if (bodyweightRegistration === undefined) return
  if (!day || !ownWeight || !normalizeIsoTimestamp(bodyweightRegistration.registeredAt)) {
    throw new Error('Invalid workout bodyweight registration')
  }
}

function withUsableOwnWeight(day: TrainingDay | null, update: DayUpdatePayload): DayUpdatePayload {
  if (!update.ownWeight) return update
  const ownWeight = roundedOwnWeight(update.ownWeight)
  if (!ownWeight) throw new Error(`Day ${update.dayId}: invalid ownWeight`)
  requireLoadsAtOwnWeight(day?.exercises ?? [], ownWeight)
  return { ...update, ownWeight }
}

/** The update as it is to be queued, with its times and weight resolved. Throws when the day can't take it. */
export function checkDayUpdate(
  day: TrainingDay | null,
  request: DayUpdatePayload,
  moment: UpdateMoment,
): DayUpdatePayload {
  const update = withResolvedTiming(day, request, moment)
  checkGuidance(day, update)
  checkSupersets(day, update)
  checkWeighing(day, update)
  return withUsableOwnWeight(day, update)
}
