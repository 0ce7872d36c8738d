import { computed, shallowRef } from 'vue'
import { useWorkoutDraft } from './use-workout-draft'

/** Asks before an answer costs the lifter the exercises that they have chosen or changed. */
export function useCostlyAnswer() {
  const { hasOwnExercises } = useWorkoutDraft()
  const waiting = shallowRef<(() => void) | null>(null)

  function answer(give: () => void) {
    if (hasOwnExercises()) waiting.value = give
    else give()
  }

  function decide(isWanted: boolean) {
    if (isWanted) waiting.value?.()
    waiting.value = null
  }

  return { answer, isAsking: computed(() => waiting.value !== null), decide }
}
