/*
 * Derives today's suggested workout from the training log, body metrics and the shared suggestion
 * inputs, and keeps the last one shown for a quick first paint. `output` stays null until
 * `loadPlanner` has brought in the planner, and from then on follows its reactive inputs. Time and
 * network status are not among these, so `refreshClock` has to be called to bring them in. The
 * screen hands back what it showed through `rememberOutput`, which also sets the time from which
 * ageing is counted.
 */
import { defineStore } from 'pinia'
import { computed, ref, shallowRef } from 'vue'
import { millisecondsPerHour } from '@/domain/basics/calendar-dates'
import { mostUsedEquipmentProfile } from '@/domain/equipment/most-used-profile'
import { activeEquipmentProfiles, pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { bodyMetricKg } from '@/domain/health/body-metric-kg'
import { snapshotMatchesPublishedStatus } from '@/domain/plans/snapshot-check'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { dayHasContent } from '@/domain/training-days/day-content'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { toLoadValue } from '@/domain/units/load-value'
import type { DailySuggestionOutput } from '@/planning/suggestion/daily-suggestion'
import type { buildLocalSuggestion } from '@/planning/suggestion/local-suggestion'
import { onAccountBoundary } from '@/services/account/account-generation'
import { isOffline } from '@/services/api/network-status'
import { useBodyMetricsStore } from '../health/body-metrics-store'
import { useTrainingLogStore } from '../training-log-store'
import { hasQueuedTraining, readValidSnapshot, useSuggestionInputs } from './suggestion-inputs'

const recommendationRefreshMs = 2 * millisecondsPerHour

/** Today's suggested workout for the home screen. Nothing is computed until `output` is read, after `loadPlanner`. */
export const useHomeRecommendationStore = defineStore('homeRecommendation', () => {
  const log = useTrainingLogStore()
  const bodyMetrics = useBodyMetricsStore()
  const inputs = useSuggestionInputs()
  /** What the home screen last showed, so that its next visit has something to paint at once. */
  const cachedOutput = shallowRef<DailySuggestionOutput | null>(null)
  // Shallow, because the planner is code to be called and has nothing inside that needs tracking.
  const planner = shallowRef<typeof buildLocalSuggestion | null>(null)
  const refreshCount = ref(0)
  const wasOffline = ref(isOffline())
  let rememberedAtMs: number | null = null

  // The profile used most on days with content wins, and the user's default serves when there is
  // none. Null while the log has no list of all days.
  const equipmentProfile = computed(() => {
    const profiles = activeEquipmentProfiles(log.userProfile?.equipmentProfiles)
    const trainedDays = log.allDays?.filter((day) => dayHasContent(day))
    if (!trainedDays) return null
    return (
      mostUsedEquipmentProfile(profiles, trainedDays) ??
      pickEquipmentProfile(profiles, log.userProfile?.defaultEquipmentProfileId)
    )
  })

  // A measured weight comes first, then the one in the profile. `currentOwnWeight` is looked at
  // only when the profile holds none.
  const currentBodyweightKg = computed(
    () =>
      normalizeBodyweightKg(bodyMetricKg(bodyMetrics.latestForMetric('bodyweight'))) ??
      normalizeBodyweightKg(log.userProfile?.ownWeight ?? log.currentOwnWeight),
  )

  const evidenceIsCurrent = computed(
    () =>
      log.recommendationStartupManifestServerConfirmed &&
      snapshotMatchesPublishedStatus(log.homeRecommendationEvidence, log.recommendationStartupManifest),
  )

  // The order matters: queued training makes the result partial even offline, because the evidence
  // does not yet count it.
  const freshness = computed((): SourceFreshness => {
    if (hasQueuedTraining()) return 'partial'
    if (wasOffline.value) return 'cached'
    return evidenceIsCurrent.value ? 'fresh' : 'partial'
  })

  // Only an explicit false holds the suggestion back; a missing manifest does not.
  const isProfileUnready = computed(() => log.recommendationStartupManifest?.recommendationProfileReady === false)

  const output = computed(() => {
    // Reading the counter makes it a dependency. `Date.now()` below is not reactive, so without
    // this the passing of time could never cause a new computation.
    void refreshCount.value
    if (!planner.value || isProfileUnready.value || !inputs.value) return null
    const request = {
      ...inputs.value,
      ownWeight: toLoadValue(currentBodyweightKg.value),
      freshness: freshness.value,
      equipmentProfileId: equipmentProfile.value?.id ?? null,
      currentRecovery: log.getRecoverySummary(),
    }
    return planner.value(request, Date.now())
  })

  /** The planner runs only after the paint, so the home screen does not wait for its code. */
  async function loadPlanner(): Promise<void> {
    planner.value ??= (await import('@/planning/suggestion/local-suggestion')).buildLocalSuggestion
  }

  function rememberOutput(shown: DailySuggestionOutput | null): void {
    // Showing the same output again must not renew its time, or frequent calls would keep it from
    // ever growing old. The shallow ref keeps the object itself, so that this comparison by
    // identity works.
    if (shown === cachedOutput.value) return
    cachedOutput.value = shown
    rememberedAtMs = Date.now()
  }

  /** Time is no input that `output` can follow by itself, so the home screen calls this now and then. */
  function refreshClock(nowMs = Date.now()): void {
    wasOffline.value = isOffline()
    // The remembered time stays as it is here, so each later call counts up again until a new
    // output is remembered.
    if (rememberedAtMs !== null && isOutdated(rememberedAtMs, nowMs)) refreshCount.value++
  }

  function reset(): void {
    cachedOutput.value = null
    rememberedAtMs = null
    // Counting up, rather than going back to 0, guarantees a changed value and so a new
    // computation.
    refreshCount.value++
  }

  onAccountBoundary(reset)

  return {
    cachedOutput,
    output,
    equipmentProfile,
    currentBodyweightKg,
    evidenceIsCurrent,
    loadPlanner,
    rememberOutput,
    refreshClock,
    reset,
  }
})

/**
 * Outdated after two hours, or earlier when the date changes in the snapshot's time zone: shown at
 * 23:30 and checked at 00:10, it is only 40 minutes old but belongs to yesterday. Without a valid
 * snapshot only the age counts.
 */
function isOutdated(rememberedAtMs: number, nowMs: number): boolean {
  if (nowMs - rememberedAtMs >= recommendationRefreshMs) return true
  const timeZone = readValidSnapshot()?.manifest.timeZone
  return timeZone !== undefined && calendarDateInZone(nowMs, timeZone) !== calendarDateInZone(rememberedAtMs, timeZone)
}
