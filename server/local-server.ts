import { type BackendOptions, createBackend } from './backend'
import { type LocalServer, listenOnLoopback } from './http/listen'
import { createRequestListener, type ListenerOptions } from './http/request-listener'

export interface LocalServerOptions extends BackendOptions, ListenerOptions {
  /** 0 takes any free port. */
  port: number
}

/** The app, its API and the identity service on one origin. */
export async function startLocalServer({
  port,
  serveApp,
  hostNames,
  ...options
}: LocalServerOptions): Promise<LocalServer> {
  const backend = createBackend(options)
  try {
    const server = await listenOnLoopback(port, createRequestListener(backend, { serveApp, hostNames }))
    return { url: server.url, close: () => server.close().finally(backend.db.close) }
  } catch (error) {
    backend.db.close()
    throw error
  }
}
