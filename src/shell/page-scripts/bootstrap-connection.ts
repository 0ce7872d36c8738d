// Explains an offline or slow start inside the loader, and begins anew where it has broken off. No language has arrived yet,
// so it speaks English.
import { brokenStartEvent, restartCountKey } from '../worker/shell-urls'

const slowStartMs = 5000
const restartPauseMs = 8000
const mostRestarts = 5

function tell(text: string): void {
  const notice = document.getElementById('tovrik-bootstrap-connection')
  if (!notice) return
  notice.textContent = text
  notice.hidden = false
}

/** Somebody may have found another way in meanwhile, and be typing. */
function reloadUnderLoader(): void {
  if (document.getElementById('tovrik-bootstrap-loader')) location.reload()
}

/** Without a worker, a reload without a network would leave not even the loader. */
async function restartOnceReachable(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, restartPauseMs))
  await fetch('/', { method: 'HEAD', cache: 'no-store' }).then(reloadUnderLoader, restartOnceReachable)
}

if (navigator.onLine === false) tell("You're offline. Tovrik is trying to start in offline mode using saved data …")
else
  setTimeout(
    () => tell('Startup is taking longer than usual. Check your connection, or wait while Tovrik tries offline mode.'),
    slowStartMs,
  )

function beginAnew(): void {
  // Where this can't be stored it throws, and nothing would stop the reloading.
  const restarts = Number(sessionStorage.getItem(restartCountKey))
  sessionStorage.setItem(restartCountKey, String(restarts + 1))
  // A worker has a whole release stored, and opens that without a network too.
  if (restarts === 0 && navigator.serviceWorker?.controller) location.reload()
  else if (restarts < mostRestarts) void restartOnceReachable()
}

const isAppCode = ({ target }: Event) => target instanceof HTMLScriptElement && target.type === 'module'

// The browser never asks again for a file of the app that has broken off.
window.addEventListener('error', (event) => isAppCode(event) && beginAnew(), true)
window.addEventListener(brokenStartEvent, beginAnew)
