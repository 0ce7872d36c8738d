// `npm run simulate`: lives with fresh seeds on all cores, or one seed again.
import { fork } from 'node:child_process'
import { randomInt } from 'node:crypto'
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import { loadApp } from './app/app-bundle'
import { isTheme, type Life } from './life-plan'
import { reportOnLife } from './shrink'
import type { WorkerAnswer } from './worker'

const usage =
  'Usage: npm run simulate -- [--lives N | --minutes N] [--from SEED] [--cores N], or --seed SEED [--trace]; either with --theme NAME or --single-tab'

const text = { type: 'string' } as const
const flag = { type: 'boolean' } as const
const { values } = parseArgs({
  options: {
    lives: text,
    minutes: text,
    from: text,
    cores: text,
    seed: text,
    theme: text,
    trace: flag,
    'single-tab': flag,
  },
})

function fail(): never {
  console.error(usage)
  process.exit(2)
}

function numberOf(given: string | undefined, otherwise: number): number {
  if (given === undefined) return otherwise
  return Number(given) > 0 ? Number(given) : fail()
}

const theme = values.theme === undefined || isTheme(values.theme) ? values.theme : fail()
const lifeOf = (seed: number): Life => ({ seed, theme, hasSingleTabs: values['single-tab'] })

async function liveAgain(seed: number): Promise<boolean> {
  const report = await reportOnLife(await loadApp(), lifeOf(seed), values.trace ? console.log : undefined)
  console.log(report ?? `Seed ${seed} holds.`)
  return report === null
}

async function liveMany(): Promise<boolean> {
  const firstSeed = numberOf(values.from, randomInt(1_000_000, 2_000_000_000))
  const lifeCount = numberOf(values.lives, values.minutes ? Infinity : 100)
  const endMs = Date.now() + numberOf(values.minutes, Infinity) * 60_000
  const failedSeeds: number[] = []
  let begun = 0

  function keepOneCoreBusy(): Promise<void> {
    const worker = fork('scripts/run.mjs', ['tests/simulation/worker.ts'], { execArgv: ['--max-semi-space-size=64'] })
    let seed = 0
    worker.on('message', ({ report }: WorkerAnswer) => {
      if (report) failedSeeds.push(seed)
      if (report) console.log(`${report}\n`)
      if (begun >= lifeCount || Date.now() >= endMs) return worker.disconnect()
      seed = firstSeed + begun++
      worker.send(lifeOf(seed))
    })
    return new Promise((resolve, reject) => {
      worker.on('exit', (code) => (code === 0 ? resolve() : reject(new Error(`A worker broke off at seed ${seed}`))))
    })
  }

  await Promise.all(Array.from({ length: numberOf(values.cores, availableParallelism()) }, keepOneCoreBusy))
  const verdict = failedSeeds.length > 0 ? `${failedSeeds.length} failed: ${failedSeeds.join(', ')}` : 'all hold'
  console.log(`${begun} lives from seed ${firstSeed}, ${verdict}.`)
  return failedSeeds.length === 0
}

const holds = await (values.seed ? liveAgain(numberOf(values.seed, 1)) : liveMany())
process.exit(holds ? 0 : 1)
