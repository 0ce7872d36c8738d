/*
 * Decides which muscle groups a user sees, in what order, and which count for suggestions. The
 * predicates accept partial or absent groups and treat missing facts as permission, so just an
 * explicit false or an excluding role hides a muscle. The list and lookup functions build on the
 * raw catalogue records and skip blank keys or ids instead of throwing.
 */
import { toAscendingIds } from '../basics/id-lists'
import { isFiniteNumber, listOrEmpty, positiveWholeOrNull, textOrNull } from '../basics/unknown-values'
import type { MuscleGroupRecord, StimulusAreaRole } from '../catalog/muscle-group-record'

type MuscleVisibility = Partial<
  Pick<MuscleGroupRecord, 'scoringEnabled' | 'visibleInMainFeedback' | 'stimulusAreaRole'>
>

const areaRanks: Readonly<Record<StimulusAreaRole, number>> = {
  primary_area: 3,
  secondary_area: 2,
  special: 1,
  hidden: 0,
}
/**
 * The cap is applied after sorting, so a longer list keeps its lowest ids.
 */
const maxListedMuscleGroups = 50

export function isMuscleGroupVisible(group: MuscleVisibility | null | undefined, allowSpecial = false): boolean {
  // Tested first, so `allowSpecial` cannot bring back a hidden group or one whose flag is false.
  if (group?.visibleInMainFeedback === false || group?.stimulusAreaRole === 'hidden') return false
  return group?.stimulusAreaRole !== 'special' || allowSpecial
}

/** Whether a muscle counts when a workout is suggested: scored, visible and not special. */
export function isMainFeedbackMuscle(group: MuscleVisibility | null | undefined): boolean {
  // A missing `scoringEnabled` counts as scored; only false excludes.
  return group?.scoringEnabled !== false && isMuscleGroupVisible(group)
}

export function stimulusAreaRank(group: MuscleVisibility | null | undefined): number {
  // An absent group or role ranks as a secondary area, 2.
  return areaRanks[group?.stimulusAreaRole ?? 'secondary_area']
}

function displayPosition({ id, sortOrder }: MuscleGroupRecord): number {
  // A missing order becomes 0 and sorts early, whereas NaN falls back to the id. NaN must not
  // reach the sort, where it would make the comparison meaningless.
  const position = sortOrder ?? 0
  return isFiniteNumber(position) ? position : id
}

/** The groups to show, in the catalogue's order; special ones only when their key is named. */
export function listVisibleMuscleGroups(
  groups: readonly MuscleGroupRecord[],
  specialMuscleKeys: ReadonlySet<string> = new Set(),
): MuscleGroupRecord[] {
  // `filter` returns a new array, so the in-place sort leaves the caller's list alone. Equal
  // positions are settled by id.
  return groups
    .filter((group) => {
      const key = textOrNull(group.muscleKey)
      return key !== null && isMuscleGroupVisible(group, specialMuscleKeys.has(key))
    })
    .sort((first, second) => displayPosition(first) - displayPosition(second) || first.id - second.id)
}

/** The display group ("upper_body", "core", …) of each muscle key. */
export function muscleDisplayGroupMap(groups: readonly MuscleGroupRecord[]): Map<string, string> {
  // A group lacking either key gets no entry; if a muscle key occurs twice, the later group wins.
  const displayGroups = new Map<string, string>()
  for (const group of groups) {
    const key = textOrNull(group.muscleKey)
    const displayGroup = textOrNull(group.displayGroupKey)
    if (key && displayGroup) displayGroups.set(key, displayGroup)
  }
  return displayGroups
}

export function muscleKeyById(groups: readonly MuscleGroupRecord[], id: number | null | undefined): string | null {
  // An unusable id becomes null, which matches no numeric group id, so the result is null.
  const wantedId = positiveWholeOrNull(id)
  return textOrNull(groups.find((group) => group.id === wantedId)?.muscleKey)
}

/** The distinct positive whole numbers of a list, ascending, at most 50. */
export function normalizeMuscleGroupIdList(value: unknown): number[] {
  return toAscendingIds(listOrEmpty(value)).slice(0, maxListedMuscleGroups)
}
