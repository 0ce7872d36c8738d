import { distinct } from '@/domain/basics/lists'
import { conditioningCategoryId, isConditioningCategory } from '@/domain/catalog/drill-categories'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import {
  consistsOfWords,
  containsQuery,
  type FoldedText,
  foldedWordsOf,
  foldSearchText,
  hasWordsBeginningWith,
  toFoldedText,
} from '@/domain/drill-matching/search-text'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import type { AppLocale } from '@/locales/manifest'
import { activeCatalog } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentWordsOf } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'
import { findMuscleGroupIds, mainMuscleGroupId } from '../../muscle-words'
import { browseTabLabelKeys } from '../../selector/selector-modes'
import type { GuideGroupEntry } from '../guide-groups'

/** The guide's texts, folded once, so that a keystroke only joins and compares them. */
export interface GuideSearchIndex {
  equipmentWords: string[]
  groupTexts: Map<number, SearchTexts>
  drillTexts: Map<number, SearchTexts>
  /** What each drill is done with, in every language at hand. */
  equipmentNames: Map<number, FoldedText[]>
  /** The muscles that each group has an exercise for. */
  muscleGroupIds: Map<number, (number | null)[]>
  drillLanguage: AppLocale
}

interface SearchTexts {
  name: string
  /** A group's description, a drill's aliases. */
  more: string
}

export function buildGuideSearchIndex(
  entries: readonly GuideGroupEntry[],
  equipment: EquipmentCatalog | null,
  drillLanguage: AppLocale,
): GuideSearchIndex {
  const fold = (name: string, more: string) => ({ name: foldSearchText(name), more: foldSearchText(more) })
  const foldDrill = (drill: DrillRecord) => fold(drillDisplayName(drill, drillLanguage), drill.searchAliases.join(' '))
  const equipmentNamesOf = (drill: DrillRecord) => {
    const key = primaryEquipmentKey(drill)
    return key ? equipmentWordsOf(key).map(toFoldedText) : []
  }
  // "Cardio" is in few names, and also the beginning of a heading over machines.
  const conditioning = [
    translate(browseTabLabelKeys.cardio),
    metadataLocaleLabel(activeCatalog()?.metadataLocales, 'categories', conditioningCategoryId, 'en') ?? '',
  ]
  const foldGroup = ({ group, label, description }: GuideGroupEntry) =>
    fold([label, ...(isConditioningCategory(group.categoryId) ? conditioning : [])].join(' '), description)
  const drills = entries.flatMap((entry) => entry.drills)
  const labelled = [
    ...Object.values(equipment?.equipmentMetaByKey ?? {}),
    ...Object.values(equipment?.selectorTreeNodeMetaByKey ?? {}),
  ]
  return {
    equipmentWords: foldedWordsOf([
      ...labelled.flatMap(({ labelEn, labelNo }) => [labelEn ?? '', labelNo ?? '']),
      ...(equipment?.allEquipmentKeys ?? []).flatMap(equipmentWordsOf),
    ]),
    groupTexts: new Map(entries.map((entry) => [entry.group.id, foldGroup(entry)])),
    drillTexts: new Map(drills.map((drill) => [drill.id, foldDrill(drill)])),
    equipmentNames: new Map(drills.map((drill) => [drill.id, equipmentNamesOf(drill)])),
    muscleGroupIds: new Map(entries.map(({ group, drills }) => [group.id, distinct(drills.map(mainMuscleGroupId))])),
    drillLanguage,
  }
}

function joinFolded(parts: readonly (string | undefined)[]): FoldedText {
  const text = parts.filter(Boolean).join(' ')
  const words = text.split(' ')
  return { text, words, compact: words.join('') }
}

/**
 * A search for equipment looks at names alone: descriptions mention equipment that a group isn't done with. But "rowing
 * machine" finds "Indoor rowing", which is done on one, and "calves" what is done for them.
 */
export function guideSearchMatcher(search: string, index: GuideSearchIndex): (entry: GuideGroupEntry) => boolean {
  const query = toFoldedText(search)
  const tokens = query.words.map(toFoldedText)
  const namesEquipment = consistsOfWords(query, index.equipmentWords)
  const isDoneWithIt = ({ id }: DrillRecord) =>
    index.equipmentNames.get(id)?.some((name) => hasWordsBeginningWith(name, query)) === true
  const namedMuscleIds = findMuscleGroupIds(search, index.drillLanguage)
  const isForMuscle = (groupId: number) =>
    index.muscleGroupIds.get(groupId)?.some((id) => id !== null && namedMuscleIds.has(id)) === true
  return ({ group, drills }) => {
    if (tokens.length === 0 || (namesEquipment && drills.some(isDoneWithIt)) || isForMuscle(group.id)) return true
    const texts = [index.groupTexts.get(group.id), ...drills.map((drill) => index.drillTexts.get(drill.id))]
    const names = texts.map((text) => text?.name)
    const searched = joinFolded(namesEquipment ? names : [...names, ...texts.map((text) => text?.more)])
    return tokens.every((token) => containsQuery(searched, token))
  }
}
