import type { ServerResponse } from 'node:http'
import { narrowed } from '@/domain/basics/narrow-json'
import { compress, takesCompressed, wantsCompression } from './compression'

interface WrittenAnswer {
  plain: Buffer
  compressed: Promise<Buffer>
}

const writtenAnswers = new WeakMap<object, WrittenAnswer>()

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

function writeOnce(answer: object): WrittenAnswer {
  const known = writtenAnswers.get(answer)
  if (known) return known
  const plain = Buffer.from(narrowed(JSON.stringify(answer)))
  const written = { plain, compressed: compress(plain) }
  writtenAnswers.set(answer, written)
  return written
}

/** A frozen body is one that many ask for: it is written and compressed for the first of them. */
export async function sendJson(response: ServerResponse, status: number, body: object): Promise<void> {
  const type = 'application/json'
  if (!Object.isFrozen(body)) return sendText(response, status, type, JSON.stringify(body))
  const { plain, compressed } = writeOnce(body)
  const isCompressed = takesCompressed(response.req)
  send(response, status, type, isCompressed ? await compressed : plain, isCompressed)
}

export function sendPage(response: ServerResponse, status: number, html: string): Promise<void> {
  response.setHeader('Content-Security-Policy', "frame-ancestors 'none'")
  return sendText(response, status, 'text/html', html)
}
