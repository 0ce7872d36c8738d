import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { normalizePath, type Plugin, runnerImport, type ViteDevServer } from 'vite'
import type { MediaSource } from '../../catalogue/media/media-source.ts'
import { writeJourneyPictures } from './journey-pictures.ts'
import { cachedMediaFile, writeMediaFiles } from './media-cache.ts'

const contentTypes: Record<string, string> = { '.webp': 'image/webp', '.wav': 'audio/wav' }

const cacheFolder = (root: string) => join(root, 'node_modules/.cache/tovrik-media')

/** Loaded apart from the build's configuration, so that a changed drawing needs no restart. */
async function loadSources(root: string): Promise<MediaSource[]> {
  const { module } = await runnerImport<{ mediaSources(): MediaSource[] }>(
    join(root, 'catalogue/media/media-sources.ts'),
    { root, resolve: { alias: { '@': join(root, 'src') } } },
  )
  return module.mediaSources()
}

function serveMedia({ config: { root }, middlewares, watcher }: ViteDevServer): void {
  let sources: Promise<MediaSource[]> | undefined
  watcher.on('all', (_event, file) => {
    if (normalizePath(file).startsWith(`${root}/catalogue/`)) sources = undefined
  })

  async function bytesAt(path: string): Promise<Buffer | undefined> {
    sources ??= loadSources(root)
    const source = (await sources).find((candidate) => candidate.path === path)
    return source && readFile(await cachedMediaFile(cacheFolder(root), source))
  }

  middlewares.use(({ url = '' }, response, next) => {
    const [path = ''] = url.split('?')
    const type = contentTypes[extname(path)]
    if (!type) return next()
    bytesAt(path).then((bytes) => {
      if (!bytes) return next()
      response.writeHead(200, { 'Content-Type': type, 'Content-Length': bytes.length, 'Cache-Control': 'no-cache' })
      response.end(bytes)
    }, next)
  })
}

/** Renders the pictures and sounds of `catalogue/media` into the built app, and on request in development. */
export function renderedMedia(): Plugin {
  return {
    name: 'tovrik:rendered-media',
    configureServer: serveMedia,
    // The offline shell lists what it finds in the folder, so it has to wait for this.
    writeBundle: {
      order: 'pre',
      sequential: true,
      async handler({ dir }, bundle) {
        const { root, mode } = this.environment.config
        const write = mode === 'journeys' ? writeJourneyPictures : writeMediaFiles
        if (dir && 'index.html' in bundle) await write(cacheFolder(root), await loadSources(root), dir)
      },
    },
  }
}
