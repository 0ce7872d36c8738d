import { ref } from 'vue'
import { isOneOf, isRecord, parseJsonOrNull } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MaybeCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { isEasierWorkout } from '@/domain/summary/score-change'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isOpenLiveDay } from '@/domain/training-days/workout-duration-text'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import { weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { plansAddedLoad } from '@/planning/prescription/input/planned-added-load'
import type { OptionalLoadChoice } from '@/planning/prescription/prescription-input-types'
import { readLocalCacheValue } from '@/services/cache/local-cache'
import { removeTypedRecord, saveTypedRecord } from '@/services/cache/typed-records'
import { firstDayId } from '@/services/day-ids'
import { captureClientError } from '@/services/errors/capture-client-error'

export const automaticOptionalLoad: OptionalLoadChoice = { mode: 'automatic' }

type LoadedDrill = Pick<DrillRecord, 'calisthenics' | 'loadModifier' | 'unitId'>

/** Whether the drill is done with the body's weight, to which more can be added. */
export function takesOptionalLoad({ calisthenics, loadModifier, unitId }: LoadedDrill): boolean {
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

export interface OptionalLoadSetting {
  readOnly?: boolean
  day?: TrainingDay | null
  /** The lifter's diary. */
  days?: readonly TrainingDay[]
  equipmentCatalog?: MaybeCatalog
}

const schemaVersion = 3
const storedModes = ['none', 'manual'] as const

// Local storage is not reactive; this lets the day's previews follow a choice made on the exercise page.
const writeCount = ref(0)

const storageKey = (dayId: string, drillId: number) => `day-drill-optional-load:v3:${firstDayId(dayId)}:${drillId}`

function reportStorageFailure(error: unknown): void {
  captureClientError(error, { source: 'day-drill.optional-load', severity: 'warning' })
}

const addsLoad = ({ addonLoad }: LoggedSet) => (loadValueToKg(addonLoad) ?? 0) > 0

function workSetsOf({ id }: DrillRecord, { exercises }: TrainingDay): LoggedSet[] {
  return exercises.filter((set) => set.drillId === id && !isWarmupSet(set) && !isFailedSet(set))
}

/** Whether the day's location has nothing that could be hung on the body: a bar for pull-ups, bands, or no equipment. */
function lacksWeights({ equipmentProfileSnapshot: location }: TrainingDay, catalog: MaybeCatalog): boolean {
  const isNoWeight = (key: string) => {
    const equipment = getEquipmentMeta(key, catalog)
    return equipment !== null && equipment.selectorModalityKey !== 'free_weights'
  }
  return !!location && location.selectedEquipmentKeys.every(isNoWeight)
}

/**
 * As the drill was done in the last workout before the `day`, if that says anything: in an easier week it doesn't, nor does
 * a place without weights for one that has some, or the other way round. Who went without is asked again when the plan
 * begins to name an added weight, but not each time that it does so in vain. The days come latest first.
 */
function choiceOfLastWorkout(
  drill: DrillRecord,
  day: TrainingDay,
  { days = [], equipmentCatalog }: OptionalLoadSetting,
): OptionalLoadChoice | null {
  const lacksWeightsToday = lacksWeights(day, equipmentCatalog)
  for (const earlier of days) {
    if (earlier.dayId === day.dayId || earlier.date > day.date) continue
    const sets = workSetsOf(drill, earlier)
    if (sets.length === 0 || isEasierWorkout(earlier)) continue
    if (lacksWeights(earlier, equipmentCatalog) !== lacksWeightsToday) continue
    if (sets.some(addsLoad)) return { mode: 'manual' }
    return plansAddedLoad(drill, day) && !plansAddedLoad(drill, earlier) ? null : { mode: 'none' }
  }
  return null
}

/**
 * Reactive. Without a choice, a drill that has the weight in its name is done with added load, also after a first set without.
 * The others go on as their last set in an open workout was done, maybe on another phone, and else as in the last workout among
 * the `days`: nobody wants to be asked the same each time. Where there are no weights they begin without. An unreadable or
 * outdated entry counts as none, and is removed unless `readOnly`.
 */
export function readOptionalLoadChoice(
  dayId: string,
  drill: DrillRecord,
  setting: OptionalLoadSetting = {},
): OptionalLoadChoice {
  void writeCount.value
  const { readOnly = false, day } = setting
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
  if (drill.loadModifier === 'weighted') return { mode: 'manual' }
  const openDay = day && isOpenLiveDay(day) ? day : null
  const latest = openDay && workSetsOf(drill, openDay).at(-1)
  if (latest) return { mode: addsLoad(latest) ? 'manual' : 'none' }
  const lastChoice = openDay && choiceOfLastWorkout(drill, openDay, setting)
  return lastChoice ?? (day && lacksWeights(day, setting.equipmentCatalog) ? { mode: 'none' } : automaticOptionalLoad)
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
