import { computed, type Ref } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { programDayProgress } from '@/planning/programs/program-day-progress'
import type { TrainedProgram } from '@/planning/programs/program-status'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { translate } from '@/services/i18n/translate'
import { usePrescriptionPreviewStore } from '@/training-day/prescription/input/prescription-preview-store'
import { hasProgramMovedOn } from '@/training-log/days/program-progress'
import { getTrainedProgram } from '@/training-log/programs/use-program-overview'
import { withOwnSetCounts } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'
import type { ClosedProgramProgress, GuidedExercise, GuidedSession } from '../day-types'
import { countGuidedSets, isProgramSession, isValidGuidedSession } from './guided-session'
import { guidedPlannedSet } from './planned-row'
import { useLoadWording } from './use-load-wording'
import { usePlanRestoring } from './use-plan-restoring'

export interface GuidedSessionInputs {
  currentDay: Readonly<Ref<TrainingDay | null>>
  isDayClosed: Readonly<Ref<boolean>>
  todaysExercises: Readonly<Ref<readonly LoggedSet[]>>
}

export type GuidedSessionOverview = ReturnType<typeof useGuidedSessionOverview>

function describeProgramProgress(
  session: ActiveProgramSession,
  trained: TrainedProgram | null,
): ClosedProgramProgress | null {
  const progress = programDayProgress(session, trained)
  if (!progress) return null
  const isDeload = session.phase === 'deload'
  return {
    label: translate(
      isDeload ? 'day.summary.programDeloadDayCompletionLabel' : 'day.summary.programDayCompletionLabel',
    ),
    value: translate('day.summary.programDayCompletionValue', { ...progress }),
  }
}

const firstValid = (...sessions: (GuidedSession | null)[]) => sessions.find(isValidGuidedSession) ?? null

/** The program session or saved workout of the current day: how far it has come, and what is still planned. */
export function useGuidedSessionOverview({ currentDay, isDayClosed, todaysExercises }: GuidedSessionInputs) {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const { prescriptionForDrill } = usePrescriptionPreviewStore()
  const wording = useLoadWording(() => log.currentPhysicalEquipmentLoadSettings)

  const activeProgramSession = computed(() => log.getActiveProgramSessionForCurrentDay)
  const activeTemplateSession = computed(() => log.getActiveTemplateSessionForCurrentDay)
  const storedProgramSession = computed(() => log.getStoredProgramSessionForCurrentDay)
  const storedTemplateSession = computed(() => log.getStoredTemplateSessionForCurrentDay)
  const currentDayLoadError = computed(() => log.getDayLoadError(currentDay.value?.dayId))

  const activeGuidedSession = computed(() =>
    isDayClosed.value || currentDayLoadError.value
      ? null
      : firstValid(activeProgramSession.value, activeTemplateSession.value),
  )
  /** The plan that the day kept on record when it went over to free training. */
  const restorableGuidedSession = computed(() => {
    if (activeGuidedSession.value || currentDayLoadError.value || currentDay.value?.sessionMode !== 'free') return null
    return firstValid(storedProgramSession.value, storedTemplateSession.value)
  })
  const guidedExercises = computed((): GuidedExercise[] =>
    currentDay.value && activeGuidedSession.value
      ? withOwnSetCounts<GuidedExercise>(activeGuidedSession.value.exercises, currentDay.value)
      : [],
  )
  const guidedExerciseByDrill = computed(
    () => new Map(guidedExercises.value.map((exercise) => [exercise.drillId, exercise])),
  )

  /** As the deck counts them: it knows which load is asked for, and so what only warmed up for it. */
  function setsLeftOf(exercise: GuidedExercise): number {
    const { sourceExerciseInstanceId, completedWorkSetCount } =
      prescriptionForDrill(exercise.drillId)?.prescription ?? {}
    const isOwn = sourceExerciseInstanceId === exercise.sourceExerciseInstanceId
    return plannedSetsLeft(exercise, todaysExercises.value, isOwn ? completedWorkSetCount : undefined)
  }

  const counts = computed(() => countGuidedSets(guidedExercises.value, setsLeftOf))
  const guidedSessionTicker = computed(() => {
    if (!activeGuidedSession.value) return ''
    const { remaining } = counts.value
    return translate(remaining > 0 ? 'day.programSetsRemaining' : 'day.programComplete', { ...counts.value }, remaining)
  })
  const continuedExerciseCount = computed(() =>
    activeProgramSession.value?.continuedFromDayId ? activeProgramSession.value.exercises.length : 0,
  )
  const awaitsProgramCompletion = computed(() => {
    const session = activeGuidedSession.value
    return session !== null && isProgramSession(session) && !session.completedAt
  })

  function buildDrillRows(
    sets: readonly LoggedSet[],
    exercise: GuidedExercise | null,
    drill: DrillRecord | null,
  ): PlannedSetRow[] {
    const logged = sortLoggedSets(sets).map((set): PlannedSetRow => ({ kind: 'logged', exercise: set }))
    const setsLeft = exercise ? setsLeftOf(exercise) : 0
    if (!exercise || setsLeft === 0) return logged
    const setting = { ...wording.value, ownWeight: currentDay.value?.ownWeight ?? null }
    return [...logged, { kind: 'planned', planned: guidedPlannedSet(exercise, setsLeft, drill, setting) }]
  }

  return {
    ...usePlanRestoring(currentDay, restorableGuidedSession),
    activeProgramSession,
    currentDayLoadError,
    activeGuidedSession,
    restorableGuidedSession,
    guidedExerciseByDrill,
    totalPlannedGuidedSets: computed(() => counts.value.total),
    completedGuidedSets: computed(() => counts.value.completed),
    remainingGuidedSets: computed(() => counts.value.remaining),
    guidedSessionTicker,
    showContinuedProgramSessionStatus: computed(() => continuedExerciseCount.value > 0 && !isDayClosed.value),
    continuedProgramSessionBody: computed(() =>
      continuedExerciseCount.value === 1
        ? translate('day.programContinuedFromPreviousBodyOne')
        : translate('day.programContinuedFromPreviousBodyMany', { count: continuedExerciseCount.value }),
    ),
    /** Not once the program was deleted or has moved on: this day can't be continued later then. */
    shouldAskBeforeEndingIncompleteProgramDay: computed(() => {
      const session = activeProgramSession.value
      if (!session || !awaitsProgramCompletion.value || counts.value.remaining === 0) return false
      return Boolean(programs.getProgramById(session.programId)) && !hasProgramMovedOn(session, log.days)
    }),
    /** Every planned set is logged, and the program has yet to move on. */
    isProgramDayFulfilled: computed(() => awaitsProgramCompletion.value && counts.value.remaining === 0),
    closedProgramProgress: computed(() => {
      const session = isDayClosed.value ? storedProgramSession.value : null
      return session && describeProgramProgress(session, getTrainedProgram(session.programId))
    }),
    setsLeftOf,
    buildDrillRows,
  }
}
