import type { DrillTranslation } from '@/domain/catalog/drill-record'
import type { LanguageTexts } from './language-texts'
import type { ResolvedExercise } from './resolved-exercise'

/** Nobody says "bodyweight push-up", "cable face pull" or "bodyweight running". `siblings` are its whole group. */
export function isNamedForEquipment(exercise: ResolvedExercise, siblings: readonly ResolvedExercise[]): boolean {
  if (exercise.modality === 'bodyweight') return siblings[0]?.modality !== 'bodyweight'
  return siblings.some((sibling) => sibling.equipment !== exercise.equipment)
}

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** "Bench press · Barbell, close grip", "Bench press" and "Barbell, close grip". The base exercise has no variant. */
export function exerciseNames(
  exercise: ResolvedExercise,
  siblings: readonly ResolvedExercise[],
  texts: LanguageTexts,
): Required<Pick<DrillTranslation, 'label' | 'baseLabel' | 'variantLabel'>> {
  const equipment = isNamedForEquipment(exercise, siblings) ? texts.equipmentWord(exercise) : null
  const baseLabel = texts.familyName(exercise.group)
  const variantLabel = capitalized([equipment, texts.variantWord(exercise)].filter(Boolean).join(', '))
  return { label: [baseLabel, variantLabel].filter(Boolean).join(' · '), baseLabel, variantLabel }
}
