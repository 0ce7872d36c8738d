import type { EquipmentLoadMeta, PlateGuideLayout, SelectableValuePreset } from '@/domain/catalog/equipment-catalog'
import type { WeightUnit } from '@/domain/units/load-value'
import { labelsOf, type Wording } from '../wording'
import type { EquipmentSource } from './equipment-source'

type Meta = NonNullable<EquipmentSource['meta']>

function series(first: number, last: number, step: number): number[] {
  return Array.from({ length: Math.round((last - first) / step) + 1 }, (_, index) => first + index * step)
}

/** Dumbbells come in steps of their own. */
export type DumbbellPreset = 'two_kg_steps' | 'two_and_a_half_kg_steps' | 'five_lb_steps' | 'adjustable_lb'

function preset(key: DumbbellPreset, unit: WeightUnit, name: Wording, values: number[]): SelectableValuePreset {
  return { key, unit, ...labelsOf(name), values }
}

function selectable(load: EquipmentLoadMeta): EquipmentLoadMeta {
  return { setupKind: 'selectable_values', weightDisplayUserConfigurable: true, ...load }
}

const dumbbellsKg = [...series(1, 10, 1), ...series(12, 40, 2)]
const dumbbellsLb = [2.5, 5, 7.5, 10, 12.5, ...series(15, 100, 5)]

export const dumbbellLoads: Meta = {
  weightDisplayMode: 'per_item',
  load: selectable({
    visualKind: 'dumbbell',
    itemLabelEn: 'dumbbell',
    itemLabelNo: 'manual',
    usesEquipmentCount: true,
    defaultValuesKg: dumbbellsKg,
    defaultValuesLb: dumbbellsLb,
    selectableValuePresets: [
      preset('two_kg_steps', 'kg', ['2 kg steps', 'Trinn på 2 kg'], dumbbellsKg),
      preset(
        'two_and_a_half_kg_steps',
        'kg',
        ['2.5 kg steps', 'Trinn på 2,5 kg'],
        [...series(1, 10, 1), ...series(12.5, 50, 2.5)],
      ),
      preset('five_lb_steps', 'lb', ['5 lb steps', 'Trinn på 5 lb'], dumbbellsLb),
      preset(
        'adjustable_lb',
        'lb',
        ['Adjustable dumbbells', 'Justerbare manualer'],
        [...series(5, 25, 2.5), ...series(30, 50, 5), 52.5],
      ),
    ],
  }),
}

export const kettlebellLoads: Meta = {
  weightDisplayMode: 'per_item',
  load: selectable({
    visualKind: 'kettlebell',
    itemLabelEn: 'kettlebell',
    itemLabelNo: 'kettlebell',
    usesEquipmentCount: true,
    defaultValuesKg: [4, 6, 8, 10, 12, 16, 20, 24, 28, 32],
    defaultValuesLb: [10, 15, 20, 25, 30, 35, 45, 53, 62, 70],
  }),
}

export const medicineBallLoads: Meta = {
  load: selectable({
    visualKind: 'equipment',
    itemLabelEn: 'ball',
    itemLabelNo: 'ball',
    defaultValuesKg: [2, 3, 4, 5, 6, 8, 9, 10, 12],
    defaultValuesLb: [4, 6, 8, 10, 12, 14, 20, 25, 30],
  }),
}

export const plateLoads: Meta = {
  usesPlateInventory: true,
  load: {
    setupKind: 'plate_inventory',
    defaultValuesKg: [1.25, 2.5, 5, 10, 15, 20, 25],
    defaultValuesLb: [2.5, 5, 10, 25, 35, 45],
  },
  plateLoadingPlateAsset: 'plate-mobile.webp',
  plateQuickChoicePolicy: { smallPlateThresholdKg: 5, smallPlateThresholdLb: 10, maxSmallPlatesPerEnd: 2 },
}

export const cableLoads: Meta = {
  load: {
    setupKind: 'fixed_increment',
    rangeScope: 'equipment',
    visualKind: 'weight_stack',
    itemLabelEn: 'side',
    itemLabelNo: 'side',
    usesEquipmentCount: true,
    defaultRangeKg: { minimum: 2.5, maximum: 100, increment: 2.5 },
    defaultRangeLb: { minimum: 5, maximum: 200, increment: 5 },
  },
}

type Steps = readonly [increment: number, maximum: number]

/** For a key that stands for many machines, each with steps of its own. */
export function loadsPerExercise(kg: Steps, lb: Steps, visualKind = 'weight_stack'): Meta {
  const rangeOf = ([increment, maximum]: Steps) => ({ minimum: increment, maximum, increment })
  return {
    profileSelectsAllVariantFamilies: true,
    load: {
      setupKind: 'fixed_increment',
      rangeScope: 'variant_family',
      visualKind,
      defaultRangeKg: rangeOf(kg),
      defaultRangeLb: rangeOf(lb),
    },
  }
}

/** For equipment whose load is the plates put on it. */
export function platesOn(plateLoadingGeometry: 'single_ended' | 'double_ended'): Meta {
  return {
    usesPlateInventory: true,
    load: { setupKind: 'plate_inventory', plateLoadingGeometry, visualKind: 'plate_loaded_machine' },
  }
}

/** The empty weights that such a bar comes in, the usual one first. */
type BarWeights = readonly [usual: number, ...others: number[]]

export function barLoads(
  guideLayout: PlateGuideLayout,
  picture: string,
  empty: Record<WeightUnit, BarWeights>,
  maxPlatesPerEnd: number,
): Meta {
  const geometry = guideLayout === 'landmine' ? 'single_ended' : 'double_ended'
  return {
    usesPlateInventory: true,
    load: {
      setupKind: 'bar',
      plateLoadingGeometry: geometry,
      defaultValuesKg: empty.kg.toSorted((a, b) => a - b),
      defaultValuesLb: empty.lb.toSorted((a, b) => a - b),
    },
    plateLoading: {
      geometry,
      maxPlatesPerEnd,
      guideAsset: `${picture}-mobile.webp`,
      guideLayout,
      defaultEmptyWeightKg: empty.kg[0],
      defaultEmptyWeightLb: empty.lb[0],
    },
  }
}
