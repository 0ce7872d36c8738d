/*
 * Finds the days of the activity windows that lack their sets, fetches those in small batches, and
 * builds the summaries only once none is missing. The watcher drives the fetching: each day that
 * lands shortens `missingDayIds`, which ends the current run and starts one for the rest. A run
 * that gets to its end with days still missing sets `unavailable`. Totals over half-loaded days
 * are therefore never shown.
 */
import { computed, type MaybeRefOrGetter, ref, toValue, watch } from 'vue'
import { buildActivityGroups, buildDailyActivityTotals } from '@/domain/activity/activity-groups'
import type { StrengthWeek } from '@/domain/activity/activity-types'
import { daysInActivityWindows } from '@/domain/activity/activity-windows'
import { buildStrengthVolumeSummary } from '@/domain/activity/strength-volume'
import { keepIfSame } from '@/domain/basics/lists'
import { buildWeeklyMuscleStatus } from '@/domain/muscles/weekly/weekly-muscle-status'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useAuthStore } from '@/services/auth/auth-store'
import type { SessionCredential } from '@/services/auth/credentials'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '../training-log-store'

/**
 * Caps how many days one run requests at the same time.
 */
const daysPerBatch = 3

/** The last two weeks of activity and lifting. Fetches the sets that the device lacks of those days. */
export function useWorkoutActivityPeriodStatus(options: {
  referenceDate: MaybeRefOrGetter<string>
  enabled: MaybeRefOrGetter<boolean>
}) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const auth = useAuthStore()
  const referenceDate = computed(() => toValue(options.referenceDate))
  const isEnabled = computed(() => toValue(options.enabled))
  const unavailable = ref(false)

  // `keepIfSame` hands back the former array when the content is unchanged, so a change to an
  // older day doesn't rebuild the summaries. While disabled the list is empty, so nothing is
  // fetched.
  const days = computed<TrainingDay[]>((former) =>
    keepIfSame(isEnabled.value ? daysInActivityWindows(log.recentDays, referenceDate.value) : [], former),
  )
  const missingDayIds = computed<string[]>((former) =>
    keepIfSame(
      days.value.filter((day) => !day.detailLoaded).map((day) => day.dayId),
      former,
    ),
  )
  // An empty list of missing days also occurs while disabled, so `isEnabled` has to be checked
  // too.
  const isComplete = computed(() => isEnabled.value && missingDayIds.value.length === 0)
  const drillsById = computed(() => new Map(catalog.drills.map((drill) => [drill.id, drill])))

  /** In the order of Muscle load. */
  function topMuscleGroupIds(): number[] {
    // Keeps the order of `weeklyData`, drops muscles without hard sets, and resolves the others to
    // catalogue ids. A muscle that the catalogue lacks yields an empty list, which `flatMap`
    // removes before the cut to two, so it takes up no place.
    const { userProfile } = log
    const { muscleGroups } = catalog
    const week = buildWeeklyMuscleStatus(days.value, { userProfile, muscleGroups, referenceDate: referenceDate.value })
    return week.weeklyData
      .filter(({ weeklyHardSetEquivalent }) => weeklyHardSetEquivalent > 0)
      .flatMap(({ muscle }) => muscleGroups.find(({ muscleKey }) => muscleKey === muscle)?.id ?? [])
      .slice(0, 2)
  }

  // Null until all days are loaded, and also when the summary itself comes back empty.
  const strengthVolume = computed((): StrengthWeek | null => {
    if (!isComplete.value) return null
    const volume = buildStrengthVolumeSummary(days.value, referenceDate.value, drillsById.value, catalog.muscleGroups)
    return volume && { ...volume, topMuscleGroupIds: topMuscleGroupIds() }
  })

  // Catches its own failure, so one bad day neither rejects the `Promise.all` of its batch nor
  // stops the batches after it.
  async function fetchDay(credential: SessionCredential, dayId: string) {
    try {
      await log.fetchDayById(credential, dayId)
    } catch (error) {
      console.warn('[WorkoutActivityPeriodStatus] activity history detail preload failed', { dayId, error })
    }
  }

  // Seven ids go out as 3, 3 and 1, each batch waiting for the one before. The signal doesn't
  // cancel requests under way; it stops the next batch.
  async function fetchDays(credential: SessionCredential, dayIds: string[], run: AbortSignal) {
    for (let start = 0; start < dayIds.length && !run.aborted; start += daysPerBatch) {
      await Promise.all(dayIds.slice(start, start + daysPerBatch).map((dayId) => fetchDay(credential, dayId)))
    }
    // An aborted run gives no verdict, since a newer run or none at all has taken its place.
    if (!run.aborted) unavailable.value = missingDayIds.value.length > 0
  }

  watch(
    [missingDayIds, () => auth.credential],
    ([dayIds, credential], _, onCleanup) => {
      const fetchableIds = dayIds.filter((dayId) => !log.isProtectedDayId(dayId))
      const canFetch = credential && fetchableIds.length > 0
      // True when days are missing but there is no credential or all of them are protected, so
      // waiting would be pointless. With nothing missing, or with a fetch about to start, it goes
      // back to false.
      unavailable.value = dayIds.length > 0 && !canFetch
      if (!canFetch) return
      const run = new AbortController()
      // The start waits for a frame. If the list or the credential changes before that, the
      // cleanup cancels the frame and no request is made for the outdated list.
      const frame = requestAnimationFrame(() => void fetchDays(credential, fetchableIds, run.signal))
      onCleanup(() => {
        cancelAnimationFrame(frame)
        run.abort()
      })
    },
    { immediate: true },
  )

  // Disabled counts as pending. Once enabled, the wait ends either with complete days or as
  // unavailable, and in the latter case the lists stay empty.
  return {
    groups: computed(() => (isComplete.value ? buildActivityGroups(days.value, referenceDate.value) : [])),
    strengthVolume,
    dailyActivity: computed(() => (isComplete.value ? buildDailyActivityTotals(days.value, referenceDate.value) : [])),
    pending: computed(() => !isEnabled.value || (!isComplete.value && !unavailable.value)),
    unavailable: computed(() => unavailable.value),
  }
}
