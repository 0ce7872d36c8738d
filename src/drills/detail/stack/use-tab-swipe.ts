/*
 * Turns a touch start and a touch end into a change of tab. The start handler notes where the
 * finger went down, or null when the gesture isn't ours; the end handler measures the distance
 * from there and leaves the choice of tab to `tabAfterSwipe`.
 */
import type { Ref } from 'vue'
import { edgeSwipeWidth } from '@/shell/pages/use-edge-swipe'
import { useSwipeBackGesture } from '@/shell/pages/use-swipe-back-gesture'
import { type DrillInsightTab, tabAfterSwipe } from './insight-tabs'

/** A sideways swipe opens the neighbouring tab, unless it starts where the page's own swipe back does or on a slider. */
export function useTabSwipe(
  tabs: Readonly<Ref<readonly DrillInsightTab[]>>,
  openTab: Readonly<Ref<DrillInsightTab | null>>,
  open: (tab: DrillInsightTab | null) => void,
) {
  const canSwipeBack = useSwipeBackGesture()
  let start: { x: number; y: number } | null = null

  function onTouchStart({ touches, target }: TouchEvent) {
    const touch = touches[0]
    const isOnSlider = target instanceof Element && target.closest('[role="slider"]') !== null
    // A touch exactly at `edgeSwipeWidth` still belongs to the swipe back. Where that gesture is
    // off, the edge is free for tabs.
    const isOurs = touch && !isOnSlider && !(canSwipeBack.value && touch.clientX <= edgeSwipeWidth)
    start = isOurs ? { x: touch.clientX, y: touch.clientY } : null
  }

  function onTouchEnd({ changedTouches }: TouchEvent) {
    const touch = changedTouches[0]
    if (!start || !touch) return
    const next = tabAfterSwipe(tabs.value, openTab.value, touch.clientX - start.x, touch.clientY - start.y)
    if (next !== openTab.value) open(next)
    start = null
  }

  return { onTouchStart, onTouchEnd }
}
