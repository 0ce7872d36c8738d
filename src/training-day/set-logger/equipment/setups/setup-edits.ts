/*
 * Holds the edits that the equipment menu makes to load setups: removing one, adding selectable
 * weights, matching them with catalogue presets, and saving a machine's range. An edit returns new
 * settings together with the affected setup or selection, and null where it does not apply, so
 * callers must handle null before they save. Weights are compared with a small tolerance and
 * within one unit. Setups that are changed here in place of an older one get a higher revision.
 */
import { isPositiveNumber, positiveWholeOrNull } from '@/domain/basics/unknown-values'
import type { MaybeCatalog, SelectableValuePreset } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import {
  type SetupEdit,
  selectableSetupInUnit,
  withSelectableValues,
  withSetup,
} from '@/domain/equipment/edits/setup-replacement'
import { lightestFirst, weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import { isStackOf, keepSetups } from '@/domain/equipment/load-defaults'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type FixedIncrementLoadSetup,
  type LoadRange,
  type SelectableValuesLoadSetup,
  setupUnit,
} from '@/domain/equipment/load-settings'
import { addCatalogSelectableSetup } from '@/domain/equipment/load-unit-mode'
import { uniqueSetupIdInSettings } from '@/domain/equipment/setup-ids'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { chooseEquipmentLoadSetup } from '@/training-day/set-logger/core/choose-setup'

/**
 * A missing second number becomes NaN, and a comparison with NaN is false, so it never matches.
 * The tolerance absorbs floating-point noise: 22.5 equals 22.5000001 but not 22.51.
 */
const isSameNumber = (first: number, second = Number.NaN) => Math.abs(first - second) < 1e-6

const holdsValue = (setup: SelectableValuesLoadSetup, { value, unit }: LoadValue) =>
  weightsInUnit(setup.values, unit).some((held) => isSameNumber(held, value))

/**
 * An id that belongs to a bar or a machine gives null, just like an unknown one.
 */
export function findSelectableSetup(
  settings: EquipmentLoadSettings,
  setupId: string,
): SelectableValuesLoadSetup | null {
  return settings.setups.filter((setup) => setup.kind === 'selectable_values').find(({ id }) => id === setupId) ?? null
}

/** Any bar may go, a machine only while another is left, and selectable weights never. */
export function isSetupRemovable(setup: EquipmentLoadSetup, shownSetups: readonly EquipmentLoadSetup[]): boolean {
  return setup.kind === 'bar' || (setup.kind === 'fixed_increment' && shownSetups.length > 1)
}

/**
 * Null when the id is not among the shown setups or when that setup has to stay. What counts as
 * the last machine depends on the shown list, not on everything in the settings.
 */
export function removeEquipmentLoadSetup({
  settings,
  setups,
  setupId,
  selectedSetupId,
  preferredUnit,
}: {
  settings: EquipmentLoadSettings
  /** The setups that the menu shows. */
  setups: readonly EquipmentLoadSetup[]
  setupId: string
  /**
   * May be the setup that is being removed. It is then missing from the list given to
   * chooseEquipmentLoadSetup, which has to settle on another.
   */
  selectedSetupId: string | null
  preferredUnit: WeightUnit
}): { settings: EquipmentLoadSettings; selectedSetupId: string | null } | null {
  const removed = setups.find(({ id }) => id === setupId)
  if (!removed || !isSetupRemovable(removed, setups)) return null
  // One test serves both the settings and the shown list, so the new selection can't be the
  // removed setup.
  const stays = ({ id }: EquipmentLoadSetup) => id !== setupId
  return {
    settings: keepSetups(settings, stays),
    selectedSetupId: chooseEquipmentLoadSetup({
      setups: setups.filter(stays),
      currentSetupId: selectedSetupId,
      preferredUnit,
    }),
  }
}

/** The key's weights in that unit, made from the catalogue's when the location has none. */
export function ensureDefaultSelectableSetup({
  settings,
  equipmentKey,
  unit,
  equipmentCatalog,
}: {
  settings: EquipmentLoadSettings
  equipmentKey: string
  unit: WeightUnit
  equipmentCatalog: MaybeCatalog
}): SetupEdit<SelectableValuesLoadSetup> | null {
  // Works on a clone, so the caller's settings are left alone, also when the result is null.
  const copy = addCatalogSelectableSetup(cloneEquipmentLoadSettings(settings), equipmentKey, unit, equipmentCatalog)
  // Looked up in the copy, because the setup may have been added there just now.
  const setup = selectableSetupInUnit(copy, equipmentKey, unit)
  return setup && { settings: copy, setup }
}

/**
 * Has three outcomes: null when the weight can't go into this setup, `added` false when it is
 * there already, and `added` true when it is new.
 */
export function addSelectableValue({
  settings,
  setupId,
  value,
}: {
  settings: EquipmentLoadSettings
  setupId: string
  value: LoadValue
}): (SetupEdit<SelectableValuesLoadSetup> & { added: boolean }) | null {
  const setup = findSelectableSetup(settings, setupId)
  // A setup keeps to one unit, so a weight in lb is refused by a kg setup rather than converted.
  // Zero and negative weights are refused too.
  if (!setup || setupUnit(setup) !== value.unit || !isPositiveNumber(value.value)) return null
  // Adding 12.5 to a setup with 10 and 12.5 ends here, with no duplicate and the setup as it was.
  if (holdsValue(setup, value)) return { ...withSetup(settings, setup), added: false }
  return { ...withSelectableValues(settings, setup, [...setup.values, value]), added: true }
}

