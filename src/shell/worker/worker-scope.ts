// The compiler's own worker types can't stand beside those of the page, so these are the few that the worker uses.

interface ExtendableEvent {
  waitUntil(work: Promise<unknown>): void
}

export interface FetchEvent extends ExtendableEvent {
  request: Request
  respondWith(answer: Promise<Response>): void
}

interface WorkerEvents {
  install: ExtendableEvent
  activate: ExtendableEvent
  fetch: FetchEvent
  message: ExtendableEvent & MessageEvent<unknown>
  error: ErrorEvent
  unhandledrejection: PromiseRejectionEvent
}

interface WorkerScope {
  addEventListener<Type extends keyof WorkerEvents>(type: Type, listener: (event: WorkerEvents[Type]) => void): void
  skipWaiting(): Promise<void>
  clients: {
    claim(): Promise<void>
    matchAll(options: { type: 'window'; includeUncontrolled: boolean }): Promise<Pick<MessagePort, 'postMessage'>[]>
  }
}

declare const self: WorkerScope

export const worker = self
