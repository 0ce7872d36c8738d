import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'

/** One measured figure and the goal that it should stay under. Each `*.bench.ts` exports `measure`, which gives these. */
export interface Figure {
  name: string
  value: number
  /** Shown beside a median; the goal is the median's. */
  percentile95?: number
  goal: number
  unit: 'ms' | 'kB' | 'MB' | '×' | 'writes'
}

export function percentile(values: readonly number[], share: number): number {
  const sorted = values.toSorted((first, second) => first - second)
  return sorted[Math.min(sorted.length - 1, Math.floor(sorted.length * share))] ?? Number.NaN
}

function durationOf(work: () => unknown): number {
  const start = performance.now()
  work()
  return performance.now() - start
}

/** The median time of `work`. */
export function timed(name: string, goal: number, work: () => unknown, runs = 15): Figure {
  const durations = Array.from({ length: runs }, () => durationOf(work))
  return { name, value: percentile(durations, 0.5), goal, unit: 'ms' }
}

/** For work whose results are remembered: every run gets an input of its own, which is made outside its time. */
export function timedOnFresh<Input>(
  name: string,
  goal: number,
  make: () => Input,
  work: (input: Input) => unknown,
): Figure {
  const durations = Array.from({ length: 5 }, () => {
    const input = make()
    return durationOf(() => work(input))
  })
  return { name, value: percentile(durations, 0.5), goal, unit: 'ms' }
}

export async function timedAsync(name: string, goal: number, work: () => Promise<unknown>, runs = 15): Promise<Figure> {
  const durations: number[] = []
  for (let run = 0; run < runs; run++) {
    const start = performance.now()
    await work()
    durations.push(performance.now() - start)
  }
  return { name, value: percentile(durations, 0.5), goal, unit: 'ms' }
}

/** What a bench has just built would otherwise be collected in the middle of one case, and be counted as its time. */
function collectGarbage(): void {
  setFlagsFromString('--expose-gc')
  // It takes two passes to move what survives out of the young generation.
  runInNewContext("gc({ type: 'minor' }); gc({ type: 'minor' })")
}

/** The worst of a series in which each case is done once, the first included. */
export function slowest<Case>(
  name: string,
  goal: number,
  cases: readonly Case[],
  work: (one: Case) => unknown,
): Figure {
  collectGarbage()
  return { name, value: Math.max(...cases.map((one) => durationOf(() => work(one)))), goal, unit: 'ms' }
}
