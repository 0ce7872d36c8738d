import type { IncomingMessage } from 'node:http'
import { isIPv6 } from 'node:net'

const networkGroups = 4

/** One connection of IPv6 has all addresses that begin with the same 64 bits. */
function networkOf(address: string): string {
  const [head = [], tail = []] = address.split('::').map((part) => part.split(':').filter(Boolean))
  const zeros = Array<string>(Math.max(0, 8 - head.length - tail.length)).fill('0')
  return [...head, ...zeros, ...tail].slice(0, networkGroups).join(':')
}

/**
 * Tells those apart who ask through a proxy. It adds whom it serves to the end of the list; what stands before that anybody
 * may have written. Without a proxy everybody is this machine.
 */
export function callerOf({ headers }: IncomingMessage, isProxied: boolean): string {
  const forwarded = isProxied ? headers['x-forwarded-for']?.toString() : undefined
  const address =
    forwarded
      ?.split(',')
      .at(-1)
      ?.trim()
      .replace(/^::ffff:(?=\d+\.)/i, '') ?? ''
  return isIPv6(address) ? networkOf(address) : address
}
