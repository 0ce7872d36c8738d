/*
 * Explains why a drill was suggested and where it stands among those the lifter has done.
 * suggestedExerciseOf and trainingRankOf look up the exercise and the rank, and buildReasonRows
 * turns them into rows along with the equipment's availability. What is unknown or doesn't apply
 * is passed as null and leaves no row.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { RecordRuntime } from '@/domain/drill-insights/record-runtime'
import type { SuggestedExercise } from '@/domain/plans/suggestion-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatNumber } from '@/domain/units/number-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import { type DrillMetadataRow, presentRows } from '../metadata-row'

export interface ReasonSubject {
  drill: Pick<DrillRecord, 'muscleGroups'>
  exercise: Pick<SuggestedExercise, 'reasonCodes' | 'recoveryStatus'>
  /**
   * Null for a drill without logged sets, as trainingRankOf gives it.
   */
  rank: number | null
  /** Null while it can't be told. */
  isEquipmentAvailable: boolean | null
}

/** The first that applies is the one that is told. */
const reasonKeys = [
  ['weekly_volume_low', 'drill.suggestionReasonWeeklyVolume'],
  ['recovery_target', 'drill.suggestionReasonMuscleNeed'],
  ['favorite', 'drill.suggestionReasonFavorite'],
  ['history_ready_with_load', 'drill.suggestionReasonHistory'],
  ['balanced_pattern', 'drill.suggestionReasonBalance'],
  ['custom_drill', 'drill.suggestionReasonCustom'],
  ['standard_pick', 'drill.suggestionReasonSuitable'],
] as const

/** The drill's place in the day's workout, when that workout was suggested. */
export function suggestedExerciseOf(day: TrainingDay | null, drillId: number): SuggestedExercise | null {
  // A session from another source gives null even if a suggestion is still stored with the day.
  if (day?.freeSessionSource !== 'suggestion') return null
  return day.freeSessionSuggestion?.exercises.find((exercise) => exercise.drillId === drillId) ?? null
}

/** The drill's place among all drills by logged sets, from 1; of two with as many, the lower id is first. */
export function trainingRankOf(
  runtimes: readonly Pick<RecordRuntime, 'drillId' | 'historySetCount'>[],
  drillId: number,
): number | null {
  // Drills without logged sets are left out and so have no rank. The filter also makes a copy,
  // which keeps the sort from reordering the caller's list.
  const ranked = runtimes
    .filter(({ historySetCount }) => historySetCount > 0)
    .sort((first, second) => second.historySetCount - first.historySetCount || first.drillId - second.drillId)
  // A drill that isn't found has index −1, which becomes 0 and then null. The first has index 0
  // and becomes rank 1.
  return ranked.findIndex((runtime) => runtime.drillId === drillId) + 1 || null
}

function recoveryText({ recoveryStatus, reasonCodes }: ReasonSubject['exercise']): string {
  // Every status but caution reads as ready. Under caution, the text depends on whether the load
  // was lightened for an injury.
  if (recoveryStatus !== 'caution') return translate('drill.suggestionReasonRecoveryReady')
  const isAdapted = reasonCodes.includes('injury_reload_light')
  return translate(isAdapted ? 'drill.suggestionReasonRecoveryCaution' : 'drill.suggestionReasonRecoveryLimited')
}

function equipmentText(isAvailable: boolean | null): string | null {
  // Unknown is kept apart from unavailable, since false does get a text.
  if (isAvailable === null) return null
  return translate(
    isAvailable ? 'drill.suggestionReasonEquipmentAvailable' : 'drill.suggestionReasonEquipmentUnavailable',
  )
}

export function buildReasonRows({ drill, exercise, rank, isEquipmentAvailable }: ReasonSubject): DrillMetadataRow[] {
  // The search runs through the table and not the exercise's codes, so the order of those codes
  // has no effect. Codes outside the table are passed over.
  const reasonKey = reasonKeys.find(([code]) => exercise.reasonCodes.includes(code))?.[1]
  const rankText = rank && translate('drill.trainingRankValue', { rank: formatNumber(rank, currentLocale.value) })
  // Recovery is about muscles, so a drill without a muscle share above 0 gets no recovery row,
  // whatever its status.
  const trainsMuscles = drill.muscleGroups.some(({ percentage }) => percentage > 0)
  return presentRows([
    ['selection', translate('drill.suggestionReasonSelection'), reasonKey && translate(reasonKey)],
    ['training-rank', translate('drill.trainingRankLabel'), rankText],
    ['recovery', translate('drill.suggestionReasonRecovery'), trainsMuscles ? recoveryText(exercise) : null],
    ['equipment', translate('drill.suggestionReasonEquipment'), equipmentText(isEquipmentAvailable)],
  ])
}
