import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { wasDoneAfter } from '@/domain/sets/set-order'
import {
  kgToUnitValue,
  type LoadValue,
  loadValueToKg,
  roundToHundredths,
  type WeightUnit,
} from '@/domain/units/load-value'
import type { DraftLoadField } from '../drafts/draft-types'

export interface LoggedLoadOptions {
  inputItemCount: number
  weightUnit: WeightUnit
  assisted: boolean
  loadField: DraftLoadField
  /** Of the equipment in use; null for what hangs on the body. */
  loadContext: LoadContext | null
}

/** Null for a warm-up and for a set that was refused. */
function workLoadOf(set: LoggedSet, { assisted, loadField }: LoggedLoadOptions): LoadValue | null {
  if (isWarmupSet(set) || isFailedSet(set)) return null
  const mainLoad = assisted ? set.assistanceLoad : set.load
  return (loadField === 'addonWeight' ? set.addonLoad : mainLoad) ?? null
}

/**
 * Whether the equipment that it was lifted with has that weight. Only then does equipment without it differ: what was typed
 * between a machine's steps, or made with plates that no list names, can be had again. So can a kettlebell or a sandbag that
 * was typed; a dumbbell joins its rack.
 */
function hasListedWeight({ equipmentLoadSetupSnapshot: setup }: LoggedSet, context: LoadContext): boolean {
  if (setup?.setupKind !== 'selectable_values') return Boolean(setup?.selectedPosition)
  const load = getEquipmentLoadMeta(setup.equipmentKey, context.equipmentCatalog)
  return !context.variantFamilyId && Boolean(load?.selectableValuePresets?.length)
}

/**
 * As it would be entered. No equipment marked in pounds has the 93.7 of another gym's 42.5 kg, so it gives its nearest, or a
 * round number until its weights are known.
 */
function enteredLoad(set: LoggedSet, options: LoggedLoadOptions): number | null {
  const { inputItemCount, weightUnit, loadContext } = options
  const load = workLoadOf(set, options)
  const liftedKg = loadValueToKg(load)
  if (liftedKg === null) return null
  const isConverted = load?.unit !== weightUnit
  const mayBeMissing = loadContext && (isConverted || hasListedWeight(set, loadContext))
  const nearestKg = mayBeMissing ? roundToAchievableLoad(liftedKg, loadContext) : null
  // Below the lightest load that is the nearest, and may be far too heavy.
  if (!options.assisted && nearestKg !== null && nearestKg > 1.25 * liftedKg) return null
  const entered = roundToHundredths(kgToUnitValue((nearestKg ?? liftedKg) / inputItemCount, weightUnit))
  const isOddNumber = mayBeMissing && isConverted && nearestKg === null
  return entered !== null && isOddNumber ? Math.round(entered * 2) / 2 : entered
}

/** The most recent of the sets that pass the test, found in one pass. */
export function latestLoggedSet(sets: readonly LoggedSet[], passes: (set: LoggedSet) => boolean): LoggedSet | null {
  let latest: LoggedSet | null = null
  for (const set of sets) {
    if (passes(set) && (!latest || wasDoneAfter(set, latest))) latest = set
  }
  return latest
}

export function lastLoggedLoad(sets: readonly LoggedSet[], drillId: number, options: LoggedLoadOptions): number | null {
  const latest = latestLoggedSet(
    sets,
    (set) => set.drillId === drillId && isNonNegativeNumber(loadValueToKg(workLoadOf(set, options))),
  )
  return latest && enteredLoad(latest, options)
}

/** What the next work set may weigh where nothing is suggested. A warm-up tells nothing of that, nor a refused set. */
export function previousWorkSetLoad(
  setsOfToday: readonly LoggedSet[],
  setsOfDrill: readonly LoggedSet[],
  drillId: number,
  options: LoggedLoadOptions,
): number | null {
  return lastLoggedLoad(setsOfToday, drillId, options) ?? lastLoggedLoad(setsOfDrill, drillId, options)
}
