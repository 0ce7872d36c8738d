import { onScopeDispose, shallowRef } from 'vue'

/**
 * A question on the screen, and the wait for its answer. Null is the answer when the lifter closes it, when it is asked
 * anew, and when its exercise or page is left.
 */
export function useQuestion<Question, Answer>() {
  const asked = shallowRef<Question | null>(null)
  let settle = (_answer: Answer | null): void => {}

  function answer(given: Answer | null): void {
    asked.value = null
    settle(given)
  }
  onScopeDispose(() => answer(null))

  return {
    asked,
    answer,
    ask(question: Question): Promise<Answer | null> {
      answer(null)
      asked.value = question
      return new Promise((resolve) => {
        settle = resolve
      })
    },
  }
}
