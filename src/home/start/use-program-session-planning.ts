/*
 * Works out which workout a program would give next at a chosen location, without storing it. The
 * decision comes first; depending on its kind, the session of an existing day is returned or a new
 * one is built from the program, the location, injuries and recent training. A location that
 * doesn't fit gives a null session beside the decision, whereas data missing from the device
 * throws. The require helpers hold those checks and are exported for the code that starts the
 * workout.
 */
import { daysBetween } from '@/domain/basics/calendar-dates'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { findActiveEquipmentProfile, includesEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { NextProgramSessionDecision } from '@/domain/plans/program-run-types'
import { buildProgramSlotId } from '@/domain/plans/program-slots'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { buildLoadModel } from '@/domain/units/load-modes'
import { buildActiveProgramSession } from '@/planning/day-plans/active-program-session'
import { longBreakDays } from '@/planning/day-plans/load-after-break'
import { isProgramDay, type ProgramDay } from '@/planning/start/program-local-progress'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { readCapacityEvidence } from '@/training-log/recommendation/capacity-evidence'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useNextProgramSession } from './use-next-program-session'

export interface PrepareProgramSessionOptions {
  date: string
  /** In kilograms. */
  ownWeight: number
  equipmentProfileId: string
  /**
   * Left out for a mere preview, in which case the session is built with an empty day id.
   */
  dayId?: string
  startedAt?: string
  /**
   * Slot ids of the exercises to leave out, in the form that slotIdsOf builds.
   */
  excludedSourceExerciseInstanceIds?: ReadonlySet<string>
}

export interface PreparedProgramSession {
  action: NextProgramSessionDecision
  /** Null when the workout can't be done at the location. */
  session: ActiveProgramSession | null
}

export function requireProgram(programId: string): ProgramRecord {
  const program = useProgramsStore().getProgramById(programId)
  if (!program) throw new Error(`Program ${programId} is missing from the synchronized client replica`)
  return program
}

/**
 * A day that exists but is no program day is refused with the same error as an absent one.
 */
export function requireProgramDay(dayId: string): ProgramDay {
  const day = useTrainingLogStore().getDayById(dayId)
  if (!day || !isProgramDay(day)) throw new Error(`Program day ${dayId} is missing from the local replica`)
  return day
}

/**
 * Without loaded injuries, the list of resting muscles could look empty and a workout might be
 * built for a muscle that should rest.
 */
export function requireInjuryState(): void {
  if (!useInjuriesStore().hasLoaded) throw new Error('Injury state is missing from the synchronized client replica')
}

/**
 * The position in the session is part of what an id is built from, so the exercises must be passed
 * in their stored order.
 */
function slotIdsOf(program: ProgramRecord, session: ProgramSessionRecord): string[] {
  return session.exercises.map((_, index) => buildProgramSlotId(program.id, session.id, index))
}

function reopenedSession(dayId: string, location: EquipmentProfile, options: PrepareProgramSessionOptions) {
  // The stored session is returned as it is, so leaving exercises out can't be honoured; an empty
  // set is accepted.
  if (options.excludedSourceExerciseInstanceIds?.size) {
    throw new Error('An existing program workout cannot be changed when reopened')
  }
  const { equipmentProfileSnapshot: snapshot, activeProgramSession } = requireProgramDay(dayId)
  // It goes on where it was begun. Once that place is archived, none can be chosen.
  const { equipmentProfiles } = useTrainingLogStore().userProfile ?? {}
  const place = findActiveEquipmentProfile(equipmentProfiles, snapshot?.sourceProfileId)
  // If the original place is still active, just that location will do. If it is no longer found,
  // the workout may be continued at the location given.
  return place && place.id !== location.id ? null : activeProgramSession
}

/** In other programs too, but not in their easier weeks. */
function drillIdsTrainedWithout(programId: string, days: readonly TrainingDay[], today: string): Set<number> {
  // A workout without a program session passes both tests, since its program id and phase are
  // undefined, so freely chosen training counts as well.
  const isElsewhere = ({ activeProgramSession: session }: TrainingDay) =>
    session?.programId !== programId && session?.phase !== 'deload'
  // The limit is exclusive: a day exactly longBreakDays ago no longer counts.
  const recent = days.filter((day) => isElsewhere(day) && daysBetween(day.date, today) < longBreakDays)
  return new Set(recent.flatMap(({ exercises }) => exercises.map(({ drillId }) => drillId)))
}

/** The workout that a program's next session would be. Changes nothing. */
export function useProgramSessionPlanning() {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const { resolveRecommendedProgramSession } = useNextProgramSession()

  function newSession(
    program: ProgramRecord,
    action: NextProgramSessionDecision,
    location: EquipmentProfile,
    options: PrepareProgramSessionOptions,
  ) {
    const { session } = action
    const { dayId = '', ownWeight, excludedSourceExerciseInstanceIds = new Set<string>() } = options
    requireInjuryState()
    const slotIds = slotIdsOf(program, session)
    // Each excluded id must belong to this session. If the preview showed another session, because
    // the next one has changed since, its ids are not found and the start stops instead of quietly
    // keeping exercises the user had removed.
    if ([...excludedSourceExerciseInstanceIds].some((id) => !slotIds.includes(id))) {
      throw new Error('The workout preview no longer matches the selected program session')
    }
    // Holds the evidence for this one build: it is read when the builder first asks for it and
    // reused after that, so a build that never asks doesn't pay for the reading.
    let evidence: ReturnType<typeof readCapacityEvidence> | undefined
    return buildActiveProgramSession({
      dayId,
      equipmentProfileId: location.id,
      program,
      session,
      sessions: programs.getProgramSessions(program.id),
      exerciseStates: programs.getProgramExerciseStates(program.id),
      programDayNumber: action.programDayNumber,
      restMuscleGroupIds: injuries.restMuscleGroupIds,
      continuedAt: options.startedAt ?? new Date().toISOString(),
      continuation: action.kind === 'continue' ? action : null,
      loadModelsByDrillId: new Map(
        session.exercises.map(({ drillId }) => [drillId, buildLoadModel(catalog.getDrillById(drillId), ownWeight)]),
      ),
      equipmentLoadSettings: location.equipmentLoadSettings,
      preferredWeightUnit: log.userProfile?.preferredWeightUnit ?? 'kg',
      equipmentCatalog: catalog.equipmentCatalog,
      excludedSourceExerciseInstanceIds,
      readCapacityEvidence: () => (evidence ??= readCapacityEvidence()),
      drillIdsInTraining: drillIdsTrainedWithout(program.id, log.days, options.date),
    })
  }

  function prepareRecommendedProgramSession(
    programId: string,
    options: PrepareProgramSessionOptions,
  ): PreparedProgramSession {
    const program = requireProgram(programId)
    // Decided before the location is looked at, so the caller learns which session is next even
    // when it can't be done there.
    const action = resolveRecommendedProgramSession(programId, options.date)
    const location = findActiveEquipmentProfile(log.userProfile?.equipmentProfiles, options.equipmentProfileId)
    if (!location) return { action, session: null }
    // Reopening comes before the check of the program's own locations: a day already begun follows
    // the place where it was begun, even if the program no longer lists it.
    if (action.kind === 'reopen') return { action, session: reopenedSession(action.dayId, location, options) }
    if (!includesEquipmentProfile(program.equipmentProfileIds, location.id)) return { action, session: null }
    return { action, session: newSession(program, action, location, options) }
  }

  return { resolveRecommendedProgramSession, prepareRecommendedProgramSession }
}
