import type { LocationQuery } from 'vue-router'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { firstQueryValue, parseQueryChoice } from '@/services/route-context/query-values'
import { parseExerciseGuideGroupId } from '@/services/route-context/training-route-context'
import { guideBodyPositionFilters } from '../broad-body-positions'

const guideFacets = ['movement', 'muscle', 'equipment', 'bodyPosition'] as const
const guideViews = ['root', 'strength', 'conditioning', 'search', ...guideFacets] as const

export type GuideFacet = (typeof guideFacets)[number]
export type GuideView = (typeof guideViews)[number]

/** Where in the guide the lifter is. All of it lies in the route's query. */
export interface GuidePlace {
  view: GuideView
  /** The chosen option of a facet view. */
  filter: string | null
  search: string
  groupId: number | null
}

export function isGuideFacet(view: GuideView): view is GuideFacet {
  return guideFacets.some((facet) => facet === view)
}

function filterOf(view: GuideView, text: string | null): string | null {
  switch (view) {
    case 'muscle':
      return positiveWholeOrNull(text)?.toString() ?? null
    case 'movement':
      return isMovementPattern(text) ? text : null
    case 'equipment':
      return text || null
    case 'bodyPosition':
      return guideBodyPositionFilters.some(({ id }) => id === text) ? text : null
    default:
      return null
  }
}

export function parseGuidePlace(query: LocationQuery): GuidePlace {
  const view = parseQueryChoice(guideViews, query.guideView) ?? 'root'
  return {
    view,
    filter: filterOf(view, firstQueryValue(query.guideFilter)),
    search: firstQueryValue(query.guideSearch) ?? '',
    groupId: parseExerciseGuideGroupId(query.exerciseGuideGroup),
  }
}

/** The name under which a list or group keeps its scroll position. */
export function guideScrollKey({ view, filter, groupId }: GuidePlace): string {
  return `guide:${view}:${filter ?? ''}:${groupId ?? ''}`
}

/** The page that the guide was opened from, when it is one to go back to. */
export function guideOriginPath(query: LocationQuery): string | null {
  const path = firstQueryValue(query.exerciseGuideFrom) ?? ''
  const isTraining = path === '/training' || path.startsWith('/training/')
  return isTraining && !path.startsWith('/training/exercise-guide') ? path : null
}
