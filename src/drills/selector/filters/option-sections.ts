import { groupBy } from '@/domain/basics/lists'
import type { FacetOption } from '../selector-types'

export interface OptionSection {
  key: string
  /** Empty for a section without a heading. */
  label: string
  sortOrder: number
  options: FacetOption[]
}

/** A section takes its label and place from its first option. Ties keep their order. */
export function sectionFacetOptions(options: readonly FacetOption[]): OptionSection[] {
  const sections = [...groupBy(options, (option) => option.sectionKey ?? 'all')].map(([key, members]) => ({
    key,
    label: members[0]?.sectionLabel ?? '',
    sortOrder: members[0]?.sectionSortOrder ?? 0,
    options: members.toSorted((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0)),
  }))
  return sections.sort((a, b) => a.sortOrder - b.sortOrder)
}
