import type { IncomingMessage } from 'node:http'
import { CallError } from '../calls/call-error'

const ownNames = ['127.0.0.1', 'localhost']

/** These open an account without any secret, which is safe only while nobody reaches this machine from outside. */
const needsNoSecret = (path: string) => path === '/dev_login' || path.endsWith(':signInWithIdp')

const forbidden = (message: string) => new CallError(403, 'forbidden', message)

/**
 * Refuses a request for a name that is neither this machine's nor one of `proxiedNames`. A foreign page can point a name
 * of its own at this machine and would then be free to read the answers.
 */
export function createHostGuard(proxiedNames: readonly string[] = []) {
  const names = new Set([...ownNames, ...proxiedNames.map((name) => name.toLowerCase())])
  return ({ headers }: IncomingMessage, path: string): void => {
    const name = (headers.host ?? '').toLowerCase().replace(/:\d+$/, '')
    if (!names.has(name)) throw forbidden('This server is not known by that name. TOVRIK_HOST_NAMES may list it.')
    // A proxy may pass everybody's requests on under this machine's name.
    if (proxiedNames.length > 0 && needsNoSecret(path)) throw forbidden('This sign-in is closed behind a proxy.')
  }
}
