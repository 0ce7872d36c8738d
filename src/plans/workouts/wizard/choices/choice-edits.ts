import { canonicalHash } from '@/domain/basics/canonical-hash'
import type { SessionTemplateDraft, TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'

/** The exercises of a suggested workout. In the draft those of the choices that are on come first, then the added ones. */
export interface ChosenExercises {
  choices: TemplateExerciseChoice[]
  /** Ascending positions of the choices that are on. */
  included: number[]
  added: SessionTemplateExercise[]
}

export const allIncluded = (choices: TemplateExerciseChoice[]): ChosenExercises => ({
  choices,
  included: [...choices.keys()],
  added: [],
})

/** A drill from outside the options joins them, in front. */
function withExercise(choice: TemplateExerciseChoice, exercise: SessionTemplateExercise): TemplateExerciseChoice {
  const isOption = choice.options.some(({ drillId }) => drillId === exercise.drillId)
  return { ...choice, exercise, options: isOption ? choice.options : [exercise, ...choice.options] }
}

/** The selector, an exercise's page and the review change only the draft, so each choice takes its exercise from there. */
export function readChosenExercises({
  draftExercises,
  createWizard,
}: Pick<SessionTemplateDraft, 'draftExercises' | 'createWizard'>): ChosenExercises {
  const exercises = draftExercises.map(({ _key, ...exercise }) => exercise)
  const { suggestedExerciseChoices, includedSuggestedChoiceIndexes } = createWizard
  const included = (includedSuggestedChoiceIndexes ?? [...suggestedExerciseChoices.keys()]).slice(0, exercises.length)
  const choices = suggestedExerciseChoices.map((choice, position) => {
    const exercise = exercises[included.indexOf(position)]
    return exercise ? withExercise(choice, exercise) : choice
  })
  return {
    choices,
    included: included.filter((position) => position < choices.length),
    added: exercises.slice(included.length),
  }
}

/** Whether the lifter has changed anything since the choices were stored. */
export function isChangedSince(stored: readonly TemplateExerciseChoice[], chosen: ChosenExercises): boolean {
  return canonicalHash(allIncluded([...stored])) !== canonicalHash(chosen)
}

export function exercisesOf({ choices, included, added }: ChosenExercises): SessionTemplateExercise[] {
  return [...included.flatMap((position) => choices[position]?.exercise ?? []), ...added]
}

/** Null when another choice that is on has the drill already. An added exercise gives way. */
function withChoiceOn(
  { choices, included, added }: ChosenExercises,
  position: number,
  exercise: SessionTemplateExercise,
): ChosenExercises | null {
  const isSameDrill = (other?: SessionTemplateExercise) => other?.drillId === exercise.drillId
  const others = included.filter((other) => other !== position)
  if (others.some((other) => isSameDrill(choices[other]?.exercise))) return null
  return {
    choices: choices.map((choice, index) => (index === position ? { ...choice, exercise } : choice)),
    included: [...others, position].sort((first, second) => first - second),
    added: added.filter((other) => !isSameDrill(other)),
  }
}

export function switchChoice(chosen: ChosenExercises, position: number, isOn: boolean): ChosenExercises | null {
  const choice = chosen.choices[position]
  if (!choice) return chosen
  if (isOn) return withChoiceOn(chosen, position, choice.exercise)
  return { ...chosen, included: chosen.included.filter((other) => other !== position) }
}

/** Another of the choice's options takes over the targets. */
export function pickOption(chosen: ChosenExercises, position: number, drillId: number): ChosenExercises | null {
  const { exercise, options } = chosen.choices[position] ?? {}
  const option = options?.find((candidate) => candidate.drillId === drillId)
  if (!exercise || !option || drillId === exercise.drillId) return chosen
  const { sets, repMin, repMax, targetRir } = exercise
  return withChoiceOn(chosen, position, { ...option, sets, repMin, repMax, targetRir })
}
