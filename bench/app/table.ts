/*
 * Collects the durations of the steps by name and turns them into figures that carry a goal. Runs
 * fill a Samples object through the callback from noteIn, and timeFigures reads it once they are
 * over. There each throttled median is set against the one of a short history, and followed by an
 * unthrottled figure where the step has a goal for it.
 */
import { type Figure, percentile } from '../figures'
import type { Step } from './steps'

export type Samples = Partial<Record<Step, number[]>>

export interface Timings {
  throttled: Samples
  unthrottled: Samples
}

/**
 * The samples object stays the same while the array under a name is replaced at each note, so a
 * caller must keep the object, not an array taken from it earlier.
 */
export function noteIn<Name extends string>(samples: Partial<Record<Name, number[]>>) {
  return (step: Name, ms: number) => {
    samples[step] = [...(samples[step] ?? []), ms]
  }
}

/** A tap may fall at the start of a frame: the rest of that one, and the whole of the next. */
export const nextFrameMs = 33

interface Goals {
  name: string
  throttledMs: number
  unthrottledMs?: number
  againstShort?: number
}

const opening = (page: string): Goals => ({ name: `opening ${page}`, throttledMs: 200, unthrottledMs: 45 })

/**
 * The order here is the order of the figures. Without againstShort a step gets 1.5 as the goal of
 * its ratio.
 */
const goals: [Step, Goals][] = [
  ['coldStart', { name: 'cold start, offline', throttledMs: 800, againstShort: 2 }],
  ['coldLog', { name: 'cold start, then the log at once', throttledMs: 1100, againstShort: 2 }],
  ['key', { name: 'a key on the pad', throttledMs: nextFrameMs }],
  ['tick', { name: 'a tick in the selector', throttledMs: nextFrameMs }],
  ['logSet', { name: '"Log set" to the set', throttledMs: 80, unthrottledMs: nextFrameMs }],
  ['day', opening('the day')],
  ['exercise', opening('an exercise')],
  ['selector', opening('the selector')],
  ['log', opening('the log')],
  ['summary', opening('a summary')],
]

export function timeFigure(name: string, goal: number, durations: readonly number[] = []): Figure {
  return { name, value: percentile(durations, 0.5), percentile95: percentile(durations, 0.95), goal, unit: 'ms' }
}

export function timeFigures(reference: Timings, short: Samples): Figure[] {
  // Medians of 300 ms and 240 ms, for instance, give a ratio of 1.25.
  return goals.flatMap(([step, { name, throttledMs, unthrottledMs, againstShort = 1.5 }]): Figure[] => {
    const throttled = timeFigure(name, throttledMs, reference.throttled[step])
    const shortMs = percentile(short[step] ?? [], 0.5)
    const shortName = `  against ten workouts (${shortMs.toFixed(0)} ms)`
    return [
      throttled,
      { name: shortName, value: throttled.value / shortMs, goal: againstShort, unit: '×' },
      ...(unthrottledMs ? [timeFigure('  unthrottled', unthrottledMs, reference.unthrottled[step])] : []),
    ]
  })
}
