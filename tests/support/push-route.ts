import type { Page } from 'playwright-core'
import type { HistoryState, Router } from 'vue-router'

/** Changes the page without a tap or a reload. Gives the page's own time at which the change began. */
export async function pushRoute(page: Page, path: string, state: HistoryState = {}): Promise<number> {
  return page.evaluate(
    async ({ address, entryState }) => {
      type Root = Element & { __vue_app__: { config: { globalProperties: { $router: Router } } } }
      const startMs = performance.now()
      const router = document.querySelector<Root>('#app')?.__vue_app__.config.globalProperties.$router
      // A path beside other fields would lose its query.
      if (router) {
        const { path, query, hash } = router.resolve(address)
        await router.push({ path, query, hash, state: entryState })
      }
      return startMs
    },
    { address: path, entryState: state },
  )
}
