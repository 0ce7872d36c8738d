import { distinctBy } from '@/domain/basics/lists'
import type { GeneratedProgramSession, ProgramSessionExercise } from '@/domain/plans/program-types'
import { stripExerciseChoices } from '@/planning/drafts/program-draft-exercises'

const maxSlotChoiceOptions = 3

/** Everything that could fill the exercise's slot, itself included, in an order that no choice changes. */
export function slotCandidates(exercise: ProgramSessionExercise): ProgramSessionExercise[] {
  const { alternatives = [], choiceOrder = [] } = exercise
  const placeOf = ({ drillId }: ProgramSessionExercise) => {
    const place = choiceOrder.indexOf(drillId)
    return place < 0 ? choiceOrder.length : place
  }
  return distinctBy([stripExerciseChoices(exercise), ...alternatives], ({ drillId }) => drillId).sort(
    (first, second) => placeOf(first) - placeOf(second),
  )
}

/** The candidates to show for a slot of the workout: the first that can be done, and always the present one. */
export function offeredCandidates(
  { exercises }: Pick<GeneratedProgramSession, 'exercises'>,
  slot: ProgramSessionExercise,
  isUsable: (drillId: number) => boolean,
): ProgramSessionExercise[] {
  const isInPlace = ({ drillId }: ProgramSessionExercise) => drillId === slot.drillId
  const offered = slotCandidates(slot).filter(
    (candidate) =>
      isInPlace(candidate) ||
      (isUsable(candidate.drillId) && !exercises.some(({ drillId }) => drillId === candidate.drillId)),
  )
  return offered.filter((candidate, index) => index < maxSlotChoiceOptions || isInPlace(candidate))
}
