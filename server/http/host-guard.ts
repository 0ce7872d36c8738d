import type { IncomingMessage } from 'node:http'
import { CallError } from '../calls/call-error'

const ownNames = ['127.0.0.1', 'localhost']

/** These open an account without any secret, which is safe only while nobody reaches this machine from outside. */
const needsNoSecret = (path: string) => path === '/dev_login' || path.endsWith(':signInWithIdp')

/** Most proxies tell whom they serve, or speak the first version of HTTP, which no browser does. */
const isPassedOn = ({ headers, httpVersion }: IncomingMessage) =>
  httpVersion === '1.0' || ['x-forwarded-for', 'x-real-ip', 'forwarded', 'via'].some((name) => name in headers)

const forbidden = (message: string) => new CallError(403, 'forbidden', message)

/**
 * Refuses a request for a name that is neither this machine's nor one of `proxiedNames`. A foreign page can point a name
 * of its own at this machine and would then be free to read the answers. Tells whether the others may come through a proxy.
 */
export function createHostGuard(proxiedNames: readonly string[] = []) {
  const names = new Set([...ownNames, ...proxiedNames.map((name) => name.toLowerCase())])
  return (request: IncomingMessage, path: string): boolean => {
    const name = (request.headers.host ?? '').toLowerCase().replace(/:\d+$/, '')
    if (!names.has(name)) throw forbidden('This server is not known by that name. TOVRIK_HOST_NAMES may list it.')
    // A proxy may pass everybody's requests on under this machine's name, also when nobody has named a host.
    const isProxied = proxiedNames.length > 0 || isPassedOn(request)
    if (isProxied && needsNoSecret(path)) throw forbidden('This sign-in is closed behind a proxy.')
    return isProxied
  }
}
