import { isOneOf, isPositiveNumber, positiveWholeOrNull, textOrNull } from '../basics/unknown-values'
import type { MuscleShare, StimulusRole } from '../catalog/drill-record'
import {
  type FatigueProfileKey,
  type MuscleGroupRecord,
  type StimulusAreaRole,
  type WeeklyStatus,
  weeklyStatuses,
} from '../catalog/muscle-group-record'

interface WeeklyBand {
  weeklyStatus: WeeklyStatus
  /** Null in the last band, which is open. */
  maxWeeklySetEquivalent: number | null
}

/** The scoring parameters of one muscle group. */
export interface MuscleModel {
  muscleGroupId: number
  muscleKey: string
  stimulusAreaRole: StimulusAreaRole
  scoringEnabled: boolean
  visibleInMainFeedback: boolean
  fatigueProfileKey: FatigueProfileKey
  /** The number of challenging sets at which a session scores 95. */
  sessionSmax: number
  weeklyThresholds: WeeklyBand[]
}

/** By muscle group id. A plain object, because its JSON text is part of a memo key. */
export type MuscleModelMap = Readonly<Record<number, MuscleModel>>

export interface ScoredMuscle {
  muscle: string
  muscleGroupId: number
  stimulusFactor: number
  stimulusRole: StimulusRole
}

function normalizeWeeklyStatus(value: unknown): WeeklyStatus | null {
  return isOneOf(weeklyStatuses, value) ? value : null
}

function areBandsComplete(bands: readonly WeeklyBand[]): boolean {
  return (
    bands.every((band) => normalizeWeeklyStatus(band.weeklyStatus)) &&
    bands.slice(0, -1).every((band) => isPositiveNumber(band.maxWeeklySetEquivalent)) &&
    bands.at(-1)?.maxWeeklySetEquivalent === null
  )
}

function toMuscleModel(group: MuscleGroupRecord): MuscleModel {
  const muscleGroupId = positiveWholeOrNull(group.id)
  const muscleKey = textOrNull(group.muscleKey)
  if (!muscleGroupId || !muscleKey) throw new Error(`Invalid catalog muscle identity: ${group.id}`)

  const { stimulusAreaRole, scoringEnabled, visibleInMainFeedback, fatigueProfileKey, sessionSmax } = group
  const weeklyThresholds = group.weeklyThresholds.map(({ weeklyStatus, maxWeeklySetEquivalent }) => ({
    weeklyStatus,
    maxWeeklySetEquivalent,
  }))
  if (
    !fatigueProfileKey ||
    !stimulusAreaRole ||
    !isPositiveNumber(sessionSmax) ||
    !areBandsComplete(weeklyThresholds) ||
    typeof scoringEnabled !== 'boolean' ||
    typeof visibleInMainFeedback !== 'boolean'
  ) {
    throw new Error(`Incomplete catalog muscle model: ${muscleGroupId} (${muscleKey})`)
  }
  return {
    muscleGroupId,
    muscleKey,
    stimulusAreaRole,
    scoringEnabled,
    visibleInMainFeedback,
    fatigueProfileKey,
    sessionSmax,
    weeklyThresholds,
  }
}

/** Throws on the first incomplete group: scores from half a model would mislead. */
export function buildMuscleModel(muscleGroups: readonly MuscleGroupRecord[]): MuscleModelMap {
  return Object.fromEntries(muscleGroups.map(toMuscleModel).map((muscle) => [muscle.muscleGroupId, muscle]))
}

export function findMuscleModelByKey(
  model: MuscleModelMap | null | undefined,
  muscleKey: string | null | undefined,
): MuscleModel | null {
  return Object.values(model ?? {}).find((muscle) => muscle.muscleKey === muscleKey) ?? null
}

export function requireMuscleModelByKey(
  model: MuscleModelMap | null | undefined,
  muscleKey: string | null | undefined,
): MuscleModel {
  const muscle = findMuscleModelByKey(model, muscleKey)
  if (!muscle) throw new Error(`Missing catalog muscle model: ${muscleKey || '(unspecified)'}`)
  return muscle
}

/** A day's scores by muscle key. A catalogue that is older than they are may lack a muscle, which is left out. */
export function withKnownMuscles<Score>(
  scores: Readonly<Record<string, Score>>,
  model: MuscleModelMap,
): Record<string, Score> {
  return Object.fromEntries(Object.entries(scores).filter(([muscle]) => findMuscleModelByKey(model, muscle)))
}

/** The muscles of a drill that the model scores. Throws on a broken link, scored or not. */
export function resolveScoredMuscles(
  links: readonly Omit<MuscleShare, 'percentage'>[] | null | undefined,
  model: MuscleModelMap,
): ScoredMuscle[] {
  return (links ?? []).flatMap(({ muscleGroupId, stimulusFactor, stimulusRole }) => {
    if (!isPositiveNumber(stimulusFactor) || stimulusFactor > 1) {
      throw new Error(`Muscle group ${muscleGroupId} requires stimulusFactor between 0 and 1`)
    }
    const muscle = model[muscleGroupId]
    if (!muscle) throw new Error(`Missing catalog muscle model: ${muscleGroupId}`)
    if (!muscle.scoringEnabled) return []
    return { muscle: muscle.muscleKey, muscleGroupId, stimulusFactor, stimulusRole: stimulusRole ?? 'primary' }
  })
}
