import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'

export const pageTransitionMs = 280

/** From here on the app is a desk tool: pages change without motion and aren't swiped away. */
export const wideViewportQuery = '(min-width: 1024px)'

export function animatesBetween(from: RouteLocationNormalizedLoaded, to: RouteLocationNormalizedLoaded): boolean {
  if (from.meta.primary && to.meta.primary) return false
  return !window.matchMedia(wideViewportQuery).matches && !prefersReducedMotion()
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
