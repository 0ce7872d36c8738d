/*
 * Turns the onboarding vocabulary of the catalogue into options, presets and branches with texts
 * in the asked language, and pictures for the first two. The three builders work alike: they read
 * the catalogue from the store at each call, give an empty list without one, look up the records
 * by key and map them. Only the options are sorted here; presets and branches keep the order of
 * their key lists. A later change of catalogue or language needs a new call.
 */
import { isPresent } from '@/domain/basics/lists'
import type { EquipmentCatalog, OnboardingOptionMeta } from '@/domain/catalog/equipment-catalog'
import { presetProfileNameKeys } from '@/domain/equipment/default-location-name'
import { filterOnboardingOptionKeys } from '@/domain/equipment/onboarding-equipment'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import type { BodyVariant } from '@/domain/profile/user-profile'
import { type AppLocale, catalogLocaleOf } from '@/locales/manifest'
import { translate } from '@/services/i18n/translate'
import { useCatalogStore } from '../catalog-store'
import { resolveMediaUrl } from '../media-url'
import { writtenLabel } from '../presentation/equipment-metadata'

/** A family of equipment that a lifter can say they have. One without `equipmentKeys` stands for having none. */
export interface EquipmentSignalOption {
  id: string
  title: string
  /**
   * The title again where the catalogue has no description.
   */
  description: string
  equipmentKeys: string[]
  imageUrl: string | null
  /** Its section of the equipment selector. */
  groupKey: string | null
  /**
   * Empty for an option without a section.
   */
  groupTitle: string
  /**
   * A very large number when the section is absent or has no order, so that it sorts last.
   */
  groupSortOrder: number
  detailTier: OnboardingOptionMeta['detailTier']
  branchKeys: string[]
  /**
   * The option's index within each of its branches, by branch key.
   */
  branchSortOrderByKey: Record<string, number>
}

/**
 * What presets and branches have in common; `optionKeys` refer to the ids of the options.
 */
interface OptionSet {
  id: string
  title: string
  description: string
  optionKeys: string[]
}

/** A typical training location. */
export interface EquipmentPresetOption extends OptionSet {
  imageUrl: string | null
  opensCustomizationOnSelect: boolean
}

/** Options that are shown together when equipment is picked by hand. */
export interface EquipmentBranch extends OptionSet {
  availableInCustomSelection: boolean
}

type Text = string | null | undefined
/**
 * Partial, so that options, sections, presets and branches all fit, whichever texts they carry.
 */
type Worded = Partial<Record<'labelNo' | 'labelEn' | 'descriptionNo' | 'descriptionEn', Text>>

/**
 * A finite number on purpose: two records without an order differ by 0 and keep their places,
 * where `Infinity - Infinity` would give NaN.
 */
const sortsLast = Number.MAX_SAFE_INTEGER

/** Unlike in `pickLocalizedPair`, a text that was left empty stays empty; only an absent one borrows the other. */
function localizedCatalogText(language: AppLocale, norwegian: Text, english: Text): string {
  // `??` passes over null and undefined only. Norwegian null with English 'Bench' gives 'Bench',
  // but Norwegian '' gives ''.
  const text = catalogLocaleOf(language) === 'no' ? (norwegian ?? english) : (english ?? norwegian)
  return text?.trim() ?? ''
}

function textsOf(meta: Worded, language: AppLocale) {
  return {
    title: localizedCatalogText(language, meta.labelNo, meta.labelEn),
    description: localizedCatalogText(language, meta.descriptionNo, meta.descriptionEn),
  }
}

/** The catalogue names its presets in two languages. In any other a preset is called like the location that it makes. */
function presetTextsOf(meta: Worded & { key: string }, language: AppLocale) {
  const nameKey = presetProfileNameKeys.get(meta.key)
  // A preset without a name key keeps the catalogue's texts in every language.
  if (!nameKey || ['no', 'en'].includes(language)) return textsOf(meta, language)
  // The description stays empty, so no text in another language appears under the translated
  // title.
  return { title: translate(nameKey, {}, { locale: language }), description: '' }
}

function pictureOf(
  meta: Pick<OnboardingOptionMeta, 'imagePath' | 'imagePathFemale'>,
  bodyVariant: BodyVariant | null,
): string | null {
  return resolveMediaUrl(pickBodyVariantValue(meta.imagePath, meta.imagePathFemale, bodyVariant))
}

