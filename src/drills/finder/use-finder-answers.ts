import { computed, shallowRef } from 'vue'
import type { GuideMaterial } from '../guide/use-guide-material'
import { applyFinderAnswers, currentFinderQuestion, type FinderAnswer } from './finder-engine'
import { buildFinderQuestions } from './finder-questions'
import { type AnswerIds, answerIdsOf, type FinderState, restoreFinderAnswers } from './kept-finder-state'

/** The questioning itself: the answers so far, and what they leave. */
export function useFinderAnswers({ entries, look }: GuideMaterial) {
  const answers = shallowRef<readonly FinderAnswer[]>([])
  /** The answer just taken back, which is marked when its question comes up again. */
  const previousAnswer = shallowRef<AnswerIds | null>(null)
  const selectedDrillId = shallowRef<number | null>(null)

  const pool = computed(() => entries.value.flatMap(({ drills }) => drills))
  const table = computed(() => buildFinderQuestions(entries.value, look.value))
  const candidates = computed(() => applyFinderAnswers(pool.value, answers.value))
  const question = computed(() => currentFinderQuestion(candidates.value, table.value(answers.value), answers.value))

  function setAnswers(given: readonly FinderAnswer[]) {
    answers.value = given
    previousAnswer.value = null
    selectedDrillId.value = null
  }

  function answer(choiceId: string | null) {
    if (question.value) setAnswers([...answers.value, { question: question.value, choiceId }])
  }

  /** False when there was no answer to take back. */
  function takeBack(): boolean {
    const last = answers.value.at(-1)
    if (!last) return false
    setAnswers(answers.value.slice(0, -1))
    previousAnswer.value = answerIdsOf(last)
    return true
  }

  function restore(state: FinderState) {
    setAnswers(restoreFinderAnswers(state.answers, table.value))
    selectedDrillId.value = state.selectedDrillId
  }

  return {
    answers,
    previousAnswer,
    selectedDrillId,
    candidates,
    question,
    answer,
    takeBack,
    restore,
    reset: () => setAnswers([]),
  }
}
