import { once } from 'node:events'
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'

export interface LocalServer {
  url: string
  close(): Promise<void>
}

/** Longer than the minute or so for which callers and proxies keep one: a request on a connection that just closes fails. */
const keepAliveTimeout = 75_000

/** Reachable from this machine only. Port 0 takes any free one. */
export async function listenOnLoopback(port: number, listener: RequestListener): Promise<LocalServer> {
  const server = createServer({ keepAliveTimeout }, listener).listen(port, '127.0.0.1')
  await once(server, 'listening')
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      server.close().closeAllConnections()
      await once(server, 'close')
    },
  }
}
