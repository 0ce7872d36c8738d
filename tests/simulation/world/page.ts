/*
 * Builds the globals that one run of the app takes for its browser. createPage joins what small
 * factories make: timers, IndexedDB and fetch are handed the same process, Date and timers follow
 * the shared clock, and random numbers come from the dice. Local storage shows values held by the
 * device's disk, while session storage starts empty with each page. The network and the focus are
 * asked about anew on each use, as they may change while the app runs.
 */
import { format } from 'node:util'
import type { Dice } from '../dice'
import type { Clock, Process, Task } from './clock'
import type { Disk } from './disk'
import { createIndexedDb } from './indexed-db'
import type { Network } from './network'
import type { Surroundings } from './surroundings'
import { createLocalTime, type TimeZone } from './time-zone'
import { createLateValues, createWebStorage } from './web-storage'

const frameMs = 16

/** What the device is set to. */
interface Settings {
  clockAheadMs: number
  timeZone: () => TimeZone
  hasFocus: () => boolean
}

/** How a page hears what another tab has changed. */
export class StorageEvent extends Event {
  /**
   * Carries the key alone, so a listener has to read the new value from the storage.
   */
  constructor(readonly key: string) {
    super('storage')
  }
}

function createTime(clock: Clock, process: Process, { clockAheadMs, timeZone }: Omit<Settings, 'hasFocus'>) {
  const timers = new Map<number, Task>()
  // Only Date runs ahead; performance.now and the timers stay on the shared clock. The lead is
  // read once, when the page is made.
  const wallClock = () => clock.now() + clockAheadMs
  let lastHandle = 0

  function start(run: () => void, delayMs = 0, repeats = false, handle = ++lastHandle): number {
    const fire = () => {
      // The next round is booked before the callback runs, under the same handle, so that a
      // callback can clear its own interval. With handle 1 and a delay of 100, the task at 100
      // books the one at 200 as 1 again. Booked afterwards, it would undo the clearing.
      if (repeats) start(run, delayMs, true, handle)
      else timers.delete(handle)
      run()
    }
    timers.set(handle, clock.after(delayMs, fire, process))
    return handle
  }
  const stop = (handle: number) => clock.cancel(timers.get(handle))

  return {
    setTimeout: (run: () => void, delayMs?: number) => start(run, delayMs),
    setInterval: (run: () => void, delayMs: number) => start(run, delayMs, true),
    requestAnimationFrame: (run: () => void) => start(run, frameMs),
    clearTimeout: stop,
    clearInterval: stop,
    cancelAnimationFrame: stop,
    performance: { now: clock.now },
    ...createLocalTime(wallClock, timeZone),
  }
}

function createChance(dice: Dice) {
  // The members of Math are not enumerable, so a spread would copy none of them. Working on a copy
  // leaves the real Math.random alone.
  const mathematics: Math = Object.create(Object.prototype, Object.getOwnPropertyDescriptors(Math))
  mathematics.random = dice.random
  const crypto = {
    randomUUID: () => dice.seed().toString(36) + dice.seed().toString(36),
    getRandomValues: (values: Uint8Array) => values.map(dice.seed),
  }
  return { Math: mathematics, crypto }
}

/** Unlike the platform's own, it lets a listener's error through to the simulation. */
function createEventTarget() {
  let listeners: { type: string; listener: (event: Event) => void }[] = []
  return {
    addEventListener: (type: string, listener: (event: Event) => void) => void listeners.push({ type, listener }),
    removeEventListener(type: string, listener: (event: Event) => void): void {
      listeners = listeners.filter((held) => held.type !== type || held.listener !== listener)
    },
    dispatchEvent(event: Event): void {
      // The filter makes a list of its own, so a listener that is added or removed meanwhile
      // counts from the next event on.
      for (const { listener } of listeners.filter(({ type }) => type === event.type)) listener(event)
    },
  }
}

function createConsole({ trace }: Surroundings) {
  const brief = (part: unknown) => (part instanceof Error ? `${part.name}: ${part.message}` : part)
  // Formatted inside the callback, so a line that nobody reads costs nothing. Errors lose their
  // stack, and white space shrinks to keep each call on one line.
  const say = (...parts: unknown[]) => trace(() => format(...parts.map(brief)).replaceAll(/\s+/g, ' '))
  return { debug: say, log: say, info: say, warn: say, error: say }
}

export type Page = ReturnType<typeof createPage>

interface PageSurroundings extends Settings {
  disk: Disk
  network: Network
  tellOtherTabs(key: string): void
}

/** The globals of one run of the app. Nothing in them leads to real time, real chance or another device. */
export function createPage(around: Surroundings, device: PageSurroundings, process: Process, dice: Dice) {
  const { disk, network } = device
  // The disk is asked only while its trouble says that it is full. A yes makes setItem throw
  // before anything has changed.
  const isFull = (key: string) => disk.trouble.isFull && disk.fails('write', key)
  const element = () => ({ style: {}, dataset: {}, setAttribute() {} })
  return {
    ...createEventTarget(),
    ...createTime(around.clock, process, device),
    ...createChance(dice),
    ...createIndexedDb(around, disk, process),
    localStorage: createWebStorage(disk.localStorage, isFull, device.tellOtherTabs),
    sessionStorage: createWebStorage(createLateValues(around.clock)),
    StorageEvent,
    fetch: network.fetchFor(process),
    console: createConsole(around),
    location: new URL('https://tovrik.example/training'),
    history: {},
    innerWidth: 390,
    matchMedia: () => ({ ...createEventTarget(), matches: false }),
    navigator: {
      language: 'en',
      userAgent: '',
      get onLine() {
        return network.isOnline
      },
    },
    document: {
      ...createEventTarget(),
      hidden: false,
      hasFocus: device.hasFocus,
      visibilityState: 'visible',
      documentElement: element(),
      createElement: element,
      querySelector: () => null,
      querySelectorAll: () => [],
    },
  }
}
