/*
 * Loads the catalog, injuries and body metrics that starting a workout draws on, and checks that
 * the catalog knows the drills used by saved workouts. The composable does this on mount and
 * raises a flag when the catalog step has ended, while the separate loader can be awaited and
 * settles once its three loads have. Failures are logged or dropped here, so callers get no
 * rejection from a failed load.
 */
import { onMounted, ref } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'

function drillIdsMissingForSavedWorkouts(): number[] {
  const { getTemplates, getTemplateDetail } = useSessionTemplatesStore()
  const { getDrillById } = useCatalogStore()
  // Archived templates are left out, and one whose detail is not at hand adds no drills.
  const exercises = getTemplates.flatMap(({ id, archivedAt }) =>
    archivedAt ? [] : (getTemplateDetail(id)?.exercises ?? []),
  )
  return distinct(exercises.map(({ drillId }) => drillId)).filter((drillId) => !getDrillById(drillId))
}

async function prepareSavedWorkoutCatalog(): Promise<void> {
  const catalog = useCatalogStore()
  try {
    await catalog.ensureCatalogLoaded()
    if (drillIdsMissingForSavedWorkouts().length === 0) return
    // The ordinary load may be satisfied with a catalog that lacks a newly used drill, so a forced
    // fetch follows, but just when an id is missing. The ids are then worked out again, as the
    // fetch may have filled the gap.
    await catalog.fetchCatalog(null, { force: true })
    const missingIds = drillIdsMissingForSavedWorkouts().join(', ')
    if (missingIds)
      console.error(
        `[NewSessionView] Saved workouts reference drills missing from the synchronized catalog: ${missingIds}`,
      )
  } catch (error) {
    // Ending the error here lets the mounted hook go on and set its flag.
    console.error('[NewSessionView] Unable to prepare the catalog for saved workouts', error)
  }
}

/** Never rejects: a preview says for itself what it lacks. */
export async function loadProgramSupportData(): Promise<void> {
  if (!useAuthStore().isAuthenticated) return
  await Promise.allSettled([
    useCatalogStore().ensureCatalogLoaded(),
    useInjuriesStore().ensureLoaded(),
    useBodyMetricsStore().ensureLoaded(),
  ])
}

/** Loads, in the background, what the start screen's choices are made from. */
export function useSupportData() {
  const areSavedWorkoutsReady = ref(false)
  const warnOf = (read: string) => (error: unknown) => console.warn(`[NewSessionView] ${read} failed`, error)

  onMounted(async () => {
    if (useAuthStore().isAuthenticated) {
      // These two loads are not awaited and don't delay the flag. Each needs its own catch, or a
      // failure would surface as an unhandled rejection.
      useBodyMetricsStore().ensureLoaded().catch(warnOf('fetchBodyMetrics'))
      useInjuriesStore().ensureLoaded().catch(warnOf('fetchInjuries'))
    }
    await prepareSavedWorkoutCatalog()
    // True means that the attempt is over, not that it succeeded: saved workouts become ready even
    // when the catalog failed to load.
    areSavedWorkoutsReady.value = true
  })

  return { areSavedWorkoutsReady }
}
