import { defineStore } from 'pinia'
import { onAccountBoundary } from '@/services/account/account-generation'
import type { FinderAnswer } from './finder-engine'
import type { FinderQuestionTable } from './finder-questions'

export interface AnswerIds {
  questionId: string
  choiceId: string | null
}

export interface FinderState {
  answers: AnswerIds[]
  selectedDrillId: number
}

/** Holds the finder while a result's page is open, since the guide is rebuilt on the way back. */
export const useKeptFinderStore = defineStore('keptFinder', () => {
  let kept: FinderState | null = null

  function saveFinderState(state: FinderState) {
    kept = state
  }

  function clearFinderState() {
    kept = null
  }

  function takeFinderState(): FinderState | null {
    const state = kept
    clearFinderState()
    return state
  }

  onAccountBoundary(clearFinderState)
  return { saveFinderState, takeFinderState, clearFinderState }
})

export function answerIdsOf({ question, choiceId }: FinderAnswer): AnswerIds {
  return { questionId: question.id, choiceId }
}

/** One by one, as an answer can bring a question into being. What the catalogue no longer offers is dropped. */
export function restoreFinderAnswers(kept: readonly AnswerIds[], questionsAfter: FinderQuestionTable): FinderAnswer[] {
  const answers: FinderAnswer[] = []
  for (const { questionId, choiceId } of kept) {
    const question = questionsAfter(answers).find(({ id }) => id === questionId)
    if (!question) continue
    if (choiceId === null || question.choices.some(({ id }) => id === choiceId)) answers.push({ question, choiceId })
  }
  return answers
}
