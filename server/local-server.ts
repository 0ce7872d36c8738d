import type { RequestListener } from 'node:http'
import { type BackendOptions, createBackend } from './backend'
import { type LocalServer, listenOnLoopback } from './http/listen'
import { createRequestListener } from './http/request-listener'

export interface LocalServerOptions extends BackendOptions {
  /** 0 takes any free port. */
  port: number
  /** Answers what is neither the API's nor the identity service's. */
  serveApp?: RequestListener
}

/** The app, its API and the identity service on one origin. */
export async function startLocalServer({ port, serveApp, ...options }: LocalServerOptions): Promise<LocalServer> {
  const backend = createBackend(options)
  try {
    const server = await listenOnLoopback(port, createRequestListener(backend, serveApp))
    return { url: server.url, close: () => server.close().finally(backend.db.close) }
  } catch (error) {
    backend.db.close()
    throw error
  }
}
