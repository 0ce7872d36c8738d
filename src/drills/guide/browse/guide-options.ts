/*
 * Builds the list of choices for each guide facet, with label, picture and group count. A table
 * picks the builder for the facet, the builder makes and orders its options, and guideOptions then
 * attaches the counts by option id. The muscle and body position lists are fixed by the catalogue
 * and a constant table, while equipment and movement lists come from the drills in the entries.
 */
import { distinct } from '@/domain/basics/lists'
import { isStrengthCategory } from '@/domain/catalog/drill-categories'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { isMovementPattern, type MovementPattern } from '@/domain/naming/movement-patterns'
import { bodyVariantSex } from '@/domain/profile/body-variant-sex'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { equipmentImageUrl, movementPatternImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import {
  equipmentSortOrder,
  selectorNodeKeyOf,
  selectorRootKeyOf,
} from '@/services/catalog/presentation/equipment-metadata'
import { selectorNodeLabel, selectorNodeSortOrder } from '@/services/catalog/presentation/equipment-selector-tree'
import { muscleFilterIconUrl } from '@/services/catalog/presentation/muscle-filter-pictures'
import { translate } from '@/services/i18n/translate'
import type { FacetOption, FilterOption } from '../../selector/selector-types'
import { guideBodyPositionFilters } from '../broad-body-positions'
import { guideEquipmentLabel } from '../drill-equipment-caption'
import { type GuideGroupEntry, type GuideLook, guideGroupImageUrl } from '../guide-groups'
import { facetValuesOf } from './guide-filter'
import type { GuideFacet } from './guide-query'

type Entries = readonly GuideGroupEntry[]

/**
 * Puts options without a known sort order at the end. It is finite, so two such options differ by
 * 0 and the next comparison decides between them.
 */
const last = Number.MAX_SAFE_INTEGER

/** The drill group whose picture stands for a pattern. */
const movementPatternGroupIds: Partial<Record<MovementPattern, number>> = {
  hinge: 20000000014,
  squat: 20000000012,
  horizontal_push: 20000000078,
  vertical_push: 20000000020,
  horizontal_pull: 20000000017,
  vertical_pull: 20000000043,
  isolation: 20000000034,
  carry: 20000000041,
  throw: 12379437740,
  explosive_full_body: 20000000053,
}

/**
 * Takes the muscles from the catalogue, not from the entries, so one without drills is listed too.
 * The id is text because counts and route filters use text. The map makes a new array, so the sort
 * leaves the store's order alone.
 */
function guideMuscleOptions(_: Entries, { language, bodyVariant }: GuideLook): FilterOption[] {
  return useCatalogStore()
    .muscleGroups.map((muscle) => ({
      id: String(muscle.id),
      label: muscleGroupLabel(muscle, language, muscle.label),
      imageUrl: muscleFilterIconUrl(muscle.muscleKey, bodyVariantSex(bodyVariant) ?? 'male'),
    }))
    .sort((a, b) => compareLocaleText(a.label, b.label, language))
}

/**
 * Sorts by section, then by place within the section, then by label. An option at place 5 in
 * section 1 comes before one at place 1 in section 2.
 */
function guideEquipmentOptions(entries: Entries, { drillLanguage, bodyVariant }: GuideLook): FilterOption[] {
  // Facet views only show groups that hold a strength drill, so equipment used by conditioning
  // drills alone gets no option.
  const strengthDrills = entries.flatMap(({ drills }) => drills).filter((drill) => isStrengthCategory(drill.categoryId))
  return distinct(strengthDrills.flatMap(facetValuesOf.equipment))
    .map((key) => {
      // Equipment without a root in the selector tree joins this section, which then supplies its
      // heading and section order as for any other.
      const sectionKey = selectorRootKeyOf(key) ?? 'other_equipment'
      return {
        id: key,
        label: guideEquipmentLabel(key, drillLanguage),
        imageUrl: equipmentImageUrl(key, bodyVariant),
        sectionKey,
        sectionLabel: selectorNodeLabel(sectionKey, drillLanguage),
        sectionSortOrder: selectorNodeSortOrder(sectionKey) ?? last,
        sortOrder: selectorNodeSortOrder(selectorNodeKeyOf(key)) ?? equipmentSortOrder(key) ?? last,
      }
    })
    .sort(
      (a, b) =>
        a.sectionSortOrder - b.sectionSortOrder ||
        a.sortOrder - b.sortOrder ||
        compareLocaleText(a.label, b.label, drillLanguage),
    )
}

/**
 * Lists only patterns that some drill has. Duplicates go first, then values that are not known
 * patterns.
 */
function guideMovementOptions(entries: Entries, { language, bodyVariant }: GuideLook): FilterOption[] {
  return distinct(entries.flatMap(({ drills }) => drills.map((drill) => drill.movementPattern)))
    .filter(isMovementPattern)
    .map((pattern) => {
      // The table is partial, so the id can be undefined. When there is no group, or the group has
      // no picture, the pattern's own picture is used instead.
      const group = useCatalogStore().getDrillGroupById(movementPatternGroupIds[pattern])
      return {
        id: pattern,
        label: movementPatternLabel(pattern, language),
        imageUrl: (group && guideGroupImageUrl(group, bodyVariant)) ?? movementPatternImageUrl(pattern),
      }
    })
    .sort((a, b) => compareLocaleText(a.label, b.label, language))
}

/**
 * Not sorted: the order of the filter table is kept.
 */
function guideBodyPositionOptions(): FilterOption[] {
  return guideBodyPositionFilters.map(({ id, textKey, imageUrl }) => ({ id, label: translate(textKey), imageUrl }))
}

/**
 * Gives all builders one signature, so those that need no entries or look can ignore them. The
 * Record type makes a facet without a builder a type error.
 */
const optionBuilders: Record<GuideFacet, (entries: Entries, look: GuideLook) => FilterOption[]> = {
  muscle: guideMuscleOptions,
  equipment: guideEquipmentOptions,
  movement: guideMovementOptions,
  bodyPosition: guideBodyPositionOptions,
}

/** Every option of a facet, also those that would show nothing. */
export function guideOptions(
  facet: GuideFacet,
  entries: Entries,
  counts: ReadonlyMap<string, number>,
  look: GuideLook,
): FacetOption[] {
  // Ids must be spelled exactly as facetValuesOf gives them, since a mismatch would silently show
  // as 0. A missing count means that no group has the option.
  return optionBuilders[facet](entries, look).map((option) => ({ ...option, count: counts.get(option.id) ?? 0 }))
}
