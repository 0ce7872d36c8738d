import type { ServerResponse } from 'node:http'
import { compress, wantsCompression } from './compression'

async function sendText(response: ServerResponse, status: number, type: string, text: string): Promise<void> {
  const plain = Buffer.from(text)
  const isCompressed = wantsCompression(response.req, plain.length)
  const content = isCompressed ? await compress(plain, { level: 3 }) : plain
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'Content-Length': content.length,
    'Cache-Control': 'no-store',
    'X-Content-Type-Options': 'nosniff',
    ...(isCompressed && { 'Content-Encoding': 'gzip' }),
  })
  response.end(content)
}

export function sendJson(response: ServerResponse, status: number, body: object): Promise<void> {
  return sendText(response, status, 'application/json', JSON.stringify(body))
}

export function sendPage(response: ServerResponse, status: number, html: string): Promise<void> {
  response.setHeader('Content-Security-Policy', "frame-ancestors 'none'")
  return sendText(response, status, 'text/html', html)
}
