import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillBrowseTab } from '@/services/drill-selector/stored-browse-state'

/** A drill with everything that the lists sort and filter by, worked out once. */
export interface ListedDrill {
  id: number
  drill: DrillRecord
  /** Null for a category that the selector never lists. */
  tab: DrillBrowseTab | null
  /** The effective movement pattern. */
  pattern: string | null
  /** The filter options that the drill matches. */
  optionIds: Readonly<Record<FacetId, readonly string[]>>
  equipmentKey: string | null
  /** The largest safe integer when the equipment has no sort order. */
  equipmentOrder: number
  /** Can be done at the current location. */
  isAvailable: boolean
  /** The place among all drills in listing order; no two are equal. */
  rank: number
  priority: number
  /** How its group is listed while this drill stands for it; null for an unknown group. */
  groupHead: GroupHead | null
}

export interface SectionHead {
  id: string
  label: string
  /** The place among the sections. */
  rank: number
}

export interface GroupHead {
  label: string
  /** The second line: the movement pattern. */
  englishName: string | null
  section: SectionHead
}

/** One drill group in a list. */
export interface GroupEntry extends GroupHead {
  groupId: number
  representative: DrillRecord
  drills: DrillRecord[]
  favoriteCount: number
  availableDrillCount: number
}

/** Shown as rows when it has `drills`, else as group cards. */
export interface ListSection {
  id: string
  label: string
  groups?: GroupEntry[]
  drills?: DrillRecord[]
}

export type FacetId = 'muscle' | 'equipment' | 'movement'

/** The chosen option ids of each facet, in the order they were chosen. */
export type SelectorFilters = Readonly<Record<FacetId, readonly string[]>>

export interface FilterOption {
  id: string
  label: string
  imageUrl: string | null
  sectionKey?: string
  sectionLabel?: string
  sectionSortOrder?: number
  sortOrder?: number
}

export type FilterOptions = Readonly<Record<FacetId, readonly FilterOption[]>>

export interface FacetOption extends FilterOption {
  count: number
}

export interface Facet {
  id: FacetId
  label: string
  options: readonly FacetOption[]
  selectedIds: readonly string[]
}

export type SlotMode = 'matching' | 'all'
