import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'
import { isWideViewport } from '@/ui/appearance/wide-viewport'

export const pageTransitionMs = 280

export function animatesBetween(from: RouteLocationNormalizedLoaded, to: RouteLocationNormalizedLoaded): boolean {
  if (from.meta.primary && to.meta.primary) return false
  return !isWideViewport.value && !prefersReducedMotion()
}

/** Lays the upper page on the one beneath, or takes it off on the way back. */
export function pageTransitionAnimation(upperPage: Element, isBack: boolean): Animation {
  const lifted = { transform: 'translate3d(0, 40px, 0)', opacity: 0 }
  const inPlace = { transform: 'none', opacity: 1 }
  return upperPage.animate(isBack ? [inPlace, lifted] : [lifted, inPlace], {
    duration: pageTransitionMs,
    easing: 'cubic-bezier(0.36, 0.66, 0.04, 1)',
    fill: 'both',
  })
}
