/*
 * Turns a drill's logging settings into labelled rows, from what is tracked and what an entered
 * weight refers to, down to the limits of the equipment that is set up for it.
 * buildRegistrationRows collects the drafts in display order, and a draft with null as its value
 * leaves no row. The equipment setups are split by kind, and each kind has its own function for
 * its drafts. Texts are translated and formatted on each call, in the locale of that moment.
 */
import { isPositiveNumber, positiveWholeOrNull } from '@/domain/basics/unknown-values'
import type { CustomEquipment } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, isFiledUnderRack } from '@/domain/catalog/equipment-meta'
import { loadValueLabel } from '@/domain/equipment/edits/value-labels'
import type {
  BarLoadSetup,
  EquipmentLoadSettings,
  FixedIncrementLoadSetup,
  SelectableValuesLoadSetup,
} from '@/domain/equipment/load-settings'
import { setupsForScope } from '@/domain/equipment/setup-resolution'
import type { LoadValue } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { formatPercent } from '@/domain/units/percent-format'
import type { UnitId } from '@/domain/units/tracking-types'
import { repsTime, weightReps } from '@/domain/units/unit-ids'
import type { WeightDisplayMode } from '@/domain/units/weight-display'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import { type DrillMetadataRow, presentRows, type RowDraft } from '../metadata-row'

/** How a drill's sets are logged at the current training location. */
export interface DrillRegistration {
  /**
   * When set, a weight that is not a total is described per item, whatever equipment the drill is
   * filed under.
   */
  customEquipment?: CustomEquipment | null
  variantFamilyId?: number | null
  unitId: UnitId
  equipmentKey?: string | null
  defaultEquipmentCount?: number | null
  calisthenics?: boolean
  loadModifier?: string | null
  percentOwnWeight?: number | null
  weightDisplayMode: WeightDisplayMode
  equipmentLoadSettings?: EquipmentLoadSettings | null
}

/**
 * Keyed by unit id. The id repsTime has no entry because trackingText puts its text together from
 * parts before it looks here.
 */
const trackingKeys = {
  1: 'drill.unitTypeRepsWeight',
  2: 'drill.unitTypeTimeDistance',
  3: 'drill.unitTypeWeightDistanceTime',
  4: 'drill.unitTypeRepsOnly',
  5: 'drill.unitTypeTimeOnly',
} as const

/**
 * Rounds on time read "Reps + weight + Time" when weighted, and reps and time alone under any
 * other modifier.
 */
function trackingText({ unitId, loadModifier }: DrillRegistration): string {
  if (unitId !== repsTime) return translate(trackingKeys[unitId])
  const counted = translate(loadModifier === 'weighted' ? 'drill.unitTypeRepsWeight' : 'drill.setTableReps')
  return `${counted} + ${translate('drill.setTableTime')}`
}

/**
 * Tells whether the number that is entered is the total or the weight of one item, and gives null
 * when the drill takes no entered weight.
 */
function weightMeaningText(drill: DrillRegistration, catalog: EquipmentCatalog | null): string | null {
  // Under reps and weight, a calisthenics drill has the body as its load. Under reps and time,
  // weight is entered only with the weighted modifier.
  const takesWeight =
    drill.unitId === weightReps ? !drill.calisthenics : drill.unitId === repsTime && drill.loadModifier === 'weighted'
  if (!takesWeight) return null
  const load = getEquipmentLoadMeta(drill.equipmentKey, catalog)
  if (drill.weightDisplayMode === 'total') {
    // A count of two isn't enough for the pair wording: the equipment must also be of a sort that
    // is counted.
    const isPair = drill.defaultEquipmentCount === 2 && load?.usesEquipmentCount
    return translate(isPair ? 'drill.weightRegistrationTotalForPair' : 'drill.weightRegistrationTotal')
  }
  // This comes before the visual kinds, since an own sandbag filed under the dumbbells would
  // otherwise read as per dumbbell.
  if (drill.customEquipment) return translate('drill.weightRegistrationPerItem')
  if (load?.visualKind === 'dumbbell') return translate('drill.weightRegistrationPerDumbbell')
  if (load?.visualKind === 'kettlebell') return translate('drill.weightRegistrationPerKettlebell')
  return translate('drill.weightRegistrationPerItem')
}

/**
 * A modifier other than weighted and assisted takes the band text. The caller leaves out an empty
 * one.
 */
function loadTypeText(loadModifier: string): string {
  if (loadModifier === 'weighted') return translate('drill.loadTypeWeighted')
  return translate(loadModifier === 'assisted' ? 'drill.loadTypeAssisted' : 'drill.loadTypeBandAssisted')
}

