import { join } from 'node:path'
import { build } from 'vite'

export interface WorkerStamps {
  brand: string
  content: string
}

/** One plain script with all that it imports: the page runs it before any module, and a worker on its own. */
async function bundle(root: string, source: string, define: Record<string, string> = {}): Promise<string> {
  const result = await build({
    root,
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    define,
    resolve: { alias: { '@': join(root, 'src') } },
    build: { write: false, target: 'es2022', lib: { entry: join(root, source), formats: ['iife'], name: 'tovrik' } },
  })
  const [built] = [result].flat()
  if (!built || !('output' in built)) throw new Error(`${source} gave no script.`)
  return built.output[0].code
}

export function bundlePageScript(root: string, url: string): Promise<string> {
  return bundle(root, `src/shell/page-scripts${url.replace(/\.js$/, '.ts')}`)
}

export function bundleWorker(root: string, { brand, content }: WorkerStamps): Promise<string> {
  return bundle(root, 'src/shell/worker/service-worker.ts', {
    __BRAND_ASSET_VERSION__: JSON.stringify(brand),
    __SHELL_CONTENT_VERSION__: JSON.stringify(content),
  })
}
