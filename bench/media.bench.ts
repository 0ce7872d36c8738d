// The pictures, sounds and films: what rendering them adds to a first build, and the heaviest of each kind.
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { mediaSources } from '../catalogue/media/media-sources'
import { buildWhenChanged } from '../scripts/serving/build-when-changed'
import { writeMediaFiles } from '../scripts/web-build/media-cache'
import { type Figure, timedAsync } from './figures'

const sampleStep = 7

async function measureRendering(): Promise<Figure> {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-bench-'))
  const sample = mediaSources().filter((_, index) => index % sampleStep === 0)
  const render = () => writeMediaFiles(join(folder, 'cache'), sample, folder)
  const figure = await timedAsync('rendering for a first build, reckoned from every seventh file', 30_000, render, 1)
  rmSync(folder, { recursive: true })
  return { ...figure, value: figure.value * sampleStep }
}

export async function measure(): Promise<Figure[]> {
  const folder = buildWhenChanged()
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  function heaviest(kind: string, pattern: RegExp, goal: number): Figure {
    const sizes = files.filter((path) => pattern.test(path)).map((path) => statSync(join(folder, path)).size)
    return { name: `the heaviest ${kind}`, value: Math.max(...sizes) / 1000, goal, unit: 'kB' }
  }
  return [
    await measureRendering(),
    heaviest('thumbnail', /^exercise-alpha-thumbs\W.+\.webp$/, 6),
    heaviest('frame', /^exercise-alpha[\\/].+-\d\.webp$/, 25),
    heaviest('film', /\.(mp4|webm)$/, 300),
  ]
}
