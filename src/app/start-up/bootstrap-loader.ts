import { translate } from '@/services/i18n/translate'
import { restartCountKey } from '@/shell/worker/shell-urls'

/** The training root fires this when its own loader stands. */
export const startupLoaderReadyEvent = 'tovrik:startup-loader-ready'

const findLoader = () => document.getElementById('tovrik-bootstrap-loader')

/** Lets the page's loader speak the user's language, and moves it out of "#app", which mounting empties. */
export function adoptBootstrapLoader(): void {
  const loader = findLoader()
  if (!loader) return
  const label = translate('common.gettingReady')
  loader.setAttribute('aria-label', label)
  loader.querySelector('.tovrik-bootstrap-title')?.replaceChildren(label)
  if (loader.parentElement?.id === 'app') document.body.append(loader)
}

export function removeBootstrapLoader(): void {
  findLoader()?.remove()
  try {
    // The tab may live for weeks, and only breaks in a row count.
    sessionStorage.removeItem(restartCountKey)
  } catch {
    // Where nothing can be stored, none was counted.
  }
}
