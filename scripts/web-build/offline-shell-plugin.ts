import type { Plugin, ViteDevServer } from 'vite'
import { pageScriptUrls, precacheManifestUrl, serviceWorkerUrl } from '../../src/shell/worker/shell-urls.ts'
import { writeOfflineFiles } from './offline-files.ts'
import { bundlePageScript, bundleWorker } from './standalone-scripts.ts'

const unversioned = '0'.repeat(12)

/** In development nothing is built ahead, so the list is empty and the worker keeps what the page has used. */
function makeDevelopmentFile(root: string, url: string): Promise<string> | undefined {
  if (url === precacheManifestUrl) return Promise.resolve(JSON.stringify({ urls: [] }))
  if (url === serviceWorkerUrl) return bundleWorker(root, { brand: unversioned, content: unversioned })
  return pageScriptUrls.includes(url) ? bundlePageScript(root, url) : undefined
}

function serveDevelopmentFiles({ config, middlewares, watcher }: ViteDevServer): void {
  const made = new Map<string, Promise<string>>()
  watcher.on('change', () => made.clear())
  middlewares.use(({ url = '' }, response, next) => {
    const file = made.get(url) ?? makeDevelopmentFile(config.root, url)
    if (!file) return next()
    made.set(url, file)
    const type = url.endsWith('.json') ? 'application/json' : 'text/javascript; charset=utf-8'
    file.then((text) => response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache' }).end(text), next)
  })
}

/** Puts the service worker, the page scripts and the precache list at their fixed paths. */
export function offlineShell(): Plugin {
  return {
    name: 'tovrik:offline-shell',
    configureServer: serveDevelopmentFiles,
    async writeBundle({ dir }, bundle) {
      if (dir && 'index.html' in bundle) await writeOfflineFiles(this.environment.config.root, dir)
    },
  }
}
