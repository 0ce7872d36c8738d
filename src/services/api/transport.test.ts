import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { computed } from 'vue'
import { raiseAccountGeneration } from '../account/account-generation'
import { buildSettings } from '../build-settings'
import { ApiError, isNetworkFailure } from './api-error'
import { buildApiUrl, checkApiHostSettings } from './api-url'
import { goOffline, recordEvents, replyJson, serveOnLoopback } from './loopback-backend.fixture'
import { setCredentialRefresher } from './network-credential'
import { isOffline } from './network-status'
import { apiGet, apiGetRaw, apiPost, apiTimeoutMs } from './transport'

const upgrade = 'tovrik:client-upgrade-required'
const relogin = 'auth_relogin_required'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('replies', () => {
  test.each([
    [404, 'token', []],
    [500, 'token', []],
    [401, 'token', [relogin]],
    [403, 'token', [relogin]],
    [401, '', []],
    [426, '', [upgrade]],
  ])('%i with credential "%s" is an ApiError and raises %j', async (status, credential, events) => {
    await serveOnLoopback((_, response) => replyJson(response, status, { code: 'no' }))
    const heard = recordEvents(upgrade, relogin)
    const error = await apiGet('/fetch_day', credential).catch((failure: unknown) => failure)
    expect(error).toBeInstanceOf(ApiError)
    expect(error).toMatchObject({ message: `API error ${status}`, status, data: { code: 'no' } })
    expect(heard).toEqual(events)
  })

  test('a body that is no JSON is text, unless it claims to be JSON', async () => {
    await serveOnLoopback(({ url }, response) => {
      if (url === '/empty') response.writeHead(204).end()
      else response.writeHead(502, { 'Content-Type': url === '/text' ? 'text/html' : 'application/json' }).end('<p>')
    })
    expect(await apiGet('/empty')).toBe('')
    await expect(apiGet('/text')).rejects.toMatchObject({ status: 502, data: '<p>' })
    await expect(apiGet('/broken')).rejects.toMatchObject({ name: 'SyntaxError' })
  })

  test('a refusal that arrives after a change of account asks nobody to sign in', async () => {
    await serveOnLoopback((_, response) => {
      raiseAccountGeneration()
      replyJson(response, 401, {})
    })
    const heard = recordEvents(relogin)
    await expect(apiGet('/fetch_day', 'token')).rejects.toMatchObject({ status: 401 })
    expect(heard).toEqual([])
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
    const read = (response: Response) => {
      const body = response.json()
      cut(caller)
      return body
    }
    const error = await apiGetRaw('/endless', {}, { signal: caller.signal, read }).catch((failure: unknown) => failure)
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
    await expect(apiGet('/fetch_day')).rejects.toThrow('Network request unavailable while offline')
    expect([watched.value, received]).toEqual([true, []])
  })
})

describe('a local identity', () => {
  test('is swapped for the same user’s network credential', async () => {
    const received = await serveOnLoopback((_, response) => response.end())
    setCredentialRefresher(async () => 'ada')
    await apiPost('/add_day', 'local-user~ada', { dayId: 'd' })
    expect(received).toMatchObject([
      { body: '{"dayId":"d"}', headers: { authorization: 'Bearer ada', 'x-tovrik-client-contract-version': '2' } },
    ])
  })

  test.each([null, 'local-user~ada', 'bob'])('sends nothing when the refresh gives %s', async (fresh) => {
    const received = await serveOnLoopback((_, response) => response.end())
    setCredentialRefresher(async () => fresh)
    await expect(apiGet('/fetch_day', 'local-user~ada')).rejects.toThrow('Network authentication is unavailable')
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
    await serveOnLoopback((_, response) => response.end('ok'))
    history.replaceState(null, '', '?dev_fail_api=fetch_day, /sync_client')
    await expect(apiGet('/fetch_day')).rejects.toThrow('Forced local dev API failure for /fetch_day')
    history.replaceState(null, '', '/')
    await expect(apiGet('/sync_client')).rejects.toThrow('Forced local dev API failure')
    history.replaceState(null, '', '?dev_fail_api=')
    expect(await apiGet('/sync_client')).toBe('ok')
  })

  test('an origin without the API hands over to the emulator', async () => {
    const received = await serveOnLoopback(({ url }, response) => {
      if (url.startsWith('/emulator/')) replyJson(response, 200, 'ok')
      else response.writeHead(404).end()
    })
    buildSettings.emulatorApiBase = `${location.origin}/emulator`
    onTestFinished(() => {
      buildSettings.emulatorApiBase = ''
    })
    expect(await apiGet('/fetch_day', null, { dayId: 'd' })).toBe('ok')
    expect(received.map(({ url }) => url)).toEqual(['/fetch_day?dayId=d', '/emulator/fetch_day?dayId=d'])
  })
})
