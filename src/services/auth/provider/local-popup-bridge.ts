import { recordOrEmpty } from '@/domain/basics/unknown-values'

/**
 * The web client hears its pop-up through a script that it loads from the provider. This stands in for that script,
 * so that the pop-up of the local identity service can answer without leaving this machine.
 */
export function installLocalPopupBridge(): void {
  const frame = {
    restyle: async () => {},
    ping: async (done: () => void) => done(),
    send(_type: string, _data: unknown, done: (answer: unknown[]) => void) {
      try {
        done([{ webStorageSupport: true }])
      } catch {
        // The client throws after a good answer too.
      }
    },
    register(type: string, handler: (data: unknown) => void) {
      window.addEventListener('message', (event) => {
        if (event.origin === location.origin && recordOrEmpty(event.data).type === type) handler(event.data)
      })
    },
  }
  const getContext = () => ({
    open: async (_options: unknown, opened: (one: typeof frame) => unknown) => opened(frame),
  })
  Object.assign(window, { gapi: { iframes: { Iframe: class {}, CROSS_ORIGIN_IFRAMES_FILTER: {}, getContext } } })
}
