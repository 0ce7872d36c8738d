import { ref } from 'vue'
import { lowerFirst } from '@/domain/naming/letter-case'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { SetDraftValues } from '../drafts/draft-types'

export type EffortAnswer = Pick<SetDraftValues, 'rir' | 'stopReason' | 'painMuscleGroupIds'>

interface PainPromptsDeps {
  answer(effort: EffortAnswer): void
  backToRirPad(): void
}

/** "chest, triceps, and shoulders", to stand inside a sentence. */
export function painMuscleText(labels: readonly string[]): string {
  const names = labels.map((label) => lowerFirst(label, currentLocale.value))
  const last = names.pop()
  if (last === undefined) return translate('drill.selectedPainMuscleFallback')
  if (names.length === 0) return last
  const items = names.join(', ')
  return names.length === 1
    ? translate('drill.painLocationListTwo', { first: items, last })
    : translate('drill.painLocationListMany', { items, last })
}

/** Where it hurt, and whether that may be kept. Health information is stored only with consent. */
export function usePainPrompts({ answer, backToRirPad }: PainPromptsDeps) {
  const painLocationOpen = ref(false)
  const painStopCoachOpen = ref(false)
  const selectedPainMuscleIds = ref<number[]>([])
  const painConsentChecked = ref(false)

  function reset(): void {
    painLocationOpen.value = false
    painStopCoachOpen.value = false
    selectedPainMuscleIds.value = []
    painConsentChecked.value = false
  }

  return {
    painLocationOpen,
    painStopCoachOpen,
    selectedPainMuscleIds,
    painConsentChecked,
    reset,

    confirmPainLocation(): void {
      painLocationOpen.value = false
      painConsentChecked.value = false
      painStopCoachOpen.value = true
    },

    cancelPainStop(): void {
      reset()
      backToRirPad()
    },

    /** "rest" avoids the area; null saves the set without a word of the pain. */
    finishPainStop(choice: 'rest' | null): void {
      if (choice === 'rest' && !painConsentChecked.value) return
      const painMuscleGroupIds = [...selectedPainMuscleIds.value]
      reset()
      if (painMuscleGroupIds.length === 0) backToRirPad()
      else if (choice === 'rest') answer({ rir: null, stopReason: 'pain', painMuscleGroupIds })
      else answer({ rir: null, stopReason: 'skip_rir', painMuscleGroupIds: [] })
    },
  }
}
