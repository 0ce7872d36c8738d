/*
 * Fills the catalogue store with a small onboarding vocabulary for tests. `option` builds a record
 * from defaults, `byKey` files records under their own keys, and `installOnboardingEquipment`
 * hands the whole to the store. The vocabulary has loose ends on purpose, such as keys without a
 * record, because the tests expect these to be dropped.
 */
import type { EquipmentCatalog, OnboardingOptionMeta } from '@/domain/catalog/equipment-catalog'
import { useCatalogStore } from '../catalog-store'

/**
 * `fields` wins over the defaults, which describe an option with one piece of equipment in the
 * section 'weights' and the branch 'free'.
 */
function option(key: string, fields: Partial<OnboardingOptionMeta> = {}) {
  const defaults = {
    labelEn: key,
    equipmentKeys: [key],
    sectionKey: 'weights',
    detailTier: 'core',
    branchKeys: ['free'],
  }
  return { key, ...defaults, ...fields }
}

/**
 * The map's key is taken from the record, so the two can't differ.
 */
const byKey = <Meta extends { key: string }>(...records: Meta[]) =>
  Object.fromEntries(records.map((record) => [record.key, record]))

/** Puts a small onboarding vocabulary into the catalogue store. `bar` changes that one option. */
export function installOnboardingEquipment(bar: Partial<OnboardingOptionMeta> = {}): void {
  // 'lost' has no record, and the preset 'gym' names an 'unknown' option. 'bar' and 'cable' share
  // a sort order, which leaves their order to the key list; 'none' has no sort order.
  const vocabulary: unknown = {
    selectorTreeNodeMetaByKey: byKey({ key: 'weights', labelEn: 'Weights' }),
    onboardingOptionKeys: ['bar', 'none', 'bench', 'lost', 'cable'],
    onboardingOptionMetaByKey: byKey(
      option('bar', { sortOrder: 2, ...bar }),
      option('none', { equipmentKeys: [], sectionKey: null, branchKeys: [] }),
      option('bench', { sortOrder: 1 }),
      option('cable', { sortOrder: 2, branchKeys: ['machines'] }),
    ),
    onboardingPresetKeys: ['gym', 'home'],
    onboardingPresetMetaByKey: byKey(
      { key: 'gym', optionKeys: ['cable', 'bar', 'unknown', 'bench'], opensCustomizationOnSelect: false },
      { key: 'home', optionKeys: ['bar'], opensCustomizationOnSelect: true },
    ),
    onboardingBranchKeys: ['free', 'machines'],
    onboardingBranchMetaByKey: byKey(
      { key: 'free', optionKeys: ['bar', 'bench'], availableInCustomSelection: true },
      { key: 'machines', optionKeys: ['cable'], availableInCustomSelection: true },
    ),
  }
  // The cast is needed because only the onboarding part of a catalogue is given.
  useCatalogStore().setEquipmentCatalog(vocabulary as EquipmentCatalog)
}
