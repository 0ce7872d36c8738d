/*
 * Prepares the guide's texts for searching and turns a search text into a test for one group
 * entry. The index holds folded names and extra texts by group and drill id, together with the
 * words that name equipment. The matcher folds the query once, decides from those words which
 * texts to look at, and then checks every token against the joined texts of the group and its
 * drills. The index has to be rebuilt when entries, equipment or drill language change.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import {
  consistsOfWords,
  containsQuery,
  type FoldedText,
  foldedWordsOf,
  foldSearchText,
  toFoldedText,
} from '@/domain/drill-matching/search-text'
import type { AppLocale } from '@/locales/manifest'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentWordsOf } from '@/services/catalog/presentation/equipment-metadata'
import type { GuideGroupEntry } from '../guide-groups'

/** The guide's texts, folded once, so that a keystroke only joins and compares them. */
export interface GuideSearchIndex {
  /**
   * Folded words from equipment labels in both languages and from the equipment keys; they only
   * decide whether a query is about equipment.
   */
  equipmentWords: string[]
  /**
   * Groups and drills have separate maps, so equal ids can't overwrite each other.
   */
  groupTexts: Map<number, SearchTexts>
  drillTexts: Map<number, SearchTexts>
}

interface SearchTexts {
  name: string
  /** A group's description, a drill's aliases. */
  more: string
}

/**
 * Names follow the drill language, but equipment labels are taken in both languages. Without an
 * equipment catalogue the labels and keys are simply empty lists.
 */
export function buildGuideSearchIndex(
  entries: readonly GuideGroupEntry[],
  equipment: EquipmentCatalog | null,
  drillLanguage: AppLocale,
): GuideSearchIndex {
  const fold = (name: string, more: string) => ({ name: foldSearchText(name), more: foldSearchText(more) })
  const foldDrill = (drill: DrillRecord) => fold(drillDisplayName(drill, drillLanguage), drill.searchAliases.join(' '))
  const labelled = [
    ...Object.values(equipment?.equipmentMetaByKey ?? {}),
    ...Object.values(equipment?.selectorTreeNodeMetaByKey ?? {}),
  ]
  return {
    equipmentWords: foldedWordsOf([
      ...labelled.flatMap(({ labelEn, labelNo }) => [labelEn ?? '', labelNo ?? '']),
      ...(equipment?.allEquipmentKeys ?? []).flatMap(equipmentWordsOf),
    ]),
    groupTexts: new Map(entries.map(({ group, label, description }) => [group.id, fold(label, description)])),
    drillTexts: new Map(entries.flatMap(({ drills }) => drills.map((drill) => [drill.id, foldDrill(drill)]))),
  }
}

/**
 * Expects parts that are already folded. Empty and undefined ones are dropped, as they would leave
 * double spaces and so empty words. 'bench press', '' and 'row' give the text 'bench press row',
 * three words and the compact form 'benchpressrow'.
 */
function joinFolded(parts: readonly (string | undefined)[]): FoldedText {
  const text = parts.filter(Boolean).join(' ')
  const words = text.split(' ')
  return { text, words, compact: words.join('') }
}

/** A search for equipment looks at names alone: descriptions mention equipment that a group isn't done with. */
export function guideSearchMatcher(search: string, index: GuideSearchIndex): (entry: GuideGroupEntry) => boolean {
  // Done once per search, outside the returned function, so it isn't repeated for each group.
  const query = toFoldedText(search)
  const tokens = query.words.map(toFoldedText)
  const namesEquipment = consistsOfWords(query, index.equipmentWords)
  return ({ group, drills }) => {
    if (tokens.length === 0) return true
    // Uses the drills of the entry it is given, so drills removed by a filter no longer help a
    // group to match.
    const texts = [index.groupTexts.get(group.id), ...drills.map((drill) => index.drillTexts.get(drill.id))]
    const names = texts.map((text) => text?.name)
    const searched = joinFolded(namesEquipment ? names : [...names, ...texts.map((text) => text?.more)])
    // Tokens are tested one by one, so one may be found in the group's name and another in a
    // drill's name.
    return tokens.every((token) => containsQuery(searched, token))
  }
}
