import { once } from 'node:events'
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { type IncomingMessage, request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buffer } from 'node:stream/consumers'
import { gunzipSync } from 'node:zlib'
import { afterAll, expect, onTestFinished, test } from 'vitest'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import { serveFolder } from './http/static-files'
import { startLocalServer } from './local-server'

const script = 'lift();'.repeat(500)
const outside = mkdtempSync(join(tmpdir(), 'tovrik-'))
const app = join(outside, 'app')
mkdirSync(join(app, 'assets'), { recursive: true })
writeFileSync(join(app, 'index.html'), 'page')
writeFileSync(join(app, 'assets/app-1a2b.js'), script)
writeFileSync(join(app, 'rest bell.wav'), '0123456789')
writeFileSync(join(outside, 'app-secret.txt'), 'secret')
symlinkSync(join(outside, 'app-secret.txt'), join(app, 'link.txt'))

const server = await startLocalServer({ port: 0, dataFile: ':memory:', purpose: 'diary', serveApp: serveFolder(app) })
afterAll(() => server.close().then(() => rmSync(outside, { recursive: true })))

/** Unlike fetch, this sends the path as it is written. */
async function ask(path: string, headers: Record<string, string> = {}, body?: string, url = server.url) {
  const sent = request(url, { path, headers, method: body === undefined ? 'GET' : 'POST' }).end(body)
  const [response] = (await once(sent, 'response')) as [IncomingMessage]
  const content = await buffer(response)
  const text = String(response.headers['content-encoding'] ? gunzipSync(content) : content)
  return { status: response.statusCode, headers: response.headers, text }
}

test.each([
  ['/', 200, 'page'],
  ['/training/day/client_day_1.5?x=1', 200, 'page'],
  ['/delete-account', 200, 'page'],
  ['/rest%20bell.wav', 200, '0123456789'],
  ['/missing.webp', 404, ''],
  ['/assets/gone', 404, ''],
  ['/../app-secret.txt', 404, ''],
  ['/..%2fapp-secret.txt', 404, ''],
  ['/link.txt', 404, ''],
  ['/%00%zz.txt', 404, ''],
  ['/fetch_nothing', 404, expect.stringContaining('"unknown_call"')],
  ['/set_drill_note', 404, expect.stringContaining('"unknown_call"')],
])('GET %s gives %i', async (path, status, text) => {
  expect(await ask(path)).toMatchObject({ status, text })
})

test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['bytes=0-1,4-5', 200, '0123456789', undefined],
])('the range %s gives %i', async (range, status, text, contentRange) => {
  const answer = await ask('/rest%20bell.wav', { range })
  expect([answer.status, answer.text, answer.headers['content-range']]).toEqual([status, text, contentRange])
})

test('hashed files are compressed and kept for good, while the page is asked for each time', async () => {
  expect(await ask('/assets/app-1a2b.js', { 'accept-encoding': 'br, gzip' })).toMatchObject({
    text: script,
    headers: { 'content-encoding': 'gzip', 'cache-control': expect.stringContaining('immutable') },
  })
  const plain = await ask('/assets/app-1a2b.js', { 'accept-encoding': 'gzip;q=0' })
  expect(plain.headers).not.toHaveProperty('content-encoding')
  const { headers } = await ask('/training')
  expect(headers['cache-control']).toBe('no-cache')
  expect((await ask('/training', { 'if-none-match': headers.etag ?? '' })).status).toBe(304)
})

test("the API's answers are compressed and never cached, also the one that is compressed for all", async () => {
  const shared = `/fetch_catalog?bundledSourceHash=${builtInCatalogSourceHash}`
  for (const path of ['/fetch_catalog', shared, shared]) {
    const { headers, text } = await ask(path, { 'accept-encoding': 'gzip' })
    expect(headers).toMatchObject({ 'content-encoding': 'gzip', 'cache-control': 'no-store' })
    expect(JSON.parse(text)).toEqual(JSON.parse((await ask(path)).text))
  }
})

test.each([
  ['broken JSON', '/join_early_access', '{"drillId":', 400],
  ['no body', '/join_early_access', '', 400],
  ['bottomless JSON', '/join_early_access', '['.repeat(5000) + ']'.repeat(5000), 400],
  ['a large body of a stranger', '/join_early_access', ' '.repeat(100_000), 413],
  ['a post to a route', '/training', '{}', 404],
  ['a huge body without a session', '/set_drill_note', '['.repeat(9_000_000), 401],
])('%s is refused with a reason', async (_, path, body, status) => {
  const answer = await ask(path, {}, body)
  expect([answer.status, JSON.parse(answer.text).success]).toEqual([status, false])
})

test('the identity service reads no large body', async () => {
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signUp'
  expect((await ask(path, {}, `[${'[],'.repeat(100_000)}[]]`)).status).toBe(413)
})

test('a foreign name that points at this machine gets nothing, unless a proxy uses it', async () => {
  const hostNames = ['Diary.example.com']
  const proxied = await startLocalServer({ port: 0, dataFile: ':memory:', purpose: 'diary', hostNames })
  onTestFinished(() => proxied.close())
  const signIn = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp'
  const statusOf = async (url: string, host: string, path: string) => (await ask(path, { host }, '{}', url)).status

  for (const path of ['/training', '/join_early_access', signIn]) {
    expect(await statusOf(server.url, 'localhost.example.com:5173', path), path).toBe(403)
    expect(await statusOf(server.url, 'localhost:5173', path), path).not.toBe(403)
  }
  expect(await statusOf(proxied.url, 'diary.example.com', '/join_early_access')).toBe(400)
  // Anybody may come through the proxy, which may call this machine by its own name.
  expect(await statusOf(proxied.url, 'localhost', signIn)).toBe(403)
  expect((await ask('/emulator/auth/handler', {}, undefined, proxied.url)).text).toMatch(
    /is closed.*continue with email/,
  )
})

test('a proxy that calls this machine by its own name opens no sign-in without a secret, though no host is named', async () => {
  const signIn = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp'
  const body = JSON.stringify({ requestUri: '/?id_token={"email":"kari@example.com"}' })
  const forwarded = { 'x-forwarded-for': '203.0.113.7' }
  expect((await ask(signIn, {}, body)).status).toBe(200)
  expect((await ask(signIn, forwarded, body)).status).toBe(403)
  expect((await ask('/emulator/auth/handler', forwarded)).text).toMatch(/continue with email/)
})

test('the page may neither be framed nor run a script from elsewhere', async () => {
  const { headers } = await ask('/training')
  expect(headers['content-security-policy']).toMatch(/default-src 'self';.*frame-ancestors 'none'/)
})
