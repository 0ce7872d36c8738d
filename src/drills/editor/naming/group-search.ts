/*
 * Finds the exercise groups that a typed name could belong to. Drills are narrowed by category and
 * group, scored against the query, gathered by group and ranked by each group's best hit; previews
 * and descriptions are built only for the groups that survive the cut. Two module-level memories,
 * one for the sorted list and one for the search documents, are shared by all callers and take the
 * language as part of their lookup. The order of the drills passed in matters, since it settles
 * equal scores.
 */
import { groupBy } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type DrillSearchDocument, scoreDrillNameMatch } from '@/domain/drill-matching/drill-name-search'
import { guideGroupDescription } from '@/domain/naming/drill-descriptions'
import { drillBaseLabel, drillGroupLabel } from '@/domain/naming/drill-labels'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentSortOrder } from '@/services/catalog/presentation/equipment-metadata'
import { createCatalogMemory } from '../catalog-memory'

export interface ExerciseGroupMatch {
  /** The group's best match. */
  drill: DrillRecord
  /**
   * The group's own label, or the best match's base label where the group has none.
   */
  label: string
  /**
   * At most five, picked from the drills that matched, so exerciseCount can be larger.
   */
  previewDrills: DrillRecord[]
  /** How many of the group's drills matched. */
  exerciseCount: number
  description: string
  score: number
}

export interface ExerciseGroupSearch {
  /** Their order decides ties. */
  drills: readonly DrillRecord[]
  categoryIds: readonly number[]
  query: string
  drillLanguage: AppLocale
  getGroupById(id: number): DrillGroupRecord | null
}

/**
 * Callers must apply this limit themselves: searchExerciseGroups turns away only a blank query.
 */
export const minSearchLength = 2
const maxResults = 10
const maxPreviewDrills = 5

const rememberDocument = createCatalogMemory<DrillSearchDocument>()
const rememberOrder = createCatalogMemory<DrillRecord[]>()

const byDisplayName = (language: AppLocale) => (first: DrillRecord, second: DrillRecord) =>
  compareLocaleText(drillDisplayName(first, language), drillDisplayName(second, language), language)

/** Sorted once for each catalogue. */
export function drillsByDisplayName(drills: readonly DrillRecord[], drillLanguage: AppLocale): readonly DrillRecord[] {
  // The list is copied first because sort works in place and would reorder the caller's array.
  return rememberOrder(drills, drillLanguage, () => [...drills].sort(byDisplayName(drillLanguage)))
}

/** −1 without a match. Only the exercise's own names count, not its variant or equipment. */
export function groupSearchScore(drill: DrillRecord, query: string, drillLanguage: AppLocale): number {
  // Only the document is remembered, while the score is worked out for each query. The language
  // belongs to the lookup because localizedName depends on it.
  const document = rememberDocument(drill, drillLanguage, () => ({
    localizedName: drillBaseLabel(drill, drillLanguage),
    norwegianName: drill.baseLabelNo ?? '',
    englishName: drill.baseLabelEn ?? '',
    aliases: drill.searchAliases,
  }))
  return scoreDrillNameMatch(document, query)
}

function groupResultLabel(drill: DrillRecord, group: DrillGroupRecord | null, drillLanguage: AppLocale): string {
  return drillGroupLabel(group, drillLanguage).trim() || drillBaseLabel(drill, drillLanguage)
}

function previewEquipmentKey(drill: DrillRecord): string {
  // A custom equipment's filter key comes first, so two custom items built on the same main
  // equipment each get a preview. Drills with neither key share one place.
  return drill.customEquipment?.filterKey ?? primaryEquipmentKey(drill) ?? 'no-equipment'
}

/** One drill for each equipment, a pictured one where there is one. */
function groupPreviewDrills(drills: readonly DrillRecord[], drillLanguage: AppLocale): DrillRecord[] {
  // Equipment without a sort order goes last. Two such drills subtract to 0, which leaves the
  // decision to their names.
  const orderOf = (drill: DrillRecord) => equipmentSortOrder(primaryEquipmentKey(drill)) ?? Number.MAX_SAFE_INTEGER
  const byName = byDisplayName(drillLanguage)
  // With no picture among drills of the same equipment, the first of them in the given order
  // stands in. The cut comes after sorting, so the equipment that sorts last is what drops out.
  return [...groupBy(drills, previewEquipmentKey).values()]
    .flatMap((alike) => alike.find((drill) => drill.exerciseImg || drill.image) ?? alike.slice(0, 1))
    .sort((first, second) => orderOf(first) - orderOf(second) || byName(first, second))
    .slice(0, maxPreviewDrills)
}

/** The groups in which an exercise of that name could be a variant, best first. */
export function searchExerciseGroups(search: ExerciseGroupSearch): ExerciseGroupMatch[] {
  const { categoryIds, drillLanguage, getGroupById } = search
  const query = search.query.trim()
  if (!query) return []
  // A score of 0 is still a match, hence the test for zero or more. Drills with a blank base label
  // are dropped even when they match.
  const hits = search.drills
    .filter(({ categoryId, groupId }) => categoryIds.includes(categoryId) && isPositiveSafeInteger(groupId))
    .map((drill) => ({ drill, score: groupSearchScore(drill, query, drillLanguage) }))
    .filter(({ drill, score }) => score >= 0 && drillBaseLabel(drill, drillLanguage).trim())

  // Sorting and cutting to ten come before the previews, so that work is not spent on groups
  // nobody sees. The members and the group record travel along until then and are left out of the
  // result.
  return [...groupBy(hits, ({ drill }) => drill.groupId)]
    .map(([groupId, members]) => {
      // The strict comparison keeps the earlier drill on a tie: with scores 3, 5 and 5 the second
      // one leads. Starting without an initial value works because a group exists only through a
      // hit.
      const best = members.reduce((leader, hit) => (hit.score > leader.score ? hit : leader))
      const group = getGroupById(groupId)
      return { ...best, members, group, label: groupResultLabel(best.drill, group, drillLanguage) }
    })
    .sort((first, second) => second.score - first.score || compareLocaleText(first.label, second.label, drillLanguage))
    .slice(0, maxResults)
    .map(({ members, group, ...match }) => ({
      ...match,
      previewDrills: groupPreviewDrills(
        members.map(({ drill }) => drill),
        drillLanguage,
      ),
      exerciseCount: members.length,
      description: guideGroupDescription(group, drillLanguage),
    }))
}