/**
 * Without its unit, for ranges that write the unit once at the end.
 */
const figureOf = ({ value }: LoadValue) => formatNumber(value, currentLocale.value)

/**
 * A missing weight reads as no limit, which is what a machine without a maximum needs.
 */
const weightText = (weight?: LoadValue) =>
  weight ? loadValueLabel(weight, currentLocale.value) : translate('drill.equipmentLoadSettingsNoMaximum')

/**
 * One machine gets a row each for minimum, maximum and increment. Several get one row each, with
 * the whole range in it, so that they can be told apart by name.
 */
function machineRows(setups: readonly FixedIncrementLoadSetup[]): RowDraft[] {
  const [only] = setups
  if (only && setups.length === 1) {
    return [
      ['minimum', translate('drill.equipmentLoadMinimum'), weightText(only.minimum)],
      ['maximum', translate('drill.equipmentLoadSettingsMaximum'), weightText(only.maximum)],
      ['increment', translate('drill.equipmentLoadIncrement'), weightText(only.increment)],
    ]
  }
  // The id keeps row keys distinct even when labels are equal. The unit is taken from the minimum,
  // so the three figures have to share it, as in "10–∞ lbs · steps of 2.5 lbs". A machine without
  // a label is numbered from 1.
  return setups.map(({ id, label, minimum, maximum, increment }, index) => [
    `machine-${id}`,
    label || translate('drill.equipmentLoadMachine', { number: index + 1 }),
    translate('drill.cableMachineRangeSummary', {
      minimum: figureOf(minimum),
      maximum: maximum ? figureOf(maximum) : '∞',
      increment: figureOf(increment),
      unit: weightUnitLabel(minimum.unit),
    }),
  ])
}

function barRows(setups: readonly BarLoadSetup[]): RowDraft[] {
  const bar = translate('drill.loadBarSelectorLabel')
  // A lone bar goes by the general name even when it has a label. With several, the label is used,
  // or the general name and a number from 1.
  return setups.map(({ id, label, emptyWeight }, index) => [
    `bar-${id}`,
    setups.length === 1 ? bar : label || `${bar} ${index + 1}`,
    weightText(emptyWeight),
  ])
}

function rackRows(setups: readonly SelectableValuesLoadSetup[]): RowDraft[] {
  // The weights themselves are not listed: the row shows the unit of the first value, or a dash
  // when the rack has no values.
  return setups.map(({ id, label, values }, index) => [
    `selectable-${id}`,
    label || translate('drill.equipmentLoadSelectableSetup', { number: index + 1 }),
    values[0] ? weightUnitLabel(values[0].unit) : '-',
  ])
}

export function buildRegistrationRows(drill: DrillRegistration, catalog: EquipmentCatalog | null): DrillMetadataRow[] {
  const { loadModifier, percentOwnWeight } = drill
  // A count has meaning only where weight is entered per item. With totals it stays null, and the
  // pair wording covers two.
  const itemCount = drill.weightDisplayMode === 'per_item' ? positiveWholeOrNull(drill.defaultEquipmentCount) : null
  // An own item that is merely filed under a rack doesn't get that rack's setups, as they would
  // describe other equipment.
  const setups = isFiledUnderRack(drill, drill.equipmentKey, catalog)
    ? []
    : setupsForScope(drill.equipmentLoadSettings, drill.equipmentKey, drill.variantFamilyId)
  // The order here is the order on screen. Filtering by kind keeps the setups of one kind in their
  // resolved order, which the numbering in the labels goes by.
  return presentRows([
    ['registration-type', translate('drill.unitTypeLabel'), trackingText(drill)],
    ['weight-applies', translate('drill.weightRegistrationLabel'), weightMeaningText(drill, catalog)],
    ['equipment-count', translate('drill.equipmentCountLabel'), itemCount],
    ['load-modifier', translate('drill.loadTypeLabel'), loadModifier && loadTypeText(loadModifier)],
    [
      'bodyweight',
      translate('drill.bodyweight'),
      isPositiveNumber(percentOwnWeight) ? formatPercent(percentOwnWeight, currentLocale.value) : null,
    ],
    ...machineRows(setups.filter((setup) => setup.kind === 'fixed_increment')),
    ...barRows(setups.filter((setup) => setup.kind === 'bar')),
    ...rackRows(setups.filter((setup) => setup.kind === 'selectable_values')),
  ])
}
