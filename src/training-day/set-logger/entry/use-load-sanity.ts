import { computed } from 'vue'
import type { AnomalyReview } from '@/domain/sets/logged-set'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { DraftLoadField, SetLoggerDraft } from '../drafts/draft-types'
import type { LoadSetups } from '../equipment/use-load-setups'
import type { ExerciseInHand } from '../exercise-in-hand'
import {
  anomalyReviewOf,
  type LoadSanityNotice,
  loadSanityKey,
  loadSanityNotice,
  plausibilityInputOf,
} from './load-sanity'
import { unknownRirOfferOf } from './rir-estimate'
import { useQuestion } from './use-question'

export interface LoadSanityDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loadSetups: LoadSetups
}

/** A doubt about a set that the lifter has not answered yet. */
export interface LoadQuestion {
  notice: LoadSanityNotice
  key: string
  /** Where "Change" leads. */
  returnField: DraftLoadField | 'repetitions' | 'rir'
}

export type LoadSanity = ReturnType<typeof useLoadSanity>

/** Holds a set against the lifter's history, and asks once about one that doesn't fit. */
export function useLoadSanity({ hand, loggerDrill, loadSetups }: LoadSanityDeps) {
  const question = useQuestion<LoadQuestion, 'use anyway' | 'change'>()
  let acceptedKey: string | null = null

  const capacity = () => hand.drillCapacity?.summary ?? null

  function plausibilityInput(draft: SetLoggerDraft | null) {
    if (!draft || loggerDrill.trackingMode.value !== 'weight_reps') return null
    const values = loggerDrill.showsAddonWeight.value ? draft.values : { ...draft.values, addonWeight: null }
    return plausibilityInputOf(values, {
      loadModel: loggerDrill.loadModel.value,
      weightUnit: loadSetups.weightUnit.value,
      itemCount: loggerDrill.inputItemCount.value,
    })
  }

  function doubtAbout(draft: SetLoggerDraft) {
    const input = plausibilityInput(draft)
    const summary = capacity()
    const notice = input && summary && loadSanityNotice(input, summary, loadSetups.weightUnit.value)
    return input && summary && notice ? { input, summary, notice } : null
  }

  function openQuestionAbout(draft: SetLoggerDraft): LoadQuestion | null {
    const doubt = doubtAbout(draft)
    if (!doubt) return null
    const { input, notice } = doubt
    const key = loadSanityKey(input, notice)
    if (key === acceptedKey) return null
    const liftedField = loggerDrill.supportsLoad.value ? loggerDrill.loadField.value : 'repetitions'
    return { notice, key, returnField: notice.id ? liftedField : 'rir' }
  }

  function anomalyReviewFor(draft: SetLoggerDraft): AnomalyReview | null {
    const doubt = doubtAbout(draft)
    return doubt?.notice.id ? anomalyReviewOf(doubt.input, doubt.summary) : null
  }

  return {
    loadSanityInsight: computed(() => question.asked.value?.notice ?? null),
    openQuestionAbout,
    anomalyReviewFor,
    unknownRirOfferFor: (draft: SetLoggerDraft | null) => unknownRirOfferOf(plausibilityInput(draft), capacity()),
    ask: question.ask,
    useAnyway(): void {
      acceptedKey = question.asked.value?.key ?? acceptedKey
      question.answer('use anyway')
    },
    change: () => question.answer('change'),
    reset(): void {
      acceptedKey = null
      question.answer(null)
    },
  }
}
