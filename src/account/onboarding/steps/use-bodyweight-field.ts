/*
 * Sets up the touch number field for the bodyweight and judges its content, in the unit the caller
 * supplies. The unit comes as a function, so suffix, placeholder, step labels and range follow
 * when it changes.
 */
import { computed, type Ref } from 'vue'
import { bodyWeightRange } from '@/domain/units/body-weight-range'
import type { WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { currentLocale } from '@/services/i18n/translate'
import { isRefused } from '@/ui/numbers/number-range'
import { useTouchNumericController } from '@/ui/numbers/use-touch-numeric-controller'
import { convertEnteredWeight, enteredBodyweightKg } from '../onboarding-draft'

/**
 * Feeds the placeholder only and is never written to the weight, so an untouched field stays
 * unanswered.
 */
const typicalWeightKg = 75

export function useBodyweightField(weight: Ref<number | null>, unit: () => WeightUnit) {
  const suffix = computed(() => weightUnitLabel(unit()))
  const format = (value: number | null) => (value === null ? '' : formatNumber(value, currentLocale.value))

  const controller = useTouchNumericController({
    fields: [
      {
        id: 'weight',
        value: weight,
        allowDecimal: true,
        step: 1,
        secondaryStep: 0.1,
        // In pounds the hint is 165.35, as 75 kg is converted to hundredths.
        placeholder: () => format(convertEnteredWeight(typicalWeightKg, 'kg', unit())),
        suffix,
        placeholderShowsSuffix: () => true,
        decrementLabel: () => `-1 ${suffix.value}`,
        incrementLabel: () => `+1 ${suffix.value}`,
        secondaryDecrementLabel: '-0,1',
        secondaryIncrementLabel: '+0,1',
        format,
      },
    ],
    enabled: true,
    autoFocusOnEnable: false,
    defaultFieldId: 'weight',
    desktopKeyboard: true,
  })

  // Uses the same conversion as the step check and the profile, so the three agree on what counts
  // as a weight.
  const isValid = computed(() => enteredBodyweightKg(weight.value, unit()) !== null)

  const range = computed(() => bodyWeightRange(unit()))
  // Also worked out anew when the field becomes active or inactive, not only when the weight
  // changes.
  const isOutOfRange = computed(() => isRefused(range.value, weight.value, controller.activeField.value !== null))

  return { ...controller, isValid, isOutOfRange, range }
}
