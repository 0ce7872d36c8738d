import type { Dice } from '../dice'
import type { Surroundings } from './surroundings'

export type Disk = ReturnType<typeof createDisk>

export const storageFull = () => new DOMException('The storage is full', 'QuotaExceededError')

/** What outlives the app on a device, and how well that works at the moment. */
export function createDisk({ clock, trace }: Surroundings, dice: () => Dice) {
  const disk = {
    /** The one object store of IndexedDB. */
    records: new Map<string, unknown>(),
    /** Local storage. */
    settings: new Map<string, string>(),
    /** Until then, an operation has this chance to fail. A full disk can still be read. */
    trouble: { untilMs: 0, share: 0, isFull: false },
    lastFailureMs: 0,
    lastClearedMs: 0,
    latencyMs: () => dice().between(1, dice().chance(0.03) ? 120 : 6),
    fails(operation: 'read' | 'write', subject: string): boolean {
      const { untilMs, share, isFull } = disk.trouble
      if (clock.now() >= untilMs || (isFull && operation === 'read') || !dice().chance(share)) return false
      disk.lastFailureMs = clock.now()
      trace(() => `the storage fails to ${operation} ${subject}`)
      return true
    },
  }
  return disk
}

/** Local or session storage over these values, which also show as its own keys. */
export function createWebStorage(values: Map<string, string>, isFull: (key: string) => boolean = () => false) {
  const storage = {
    get length() {
      return values.size
    },
    key: (index: number) => [...values.keys()][index] ?? null,
    getItem: (key: string) => values.get(key) ?? null,
    removeItem: (key: string) => void values.delete(key),
    setItem(key: string, value: string): void {
      if (isFull(key)) throw storageFull()
      values.set(key, String(value))
    },
  }
  return new Proxy(storage, {
    ownKeys: () => [...values.keys()],
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  })
}
