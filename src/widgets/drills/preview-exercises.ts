/*
 * Turns a workout's drills into the entries of its thumbnail row. The items are put in the day's
 * order, looked up in the catalogue and named in the chosen drill language. An open workout takes
 * the same path, with its exercises grouped by drill to guide the order.
 */
import { groupBy } from '@/domain/basics/lists'
import { openWorkoutDrillIds } from '@/domain/training-days/open-workout'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { inDayOrder, type SetsByDrill } from '@/planning/day-plans/drill-order'
import type { PreviewExercise, PreviewItem } from '@/planning/start/workout-card-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'

/** The thumbnails of a workout, in the order of its day. A drill that the catalogue lacks is left out. */
export function toPreviewExercises(
  keyPrefix: string,
  items: readonly PreviewItem[],
  setsByDrill?: SetsByDrill,
): PreviewExercise[] {
  const { getDrillById } = useCatalogStore()
  const { drillLanguage } = useLanguageStore()
  return inDayOrder(items, getDrillById, setsByDrill).flatMap(({ drillId, drillLabel }, index) => {
    const drill = getDrillById(drillId)
    if (!drill) return []
    const name = drillDisplayName(drill, drillLanguage, drillLabel || translate('common.unknown'))
    // The index counts the sorted items before unknown drills drop out, so keys may have gaps. It
    // keeps them unique when a drill comes twice: "day-5-0" and "day-5-2".
    return { key: `${keyPrefix}-${drillId}-${index}`, name, drill }
  })
}

export function openWorkoutPreview(day: TrainingDay): PreviewExercise[] {
  const items = openWorkoutDrillIds(day).map((drillId) => ({ drillId }))
  return toPreviewExercises(
    day.dayId,
    items,
    groupBy(day.exercises, ({ drillId }) => drillId),
  )
}
