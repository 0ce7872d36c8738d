/*
 * Sorts muscles by recovery for a readiness workout and for the card that names the resting ones.
 * candidateMuscles decides which muscles count and gives each a status, score and area rank; both
 * exports take the fresh ones from restingMuscles. Injuries arrive as group ids and are turned
 * into keys to be compared with those muscles, and readinessMuscleIds turns keys back into ids at
 * the end.
 */
import { compareText, distinct, isPresent } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { listVisibleMuscleGroups, muscleKeyById, stimulusAreaRank } from '@/domain/muscles/muscle-visibility'
import type { RecoveryStatus, RecoverySummary } from '@/domain/muscles/recovery'

export interface MuscleReadinessInput {
  summary: RecoverySummary | null | undefined
  groups: readonly MuscleGroupRecord[]
  injuredGroupIds: ReadonlySet<number>
}

export interface ReadinessMuscleIds {
  targetedIds: number[]
  excludedIds: number[]
}

interface MuscleState {
  key: string
  status: RecoveryStatus
  score: number
  areaRank: number
}

/**
 * Fills the gaps of the summary: a muscle without an entry becomes not_trained with score 0, which
 * makes it one to aim at unless it is injured.
 */
function stateOf(key: string, { summary, groups }: MuscleReadinessInput): MuscleState {
  const entry = summary?.muscles[key]
  const areaRank = stimulusAreaRank(groups.find(({ muscleKey }) => muscleKey?.trim() === key))
  return { key, status: entry?.status ?? 'not_trained', score: entry?.lastNormalizedScore ?? 0, areaRank }
}

/** The muscles that the user is shown; without a catalogue, those of the summary. */
function candidateMuscles(input: MuscleReadinessInput): MuscleState[] {
  const entries = Object.entries(input.summary?.muscles ?? {})
  // A score alone is enough to count as trained, even where the status is not_trained.
  const trainedKeys = entries
    .filter(([, { status, lastNormalizedScore }]) => status !== 'not_trained' || isPresent(lastNormalizedScore))
    .map(([key]) => key)
  // The empty array makes flatMap drop groups without a key.
  const visibleKeys = listVisibleMuscleGroups(input.groups, new Set(trainedKeys)).flatMap(
    ({ muscleKey }) => muscleKey?.trim() || [],
  )
  // Groups may share a key, and each muscle should be judged once.
  const keys = visibleKeys.length > 0 ? distinct(visibleKeys) : entries.map(([key]) => key)
  return keys.map((key) => stateOf(key, input))
}

function injuredKeys({ groups, injuredGroupIds }: MuscleReadinessInput, kind: 'Active' | 'Rest'): string[] {
  // Throws on an id without a key, since leaving it out would let an injured muscle be aimed at.
  // The kind just words the error.
  return [...injuredGroupIds].map((id) => {
    const key = muscleKeyById(groups, id)
    if (!key) throw new Error(`${kind} injury muscle group ${id} has no catalog muscle key`)
    return key
  })
}

/** What the card names, and the workout hides the exercises of. */
const restingMuscles = (input: MuscleReadinessInput) =>
  candidateMuscles(input).filter(({ status }) => status === 'fresh')

/** The names of the uninjured muscles that still need rest, the hardest trained first. */
export function restingMuscleLabels(input: MuscleReadinessInput, labelOf: (muscleKey: string) => string): string[] {
  const injured = injuredKeys(input, 'Active')
  // Labels are made before the sort because they settle the last ties. Score goes first, so 70
  // precedes 40 whatever their areas.
  return restingMuscles(input)
    .filter(({ key }) => !injured.includes(key))
    .map((muscle) => ({ ...muscle, label: labelOf(muscle.key) }))
    .sort(
      (first, second) =>
        second.score - first.score || second.areaRank - first.areaRank || first.label.localeCompare(second.label),
    )
    .map(({ label }) => label)
}

function selectableGroupId(groups: readonly MuscleGroupRecord[], key: string): number {
  // Takes the first group with this key that can be selected; a visibleInSelector that isn't set
  // counts as selectable.
  const group = groups.find(
    ({ id, muscleKey, visibleInSelector }) =>
      muscleKey?.trim() === key && visibleInSelector !== false && isPositiveSafeInteger(id),
  )
  if (!group) throw new Error(`Muscle ${key} is missing a selectable catalog group`)
  return group.id
}

/** What a readiness workout lists first, and what it hides. The injuries are those that demand rest. */
export function readinessMuscleIds(input: MuscleReadinessInput): ReadinessMuscleIds {
  const injured = injuredKeys(input, 'Rest')
  // 'possible' falls outside both lists. Here the area rank goes before the score, the reverse of
  // the card's order.
  const targeted = candidateMuscles(input)
    .filter(({ key, status }) => (status === 'recovered' || status === 'not_trained') && !injured.includes(key))
    .sort(
      (first, second) =>
        second.areaRank - first.areaRank || second.score - first.score || compareText(first.key, second.key),
    )
  // The filter in restingMuscles made a new array, so sorting in place disturbs nothing else.
  const resting = restingMuscles(input).sort((first, second) => second.score - first.score)

  const idOf = (key: string) => selectableGroupId(input.groups, key)
  // A muscle both fresh and injured stands here twice; distinct keeps its first place. The injured
  // ids are added again below because the lookup by key may find another group of the same muscle.
  const excludedKeys = [...resting.map(({ key }) => key), ...injured]
  return {
    targetedIds: targeted.map(({ key }) => idOf(key)),
    excludedIds: distinct([...excludedKeys.map(idOf), ...input.injuredGroupIds]),
  }
}
