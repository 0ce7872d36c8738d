import { computed, type MaybeRefOrGetter, type Ref, ref, shallowRef, toValue, watch } from 'vue'
import { useEventListener } from '@/services/scoped-effects'
import { type NumericDisplayField, numericDisplayOf } from './numeric-display'
import { createNumericDrafts, type NumericDrafts } from './numeric-drafts'
import { allowsDecimal, emptyAdvanceText, formatFieldValue, type NumericField } from './numeric-field'
import { createNumericKeys, padBindingsOf } from './numeric-keys'
import { isTextEntry } from './text-entry'
import { useDesktopKeyboardMode } from './use-desktop-keyboard-mode'

export interface TouchNumericOptions<Id extends string> {
  /** In the order in which advancing moves through them. */
  fields: MaybeRefOrGetter<readonly NumericField<Id>[]>
  enabled: MaybeRefOrGetter<boolean>
  /** The field that keys act on while none is active; without it, the first. */
  defaultFieldId?: MaybeRefOrGetter<NoInfer<Id> | null | undefined>
  autoFocusOnEnable?: boolean
  /** Lets the fields turn into ordinary inputs on a desktop. */
  desktopKeyboard?: boolean
}

/** What an untouched field shows counts as entered when the lifter moves on from it. */
function finishField(field: NumericField, drafts: NumericDrafts) {
  const fallbackText = field.value.value === null && !drafts.draftOf(field) ? emptyAdvanceText(field) : ''
  const untouchedText = drafts.isFresh(field) ? drafts.shownText(field) : ''
  const text = fallbackText || untouchedText
  if (text.trim()) drafts.commit(field, text)
  else drafts.setFresh(field, false)
}

function useDisplays<Id extends string>(
  fields: Readonly<Ref<readonly NumericField<Id>[]>>,
  displayOf: (field: NumericField<Id>) => NumericDisplayField<Id>,
) {
  const displayFields = computed(() => fields.value.map(displayOf))
  const displayFieldMap = computed(() => {
    const map: Partial<Record<Id, NumericDisplayField<Id>>> = {}
    for (const display of displayFields.value) map[display.id] = display
    return map
  })
  return { displayFields, displayFieldMap }
}

/** The system's keyboard comes up for such a field, and the pad must make room. */
function onOtherTextEntry(listener: () => unknown): void {
  useEventListener(document, 'focusin', ({ target }) => {
    if (isTextEntry(target) && !target.closest('[data-touch-input-field]')) listener()
  })
}

/** Runs a screen's numeric fields: which one is being edited, what each shows, and what the pad's keys do. */
export function useTouchNumericController<Id extends string>(options: TouchNumericOptions<Id>) {
  const { autoFocusOnEnable = true, desktopKeyboard = false } = options
  const fields = computed(() => toValue(options.fields))
  const isEnabled = computed(() => toValue(options.enabled))
  const activeField: Ref<Id | null> = shallowRef(null)
  const keyboardOpen = ref(false)
  const isDesktopMode = useDesktopKeyboardMode(desktopKeyboard, closeKeyboard)
  const showKeyboard = computed(() => isEnabled.value && keyboardOpen.value && !isDesktopMode.value)

  const fieldsById = computed(() => new Map(fields.value.map((field) => [field.id, field])))
  const fieldOf = (id: Id | null) => (id === null ? undefined : fieldsById.value.get(id))
  const defaultId = () => toValue(options.defaultFieldId) ?? fields.value[0]?.id ?? null
  const currentField = computed(() => fieldOf(activeField.value ?? defaultId()))
  const isFieldActive = (id: Id) => showKeyboard.value && activeField.value === id

  const drafts = createNumericDrafts()
  const keys = createNumericKeys(currentField, drafts)
  const resetFieldState = () => drafts.reset(fields.value)

  function leaveActiveField() {
    const field = fieldOf(activeField.value)
    if (field) drafts.settle(field)
  }

  function selectField(id: Id) {
    const field = fieldOf(id)
    if (!field) return
    leaveActiveField()
    keyboardOpen.value = true
    activeField.value = id
    if (isDesktopMode.value) drafts.setFresh(field, false)
    else drafts.rewrite(field, true)
  }

  function closeKeyboard() {
    leaveActiveField()
    keyboardOpen.value = false
    activeField.value = null
  }

  function advanceField() {
    const field = currentField.value
    if (!field) return closeKeyboard()
    finishField(field, drafts)
    // Storing the value may have changed the list.
    const index = fields.value.findIndex(({ id }) => id === field.id)
    const next = index < 0 ? undefined : fields.value[index + 1]
    if (next) selectField(next.id)
    else closeKeyboard()
  }

  function refreshFieldFromValue(id: Id, fresh = true) {
    const field = fieldOf(id)
    if (field) drafts.rewrite(field, fresh)
  }

  function enterFromKeyboard(id: Id, text: string | null) {
    const field = fieldOf(id)
    if (!field || !isEnabled.value) return
    activeField.value = id
    drafts.enterFromKeyboard(field, text ?? '')
  }

  function displayOf(field: NumericField<Id>): NumericDisplayField<Id> {
    const text = drafts.draftOf(field) ?? formatFieldValue(field)
    const display = numericDisplayOf(field, { text, active: isFieldActive(field.id), isFresh: drafts.isFresh(field) })
    if (!desktopKeyboard) return display
    return {
      ...display,
      keyboardInput: isDesktopMode.value,
      inputmode: allowsDecimal(field) ? 'decimal' : 'numeric',
      'onUpdate:value': (entered) => enterFromKeyboard(field.id, entered),
      onFocus: () => selectField(field.id),
      onBlur: closeKeyboard,
    }
  }

  watch(
    () => fields.value.map((field) => field.value.value),
    () => {
      for (const field of fields.value) if (field.id !== activeField.value) drafts.rewrite(field)
    },
  )

  watch(
    isEnabled,
    (enabled) => {
      resetFieldState()
      keyboardOpen.value = enabled && autoFocusOnEnable
      activeField.value = keyboardOpen.value ? defaultId() : null
    },
    { immediate: true },
  )

  onOtherTextEntry(() => showKeyboard.value && closeKeyboard())

  return {
    ...keys,
    ...useDisplays(fields, displayOf),
    padBindings: computed(() => padBindingsOf(keys)),
    activeField,
    showKeyboard,
    selectField,
    closeKeyboard,
    advanceField,
    refreshFieldFromValue,
    resetFieldState,
  }
}
