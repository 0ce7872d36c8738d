import { afterEach, beforeEach, vi } from 'vitest'
import { type App, createApp, h } from 'vue'
import { createDeckHost } from '../core/deck.fixture'
import type { LiveDeckProps } from '../core/deck-props'
import { useDeckCore } from '../core/use-deck-core'
import { defaultLiveDeckViewState, type LiveDeckViewState, storeLiveDeckChanges } from '../core/view-state'
import { useDeckController } from '../flow/use-deck-controller'
import { type DeckStages, useDeckStages } from './use-deck-stages'

const apps: App[] = []

beforeEach(() => {
  vi.useFakeTimers()
})

afterEach(() => {
  for (const app of apps.splice(0)) app.unmount()
  vi.useRealTimers()
  vi.restoreAllMocks()
  localStorage.clear()
})

export const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms)

type Pad = Pick<DeckStages['weight']['pad'], 'bindings'>

/** Presses the keys one by one; "<" is backspace. */
export async function typeOn({ bindings }: Pad, keys: string) {
  for (const key of keys) {
    if (key === ',') bindings.value.onDecimal()
    else if (key === '<') bindings.value.onBackspace()
    else bindings.value.onDigit(key)
    await pass()
  }
}

function useWholeDeck(props: Required<LiveDeckProps>) {
  const core = useDeckCore(props, vi.fn())
  return { core, ...useDeckController(core, useDeckStages) }
}

/** The real flow and stages on a fake clock. As in the app, a changed card reaches them only with the next render. */
export async function openStages(overrides: Partial<LiveDeckProps> = {}, stored: Partial<LiveDeckViewState> = {}) {
  const host = createDeckHost(overrides)
  storeLiveDeckChanges(defaultLiveDeckViewState(host.props.contextKey), stored)
  let made: ReturnType<typeof useWholeDeck> | undefined
  const deck = {
    props: Object.keys(host.props),
    setup(props: Required<LiveDeckProps>) {
      made = useWholeDeck(props)
      return () => null
    },
  }
  const app = createApp({ render: () => h(deck, { ...host.props }) })
  apps.push(app)
  app.mount(document.createElement('div'))
  await pass()

  if (!made) throw new Error('The deck did not mount')
  const { core, stages, footer } = made
  return {
    core,
    ...stages,
    host: host.props,
    card: () => host.props.cards[0],
    press(id: Parameters<typeof footer.performFooterAction>[0]) {
      footer.performFooterAction(id)
      return pass()
    },
  }
}
