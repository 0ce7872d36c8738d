/*
 * Describes the equipment menu as plain section objects for a setup picker. For a drill with
 * equipment, three builders read the same content and give the progressions, the setups and the
 * plates, and a builder with nothing to show returns null and is left out. A bodyweight drill gets
 * one fixed section instead. Nothing is changed here: options and editor rows only carry an id and
 * a selected flag, and the id is what tells one choice from another.
 */
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog, EquipmentSetupKind } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, isFreeWeight } from '@/domain/catalog/equipment-meta'
import { catalogDefaultValues } from '@/domain/equipment/catalog-defaults'
import { plateValueChoices } from '@/domain/equipment/edits/plate-edits'
import { loadValueLabel, weightWithUnitLabel } from '@/domain/equipment/edits/value-labels'
import { ascendingWeights, weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import {
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type SelectableValuesLoadSetup,
  setupUnit,
} from '@/domain/equipment/load-settings'
import { lowerFirst } from '@/domain/naming/letter-case'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { type AppLocale, catalogLocaleOf } from '@/locales/manifest'
import { writtenItemName } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'
import { machineRangeText, presetLabel, presetSampleText, setupValuesRangeLabel } from '../equipment-texts'
import type { DrillSetups } from '../setup-choice'
import { isSetupRemovable, selectablePresetsInUnit, selectableValuesMatchPreset } from '../setups/setup-edits'
import type { SetupPickerOption, SetupPickerSection, SetupPickerValue } from '../setups/setup-picker-types'
import type { MenuValues } from './menu-values'

/**
 * The setups in primarySetups and menuSetup have to be the same objects, because an option is
 * marked as selected by reference.
 */
export interface MenuContent extends MenuValues {
  settings: EquipmentLoadSettings
  setups: DrillSetups
  catalog: EquipmentCatalog | null
  equipmentName: string
  showSelectableWeightEditor: boolean
  language: AppLocale
}

/** The weight around which a progression is sampled in the menu. */
const typicalDumbbellWeight = 20

/**
 * Each entry holds the section heading, the label for adding and the label of the add button, in
 * that order; primarySection takes them apart by position.
 */
const primaryTextKeys = {
  bar: ['drill.equipmentLoadSelectBar', 'drill.equipmentLoadAddBar', 'drill.loadBarSelectorLabel'],
  fixed_increment: [
    'drill.equipmentLoadSelectMachine',
    'drill.equipmentLoadAddMachine',
    'drill.equipmentLoadMachineLabel',
  ],
  free_weight: [
    'drill.equipmentLoadSelectEquipment',
    'drill.equipmentLoadAddAction',
    'drill.equipmentLoadEquipmentLabel',
  ],
  plate_inventory: ['drill.equipmentLoadSelectEquipment', 'drill.equipmentLoadCustomPlate', 'drill.weight'],
  other: ['drill.equipmentLoadSelectEquipment', 'drill.equipmentLoadAddAction', 'drill.weight'],
} as const

function textKindOf({ menuSetupKind: kind, menuEquipmentKey, catalog }: MenuContent): keyof typeof primaryTextKeys {
  // For selectable values the add label chosen here is replaced in primarySection by one that
  // names the item.
  if (kind === null || kind === 'selectable_values') return 'other'
  // A sandbag has weights of its own as a machine has, but is none.
  return kind === 'fixed_increment' && isFreeWeight(menuEquipmentKey, catalog) ? 'free_weight' : kind
}

export function weightMenuTitle(
  kind: EquipmentSetupKind | null,
  bodyweightAddonMode: boolean,
  equipmentName: string,
): string {
  // Bodyweight mode is tested first, so its title wins whatever the kind of the equipment is.
  if (bodyweightAddonMode) return translate('drill.setTableAdditionalWeight')
  if (kind === 'bar') return translate('drill.equipmentLoadBarAndPlates')
  return kind === 'plate_inventory' ? translate('drill.equipmentLoadPlates') : equipmentName
}

/** The one section of a bodyweight drill's menu. */
export function additionalLoadSection(choice: 'none' | 'manual' | null): SetupPickerSection {
  // A choice of null marks neither option, which keeps "not chosen yet" apart from a deliberate
  // "none".
  return {
    id: 'additional_load',
    heading: translate('drill.equipmentLoadSelectAdditionalLoad'),
    showHeading: false,
    options: [
      {
        id: 'none',
        label: translate('drill.optionalLoadNone'),
        detail: translate('drill.optionalLoadNoneDetail'),
        selected: choice === 'none',
      },
      { id: 'manual', label: translate('drill.optionalLoadManual'), selected: choice === 'manual' },
    ],
    canEdit: false,
    canAdd: false,
  }
}

/**
 * The choices decide which rows exist and the held weights which of them are on: 5, 10, 15 with 10
 * held gives three rows, the middle one selected. A held weight that is missing from the choices
 * gets no row.
 */
export function valueRows(
  choices: readonly number[],
  held: readonly number[],
  unit: WeightUnit,
  locale: string,
): SetupPickerValue[] {
  return choices.map((value) => ({
    id: String(value),
    label: weightWithUnitLabel(value, unit, locale),
    selected: held.includes(value),
  }))
}

function presetSection({ menuSelectableSetup: setup, menuPresets, language }: MenuContent): SetupPickerSection | null {
  // A progression is marked by comparing it with the setup's weights, so without a setup the
  // section is left out.
  if (!setup || menuPresets.length === 0) return null
  // The "preset:" prefix keeps these ids apart from the "setup:" ids in the primary section, even
  // where a key and a setup id are equal.
  return {
    id: 'presets',
    heading: translate('drill.selectableLoadPresetHeading'),
    options: menuPresets.map((preset) => ({
      id: `preset:${preset.key}`,
      label: presetLabel(preset, language),
      detail: presetSampleText(preset, typicalDumbbellWeight, language),
      selected: selectableValuesMatchPreset(setup, preset),
    })),
    canEdit: false,
    canAdd: false,
  }
}

function setupTexts(
  setup: EquipmentLoadSetup,
  position: number,
  content: MenuContent,
): Pick<SetupPickerOption, 'label' | 'detail'> {
  const { equipmentName, language } = content
  const ownLabel = setup.label?.trim() || undefined
  // A bar leads with its weight and shows its own label as detail; the other kinds lead with a
  // name and show their range.
  if (setup.kind === 'bar') return { label: loadValueLabel(setup.emptyWeight, language), detail: ownLabel }
  if (setup.kind === 'selectable_values')
    return { label: ownLabel ?? equipmentName, detail: setupValuesRangeLabel(setup.values, language) }

  // The count covers the drill's machines in both units, not just those listed. When the menu
  // lists one machine and another exists in the other unit, an unnamed one is therefore numbered.
  // Positions count from 1 in the listed order.
  const name = ownLabel ?? (content.setups.machineSetups.length === 1 ? equipmentName : `${equipmentName} ${position}`)
  // With family ranges the menu lists machines of either unit side by side, and the mark tells
  // them apart.
  const unitMark = content.familyScopedRanges ? ` · ${weightUnitLabel(setup.minimum.unit)}` : ''
  return { label: name + unitMark, detail: machineRangeText(setup, language) }
}

function primaryOptions(content: MenuContent): SetupPickerOption[] {
  // The comparison is by reference, so a copy of the chosen setup would not be marked. Whether a
  // setup can be deleted is judged against all setups of its kind, not only the listed ones.
  return content.primarySetups.map((setup, index) => ({
    id: `setup:${setup.id}`,
    ...setupTexts(setup, index + 1, content),
    selected: setup === content.menuSetup,
    deletable: isSetupRemovable(setup, content.setups.setupsOfKind),
  }))
}

/** The catalogue's weights and the setup's own, with those that it holds switched on. */
function selectableEditorValues(setup: SelectableValuesLoadSetup, { catalog, language, menuWeightUnit }: MenuContent) {
  // A setup that yields no unit is edited in the unit of the menu.
  const unit = setupUnit(setup) ?? menuWeightUnit
  const held = weightsInUnit(setup.values, unit)
  const ofPresets = selectablePresetsInUnit(setup.equipmentKey, unit, catalog).flatMap(({ values }) => values)
  // The held weights are among the choices so that one the catalogue lacks can still be switched
  // off: defaults of 10 and 20 with 12 held give rows for 10, 12 and 20, with only 12 on.
  const choices = [...catalogDefaultValues(setup.equipmentKey, unit, catalog), ...ofPresets, ...held]
  return valueRows(ascendingWeights(choices.filter(isNonNegativeNumber)), held, unit, language)
}

export function addWeightLabel({
  menuEquipmentKey,
  catalog,
  language,
  equipmentName,
}: Pick<MenuContent, 'menuEquipmentKey' | 'catalog' | 'language' | 'equipmentName'>): string {
  const meta = getEquipmentLoadMeta(menuEquipmentKey, catalog)
  // A missing written name becomes an empty string, and || then moves on to the catalogue's item
  // label. When that is missing too, the sentence with the full equipment name is used.
  const itemLabel =
    lowerFirst(writtenItemName(menuEquipmentKey, language) ?? '', language) ||
    (catalogLocaleOf(language) === 'no' ? meta?.itemLabelNo : meta?.itemLabelEn)
  return itemLabel
    ? translate('drill.equipmentLoadCustomSelectableWeight', { equipment: itemLabel })
    : translate('drill.equipmentLoadCustomSelectableWeightForEquipment', { equipment: equipmentName })
}

function primarySection(content: MenuContent): SetupPickerSection | null {
  const { menuSetupKind: kind, menuSelectableSetup } = content
  const isSelectable = kind === 'selectable_values'
  const options = primaryOptions(content)
  // Plates are added in the plate section, so a plate inventory offers no adding here.
  const canAdd = kind !== null && kind !== 'plate_inventory'
  // An empty list is still shown when something can be added, since the section is then the way to
  // create the first setup.
  if (options.length === 0 && !canAdd) return null

  const [headingKey, addKey, addButtonKey] = primaryTextKeys[textKindOf(content)]
  const section = {
    id: 'primary',
    heading: translate(headingKey),
    options,
    canEdit: kind === 'fixed_increment' && content.menuSetup !== null,
    canAdd,
    addLabel: translate(addKey),
    addButtonLabel: translate(addButtonKey),
    editorHeading: translate('drill.equipmentLoadAvailableWeights'),
  }
  if (!isSelectable) return section

  const editedSetup = content.showSelectableWeightEditor ? menuSelectableSetup : null
  // With one setup under edit, the heading and its single option are dropped and just the editor
  // remains. With two or more the list stays, because it is needed to switch between them.
  const singleSelectableSetup = editedSetup !== null && options.length === 1
  return {
    ...section,
    showHeading: !singleSelectableSetup,
    options: singleSelectableSetup ? [] : options,
    canEdit: menuSelectableSetup !== null,
    addLabel: addWeightLabel(content),
    editLabel: translate('drill.equipmentLoadEditWeights'),
    // Without a setup there is no editor, and the first weight is added from the list.
    addInsideEditor: menuSelectableSetup !== null,
    editorValues: editedSetup ? selectableEditorValues(editedSetup, content) : undefined,
  }
}

function plateSection({
  showsPlateInventory,
  settings,
  plateUnit,
  catalog,
  language,
}: MenuContent): SetupPickerSection | null {
  // The plates appear only as editor rows, which is why the options below stay empty.
  if (!showsPlateInventory) return null
  const plateChoices = plateValueChoices(settings, plateUnit, catalog)
  return {
    id: 'plates',
    heading: translate('drill.equipmentLoadAvailablePlates'),
    options: [],
    canEdit: false,
    canAdd: true,
    addLabel: translate('drill.equipmentLoadCustomPlate'),
    addInsideEditor: true,
    editorHeading: '',
    editorValues: valueRows(plateChoices, weightsInUnit(settings.plateWeights, plateUnit), plateUnit, language),
  }
}

/** The sections of the menu for a drill that is loaded with equipment. */
export function equipmentSections(content: MenuContent): SetupPickerSection[] {
  // The order of this array is the order of the sections in the menu.
  return [presetSection(content), primarySection(content), plateSection(content)].filter((section) => section !== null)
}
