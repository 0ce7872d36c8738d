import type { IncomingMessage } from 'node:http'
import { promisify } from 'node:util'
import { gzip } from 'node:zlib'

/** Below this the saving is smaller than a packet. */
const minCompressedBytes = 1024

export const compress = promisify(gzip)

export function takesCompressed({ headers }: IncomingMessage): boolean {
  const isGzip = (offer: string) => /^\s*gzip\s*(;\s*q=(?!0(\.0*)?\s*$).*)?$/i.test(offer)
  return String(headers['accept-encoding']).split(',').some(isGzip)
}

export function wantsCompression(request: IncomingMessage, size: number): boolean {
  return size >= minCompressedBytes && takesCompressed(request)
}
