/*
 * Gathers what is known about the suggestion in use into one explanation and decides whether there
 * is anything worth opening a sheet for. The prescription, rows and drill flow into
 * `goalExplanation`; `aboutAvailable` is derived from its texts, and it gates the opening of the
 * sheet. The blocked explanation is worked out first, since it feeds both the explanation and
 * `suggestionBlocked`.
 */
import { computed, ref } from 'vue'
import { translate } from '@/services/i18n/translate'
import { liveDeckSuggestionTitle } from '@/training-day/live-deck/core/value-rules'
import { buildGoalExplanation, missingLoadExplanation } from '@/training-day/live-deck/goals/goal-explanation'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetLoggerProps } from '../logger-types'

export interface GoalExplanationDeps {
  props: SetLoggerProps
  loggerDrill: LoggerDrill
  loggerRows: LoggerRows
}

/** Why today's suggestion is what it is, and the sheet that tells it. */
export function useGoalExplanation({ props, loggerDrill, loggerRows }: GoalExplanationDeps) {
  const { prescriptionInUse, suggestionsActive } = loggerRows
  const suggestionExplanationOpen = ref(false)
  const isDeload = computed(() => loggerDrill.day.value?.activeProgramSession?.phase === 'deload')

  // Needs both the reason code and a text from the host. A text of blanks only is trimmed to
  // nothing and becomes null, so `suggestionBlocked` then stays false even though the prescription
  // carries the code.
  const blockedExplanation = computed(() => {
    const isBlocked = prescriptionInUse.value?.reasonCodes.includes('injury_rest_blocked')
    return (isBlocked && props.fullRestSuggestionExplanation?.trim()) || null
  })

  const goalExplanation = computed(() => {
    // True only for a deck that has not been started; it sets both the wording before the start
    // and the showing of completion.
    const isBeforeStart = props.presentation === 'deck' && !props.startActive
    return buildGoalExplanation({
      rirGuidanceKey: loggerDrill.drill.value?.rirGuidanceKey ?? null,
      prescription: prescriptionInUse.value,
      rows: loggerRows.visibleRows.value,
      beforeExerciseStart: isBeforeStart,
      showCompletion: isBeforeStart,
      warmupAvailable: loggerRows.warmupAvailable.value,
      supportsLoad: loggerDrill.supportsLoad.value,
      suggestionsActive: suggestionsActive.value,
      blockedExplanation: blockedExplanation.value,
      missingLoadExplanation: missingLoadExplanation(prescriptionInUse.value, translate),
      deload: isDeload.value,
      translate,
    })
  })

  // One non-empty text out of the four is enough. With suggestions off the answer is false before
  // the explanation is even built.
  const aboutAvailable = computed(() => {
    if (!suggestionsActive.value) return false
    const { explanation, warmupExplanation, loadExplanation, rirInstruction } = goalExplanation.value
    return [explanation, warmupExplanation, loadExplanation, rirInstruction].some(Boolean)
  })

  return {
    goalExplanation,
    aboutAvailable,
    suggestionBlocked: computed(() => blockedExplanation.value !== null),
    suggestionTitle: computed(() => liveDeckSuggestionTitle(prescriptionInUse.value, isDeload.value, translate)),
    suggestionExplanationOpen,
    // A request with nothing to tell is ignored, so the sheet can't open empty.
    openSuggestionExplanation(): void {
      if (aboutAvailable.value) suggestionExplanationOpen.value = true
    },
  }
}
