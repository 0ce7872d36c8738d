import type { Clock } from '../world/clock'
import type { Run } from '../world/device'
import { type Diary, firstByPartialOrder } from './diary'

/** What a deed does to one fact of the diary. */
export interface Change {
  key: string
  /** None: the record is deleted, for good. */
  value?: string
  /** The records that the fact goes with when one of them is deleted. */
  partOf?: string[]
  /** The app may do away with the fact by itself, as with a workout without sets. */
  mayVanish?: boolean
  /** It may follow from the deed, and need not. A function tells once the deed is done. */
  isPossibleOnly?: boolean | (() => boolean)
  /** The whole order of a drill's sets that it is sent as a part of. */
  order?: { drillId: number; ids: string[] }
}

export interface Entry extends Change {
  device: string
  /** The run of the app that it was made in. */
  run?: Run | null
  atMs: number
  /** The lifter was shown it as saved. Else it may or may not have happened. */
  isSure: boolean
  /** It writes the value that was there, so nobody can tell from that value that it has arrived. */
  restates: boolean
  /** What the lifter had before them. */
  seen?: string
  /** Its tab had yet to hear what another has stored, so it goes on top of that. */
  isMadeBehind?: boolean
  /** It may go back with its workout to a server that was set back, which then takes it without asking what it knew of. */
  mayGoBack?: boolean
  /** By then it had left its device's queue. */
  deliveredAtMs?: number
  /** Its device may lack what it builds on, and so not show it. It must reach the server all the same. */
  mayHide?: boolean
  /** The server has lost it, and gets back only what a device still holds. */
  isLost?: boolean
  /** The server has lost it, and these devices alone still had it then. */
  onlyHeldBy?: string[]
  /** The server had lost it before. Whether it has it back, and from when on, only the devices know. */
  wasMissing?: boolean
  /** It was still queued when the server was set back. That may have had it, and takes it anew, after later changes. */
  arrivesAnew?: boolean
  /** What the lifter knew of and wrote over. Changes that knew nothing of each other conflict, and either may win. */
  overwrites: Set<Entry>
}

/** The kinds of record that only a deed can make. */
export const madeByDeeds = /^(set|exercise|measurement|program|template) /

/** A workout starts with these, so they don't tell that somebody's change has arrived. */
const asMadeByApp = ['open', 'none']

export type Notebook = ReturnType<typeof createNotebook>

/** Every change of one account, noted on paper. What the diary may say follows from that, in `objections.ts`. */
export function createNotebook(clock: Clock) {
  const entriesByKey = new Map<string, Entry[]>()
  const shownKeys = new Set<string>()
  const refused: Entry[] = []
  /** What a fact was before any deed, as in an earlier workout. Seeing that again tells nothing either. */
  const firstValues = new Map<string, string>()

  const entriesOf = (key: string) => entriesByKey.get(key) ?? []
  const allEntries = () => [...entriesByKey.values()].flat()
  const keysWith = (diary: Diary) => [...new Set([...entriesByKey.keys(), ...diary.keys()])]
  const owns = (key: string) => entriesByKey.has(key) || shownKeys.has(key)

  /** Of the record, or of a whole that it is part of. */
  function deletionsOf(key: string): Entry[] {
    const entries = entriesOf(key)
    const wholes = new Set(entries.flatMap((entry) => entry.partOf ?? []))
    return [...entries.filter(({ value }) => value === undefined), ...[...wholes].flatMap(deletionsOf)]
  }

  function note(change: Change, device: string, atMs: number, shown: Diary): Entry {
    const earlier = entriesOf(change.key)
    const seen = shown.get(change.key)
    const byPartialOrders = allEntries().map(({ order }) => order && firstByPartialOrder(change.key, order.ids))
    const asMadeOtherwise = [...asMadeByApp, firstValues.get(change.key), ...byPartialOrders]
    const isTelling = seen !== undefined && !asMadeOtherwise.includes(seen)
    const lookAlikes = isTelling ? earlier.filter(({ value, restates }) => value === seen && !restates) : []
    // A set that is edited on two devices keeps the server's values, and a setting that was changed and changed back is
    // not sent. Of anything else the last to arrive wins.
    const replacesDelivered = !/^(set|setting) /.test(change.key)
    const known = [
      ...earlier.filter((entry) => entry.device === device || (replacesDelivered && entry.deliveredAtMs)),
      ...(lookAlikes.length === 1 ? lookAlikes : []),
    ]
    const overwrites = new Set(known.flatMap((entry) => [entry, ...entry.overwrites]))
    const entry = { ...change, device, atMs, isSure: false, restates: change.value === seen, seen, overwrites }
    entriesByKey.set(change.key, [...earlier, entry])
    return entry
  }

  /** The lifter was told that it did not work: then it must not have. */
  function strike(entry: Entry): void {
    const others = entriesOf(entry.key).filter((other) => other !== entry)
    entriesByKey.set(entry.key, others)
    refused.push(entry)
  }

  /** Also what no deed names, such as a workout without sets, belongs to the account that was shown it first. */
  function claim(shown: Diary): void {
    for (const [key, value] of shown) {
      shownKeys.add(key)
      // A device whose clock is fast may be the first to show a workout, and has ended it too early.
      const isNew = !entriesByKey.has(key) && !firstValues.has(key)
      if (isNew && value !== 'timed out') firstValues.set(key, value)
    }
  }

  return {
    clock,
    beganMs: clock.now(),
    firstValues,
    /** What the lifter was told did not work. */
    refused,
    /** Some device has taken these workouts for empty, and cleared them away. */
    clearedDayIds: new Set<string>(),
    entriesOf,
    allEntries,
    deletionsOf,
    keysWith,
    owns,
    note,
    strike,
    claim,
  }
}
