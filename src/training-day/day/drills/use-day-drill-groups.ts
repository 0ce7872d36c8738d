import { computed, type Ref } from 'vue'
import { distinct, groupBy } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveSetHss } from '@/domain/muscles/hard-set-score'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { v2SetsByExerciseId } from '@/domain/sets/scores/set-scores'
import { sortLoggedSets } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { weightReps } from '@/domain/units/unit-ids'
import { collectDayDrillIds, orderDayDrills } from '@/planning/day-plans/drill-order'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { superCategoryLabel } from '@/services/catalog/presentation/classification-labels'
import { useLanguageStore } from '@/services/language/language-store'
import type { DayDrillGroup } from '../day-types'
import type { GuidedSessionInputs, GuidedSessionOverview } from './use-guided-session-overview'

export interface DayDrillGroupInputs
  extends GuidedSessionInputs,
    Pick<GuidedSessionOverview, 'buildDrillRows' | 'setsLeftOf' | 'guidedExerciseByDrill' | 'currentDayLoadError'> {
  overviewDay: Readonly<Ref<TrainingDay | null>>
}

/** The drills of the current day in the order of the list, each with its logged sets and its row of the plan. */
export function useDayDrillGroups(inputs: DayDrillGroupInputs) {
  const { currentDay, overviewDay, isDayClosed, todaysExercises, guidedExerciseByDrill } = inputs
  const catalog = useCatalogStore()
  const languages = useLanguageStore()

  const pendingDrillIds = computed(() =>
    inputs.currentDayLoadError.value ? [] : (currentDay.value?.pendingDrillIds ?? []),
  )
  const v2Lookup = computed(() => v2SetsByExerciseId(overviewDay.value ?? currentDay.value))

  function categoryOf(drill: DrillRecord | null): DayDrillGroup['category'] {
    const category = catalog.getSuperCategoryById(catalog.getDrillGroupById(drill?.groupId)?.superCategoryId)
    if (!category) return { id: 0, desc: '', descEn: '' }
    return {
      id: category.id,
      desc: superCategoryLabel(category, languages.language),
      descEn: superCategoryLabel(category, 'en'),
    }
  }

  function groupOf(day: TrainingDay, drillId: number, sets: readonly LoggedSet[] = []): DayDrillGroup {
    const drill = catalog.getDrillById(drillId) ?? null
    const guided = guidedExerciseByDrill.value.get(drillId) ?? null
    const exercises = sortLoggedSets(sets)
    const equipmentKey = primaryEquipmentKey(drill)
    return {
      label: drillDisplayName(drill, languages.drillLanguage, guided?.drillLabel),
      drillId,
      drill,
      dayOwnWeight: day.ownWeight,
      unitId: drill?.unitId ?? exercises[0]?.unitId ?? weightReps,
      exercises,
      rows: inputs.buildDrillRows(exercises, guided, drill),
      note: day.drillNotes[drillId] ?? null,
      guidedCompleted: guided !== null && inputs.setsLeftOf(guided) === 0,
      category: categoryOf(drill),
      total: String(sumOf(exercises, (set) => resolveSetHss(set, v2Lookup.value?.get(set.id)))),
      exerciseImg: drill?.exerciseImg ?? null,
      image: drill?.image ?? null,
      ...(equipmentKey && { equipmentKey }),
      groupId: drill?.groupId ?? null,
      movementPattern: drill?.movementPattern ?? null,
      muscleGroups: drill?.muscleGroups ?? [],
      v2Lookup: v2Lookup.value,
    }
  }

  const getExercisesGroupedByDrill = computed(() => {
    const day = currentDay.value
    if (!day) return []
    const setsByDrill = groupBy(todaysExercises.value, (set) => set.drillId)
    const planOrder = distinct([...guidedExerciseByDrill.value.keys(), ...pendingDrillIds.value])
    // An ended workout shows what was done, and what was noted of the others: once its sets are here to tell which those are.
    const notedIds = day.detailLoaded ? Object.keys(day.drillNotes).map(Number) : []
    const drillIds = collectDayDrillIds(setsByDrill, isDayClosed.value ? notedIds : planOrder)
    return orderDayDrills(drillIds, setsByDrill, planOrder, catalog.getDrillById).map((id) =>
      groupOf(day, id, setsByDrill.get(id)),
    )
  })

  return { getExercisesGroupedByDrill, pendingDrillIds }
}
