import type { Overtaking } from '../world/surroundings'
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
  /** It writes the value that was there, so nobody can tell from that value that it has arrived. */
  restates: boolean
  /** What it builds on had come from the server and was not on the disk: after a kill, only the server brings it back. */
  mayHide?: boolean
  /** What the lifter knew of and wrote over. Changes that knew nothing of each other conflict, and either may win. */
  overwrites: Set<Entry>
}

/** The kinds of record that only a deed can make. */
const madeByDeeds = /^(set|exercise|measurement|program|template) /

/** The model: every change of one account, noted on paper, and from those what the diary may say. */
export function createNotebook(overtakings: readonly Overtaking[]) {
  const entriesByKey = new Map<string, Entry[]>()
  const entriesOf = (key: string) => entriesByKey.get(key) ?? []
  const shownKeys = new Set<string>()
  const keysWith = (diary: Diary) => [...new Set([...entriesByKey.keys(), ...diary.keys()])]

  function note(change: Change, device: string, atMs: number, shown: Diary): Entry {
    const earlier = entriesOf(change.key)
    const seen = shown.get(change.key)
    // A workout that shows as open may never have been finished.
    const lookAlikes =
      seen && seen !== 'open' ? earlier.filter(({ value, restates }) => value === seen && !restates) : []
    const known = [
      ...earlier.filter((entry) => entry.device === device),
      ...(lookAlikes.length === 1 ? lookAlikes : []),
    ]
    const overwrites = new Set(known.flatMap((entry) => [entry, ...entry.overwrites]))
    const entry = { ...change, device, atMs, isSure: false, restates: change.value === seen, overwrites }
    entriesByKey.set(change.key, [...earlier, entry])
    return entry
  }

  /** The lifter was told that it did not work: then it must not have. */
  function strike(entry: Entry): void {
    const others = entriesOf(entry.key).filter((other) => other !== entry)
    entriesByKey.set(entry.key, others)
  }

  /** A reopened workout times out overnight. That takes the place of a reopening that is still unsent. */
  function passNight(): void {
    for (const entry of [...entriesByKey.values()].flat()) if (entry.value === 'open') entry.isSure = false
  }

  function deletionsOf(key: string): Entry[] {
    const entries = entriesOf(key)
    const wholes = new Set(entries.flatMap((entry) => entry.partOf ?? []))
    return [...entries.filter(({ value }) => value === undefined), ...[...wholes].flatMap(deletionsOf)]
  }

  /** An order is also upset when another device moves some of its sets to another drill. */
  function isContested({ sentWith, device, partOf = [] }: Entry): boolean {
    if (sentWith === undefined) return false
    const moves = partOf.flatMap((set) => entriesOf(set.replace('set ', 'drill of ')).slice(1))
    const isRival = (other: Entry) => other.sentWith === sentWith && other.device !== device
    return moves.some((move) => move.device !== device) || [...entriesByKey.values()].flat().some(isRival)
  }

  /** The values that the fact may have, undefined for none, when the entries that `binds` must have taken effect. */
  function allowedValues(key: string, binds: (entry: Entry) => boolean): (string | undefined)[] {
    const entries = entriesOf(key)
    const deletions = deletionsOf(key)
    if (deletions.some(binds)) return [undefined]
    // A workout's deletion that a kill cut short may have taken its unsent changes along, and nothing else.
    const binding = deletions.some((deletion) => deletion.key.startsWith('day ')) ? [] : entries.filter(binds)
    const standing = entries.filter((entry) => !binding.some(({ overwrites }) => overwrites.has(entry)))
    const mayBeAbsent = deletions.length > 0 || binding.length === 0 || entries.some((entry) => entry.mayVanish)
    return [...standing.map(({ value }) => value), ...(mayBeAbsent ? [undefined] : [])]
  }

  function objectionTo(key: string, value: string | undefined, binds: (entry: Entry) => boolean): string[] {
    // A fact that nobody is sure to have set may still be as the app made it.
    const isOpen = !madeByDeeds.test(key) && !entriesOf(key).some(binds) && !deletionsOf(key).some(binds)
    const allowed = allowedValues(key, binds)
    if (isOpen || value === 'timed out' || allowed.includes(value) || entriesOf(key).some(isContested)) return []
    if (value !== undefined && !deletionsOf(key).some(binds) && mayBeOverwrittenLate(key, overtakings)) return []
    const wanted = [...new Set(allowed)].map((one) => one ?? 'gone').join(' or ')
    return [`${key} is ${value ?? 'gone'}, and should be ${wanted}`]
  }

  /** Where the diary says something else than the notebook. */
  function objections(diary: Diary): string[] {
    return keysWith(diary).flatMap((key) => objectionTo(key, diary.get(key), (entry) => entry.isSure))
  }

  /** An edit that is about to lose its conflict lies over the other device's values until the server has refused it. */
  function isEditOverRival(key: string, value: string | undefined, device: string): boolean {
    const edits = key.startsWith('set ') && value !== undefined ? entriesOf(key) : []
    const fieldsOf = (text = '') => text.split(', ')
    const own = edits.findLast((entry) => entry.device === device)
    const isMixedWith = (rival: Entry) =>
      fieldsOf(value).every((field) => [own, rival].some((edit) => fieldsOf(edit?.value).includes(field)))
    return edits.some((rival) => own && rival.device !== device && !own.overwrites.has(rival) && isMixedWith(rival))
  }

  /** Until it hears of a deletion elsewhere, a device may show any state that the record has had. */
  function objectionsOnDevice(diary: Diary, device: string, sinceMs: number): string[] {
    const isDeletedElsewhere = (key: string) => deletionsOf(key).some((entry) => entry.device !== device)
    const isOwn = (entry: Entry) => entry.isSure && !entry.mayHide && entry.device === device && entry.atMs > sinceMs
    return keysWith(diary)
      .filter((key) => !isDeletedElsewhere(key) && !isEditOverRival(key, diary.get(key), device))
      .flatMap((key) => objectionTo(key, diary.get(key), isOwn))
  }

  /** Also what no deed names, such as a workout without sets, belongs to the account that was shown it first. */
  function claim(shown: Diary): void {
    for (const key of shown.keys()) shownKeys.add(key)
  }

  const owns = (key: string) => entriesByKey.has(key) || shownKeys.has(key)
  return { note, strike, passNight, objections, objectionsOnDevice, claim, owns }
}
