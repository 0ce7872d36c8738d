import { ref } from 'vue'
import { isOneOf, isRecord, parseJsonOrNull } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { hasNoEquipment } from '@/domain/equipment/profile-lookups'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isOpenLiveDay } from '@/domain/training-days/workout-duration-text'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import { weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { readLocalCacheValue } from '@/services/cache/local-cache'
import { removeTypedRecord, saveTypedRecord } from '@/services/cache/typed-records'
import { firstDayId } from '@/services/day-ids'
import { captureClientError } from '@/services/errors/capture-client-error'

/** "automatic" follows the plan or the history, "none" is without the optional load, "manual" without a setup. */
export interface OptionalLoadChoice {
  readonly mode: 'automatic' | 'none' | 'manual'
}

export const automaticOptionalLoad: OptionalLoadChoice = { mode: 'automatic' }

type LoadedDrill = Pick<DrillRecord, 'id' | 'calisthenics' | 'loadModifier' | 'unitId'>

/** Whether the drill is done with the body's weight, to which more can be added. */
export function takesOptionalLoad({ calisthenics, loadModifier, unitId }: Omit<LoadedDrill, 'id'>): boolean {
  return (
    calisthenics &&
    loadModifier !== 'assisted' &&
    loadModifier !== 'band_assisted' &&
    (unitId === weightReps || unitId === weightDistanceTime)
  )
}

/**
 * The most that hung on the body in the drill's work sets, on the last day before this one that had any. Who tires takes
 * weight off for the last sets, and the first ones of the next workout shall not begin there. The days come latest first.
 */
export function findLastAddedLoad(
  drillId: number,
  { dayId, date }: TrainingDay,
  days: readonly TrainingDay[],
): LoadValue | null {
  const addedKg = (set: LoggedSet) => loadValueToKg(set.addonLoad) ?? 0
  const isWeighted = (set: LoggedSet) =>
    set.drillId === drillId && addedKg(set) > 0 && !isWarmupSet(set) && !isFailedSet(set)
  for (const day of days) {
    if (day.dayId === dayId || day.date > date) continue
    const [heaviest] = day.exercises.filter(isWeighted).sort((first, second) => addedKg(second) - addedKg(first))
    if (heaviest) return heaviest.addonLoad
  }
  return null
}

const schemaVersion = 3
const storedModes = ['none', 'manual'] as const

// Local storage is not reactive; this lets the day's previews follow a choice made on the exercise page.
const writeCount = ref(0)

const storageKey = (dayId: string, drillId: number) => `day-drill-optional-load:v3:${firstDayId(dayId)}:${drillId}`

function reportStorageFailure(error: unknown): void {
  captureClientError(error, { source: 'day-drill.optional-load', severity: 'warning' })
}

/** What the lifter chose on another phone, as the latest work set tells. Only an open workout goes on with that. */
function choiceElsewhere(drillId: number, day: TrainingDay | null | undefined): OptionalLoadChoice | null {
  if (!day || !isOpenLiveDay(day)) return null
  const latest = day.exercises.findLast((set) => set.drillId === drillId && !isWarmupSet(set) && !isFailedSet(set))
  return latest ? { mode: (loadValueToKg(latest.addonLoad) ?? 0) > 0 ? 'manual' : 'none' } : null
}

/**
 * Reactive. Without a choice, the exercise goes on as its last set on the `day` was done. Before the first one, a drill that
 * has the weight in its name starts with added load, and the others without where the day's location has no equipment:
 * nobody there wants to be asked at each exercise. An unreadable or outdated entry counts as none, and is removed unless
 * `readOnly`.
 */
export function readOptionalLoadChoice(
  dayId: string,
  drill: LoadedDrill,
  { readOnly = false, day }: { readOnly?: boolean; day?: TrainingDay | null } = {},
): OptionalLoadChoice {
  void writeCount.value
  const key = storageKey(dayId, drill.id)
  try {
    const text = readLocalCacheValue(key)
    const stored = parseJsonOrNull(text)
    if (isRecord(stored) && stored.schemaVersion === schemaVersion && isOneOf(storedModes, stored.mode)) {
      return { mode: stored.mode }
    }
    if (text !== null && !readOnly) removeTypedRecord(key)
  } catch (error) {
    reportStorageFailure(error)
  }
  if (!takesOptionalLoad(drill)) return automaticOptionalLoad
  const elsewhere = choiceElsewhere(drill.id, day)
  if (elsewhere) return elsewhere
  if (drill.loadModifier === 'weighted') return { mode: 'manual' }
  const location = day?.equipmentProfileSnapshot
  return location && hasNoEquipment(location) ? { mode: 'none' } : automaticOptionalLoad
}

/** Whether the choice was stored. */
export function writeOptionalLoadChoice(dayId: string, drillId: number, { mode }: OptionalLoadChoice): boolean {
  const key = storageKey(dayId, drillId)
  try {
    if (mode === 'automatic') removeTypedRecord(key)
    else if (!saveTypedRecord(key, { schemaVersion, mode, savedAt: Date.now() })) return false
  } catch (error) {
    reportStorageFailure(error)
    return false
  }
  writeCount.value++
  return true
}
