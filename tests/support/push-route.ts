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
        // Where the browser collects garbage between this function's end and the driver's hearing of it, the driver reports
        // that the promise was collected. The app is setting up the new page then, so this ends in a turn of its own.
        await new Promise((resolve) => setTimeout(resolve))
      }
      return startMs
    },
    { address: path, entryState: state },
  )
}
