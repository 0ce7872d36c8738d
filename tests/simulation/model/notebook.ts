import type { Clock } from '../world/clock'
import type { Run } from '../world/device'
import { type Diary, firstOfPair } from './diary'

/** What a deed does to one fact of the diary. */
export interface Change {
  key: string
  /** None: the record is deleted, for good. */
  value?: string
  /** The records that the fact goes with when one of them is deleted. */
  partOf?: string[]
  /** The app may do away with the fact by itself, as with a workout without sets. */
  mayVanish?: boolean
  /** It may follow from the deed, and need not. */
  isPossibleOnly?: boolean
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
const madeByDeeds = /^(set|exercise|measurement|program|template) /

/** Of these facts, devices give back the later edit to a server that was set back. */
const keptByEdit = /^(set|exercise|measurement|program|template|setting|note of) /

/** What a workout starts with, and only a deed changes. The facts that stand in neither list follow from others. */
const keptSinceStart = /^(state|note|own weight|supersets) of /

/** A workout starts with these, so they don't tell that somebody's change has arrived. */
const asMadeByApp = ['open', 'none']

/** A workout that lies untouched for so long is closed by the app. */
const timeOutMs = 18 * 3_600_000

const fieldsOf = (setText = '') => setText.split(', ')

function isMixOf(setText: string | undefined, ...edits: Entry[]): boolean {
  return fieldsOf(setText).every((field) => edits.some((edit) => fieldsOf(edit.value).includes(field)))
}

const isConflict = (edit: Entry, rival: Entry) => rival.device !== edit.device && !edit.overwrites.has(rival)

/** What each device may hold: its last sure edit, or a later one that a kill or hanging storage left without an answer. */
function latestEdits(edits: readonly Entry[]): Entry[] {
  const isFollowed = ({ device }: Entry, index: number) =>
    edits.slice(index + 1).some((later) => later.isSure && later.device === device)
  return edits.filter((edit, index) => !isFollowed(edit, index))
}

/** The model: every change of one account, noted on paper, and from those what the diary may say. */
export function createNotebook(clock: Clock) {
  const beganMs = clock.now()
  const entriesByKey = new Map<string, Entry[]>()
  const entriesOf = (key: string) => entriesByKey.get(key) ?? []
  const shownKeys = new Set<string>()
  /** What a fact was before any deed, as in an earlier workout. Seeing that again tells nothing either. */
  const firstValues = new Map<string, string>()
  const clearedDayIds = new Set<string>()
  /** When the server was last set back. */
  let lostAtMs = Infinity
  const keysWith = (diary: Diary) => [...new Set([...entriesByKey.keys(), ...diary.keys()])]

  function note(change: Change, device: string, atMs: number, shown: Diary): Entry {
    const earlier = entriesOf(change.key)
    const seen = shown.get(change.key)
    const isTelling = seen !== undefined && ![...asMadeByApp, firstValues.get(change.key)].includes(seen)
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

  /**
   * The server is set back to what it held then. A record comes back from a device that holds it, and in its last state if a
   * device shows that. It is deleted anew by a device that remembers its deletion.
   */
  function loseSince(
    copiedAtMs: number,
    holdersOf: (key: string) => string[],
    showersOf: (entry: Entry) => string[],
    deletersOf: (key: string) => string[],
    isQueued: (entry: Entry) => boolean,
  ): void {
    lostAtMs = clock.now()
    for (const [key, entries] of entriesByKey) {
      for (const [index, entry] of entries.entries()) {
        const { deliveredAtMs = Infinity } = entry
        const isInCopy = deliveredAtMs <= copiedAtMs && !entry.wasMissing
        const makesRecord = index === 0 && madeByDeeds.test(key)
        const isLastState = index === entries.length - 1 && keptByEdit.test(key) && entry.value !== undefined
        const holders = [
          ...(makesRecord ? holdersOf(key) : []),
          ...(isLastState ? showersOf(entry) : []),
          ...(entry.value === undefined ? deletersOf(key) : []),
        ]
        entry.isLost ||= !isInCopy && holders.length === 0
        if (!isInCopy) entry.onlyHeldBy = holders
        entry.arrivesAnew ||= entry.deliveredAtMs === undefined || isQueued(entry)
        entry.wasMissing ||= !isInCopy && deliveredAtMs < Infinity
      }
    }
  }

  function loseHeldBy(device: string, signedOutAtMs: number, heardOfLossAtMs: number): void {
    const hasKnown = lostAtMs < heardOfLossAtMs && heardOfLossAtMs < signedOutAtMs
    if (signedOutAtMs < lostAtMs || hasKnown) return
    for (const entry of [...entriesByKey.values()].flat()) {
      if (!entry.onlyHeldBy?.includes(device)) continue
      entry.onlyHeldBy = entry.onlyHeldBy.filter((holder) => holder !== device)
      entry.isLost ||= entry.onlyHeldBy.length === 0
    }
  }

  /** The lifter was told that it did not work: then it must not have. */
  function strike(entry: Entry): void {
    const others = entriesOf(entry.key).filter((other) => other !== entry)
    entriesByKey.set(entry.key, others)
  }

  /** A reopened workout times out too. On a device that has not sent the reopening yet, that takes its place. */
  const isTimedOut = ({ value, atMs, deliveredAtMs = clock.now() }: Entry) =>
    value === 'open' && deliveredAtMs - atMs >= timeOutMs

  function deletionsOf(key: string): Entry[] {
    const entries = entriesOf(key)
    const wholes = new Set(entries.flatMap((entry) => entry.partOf ?? []))
    return [...entries.filter(({ value }) => value === undefined), ...[...wholes].flatMap(deletionsOf)]
  }

  const mayArriveAfter = (rival: Entry, entry: Entry) =>
    rival.device !== entry.device && (rival.deliveredAtMs ?? Infinity) > entry.atMs

  /** An order is sent whole, and the last to arrive wins, also when its device knew only one of the two sets. */
  function valuesOfRivalOrders(entry: Entry): string[] {
    if (!entry.order) return []
    // A device that has yet to hear of a move sends a later order of its own without the sets that came by it.
    const isLater = (other: Entry) =>
      mayArriveAfter(other, entry) || (other.device === entry.device && other.atMs > entry.atMs)
    const rivals = [...entriesByKey.values()].flat().filter((other) => other.order && isLater(other))
    const pair = (entry.partOf ?? []).map((set) => set.replace('set ', ''))
    const knowsBoth = ({ order }: Entry) => pair.every((id) => order?.ids.includes(id))
    if (isSplitByMove(entry)) return pair
    return rivals.flatMap((rival) => (knowsBoth(rival) ? [] : (firstOfPair(entry.key, rival.order?.ids ?? []) ?? [])))
  }

  /** An order is one drill's. It says nothing once another device has moved only some of its sets. */
  function isSplitByMove(entry: Entry): boolean {
    const movesBySet = (entry.order?.ids ?? []).map((id) => entriesOf(`drill of ${id}`).slice(1))
    const movesAll = ({ atMs }: Entry) => movesBySet.every((moves) => moves.some((move) => move.atMs === atMs))
    const isUnseen = (move: Entry) =>
      mayArriveAfter(move, entry) || (move.device !== entry.device && move.value !== String(entry.order?.drillId))
    return movesBySet.flat().some((move) => isUnseen(move) && !movesAll(move))
  }

  /**
   * A workout that another tab has cleared away as empty goes on as a free one for a set that is still unsent. The server
   * has kept its plan, and gives that back with the set.
   */
  function plansGivenBack(key: string): string[] {
    const firstKind = firstValues.get(key)
    const isOfClearedDay = key.startsWith('kind of ') && clearedDayIds.has(key.replace('kind of ', ''))
    return firstKind && isOfClearedDay ? [firstKind] : []
  }

  /** The values that the fact may have, undefined for none, when the entries that `binds` must have taken effect. */
  function allowedValues(key: string, binds: (entry: Entry) => boolean): (string | undefined)[] {
    const entries = entriesOf(key)
    const deletions = deletionsOf(key)
    if (deletions.some(binds)) return [undefined]
    // A workout's deletion that a kill cut short may have taken its unsent changes along, and nothing else.
    const mayBeDropped = ({ device, atMs, deliveredAtMs = Infinity }: Entry) =>
      deletions.some(
        (day) => day.key.startsWith('day ') && day.device === device && atMs <= day.atMs && day.atMs < deliveredAtMs,
      )
    const binding = entries.filter((entry) => binds(entry) && !mayBeDropped(entry))
    const isOverwritten = (entry: Entry) =>
      binding.some((later) => later.overwrites.has(entry) && !(entry.arrivesAnew && later.device !== entry.device))
    const standing = entries.filter((entry) => !isOverwritten(entry))
    const mayBeAbsent = deletions.length > 0 || binding.length === 0 || entries.some((entry) => entry.mayVanish)
    return [
      ...standing.flatMap((entry) => [entry.value, ...valuesOfRivalOrders(entry)]),
      ...plansGivenBack(key),
      ...(mayBeAbsent ? [undefined] : []),
    ]
  }

  /** Whether the app may have given the fact this value, without any deed. */
  function mayBeAsMade(key: string, value: string | undefined): boolean {
    if (!keptSinceStart.test(key)) return !madeByDeeds.test(key)
    return !firstValues.has(key) || firstValues.get(key) === value
  }

  function objectionTo(
    key: string,
    value: string | undefined,
    isMeant: (entry: Entry) => boolean,
    nowMs = clock.now(),
  ): string[] {
    const binds = (entry: Entry) => isMeant(entry) && !entry.isLost && !isTimedOut(entry)
    const isUntouched = !entriesOf(key).some(binds) && !deletionsOf(key).some(binds)
    const hasTimedOut = value === 'timed out' && nowMs - beganMs >= timeOutMs
    const allowed = allowedValues(key, binds)
    if ((isUntouched && mayBeAsMade(key, value)) || hasTimedOut || allowed.includes(value)) return []
    const wanted = [...new Set(allowed)].map((one) => one ?? 'gone').join(' or ')
    return [`${key} is ${value ?? 'gone'}, and should be ${wanted}`]
  }

  /**
   * An edit that has lost its conflict goes on showing until the set can be read again. The next edit is taken: it
   * changes its own fields of the other device's values. So does an edit in a tab that the storage has kept from hearing
   * of another's.
   */
  function isEditOverUnseen(key: string, value: string | undefined): boolean {
    if (!key.startsWith('set ') || value === undefined || deletionsOf(key).some(({ isSure }) => isSure)) return false
    const edits = entriesOf(key).filter((edit) => edit.value !== undefined)
    const latest = latestEdits(edits)
    const isTaken = (next: Entry, base: string | undefined) =>
      fieldsOf(next.value).every((field) => fieldsOf(base).includes(field) || fieldsOf(value).includes(field))
    return latest.some((next) => {
      const earlier = latestEdits(edits.slice(0, edits.indexOf(next)))
      const followsLost = earlier.some((lost) => lost.device === next.device && isTaken(next, lost.value))
      const isOverUnseen = followsLost || (next.isMadeBehind && isTaken(next, next.seen))
      return isOverUnseen && latest.some((rival) => isConflict(next, rival) && isMixOf(value, next, rival))
    })
  }

  /** Where the diary says something else than the notebook. */
  function objections(diary: Diary): string[] {
    return keysWith(diary)
      .filter((key) => !isEditOverUnseen(key, diary.get(key)))
      .flatMap((key) => objectionTo(key, diary.get(key), (entry) => entry.isSure))
  }

  /** An edit that is about to lose its conflict lies over the other device's values until the server has refused it. */
  function isEditOverRival(key: string, value: string | undefined, device: string): boolean {
    const edits = key.startsWith('set ') && value !== undefined ? entriesOf(key) : []
    // A deletion under way leaves the set on the screen until it is stored.
    const own = latestEdits(edits).filter((edit) => edit.device === device && edit.value !== undefined)
    return own.some((edit) => edits.some((rival) => isConflict(edit, rival) && isMixOf(value, edit, rival)))
  }

  /**
   * A tab that has not heard of a workout's deletion lets the lifter log another set in it. All tabs share the queue, so
   * the workout may show in each until the server has refused that set.
   */
  function isTrainedInAfterDeletion(key: string, device: string): boolean {
    const deletions = deletionsOf(key).filter((entry) => entry.device === device)
    const isRevivedBy = (entry: Entry) =>
      entry.device !== device &&
      deletions.some((deletion) => deletion.atMs < entry.atMs && entry.partOf?.includes(deletion.key))
    return deletions.length > 0 && [...entriesByKey.values()].flat().some(isRevivedBy)
  }

  /**
   * Until it hears of a deletion elsewhere, a device may show any state that the record has had. By a fast clock it ends a
   * workout too early, until the server has refused that.
   */
  function objectionsOnDevice(diary: Diary, device: string, sinceMs: number, clockAheadMs: number): string[] {
    const isDeletedElsewhere = (key: string) => deletionsOf(key).some((entry) => entry.device !== device)
    const isOwn = (entry: Entry) => entry.isSure && !entry.mayHide && entry.device === device && entry.atMs > sinceMs
    return keysWith(diary)
      .filter((key) => !isDeletedElsewhere(key) && !isEditOverRival(key, diary.get(key), device))
      .filter((key) => !isEditOverUnseen(key, diary.get(key)))
      .filter((key) => objectionTo(key, diary.get(key), isOwn, clock.now() + clockAheadMs).length > 0)
      .filter((key) => !isTrainedInAfterDeletion(key, device))
      .flatMap((key) => objectionTo(key, diary.get(key), isOwn, clock.now() + clockAheadMs))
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

  /** A device has taken the workout for empty, and cleared it away. */
  const noteCleared = (dayId: string) => void clearedDayIds.add(dayId)

  const owns = (key: string) => entriesByKey.has(key) || shownKeys.has(key)
  return { note, strike, loseSince, loseHeldBy, objections, objectionsOnDevice, claim, noteCleared, owns }
}
