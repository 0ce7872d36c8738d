/*
 * Gives each guide view its translated title and builds the breadcrumb trail that leads to it.
 * Titles and crumbs use separate key tables, because two facets are worded differently in the
 * trail.
 */
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'
import type { FilterOption } from '../../selector/selector-types'
import type { GuidePlace, GuideView } from './guide-query'

export type GuideTarget = Pick<GuidePlace, 'view' | 'filter'>

export interface GuideCrumb {
  label: string
  /** Null for the current page. */
  target: GuideTarget | null
}

const titleKeys: Record<GuideView, MessageKey> = {
  root: 'drill.exerciseGuideTitle',
  strength: 'drill.selectorTabStrength',
  conditioning: 'drill.selectorTabCardio',
  search: 'drill.searchLabel',
  movement: 'drill.guideMovements',
  muscle: 'drill.muscleGroupsHeading',
  equipment: 'drill.exerciseGuideFilterFacetEquipment',
  bodyPosition: 'drill.guideBodyPosition',
}

/**
 * The spread has to come first: the entries after it override the titles for movement and muscle.
 */
const crumbKeys: Record<GuideView, MessageKey> = {
  ...titleKeys,
  movement: 'drill.guideMovement',
  muscle: 'drill.guideMuscleGroup',
}

export function guideViewTitle(view: GuideView): string {
  return translate(titleKeys[view])
}

/**
 * The trail grows with the place: none at the root, two crumbs for 'muscle' alone, three once an
 * option is chosen. With option '12' the middle crumb clears the filter and the last one carries
 * '12'.
 */
export function guideBreadcrumbs(view: GuideView, chosen: FilterOption | undefined): GuideCrumb[] {
  if (view === 'root') return []
  const root: GuideCrumb = { label: guideViewTitle('root'), target: { view: 'root', filter: null } }
  const label = translate(crumbKeys[view])
  if (!chosen) return [root, { label, target: null }]
  return [root, { label, target: { view, filter: null } }, { label: chosen.label, target: { view, filter: chosen.id } }]
}
