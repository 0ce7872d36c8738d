import { defineStore } from 'pinia'
import { computed } from 'vue'
import { snapshotMatchesPublishedStatus } from '@/domain/plans/snapshot-check'
import { isOffline } from '@/services/api/network-status'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLocalRecommendationStore } from '@/training-log/recommendation/local-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildDayEvidenceContext, type DayEvidenceContext } from './day-evidence'

/** The current day's evidence, built once per change for every screen that prescribes from it. */
export const useDayEvidenceStore = defineStore('dayEvidence', () => {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const recommendation = useLocalRecommendationStore()

  // Home names no day. It goes by the last one, or the one that is open, whose page then finds its prescriptions ready.
  const openDayId = () => log.days.find((day) => day.entryMode === 'live' && !day.closedAt)?.dayId ?? null
  const dayId = computed<string | null>((lastDayId) => log.routeContext.dayId ?? lastDayId ?? openDayId())
  const currentDay = computed(() => log.getDayById(dayId.value))

  const context = computed((): DayEvidenceContext | null => {
    const day = currentDay.value
    if (!day) return null
    const published = log.homeRecommendationEvidence
    const overlaid = recommendation.evidenceForDate(day.entryMode === 'historical' ? day.date : null, day.dayId)
    return buildDayEvidenceContext({
      day,
      drills: catalog.drills,
      snapshot: overlaid ?? published,
      findDrillEvidence: overlaid?.findDrillEvidence ?? (() => null),
      snapshotContentValid: recommendation.validatedSnapshot !== null,
      offline: isOffline(),
      matchesStartupManifest: snapshotMatchesPublishedStatus(published, log.recommendationStartupManifest),
      startupManifestServerConfirmed: log.recommendationStartupManifestServerConfirmed,
    })
  })
  return { currentDay, context }
})