/**
 * Sorts the setup's weights but not the preset's, so the preset has to list its own from light to
 * heavy.
 */
export function selectableValuesMatchPreset(
  setup: SelectableValuesLoadSetup,
  preset: Pick<SelectableValuePreset, 'unit' | 'values'>,
): boolean {
  const held = weightsInUnit(lightestFirst(setup.values), preset.unit)
  // The length check is needed because `every` looks only at the held weights: 10, 20 would
  // otherwise match a preset of 10, 20, 30.
  return held.length === preset.values.length && held.every((value, index) => isSameNumber(value, preset.values[index]))
}

/**
 * Empty when there is no key or the catalogue has no presets for it.
 */
export function selectablePresetsInUnit(
  equipmentKey: string | null,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): SelectableValuePreset[] {
  const presets = getEquipmentLoadMeta(equipmentKey, catalog)?.selectableValuePresets ?? []
  return presets.filter((preset) => preset.unit === unit)
}

/** The first of the catalogue's progressions that has a weight which the setup lacks. */
export function matchingSelectablePreset({
  setup,
  value,
  equipmentCatalog,
}: {
  setup: SelectableValuesLoadSetup | null | undefined
  value: LoadValue
  equipmentCatalog: MaybeCatalog
}): SelectableValuePreset | null {
  if (!setup || setupUnit(setup) !== value.unit || holdsValue(setup, value)) return null
  // One that holds the weight can't be the progression which the setup has already.
  const presets = selectablePresetsInUnit(setup.equipmentKey, value.unit, equipmentCatalog)
  // Catalogue order decides between several matches. For a setup with 10, 20 and the weight 15, a
  // preset of 10, 20, 30 is passed over and one of 5, 10, 15 is returned.
  return presets.find(({ values }) => values.some((listed) => isSameNumber(listed, value.value))) ?? null
}

/** Null when the stack reaches up to the weight already. */
export function raiseStackMaximum(
  settings: EquipmentLoadSettings,
  setup: FixedIncrementLoadSetup,
  weight: LoadValue,
): SetupEdit<FixedIncrementLoadSetup> | null {
  const { maximum, revision } = setup
  // A stack without a maximum, or with one in another unit, gives null as well. A stack up to 100
  // kg is left alone for 100 kg, while 105 kg becomes its new maximum.
  if (maximum?.unit !== weight.unit || weight.value <= maximum.value) return null
  // The markings in the other unit end where the stack did.
  return withSetup(settings, { ...setup, maximum: weight, secondaryScale: undefined, revision: revision + 1 })
}

/** Saves a machine's range, which is not checked here: in `currentSetup` when that serves this drill, else anew. */
export function upsertFixedIncrementSetup({
  settings,
  equipmentKey,
  variantFamilyId,
  currentSetup,
  draft,
  equipmentCatalog,
}: {
  settings: EquipmentLoadSettings
  equipmentKey: string
  variantFamilyId: number | null | undefined
  currentSetup: FixedIncrementLoadSetup | null | undefined
  /**
   * Replaces minimum, maximum and increment together; nothing is merged from the current setup's
   * range.
   */
  draft: LoadRange
  equipmentCatalog: MaybeCatalog
}): SetupEdit<FixedIncrementLoadSetup> {
  const hasFamilyRanges = supportsVariantFamilyDefaults(equipmentKey, equipmentCatalog)
  // Null means the range applies to the equipment as a whole, either because its ranges don't
  // differ by family or because the drill has no valid family id.
  const familyId = hasFamilyRanges ? positiveWholeOrNull(variantFamilyId) : null

  // Equipment with ranges by family loses its stack without a family here. If that is the stack
  // being edited, it is handed to withSetup again below under its old id.
  const kept = hasFamilyRanges ? keepSetups(settings, (setup) => !isStackOf(setup, equipmentKey, null)) : settings
  // A current setup of another key or family is not overwritten; the range is then saved as a
  // setup of its own.
  const reused = currentSetup && isStackOf(currentSetup, equipmentKey, familyId) ? currentSetup : null
  // For the key 'cable' this gives 'cable-family-7' with family 7 and 'cable-default' without one.
  // It is only a proposal, since uniqueSetupIdInSettings has the last word.
  const newId = familyId ? `${equipmentKey}-family-${familyId}` : `${equipmentKey}-default`
  // A new setup starts at revision 1 and a reused one goes from 3 to 4. The object is built
  // afresh, so only the id and label come over from the reused setup, and a secondaryScale does
  // not.
  return withSetup<FixedIncrementLoadSetup>(kept, {
    id: reused?.id ?? uniqueSetupIdInSettings(kept, newId),
    revision: (reused?.revision ?? 0) + 1,
    equipmentKey,
    label: reused?.label ?? null,
    kind: 'fixed_increment',
    variantFamilyId: familyId ?? undefined,
    minimum: draft.minimum,
    maximum: draft.maximum,
    increment: draft.increment,
  })
}
