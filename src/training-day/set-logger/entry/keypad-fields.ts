import { computed } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { NumericDisplayField } from '@/ui/numbers/numeric-display'
import type { NumericField } from '@/ui/numbers/numeric-field'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { DraftNumericField } from '../drafts/draft-types'
import { maxDurationSeconds } from '../drafts/draft-values'

export interface KeypadFieldSource {
  read(field: DraftNumericField): number | null
  write(field: DraftNumericField, value: number | null): void
  format(field: DraftNumericField, value: number | null): string
  weightUnitLabel(): string
}

/** How seconds are typed. `timeWithSeconds` makes minutes of what goes beyond 59. */
export const secondsEntry = {
  max: 59,
  overflowMax: maxDurationSeconds,
  syncDraftFromModel: true,
  overflowIsWhole: true,
} as const

/** What an empty field says. A load field's placeholder is its row's business. */
function fieldPlaceholderOf(field: DraftNumericField): string {
  if (field === 'meter') return translate('drill.meters')
  if (field === 'minute') return 'min'
  return field === 'second' ? translate('drill.secondsShort') : ''
}

export function fieldSuffixOf(field: DraftNumericField, weightUnitLabel: string): string {
  if (field === 'weight' || field === 'addonWeight') return weightUnitLabel
  return field === 'meter' ? 'm' : fieldPlaceholderOf(field)
}

/** A field that is shown and not being entered. */
export function restingFieldView(
  id: DraftNumericField,
  { value = '', prefix = '', suffix = '' } = {},
): NumericDisplayField<DraftNumericField> {
  const placeholder = value ? '' : fieldPlaceholderOf(id)
  return { id, value, prefix, suffix, placeholder, active: false, showSuffix: value !== '', caret: null }
}

export function keypadTitleOf(field: DraftNumericField | null): string {
  if (field === 'repetitions') return translate('drill.setReps')
  if (field === 'meter') return translate('drill.meters')
  return translate(field === 'minute' || field === 'second' ? 'drill.setTableTime' : 'drill.setWeight')
}

const stepOf = (step: number, label = String(step)) => ({
  step,
  decrementLabel: `-${label}`,
  incrementLabel: `+${label}`,
})

const secondaryStepOf = (secondaryStep: number) => ({
  secondaryStep,
  secondaryDecrementLabel: `-${secondaryStep}`,
  secondaryIncrementLabel: `+${secondaryStep}`,
})

/** The drill's fields, in the order in which the keypad advances through them. */
export function buildKeypadFields(drill: LoggerDrill, source: KeypadFieldSource): NumericField<DraftNumericField>[] {
  const fieldOf = (
    id: DraftNumericField,
    rules: Partial<Omit<NumericField, 'id'>>,
  ): NumericField<DraftNumericField> => ({
    id,
    value: computed({ get: () => source.read(id), set: (value) => source.write(id, value) }),
    placeholder: () => fieldPlaceholderOf(id),
    suffix: () => fieldSuffixOf(id, source.weightUnitLabel()),
    allowDecimal: false,
    ...stepOf(1),
    ...rules,
  })
  const loadField = drill.loadField.value
  const load = fieldOf(loadField, {
    placeholder: source.weightUnitLabel,
    prefix: loadField === 'weight' ? drill.itemCountPrefix : null,
    allowDecimal: true,
    format: (value) => source.format(loadField, value),
    ...stepOf(0.5, '0,5'),
    ...secondaryStepOf(1),
  })
  const time = [fieldOf('minute', { max: maxDurationSeconds / 60 }), fieldOf('second', secondsEntry)]

  return [
    // Without its column, a load would be typed unseen and then logged.
    ...(drill.supportsLoad.value ? [load] : []),
    ...(drill.supportsRepetitions.value ? [fieldOf('repetitions', secondaryStepOf(2))] : []),
    ...(drill.supportsDistance.value ? [fieldOf('meter', { allowDecimal: true })] : []),
    ...(drill.hasTimedFields.value ? time : []),
  ]
}
