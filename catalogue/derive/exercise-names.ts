import type { Wording } from '../wording'
import type { ResolvedExercise } from './resolved-exercise'

export interface ExerciseNames {
  /** "Bench press · Barbell, close grip" */
  full: Wording
  /** "Barbell, close grip"; empty for the base exercise itself. */
  variant: Wording
  /** "Barbell"; null where the equipment goes without saying. */
  tag: Wording | null
}

function equipmentTag({ gear, modality, pair }: ResolvedExercise): Wording {
  if (!gear || modality === 'bodyweight') return ['Bodyweight', 'Kroppsvekt']
  return (pair ? gear.pairTag : undefined) ?? gear.tag ?? gear.name
}

/** Nobody says "bodyweight push-up", "cable face pull" or "bodyweight running". */
function goesWithoutSaying(exercise: ResolvedExercise, siblings: readonly ResolvedExercise[]): boolean {
  if (exercise.modality === 'bodyweight') return siblings[0]?.modality === 'bodyweight'
  return siblings.every((sibling) => sibling.equipment === exercise.equipment)
}

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** `siblings` are all the exercises of its group, in order. */
export function exerciseNames(exercise: ResolvedExercise, siblings: readonly ResolvedExercise[]): ExerciseNames {
  const tag = goesWithoutSaying(exercise, siblings) ? null : equipmentTag(exercise)
  const variantIn = (language: 0 | 1) =>
    capitalized([tag?.[language], exercise.variant?.[language]].filter(Boolean).join(', '))
  const fullIn = (language: 0 | 1) => [exercise.group.name[language], variantIn(language)].filter(Boolean).join(' · ')
  return { full: [fullIn(0), fullIn(1)], variant: [variantIn(0), variantIn(1)], tag }
}
