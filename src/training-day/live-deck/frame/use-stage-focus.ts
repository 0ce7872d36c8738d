import { watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useEventListener, useTimer } from '@/services/scoped-effects'
import { isByHand } from '@/ui/buttons/hand-presses'
import type { LiveDeck } from '../use-live-deck'

/** By then the second half of a double press is over, which would press what gets the focus. */
const doublePressMs = 300

const firstOf = (...selectors: string[]) =>
  selectors.map((selector) => document.querySelector<HTMLElement>(selector)).find(Boolean)

const openKeypad = () => firstOf('[data-touch-keyboard]')
const mainButton = () => firstOf('[data-stage-focus="main"]:enabled')

/**
 * A focus that no control holds follows the open stage to where its answer is given: the keypad, the main button or the
 * choices. After a touch it goes only near them, since a finger needs no control to have the focus.
 */
export function useStageFocus({ core, stages, footer }: LiveDeck): void {
  const { isActive, stage, cardKey, deckBusy } = core
  const timer = useTimer()
  /** By a key or by a screen reader. */
  let isPressedByKey = true

  const focus = (target: HTMLElement | null | undefined) => target?.focus({ preventScroll: true })
  /** The set editor, another fieldset than those of the deck, holds it for its fields. */
  const isFree = () =>
    document.activeElement?.matches('body, :disabled, [tabindex="-1"]:is([data-stage-focus], :not(fieldset))') ?? true

  const choice = () =>
    firstOf(
      ...['[aria-pressed="true"]', `[data-rir="${stages.tips.goalRir.value}"]`, '[aria-pressed]'].map(
        (likely) => `[data-stage-focus="choices"] ${likely}`,
      ),
    )

  function followStage() {
    if (!isActive.value || deckBusy.value || !isFree()) return
    const area = openKeypad() ?? firstOf('[data-stage-focus="choices"]', '[data-stage-focus="head"]')
    timer.cancel()
    if (!isPressedByKey || openKeypad()) focus(area)
    else timer.start(doublePressMs, () => isFree() && focus(mainButton() ?? choice() ?? area))
  }

  /** On to the main button, past all the other choices. */
  function followChoice(pressed: Element) {
    timer.start(doublePressMs, () => document.activeElement === pressed && focus(mainButton()))
  }

  function notePress(event: Event) {
    isPressedByKey = !(event instanceof MouseEvent && isByHand(event))
    const pressed =
      event.target instanceof Element && event.target.closest('[data-stage-focus="choices"] [aria-pressed]')
    if (event.type === 'click' && isPressedByKey && pressed) followChoice(pressed)
  }

  // A keypad acts as the finger lands or on a hardware key, and some choices keep their clicks to themselves.
  for (const press of ['keydown', 'pointerdown', 'click'])
    useEventListener(document, press, notePress, { capture: true })

  watch(
    [stage, cardKey, isActive, footer.footerActions, stages.effort.showsLargeRestTimer, stages.weight.pad.isOpen],
    (_now, _before, onCleanup) => afterPaintUnlessStale(onCleanup, followStage),
    { immediate: true },
  )

  // The last range of weights has no button for a next one, which had the focus.
  watch(stages.weight.visibleChoices, (_now, _before, onCleanup) =>
    afterPaintUnlessStale(onCleanup, () => {
      if (isActive.value && isFree()) focus(firstOf('[data-stage-focus="choices"]'))
    }),
  )
}
