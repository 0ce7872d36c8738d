/*
 * Builds the equipment cards for a location and works out what a tap on one does to the selection.
 * `buildEquipmentGroups` makes a sorted section for each visible root of the catalogue tree,
 * `combineCards` can merge cards of a list, and `keysAfterCardTap` returns the next selected keys.
 * All of them work on the values passed in and return new lists, so the caller has to store the
 * result and build the cards again to show it.
 */
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog, EquipmentMeta } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import { lowerFirst } from '@/domain/naming/letter-case'
import type { BodyVariant } from '@/domain/profile/user-profile'
import { toIntlLocale } from '@/domain/units/number-format'
import type { AppLocale } from '@/locales/manifest'
import type { EquipmentSignalOption } from '@/services/catalog/onboarding/onboarding-options'
import { equipmentImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { equipmentLabel, equipmentSortOrder } from '@/services/catalog/presentation/equipment-metadata'
import { selectorNodeLabel } from '@/services/catalog/presentation/equipment-selector-tree'
import { translate } from '@/services/i18n/translate'
import type { LoadSectionKey } from '../../load-settings/sections/load-summaries'

export interface EquipmentCard {
  key: string
  /** Its own key, or all keys of a combined card. */
  equipmentKeys: string[]
  /**
   * A combined card keeps the `key` of its first member, so code that changes the selection has to
   * use `equipmentKeys`.
   */
  label: string
  imageUrl: string | null
  imageScale: number
  selected: boolean
  partiallySelected: boolean
  /** The load settings that stand under the card while it is selected. */
  inlineSettingsSection: LoadSectionKey | null
  fullWidth: boolean
  sortOrder: number
}

export interface EquipmentSection {
  key: string
  label: string
  selectionLabel: string
  description: string | null
  items: EquipmentCard[]
  allSelected: boolean
}

export interface CardSource {
  catalog: EquipmentCatalog
  selectedKeys: readonly string[]
  language: AppLocale
  bodyVariant: BodyVariant | null
}

/**
 * Stands in for a missing sort order. Two such cards differ by 0 and are then sorted by label.
 */
const sortsLast = Number.MAX_SAFE_INTEGER
const usualImageScale = 1.08

/**
 * The order of the checks matters: dumbbells and kettlebells are tested first, or those with
 * selectable values would end in `available_weights`. Plates count only under `free_weights`, and
 * a fixed increment only when its range belongs to the equipment; other cases of these two give
 * null.
 */
function inlineSettingsSectionOf({ load, selectorRootKey }: EquipmentMeta): LoadSectionKey | null {
  if (load?.visualKind === 'dumbbell') return 'dumbbells'
  if (load?.visualKind === 'kettlebell') return 'kettlebells'
  if (load?.setupKind === 'bar') return 'bars'
  if (load?.setupKind === 'plate_inventory' && selectorRootKey === 'free_weights') return 'plates'
  if (load?.setupKind === 'fixed_increment' && load.rangeScope === 'equipment') return 'cables'
  return load?.setupKind === 'selectable_values' ? 'available_weights' : null
}

function isFullWidth({ load, selectorModalityKey, settingsCardSpan }: EquipmentMeta): boolean {
  const isWeightSet = load?.setupKind === 'selectable_values' && load.visualKind === 'equipment'
  return isWeightSet || selectorModalityKey === 'machine' || settingsCardSpan === 2
}

function isVisibleInSelector(key: string, catalog: EquipmentCatalog): boolean {
  const nodeKey = getEquipmentMeta(key, catalog)?.selectorNodeKey
  // A key without a node, or with a node the tree does not know, counts as hidden.
  return Boolean(nodeKey && catalog.selectorTreeNodeMetaByKey[nodeKey]?.visibleInSelector)
}

function buildCard(key: string, meta: EquipmentMeta, source: CardSource): EquipmentCard {
  return {
    key,
    equipmentKeys: [key],
    label: equipmentLabel(key, source.language),
    imageUrl: equipmentImageUrl(key, source.bodyVariant),
    imageScale: isPositiveNumber(meta.settingsImageScale) ? meta.settingsImageScale : usualImageScale,
    selected: source.selectedKeys.includes(key),
    partiallySelected: false,
    inlineSettingsSection: inlineSettingsSectionOf(meta),
    fullWidth: isFullWidth(meta),
    sortOrder: equipmentSortOrder(key) ?? sortsLast,
  }
}

export function buildEquipmentSection(
  key: string,
  label: string,
  items: EquipmentCard[],
  description: string | null = null,
): EquipmentSection {
  // A partly selected card is marked `selected` too, so both flags are checked. An empty list of
  // cards would count as all selected.
  const allSelected = items.every((card) => card.selected && !card.partiallySelected)
  return { key, label, selectionLabel: label, description, items, allSelected }
}

/** One group of cards for each visible root of the catalogue's equipment tree. */
export function buildEquipmentGroups(source: CardSource): EquipmentSection[] {
  const { catalog, language } = source
  const collator = new Intl.Collator(toIntlLocale(language))
  // The sort order decides first, and the label only breaks a tie, compared by the rules of the
  // chosen language.
  const inOrder = (first: { sortOrder: number; label: string }, second: typeof first) =>
    first.sortOrder - second.sortOrder || collator.compare(first.label, second.label)

  const cardsOf = (rootKey: string) =>
    catalog.profileSelectableEquipmentKeys.flatMap((key) => {
      const meta = getEquipmentMeta(key, catalog)
      return meta?.selectorRootKey === rootKey && isVisibleInSelector(key, catalog) ? buildCard(key, meta, source) : []
    })

  return catalog.selectorRootKeys
    .flatMap((rootKey) => {
      const root = catalog.selectorTreeNodeMetaByKey[rootKey]
      // A hidden root hides all its cards, even those whose own node is visible. Sorting in place
      // is fine because `cardsOf` returns a new list.
      const cards = root?.visibleInSelector ? cardsOf(rootKey).sort(inOrder) : []
      if (cards.length === 0) return []
      const label = selectorNodeLabel(rootKey, language)
      // The root's `sortOrder` is carried along so that the sections can go through the same
      // `inOrder` as the cards.
      return {
        ...buildEquipmentSection(rootKey, label, cards),
        selectionLabel: translate('drill.equipmentLandingSectionTitle', { category: lowerFirst(label, language) }),
        sortOrder: root?.sortOrder ?? sortsLast,
      }
    })
    .sort(inOrder)
}

/** Machines that a gym has together become one card, in the place of the first of them. */
export function combineCards(
  cards: readonly EquipmentCard[],
  definitions: readonly Pick<EquipmentSignalOption, 'equipmentKeys' | 'title' | 'imageUrl'>[],
): EquipmentCard[] {
  // Keys already merged into a card. It is filled while the cards are walked, so their order
  // decides which definition gets a key first.
  const taken = new Set<string>()
  // A card with load settings is never merged, since a combined card has room for one inline
  // section at most.
  const isFree = (key: string) =>
    !taken.has(key) && cards.some((card) => card.key === key && !card.inlineSettingsSection)

  return cards.flatMap((card) => {
    if (taken.has(card.key)) return []
    // The first definition wins that has at least two keys and finds a free card for each. If one
    // member is missing, its other cards stay separate.
    const definition = definitions.find(
      ({ equipmentKeys }) =>
        equipmentKeys.length > 1 && equipmentKeys.includes(card.key) && equipmentKeys.every(isFree),
    )
    if (!definition) return card
    const { equipmentKeys, title, imageUrl } = definition
    const members = cards.filter(({ key }) => equipmentKeys.includes(key))
    const selected = members.some((member) => member.selected)
    // With one of two members selected, both flags are true; with none or both selected, this one
    // is false.
    const partiallySelected = selected && members.some((member) => !member.selected)
    // Marks the later members so that the walk skips them: cards A, B, C with a definition for A
    // and C become A+C, B.
    for (const key of equipmentKeys) taken.add(key)
    // Image scale, width and sort order stay those of the first member.
    return { ...card, equipmentKeys, label: title, imageUrl, selected, partiallySelected }
  })
}

/** A tap completes the card, or takes all of it away, with the equipment that needs it and has no card to say so. */
export function keysAfterCardTap(
  cardKeys: readonly string[],
  selectedKeys: readonly string[],
  catalog: EquipmentCatalog,
): string[] {
  const missing = cardKeys.filter((key) => !selectedKeys.includes(key))
  // Tapping a card for a and b while a and x are selected gives a, x, b. A partly selected card is
  // therefore completed before it can be cleared.
  if (missing.length > 0) return [...selectedKeys, ...missing]
  const needsCard = (key: string) =>
    catalog.requiredProfileEquipmentKeysBySource[key]?.some((required) => cardKeys.includes(required))
  // With a, b and x selected, the next tap leaves x. A key that requires a or b goes too if the
  // selector does not show it, because the lifter could not deselect it; a visible one stays.
  return selectedKeys.filter(
    (key) => !cardKeys.includes(key) && !(needsCard(key) && !isVisibleInSelector(key, catalog)),
  )
}
