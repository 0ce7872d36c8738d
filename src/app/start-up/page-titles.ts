import type { Router } from 'vue-router'
import { whenIdle } from '@/services/after-paint'
import { isRouteNamed } from '@/shell/routes/route-names'

const productName = 'Tovrik'

/** The page that was left stands on, inert, until its successor has moved in. All pages are while a dialog is open. */
const mainHeading = () =>
  [...document.querySelectorAll('h1')].findLast(
    (heading) => heading.textContent?.trim() && !heading.closest('[data-tovrik-page] [inert], [aria-hidden="true"]'),
  )

/** Tabs and the browser's history show a page's main heading, which may come late or change with what it names. */
export function installPageTitles(router: Router): void {
  const changes = new MutationObserver(nameDocument)

  function nameDocument() {
    changes.disconnect()
    const heading = mainHeading()
    document.title = heading ? `${heading.textContent?.trim()} · ${productName}` : productName
    changes.observe(heading ?? document.body, { subtree: true, childList: true, characterData: heading !== undefined })
  }

  router.afterEach((to) => {
    changes.disconnect()
    // The legal documents set theirs themselves.
    if (!isRouteNamed(to, 'privacy', 'account-deletion-help')) whenIdle(nameDocument)
  })
}
