import { computed, nextTick, type Ref, watch } from 'vue'
import type { NumericCaret } from '@/ui/numbers/numeric-display'
import type { NumericField } from '@/ui/numbers/numeric-field'
import { useTouchNumericController } from '@/ui/numbers/use-touch-numeric-controller'
import type { DeckCore } from '../core/use-deck-core'

interface DeckPadOptions<Id extends string> {
  fields: readonly NumericField<Id>[]
  isOpen: Readonly<Ref<boolean>>
  defaultField: () => NoInfer<Id>
}

/** A keypad of the deck. It is drawn on every device, since the deck has no text inputs, and takes physical keys. */
export function useDeckPad<Id extends string>(core: DeckCore, { fields, isOpen, defaultField }: DeckPadOptions<Id>) {
  const controller = useTouchNumericController({
    fields,
    enabled: isOpen,
    defaultFieldId: defaultField,
    autoFocusOnEnable: false,
  })
  const activeField = computed(() => controller.activeField.value ?? defaultField())
  const textOf = (id: Id) => controller.displayFieldMap.value[id]?.value ?? ''

  function focusNow(id: Id) {
    if (isOpen.value) controller.selectField(id)
  }

  // A text field elsewhere takes the focus from the pad; the next key takes it back.
  function focused<Args extends unknown[]>(press: (...args: Args) => void) {
    return (...args: Args) => {
      if (controller.activeField.value === null) focusNow(defaultField())
      press(...args)
    }
  }

  const wiring = {
    showAdvanceAll: false,
    showSecondaryStepButtons: false,
    onDigit: focused(controller.appendDigit),
    onDecimal: focused(controller.appendDecimal),
    onBackspace: focused(controller.backspaceField),
    onClear: focused(controller.clearField),
    onHeightChange: core.logger.surfaces.touchPadHeightChanged,
    onDragOffsetChange: core.logger.surfaces.touchPadDragged,
  }

  watch([isOpen, () => core.liveDeckContextKey.value, core.cardKey], () => focusNow(defaultField()), {
    immediate: true,
    flush: 'post',
  })

  return {
    isOpen,
    activeField,
    textOf,
    bindings: computed(() => ({ ...controller.padBindings.value, ...wiring, disabled: core.deckBusy.value })),
    caret: computed<NumericCaret | null>(() => {
      if (!isOpen.value || core.deckBusy.value) return null
      return controller.displayFieldMap.value[activeField.value]?.caret ?? 'centered'
    }),
    /** What is logged must be what the lifter sees: false for an empty field, or a value rounded on its way in. */
    shows: (id: Id, value: number) => textOf(id) !== '' && Number(textOf(id).replace(',', '.')) === value,
    focus: (id: Id) => nextTick().then(() => focusNow(id)),
    refresh: controller.refreshFieldFromValue,
    advanceField: controller.advanceField,
  }
}
