import { computed, ref } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { ExerciseInHand } from '../exercise-in-hand'
import { buildGoalExplanation, liveDeckSuggestionTitle, missingLoadExplanation } from './goal-explanation'

export interface GoalExplanationDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loggerRows: LoggerRows
}

/** Why today's suggestion is what it is, and the sheet that tells it. */
export function useGoalExplanation({ hand, loggerDrill, loggerRows }: GoalExplanationDeps) {
  const { prescriptionInUse, suggestionsActive } = loggerRows
  const suggestionExplanationOpen = ref(false)
  const isDeload = computed(() => loggerDrill.day.value?.activeProgramSession?.phase === 'deload')

  const blockedExplanation = computed(() => {
    const isBlocked = prescriptionInUse.value?.reasonCodes.includes('injury_rest_blocked')
    return (isBlocked && hand.fullRestSuggestionExplanation?.trim()) || null
  })

  const goalExplanation = computed(() => {
    const isBeforeStart = hand.presentation === 'deck' && !hand.startActive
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
    openSuggestionExplanation(): void {
      if (aboutAvailable.value) suggestionExplanationOpen.value = true
    },
  }
}
