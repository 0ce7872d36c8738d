import { openWorkoutDrillIds } from '@/domain/training-days/open-workout'
import { useDrillListingStore } from '@/drills/selector/lists/drill-listing-store'
import { whenIdle } from '@/services/after-paint'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDayEvidenceStore } from './prescription/input/day-evidence-store'
import { usePrescriptionPreviewStore } from './prescription/input/prescription-preview-store'

/**
 * Works out ahead what the pages of a workout show: the open workout's prescriptions and the list of all exercises, one
 * in each idle spell. The pages then find it in the stores.
 */
export async function prepareWorkoutPages(): Promise<void> {
  await useTrainingLogStore().untilHistoryIsRead()
  const { currentDay } = useDayEvidenceStore()
  const previews = usePrescriptionPreviewStore()
  const listing = useDrillListingStore()
  const waiting: (() => unknown)[] = [
    ...(currentDay ? openWorkoutDrillIds(currentDay) : []).map((id) => () => previews.prescriptionForDrill(id)),
    () => listing.described,
    () => listing.listedHere,
  ]
  function prepareNext() {
    waiting.shift()?.()
    if (waiting.length > 0) whenIdle(prepareNext)
  }
  whenIdle(prepareNext)
}
