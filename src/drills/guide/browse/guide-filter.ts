/*
 * Decides which drill groups a guide view shows and how many groups stand behind each option of a
 * facet. An entry first has to belong in the view, then loses the drills that fail the chosen
 * filter, and is dropped if none are left or the search doesn't match. Counting runs the same
 * steps with no filter chosen, and both sides read a drill's options from one table, so they agree
 * on what an option means.
 */
import { addCount, distinct, isPresent } from '@/domain/basics/lists'
import { isConditioningCategory, isStrengthCategory } from '@/domain/catalog/drill-categories'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { guideBodyPositionFilters } from '../broad-body-positions'
import type { GuideGroupEntry } from '../guide-groups'
import { type GuideFacet, type GuidePlace, type GuideView, isGuideFacet } from './guide-query'

type Narrowing = Pick<GuidePlace, 'view' | 'filter'>

/** For each facet, the options that a drill falls under. */
export const facetValuesOf: Record<GuideFacet, (drill: DrillRecord) => string[]> = {
  muscle: (drill) => drill.muscleGroups.map(({ muscleGroupId }) => String(muscleGroupId)),
  // A pattern that fails the guard leaves an empty list, so such a drill passes no movement filter
  // and adds to no count.
  movement: (drill) => [drill.movementPattern].filter(isMovementPattern),
  equipment: (drill) => [primaryEquipmentKey(drill)].filter(isPresent),
  bodyPosition: (drill) =>
    guideBodyPositionFilters.filter(({ covers }) => drill.finderBodyPositions?.some(covers)).map(({ id }) => id),
}

/**
 * Without a filter, or outside the facet views, every drill passes. Options are compared as text,
 * which is why muscle ids are turned into strings above: filter '12' matches id 12.
 */
function drillPassesGuideFilter(drill: DrillRecord, { view, filter }: Narrowing): boolean {
  return filter === null || !isGuideFacet(view) || facetValuesOf[view](drill).includes(filter)
}

/**
 * One drill of the right kind is enough, and the others stay in the entry. A group with a strength
 * and a conditioning drill appears in both views with both drills. Facet views take the strength
 * test.
 */
function belongsInView({ drills }: GuideGroupEntry, view: GuideView): boolean {
  if (view === 'root' || view === 'search') return true
  const isOfKind = view === 'conditioning' ? isConditioningCategory : isStrengthCategory
  return drills.some((drill) => isOfKind(drill.categoryId))
}

/** The entries that a view shows, each with only the drills that pass its filter. */
export function filterGuideGroups(
  entries: readonly GuideGroupEntry[],
  narrowing: Narrowing,
  matchesSearch: (entry: GuideGroupEntry) => boolean,
): GuideGroupEntry[] {
  // The spread makes new entries, so the shared ones keep all their drills. The search runs last
  // and therefore sees only the drills that passed the filter.
  return entries
    .filter((entry) => belongsInView(entry, narrowing.view))
    .map((entry) => ({ ...entry, drills: entry.drills.filter((drill) => drillPassesGuideFilter(drill, narrowing)) }))
    .filter((entry) => entry.drills.length > 0 && matchesSearch(entry))
}

/** How many groups each option of a facet would show. */
export function countGroupsByFacet(
  entries: readonly GuideGroupEntry[],
  facet: GuideFacet,
  matchesSearch: (entry: GuideGroupEntry) => boolean,
): Map<string, number> {
  const counts = new Map<string, number>()
  // The null filter keeps the counts independent of the option chosen now. Values are made
  // distinct per group, so two drills for muscle 3 in one group add 1, not 2.
  for (const { drills } of filterGuideGroups(entries, { view: facet, filter: null }, matchesSearch)) {
    for (const value of distinct(drills.flatMap(facetValuesOf[facet]))) addCount(counts, value)
  }
  return counts
}
