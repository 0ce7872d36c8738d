import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'
import { onTestFinished, vi } from 'vitest'

export interface ReceivedRequest {
  method: string
  url: string
  headers: IncomingHttpHeaders
  body: string
}

/** Answers as the backend does, which gives each refusal a code. */
export function replyJson(response: ServerResponse, status: number, body: object): void {
  const answer = status < 400 ? body : { success: false, code: 'refused', ...body }
  response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(answer))
}

/** A real HTTP server for one test, on the page's own origin. Returns what it receives. */
export async function serveOnLoopback(
  answer: (request: ReceivedRequest, response: ServerResponse) => void,
): Promise<ReceivedRequest[]> {
  const received: ReceivedRequest[] = []
  const server = createServer((incoming, response) => {
    void text(incoming).then((body) => {
      const request = { method: incoming.method ?? '', url: incoming.url ?? '', headers: incoming.headers, body }
      received.push(request)
      answer(request, response)
    })
  })
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  location.href = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`
  onTestFinished(() => void server.close().closeAllConnections())
  return received
}

/** The device loses its connection until the test ends. */
export function goOffline(): void {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  window.dispatchEvent(new Event('offline'))
  onTestFinished(() => {
    online.mockRestore()
    window.dispatchEvent(new Event('online'))
  })
}

/** Notes the named window events until the test ends. */
export function recordEvents(...names: string[]): string[] {
  const heard: string[] = []
  const note = (event: Event) => heard.push(event.type)
  for (const name of names) {
    window.addEventListener(name, note)
    onTestFinished(() => window.removeEventListener(name, note))
  }
  return heard
}
