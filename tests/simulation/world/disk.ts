import type { Dice } from '../dice'
import type { Process } from './clock'
import type { Surroundings } from './surroundings'
import { createLateValues } from './web-storage'

export type Disk = ReturnType<typeof createDisk>

/** Where IndexedDB can stop answering. A write that hangs in its commit can't be taken back any more. */
export const hangingSteps = ['open', 'write', 'commit'] as const
export type HangingStep = (typeof hangingSteps)[number]

interface Turn {
  process: Process
  begin(): void
}

/** The transactions of all tabs run one after the other. Those of a tab that dies end with it. */
function createTurns() {
  let line: Turn[] = []

  function keep(isKept: (turn: Turn) => boolean): void {
    const [first] = line
    line = line.filter(isKept)
    if (line[0] !== first) line[0]?.begin()
  }

  return {
    take(turn: Turn): void {
      if (line.push(turn) === 1) turn.begin()
    },
    end: (turn: Turn) => keep((other) => other !== turn),
    endThoseOfTheDead: () => keep(({ process }) => process.isAlive),
  }
}

/** What outlives the app on a device, and how well that works at the moment. */
export function createDisk({ clock, trace }: Surroundings, dice: () => Dice) {
  let lastErrorMs = 0
  const disk = {
    /** The one object store of IndexedDB. */
    records: new Map<string, unknown>(),
    turns: createTurns(),
    localStorage: createLateValues(clock),
    /** Until then, an operation has this chance to fail. A full disk can still be read. */
    trouble: { untilMs: 0, share: 0, isFull: false },
    /** Until then, or until the browser is started again, IndexedDB never answers at this step. */
    hang: { untilMs: 0, step: 'open' as HangingStep },
    get isHanging() {
      return clock.now() < disk.hang.untilMs
    },
    get lastFailureMs() {
      return Math.max(lastErrorMs, Math.min(clock.now(), disk.hang.untilMs))
    },
    lastClearedMs: 0,
    latencyMs: () => dice().between(1, dice().chance(0.03) ? 120 : 6),
    fails(operation: 'read' | 'write', subject: string): boolean {
      const { untilMs, share, isFull } = disk.trouble
      if (clock.now() >= untilMs || (isFull && operation === 'read') || !dice().chance(share)) return false
      lastErrorMs = clock.now()
      trace(() => `the storage fails to ${operation} ${subject}`)
      return true
    },
    /** The browser has died, and everything that waited in it. Local storage is as it was so long ago. */
    restart(lateMs: number): void {
      lastErrorMs = disk.lastFailureMs
      disk.hang.untilMs = 0
      disk.turns.endThoseOfTheDead()
      const lostKeys = disk.localStorage.fallBehind(lateMs)
      if (lostKeys.length > 0) trace(() => `local storage had not yet stored ${lostKeys.join(', ')}`)
    },
  }
  return disk
}
