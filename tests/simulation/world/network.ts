import { dataPositionHeader } from '@/domain/api/shared-wire'
import { type BackendRequest, failureAnswer } from '../../../server/backend'
import { CallError } from '../../../server/calls/call-error'
import type { Dice } from '../dice'
import type { Process } from './clock'
import type { Answer } from './strangers'
import type { Surroundings } from './surroundings'

const refusals = [401, 408, 426, 429, 500, 502, 503, 504] as const
export const networkFaults = ['lost', 'unanswered', 'delayed', 'repeated', 'answer lost', ...refusals] as const
export type NetworkFault = (typeof networkFaults)[number]

const dataLost = 425

export type Network = ReturnType<typeof createNetwork>

function requestOf(address: string, { method = 'GET', headers, body }: RequestInit): BackendRequest {
  const url = new URL(address)
  const sent = new Headers(headers)
  const bearer = sent.get('Authorization')?.replace('Bearer ', '') ?? null
  const dataPosition = sent.get(dataPositionHeader) ?? undefined
  const input = typeof body === 'string' ? JSON.parse(body) : Object.fromEntries(url.searchParams)
  return { method, path: url.pathname, bearer, dataPosition, input }
}

/** The platform's own would read its body from a stream, in real time. */
function responseOf({ status, body, dataPosition }: Answer) {
  const isPage = typeof body === 'string'
  const text = isPage ? body : JSON.stringify(body)
  return {
    status,
    ok: status >= 200 && status < 300,
    headers: new Headers({
      'Content-Type': isPage ? 'text/html' : 'application/json',
      [dataPositionHeader]: dataPosition ?? '',
    }),
    text: async () => text,
    json: async (): Promise<unknown> => JSON.parse(text),
  }
}

/** One device's way to the server. A request that has left arrives whatever becomes of the app that sent it. */
export function createNetwork({ clock, server, trace }: Surroundings, dice: () => Dice) {
  const state = {
    isOnline: true,
    /** Until then, every request has this chance to meet one of these faults. */
    trouble: { untilMs: 0, share: 0, faults: [] as readonly NetworkFault[] },
    /** When the server last refused a request because it was set back, or would have. */
    heardOfLossMs: 0,
    /** It has yet to give back what was lost then, and may die before it has stored that. */
    isGivingBack: false,
    /** When it last learned what the other devices have changed. */
    synchronisedMs: 0,
  }
  const latencyMs = () => dice().between(10, dice().chance(0.1) ? 1500 : 150)

  function nextFault(): NetworkFault | undefined {
    const { untilMs, share, faults } = state.trouble
    return clock.now() < untilMs && dice().chance(share) ? dice().pick(faults) : undefined
  }

  function deliver(request: BackendRequest, fault: NetworkFault | undefined): Answer | null {
    const isDropped = fault === 'lost' || fault === 'unanswered'
    const injected = typeof fault === 'number' ? failureAnswer(new CallError(fault, 'injected', 'Injected')) : null
    const answer = isDropped ? null : (injected ?? server.answer(structuredClone(request)))
    trace(() => `${request.path} ${fault ?? ''} → ${answer?.status ?? 'nothing'} ${JSON.stringify(request.input)}`)
    if (!injected && answer && (answer.status === 400 || answer.status === 500))
      throw new Error(`The server answered ${request.path} with ${answer.status}: ${JSON.stringify(answer.body)}`)
    return fault === 'answer lost' ? null : answer
  }

  function fetchFor(process: Process) {
    return (address: string, options: RequestInit = {}) =>
      new Promise((resolve, reject) => {
        options.signal?.addEventListener('abort', () => reject(options.signal?.reason))
        const request = requestOf(address, options)
        const fault = state.isOnline ? nextFault() : 'lost'
        const wayMs = fault === 'delayed' ? dice().between(2000, 60_000) : latencyMs()
        // A late copy of a refused request is spared: nothing could tell it from the device's own next try.
        let isRefused = false
        const repeat = () => isRefused || deliver(request, fault)
        if (fault === 'repeated') clock.after(wayMs + dice().between(1, 60_000), repeat)
        clock.after(wayMs, () => {
          const answer = deliver(request, fault)
          isRefused = answer !== null && answer.status >= 400
          const response = answer && responseOf(answer)
          const settle = () => {
            if (response?.status === dataLost) Object.assign(state, { heardOfLossMs: clock.now(), isGivingBack: true })
            if (response?.ok && answer?.dataPosition && request.path === '/sync_client')
              Object.assign(state, { isGivingBack: false, synchronisedMs: clock.now() })
            if (response) resolve(response)
            else reject(new TypeError('Failed to fetch'))
          }
          if (fault !== 'unanswered') clock.after(latencyMs(), settle, process)
        })
      })
  }

  return Object.assign(state, { fetchFor })
}
