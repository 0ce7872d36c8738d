/*
 * Works out which loads a drill's equipment can make, as ladders in kg for a single item. The
 * equipment key and context lead to a resolved setup, or to none, and its kind decides whether the
 * ladders come from a stack's range, a list of weights or sums of plates on a base. Finished
 * ladders are shared through a cache that hangs on the settings and catalogue objects. The
 * body-weight share and the item count are added outside that cache, so drills that differ only in
 * these reuse the same ladders.
 */
import { distinct } from '../../basics/lists'
import { positiveWholeOrNull } from '../../basics/unknown-values'
import type { EquipmentCatalog, EquipmentLoadMeta, PlateQuickChoicePolicy } from '../../catalog/equipment-catalog'
import { getEquipmentLoadMeta, getEquipmentMeta, normalizeEquipmentKey } from '../../catalog/equipment-meta'
import { kgPerLb, type LoadValue, type WeightUnit } from '../../units/load-value'
import {
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  emptyEquipmentLoadSettings,
  type FixedIncrementLoadSetup,
  plateLoadingModeFor,
  setupUnit,
} from '../load-settings'
import { isSingleEnded, listAvailablePlates, loadingEndCount, plateUnitAt } from '../plates/available-plates'
import { fewPlateSums, limitedPairLoads, limitedSingleLoads, unlimitedPlateProgressions } from '../plates/plate-sums'
import { kgOrZero } from '../plates/plate-weights'
import { resolveLoadSetup } from '../setup-resolution'
import { lastStackIndex } from '../stack-positions'
import type { LoadLadder, LoadLadderSet } from './ladder-rounding'
import type { LoadContext } from './load-context'

/** The plates that a piece of equipment is loaded with. */
interface PlateSupply {
  settings: EquipmentLoadSettings
  /**
   * Plates marked in the other unit are left out of the ladders.
   */
  unit: WeightUnit
  singleEnded: boolean
  /** Given when only loads with few small plates are wanted. */
  policy: PlateQuickChoicePolicy | null
}

/**
 * The one rung of 0 makes the total equal to `baseLoad`, while an empty set of ladders would make
 * rounding give null.
 */
const bodyWeightAlone: readonly LoadLadder[] = [{ kind: 'list', valuesKg: [0] }]

/**
 * The first rung is one whole unit, so in pounds the third rung is `kgPerLb` + 2 × `kgPerLb`, or 3
 * lb in kg.
 */
const wholeWeights: Readonly<Record<WeightUnit, readonly LoadLadder[]>> = {
  kg: [{ kind: 'shifted_step', minimumKg: 1, stepKg: 1 }],
  lb: [{ kind: 'shifted_step', minimumKg: kgPerLb, stepKg: kgPerLb }],
}

// Settings and catalogues are values that are replaced, never changed, so their identity tells when ladders are stale.
const builtLadders = new WeakMap<EquipmentLoadSettings, WeakMap<EquipmentCatalog, Map<string, readonly LoadLadder[]>>>()

/** Every load that a drill's equipment can make at a location; with `quickChoices`, those with few small plates. */
export function buildLoadLadders(
  equipmentKey: string | null | undefined,
  context: LoadContext,
  quickChoices = false,
): LoadLadderSet {
  const key = normalizeEquipmentKey(equipmentKey)
  const load = getEquipmentLoadMeta(key, context.equipmentCatalog)
  // `||` also turns NaN into 0, and a negative share counts as none.
  const baseLoad = context.calisthenics ? Math.max(0, context.baseLoad || 0) : 0

  // Without ladders no load can be rounded. Only a drill with a body-weight share that isn't
  // assisted still has a load here: the body alone.
  if (!key || !load?.setupKind) {
    return {
      ladders: baseLoad > 0 && context.loadMode !== 'assisted' ? bodyWeightAlone : [],
      perUnitCount: 1,
      baseLoad,
    }
  }
  const ladders = buildSetupLadders(key, context, quickChoices)
  // Totals are divided by this count before rounding, so anything but a positive whole number
  // becomes 1. With a count of 2, a total of 41 kg is looked up as 20.5 kg an item.
  const itemCount = ladders.length > 0 && load.usesEquipmentCount ? context.defaultEquipmentCount : null
  return { ladders, perUnitCount: positiveWholeOrNull(itemCount) ?? 1, baseLoad }
}

