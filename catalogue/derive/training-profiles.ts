import { isOneOf } from '@/domain/basics/unknown-values'
import type { DrillRecord, TimeEstimateProfile } from '@/domain/catalog/drill-record'
import type { RirGuidanceKey } from '@/domain/catalog/movement-vocabulary'
import type { ResolvedExercise } from './resolved-exercise'

const restSecondsByProfile = {
  heavy_lower: 180,
  few_reps: 120,
  compound: 120,
  carry: 90,
  isolation: 75,
  timed: 60,
} as const
type RestProfileKey = keyof typeof restSecondsByProfile

const isBar = ({ gear }: ResolvedExercise) => gear?.meta?.load?.setupKind === 'bar'

function restProfileOf(exercise: ResolvedExercise): RestProfileKey {
  const { unit, group, modality } = exercise
  if (unit === 3) return 'carry'
  if (unit !== 1 && unit !== 4) return 'timed'
  if (group.fewReps) return 'few_reps'
  if (group.pattern === 'isolation') return 'isolation'
  return group.heavy && (isBar(exercise) || modality === 'machine') ? 'heavy_lower' : 'compound'
}

function bodyweightClassOf({ isCalisthenics, group }: ResolvedExercise): RirGuidanceKey | null {
  if (!isCalisthenics) return null
  if (group.effort === 'press') return 'bodyweight_push'
  return group.effort === 'row' || group.effort === 'vertical_pull' ? 'bodyweight_pull' : null
}

function warmupProfileOf(exercise: ResolvedExercise): string {
  if (exercise.unit !== 1 || exercise.group.pattern === 'isolation') return 'minimal'
  // Assisted work sets are warmed up for with more assistance. The body alone would be heavier than they are.
  if (exercise.isCalisthenics && exercise.loadModifier !== 'assisted') return bodyweightClassOf(exercise) ?? 'minimal'
  if (isBar(exercise)) return 'barbell_ramp'
  return exercise.modality === 'free_weights' ? 'dumbbell_ramp' : 'machine_ramp'
}

function setupSecondsOf(exercise: ResolvedExercise): number {
  if (!exercise.gear) return 20
  const takesPlates = exercise.gear.meta?.load?.plateLoadingGeometry !== undefined
  return (takesPlates ? 90 : 40) + 15 * (exercise.supports?.length ?? 0)
}

function timeEstimateOf(exercise: ResolvedExercise, rest: RestProfileKey): TimeEstimateProfile {
  const { secondsPerKm } = exercise.group
  return {
    setupSeconds: setupSecondsOf(exercise),
    workSecondsPerSet: (rest === 'isolation' ? 35 : 40) * (exercise.perSide ? 2 : 1),
    restSecondsBetweenSets: restSecondsByProfile[rest],
    ...(secondsPerKm && { workSecondsPerKm: secondsPerKm }),
  }
}

/** Sets that end on technique, balance or a burn, or whose load is a rough share of the body, say little of a maximum. */
function hasReliableOneRm({ unit, group, isCalisthenics, ownWeight }: ResolvedExercise): boolean {
  if (unit !== 1 || (isCalisthenics && ownWeight !== 100)) return false
  return !isOneOf(['raise_fly', 'grip', 'neck', 'core', 'explosive', 'complex'], group.effort)
}

/** How the exercise is rested, warmed up for, timed and judged. */
export function trainingProfiles(exercise: ResolvedExercise) {
  const restProfileKey = restProfileOf(exercise)
  return {
    restProfileKey,
    warmupProfileKey: warmupProfileOf(exercise),
    rirGuidanceKey: bodyweightClassOf(exercise) ?? exercise.group.effort,
    timeEstimateProfile: timeEstimateOf(exercise, restProfileKey),
    oneRmReliabilityTier: hasReliableOneRm(exercise) ? 'default' : 'low',
  } satisfies Partial<DrillRecord>
}