/** A catalogue may come without any onboarding vocabulary. */
function recordsOf<Meta>(keys: readonly string[], metaByKey: Record<string, Meta>): Meta[] {
  // The type promises an array, but the key list can be absent. Keys without a record are dropped.
  // The result is a new array, which may be sorted without touching the catalogue.
  return Array.isArray(keys) ? keys.map((key) => metaByKey[key]).filter(isPresent) : []
}

function groupOf(catalog: EquipmentCatalog, meta: OnboardingOptionMeta, language: AppLocale) {
  const section = meta.sectionKey ? catalog.selectorTreeNodeMetaByKey[meta.sectionKey] : undefined
  // Only an option without equipment may lack a section. One with equipment would have no place in
  // the selector.
  if (!section && meta.equipmentKeys.length > 0) {
    throw new Error(`[equipmentSignals] Missing selector group for onboarding option ${meta.key}`)
  }
  return {
    groupKey: meta.sectionKey ?? null,
    groupTitle: section ? textsOf(section, language).title : '',
    groupSortOrder: section?.sortOrder ?? sortsLast,
  }
}

function branchPositionsOf(catalog: EquipmentCatalog, meta: OnboardingOptionMeta): Record<string, number> {
  // With the branch 'free' holding 'bar' and 'bench', 'bench' gets 1. A branch without a record
  // gives `sortsLast`.
  const positionIn = (branchKey: string) =>
    catalog.onboardingBranchMetaByKey[branchKey]?.optionKeys.indexOf(meta.key) ?? sortsLast
  return Object.fromEntries(meta.branchKeys.map((branchKey) => [branchKey, positionIn(branchKey)]))
}

/** Empty until the catalogue is there. Throws when an option's section is missing from the selector tree. */
export function buildEquipmentSignalOptions(
  language: AppLocale,
  bodyVariant: BodyVariant | null,
): EquipmentSignalOption[] {
  const catalog = useCatalogStore().equipmentCatalog
  if (!catalog) return []
  // The sort is stable, so options of equal order stay as the catalogue lists them.
  return recordsOf(catalog.onboardingOptionKeys, catalog.onboardingOptionMetaByKey)
    .sort((first, second) => (first.sortOrder ?? sortsLast) - (second.sortOrder ?? sortsLast))
    .map((meta) => {
      const { title: catalogTitle, description } = textsOf(meta, language)
      // A label written in the app goes before the catalogue's own.
      const title = writtenLabel('onboardingOptions', meta.key, language) ?? catalogTitle
      // The description falls back to the final title, not to the catalogue's. The key lists are
      // copied, so a caller can change them without changing the catalogue.
      return {
        id: meta.key,
        title,
        description: description || title,
        equipmentKeys: [...meta.equipmentKeys],
        imageUrl: pictureOf(meta, bodyVariant),
        ...groupOf(catalog, meta, language),
        detailTier: meta.detailTier,
        branchKeys: [...meta.branchKeys],
        branchSortOrderByKey: branchPositionsOf(catalog, meta),
      }
    })
}

export function buildEquipmentPresetOptions(
  language: AppLocale,
  bodyVariant: BodyVariant | null,
): EquipmentPresetOption[] {
  const catalog = useCatalogStore().equipmentCatalog
  if (!catalog) return []
  // The option keys are filtered to those the catalogue knows, so a preset can't select an option
  // that isn't on offer.
  return recordsOf(catalog.onboardingPresetKeys, catalog.onboardingPresetMetaByKey).map((meta) => ({
    id: meta.key,
    ...presetTextsOf(meta, language),
    optionKeys: filterOnboardingOptionKeys(catalog, meta.optionKeys),
    imageUrl: pictureOf(meta, bodyVariant),
    opensCustomizationOnSelect: meta.opensCustomizationOnSelect,
  }))
}

export function buildEquipmentBranches(language: AppLocale): EquipmentBranch[] {
  const catalog = useCatalogStore().equipmentCatalog
  if (!catalog) return []
  // Branches have no translated names: outside Norwegian they show the catalogue's English texts,
  // and the Norwegian ones where English is absent.
  return recordsOf(catalog.onboardingBranchKeys, catalog.onboardingBranchMetaByKey).map((meta) => ({
    id: meta.key,
    ...textsOf(meta, language),
    optionKeys: filterOnboardingOptionKeys(catalog, meta.optionKeys),
    availableInCustomSelection: meta.availableInCustomSelection,
  }))
}
