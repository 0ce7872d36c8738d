import { attachActivityChanges } from '@/domain/activity/activity-changes'
import { buildActivityMetrics } from '@/domain/activity/activity-metrics'
import type { ActivityGroup, ActivityMetric } from '@/domain/activity/activity-types'
import { findPreviousActivitySession } from '@/domain/activity/day-activity-groups'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { currentWording, translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillAsEntered } from '../../drills/drill-weight-texts'
import { type InvolvedMuscle, involvedMusclesOfDrill } from './involved-muscles'

export interface ActivityDrillEntry extends ActivityGroup {
  drill: DrillRecord | null
  name: string
  involvedMuscles: InvolvedMuscle[]
  metrics: ActivityMetric[]
}

function drillEntry(group: ActivityGroup, comparison: ActivityGroup | null, showZero: boolean): ActivityDrillEntry {
  const wording = currentWording()
  const drill = useCatalogStore().getDrillById(group.drillId) ?? null
  const shownDrill = useDrillAsEntered()(drill)
  const metrics = buildActivityMetrics(group, shownDrill, showZero, comparison, wording)
  const fallbackName = translate('drill.unknownExerciseWithId', { id: group.drillId })
  return {
    ...group,
    drill,
    name: drillDisplayName(drill, useLanguageStore().drillLanguage, fallbackName),
    involvedMuscles: involvedMusclesOfDrill(drill),
    metrics: attachActivityChanges(metrics, group, comparison, shownDrill, wording),
  }
}

/** Each drill against the seven days before, with its zeros shown. */
export function weeklyDrillEntries(groups: readonly ActivityGroup[]): ActivityDrillEntry[] {
  return groups.map((group) => {
    const { drillId, unitId, previousRounds = [] } = group
    return drillEntry(group, { drillId, unitId, rounds: previousRounds }, true)
  })
}

/** Each drill of a workout against the last workout that had it. */
export function workoutDrillEntries(
  groups: readonly ActivityGroup[],
  currentDay: TrainingDay | null | undefined,
): ActivityDrillEntry[] {
  const log = useTrainingLogStore()
  return groups.map((group) => {
    const { drillId, unitId } = group
    const exercises = log.getExercisesByDrillId(drillId)
    const previous =
      currentDay && findPreviousActivitySession({ drillId, unitId, currentDay, exercises, resolveDay: log.getDayById })
    return drillEntry(group, previous ?? null, false)
  })
}
