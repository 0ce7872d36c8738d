import { groupBy } from '@/domain/basics/lists'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import { drillGroupLabel } from '@/domain/naming/drill-labels'
import { upperFirst } from '@/domain/naming/letter-case'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { exerciseAlphaThumbnailUrl } from '@/services/catalog/exercise-media'
import { drillGroupImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import type { GroupEntry, ListedDrill } from '../selector-types'
import { inEquipmentOrder, topPriorityDrill } from './drill-orders'
import { drillsOf } from './listed-drills'

export interface GroupEntryContext {
  groupOf: (groupId: number) => DrillGroupRecord | null
  favoriteIds: ReadonlySet<number>
  language: AppLocale
  drillLanguage: AppLocale
}

function entryOf(
  group: DrillGroupRecord,
  items: ListedDrill[],
  context: GroupEntryContext,
  countsAvailable: boolean,
): GroupEntry {
  const top = topPriorityDrill(items)
  const patternLabel = top.tab === 'cardio' ? '' : movementPatternLabel(top.pattern, context.language)
  return {
    groupId: group.id,
    label: drillGroupLabel(group, context.drillLanguage),
    englishName: upperFirst(patternLabel, context.language) || null,
    representative: top.drill,
    drills: drillsOf(inEquipmentOrder(items)),
    favoriteCount: items.filter(({ id }) => context.favoriteIds.has(id)).length,
    availableDrillCount: countsAvailable ? items.filter((item) => item.isAvailable).length : 0,
  }
}

/**
 * One entry for each known group, by label. Where availability is required the pools have already dropped
 * the drills that are neither available nor ticked, so no group is left with only such drills.
 */
export function buildGroupEntries(
  items: readonly ListedDrill[],
  context: GroupEntryContext,
  requiresAvailability: boolean,
): GroupEntry[] {
  const entries = [...groupBy(items, ({ drill }) => drill.groupId)].flatMap(([groupId, members]) => {
    const group = context.groupOf(groupId)
    return group ? [entryOf(group, members, context, requiresAvailability)] : []
  })
  return entries.sort(
    (a, b) =>
      compareLocaleText(a.label, b.label, context.drillLanguage) || b.availableDrillCount - a.availableDrillCount,
  )
}

/** The groups of the search results, the one with the best match first. */
export function buildSearchGroups(
  results: readonly ListedDrill[],
  scores: ReadonlyMap<number, number>,
  context: GroupEntryContext,
): GroupEntry[] {
  const bestScore = (entry: GroupEntry) => Math.max(...entry.drills.map(({ id }) => scores.get(id) ?? -1))
  return buildGroupEntries(results, context, false).sort((a, b) => bestScore(b) - bestScore(a))
}

export function groupEntryImageUrl(
  entry: GroupEntry,
  group: DrillGroupRecord | null,
  bodyVariant?: BodyVariant | null,
): string | null {
  const ownImage = drillGroupImageUrl(pickBodyVariantValue(group?.image, group?.imageFemale, bodyVariant))
  if (ownImage || !entry.representative.exerciseImg) return ownImage
  try {
    return exerciseAlphaThumbnailUrl(entry.representative.exerciseImg) || null
  } catch {
    // The catalogue can be newer than the pictures that this build carries.
    return null
  }
}
