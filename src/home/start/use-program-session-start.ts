/*
 * Starts a program's next session: it tidies up, completes an earlier workout where needed,
 * prepares the session and then either reopens an existing day or queues a new one, and finally
 * opens that day. The order matters, because finishing the earlier workout can change both the
 * program's status and the loads of the next session. Asynchronous steps before the opening go
 * through whileSignedIn. Checks that the user can act on throw a MessageError; missing local data
 * throws a plain Error.
 */
import { findActiveEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { NextProgramSessionDecision } from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { MessageError } from '@/locales/message-error'
import { recoverUnstartedProgramLabels } from '@/planning/stores/label-recovery'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  draftPlannedDay,
  type PlannedDayDraft,
  type PlannedStartOptions,
  requireEquipmentFor,
  useDayOpener,
  whileSignedIn,
} from './planned-start'
import {
  requireInjuryState,
  requireProgram,
  requireProgramDay,
  useProgramSessionPlanning,
} from './use-program-session-planning'

export interface ProgramStartResult {
  success: true
  day: TrainingDay
  program: ProgramRecord
  sourceDayId: string | null
  action: 'reopened_existing_day' | 'continued_in_new_day' | 'started_next_session'
  /** The earlier day that this start marked as completed. */
  completedSourceDayId?: string | null
  sourceCompletedAt?: string | null
}

/**
 * Two states block a start: a pending choice about the easier week, and a completed program.
 */
function requireStartableProgram(programId: string): ProgramRecord {
  const program = requireProgram(programId)
  if (program.status === 'deload_pending') throw new MessageError('programs.deloadChoiceRequired')
  if (program.status === 'completed') throw new MessageError('programs.completed')
  return program
}

function requireTrainable({ exercises }: ActiveProgramSession, { day, excludedIds }: PlannedDayDraft): void {
  const location = findActiveEquipmentProfile(
    useTrainingLogStore().userProfile?.equipmentProfiles,
    day.equipmentProfileId,
  )
  if (!location) throw new MessageError('session.equipmentProfileRequired')
  // An empty session has two possible causes, and the message depends on which applies: the user
  // removed exercises in the preview, or nothing was left because of resting muscles.
  if (exercises.length === 0) {
    throw new MessageError(
      excludedIds.size > 0 ? 'session.startPreviewKeepAtLeastOneExercise' : 'programs.allMusclesResting',
    )
  }
  requireEquipmentFor(exercises, location)
}

/** A day that was trained offline is in no synchronised history yet, and an old one may not be on the device. */
function markSessionCompleted(programId: string, dayId: string, completedAt: string): void {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const history = programs.getProgramStartHistory(programId)
  const synced = history.find((day) => day.dayId === dayId)
  const localSession = log.getDayById(dayId)?.activeProgramSession
  // One of the two copies is enough. With neither, there is nothing to mark, and going on would
  // start the next session while the earlier one stayed open.
  if (!synced && !localSession) throw new Error(`Program day ${dayId} is missing from the planning replica`)
  if (synced) {
    // The history entry is copied with the new completion time and swapped in at its place, so the
    // order of the history and its other entries are kept.
    const completed = { ...synced, activeProgramSession: { ...synced.activeProgramSession, completedAt } }
    programs.setProgramStartHistory(
      programId,
      history.map((day) => (day === synced ? completed : day)),
    )
  }
  if (localSession) log.applyDayPatch(dayId, { activeProgramSession: { ...localSession, completedAt } })
}

function queueProgramDay(
  programId: string,
  decision: NextProgramSessionDecision,
  session: ActiveProgramSession,
  draft: PlannedDayDraft,
) {
  // Checked before anything is written, so a refused start leaves the earlier workout unmarked.
  requireTrainable(session, draft)
  // Reopening is handled elsewhere, so anything but 'start' here continues a session in a new day
  // and completes no earlier one.
  const isNextSession = decision.kind === 'start'
  const completedSourceDayId = isNextSession ? decision.completeSourceDayId : null
  const sourceCompletedAt = isNextSession ? decision.sourceCompletedAt : null
  // Marking needs both the day and its time. It also comes before the new day is queued, so the
  // earlier session is already closed when the next one appears.
  if (completedSourceDayId && sourceCompletedAt)
    markSessionCompleted(programId, completedSourceDayId, sourceCompletedAt)

  const day = useTrainingLogStore().queuePendingProgramDayCreate(
    { ...draft.day, sessionMode: 'program', activeProgramSession: session },
    { ...draft.request, programId, activeProgramSession: session },
  )
  if (!day) throw new Error('Program day could not be created locally')
  const action = isNextSession ? 'started_next_session' : 'continued_in_new_day'
  return { day, action, completedSourceDayId, sourceCompletedAt } as const
}

