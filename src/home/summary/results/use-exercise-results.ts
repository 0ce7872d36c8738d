import { computed } from 'vue'
import { dayLoadSettings } from '@/domain/equipment/day-load-settings'
import type { DaySummary } from '@/domain/summary/day-summary-types'
import { isEasierWorkout } from '@/domain/summary/score-change'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useDrillRecords } from '@/training-log/records/use-drill-records'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildDrillCards, withoutComparison } from './drill-cards'
import { completedTrainingDays, isProgramFinished } from './program-days'
import { buildProgramFinaleRows } from './program-finale'
import { buildProgressionRows, movesProgramOn } from './progression-rows'
import type { ResultContext } from './result-context'

/** What a workout meant for each of its exercises, and for its program. */
export function useExerciseResults(day: () => TrainingDay, summary: () => DaySummary) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const programs = useProgramsStore()
  const languages = useLanguageStore()
  const { isRecord } = useDrillRecords()

  const context = computed<ResultContext>(() => ({
    drillOf: catalog.getDrillById,
    isRecord,
    profile: log.userProfile,
    loadSettings: dayLoadSettings(day(), log.userProfile),
    equipmentCatalog: catalog.equipmentCatalog,
    locale: languages.language,
    drillLanguage: languages.drillLanguage,
  }))

  const program = computed(() => programs.getProgramById(day().activeProgramSession?.programId))
  // Not `getProgramSessions`, which throws while a program's sessions have not arrived.
  const sessions = computed(() => (program.value && programs.sessionsByProgramId[program.value.id]) ?? [])
  const trainingDays = computed(() => (program.value ? completedTrainingDays(log.days, program.value.id) : []))

  /** Null on every day but the one that finishes the program. */
  const finaleRows = computed(() => {
    const session = day().activeProgramSession
    if (!session || !isProgramFinished(day(), program.value, trainingDays.value)) return null
    return buildProgramFinaleRows(session, sessions.value, trainingDays.value, context.value)
  })
  const progressionRows = computed(() =>
    finaleRows.value || !movesProgramOn(day(), summary().completion.completionPercent)
      ? []
      : buildProgressionRows(day(), sessions.value, context.value),
  )
  const drillCards = computed(() => {
    const { topDrills } = summary()
    const rows = isEasierWorkout(day()) ? topDrills.map(withoutComparison) : topDrills
    return buildDrillCards(rows, day().exercises, context.value)
  })

  return { finaleRows, progressionRows, drillCards }
}
