import { nextTick } from 'vue'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { useEventListener } from '@/services/scoped-effects'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { isDocumentVisible } from '@/training-log/sync/replica-session'

const longestTapHoldMs = 2000

/** These say what they do. A card or a row only tells of what it opens. */
const namedActions = '.ui-btn, .ui-action, .ui-icon-btn, .ui-link, [role="menuitem"]'

/** What a button says that it does. The numbers on it may go on. */
function wordsOn(target: EventTarget | null): string | undefined {
  const button = target instanceof Element ? target.closest(namedActions) : null
  return button?.textContent.replace(/\d+/g, '')
}

/**
 * A tap that comes before `isReady` happens then, unless what was tapped has gone, or does something else by now. After two
 * seconds it goes through in any case.
 */
export function holdTaps(isReady: Promise<unknown>): void {
  const timeLimit = new Promise((resolve) => setTimeout(resolve, longestTapHoldMs))
  const end = Promise.race([isReady, timeLimit])
  function hold(event: MouseEvent): void {
    event.preventDefault()
    event.stopImmediatePropagation()
    const { target } = event
    const words = wordsOn(target)
    // What has been read shows only with the next render.
    void end
      .then(() => nextTick())
      .then(() => {
        if (target instanceof Node && target.isConnected && wordsOn(target) === words)
          target.dispatchEvent(new MouseEvent('click', event))
      })
  }
  window.addEventListener('click', hold, { capture: true })
  void end.then(() => window.removeEventListener('click', hold, { capture: true }))
}

/**
 * Has the tab in which the lifter changes something keep the diary. Gives the function to call when they come to this one. It
 * resolves once the tab shows what another has stored: a tap on what it showed before would undo some of that.
 */
export function useDiaryTurn({ cache: { keeper }, takeTurn }: DeviceReplica): () => Promise<void> {
  async function takeDiaryTurn(): Promise<void> {
    if (keeper.isKeeper()) return
    const taking = takeTurn().catch((error: unknown) => {
      console.warn('[TrainingRoot] Could not read what another tab has stored', error)
    })
    holdTaps(taking)
    await taking
  }

  useEventListener(window, pendingMutationQueuedEvent, () => {
    if (document.hasFocus() || keeper.hasTurn()) void takeDiaryTurn()
    // It was begun here before the lifter went to another tab, which has yet to hear of it.
    else keeper.passTurnOn()
  })
  useEventListener(window, 'storage', () => {
    if (isDocumentVisible() && keeper.isTurnFree()) void takeDiaryTurn()
  })
  return takeDiaryTurn
}
