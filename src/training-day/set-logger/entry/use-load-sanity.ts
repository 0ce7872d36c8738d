import { computed } from 'vue'
import { agreeingShare } from '@/domain/prescription/doubted-sets'
import type { AnomalyReview } from '@/domain/sets/logged-set'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { maxTellingRir } from '@/domain/sets/rir-scale'
import { totalLoadKg, typedToleranceKg } from '@/domain/units/load-value'
import { resolveAllowedWorkSteps } from '@/planning/prescription/allowed-work-steps'
import { assessSetPlausibility, type CheckedCapacity } from '@/planning/prescription/set-checks'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { DraftLoadField, SetLoggerDraft } from '../drafts/draft-types'
import type { LoadSetups } from '../equipment/use-load-setups'
import type { ExerciseInHand } from '../exercise-in-hand'
import {
  anomalyReviewOf,
  isAsAsked,
  type LoadSanityNotice,
  loadSanityKey,
  loadSanityNotice,
  type PlausibilityInput,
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

  /**
   * The app doubts no answer that it had itself asked for. A plan may dare more than the history, as with the next dumbbell.
   * From the second set on it also goes by today's sets, which on a weak day show less, and in an easier week it asks for
   * sets that leave more than it says.
   */
  function isAskedForToday(input: PlausibilityInput, { isEasier }: LoadSanityNotice): boolean {
    const prescription = hand.exercisePrescription
    if (!prescription) return false
    const { completedWorkSetCount, effectiveTarget } = prescription
    // A set beyond the plan is asked for, too.
    const requestedWorkSetCount = Math.max(effectiveTarget.plannedWorkSetCount, completedWorkSetCount + 1)
    const { remainingWorkSteps } = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount })
    const isLater = completedWorkSetCount > 0
    const isEasierWeek = loggerDrill.day.value?.activeProgramSession?.phase === 'deload'
    const model = loggerDrill.loadModel.value
    return (
      (isLater || isEasier === true || isEasierWeek) &&
      remainingWorkSteps.some((step) => isAsAsked(input, step, model, isLater))
    )
  }

  /**
   * Whether a set of today shows about as much, or fits the history as little. Who has vouched for that once is not asked
   * again after each set, unless the weight is far below that set's: "10" for "100" seems like a weak day, too. Nor is who
   * managed hardly more with no more weight a few minutes ago: sets to failure get shorter.
   */
  function isProvenToday(
    { totalWeightKg, repetitions, rir }: PlausibilityInput,
    { id, isEasier }: LoadSanityNotice,
    summary: CheckedCapacity,
  ): boolean {
    const neededOneRm = agreeingShare * estimateOneRepMax(repetitions, totalWeightKg)
    const todaysSets = loggerDrill.day.value?.exercises.filter(({ drillId }) => drillId === loggerDrill.drill.value?.id)
    return !!todaysSets?.some((set) => {
      const doneReps = set.repetitions ?? 0
      const doneKg = totalLoadKg(set)
      if (id) return estimateOneRepMax(doneReps, doneKg) >= neededOneRm
      const leftThen = set.rir ?? Infinity
      const isAsHard = leftThen <= maxTellingRir && doneReps + leftThen <= repetitions + (rir ?? 0) + 1
      if (!isEasier && isAsHard && doneKg <= totalWeightKg + typedToleranceKg) return true
      const { rirConsistency } = assessSetPlausibility(summary, doneKg, doneReps, set.rir)
      return rirConsistency === (isEasier ? 'reported_easier' : 'reported_harder') && totalWeightKg >= doneKg / 2
    })
  }

  function doubtAbout(draft: SetLoggerDraft) {
    const input = plausibilityInput(draft)
    const summary = capacity()
    const notice = input && summary && loadSanityNotice(input, summary, loadSetups.weightUnit.value)
    if (!input || !summary || !notice) return null
    const isSettled = isProvenToday(input, notice, summary) || (!notice.id && isAskedForToday(input, notice))
    return isSettled ? null : { input, summary, notice }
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
