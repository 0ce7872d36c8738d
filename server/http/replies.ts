import type { ServerResponse } from 'node:http'
import { narrowed } from '@/domain/basics/narrow-json'
import { compress, takesCompressed, wantsCompression } from './compression'

const compressedAnswers = new WeakMap<object, Buffer>()

function send(response: ServerResponse, status: number, type: string, content: Buffer, isCompressed: boolean): void {
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'Content-Length': content.length,
    'Cache-Control': 'no-store',
    'X-Content-Type-Options': 'nosniff',
    ...(isCompressed && { 'Content-Encoding': 'gzip' }),
  })
  response.end(content)
}

async function sendText(response: ServerResponse, status: number, type: string, text: string): Promise<void> {
  const plain = Buffer.from(text)
  const isCompressed = wantsCompression(response.req, plain.length)
  send(response, status, type, isCompressed ? await compress(plain, { level: 3 }) : plain, isCompressed)
}

async function compressOnce(answer: object): Promise<Buffer> {
  const compressed = compressedAnswers.get(answer) ?? (await compress(narrowed(JSON.stringify(answer))))
  compressedAnswers.set(answer, compressed)
  return compressed
}

/** A frozen body is one that many ask for: it is written and compressed for the first of them. */
export async function sendJson(response: ServerResponse, status: number, body: object): Promise<void> {
  const type = 'application/json'
  if (Object.isFrozen(body) && takesCompressed(response.req))
    send(response, status, type, await compressOnce(body), true)
  else await sendText(response, status, type, JSON.stringify(body))
}

export function sendPage(response: ServerResponse, status: number, html: string): Promise<void> {
  response.setHeader('Content-Security-Policy', "frame-ancestors 'none'")
  return sendText(response, status, 'text/html', html)
}
