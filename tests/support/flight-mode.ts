import type { RequestListener } from 'node:http'

/** A phone in flight mode carries this cookie. */
export const flightModeCookie = 'flight-mode'

/** The browser's offline switch leaves a service worker its network, so the host hangs up on such a phone as well. */
export function unreachableInFlight(serveApp: RequestListener): RequestListener {
  return (request, response) => {
    if (request.headers.cookie?.includes(flightModeCookie)) response.destroy()
    else serveApp(request, response)
  }
}
