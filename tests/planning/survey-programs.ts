// `npm run programs`: makes every program that the wizard offers, and counts those that break a promise.
import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import { allProgramWishes, type BrokenPromise, brokenPromises, type ProgramWish, promises } from './program-promises'

/**
 * A wish that breaks two promises gives two of these.
 */
interface Breach {
  promise: BrokenPromise
  wish: ProgramWish
}

const { values } = parseArgs({
  options: { cores: { type: 'string', default: String(availableParallelism()) }, core: { type: 'string' } },
})
const coreCount = Number(values.cores)
// Text that is no number becomes NaN and is refused here. Zero must be refused too: index % 0 is
// NaN, so no program would belong to any core. Status 2 keeps wrong usage apart from status 1 for
// broken promises.
if (!Number.isInteger(coreCount) || coreCount < 1) {
  console.error('Usage: npm run programs -- [--cores N]')
  process.exit(2)
}
/**
 * Each process builds the same list in the same order, so a worker needs just its number and the
 * core count.
 */
const wishes = allProgramWishes()

/** Neighbours take equally long, so each core has every so-manieth program. */
function surveyShare(core: number): Breach[] {
  // With four cores, core 1 takes the programs at 1, 5, 9 and so on.
  const share = wishes.filter((_, index) => index % coreCount === core)
  return share.flatMap((wish) => brokenPromises(wish).map((promise) => ({ promise, wish })))
}

function startWorker(core: number): Promise<Breach[]> {
  const options = ['--cores', String(coreCount), '--core', String(core)]
  const worker = fork('scripts/run.mjs', ['tests/planning/survey-programs.ts', ...options])
  return new Promise((resolve, reject) => {
    worker.on('message', (breaches: Breach[]) => resolve(breaches))
    // This also fires after a good run, but by then the message has settled the promise and the
    // rejection does nothing. It matters if a worker ends without reporting.
    worker.on('exit', () => reject(new Error(`Core ${core} broke off`)))
  })
}

function printTable(breaches: readonly Breach[]): void {
  const splits = ['full_body', 'upper_lower', 'push_pull_legs']
  const printRow = (name: string, cells: readonly (string | number)[]) =>
    console.log(name.padEnd(48) + cells.map((cell) => String(cell).padStart(16)).join(''))
  const countBySplit = (counted: readonly ProgramWish[]) =>
    splits.map((split) => counted.filter((wish) => wish.split === split).length)

  printRow('', splits)
  printRow('programs', countBySplit(wishes))
  for (const promise of promises) {
    const broken = breaches.filter((breach) => breach.promise === promise).map(({ wish }) => wish)
    printRow(`with ${promise}`, countBySplit(broken))
    if (broken[0]) console.log(`  such as ${JSON.stringify(broken[0])}`)
  }
}

// Without --core this is the parent, which starts the workers; with it, the process surveys its
// own share.
if (values.core === undefined) {
  const startedMs = Date.now()
  const breaches = (await Promise.all(Array.from({ length: coreCount }, (_, core) => startWorker(core)))).flat()
  printTable(breaches)
  console.log(`${wishes.length} programs in ${((Date.now() - startedMs) / 60_000).toFixed(1)} minutes.`)
  process.exit(breaches.length > 0 ? 1 : 0)
}
// The exit waits for the callback of send, since leaving earlier could cut off the message.
// Without a parent there is no send, and the share is not even computed.
process.send?.(surveyShare(Number(values.core)), () => process.exit())
