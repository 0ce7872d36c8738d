/*
 * Arranges the drill list by muscle. `topMuscleSectionIds` counts which muscles the session's
 * drills train most and gives their section ids, a form that `buildBrowseSections` takes as its
 * preferred order. That function gathers the entries under their sections and then sorts the
 * sections, not the groups inside them.
 */
import { addCount } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { dominantMuscleGroupId } from '@/domain/drill-matching/browse-section'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import type { GroupEntry, ListSection, SectionHead } from '../selector-types'
import { muscleFilterKey, muscleRank } from './muscle-order'

/**
 * At most this many muscles are given; a session with fewer gives fewer.
 */
const topMuscleLimit = 6

/**
 * A group without a label is shown by its number, so id 7 becomes `MG 7`.
 */
export function muscleLabelOf(id: number, language: AppLocale): string {
  return muscleGroupLabel({ id }, language, `MG ${id}`)
}

/** The sections of the muscles that a session's drills mostly train. */
export function topMuscleSectionIds(sessionDrills: readonly DrillRecord[]): string[] {
  // Each drill counts once, for its dominant muscle, and a drill without one is left out.
  const counts = new Map<number, number>()
  for (const drill of sessionDrills) {
    const muscleGroupId = dominantMuscleGroupId(drill)
    if (muscleGroupId !== null) addCount(counts, muscleGroupId)
  }
  // Highest count first, with `muscleRank` deciding between equal counts. The cut comes after the
  // sort, or it would keep the muscles met first.
  return [...counts]
    .sort(([a, countA], [b, countB]) => countB - countA || muscleRank(a) - muscleRank(b))
    .slice(0, topMuscleLimit)
    .map(([id]) => muscleFilterKey(id))
}

/** Strength groups by muscle, the preferred sections first. The groups keep their order. */
export function buildBrowseSections(
  entries: readonly GroupEntry[],
  preferredIds: readonly string[],
  language: AppLocale,
): ListSection[] {
  const sections = new Map<string, SectionHead & { groups: GroupEntry[] }>()
  for (const entry of entries) {
    // The head is copied into a new object with its own `groups`, so the entry's section is not
    // changed. The first entry of a section supplies its label and rank.
    const section = sections.get(entry.section.id) ?? { ...entry.section, groups: [] }
    section.groups.push(entry)
    sections.set(section.id, section)
  }
  // A section that isn't preferred gets the length of the list, one more than the last index. With
  // two preferred ids these get 0 and 1 and the others 2, so those come after and are ordered by
  // rank, then by label.
  const preference = ({ id }: SectionHead) =>
    preferredIds.includes(id) ? preferredIds.indexOf(id) : preferredIds.length
  return [...sections.values()].sort(
    (a, b) => preference(a) - preference(b) || a.rank - b.rank || compareLocaleText(a.label, b.label, language),
  )
}
