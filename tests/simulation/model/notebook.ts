import type { BackendRequest } from '../../../server/backend'
import type { Diary } from './diary'
import { mayBeOverwrittenLate } from './late-requests'

/** What a deed does to one fact of the diary. */
export interface Change {
  key: string
  /** None: the record is deleted, for good. */
  value?: string
  /** The records that the fact goes with when one of them is deleted. */
  partOf?: string[]
  /** The app may do away with the fact by itself, as with a workout without sets. */
  mayVanish?: boolean
  /** It is sent as a part of this whole, which another device may replace without ever having seen the fact. */
  sentWith?: string
}

export interface Entry extends Change {
  device: string
  atMs: number
  /** The lifter was shown it as saved. Else it may or may not have happened. */
  isSure: boolean
  /** What the lifter knew of and wrote over. Changes that knew nothing of each other conflict, and either may win. */
  overwrites: Set<Entry>
}

/** The kinds of record that only a deed can make. */
const madeByDeeds = /^(set|exercise|measurement|program|template) /

export type Notebook = ReturnType<typeof createNotebook>

/** The model: every change of one account, noted on paper, and from those what the diary may say. */
export function createNotebook(overtaken: readonly BackendRequest[]) {
  const entriesByKey = new Map<string, Entry[]>()
  const entriesOf = (key: string) => entriesByKey.get(key) ?? []
  const keysWith = (diary: Diary) => [...new Set([...entriesByKey.keys(), ...diary.keys()])]

  function note(change: Change, device: string, atMs: number, shown: Diary): Entry {
    const earlier = entriesOf(change.key)
    const seen = shown.get(change.key)
    // A workout that shows as open may never have been finished.
    const lookAlikes = seen && seen !== 'open' ? earlier.filter(({ value }) => value === seen) : []
    const known = [
      ...earlier.filter((entry) => entry.device === device),
      ...(lookAlikes.length === 1 ? lookAlikes : []),
    ]
    const overwrites = new Set(known.flatMap((entry) => [entry, ...entry.overwrites]))
    const entry = { ...change, device, atMs, isSure: false, overwrites }
    entriesByKey.set(change.key, [...earlier, entry])
    return entry
  }

  /** The lifter was told that it did not work: then it must not have. */
  function strike(entry: Entry): void {
    const others = entriesOf(entry.key).filter((other) => other !== entry)
    entriesByKey.set(entry.key, others)
  }

  function deletionsOf(key: string): Entry[] {
    const entries = entriesOf(key)
    const wholes = new Set(entries.flatMap((entry) => entry.partOf ?? []))
    return [...entries.filter(({ value }) => value === undefined), ...[...wholes].flatMap(deletionsOf)]
  }

  function isContested({ sentWith, device }: Entry): boolean {
    const isRival = (other: Entry) => other.sentWith === sentWith && other.device !== device
    return sentWith !== undefined && [...entriesByKey.values()].flat().some(isRival)
  }

  /** The values that the fact may have, undefined for none, when the entries that `binds` must have taken effect. */
  function allowedValues(key: string, binds: (entry: Entry) => boolean): (string | undefined)[] {
    const entries = entriesOf(key)
    const deletions = deletionsOf(key)
    if (deletions.some(binds)) return [undefined]
    const binding = entries.filter(binds)
    const standing = entries.filter((entry) => !binding.some(({ overwrites }) => overwrites.has(entry)))
    const mayBeAbsent = deletions.length > 0 || binding.length === 0 || entries.some((entry) => entry.mayVanish)
    return [...standing.map(({ value }) => value), ...(mayBeAbsent ? [undefined] : [])]
  }

  function objectionTo(key: string, value: string | undefined, binds: (entry: Entry) => boolean): string[] {
    // A fact that nobody is sure to have set may still be as the app made it.
    const isOpen = !madeByDeeds.test(key) && !entriesOf(key).some(binds) && !deletionsOf(key).some(binds)
    const allowed = allowedValues(key, binds)
    if (isOpen || value === 'timed out' || allowed.includes(value) || entriesOf(key).some(isContested)) return []
    if (value !== undefined && !deletionsOf(key).some(binds) && mayBeOverwrittenLate(key, overtaken)) return []
    const wanted = [...new Set(allowed)].map((one) => one ?? 'gone').join(' or ')
    return [`${key} is ${value ?? 'gone'}, and should be ${wanted}`]
  }

  /** Where the diary says something else than the notebook. */
  function objections(diary: Diary): string[] {
    return keysWith(diary).flatMap((key) => objectionTo(key, diary.get(key), (entry) => entry.isSure))
  }

  /** Until it hears of a deletion elsewhere, a device may show any state that the record has had. */
  function objectionsOnDevice(diary: Diary, device: string, sinceMs: number): string[] {
    const isDeletedElsewhere = (key: string) => deletionsOf(key).some((entry) => entry.device !== device)
    const isOwn = (entry: Entry) => entry.isSure && entry.device === device && entry.atMs > sinceMs
    return keysWith(diary).flatMap((key) => (isDeletedElsewhere(key) ? [] : objectionTo(key, diary.get(key), isOwn)))
  }

  return { note, strike, objections, objectionsOnDevice, mentions: (key: string) => entriesByKey.has(key) }
}
