import { type Ref, ref, watch } from 'vue'
import { useOverlayBackClose } from '@/ui/overlays/overlay-back-stack'
import type { ExerciseContext, ExerciseTab } from '../use-exercise-context'

export interface ReviewGate {
  /** True when an equipment review is due, which has then been opened. */
  requestReview(): boolean
  refreshReview(): void
}

export interface LiveStartSetting {
  context: ExerciseContext
  reviewSheet: Readonly<Ref<ReviewGate | null>>
  /** Runs at every close, also when the live start was not open. */
  onClose: () => void
}

/** The full-screen layer in which a live exercise is performed, and the equipment review that must come before it. */
export function useLiveStart({ context, reviewSheet, onClose }: LiveStartSetting) {
  const { firstDayId: dayId, isDayClosed, drillId, tab, setTab, isDeck } = context
  const isActive = ref(false)
  const startWaitsForReview = ref(false)
  /** Set on arrival from the superset's other drill, whose summary the lifter has just read. */
  const advanceSummaryOnStart = ref(false)
  /** The lifter has only looked at another view, and goes on where they were. */
  const isResumed = ref(false)
  let isReviewActive = false
  let saved: { dayId: string | null; drillId: number | null; tab: ExerciseTab } | null = null

  const savedTabOfThisPage = () => (saved?.dayId === dayId.value && saved.drillId === drillId.value ? saved.tab : null)

  function openLiveStart({ isReturn = false } = {}): void {
    isResumed.value = isReturn
    if (!isReturn || !savedTabOfThisPage()) saved = { dayId: dayId.value, drillId: drillId.value, tab: tab.value }
    setTab('setup')
    isActive.value = true
  }

  function restoreSavedTab(): void {
    const tabBefore = savedTabOfThisPage()
    saved = null
    if (tabBefore) setTab(tabBefore)
  }

  function closeLiveStart({ skipRestore = false } = {}): void {
    const wasActive = isActive.value
    onClose()
    isActive.value = false
    if (wasActive && !skipRestore) restoreSavedTab()
  }

  function leaveLiveStart(): void {
    startWaitsForReview.value = false
    closeLiveStart()
  }

  /** The layer stands until the next page does, or the page under it would show in between. */
  async function leaveLiveStartBy(navigate: () => Promise<unknown>): Promise<void> {
    if (isActive.value) restoreSavedTab()
    await navigate().finally(leaveLiveStart)
  }

  /** True when the start has to wait for a review. */
  function requestEquipmentReview(): boolean {
    startWaitsForReview.value = reviewSheet.value?.requestReview() ?? isReviewActive
    return startWaitsForReview.value
  }

  function resumeLiveStart(): void {
    if (isDeck.value && !requestEquipmentReview()) openLiveStart()
  }

  function onReviewActiveChange(isReviewDue: boolean): void {
    isReviewActive = isReviewDue
    if (isReviewDue) closeLiveStart()
  }

  function cancelWaitingStart(): void {
    startWaitsForReview.value = false
    advanceSummaryOnStart.value = false
  }

  function takeSupersetEntry(): boolean {
    const isEntry = advanceSummaryOnStart.value
    advanceSummaryOnStart.value = false
    return isEntry
  }

  watch([dayId, drillId], cancelWaitingStart)
  // It can end under the lifter's hands: on another phone, or by itself after hours without a set.
  watch(isDayClosed, (isClosed) => isClosed && leaveLiveStart())
  useOverlayBackClose(isActive, leaveLiveStart)

  return {
    isActive,
    isResumed,
    startWaitsForReview,
    advanceSummaryOnStart,
    takeSupersetEntry,
    openLiveStart,
    closeLiveStart,
    leaveLiveStart,
    leaveLiveStartBy,
    resumeLiveStart,
    requestEquipmentReview,
    refreshReview: () => reviewSheet.value?.refreshReview(),
    onReviewActiveChange,
    cancelWaitingStart,
  }
}

export type LiveStart = ReturnType<typeof useLiveStart>
