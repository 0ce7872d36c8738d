import { clamp } from '@/domain/basics/numbers'
import { isNativeRuntime } from '@/services/native/platform'

const maximumPullDistance = 104
const damping = 0.55
const exemptFromPull = 'input, textarea, select, [contenteditable="true"], [data-no-pull-refresh]'

/** How far the indicator has come for a finger's downward travel. */
export function pullDistanceOf(travel: number): number {
  return clamp(travel * damping, 0, maximumPullDistance)
}

/** The one finger that may start a pull; null for several fingers and inside fields. */
export function pullingTouchOf(event: TouchEvent): Touch | null {
  const isExempt = event.target instanceof Element && event.target.closest(exemptFromPull) !== null
  return event.touches.length === 1 && !isExempt ? (event.touches[0] ?? null) : null
}

/** The light knock that says "far enough". A phone that can't give it loses nothing. */
export function signalPullReady(): void {
  if (!isNativeRuntime()) return
  import('@capacitor/haptics')
    .then(({ Haptics, ImpactStyle }) => Haptics.impact({ style: ImpactStyle.Light }))
    .catch(() => {})
}
