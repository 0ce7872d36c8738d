import type { Page } from 'playwright-core'
import type { HistoryState, Router } from 'vue-router'

/** Changes the page without a tap or a reload. Gives the page's own time at which the change began. */
export async function pushRoute(page: Page, path: string, state: HistoryState = {}): Promise<number> {
  return page.evaluate(
    async (to) => {
      type Root = Element & { __vue_app__: { config: { globalProperties: { $router: Router } } } }
      const startMs = performance.now()
      await document.querySelector<Root>('#app')?.__vue_app__.config.globalProperties.$router.push(to)
      return startMs
    },
    { path, state },
  )
}
