// `npm run lifters`: lifters who train by the app's advice alone, and how it served them. One of them with the whole diary.
import { fork } from 'node:child_process'
import { randomInt } from 'node:crypto'
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import { toDiaryText } from './diary-text'
import { type Findings, findingsOf } from './findings'
import { isLifterName, type LifterName, lifterKinds } from './kinds'
import { toTable } from './table'
import { train } from './train'
import type { TrainingJob } from './worker'

const names = Object.keys(lifterKinds).filter(isLifterName)
const text = { type: 'string' } as const
const { values } = parseArgs({ options: { lifter: text, weeks: text, seed: text, cores: text } })

function fail(): never {
  console.error(
    `Usage: npm run lifters -- [--lifter NAME] [--weeks N] [--seed N] [--cores N]\nNAME: ${names.join(', ')}`,
  )
  process.exit(2)
}

function numberOf(given: string | undefined, otherwise: number): number {
  if (given === undefined) return otherwise
  return Number(given) > 0 ? Number(given) : fail()
}

const weeks = numberOf(values.weeks, 26)
const seed = numberOf(values.seed, randomInt(1, 1_000_000))

function trainAll(): Promise<Map<LifterName, Findings>> {
  const findings = new Map<LifterName, Findings>()
  const waiting = [...names]

  function keepOneCoreBusy(): Promise<void> {
    const worker = fork('scripts/run.mjs', ['tests/lifters/worker.ts'], { serialization: 'advanced' })
    function next(): void {
      const name = waiting.shift()
      if (name) {
        worker.once('message', (found: Findings) => {
          findings.set(name, found)
          next()
        })
        worker.send({ name, weeks, seed } satisfies TrainingJob)
      } else worker.disconnect()
    }
    next()
    return new Promise((resolve, reject) => {
      worker.on('exit', (code) => (code === 0 ? resolve() : reject(new Error('A worker broke off'))))
    })
  }

  const cores = Math.min(names.length, numberOf(values.cores, availableParallelism()))
  return Promise.all(Array.from({ length: cores }, keepOneCoreBusy)).then(() => findings)
}

if (values.lifter === undefined) {
  console.log(toTable(await trainAll()))
} else {
  const name = isLifterName(values.lifter) ? values.lifter : fail()
  const days = train(name, weeks, seed)
  console.log(`${toDiaryText(days)}\n${toTable(new Map([[name, findingsOf(days)]]))}`)
}
console.log(`${weeks} weeks, seed ${seed}.`)
process.exit()
