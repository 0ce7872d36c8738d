import { createHash, randomUUID } from 'node:crypto'
import { existsSync } from 'node:fs'
import { copyFile, mkdir, rename, writeFile } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { dirname, extname, join } from 'node:path'
import type { MediaSource } from '../../catalogue/media/media-source.ts'

export const fileInCache = (cache: string, { path, contentKey }: MediaSource) =>
  join(cache, createHash('sha256').update(contentKey).digest('hex') + extname(path))

/** The file in `cache` that holds the bytes of a source, rendered now if its content is new. */
export async function cachedMediaFile(cache: string, source: MediaSource): Promise<string> {
  const file = fileInCache(cache, source)
  if (existsSync(file)) return file
  // Builds run side by side and get interrupted: a file appears whole or not at all.
  const draft = `${file}.${randomUUID()}`
  await mkdir(cache, { recursive: true })
  await writeFile(draft, await source.render())
  await rename(draft, file)
  return file
}

export async function writeMediaFiles(cache: string, sources: readonly MediaSource[], folder: string): Promise<void> {
  const waiting = sources.values()
  async function work() {
    for (const source of waiting) {
      const target = join(folder, source.path)
      await mkdir(dirname(target), { recursive: true })
      await copyFile(await cachedMediaFile(cache, source), target)
    }
  }
  await Promise.all(Array.from({ length: availableParallelism() }, work))
}
