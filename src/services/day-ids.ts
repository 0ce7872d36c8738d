import { shallowReactive } from 'vue'
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { captureAccountGeneration, onAccountBoundary } from './account/account-generation'
import { loadLargeCacheEntry, updateLargeCacheEntry, valueOrNull } from './cache/large-cache'

// The backend may give a day that was made on this device an id of its own, in the middle of a set. What the device
// keeps beside the log (typed sets, the open deck, frozen targets, a chosen tab) goes by the day's first id for good:
// nothing moves, on the screen or in the storage, and no kill can part it from its day.

export const renamedDaysKey = 'renamed-days'

const backendIds = shallowReactive(new Map<string, string>())
const firstIds = shallowReactive(new Map<string | null, string>())
onAccountBoundary(() => {
  backendIds.clear()
  firstIds.clear()
})

/** The id that the log has the day under, for one that may be older. */
export const presentDayId = (dayId: string): string => backendIds.get(dayId) ?? dayId

/** The id that the day was made with: for storage keys, and to tell whether a page still shows the same day. */
export const firstDayId = <DayId extends string | null>(dayId: DayId): DayId | string => firstIds.get(dayId) ?? dayId

/** Tells the day's note from all other texts that are being typed. */
export const dayNoteId = (dayId: string): string => `day:${firstDayId(dayId)}`

export function learnDayId(firstId: string, backendId: string): void {
  backendIds.set(firstId, backendId)
  firstIds.set(backendId, firstId)
}

/** Call and await it before anything is stored under the new id. */
export function storeDayId(firstId: string, backendId: string): Promise<boolean> {
  return updateLargeCacheEntry(renamedDaysKey, (stored) => {
    const renamedDays = { ...recordOrEmpty(valueOrNull(stored)), [firstId]: backendId }
    return new Map([[renamedDaysKey, JSON.stringify(renamedDays)]])
  })
}

export async function hydrateDayIds(): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  const stored = await loadLargeCacheEntry(renamedDaysKey)
  if (!isSameAccount()) return
  for (const [firstId, backendId] of Object.entries(recordOrEmpty(stored))) learnDayId(firstId, String(backendId))
}

/** Plain data with the day under another id, wherever it or an exercise that no plan names is referred to. */
export function withDayRenamed<Value>(value: Value, from: string, to: string): Value {
  if (from === to) return value
  const text = JSON.stringify(value)
  if (!text.includes(`"${from}`)) return value
  return JSON.parse(text, (_, item) =>
    item === from || (typeof item === 'string' && item.startsWith(`${from}:`)) ? to + item.slice(from.length) : item,
  )
}

/** The identity under which the device keeps what belongs to one exercise of a day. */
export function withFirstDayId<Identity extends { dayId: string }>(identity: Identity): Identity {
  return withDayRenamed(identity, identity.dayId, firstDayId(identity.dayId))
}
