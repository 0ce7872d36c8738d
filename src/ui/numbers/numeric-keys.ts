import { computed, type Ref, toValue } from 'vue'
import type { NumericDrafts } from './numeric-drafts'
import { allowsDecimal, formatFieldValue, type NumericField, readFieldText, steppedValue } from './numeric-field'

/** What the pad's editing keys do to the current field, and which of them can do anything. */
export function createNumericKeys(currentField: Readonly<Ref<NumericField | undefined>>, drafts: NumericDrafts) {
  const step = computed(() => toValue(currentField.value?.step) ?? 0)
  const secondaryStep = computed(() => toValue(currentField.value?.secondaryStep) ?? 0)
  const isAboveZero = computed(() => (currentField.value?.value.value ?? 0) > 0)
  const showsText = computed(() => currentField.value !== undefined && drafts.shownText(currentField.value) !== '')

  function appendDigit(digit: string) {
    const field = currentField.value
    if (field && /^\d$/.test(digit)) drafts.appendDigits(field, digit)
  }

  function appendDecimal() {
    const field = currentField.value
    if (!field || !allowsDecimal(field) || /[.,]/.test(drafts.typedText(field))) return
    const text = `${drafts.typedText(field) || '0'},`
    drafts.write(field, text, readFieldText(field, text))
  }

  function backspaceField() {
    const field = currentField.value
    if (!field) return
    const typed = drafts.typedText(field)
    if (typed || drafts.isFresh(field)) drafts.commit(field, typed.slice(0, -1))
  }

  function clearField() {
    const field = currentField.value
    if (!field) return
    drafts.write(field, '', null)
    drafts.setFresh(field, true)
  }

  function stepFieldBy(delta: number) {
    const field = currentField.value
    if (!field || (step.value <= 0 && delta === 0)) return
    const value = steppedValue(field.value.value, delta, [step.value, secondaryStep.value])
    drafts.commit(field, value === 0 ? '' : formatFieldValue(field, value))
  }

  function secondaryStepField(direction: -1 | 1) {
    if (secondaryStep.value > 0) stepFieldBy(direction * secondaryStep.value)
  }

  return {
    stepLabels: computed(() => ({
      decrement: toValue(currentField.value?.decrementLabel) ?? '',
      increment: toValue(currentField.value?.incrementLabel) ?? '',
    })),
    secondaryStepLabels: computed(() => ({
      decrement: toValue(currentField.value?.secondaryDecrementLabel) ?? '',
      increment: toValue(currentField.value?.secondaryIncrementLabel) ?? '',
    })),
    canClear: showsText,
    canBackspace: showsText,
    canStepDown: computed(() => isAboveZero.value && step.value > 0),
    canSecondaryStepDown: computed(() => isAboveZero.value && secondaryStep.value > 0),
    decimalEnabled: computed(() => currentField.value !== undefined && allowsDecimal(currentField.value)),
    readValue: () => (currentField.value ? drafts.shownText(currentField.value) : ''),
    appendDigit,
    appendDecimal,
    backspaceField,
    clearField,
    stepField: (direction: -1 | 1) => stepFieldBy(direction * step.value),
    secondaryStepField,
  }
}

/** The usual wiring of those keys, for `v-bind` on the pad. Advancing and closing are each screen's own. */
export function padBindingsOf(keys: ReturnType<typeof createNumericKeys>) {
  return {
    decrementLabel: keys.stepLabels.value.decrement,
    incrementLabel: keys.stepLabels.value.increment,
    secondaryDecrementLabel: keys.secondaryStepLabels.value.decrement,
    secondaryIncrementLabel: keys.secondaryStepLabels.value.increment,
    canStepDown: keys.canStepDown.value,
    canSecondaryStepDown: keys.canSecondaryStepDown.value,
    canClear: keys.canClear.value,
    canBackspace: keys.canBackspace.value,
    decimalEnabled: keys.decimalEnabled.value,
    readValue: keys.readValue,
    onDigit: keys.appendDigit,
    onDecimal: keys.appendDecimal,
    onBackspace: keys.backspaceField,
    onClear: keys.clearField,
    onStepDown: () => keys.stepField(-1),
    onStepUp: () => keys.stepField(1),
    onSecondaryStepDown: () => keys.secondaryStepField(-1),
    onSecondaryStepUp: () => keys.secondaryStepField(1),
  }
}
