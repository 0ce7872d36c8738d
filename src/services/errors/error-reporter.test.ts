import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { captureClientError } from './capture-client-error'
import { redactedError } from './describe-error'
import { readErrorQueue, saveErrorQueue } from './error-queue'
import { enableErrorUpload } from './error-upload'
import { configureErrorReporter } from './reporter-hooks'
import { relayServiceWorkerError } from './service-worker-reports'
import { startErrorReporter } from './start-error-reporter'

const messages = () => readErrorQueue().map(({ message }) => message)

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  saveErrorQueue([])
  configureErrorReporter({})
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('redaction', () => {
  test.each([
    ['sent bearer abc.def, got 401', 'sent Bearer [REDACTED], got 401'],
    ['sts1~eyJ1~c2ln and eyJa.eyJb.c-d', '[REDACTED_SESSION] and [REDACTED_JWT]'],
    ['/a?x=1&Token=s3cret#code=2 end', '/a?x=1&Token=[REDACTED]#code=[REDACTED] end'],
    ['{"password": "a\\"b","n":"1"}', '{"password": "[REDACTED]","n":"1"}'],
    ['for ada.l+gym@example.co.uk.', 'for [REDACTED_EMAIL].'],
    [{ user: { newPassword: 'hunter2' } }, '{"user":{"newPassword":"[REDACTED]"}}'],
    [Object.assign(Object.create(null), { size: 1n }), 'Unknown client error'],
  ])('case %#', (thrown, message) => {
    captureClientError(thrown)
    expect(messages()).toEqual([message])
  })

  test('an error for the console loses its own fields and the secrets in its stack', () => {
    const safe = redactedError(
      Object.assign(new Error('No ada@example.com'), { customData: { email: 'ada@example.com' } }),
    )
    expect(JSON.stringify(safe, Object.getOwnPropertyNames(safe))).not.toMatch(/ada@|customData/)
  })
})

describe('the queue', () => {
  test('counts repeats within 30 s into the first report, at the worst severity', () => {
    const firstId = captureClientError('same', { severity: 'warning' })
    vi.advanceTimersByTime(30_000)
    expect(captureClientError('same')).toBe(firstId)
    vi.advanceTimersByTime(31_000)
    captureClientError('same')
    expect(readErrorQueue()).toMatchObject([{ occurrenceCount: 2, severity: 'error' }, { occurrenceCount: 1 }])
  })

  test('keeps the newest 50 for six days', () => {
    for (let count = 1; count <= 60; count++) captureClientError(`e${count}`)
    expect([messages().length, messages()[0]]).toEqual([50, 'e11'])
    vi.advanceTimersByTime(7 * 24 * 3_600_000)
    expect(messages()).toEqual([])
  })

  test('keeps new reports in memory when storage is full', () => {
    captureClientError('stored')
    const storage = localStorage
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => storage.getItem(key),
      setItem() {
        throw new DOMException('Full', 'QuotaExceededError')
      },
    })
    captureClientError('second')
    captureClientError('third')
    expect(messages()).toEqual(['stored', 'second', 'third'])
  })
})

describe('the upload', () => {
  function uploadTo(accept: (count: number) => number): number[] {
    const batchSizes: number[] = []
    configureErrorReporter({ getCredential: () => 'token' })
    onTestFinished(
      enableErrorUpload(async (_, { events }) => {
        batchSizes.push(events.length)
        return { success: true, accepted: accept(events.length) }
      }),
    )
    return batchSizes
  }

  test('retries a batch that was not taken whole after 5 s, then 10 s, and goes on in tens', async () => {
    let shortfalls = 2
    const batchSizes = uploadTo((count) => (shortfalls-- > 0 ? count - 1 : count))
    for (let count = 0; count < 12; count++) captureClientError(`e${count}`)
    await vi.advanceTimersByTimeAsync(250 + 5000 + 9999)
    expect([batchSizes, messages().length]).toEqual([[10, 10], 12])
    await vi.advanceTimersByTimeAsync(1 + 50)
    expect([batchSizes, messages(), vi.getTimerCount()]).toEqual([[10, 10, 10, 2], [], 0])
  })

  test('keeps a report that was repeated while it was on its way', async () => {
    uploadTo((count) => {
      captureClientError('again')
      return count
    })
    captureClientError('again')
    await vi.advanceTimersByTimeAsync(250)
    expect(readErrorQueue()).toMatchObject([{ occurrenceCount: 2 }])
  })
})

test('the console is captured without feeding itself, and without a credential nothing is left pending', async () => {
  const stop = startErrorReporter()
  console.warn('untagged', 1)
  console.warn('[tag] alone')
  console.warn('[tag] with', { token: 't' })
  console.error('broken', Object.assign(new TypeError('No room'), { stack: 'save@http://host/app.js:1:2' }))
  await vi.advanceTimersByTimeAsync(250)
  expect(vi.getTimerCount()).toBe(0)
  stop()
  expect(messages()).toEqual([
    '[tag] with\n{"token":"[REDACTED]"}',
    'broken\nTypeError: No room\nsave@http://host/app.js:1:2',
  ])
})

test('a report of the service worker is captured and acknowledged', () => {
  const source = { postMessage: vi.fn() }
  relayServiceWorkerError({
    source,
    data: { type: 'TOVRIK_SERVICE_WORKER_ERROR', report: { message: 'No cache', id: 'r1' } },
  })
  expect(readErrorQueue()).toMatchObject([
    { name: 'ServiceWorkerError', source: 'service-worker.runtime', stack: null },
  ])
  expect(source.postMessage).toHaveBeenCalledWith({ type: 'ACK_SERVICE_WORKER_ERROR', errorId: 'r1' })
})
