import { isoDateOfUtcMs, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { addCount, isPresent } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import type {
  ContinueProgramSessionDecision,
  NextProgramSessionDecision,
  ProgramLinkedDay,
  StartProgramSessionDecision,
} from '@/domain/plans/program-run-types'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import { parseInstantMs } from '@/domain/time/timestamps'
import { listSlots } from '../progression/slot-states'
import { completionEntryOf, programDayKey } from './program-status'
import { rotationSessionAt, sortProgramSessions } from './session-order'

export interface NextProgramSessionInput {
  sessions: readonly ProgramSessionRecord[]
  linkedDays: readonly ProgramLinkedDay[]
  requestedDate: string
  startedAt: string
}

/**
 * The day that was created last. One by a clock that was days ahead would stay the last, so then their numbers tell the
 * order. They don't otherwise: a phone that has long been offline gives lower ones.
 */
export function latestLinkedDay(linkedDays: readonly ProgramLinkedDay[], today: string): ProgramLinkedDay | null {
  const registeredDays = linkedDays.map((day) => {
    const registeredMs = parseInstantMs(day.registered)
    if (registeredMs === null) throw new Error(`Program day ${day.dayId} has invalid registered timestamp`)
    return { day, registeredMs, number: day.activeProgramSession.programDayNumber ?? 0 }
  })
  // Where today ends last, it is tomorrow by UTC.
  const tomorrow = shiftIsoDate(today, 1)
  const wasClockAhead = registeredDays.some(({ registeredMs }) => isoDateOfUtcMs(registeredMs) > tomorrow)
  const [latest] = registeredDays.sort(
    (first, second) => (wasClockAhead && second.number - first.number) || second.registeredMs - first.registeredMs,
  )
  return latest?.day ?? null
}

/**
 * Above every number in use, also when an earlier day was deleted: two days of one number count as one. So do those that
 * two phones without a connection began with the same number.
 */
function nextDayNumber(linkedDays: readonly ProgramLinkedDay[]): number {
  const entries = linkedDays.map(completionEntryOf)
  const begun = new Set(entries.filter((entry) => !entry.continuedFromDayId).map(programDayKey))
  return Math.max(begun.size, ...entries.map((entry) => entry.programDayNumber ?? 0)) + 1
}

/** Whether the next workout reopens the unfinished day of its date, continues an earlier one, or starts the next session. */
export function decideNextProgramSession({
  sessions,
  linkedDays,
  requestedDate,
  startedAt,
}: NextProgramSessionInput): NextProgramSessionDecision {
  const rotation = sortProgramSessions(sessions)
  const latest = latestLinkedDay(linkedDays, requestedDate)
  const startAt = (position: number): StartProgramSessionDecision => ({
    kind: 'start',
    session: rotationSessionAt(rotation, position),
    sourceDayId: null,
    programDayNumber: nextDayNumber(linkedDays),
    completeSourceDayId: null,
    sourceCompletedAt: null,
  })
  if (!latest) return startAt(0)

  const { dayId } = latest
  const { sessionId, completedAt, programDayNumber, continuedFromDayId } = latest.activeProgramSession
  const position = rotation.findIndex(({ id }) => id === sessionId)
  const session = rotation[position]
  if (!session) throw new Error(`Program session ${sessionId} no longer exists`)
  if (completedAt) return startAt(position + 1)

  if (!isPresent(programDayNumber)) throw new Error(`Program day ${dayId} has no program day number`)
  const unfinished = { session, sourceDayId: dayId, programDayNumber }
  if (latest.date === requestedDate) return { kind: 'reopen', dayId, ...unfinished }
  const progress = unfinishedProgress(latest, session)
  // A day without sets may go with this start, and then could not lead back to the one that it continued.
  const isEmpty = latest.completedWorkSetSourceExerciseInstanceIds?.length === 0
  const sourceDayId = (isEmpty && continuedFromDayId) || dayId
  if (progress) return { kind: 'continue', ...unfinished, sourceDayId, ...progress }
  return {
    ...startAt(position + 1),
    completeSourceDayId: dayId,
    sourceCompletedAt: latest.closedAt ?? latest.endedAt ?? startedAt,
  }
}

type SetProgress = Omit<ContinueProgramSessionDecision, 'kind' | 'session' | 'sourceDayId' | 'programDayNumber'>

/**
 * The slot that each exercise planned on a day has now: in an edited program, one that was removed has moved those after
 * it. One that was replaced has left its slot to the other; a removed one has none.
 */
function presentSlotIds(
  planned: ProgramLinkedDay['activeProgramSession']['exercises'],
  session: ProgramSessionRecord,
): Map<string, string | undefined> {
  const slots = listSlots(session)
  const isPlanned = (drillId: number) => planned.some((exercise) => exercise.plannedDrillId === drillId)
  return new Map(
    planned.map(({ plannedSourceExerciseInstanceId: slotId, plannedDrillId }) => {
      if (plannedDrillId === undefined) return [slotId, slotId]
      const slot =
        slots.find(({ exercise }) => exercise.drillId === plannedDrillId) ??
        slots.find(({ id, exercise }) => id === slotId && !isPlanned(exercise.drillId))
      return [slotId, slot?.id]
    }),
  )
}

/** The day's planned and done sets by slot; null when none is left to do. */
function unfinishedProgress(day: ProgramLinkedDay, session: ProgramSessionRecord): SetProgress | null {
  const { exercises } = day.activeProgramSession
  const slotsOfWorkSets = day.completedWorkSetSourceExerciseInstanceIds
  if (!slotsOfWorkSets) throw new Error(`Program day ${day.dayId} is missing complete set detail`)
  if (!Array.isArray(exercises)) throw new Error(`Program day ${day.dayId} is missing planned exercise detail`)

  const slotIds = presentSlotIds(exercises, session)
  const planned = new Map<string, number>()
  const done = new Map<string, number>()
  const count = (counts: Map<string, number>, formerId: string, sets: number) => {
    const slotId = slotIds.has(formerId) ? slotIds.get(formerId) : formerId
    if (slotId) addCount(counts, slotId, sets)
  }
  for (const { plannedSourceExerciseInstanceId: slotId, sets, carriedCompletedWorkSetCount } of exercises) {
    count(planned, slotId, sets)
    count(done, slotId, carriedCompletedWorkSetCount)
  }
  for (const slotId of slotsOfWorkSets) count(done, slotId, 1)

  if ([...planned].every(([slotId, sets]) => (done.get(slotId) ?? 0) >= sets)) return null
  return {
    completedSetCount: sumOf(done, ([, sets]) => sets),
    originalPlannedSetCount: sumOf(planned, ([, sets]) => sets),
    plannedSetsBySourceExerciseInstanceId: planned,
    completedBySourceExerciseInstanceId: done,
  }
}
