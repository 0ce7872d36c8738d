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

export async function timedAsync(name: string, goal: number, work: () => Promise<unknown>, runs = 15): Promise<Figure> {
  const durations: number[] = []
  for (let run = 0; run < runs; run++) {
    const start = performance.now()
    await work()
    durations.push(performance.now() - start)
  }
  return { name, value: percentile(durations, 0.5), goal, unit: 'ms' }
}
