import { gzipSync } from 'node:zlib'
import { build, type Rolldown } from 'vite'
import type { Figure } from './figures'

type Chunk = Rolldown.OutputChunk

/** The sources that must have arrived before either screen can show, however the build has cut them into pieces. */
const everyStart = [/app\/main\.ts$/, /locales\/en\/messages\.ts$/, /training-root\.vue/, /web-provider\.ts$/]
const signInScreen = [...everyStart, /\/welcome-step\.vue/]
const homeScreen = [...everyStart, /primary-training-tabs-shell\.vue/, /\/session-start\.vue/]

async function buildChunks(): Promise<Chunk[]> {
  const { NODE_ENV } = process.env
  process.env.NODE_ENV = 'production'
  try {
    const results = [await build({ mode: 'diary', logLevel: 'error', build: { write: false } })].flat()
    return results
      .flatMap((result) => ('output' in result ? result.output : []))
      .filter((file) => file.type === 'chunk')
  } finally {
    process.env.NODE_ENV = NODE_ENV
  }
}

function kilobytesFor(sources: readonly RegExp[], chunks: readonly Chunk[]): number {
  const needed = new Set<Chunk>()
  for (const source of sources) {
    const holders = chunks.filter(({ moduleIds }) => moduleIds.some((id) => source.test(id)))
    if (holders.length === 0) throw new Error(`No piece of the build holds ${source}.`)
    for (const holder of holders) needed.add(holder)
  }
  // The loop also visits what it adds.
  for (const { imports } of needed) for (const chunk of chunks) if (imports.includes(chunk.fileName)) needed.add(chunk)
  return [...needed].reduce((bytes, { code }) => bytes + gzipSync(code).length, 0) / 1000
}

export async function measure(): Promise<Figure[]> {
  const chunks = await buildChunks()
  return [
    {
      name: 'compressed script before the sign-in screen',
      value: kilobytesFor(signInScreen, chunks),
      goal: 130,
      unit: 'kB',
    },
    {
      name: 'compressed script before the home screen',
      value: kilobytesFor(homeScreen, chunks),
      goal: 250,
      unit: 'kB',
    },
  ]
}
