import type { IncomingMessage } from 'node:http'

/** The request's address on this server's own origin, whatever its Host header claims. */
export function requestUrl(request: IncomingMessage): URL {
  const target = request.url?.startsWith('/') ? request.url : '/'
  return new URL(`http://127.0.0.1:${request.socket.localPort ?? 80}${target}`)
}
