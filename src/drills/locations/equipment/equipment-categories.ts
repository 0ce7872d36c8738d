/*
 * Turns the equipment of one location into the panels on which it is picked.
 * buildEquipmentCategories gets ready-made groups of cards, looks them up by key and passes them
 * to section builders, which choose and order cards by tests on the catalog's metadata.
 * buildCategory then drops empty sections and adds the title and the count of selected cards. The
 * free weights group feeds two panels, one for bars and one for the rest. Panels keep a fixed
 * order, and those without cards are left out, so a caller must find a panel by its key and not by
 * its position.
 */
import type { EquipmentCatalog, EquipmentMeta } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import { buildEquipmentSignalOptions } from '@/services/catalog/onboarding/onboarding-options'
import { translate } from '@/services/i18n/translate'
import type { LoadSectionKey } from '../../load-settings/sections/load-summaries'
import {
  buildEquipmentGroups,
  buildEquipmentSection,
  type CardSource,
  combineCards,
  type EquipmentCard,
  type EquipmentSection,
} from './equipment-cards'

export type EquipmentCategoryKey =
  'free_weights' | 'bars' | 'machines' | 'benches_racks' | 'bodyweight_stations' | 'small_equipment'

/** One panel of a location's equipment. */
export interface EquipmentCategory {
  key: EquipmentCategoryKey
  title: string
  sections: EquipmentSection[]
  showSectionHeadings: boolean
  /**
   * Counts cards, not pieces of equipment: a combined card that stands for two machines adds 1.
   */
  selectedCount: number
  summary: string
}

/**
 * Tells which panel to open for a section of load settings. The Record type makes a new section
 * key a type error until it has a panel here.
 */
export const categoryOfLoadSection: Readonly<Record<LoadSectionKey, EquipmentCategoryKey>> = {
  dumbbells: 'free_weights',
  kettlebells: 'free_weights',
  plates: 'free_weights',
  bars: 'bars',
  cables: 'machines',
  available_weights: 'small_equipment',
}

type MetaTest = (meta: EquipmentMeta) => boolean

/**
 * Equipment without load metadata fails this test and the others that read only `load`, because
 * the optional chaining yields undefined.
 */
const isHandheld: MetaTest = ({ load }) => load?.visualKind === 'dumbbell' || load?.visualKind === 'kettlebell'
const isBar: MetaTest = ({ load }) => load?.setupKind === 'bar'
const takesPlates: MetaTest = ({ load }) => load?.setupKind === 'plate_inventory'
const isCable: MetaTest = ({ selectorModalityKey }) => selectorModalityKey === 'cable'
const isPinLoaded: MetaTest = ({ selectorModalityKey, load }) =>
  selectorModalityKey === 'machine' && load?.setupKind === 'fixed_increment' && load.rangeScope === 'variant_family'

/**
 * The order here is the order of the sections in the panel. `text` is only a prefix:
 * machineSections appends "Title" and "Description" to form the translation keys, so both must
 * exist for a new kind.
 */
const machineKinds = [
  { key: 'machines:cable', text: 'drill.equipmentMachineCable', holds: isCable },
  { key: 'machines:pin_loaded', text: 'drill.equipmentMachinePinLoaded', holds: isPinLoaded },
  { key: 'machines:plate_loaded', text: 'drill.equipmentMachinePlateLoaded', holds: takesPlates },
  { key: 'machines:smith', text: 'drill.equipmentMachineSmith', holds: isBar },
] as const

function cardsWhere(group: EquipmentSection | undefined, catalog: EquipmentCatalog, test: MetaTest): EquipmentCard[] {
  // A card whose key has no metadata in the catalog is dropped whatever the test says, so it does
  // not turn up among the "others" either.
  return (group?.items ?? []).filter(({ key }) => {
    const meta = getEquipmentMeta(key, catalog)
    return meta !== null && test(meta)
  })
}

function machineSections(group: EquipmentSection | undefined, { catalog, language, bodyVariant }: CardSource) {
  if (!group) return []
  const definitions = buildEquipmentSignalOptions(language, bodyVariant).filter(
    ({ groupKey }) => groupKey === 'machines',
  )
  // Cards are combined within one kind. A definition that covers a cable machine and a
  // plate-loaded one finds only part of its equipment in either list, and the cards stay separate.
  const sections = machineKinds.map(({ key, text, holds }) => {
    const cards = combineCards(cardsWhere(group, catalog, holds), definitions)
    return buildEquipmentSection(key, translate(`${text}Title`), cards, translate(`${text}Description`))
  })
  // Machines that match none of the kinds still have to be reachable, so they are collected last
  // under the group's own label, without being combined.
  const others = cardsWhere(group, catalog, (meta) => !machineKinds.some(({ holds }) => holds(meta)))
  return [...sections, buildEquipmentSection('machines:other', group.label, others)]
}

