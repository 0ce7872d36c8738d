import { computed } from 'vue'
import { formatNumber } from '@/domain/units/number-format'
import { repsTime, weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { NumericField } from '@/ui/numbers/numeric-field'
import { useTouchNumericController } from '@/ui/numbers/use-touch-numeric-controller'
import type { DraftNumericField } from '../drafts/draft-types'
import { maxDurationSeconds } from '../drafts/draft-values'
import { secondsEntry } from '../entry/keypad-fields'
import type { EditRowProps } from './editor-types'
import type { EditRow } from './use-edit-row'

type FieldLook = Omit<NumericField, 'id' | 'value'> & { label: string }

const unloadedFieldsByUnit: Readonly<Record<number, readonly DraftNumericField[]>> = {
  2: ['meter', 'minute', 'second'],
  3: ['meter', 'minute', 'second'],
  5: ['minute', 'second'],
  6: ['repetitions', 'minute', 'second'],
}

const wholeSteps = { step: 1, decrementLabel: '-1', incrementLabel: '+1' }

const isLoadField = (id: DraftNumericField | null) => id === 'weight' || id === 'addonWeight'

function fieldIdsOf(
  unitId: number,
  { showLoadColumn, calisthenics, exercise }: EditRowProps,
): readonly DraftNumericField[] {
  const unloaded = unloadedFieldsByUnit[unitId] ?? ['repetitions']
  const takesLoad =
    unitId === repsTime ? !exercise || exercise.load !== null : unitId === weightReps || unitId === weightDistanceTime
  // Added weight can be corrected also when the next sets go without.
  const showsLoad = showLoadColumn || Boolean(exercise?.addonLoad)
  return showsLoad && takesLoad ? [calisthenics ? 'addonWeight' : 'weight', ...unloaded] : unloaded
}

function lookOf(id: DraftNumericField, row: EditRow, { assisted }: EditRowProps): FieldLook {
  if (id === 'repetitions') return { ...wholeSteps, label: translate('drill.setTableReps') }
  if (id === 'meter')
    return { ...wholeSteps, label: translate('drill.meters'), suffix: 'm', placeholder: 'm', allowDecimal: true }
  if (id === 'minute' || id === 'second') {
    const isMinute = id === 'minute'
    const label = isMinute ? 'min' : translate('drill.secondsShort')
    const entry = isMinute ? { max: maxDurationSeconds / 60, syncDraftFromModel: true } : secondsEntry
    return { ...wholeSteps, ...entry, label, suffix: label, placeholder: label }
  }
  const unit = weightUnitLabel(row.weightUnit.value)
  const count = row.itemCount.value > 1 ? `${row.itemCount.value}×` : ''
  const sign = assisted ? '−' : id === 'addonWeight' ? '+' : ''
  return {
    label: translate('drill.setWeight'),
    prefix: sign + count,
    suffix: unit,
    placeholder: unit,
    allowDecimal: true,
    step: 0.5,
    decrementLabel: '-0,5',
    incrementLabel: '+0,5',
  }
}

/** The numbers of an editor row and the keypad that fills them in. */
export function useEditRowKeypad(props: EditRowProps, row: EditRow) {
  const fields = computed(() =>
    fieldIdsOf(row.unitId.value, props).map((id) => ({
      ...lookOf(id, row, props),
      id,
      value: computed({ get: () => row.inputs.value[id], set: (value) => row.setInput(id, value) }),
    })),
  )
  const controller = useTouchNumericController<DraftNumericField>({
    fields,
    enabled: () => Boolean(props.numericActive) && !props.disabled,
    autoFocusOnEnable: false,
    desktopKeyboard: true,
  })
  const { activeField } = controller

  /** A weight steps to what the equipment can make, not by a fixed amount. */
  const equipmentSteps = computed(() => {
    const id = activeField.value
    if (!isLoadField(id) || !props.resolveAdjacentWeights) return null
    const { previous, next } = props.resolveAdjacentWeights(
      row.inputs.value[id],
      row.weightUnit.value,
      row.itemCount.value,
    )
    // Where the equipment's weights are in another unit, or unknown, the pad has steps of its own.
    if (previous === null && next === null) return null
    const labelOf = (weight: number | null) => formatNumber(weight, currentLocale.value) || '–'
    const stepTo = (weight: number | null) => () => {
      if (weight === null) return
      row.setInput(id, weight)
      controller.refreshFieldFromValue(id)
    }
    return {
      decrementLabel: labelOf(previous),
      incrementLabel: labelOf(next),
      canStepDown: previous !== null,
      canStepUp: next !== null,
      onStepDown: stepTo(previous),
      onStepUp: stepTo(next),
    }
  })

  return {
    controller,
    fields,
    padBindings: computed(() => ({
      ...controller.padBindings.value,
      ...equipmentSteps.value,
      title: fields.value.find(({ id }) => id === activeField.value)?.label,
      canAdvanceAll: activeField.value !== null && row.inputs.value[activeField.value] !== null,
    })),
  }
}
