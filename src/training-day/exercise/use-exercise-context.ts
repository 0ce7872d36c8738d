import { computed, onScopeDispose } from 'vue'
import { useRoute } from 'vue-router'
import { supersetPartnerDrill } from '@/domain/plans/supersets'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { findDaySuperset } from '@/domain/sets/superset-rest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import { firstDayId, presentDayId } from '@/services/day-ids'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import type { DayDrillTab } from '@/services/mode/day-drill-tab'
import { useModeStore } from '@/services/mode/mode-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { setLoggerPresentationFor } from '@/training-day/set-logger/core/view-state'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { setsOfInstance, variantMoveSource } from './exercise-instance'

export type ExerciseTab = Exclude<DayDrillTab, 'info'>

/** What the exercise page is about: the route's drill on the route's day. Both can change under the page. */
export function useExerciseContext() {
  const route = useRoute()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const mode = useModeStore()

  const routeContext = computed(() => parseTrainingRouteContext(route))
  const dayId = computed(() => routeContext.value.dayId)
  const drillId = computed(() => routeContext.value.drillId)
  const day = computed(() => log.getDayById(dayId.value))
  const drill = computed(() => catalog.getDrillById(drillId.value) ?? null)
  const presentation = computed(() => setLoggerPresentationFor(day.value?.entryMode, drill.value?.unitId))

  const daySets = computed(() => log.getExercisesByDayId(dayId.value))
  const drillSets = computed(() => daySets.value.filter((set) => set.drillId === drillId.value))
  const activeSets = computed(() => drillSets.value.filter((set) => !isFailedSet(set)))
  const instanceId = computed(() => variantMoveSource(day.value, drillId.value, activeSets.value))

  const superset = computed(() => (drillId.value === null ? null : findDaySuperset(day.value, drillId.value)))
  const partnerDrillId = computed(() =>
    drillId.value === null ? null : supersetPartnerDrill(superset.value, drillId.value),
  )

  const titleParts = computed(() =>
    drillTitleParts({
      drill: drill.value,
      drillLanguage: languages.drillLanguage,
      language: languages.language,
      fallbackTitle: translate('drill.unknownExercise'),
    }),
  )

  let isLeft = false
  onScopeDispose(() => {
    isLeft = true
  })

  return {
    /** For work that outlives a wait: whether the lifter is still looking at this drill. */
    isShowing: (shownDayId: string, shownDrillId: number) =>
      !isLeft && dayId.value === presentDayId(shownDayId) && drillId.value === shownDrillId,
    route,
    routeName: computed(() => routeContext.value.routeName),
    dayId,
    /** Stays when the backend gives the day another id, so it tells whether the page has moved on to another day. */
    firstDayId: computed(() => firstDayId(dayId.value)),
    drillId,
    day,
    drill,
    isKnown: computed(() => day.value !== null && drill.value !== null),
    isDayClosed: computed(() => Boolean(day.value?.closedAt)),
    isHistorical: computed(() => day.value?.entryMode === 'historical'),
    presentation,
    isDeck: computed(() => presentation.value === 'deck'),
    tab: computed((): ExerciseTab => (mode.activeDayDrillTab === 'info' ? 'howto' : mode.activeDayDrillTab)),
    /** Also remembers the tab for this day and drill. */
    setTab: (tab: ExerciseTab) => mode.setDayDrillTab(tab, dayId.value, drillId.value),
    daySets,
    drillSets,
    /** The drill's sets that have not been refused. */
    activeSets,
    instanceId,
    instanceSets: computed(() => setsOfInstance(activeSets.value, instanceId.value)),
    superset,
    /** Null once either drill of the superset is finished. */
    partnerDrillId,
    title: computed(() => titleParts.value.title),
    subtitle: computed(() => titleParts.value.subtitle),
  }
}

export type ExerciseContext = ReturnType<typeof useExerciseContext>