/** Plates are offered only beside other free weights. */
function freeWeightsSection(group: EquipmentSection | undefined, catalog: EquipmentCatalog): EquipmentSection {
  // Bars are left out because barsSection shows them from the same group, and plates because they
  // are added below under a condition.
  const others = cardsWhere(group, catalog, (meta) => !isHandheld(meta) && !isBar(meta) && !takesPlates(meta))
  const cards = [...cardsWhere(group, catalog, isHandheld), ...others]
  // With nothing but bars and plates in the group, the list stays empty here and the whole free
  // weights panel disappears.
  if (cards.length > 0) cards.push(...cardsWhere(group, catalog, takesPlates))
  return buildEquipmentSection(
    'free_weights:handheld_plates',
    translate('drill.equipmentFreeWeightsCombinedTitle'),
    cards,
  )
}

function barsSection(group: EquipmentSection | undefined, catalog: EquipmentCatalog): EquipmentSection {
  return buildEquipmentSection(
    'free_weights:bars',
    translate('drill.equipmentFreeWeightsBarsPlatesTitle'),
    cardsWhere(group, catalog, isBar),
    translate('drill.equipmentFreeWeightsBarsPlatesDescription'),
  )
}

/** The medicine ball goes last at half width, and the dip belt before the step box, so that the rows fill up. */
function arrangeSmallEquipment(cards: readonly EquipmentCard[]): EquipmentCard[] {
  const balls = cards.filter(({ key }) => key === 'medicine_ball').map((ball) => ({ ...ball, fullWidth: false }))
  const arranged = cards.filter(({ key }) => key !== 'medicine_ball')
  const box = arranged.findIndex(({ key }) => key === 'step_box')
  const belt = arranged.findIndex(({ key }) => key === 'dip_belt')
  // The inner splice runs first and takes the belt out; as it stood behind the box, the box keeps
  // its index. With the box at 1 and the belt at 3, [a, box, b, belt] becomes [a, belt, box, b]. A
  // missing belt has index -1 and changes nothing.
  if (box >= 0 && belt > box) arranged.splice(box, 0, ...arranged.splice(belt, 1))
  return [...arranged, ...balls]
}

function smallEquipmentSections(groups: readonly EquipmentSection[]): EquipmentSection[] {
  return groups.flatMap((group) => {
    if (group.key === 'small_equipment') return { ...group, items: arrangeSmallEquipment(group.items) }
    return group.key === 'other_equipment' ? group : []
  })
}

function buildCategory(key: EquipmentCategoryKey, title: string, candidates: EquipmentSection[]): EquipmentCategory {
  const sections = candidates.filter(({ items }) => items.length > 0)
  // A partly selected combined card has `selected` set too, so it counts as one.
  const selectedCount = sections.flatMap(({ items }) => items).filter((card) => card.selected).length
  const summary = translate('drill.equipmentCategorySelectedSummary', { count: selectedCount })
  return { key, title, sections, showSectionHeadings: key === 'machines', selectedCount, summary }
}

export function buildEquipmentCategories(source: CardSource): EquipmentCategory[] {
  const groups = buildEquipmentGroups(source)
  const groupOf = (rootKey: string) => groups.find(({ key }) => key === rootKey)
  // The panel borrows the title of its only section. A missing group gives no candidates, and the
  // empty panel is filtered out at the end.
  const ofOneSection = (key: EquipmentCategoryKey, section: EquipmentSection | undefined) =>
    buildCategory(key, section?.label ?? '', section ? [section] : [])

  return [
    ofOneSection('free_weights', freeWeightsSection(groupOf('free_weights'), source.catalog)),
    ofOneSection('bars', barsSection(groupOf('free_weights'), source.catalog)),
    buildCategory(
      'machines',
      translate('drill.equipmentCategoryMachinesTitle'),
      machineSections(groupOf('machines'), source),
    ),
    ofOneSection('benches_racks', groupOf('support_equipment')),
    ofOneSection('bodyweight_stations', groupOf('bodyweight_rigs')),
    buildCategory(
      'small_equipment',
      translate('drill.equipmentCategorySmallEquipmentTitle'),
      smallEquipmentSections(groups),
    ),
  ].filter(({ sections }) => sections.length > 0)
}