/**
 * Picks the setup and unit first, since both are part of the cache key, and builds ladders only
 * when the key isn't there yet.
 */
function buildSetupLadders(equipmentKey: string, context: LoadContext, quickChoices: boolean): readonly LoadLadder[] {
  const { equipmentCatalog, groupId, variantFamilyId } = context
  const load = getEquipmentLoadMeta(equipmentKey, equipmentCatalog)
  if (!load || !equipmentCatalog) return []

  // The shared empty settings serve as a cache owner too, so contexts without settings don't
  // rebuild their ladders at each call.
  const settings = context.equipmentLoadSettings ?? emptyEquipmentLoadSettings
  const preferredUnit = context.preferredWeightUnit ?? 'kg'
  const resolved = resolveLoadSetup({
    settings,
    equipmentKey,
    groupId,
    variantFamilyId,
    preferredUnit,
    equipmentCatalog,
  })
  // A setup that can't be used is treated as if there were none, for the unit as well as for the
  // ladders.
  const setup = resolved && isUsable(resolved, load) ? resolved : null
  const unit = setupUnit(setup) ?? plateUnitAt(settings, preferredUnit)
  // Only a lifter's own equipment has a family here. A sandbag is filed under the dumbbells, but weighs what it weighs.
  if (load.setupKind === 'selectable_values' && positiveWholeOrNull(variantFamilyId)) return wholeWeights[unit]

  const built = laddersBuiltFor(settings, equipmentCatalog)
  // Group and family are absent because from here on they act only through the chosen setup.
  // Anything new that changes the ladders, and doesn't follow from the settings, the catalogue or
  // these four parts, has to join the key.
  const cacheKey = `${equipmentKey} ${setup?.id ?? ''} ${unit} ${quickChoices}`
  let ladders = built.get(cacheKey)
  if (!ladders) {
    const policy =
      quickChoices && load.plateLoadingGeometry
        ? getEquipmentMeta('weight_plate', equipmentCatalog)?.plateQuickChoicePolicy
        : null
    const supply = { settings, unit, singleEnded: isSingleEnded(load.plateLoadingGeometry), policy: policy ?? null }
    ladders = setup ? laddersOfSetup(setup, supply) : laddersWithoutSetup(load, supply)
    built.set(cacheKey, ladders)
  }
  return ladders
}

function laddersBuiltFor(
  settings: EquipmentLoadSettings,
  catalog: EquipmentCatalog,
): Map<string, readonly LoadLadder[]> {
  const byCatalog = builtLadders.get(settings) ?? new WeakMap<EquipmentCatalog, Map<string, readonly LoadLadder[]>>()
  const built = byCatalog.get(catalog) ?? new Map<string, readonly LoadLadder[]>()
  // `set` returns the map itself, so this one statement registers both levels. The caller fills
  // the returned map in place, which is how new ladders reach the cache.
  builtLadders.set(settings, byCatalog.set(catalog, built))
  return built
}

/** A stack without a family counts only where one range serves the whole equipment. */
function isUsable(setup: EquipmentLoadSetup, load: EquipmentLoadMeta): boolean {
  return setup.kind !== 'fixed_increment' || setup.variantFamilyId !== undefined || load.rangeScope === 'equipment'
}

/**
 * The ranges and lists carry their own weights; only a bar needs the plates in `supply`. A bar
 * without a weight above 0 makes no ladder.
 */
function laddersOfSetup(setup: EquipmentLoadSetup, supply: PlateSupply): LoadLadder[] {
  if (setup.kind === 'fixed_increment') return stackLadders(setup)
  if (setup.kind === 'selectable_values') return weightLadders(setup.values)
  const barKg = kgOrZero(setup.emptyWeight)
  return barKg > 0 ? plateLadders(barKg, supply) : []
}

/**
 * Equipment with a loading geometry gets sums of plates counted from 0. Without one, each plate
 * weight is itself a load. Other kinds need a setup and stay empty.
 */
