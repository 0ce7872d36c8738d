import { existsSync } from 'node:fs'
import { readdir, readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { MediaSource } from '../../catalogue/media/media-source.ts'
import { fileInCache, writeMediaFiles } from './media-cache.ts'

const isExercisePicture = (path: string) => /^\/(exercise-|group-)/.test(path)

/** An exercise's picture that no build has drawn yet shows what the first in its folder shows. */
function withStandIns(cache: string, sources: readonly MediaSource[]): MediaSource[] {
  const firstByFolder = new Map<string, MediaSource>()
  return sources.map((source) => {
    if (!isExercisePicture(source.path) || existsSync(fileInCache(cache, source))) return source
    const folder = dirname(source.path)
    const first = firstByFolder.get(folder) ?? source
    firstByFolder.set(folder, first)
    return { ...first, path: source.path }
  })
}

/** Nothing else is decoded at nearly every start, and the journeys' screens have one pixel where a phone has nine. */
async function shrinkLargePictures(dir: string): Promise<void> {
  const { default: sharp } = await import('sharp')
  for (const folder of ['brand', 'img', 'logo']) {
    const names = (await readdir(join(dir, folder))).filter((name) => name.endsWith('.webp'))
    for (const file of names.map((name) => join(dir, folder, name))) {
      const picture = sharp(await readFile(file))
      const width = Math.round((await picture.metadata()).width / 3)
      await writeFile(file, await picture.resize({ width }).webp().toBuffer())
    }
  }
}

/**
 * Journeys need each picture to be there, and look at none. Drawing all of them would take longer than the rest of the
 * build, and decoding the large ones a tenth of each start.
 */
export async function writeJourneyPictures(cache: string, sources: readonly MediaSource[], dir: string): Promise<void> {
  await writeMediaFiles(cache, withStandIns(cache, sources), dir)
  await shrinkLargePictures(dir)
}
