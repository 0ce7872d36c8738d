import type { IncomingMessage } from 'node:http'
import { badRequest, CallError } from '../calls/call-error'

/** Far above the largest program, because a refused change is lost. */
export const longestChangeBytes = 8 * 1024 * 1024
/** Whoever isn't signed in has little to say, and while one large body is read, everybody else waits. */
export const longestStrangerBytes = 16 * 1024
/** Deeper JSON overflows the stack of whatever walks it. */
const maxJsonDepth = 40

async function readBodyText(request: IncomingMessage, longestBytes: number): Promise<string> {
  const chunks: Buffer[] = []
  let size = 0
  try {
    // The excess is read and thrown away: a client that is cut off while sending never sees the refusal.
    for await (const chunk of request) {
      size += chunk.length
      if (size <= longestBytes) chunks.push(chunk)
    }
  } catch {
    throw badRequest('The body was broken off.')
  }
  if (size > longestBytes) throw new CallError(413, 'body_too_large', 'The body is too large.')
  return Buffer.concat(chunks).toString()
}

function isDeeperThan(value: unknown, levels: number): boolean {
  if (typeof value !== 'object' || value === null) return false
  return levels === 0 || Object.values(value).some((child) => isDeeperThan(child, levels - 1))
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    throw badRequest('The body is not JSON.')
  }
}

export async function readJsonBody(request: IncomingMessage, longestBytes: number): Promise<unknown> {
  const body = parseJson(await readBodyText(request, longestBytes))
  if (isDeeperThan(body, maxJsonDepth)) throw badRequest('The body is nested too deeply.')
  return body
}

export async function readFormBody(request: IncomingMessage): Promise<Record<string, string>> {
  return Object.fromEntries(new URLSearchParams(await readBodyText(request, longestStrangerBytes)))
}
