import { stepRirOption } from '@/domain/sets/rir-entry'
import { normalizeRirValue, warmupRir } from '@/domain/sets/rir-scale'
import { assessSetPlausibility, type CheckedCapacity } from '@/planning/prescription/set-checks'
import { translate } from '@/services/i18n/translate'
import { formatRirLabel } from '@/widgets/sets/rir-labels'
import type { PlausibilityInput } from './load-sanity'

/** What is offered to a lifter who is not sure of the RIR. */
export interface UnknownRirOffer {
  prompt: string
  suggestedValue: number | null
  suggestionLabel: string
  lowerValue: number | null
  higherValue: number | null
}

const noOffer: UnknownRirOffer = {
  prompt: '',
  suggestedValue: null,
  suggestionLabel: '',
  lowerValue: null,
  higherValue: null,
}

function offerOf(suggestedValue: number, valueText: string, prompt: string): UnknownRirOffer {
  return {
    prompt,
    suggestedValue,
    suggestionLabel: translate('drill.requiredRirEstimateMatch', { value: valueText }),
    lowerValue: stepRirOption(suggestedValue, -1),
    higherValue: stepRirOption(suggestedValue, 1),
  }
}

export function unknownRirOfferOf(input: PlausibilityInput | null, capacity: CheckedCapacity | null): UnknownRirOffer {
  if (!input || !capacity) return noOffer
  const { totalWeightKg, repetitions } = input
  const { looksLikeWarmup, rirEstimate } = assessSetPlausibility(capacity, totalWeightKg, repetitions, null, true)
  if (looksLikeWarmup) {
    return offerOf(
      warmupRir,
      translate('drill.requiredRirLooksLikeWarmupValue'),
      translate('drill.requiredRirLooksLikeWarmupPrompt'),
    )
  }

  const value = rirEstimate && normalizeRirValue((rirEstimate.estimatedRirMin + rirEstimate.estimatedRirMax) / 2)
  if (value === null) return noOffer
  const rir = formatRirLabel(value)
  const unit = translate(value === 1 ? 'drill.requiredRirEstimateRepSingular' : 'drill.requiredRirEstimateRepPlural')
  return offerOf(value, rir, translate('drill.requiredRirEstimatePrompt', { rir, unit }))
}
