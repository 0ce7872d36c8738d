/*
 * Mounts the deck in a small Vue app on fake timers and gives tests the deck, its stages and
 * helpers to press and type. Stored state is written before the app is mounted, so it is in place
 * when the deck is set up. The helpers wait after their action, so a test that awaits them sees
 * its effects.
 */
import { onTestFinished, vi } from 'vitest'
import { type App, createApp } from 'vue'
import {
  defaultLiveDeckViewState,
  type LiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { createDeckHost, type TestExerciseFields, testDeckKey } from '../core/deck.fixture'
import type { FooterActionId } from '../flow/footer-actions'
import { type LiveDeck, useLiveDeck } from '../use-live-deck'
import type { DeckStages } from './use-deck-stages'

/** Unmounts the app when the test ends. */
function runOnFakeClock(app: App): void {
  // Fake timers that the test has already installed are kept, along with the time it set on them.
  if (!vi.isFakeTimers()) vi.useFakeTimers()
  onTestFinished(() => {
    // Unmounting comes first, so that cleanup clears its timers on the same fake clock that made
    // them.
    app.unmount()
    vi.useRealTimers()
    vi.restoreAllMocks()
  })
}

/**
 * Even with 0 ms it runs the timers that are due and lets pending promises go on.
 */
export const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms)

type Pad = Pick<DeckStages['weight']['pad'], 'bindings'>

/** Presses the keys one by one; "<" is backspace. */
export async function typeOn({ bindings }: Pad, keys: string) {
  for (const key of keys) {
    // The bindings are read again for each key, because they are recomputed when the state
    // changes.
    if (key === ',') bindings.value.onDecimal()
    else if (key === '<') bindings.value.onBackspace()
    else bindings.value.onDigit(key)
    await pass()
  }
}

/** The real deck on a fake clock. */
export async function openStages(fields: TestExerciseFields = {}, stored?: Partial<LiveDeckViewState>) {
  if (stored) storeLiveDeckChanges(defaultLiveDeckViewState(fields.contextKey ?? testDeckKey), stored)
  const made: (LiveDeck & ReturnType<typeof createDeckHost>)[] = []
  const app = createApp({
    setup() {
      const host = createDeckHost(fields)
      // Setup runs during mount, so the array carries the deck out to the caller.
      made.push({ ...host, ...useLiveDeck(host.session, host.page) })
      return () => null
    },
  })
  runOnFakeClock(app)
  app.mount(document.createElement('div'))
  await pass()

  const [deck] = made
  if (!deck) throw new Error('The deck was not set up')
  return {
    ...deck,
    ...deck.stages,
    // A function, so that each call reads the first card as it is then.
    card: () => deck.host.cards[0],
    press(id: FooterActionId) {
      deck.footer.performFooterAction(id)
      return pass()
    },
    close: () => app.unmount(),
  }
}
