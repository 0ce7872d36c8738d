import { distinct } from '@/domain/basics/lists'
import { isNonEmptyText } from '@/domain/basics/unknown-values'
import {
  conditioningCategoryId,
  coreCategoryId,
  fullBodyCategoryId,
  isConditioningCategory,
} from '@/domain/catalog/drill-categories'
import { listDrillEquipmentKeys } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import {
  type DrillSearchDocument,
  foldName,
  hasNameBeginningWith,
  matchesDrillNameExactly,
  scoreDrillNameMatch,
} from '@/domain/drill-matching/drill-name-search'
import { commonnessWeight, difficultyWeight } from '@/domain/drill-matching/drill-weights'
import { equalsFoldedName, equalsQuery, hasWordsBeginningWith, toFoldedText } from '@/domain/drill-matching/search-text'
import { drillBaseLabel } from '@/domain/naming/drill-labels'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import type { AppLocale } from '@/locales/manifest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import {
  equipmentMetaOf,
  equipmentWordsOf,
  selectorNodeKeyOf,
} from '@/services/catalog/presentation/equipment-metadata'
import { selectorNodeOf } from '@/services/catalog/presentation/equipment-selector-tree'
import { translate } from '@/services/i18n/translate'
import { findMuscleGroupIds, mainMuscleGroupId, otherMuscleNames } from '../../muscle-words'
import { browseTabLabelKeys } from '../selector-modes'
import type { GroupEntry, GroupHead, ListedDrill } from '../selector-types'
import { muscleLabelOf } from './browse-sections'
import { muscleFilterKey } from './muscle-order'

const searchGroupLimit = 50
const directMatchLimit = 4
const catalogueLanguages = ['no', 'en'] as const

type Labelled = { labelEn?: string | null; labelNo?: string | null } | null
const labelsOf = (record: Labelled) => [record?.labelEn, record?.labelNo]
const texts = (values: readonly unknown[]) => distinct(values.filter(isNonEmptyText))

function groupNamesOf(group: DrillGroupRecord | null): string[] {
  if (!group) return []
  const translated = Object.values(group.translations ?? {}).map(({ label }) => label)
  return texts([group.label, group.defaultBaseLabelNo, group.defaultBaseLabelEn, ...translated])
}

function allEquipmentNames(catalog: EquipmentCatalog | null): string[] {
  if (!catalog) return []
  const records = [...Object.values(catalog.equipmentMetaByKey), ...Object.values(catalog.selectorTreeNodeMetaByKey)]
  return texts([...records.flatMap(labelsOf), ...catalog.allEquipmentKeys.flatMap(equipmentWordsOf)])
}

function equipmentNamesOf(drill: DrillRecord): string[] {
  const keys = listDrillEquipmentKeys(drill)
  const records = keys.flatMap((key) => [equipmentMetaOf(key), selectorNodeOf(selectorNodeKeyOf(key))])
  return texts([
    ...records.flatMap(labelsOf),
    ...keys.flatMap(equipmentWordsOf),
    !drill.system && drill.customEquipment?.label,
  ])
}

/** Their section has no muscle's name. */
const sectionCategoryIds: readonly number[] = [coreCategoryId, fullBodyCategoryId, conditioningCategoryId]

export type SearchIndex = ReadonlyMap<number, DrillSearchDocument>

type SearchedDrill = Pick<ListedDrill, 'drill' | 'pattern' | 'groupHead'>

/** The texts of each drill by its id, kept for every query. */
export function buildSearchIndex(items: readonly SearchedDrill[], drillLanguage: AppLocale): SearchIndex {
  const { equipmentCatalog, metadataLocales, getDrillGroupById } = useCatalogStore()
  const equipmentNames = allEquipmentNames(equipmentCatalog)
  const muscleNamesOf = (id: number) => [
    ...catalogueLanguages.map((code) => metadataLocaleLabel(metadataLocales, 'muscleGroups', id, code)),
    muscleLabelOf(id, drillLanguage),
  ]

  /** "Core" and "cardio" are typed as often as a muscle, and stand over the lists. */
  function headingsOf({ categoryId }: DrillRecord, groupHead: GroupHead | null) {
    if (!sectionCategoryIds.includes(categoryId)) return []
    const names = catalogueLanguages.map((code) => metadataLocaleLabel(metadataLocales, 'categories', categoryId, code))
    return [
      ...names,
      isConditioningCategory(categoryId) ? translate(browseTabLabelKeys.cardio) : groupHead?.section.label,
    ]
  }

  const documentOf = ({ drill, pattern, groupHead }: SearchedDrill): DrillSearchDocument => ({
    localizedName: groupedDisplayName(drill, drillLanguage) ?? '',
    norwegianName: groupedDisplayName(drill, 'no') ?? '',
    englishName: groupedDisplayName(drill, 'en') ?? '',
    baseLabels: texts([drillBaseLabel(drill, drillLanguage), drill.baseLabelNo, drill.baseLabelEn]),
    aliases: drill.searchAliases,
    equipmentNames,
    drillEquipmentNames: equipmentNamesOf(drill),
    groupNames: groupNamesOf(getDrillGroupById(drill.groupId)),
    muscleNames: texts([
      ...drill.muscleGroups.flatMap((row) => muscleNamesOf(row.muscleGroupId)),
      // "Arms" means curls, not every press that needs the triceps.
      ...otherMuscleNames(mainMuscleGroupId(drill), drillLanguage),
      ...headingsOf(drill, groupHead),
    ]),
    movementPatternNames: texts(
      [...catalogueLanguages, drillLanguage].map((code) => movementPatternLabel(pattern, code)),
    ),
  })
  return new Map(items.map((item) => [item.drill.id, documentOf(item)]))
}

