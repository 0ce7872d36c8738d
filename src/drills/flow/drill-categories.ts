import { distinct, distinctBy } from '@/domain/basics/lists'
import type { CatalogMetadataLocales } from '@/domain/catalog/catalog-payload'
import { isStrengthCategory } from '@/domain/catalog/drill-categories'
import type { CategoryMuscleGroup, DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import type { UnitId } from '@/domain/units/tracking-types'
import type { Translate } from '@/locales/message-types'

/** A category that was made up from the drills has only `id` and `desc`. */
export interface DrillCategory {
  id: number
  /** The Norwegian name. */
  desc: string
  descEn?: string
  sort?: number
  /** The default tracking type. */
  unitId?: UnitId
  superCategoryId?: number | null
  muscleGroups?: CategoryMuscleGroup[]
}

const last = Number.MAX_SAFE_INTEGER

function bySortThenId(first: DrillCategory, second: DrillCategory): number {
  return (first.sort ?? last) - (second.sort ?? last) || first.id - second.id
}

/** The catalogue has no list of categories: the first group of each describes it. */
export function buildDrillCategories(
  drillGroups: readonly DrillGroupRecord[],
  metadataLocales: CatalogMetadataLocales | null | undefined,
): DrillCategory[] {
  return distinctBy(drillGroups, ({ categoryId }) => categoryId)
    .filter(({ categoryId }) => categoryId > 0)
    .map(({ categoryId: id, categorySort, categoryUnitId, superCategoryId, categoryMuscleGroups }) => ({
      id,
      desc: metadataLocaleLabel(metadataLocales, 'categories', id, 'no') ?? `Kategori ${id}`,
      descEn: metadataLocaleLabel(metadataLocales, 'categories', id, 'en') ?? `Category ${id}`,
      sort: categorySort ?? undefined,
      unitId: categoryUnitId ?? undefined,
      superCategoryId,
      muscleGroups: categoryMuscleGroups,
    }))
    .sort(bySortThenId)
}

/** For a catalogue whose groups name no category. */
export function buildFallbackCategories(drills: readonly DrillRecord[], t: Translate): DrillCategory[] {
  return distinct(drills.map(({ categoryId }) => categoryId))
    .filter(Boolean)
    .map((id) => ({ id, desc: t('drill.categoryFallback', { id }) }))
    .sort(bySortThenId)
}

export function orderSelectorCategories(categories: readonly DrillCategory[]): DrillCategory[] {
  const rankOf = ({ id }: DrillCategory) => (isStrengthCategory(id) ? id : last)
  return [...categories].sort((first, second) => rankOf(first) - rankOf(second) || bySortThenId(first, second))
}