/**
 * The day is read again after the reopening has finished, so the result carries the state it has
 * then.
 */
async function reopenProgramDay(dayId: string) {
  await whileSignedIn(() => useTrainingLogStore().apiReopenDay({ dayId }))
  return { day: requireProgramDay(dayId), action: 'reopened_existing_day' } as const
}

/** Turns a program's next session into a workout on the device, and opens it. */
export function useProgramSessionStart() {
  const log = useTrainingLogStore()
  const planning = useProgramSessionPlanning()
  const { daysByProgramId } = useProgramOverview()
  const openDay = useDayOpener()

  function recoverLabels(programId: string): Promise<void> {
    const { getDrillById } = useCatalogStore()
    const { drillLanguage } = useLanguageStore()
    return recoverUnstartedProgramLabels(
      useProgramsStore(),
      programId,
      daysByProgramId.value.has(programId),
      getDrillById,
      drillLanguage,
    )
  }

  /** An earlier workout with nothing left to do counts first, and the next one asks for the loads that it has earned. */
  async function finishEarlierSession(programId: string, date: string): Promise<void> {
    // This decision serves just to find the earlier workout. The start decides again afterwards,
    // since completing that workout may change the outcome.
    const decision = planning.resolveRecommendedProgramSession(programId, date)
    const earlier = decision.kind === 'start' ? log.getDayById(decision.completeSourceDayId) : null
    if (!earlier?.activeProgramSession) return
    const { dayId, endedAt, activeProgramSession } = earlier
    const { sessionId } = activeProgramSession
    // A workout without an end time sends no completion time.
    const completedAt = endedAt ?? undefined
    // A failure here costs the load progress of the earlier workout but doesn't keep the user from
    // training, so it is logged and the start continues.
    await log.apiCompleteProgramSession({ dayId, programId, sessionId, completedAt }).catch((error: unknown) => {
      console.warn('[ProgramStart] An earlier workout moves no loads', error)
    })
  }

  async function startRecommendedProgramSession(
    programId: string,
    options: PlannedStartOptions,
  ): Promise<ProgramStartResult> {
    // Empty days go first, so that an unused one doesn't take part in the decision about the next
    // session.
    await whileSignedIn(() => log.deleteEmptyDays())
    const program = requireStartableProgram(programId)
    requireInjuryState()
    // Drafted once, so the later steps share the same day id, date and registration time.
    const draft = draftPlannedDay(options)
    await whileSignedIn(() => recoverLabels(programId))
    await whileSignedIn(() => finishEarlierSession(programId, draft.day.date))
    // That one may have been the last.
    requireStartableProgram(programId)

    const { dayId, date, ownWeight, equipmentProfileId, registeredAt } = draft.day
    // The sets removed in the preview are passed along as slot ids, and preparing throws if they
    // don't belong to the session decided on now.
    const { action: decision, session } = planning.prepareRecommendedProgramSession(programId, {
      dayId,
      date,
      equipmentProfileId,
      ownWeight: ownWeight.value,
      startedAt: registeredAt,
      excludedSourceExerciseInstanceIds: draft.excludedIds,
    })
    // The decision may be valid while the location is not, and this is where that case becomes a
    // message for the user.
    if (!session) throw new MessageError('session.equipmentProfileRequired')

    const outcome =
      decision.kind === 'reopen'
        ? await reopenProgramDay(decision.dayId)
        : queueProgramDay(programId, decision, session, draft)
    await openDay(outcome.day.dayId, options)
    // The outcome supplies the day and the action. The fields about a completed earlier day come
    // along just for a queued day; a reopened one has none.
    return { success: true, program, sourceDayId: decision.sourceDayId, ...outcome }
  }

  return { ...planning, startRecommendedProgramSession }
}