/** More than a drill's commonness and difficulty together: "chin" means the chin-up, not the chest machine. */
const wordStartBonus = 25

/**
 * The score of each drill that the query names. Among equal matches those come first that have a word beginning with
 * the query, then common and easy ones.
 */
export function scoreDrills(
  items: readonly Pick<ListedDrill, 'id' | 'drill'>[],
  index: SearchIndex,
  query: string,
): Map<number, number> {
  const scores = new Map<number, number>()
  for (const { id, drill } of items) {
    const document = index.get(id)
    const score = document ? scoreDrillNameMatch(document, query) : -1
    if (!document || score < 0) continue
    const bonus = hasNameBeginningWith(document, query) ? wordStartBonus : 0
    scores.set(id, score + bonus + 5 * commonnessWeight(drill) - difficultyWeight(drill))
  }
  return scores
}

export function rankSearchResults(items: readonly ListedDrill[], scores: ReadonlyMap<number, number>): ListedDrill[] {
  const scoreOf = (item: ListedDrill) => scores.get(item.id) ?? -1
  return items.filter((item) => scores.has(item.id)).sort((a, b) => scoreOf(b) - scoreOf(a) || a.rank - b.rank)
}

/** Every result of the first fifty groups, wherever it stands. */
export function withinGroupLimit(results: readonly ListedDrill[]): ListedDrill[] {
  const groupIds = new Set(distinct(results.map(({ drill }) => drill.groupId)).slice(0, searchGroupLimit))
  return results.filter(({ drill }) => groupIds.has(drill.groupId))
}

/** The few drills named exactly like the query. One that names a group or a muscle means all that belongs to it. */
export function findDirectMatches(
  results: readonly ListedDrill[],
  index: SearchIndex,
  query: string,
  drillLanguage: AppLocale,
): ListedDrill[] {
  const exact = results.filter(({ id }) => {
    const document = index.get(id)
    return document !== undefined && matchesDrillNameExactly(document, query)
  })
  if (exact.length === 0 || exact.length > directMatchLimit) return []
  if (findMuscleGroupIds(query, drillLanguage).size > 0) return []
  const groupNames = distinct(results.flatMap(({ id }) => index.get(id)?.groupNames ?? []))
  return groupNames.some((name) => equalsFoldedName(name, query)) ? [] : exact
}

/**
 * The sections that a query means: those of the groups that it names exactly ("pull up" also finds every pull for the upper
 * back), those that it names themselves ("back" is in the muscles of every overhead press), those of the groups that train
 * the muscle it names more than any other ("abs" are in the core, though push-ups need them too), and those of the groups
 * with a name in which a word begins with it.
 */
export function leadingSectionIds(
  entries: readonly GroupEntry[],
  query: string,
  index: SearchIndex,
  drillLanguage: AppLocale,
): string[] {
  const folded = toFoldedText(query)
  const muscleGroupIds = findMuscleGroupIds(query, drillLanguage)
  const muscleSectionIds = [...muscleGroupIds].map(muscleFilterKey)
  const isNamed = ({ label }: GroupEntry) => equalsQuery(foldName(label), folded)
  const isHeaded = ({ section }: GroupEntry) =>
    muscleSectionIds.includes(section.id) || hasWordsBeginningWith(foldName(section.label), folded)
  const isForMuscle = ({ representative }: GroupEntry) => muscleGroupIds.has(mainMuscleGroupId(representative) ?? 0)
  const isBegun = ({ drills }: GroupEntry) =>
    drills.some(({ id }) => {
      const document = index.get(id)
      return document !== undefined && hasNameBeginningWith(document, query)
    })
  return [isNamed, isHeaded, isForMuscle, isBegun]
    .flatMap((isMeant) => entries.filter(isMeant))
    .map(({ section }) => section.id)
}
