import type { LoadValue, WeightUnit } from '../units/load-value'

export const plateLoadingModes = ['unlimited', 'limited'] as const
/** "unlimited" takes any number of each plate weight; "limited" takes only the counted inventory. */
export type PlateLoadingMode = (typeof plateLoadingModes)[number]

interface LoadSetupBase {
  id: string
  revision: number
  equipmentKey: string
  label: string | null
}

export interface BarLoadSetup extends LoadSetupBase {
  kind: 'bar'
  emptyWeight: LoadValue
  /** The unit of the plates loaded on this bar; the empty weight's when absent. */
  plateUnit?: WeightUnit
}

export interface LoadRange {
  minimum: LoadValue
  maximum: LoadValue
  increment: LoadValue
}

/** A weight stack, or a machine with evenly spaced positions. */
export interface FixedIncrementLoadSetup extends LoadSetupBase {
  kind: 'fixed_increment'
  variantFamilyId?: number
  minimum: LoadValue
  maximum?: LoadValue
  increment: LoadValue
  /** The same positions as they are marked in the other unit. */
  secondaryScale?: LoadRange
}

/** A dumbbell rack, kettlebells, or a machine with odd steps. */
export interface SelectableValuesLoadSetup extends LoadSetupBase {
  kind: 'selectable_values'
  values: LoadValue[]
}

export type EquipmentLoadSetup = BarLoadSetup | FixedIncrementLoadSetup | SelectableValuesLoadSetup

/** Which setup the drills of one group or variant family use for an equipment key. */
export interface SetupSelection {
  scopeKind: 'group' | 'variant_family'
  scopeId: number
  equipmentKey: string
  setupId: string
}

export interface PlateInventoryItem {
  weight: LoadValue
  quantity: number
}

/** The bars, stacks and plates of one training location. */
export interface EquipmentLoadSettings {
  setups: EquipmentLoadSetup[]
  setupSelections: SetupSelection[]
  plateWeights: LoadValue[]
  plateLoadingModeByUnit: Record<WeightUnit, PlateLoadingMode>
  minimumPlateWeight: LoadValue | null
  plateInventory: PlateInventoryItem[]
}

export type MaybeSettings = EquipmentLoadSettings | null | undefined

/** Shared by everyone: copy it before changing it. */
export const emptyEquipmentLoadSettings: EquipmentLoadSettings = Object.freeze(cloneEquipmentLoadSettings())

export function plateLoadingModeFor(
  settings: Partial<EquipmentLoadSettings> | null | undefined,
  unit: WeightUnit,
): PlateLoadingMode {
  return settings?.plateLoadingModeByUnit?.[unit] ?? 'unlimited'
}

/** The unit in which loads of this setup are entered. */
export function setupUnit(setup: EquipmentLoadSetup | null | undefined): WeightUnit | null {
  if (setup?.kind === 'bar') return setup.plateUnit ?? setup.emptyWeight.unit
  if (setup?.kind === 'fixed_increment') return setup.minimum.unit
  return setup?.values[0]?.unit ?? null
}

/** The variant family that the setup belongs to; null for one that serves every drill. */
export function setupVariantFamilyId(setup: EquipmentLoadSetup): number | null {
  return setup.kind === 'fixed_increment' ? (setup.variantFamilyId ?? null) : null
}

/**
 * A deep copy with absent fields defaulted, without validation. Locations are compared as JSON text,
 * so the fields are always written in one order, and the parsers end by calling this.
 */
export function cloneEquipmentLoadSettings(settings?: Partial<EquipmentLoadSettings> | null): EquipmentLoadSettings {
  return {
    setups: (settings?.setups ?? []).map(cloneEquipmentLoadSetup),
    setupSelections: (settings?.setupSelections ?? []).map(({ scopeKind, scopeId, equipmentKey, setupId }) => ({
      scopeKind,
      scopeId,
      equipmentKey,
      setupId,
    })),
    plateWeights: (settings?.plateWeights ?? []).map(copyLoad),
    plateLoadingModeByUnit: { kg: plateLoadingModeFor(settings, 'kg'), lb: plateLoadingModeFor(settings, 'lb') },
    minimumPlateWeight: settings?.minimumPlateWeight ? copyLoad(settings.minimumPlateWeight) : null,
    plateInventory: (settings?.plateInventory ?? []).map(({ weight, quantity }) => ({
      weight: copyLoad(weight),
      quantity,
    })),
  }
}

export function cloneEquipmentLoadSetup<T extends EquipmentLoadSetup>(setup: T): T
export function cloneEquipmentLoadSetup(setup: EquipmentLoadSetup): EquipmentLoadSetup {
  const base = { id: setup.id, revision: setup.revision, equipmentKey: setup.equipmentKey, label: setup.label ?? null }
  switch (setup.kind) {
    case 'bar':
      return {
        ...base,
        kind: setup.kind,
        emptyWeight: copyLoad(setup.emptyWeight),
        ...(setup.plateUnit && { plateUnit: setup.plateUnit }),
      }
    case 'fixed_increment':
      return {
        ...base,
        kind: setup.kind,
        ...(setup.variantFamilyId ? { variantFamilyId: setup.variantFamilyId } : {}),
        minimum: copyLoad(setup.minimum),
        ...(setup.maximum && { maximum: copyLoad(setup.maximum) }),
        increment: copyLoad(setup.increment),
        ...(setup.secondaryScale && { secondaryScale: copyRange(setup.secondaryScale) }),
      }
    case 'selectable_values':
      return { ...base, kind: setup.kind, values: setup.values.map(copyLoad) }
  }
}

function copyLoad({ value, unit }: LoadValue): LoadValue {
  return { value, unit }
}

function copyRange({ minimum, maximum, increment }: LoadRange): LoadRange {
  return { minimum: copyLoad(minimum), maximum: copyLoad(maximum), increment: copyLoad(increment) }
}
