/*
 * Builds the guide's basic list: each drill group that still has a visible drill, with its label,
 * description and sorted drills. Hidden drills are removed first, the rest are grouped by group
 * id, and only groups found in that result become entries. Names and sorting follow the drill
 * language. The function holds no state of its own and makes new entries on each call.
 */
import { groupBy } from '@/domain/basics/lists'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import { guideGroupDescription } from '@/domain/naming/drill-descriptions'
import { drillGroupLabel } from '@/domain/naming/drill-labels'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { drillGroupImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** One drill group with the drills that the lifter has not archived. */
export interface GuideGroupEntry {
  group: DrillGroupRecord
  /**
   * Never blank as long as the group's own label isn't, since that one steps in for a blank
   * translation.
   */
  label: string
  description: string
  /**
   * Null for a group without a super category.
   */
  superCategoryId: number | null
  /**
   * Not empty when built here, but filters make copies of the entry with fewer drills.
   */
  drills: DrillRecord[]
}

/** What decides the words and pictures of the guide. */
export interface GuideLook {
  /**
   * Used for the guide's own wording, such as muscle and movement labels; drill, group and
   * equipment names use drillLanguage.
   */
  language: AppLocale
  drillLanguage: AppLocale
  bodyVariant: BodyVariant | null | undefined
}

/**
 * Picks between the group's two pictures by body variant before making the address; null means
 * that there is no picture to show.
 */
export function guideGroupImageUrl(group: DrillGroupRecord, bodyVariant: GuideLook['bodyVariant']): string | null {
  return drillGroupImageUrl(pickBodyVariantValue(group.image, group.imageFemale, bodyVariant))
}

/**
 * Looks up each name once instead of in every comparison. The first map makes a new array, so the
 * list passed in keeps its order.
 */
function sortedByName(drills: readonly DrillRecord[], drillLanguage: AppLocale): DrillRecord[] {
  return drills
    .map((drill) => ({ drill, name: drillDisplayName(drill, drillLanguage) }))
    .sort((a, b) => compareLocaleText(a.name, b.name, drillLanguage))
    .map(({ drill }) => drill)
}

/** The material of the guide and the finder, sorted by label. Reads the stores: keep it in a `computed`. */
export function guideGroupEntries(): GuideGroupEntry[] {
  // The stores are read inside the function on purpose: a surrounding computed then tracks these
  // values and runs again when they change. Destructured once outside, they would stay as they
  // were.
  const { drills, drillGroups } = useCatalogStore()
  const { drillLanguage } = useLanguageStore()
  const log = useTrainingLogStore()
  // Hidden drills go before the grouping, so a group whose drills are all hidden gets no key and
  // drops out below.
  const drillsByGroup = groupBy(
    drills.filter((drill) => !log.isDrillHidden(drill.id)),
    (drill) => drill.groupId,
  )

  // The filter returns a new array, so the final sort doesn't reorder the store's groups. A
  // translated label of only spaces is trimmed to nothing and replaced by the group's own label,
  // which then also decides its place in the order.
  return drillGroups
    .filter((group) => drillsByGroup.has(group.id))
    .map((group) => ({
      group,
      label: drillGroupLabel(group, drillLanguage).trim() || group.label,
      description: guideGroupDescription(group, drillLanguage),
      superCategoryId: group.superCategoryId,
      drills: sortedByName(drillsByGroup.get(group.id) ?? [], drillLanguage),
    }))
    .sort((a, b) => compareLocaleText(a.label, b.label, drillLanguage))
}
