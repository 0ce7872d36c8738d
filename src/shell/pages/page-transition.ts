import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'
import { isWideViewport } from '@/ui/appearance/wide-viewport'

export const pageTransitionMs = 280

export function animatesBetween(from: RouteLocationNormalizedLoaded, to: RouteLocationNormalizedLoaded): boolean {
  if (from.meta.primary && to.meta.primary) return false
  return !isWideViewport.value && !prefersReducedMotion()
}

/**
 * The upper of the stack's two pages moves like a card on a table: off to the right, or in from there. The one beneath
 * lies still, and a little darker while it is covered. The upper page's animation comes first. `start` is where it
 * stands when it begins to leave, in percent of its width.
 */
export function slideUpperPage(
  stack: Element,
  direction: 'in' | 'off',
  easing = 'linear',
  start = 0,
): readonly Animation[] {
  const animate = (page: Element | null, offFrames: Keyframe[]) =>
    page?.animate(direction === 'off' ? offFrames : offFrames.toReversed(), {
      duration: pageTransitionMs,
      easing,
      fill: 'both',
    }) ?? []
  return [
    animate(stack.lastElementChild, [{ translate: `${start}%` }, { translate: '100%' }]),
    animate(stack.firstElementChild, [{ opacity: 0.7 }, { opacity: 1 }]),
  ].flat()
}