function laddersWithoutSetup(load: EquipmentLoadMeta, supply: PlateSupply): LoadLadder[] {
  if (load.setupKind !== 'plate_inventory') return []
  if (load.plateLoadingGeometry) return plateLadders(0, supply)
  return weightLadders(supply.settings.plateWeights.filter((plate) => plate.unit === supply.unit))
}

function stackLadders(setup: FixedIncrementLoadSetup): LoadLadder[] {
  const minimumKg = kgOrZero(setup.minimum)
  const stepKg = kgOrZero(setup.increment)
  // An open range gets Infinity here so that it passes the check against the minimum; it then has
  // no `top`.
  const maximumKg = setup.maximum ? kgOrZero(setup.maximum) : Infinity
  if (!Number.isFinite(setup.minimum.value) || minimumKg < 0 || stepKg <= 0 || maximumKg <= minimumKg) return []
  // The top may lie off the regular steps. With a minimum of 5, a step of 10, a maximum of 52 and
  // an index of 5, a wish for 50 kg falls between rung 4 at 45 and the top at 52.
  const top = setup.maximum && { kg: maximumKg, index: lastStackIndex(minimumKg, maximumKg, stepKg) }
  return [{ kind: 'shifted_step', minimumKg, stepKg, top }]
}

function weightLadders(weights: readonly LoadValue[]): LoadLadder[] {
  // No ladder is better than an empty one, because rounding onto an empty list would give 0.
  const valuesKg = weights.map(kgOrZero).filter((kg) => kg > 0)
  return valuesKg.length > 0 ? [listLadder(valuesKg)] : []
}

function plateLadders(baseKg: number, { settings, unit, singleEnded, policy }: PlateSupply): LoadLadder[] {
  const ends = loadingEndCount(singleEnded)
  // Without a policy the threshold is 0, so no plate is small and the large ones do all the work.
  // Plates are compared by their marked value: at a threshold of 5, a plate of 2.5 is small and
  // one of 5 is large.
  const threshold = (unit === 'lb' ? policy?.smallPlateThresholdLb : policy?.smallPlateThresholdKg) ?? 0
  const isSmall = (plate: LoadValue) => plate.unit === unit && plate.value < threshold
  const isLarge = (plate: LoadValue) => plate.unit === unit && plate.value >= threshold

  const smallPlates = listAvailablePlates(singleEnded, settings).filter((plate) => isSmall(plate.markedWeight))
  // Each start is the base with a permitted sum of small plates; the large plates are then stacked
  // on every start.
  const starts = fewPlateSums(smallPlates, policy?.maxSmallPlatesPerEnd ?? 0, ends).map((kg) => baseKg + kg)

  if (plateLoadingModeFor(settings, unit) === 'limited') {
    // The small plates are already in the starts, so leaving them in the inventory would count
    // them twice.
    const counted = { ...settings, plateInventory: settings.plateInventory.filter((item) => isLarge(item.weight)) }
    const sums = singleEnded ? limitedSingleLoads(counted) : limitedPairLoads(counted)
    // Every start meets every sum: starts of 20 and 22.5 with sums of 0 and 40 give 20, 22.5, 60
    // and 62.5.
    return [listLadder(starts.flatMap((start) => sums.map((sum) => start + sum)))]
  }
  const progressions = unlimitedPlateProgressions(settings.plateWeights.filter(isLarge), ends)
  // With no large plates the starts are the only loads, so an empty bar of 20 kg remains one, but
  // a lone 0 does not.
  if (progressions.length === 0) return starts.some((kg) => kg > 0) ? [listLadder(starts)] : []
  // Unlimited plates have no top. A start of 20 with an offset of 0 and a step of 5 gives 20, 25,
  // 30 and so on.
  return starts.flatMap((start) =>
    progressions.map(
      ({ offsetKg, stepKg }): LoadLadder => ({ kind: 'shifted_step', minimumKg: start + offsetKg, stepKg }),
    ),
  )
}

/**
 * Rounding and the search for the lightest rung both rely on the ascending order made here.
 */
function listLadder(valuesKg: readonly number[]): LoadLadder {
  return { kind: 'list', valuesKg: distinct(valuesKg).sort((first, second) => first - second) }
}
