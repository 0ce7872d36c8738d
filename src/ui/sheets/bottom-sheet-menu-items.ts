import type { FeatureIconKind } from '../icons/feature-icon-kinds'
import type { IconKind, ProductIconKind } from '../icons/icon-kinds'

export interface BottomSheetMenuItem {
  id: string
  label: string
  description?: string
  /** The row shows the first that is set of `productIcon`, `featureIcon`, `tovrikIcon` and `icon`. */
  productIcon?: ProductIconKind
  productIconSlashed?: boolean
  featureIcon?: FeatureIconKind
  tovrikIcon?: IconKind
  icon?: IconKind
  tone?: 'default' | 'danger'
  disabled?: boolean
  /** In a plain list of items, sets this row and those after it apart. */
  startsGroup?: boolean
  /** A flag makes the row an option with a tick; without it the row is a plain action. */
  selected?: boolean
  meta?: string | number | null
  badge?: string | number | null
  count?: number | null
}

/** Missing entries are skipped, so that a list can be written with conditions in it. */
export type BottomSheetMenuEntries = readonly (BottomSheetMenuItem | null | undefined | false)[]

export interface BottomSheetMenuSection {
  id: string
  label?: string
  items: BottomSheetMenuEntries
}

export function presentMenuItems(entries: BottomSheetMenuEntries): BottomSheetMenuItem[] {
  return entries.flatMap((entry) => entry || [])
}

function groupsOf(entries: BottomSheetMenuEntries): BottomSheetMenuSection[] {
  const groups: { id: string; items: BottomSheetMenuItem[] }[] = [{ id: 'menu', items: [] }]
  for (const item of presentMenuItems(entries)) {
    if (item.startsGroup) groups.push({ id: item.id, items: [] })
    groups.at(-1)?.items.push(item)
  }
  return groups
}

export function visibleMenuSections(sections: readonly BottomSheetMenuSection[], items: BottomSheetMenuEntries) {
  const given: readonly BottomSheetMenuSection[] = sections.length > 0 ? sections : groupsOf(items)
  return given
    .map((section) => ({ ...section, items: presentMenuItems(section.items) }))
    .filter((section) => section.items.length > 0)
}

/** A count of 0 says nothing, except that no training location has been set up yet. */
export function menuTrailingText({ id, meta, badge, count }: BottomSheetMenuItem): string {
  const shownCount = (count ?? 0) > 0 || id === 'equipment' ? count : null
  return String(meta ?? badge ?? shownCount ?? '')
}
