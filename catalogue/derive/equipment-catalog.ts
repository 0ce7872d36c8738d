import type { SelectorModalityKey } from '@/domain/catalog/drill-record'
import type {
  EquipmentCatalog,
  EquipmentMeta,
  EquipmentSelectorNode,
  OnboardingOptionMeta,
} from '@/domain/catalog/equipment-catalog'
import { bodyweightPatterns, bodyweightSupports } from '../equipment/equipment'
import type { EquipmentSource } from '../equipment/equipment-source'
import type { OptionSource } from '../equipment/onboarding'
import { equipmentPicturePath, presetPicturePath } from '../picture-paths'
import type { CatalogueSource } from '../source'
import { descriptionsOf, labelsOf } from '../wording'
import { entryOf, keysWhere, mapTable } from './source-tables'

export const editorTypeByModality = {
  free_weights: 'free',
  band: 'free',
  cable: 'machine',
  machine: 'machine',
  bodyweight: 'calisthenics',
} as const satisfies Record<SelectorModalityKey, string>

const isListed = (source: CatalogueSource, item: EquipmentSource) => !entryOf(source.sections, item.section).hidden

function equipmentMeta(item: EquipmentSource, key: string): EquipmentMeta {
  return {
    ...labelsOf(item.name),
    imagePath: equipmentPicturePath(key),
    selectorRootKey: item.section,
    selectorNodeKey: key,
    selectorModalityKey: item.modality,
    modalityKey: editorTypeByModality[item.modality],
    editorEquipType: editorTypeByModality[item.modality],
    ...item.meta,
  }
}

/** Two levels: the sections, and under them one node for each piece of equipment. */
function selectorNodes(source: CatalogueSource): Record<string, EquipmentSelectorNode> {
  const roots = mapTable(source.sections, (section, key, sortOrder): EquipmentSelectorNode => {
    const keys = keysWhere(source.equipment, (item) => item.section === key)
    return {
      key,
      ...labelsOf(section.name),
      ...descriptionsOf(section.about),
      imagePath: keys.map(equipmentPicturePath)[0] ?? null,
      scope: 'section',
      childKeys: keys,
      equipmentKeys: keys,
      sortOrder,
      visibleInSelector: !section.hidden,
      selectableInSelector: false,
      selectableInDrillCreate: false,
    }
  })
  const leaves = mapTable(
    source.equipment,
    (item, key, sortOrder): EquipmentSelectorNode => ({
      key,
      ...labelsOf(item.name),
      imagePath: equipmentPicturePath(key),
      scope: scopeOf(item),
      childKeys: [],
      equipmentKeys: [key],
      sortOrder,
      visibleInSelector: isListed(source, item),
      selectableInSelector: isListed(source, item),
      selectableInDrillCreate: item.patterns !== undefined,
    }),
  )
  return { ...roots, ...leaves }
}

function scopeOf({ section }: EquipmentSource): string {
  if (section === 'cable_attachments') return 'attachment'
  return section === 'support_equipment' ? 'support' : 'primary'
}

function optionMeta(
  source: CatalogueSource,
  option: OptionSource,
  key: string,
  sortOrder: number,
): OnboardingOptionMeta {
  const [leadKey] = option.keys
  const lead = leadKey && entryOf(source.equipment, leadKey)
  return {
    key,
    sortOrder,
    ...labelsOf(option.name ?? lead?.name ?? [key, key]),
    imagePath: leadKey ? equipmentPicturePath(leadKey) : presetPicturePath(key),
    sectionKey: lead?.section ?? null,
    equipmentKeys: [...option.keys],
    detailTier: option.additional ? 'additional' : 'core',
    branchKeys: option.branch ? [option.branch] : [],
  }
}

function onboardingTables(source: CatalogueSource) {
  return {
    onboardingOptionKeys: Object.keys(source.options),
    onboardingOptionMetaByKey: mapTable(source.options, (...option) => optionMeta(source, ...option)),
    onboardingPresetKeys: Object.keys(source.presets),
    onboardingPresetMetaByKey: mapTable(source.presets, (preset, key) => ({
      key,
      ...labelsOf(preset.name),
      ...descriptionsOf(preset.about),
      imagePath: presetPicturePath(key),
      optionKeys: [...preset.options],
      opensCustomizationOnSelect: preset.opensCustomization ?? false,
    })),
    onboardingBranchKeys: Object.keys(source.branches),
    onboardingBranchMetaByKey: mapTable(source.branches, (branch, key) => ({
      key,
      ...labelsOf(branch.name),
      ...descriptionsOf(branch.about),
      optionKeys: keysWhere(source.options, (option) => option.branch === key),
      availableInCustomSelection: true,
    })),
  }
}

export function equipmentCatalog(source: CatalogueSource): EquipmentCatalog {
  const listsOf = (pick: (item: EquipmentSource) => readonly string[] | undefined) =>
    mapTable(source.equipment, (item) => pick(item)?.slice())
  return {
    allEquipmentKeys: Object.keys(source.equipment),
    equipmentMetaByKey: mapTable(source.equipment, equipmentMeta),
    sortOrderByEquipmentKey: mapTable(source.equipment, (_item, _key, position) => position),
    selectorRootKeys: Object.keys(source.sections),
    selectorTreeNodeMetaByKey: selectorNodes(source),
    equipmentVisualKeys: [],
    equipmentVisualMetaByKey: {},
    profileSelectableEquipmentKeys: keysWhere(source.equipment, (item) => isListed(source, item)),
    profileRequiredSupportEquipmentKeys: [...bodyweightSupports],
    requiredProfileEquipmentKeysBySource: listsOf((item) => item.requires),
    autoSelectedProfileEquipmentKeysBySource: listsOf((item) => item.bringsAlong),
    includedEquipmentKeysBySource: listsOf((item) => item.attachments),
    requiredSupportEquipmentKeysByPrimary: listsOf((item) => item.supports),
    drillCreateMovementPatternsByEquipmentKey: listsOf((item) => item.patterns),
    bodyweightDrillCreateMovementPatterns: [...bodyweightPatterns],
    ...onboardingTables(source),
  }
}
