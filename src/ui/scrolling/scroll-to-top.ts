import { prefersReducedMotion } from '../appearance/reduced-motion'

export type ScrollToTopOptions = ScrollBehavior | ScrollOptions

/** Scrolls smoothly unless told otherwise; with reduced motion it always jumps. */
export function scrollElementToTop(element: Element | null, options: ScrollToTopOptions = {}): void {
  const behavior = typeof options === 'string' ? options : (options.behavior ?? 'smooth')
  element?.scrollTo({ top: 0, behavior: prefersReducedMotion() ? 'auto' : behavior })
}
