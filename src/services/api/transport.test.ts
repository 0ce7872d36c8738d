import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { computed } from 'vue'
import type { ProgramReply } from '@/domain/api/plan-wire'
import { raiseAccountGeneration } from '../account/account-generation'
import { buildSettings } from '../build-settings'
import { classifySendFailure } from '../queues/send-failure'
import { ApiClient } from './api-client'
import { ApiError, errorStatusOf, isNetworkFailure } from './api-error'
import { buildApiUrl, checkApiHostSettings } from './api-url'
import { goOffline, recordEvents, replyJson, serveOnLoopback } from './loopback-backend.fixture'
import { setCredentialRefresher } from './network-credential'
import { isOffline } from './network-status'
import { apiGet, apiPost, apiTimeoutMs } from './transport'

const upgrade = 'tovrik:client-upgrade-required'
const relogin = 'auth_relogin_required'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const failureOf = (reply: Promise<unknown>) => reply.catch((failure: unknown) => failure)

describe("the backend's refusal", () => {
  test.each([
    [404, 'token', 'day_not_found', []],
    [500, 'token', 'internal_error', []],
    [401, 'token', 'unauthorized', [relogin]],
    [403, 'token', 'account_closed', [relogin]],
    [401, '', 'unauthorized', []],
    [426, '', 'client_too_old', [upgrade]],
  ])('%i with credential "%s" and code %s raises %j', async (status, credential, code, events) => {
    await serveOnLoopback((_, response) => replyJson(response, status, { code, currentRevision: 7 }))
    const heard = recordEvents(upgrade, relogin)
    const error = await failureOf(apiGet('/fetch_day', [], credential))
    expect(error).toBeInstanceOf(ApiError)
    expect(error).toMatchObject({ message: `API error ${status}`, status, code, data: { currentRevision: 7 } })
    expect(heard).toEqual(events)
  })

  test('asks nobody to sign in when it arrives after a change of account', async () => {
    await serveOnLoopback((_, response) => {
      raiseAccountGeneration()
      replyJson(response, 401, {})
    })
    const heard = recordEvents(relogin)
    await expect(apiGet('/fetch_day', [], 'token')).rejects.toMatchObject({ status: 401 })
    expect(heard).toEqual([])
  })

  test('of an error report asks for no new credential, as the failures after each would be reported again', async () => {
    await serveOnLoopback((_, response) => replyJson(response, 401, {}))
    const heard = recordEvents(relogin)
    await expect(ApiClient.reportClientErrors('token', { events: [] })).rejects.toMatchObject({ status: 401 })
    expect(heard).toEqual([])
  })
})

describe('an answer', () => {
  const html = '<!doctype html><title>Welcome</title>'

  test.each([
    ['a page of another project', 404, html],
    ['a server that only serves files', 405, ''],
    ["a proxy's limit", 413, html],
    ["a proxy's login", 401, html],
    ['a forbidden page', 403, html],
    ['a maintenance page', 503, html],
    ['a demand to upgrade', 426, html],
    ["a captive network's page", 200, html],
    ['an empty success', 204, ''],
    ['JSON that breaks off', 200, '{"success": tr'],
    ["another project's refusal", 404, '{"error": "Not found"}'],
    ["another project's success", 200, '{"success": true}'],
    ['an earlier release', 404, '{"success": false, "code": "unknown_call"}'],
    ['a server that is asked under another name', 403, '{"success": false, "code": "forbidden"}'],
  ])('of %s (%i) is none of the backend', async (_, status, body) => {
    const type = body.startsWith('{') ? 'application/json' : 'text/html'
    await serveOnLoopback((__, response) => response.writeHead(status, { 'Content-Type': type }).end(body))
    const heard = recordEvents(upgrade, relogin)
    const error = await failureOf(apiPost<ProgramReply>('/create_program', ['success', 'program'], 'token', {}))
    expect([isNetworkFailure(error), errorStatusOf(error), classifySendFailure(error), heard]).toEqual([
      true,
      null,
      'retry',
      [],
    ])
  })

  test.each([
    { success: true, program: null },
    { success: false, message: 'No' },
  ])('of %j is for its reader', async (reply) => {
    await serveOnLoopback((_, response) => replyJson(response, 200, reply))
    expect(await apiPost<ProgramReply>('/create_program', ['success', 'program'], 'token', {})).toEqual(reply)
  })
})

