import { computed, nextTick, ref, shallowRef, watch } from 'vue'
import { timeWithSeconds } from '@/domain/time/entered-time'
import type { WeightUnit } from '@/domain/units/load-value'
import { repsOnly, repsTime, weightReps } from '@/domain/units/unit-ids'
import { translate } from '@/services/i18n/translate'
import { confirmableDraftFields, type DraftNumericField, type SetEditDraft } from '../drafts/draft-types'
import { copyDraftValues, maxDurationSeconds } from '../drafts/draft-values'
import {
  assembleEditDraft,
  buildLoggedSetEditDraft,
  buildRegistrationEditDraft,
  carryOverSetValues,
  type EditRowInputs,
  editWeightUnitOf,
  rowInputsOf,
} from './edit-draft'
import type { EditRowProps, SetInputSnapshot } from './editor-types'
import { forgetEdit, keepEdit, withKeptEdit } from './kept-edits'

export type EditRow = ReturnType<typeof useEditRow>

export interface EditRowEvents {
  onDraftChange(draft: SetEditDraft): void
  onReset(): void
}

function startOf(props: EditRowProps): { draft: SetEditDraft; weightUnit: WeightUnit } {
  const { exercise, registrationDraft, displayItemCount, weightUnit, assisted = false, calisthenics } = props
  if (exercise) {
    const countsRepetitions = [weightReps, repsOnly, repsTime].includes(exercise.unitId)
    const options = { displayItemCount, weightUnit, assisted, calisthenics, countsRepetitions }
    return { draft: buildLoggedSetEditDraft(exercise, options), weightUnit: editWeightUnitOf(exercise, options) }
  }
  if (registrationDraft) return { draft: buildRegistrationEditDraft(registrationDraft), weightUnit }
  throw new Error('A logged set or registration draft is required')
}

function freshState(props: EditRowProps) {
  const start = startOf(props)
  return { ...start, inputs: rowInputsOf(start.draft) }
}

const itemCountOf = ({ assisted, displayItemCount }: EditRowProps) => (assisted ? 1 : displayItemCount)

function openedState(props: EditRowProps) {
  const fresh = freshState(props)
  if (!props.exercise) return fresh
  const notation = { weightUnit: fresh.weightUnit, itemCount: itemCountOf(props) }
  return { ...fresh, inputs: withKeptEdit(props.exercise, fresh.inputs, notation) }
}

const isSameInputs = (a: EditRowInputs, b: EditRowInputs) => JSON.stringify(a) === JSON.stringify(b)

/** The working copy of one row of the set editor, and its way back to the logger. */
export function useEditRow(props: EditRowProps, events: EditRowEvents) {
  const state = shallowRef(openedState(props))
  const saving = ref(false)
  const message = ref('')

  const inputs = computed(() => state.value.inputs)
  const baseline = computed(() => rowInputsOf(state.value.draft))
  const weightUnit = computed(() => state.value.weightUnit)
  const itemCount = computed(() => itemCountOf(props))
  const isDirty = computed(() => !isSameInputs(inputs.value, baseline.value))
  const isLocked = computed(() => Boolean(props.disabled) || saving.value)
  const currentDraft = () => assembleEditDraft(state.value.draft, inputs.value)

  function setInput<Name extends keyof EditRowInputs>(name: Name, value: EditRowInputs[Name]): void {
    if (inputs.value[name] === value) return
    message.value = ''
    const changed = { ...inputs.value, [name]: value }
    const time = name === 'second' && timeWithSeconds(inputs.value, changed.second, maxDurationSeconds)
    state.value = { ...state.value, inputs: { ...changed, ...time } }
    const notation = { weightUnit: weightUnit.value, itemCount: itemCount.value }
    if (props.exercise) keepEdit(props.exercise, baseline.value, inputs.value, notation)
    else if (!saving.value) events.onDraftChange(currentDraft())
  }

  function reset(): void {
    if (props.exercise) forgetEdit(props.exercise)
    state.value = freshState(props)
    message.value = ''
    events.onReset()
  }

  /** The logged set no longer holds what the row started from. */
  const isOutdated = computed(() => {
    if (!props.exercise) return false
    const stored = freshState(props)
    return stored.weightUnit !== weightUnit.value || !isSameInputs(stored.inputs, baseline.value)
  })
  watch(
    () => isOutdated.value && !isDirty.value && !saving.value,
    (canFollowSet) => canFollowSet && reset(),
  )

  // The profile has changed whether weights are entered in total. The logger rewrites those of new sets itself.
  watch(itemCount, () => {
    if (!props.exercise) return
    state.value = openedState(props)
    events.onReset()
  })

  watch([() => props.registrationDraft, () => props.weightUnit], ([draft, unit]) => {
    if (!draft || saving.value) return
    const { values } = currentDraft()
    const differs = confirmableDraftFields.some(
      (field) => JSON.stringify(values[field]) !== JSON.stringify(draft.values[field]),
    )
    if (differs || unit !== weightUnit.value) reset()
  })

  async function write(): Promise<string | null | undefined> {
    const draft = currentDraft()
    const { exercise } = props
    if (!exercise) return props.registerDraft?.(draft)
    // An upload during the edit gives the set a new revision, or its lasting id. Only a change from elsewhere conflicts.
    const isConflict = isOutdated.value && exercise.id === draft.exerciseId
    const expectedRevision = isConflict ? draft.expectedRevision : (exercise.revision ?? 0)
    return props.saveEdit?.(exercise, { ...draft, exerciseId: exercise.id, expectedRevision }, weightUnit.value)
  }

  /** Also runs while the row is disabled: the editor disables its rows for the time that it saves them. */
  async function save(): Promise<boolean> {
    if (saving.value) return false
    if (props.exercise && !isDirty.value) return true
    saving.value = true
    try {
      message.value = (await write()) ?? ''
      if (message.value) return false
      await nextTick()
      reset()
      return true
    } catch (error) {
      console.error('Could not save registered set correction', error)
      message.value = translate('drill.setLoggerLocalSaveFailed')
      return false
    } finally {
      saving.value = false
    }
  }

  function getInputSnapshot(): SetInputSnapshot {
    const { values, confirmedFields } = currentDraft()
    return {
      values: copyDraftValues(values),
      weightUnit: weightUnit.value,
      displayItemCount: itemCount.value,
      hasInput: confirmedFields.size > 0,
    }
  }

  function applyCopiedNumericField(snapshot: SetInputSnapshot, field: DraftNumericField): void {
    if (!isLocked.value) setInput(field, carryOverSetValues(snapshot, weightUnit.value, itemCount.value)[field])
  }

  return {
    unitId: computed(() => props.exercise?.unitId ?? props.unitId ?? weightReps),
    inputs,
    baseline,
    weightUnit,
    itemCount,
    isDirty,
    isLocked,
    message,
    setInput,
    reset,
    save,
    getInputSnapshot,
    applyCopiedNumericField,
  }
}
