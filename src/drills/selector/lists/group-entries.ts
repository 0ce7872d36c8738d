import { groupBy, isPresent } from '@/domain/basics/lists'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { exerciseAlphaThumbnailUrl } from '@/services/catalog/exercise-media'
import { drillGroupImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import type { GroupEntry, ListedDrill } from '../selector-types'
import { inEquipmentOrder, topPriorityDrill } from './drill-orders'
import { drillsOf } from './listed-drills'

export interface GroupEntryContext {
  favoriteIds: ReadonlySet<number>
  drillLanguage: AppLocale
}

function entryOf(
  groupId: number,
  items: ListedDrill[],
  { favoriteIds }: GroupEntryContext,
  countsAvailable: boolean,
): GroupEntry | null {
  const top = topPriorityDrill(items)
  return (
    top.groupHead && {
      ...top.groupHead,
      groupId,
      representative: top.drill,
      drills: drillsOf(inEquipmentOrder(items)),
      favoriteCount: items.filter(({ id }) => favoriteIds.has(id)).length,
      availableDrillCount: countsAvailable ? items.filter((item) => item.isAvailable).length : 0,
    }
  )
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
  const entries = [...groupBy(items, ({ drill }) => drill.groupId)]
    .map(([groupId, members]) => entryOf(groupId, members, context, requiresAvailability))
    .filter(isPresent)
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
