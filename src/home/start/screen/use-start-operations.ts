import { ref } from 'vue'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import { daySetCount } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { MessageError } from '@/locales/message-error'
import { daysOfProgram, newestUnfinishedProgramDay } from '@/planning/start/program-local-progress'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { noteFailure } from '@/services/i18n/note-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import { useTrainingShell } from '@/shell/training-shell'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { PlannedStartOptions } from '../planned-start'
import { type SuggestionPreviewTarget, suggestionSourceId } from '../preview/start-preview-types'
import { readinessMuscleIds } from '../readiness-muscles'
import { useProgramSessionStart } from '../use-program-session-start'
import { useTemplateSessionStart } from '../use-template-session-start'
import { canStartProgramAt } from './program-location'
import type { StartSelection } from './use-start-selection'

const fallbackKeys = {
  createNewSession: 'session.startFreeSessionFailed',
  startSuggestedFreeSession: 'session.startFreeSessionFailed',
  startReadinessWorkout: 'session.startFreeSessionFailed',
  startProgram: 'session.startProgramFailed',
  startTemplate: 'session.startTemplateFailed',
} as const

/** Runs one start at a time, and keeps the message of the last one that failed. */
function useStartFrame(selection: StartSelection) {
  const overlay = useSessionStartOverlayStore()
  const isStarting = ref(false)
  const errorMessage = ref('')

  async function run(label: keyof typeof fallbackKeys, start: (location: EquipmentProfile) => Promise<unknown>) {
    if (isStarting.value) return
    errorMessage.value = ''
    isStarting.value = true
    try {
      if (!selection.sessionDate.value) throw new Error('Session date is required')
      if (!selection.location.value) throw new MessageError('session.equipmentProfileRequired')
      await start(selection.location.value)
      overlay.reset()
    } catch (error) {
      errorMessage.value = noteFailure(`[NewSessionView] ${label} failed`, error, fallbackKeys[label])
    } finally {
      isStarting.value = false
    }
  }

  return { isStarting, errorMessage, run }
}

function cleanUpEmptyDays(): void {
  if (!useAuthStore().isAuthenticated) return
  const warn = (error: unknown) => console.warn('[NewSessionView] clean-up of empty days failed', error)
  useTrainingLogStore().deleteEmptyDays({ background: true, onBackgroundError: warn }).catch(warn)
}

async function discardReplacedDay(day: TrainingDay): Promise<void> {
  if (day.startedAt || daySetCount(day) > 0 || day.v2Sets.length > 0) {
    throw new MessageError('session.switchEquipmentProfileUnavailable')
  }
  await useTrainingLogStore().apiDeleteDay(day.dayId, { onlyIfEmpty: true })
}

/** The five ways to start. None rejects: a failure becomes `errorMessage`. */
export function useStartOperations(selection: StartSelection) {
  const { sessionDate, ownWeightKg, replacesHistory, isPastWorkout, pastStartedAt, query } = selection
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const shell = useTrainingShell()
  const navigation = useTrainingNavigation()
  const programStart = useProgramSessionStart()
  const { startTemplateSession } = useTemplateSessionStart()
  const { run, ...status } = useStartFrame(selection)

  const freeDayAt = ({ id }: EquipmentProfile) => ({
    date: sessionDate.value,
    weight: ownWeightKg.value,
    equipmentProfileId: id,
  })
  const plannedDayAt = ({ id }: EquipmentProfile, excludedIds: readonly string[]): PlannedStartOptions => ({
    date: sessionDate.value,
    ownWeight: ownWeightKg.value,
    equipmentProfileId: id,
    excludedSourceExerciseInstanceIds: excludedIds,
    replaceNavigation: replacesHistory.value,
  })
  const openDay = (dayId: string) => shell.selectDayId(dayId, { replaceHistory: replacesHistory.value })

  function createNewSession() {
    return run('createNewSession', async (location) => {
      const past = isPastWorkout.value ? { historicalEntry: true, startedAt: pastStartedAt.value } : {}
      const request = { ...freeDayAt(location), ...past, freeSessionSource: 'manual' as const }
      cleanUpEmptyDays()
      await openDay(await shell.createNewDay(request))
    })
  }

  function startSuggestedFreeSession(
    { suggestion, exercises }: SuggestionPreviewTarget,
    excludedIds: readonly string[],
  ) {
    return run('startSuggestedFreeSession', async (location) => {
      if (!catalog.isLoaded) await catalog.ensureCatalogLoaded()
      const kept = exercises.filter(({ drillId }, index) => !excludedIds.includes(suggestionSourceId(index, drillId)))
      if (kept.length === 0) throw new MessageError('session.suggestedWorkoutUnavailable')
      cleanUpEmptyDays()
      await shell.createFreeSessionWithPendingDrills({
        ...freeDayAt(location),
        pendingDrillIds: kept.map(({ drillId }) => drillId),
        freeSessionSource: 'suggestion',
        freeSessionSuggestion: suggestion,
        replaceHistory: replacesHistory.value,
      })
    })
  }

  function startReadinessWorkout() {
    return run('startReadinessWorkout', async (location) => {
      if (shell.credential.value) await injuries.ensureLoaded()
      // Before the day is made: a draft left by a failure here would hide the message and block the next start.
      const { targetedIds, excludedIds } = readinessMuscleIds({
        summary: log.getRecoverySummary(),
        groups: catalog.muscleGroups,
        injuredGroupIds: injuries.restMuscleGroupIds,
      })
      cleanUpEmptyDays()
      const dayId = await shell.createNewDay({ ...freeDayAt(location), freeSessionSource: 'recovery_filtered' })
      await navigation.pushRouteToDay(dayId, {
        readinessMuscleGroupIds: targetedIds,
        readinessExcludedMuscleGroupIds: excludedIds,
      })
    })
  }

  function startProgram(program: ProgramRecord, excludedIds: readonly string[]) {
    return run('startProgram', async (location) => {
      const decision = programStart.resolveRecommendedProgramSession(program.id, sessionDate.value)
      if (!canStartProgramAt(program, decision, location)) throw new MessageError('session.equipmentProfileRequired')

      const replacedDay = log.getDayById(query.value.replaceDayId)
      const unfinished = newestUnfinishedProgramDay(daysOfProgram(log.days, program.id))
      if (unfinished && unfinished.dayId !== replacedDay?.dayId && unfinished.date === sessionDate.value) {
        if (unfinished.closedAt) await log.apiReopenDay({ dayId: unfinished.dayId })
        return openDay(unfinished.dayId)
      }
      if (replacedDay) await discardReplacedDay(replacedDay)
      await programStart.startRecommendedProgramSession(program.id, plannedDayAt(location, excludedIds))
    })
  }

  function startTemplate(template: SessionTemplateRecord, excludedIds: readonly string[]) {
    return run('startTemplate', (location) => startTemplateSession(template, plannedDayAt(location, excludedIds)))
  }

  return { ...status, createNewSession, startSuggestedFreeSession, startReadinessWorkout, startProgram, startTemplate }
}

export type StartOperations = ReturnType<typeof useStartOperations>
