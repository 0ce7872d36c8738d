import { computed, ref } from 'vue'
import { roundLoadValue } from '@/domain/equipment/edits/machine-range'
import { formatNumericDraft, parseNumericDraft } from '@/ui/numbers/numeric-field'

export interface TypedWeightOptions {
  /** The weight that the step keys start from. */
  current: () => number
  /** Told the new weight after every key but the decimal one. */
  onChange?: (value: number) => void
  /** Whether a step down to zero empties the text. */
  hidesZero?: boolean
}

/** One weight being typed on the pad. While it is fresh, the next digit starts a new number. */
export function useTypedWeight({ current, onChange, hidesZero }: TypedWeightOptions) {
  const text = ref('')
  const isFresh = ref(false)
  const typedValue = computed(() => parseNumericDraft(text.value, true) ?? 0)
  const typedText = () => (isFresh.value ? '' : text.value)
  const textOf = (value: number) => (hidesZero && value <= 0 ? '' : formatNumericDraft(value, true))

  function show(shown: string, fresh = false): void {
    text.value = shown
    isFresh.value = fresh
  }

  function enter(entered: string, fresh = false): void {
    show(entered, fresh)
    onChange?.(typedValue.value)
  }

  function appendDecimal(): void {
    if (!typedText().includes(',')) show(`${typedText() || '0'},`)
  }

  const clear = () => enter('', true)
  const step = (delta: number) => () => enter(textOf(roundLoadValue(current() + delta)))

  const padBindings = computed(() => ({
    decrementLabel: '-1',
    incrementLabel: '+1',
    secondaryDecrementLabel: '-0,5',
    secondaryIncrementLabel: '+0,5',
    decimalEnabled: true,
    showAdvanceAll: false,
    canStepDown: current() > 0,
    canSecondaryStepDown: current() > 0,
    canClear: text.value !== '' || current() > 0,
    readValue: () => text.value,
    onDigit: (digit: string) => enter(typedText() === '0' ? digit : typedText() + digit),
    onDecimal: appendDecimal,
    onBackspace: () => (isFresh.value ? clear() : enter(text.value.slice(0, -1))),
    onClear: clear,
    onStepDown: step(-1),
    onStepUp: step(1),
    onSecondaryStepDown: step(-0.5),
    onSecondaryStepUp: step(0.5),
  }))

  return { text, isFresh, typedValue, padBindings, start: (value: number) => show(textOf(value), true) }
}