describe('a call that is cut short', () => {
  test.each([
    ['the time limit', () => vi.advanceTimersByTime(apiTimeoutMs), 'AbortError', 'Network request timed out'],
    ['going offline', goOffline, 'TypeError', 'Network connection lost'],
    ['its caller', (caller: AbortController) => caller.abort(new TypeError('Left')), 'TypeError', 'Left'],
  ])('by %s while the body is read leaves nothing behind', async (_, cut, name, message) => {
    await serveOnLoopback((__, response) => response.writeHead(200, { 'Content-Type': 'application/json' }).write('{'))
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    const [added, removed] = [vi.spyOn(window, 'addEventListener'), vi.spyOn(window, 'removeEventListener')]
    const caller = new AbortController()
    const readBody = Response.prototype.json
    vi.spyOn(Response.prototype, 'json').mockImplementation(function (this: Response) {
      const body = readBody.call(this)
      cut(caller)
      return body
    })
    const error = await failureOf(apiGet('/endless', [], null, {}, { signal: caller.signal }))
    expect(error).toMatchObject({ name, message })
    expect(isNetworkFailure(error)).toBe(true)
    expect(vi.getTimerCount()).toBe(0)
    expect(removed.mock.calls).toEqual(added.mock.calls)
  })

  test('offline, nothing is sent, and whoever watches the connection sees it', async () => {
    const received = await serveOnLoopback((_, response) => response.end())
    const watched = computed(isOffline)
    expect(watched.value).toBe(false)
    goOffline()
    await expect(apiGet('/fetch_day', [])).rejects.toThrow('Network request unavailable while offline')
    expect([watched.value, received]).toEqual([true, []])
  })
})

describe('a local identity', () => {
  test('is swapped for the same user’s network credential', async () => {
    const received = await serveOnLoopback((_, response) => replyJson(response, 200, {}))
    setCredentialRefresher(async () => 'ada')
    await apiPost('/add_day', [], 'local-user~ada', { dayId: 'd' })
    expect(received).toMatchObject([
      { body: '{"dayId":"d"}', headers: { authorization: 'Bearer ada', 'x-tovrik-client-contract-version': '2' } },
    ])
  })

  test.each([null, 'local-user~ada', 'bob'])('sends nothing when the refresh gives %s', async (fresh) => {
    const received = await serveOnLoopback((_, response) => response.end())
    setCredentialRefresher(async () => fresh)
    await expect(apiGet('/fetch_day', [], 'local-user~ada')).rejects.toThrow('Network authentication is unavailable')
    expect(received).toEqual([])
  })
})

describe('addresses', () => {
  test('a query keeps empty values and drops absent ones', () => {
    const url = buildApiUrl('//fetch_day', { a: '', b: undefined, c: 'x&y' }, 'https://api.example/v1//')
    expect(url).toBe('https://api.example/v1/fetch_day?a=&c=x%26y')
  })

  test.each(['http://api.example', 'https://other.example', 'https://api.example/v1', 'api'])(
    'a build with the API host %s does not start',
    (configuredApiHost) => {
      const settings = { ...buildSettings, productionApiOrigin: 'https://api.example', configuredApiHost }
      expect(() => checkApiHostSettings(settings)).toThrow('configuredApiHost must use the canonical')
    },
  )
})

describe('on a development host', () => {
  test('listed endpoints fail until an empty list ends it', async () => {
    await serveOnLoopback((_, response) => replyJson(response, 200, {}))
    history.replaceState(null, '', '?dev_fail_api=fetch_day, /sync_client')
    await expect(apiGet('/fetch_day', [])).rejects.toThrow('Forced local dev API failure for /fetch_day')
    history.replaceState(null, '', '/')
    await expect(apiGet('/sync_client', [])).rejects.toThrow('Forced local dev API failure')
    history.replaceState(null, '', '?dev_fail_api=')
    expect(await apiGet('/sync_client', [])).toEqual({})
  })

  test('an origin without the API hands over to the emulator', async () => {
    const received = await serveOnLoopback(({ url }, response) => {
      if (url.startsWith('/emulator/')) replyJson(response, 200, { day: 'd' })
      else response.writeHead(404).end()
    })
    buildSettings.emulatorApiBase = `${location.origin}/emulator`
    onTestFinished(() => {
      buildSettings.emulatorApiBase = ''
    })
    expect(await apiGet('/fetch_day', [], null, { dayId: 'd' })).toEqual({ day: 'd' })
    expect(received.map(({ url }) => url)).toEqual(['/fetch_day?dayId=d', '/emulator/fetch_day?dayId=d'])
  })
})
