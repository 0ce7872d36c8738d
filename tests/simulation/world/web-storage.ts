import type { Clock } from './clock'

export const storageFull = () => new DOMException('The storage is full', 'QuotaExceededError')

/** The longest that a browser keeps a change of local storage to itself. */
export const longestLateMs = 40_000

/** Local storage as the browser shows it. It reaches the disk late, so a crash takes it back to an earlier moment. */
export function createLateValues(clock: Clock) {
  const values = new Map<string, string>()
  let unwritten: { atMs: number; key: string; former?: string }[] = []

  function put(key: string, value?: string): void {
    const former = values.get(key)
    if (former === value) return
    unwritten = unwritten.filter(({ atMs }) => atMs > clock.now() - longestLateMs)
    unwritten.push({ atMs: clock.now(), key, former })
    if (value === undefined) values.delete(key)
    else values.set(key, value)
  }

  /** Everything that was changed in the last `lateMs` is as it was. Gives the names of what that was. */
  function fallBehind(lateMs: number): string[] {
    const lost = unwritten.filter(({ atMs }) => atMs > clock.now() - lateMs)
    for (const { key, former } of lost.toReversed()) {
      if (former === undefined) values.delete(key)
      else values.set(key, former)
    }
    unwritten = []
    return [...new Set(lost.map(({ key }) => key))]
  }

  function lose(): void {
    values.clear()
    unwritten = []
  }

  return { values: values as ReadonlyMap<string, string>, put, fallBehind, lose }
}

interface Values {
  values: ReadonlyMap<string, string>
  put(key: string, value?: string): void
}

/** Local or session storage over these values, which also show as its own keys. */
export function createWebStorage(
  { values, put }: Values,
  isFull: (key: string) => boolean = () => false,
  onChange: (key: string) => void = () => {},
) {
  function change(key: string, value?: string): void {
    if (values.get(key) === value) return
    put(key, value)
    onChange(key)
  }
  const storage = {
    get length() {
      return values.size
    },
    key: (index: number) => [...values.keys()][index] ?? null,
    getItem: (key: string) => values.get(key) ?? null,
    removeItem: (key: string) => change(key),
    setItem(key: string, value: string): void {
      if (isFull(key)) throw storageFull()
      change(key, String(value))
    },
  }
  return new Proxy(storage, {
    ownKeys: () => [...values.keys()],
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  })
}
