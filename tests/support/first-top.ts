import type { Page } from 'playwright-core'

/** Goes back to a page of another kind than the present one, and gives where it is scrolled in its first frame. */
export function firstTopAfterBack(page: Page, kind: 'primary' | 'detail'): Promise<number> {
  return page.evaluate(
    (kind) =>
      new Promise((resolve) => {
        new MutationObserver((_changes, observer) => {
          const area = document.querySelector(`[data-tovrik-page="${kind}"] .tovrik-route-content main`)
          if (!area) return
          observer.disconnect()
          requestAnimationFrame(() => setTimeout(() => resolve(area.scrollTop)))
        }).observe(document.body, { childList: true, subtree: true })
        history.back()
      }),
    kind,
  )
}
