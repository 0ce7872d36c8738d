// The real worker, on a small host of its own whose name makes it behave as it does when deployed.
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { bundleWorker } from '../../scripts/web-build/standalone-scripts'
import { listenOnLoopback } from '../../server/http/listen'
import { mediaTypeOf } from '../../server/http/media-types'
import { pageScriptUrls } from '../../src/shell/worker/shell-urls'
import { openPhone } from '../support/phone'

const scriptTags = [...pageScriptUrls, '/assets/main.js'].map((url) => `<script src="${url}"></script>`).join('')
const page = `<!doctype html><h1>The app</h1>${scriptTags}`
const foreignPage = '<!doctype html><h1>Welcome to our gym</h1>'
const listOf = (...urls: string[]) => JSON.stringify({ urls: ['/assets/main.js', ...urls] })
const workerOf = (content: string) => bundleWorker(process.cwd(), { brand: 'b', content })

async function installOnHost() {
  const files: Record<string, string> = {
    '/': page,
    '/app/': page,
    '/sw.js': await workerOf('first'),
    '/precache-manifest.json': listOf('/assets/screen.js', '/assets/gone.js', '/sounds/film.mp4'),
    '/assets/main.js': '// main',
    '/assets/screen.js': '// screen',
    '/sounds/film.mp4': '0123456789',
    '/exercise-stills/squat.webp': 'old squat',
    '/fetch_body_metric_history': '82 kg',
    '/private': '82 kg',
    ...Object.fromEntries(pageScriptUrls.map((url) => [url, '// page script'])),
  }
  /** Each breaks off in the middle once. */
  const breaksOff = new Set(['/assets/screen.js', '/precache-manifest.json'])
  const network = {
    isUp: true,
    isSilent: false,
    stuckType: '',
    error: [0, ''] as [status: number, type: string],
    asked: new Set<string>(),
    foreign: '',
  }
  const host = await listenOnLoopback(0, ({ url = '' }, response) => {
    if (!network.isUp) return void response.destroy()
    if (network.isSilent) return
    if (network.stuckType)
      return void response.writeHead(200, { 'Content-Type': network.stuckType }).write('<!doctype html>')
    const [errorStatus, errorType] = network.error
    if (errorStatus) return void response.writeHead(errorStatus, { 'Content-Type': errorType }).end('Not the app')
    network.asked.add(url)
    if (url === '/app/index.html') return void response.writeHead(301, { Location: '/app/' }).end()
    // Like many hosts, it answers a missing script with the page.
    const body = url === network.foreign ? foreignPage : (files[url] ?? (url.endsWith('.js') ? page : undefined))
    const type = body?.startsWith('<!doctype html>') ? 'text/html' : (mediaTypeOf(url) ?? 'text/plain')
    if (breaksOff.delete(url)) {
      response.writeHead(200, { 'Content-Type': type, 'Content-Length': 10_000 }).write(body)
      return void setTimeout(() => response.destroy(), 20)
    }
    response
      .writeHead(body ? 200 : 404, { 'Content-Type': type, 'Cache-Control': 'no-store', Vary: 'Origin' })
      .end(body)
  })
  onTestFinished(() => host.close())
  const origin = host.url.replace('127.0.0.1', 'tovrik.localhost')
  const phone = await openPhone(origin)
  await phone.evaluate(async () => void (await navigator.serviceWorker.register('/sw.js')))
  await phone.waitForFunction(() => navigator.serviceWorker.controller?.state === 'activated')
  return { phone, files, network, breaksOff, origin }
}

function get(phone: Page, url: string, headers: Record<string, string> = {}): Promise<string> {
  return phone.evaluate(
    (request) =>
      fetch(request.url, { headers: request.headers }).then(
        async (answer) =>
          [answer.status, answer.headers.get('Content-Range'), await answer.text()].filter(Boolean).join(' '),
        () => 'no answer',
      ),
    { url, headers },
  )
}

test('offline it answers any route, the stored files and parts of them', async () => {
  const { phone, network, origin } = await installOnHost()
  network.isUp = false
  await phone.goto(`${origin}/training/day/7`)
  await phone.getByRole('heading', { name: 'The app' }).waitFor()

  expect(await get(phone, '/assets/main.js')).toBe('200 // main')
  expect(await get(phone, '/assets/screen.js')).toBe('200 // screen')
  expect(await get(phone, '/assets/gone.js')).toBe('no answer')
  for (const [Range, answer] of Object.entries({
    'bytes=0-2': '206 bytes 0-2/10 012',
    'BYTES=-2': '206 bytes 8-9/10 89',
    'bytes=7-5000': '206 bytes 7-9/10 789',
    'bytes=10-': '416 bytes */10',
    'bytes=-0': '416 bytes */10',
    'items=0-2': '200 0123456789',
  }))
    expect(await get(phone, '/sounds/film.mp4', { Range })).toBe(answer)
})

test.each([
  ['a connection that never answers', { isSilent: true }],
  ['an answer that stops after its first line', { stuckType: 'text/html' }],
  ['a proxy whose server is down', { error: [502, 'text/html'] }],
  ['another server at the address', { error: [404, 'text/html'] }],
  ['the server, which is not known by that name,', { error: [403, 'application/json'] }],
])('%s keeps nobody from the app', async (_, fault) => {
  const { phone, network, origin } = await installOnHost()
  Object.assign(network, fault)
  await phone.goto(`${origin}/training`)
  await phone.getByRole('heading', { name: 'The app' }).waitFor()
})

test('a download that takes its time is no page that never comes', async () => {
  const { phone, network, origin } = await installOnHost()
  network.stuckType = 'application/zip'
  const download = phone.waitForEvent('download')
  await phone.goto(`${origin}/downloads/app.apk`).catch(() => {})
  await (await download).cancel()
})

test("the local identity service's own word on a link stands, though the app is stored", async () => {
  const { phone, network, origin } = await installOnHost()
  network.error = [400, 'text/html']
  await phone.goto(`${origin}/emulator/action`)
  await phone.getByText('Not the app').waitFor()
})

test('a page whose code the network breaks off gives way to the stored release at the next start, but for once', async () => {
  const { phone, files, breaksOff, origin } = await installOnHost()
  files['/'] = '<!doctype html><h1>The next release</h1><script src="/assets/next.js"></script>'
  files['/assets/next.js'] = '// next'
  breaksOff.add('/assets/next.js')
  const open = async () => {
    await phone.goto(origin)
    return phone.getByRole('heading').innerText()
  }
  expect(await open()).toBe('The next release')
  await expect.poll(open).toBe('The app')
  expect(await open()).toBe('The next release')
})

test('a picture is kept when seen and renewed behind the answer, a built file is not; private answers are never kept', async () => {
  const { phone, files, network } = await installOnHost()
  const picture = '/exercise-stills/squat.webp'
  const bearer = { Authorization: 'Bearer one-account' }
  expect(await get(phone, '/fetch_body_metric_history')).toBe('200 82 kg')
  expect(await get(phone, '/private', bearer)).toBe('200 82 kg')
  await get(phone, picture)
  await expect.poll(() => phone.evaluate(async (url) => Boolean(await caches.match(url)), picture)).toBe(true)

  files[picture] = 'new squat'
  network.asked.clear()
  expect(await get(phone, '/assets/screen.js')).toBe('200 // screen')
  expect(await get(phone, picture)).toBe('200 old squat')
  await expect.poll(() => get(phone, picture)).toBe('200 new squat')
  expect(network.asked).not.toContain('/assets/screen.js')

  files[picture] = page
  network.asked.clear()
  await get(phone, picture)
  await expect.poll(() => network.asked).toContain(picture)
  await phone.waitForTimeout(200)
  network.isUp = false
  expect(await get(phone, '/fetch_body_metric_history')).toBe('no answer')
  expect(await get(phone, '/private', bearer)).toBe('no answer')
  expect(await get(phone, picture)).toBe('200 new squat')
})

async function publish(files: Record<string, string>, name: string): Promise<void> {
  files['/sw.js'] = await workerOf(name)
  files['/assets/screen.js'] = `// ${name} screen`
  files['/precache-manifest.json'] = listOf('/assets/screen.js', '/sounds/film.mp4')
}

/** Gives the state in which the new worker ends up. */
async function release(phone: Page, files: Record<string, string>, name: string): Promise<string> {
  await publish(files, name)
  return update(phone)
}

function update(phone: Page): Promise<string> {
  return phone.evaluate(async () => {
    const { installing } = await (await navigator.serviceWorker.ready).update()
    if (!installing) return 'nothing new'
    return new Promise<string>((resolve) => {
      const check = () => /activated|redundant/.test(installing.state) && resolve(installing.state)
      installing.addEventListener('statechange', check)
      check()
    })
  })
}

test('a new release takes over the open page, and leaves what the app has stored', async () => {
  const { phone, files, network } = await installOnHost()
  await phone.evaluate(() => localStorage.setItem('queued', 'a set'))
  expect(await release(phone, files, 'second')).toBe('activated')
  expect(await phone.evaluate(() => caches.keys())).toEqual([
    'tovrik-service-worker-errors-v1',
    'tovrik-app-shell-v27-brand-b-second',
  ])
  network.isUp = false
  expect(await get(phone, '/assets/screen.js')).toBe('200 // second screen')
  expect(await phone.evaluate(() => localStorage.getItem('queued'))).toBe('a set')
})

test('a new release takes over from no worker whose page is still fetching its files', async () => {
  const { phone, files } = await installOnHost()
  await publish(files, 'second')
  const states = await phone.evaluate(async () => {
    const { installing } = await (await navigator.serviceWorker.ready).update()
    const seen: (string | undefined)[] = []
    while (seen.length < 5) {
      await fetch('/assets/main.js')
      await new Promise((resolve) => setTimeout(resolve, 200))
      if (installing?.state !== 'installing') seen.push(installing?.state)
    }
    return seen
  })
  expect(states).toEqual(Array(5).fill('installed'))
  const isWaiting = () => phone.evaluate(async () => Boolean((await navigator.serviceWorker.ready).waiting))
  await expect.poll(isWaiting).toBe(false)
})

test.each(['/app/', '/assets/screen.js', '/precache-manifest.json'])(
  'a new release for whose %s somebody else answers leaves the former one as it is, and its next try brings the rest',
  async (url) => {
    const { phone, files, network, origin } = await installOnHost()
    network.foreign = url
    expect(await release(phone, files, 'second')).toBe('redundant')
    network.isUp = false
    await phone.goto(`${origin}/training`)
    await phone.getByRole('heading', { name: 'The app' }).waitFor()
    expect(await get(phone, '/assets/screen.js')).toBe('200 // screen')

    Object.assign(network, { isUp: true, foreign: '' })
    network.asked.clear()
    expect(await update(phone)).toBe('activated')
    expect(await get(phone, '/assets/screen.js')).toBe('200 // second screen')
    if (url === '/assets/screen.js') expect(network.asked).not.toContain('/sounds/film.mp4')
  },
)

test('a new release that the disk has no room for leaves none of its files behind', async () => {
  const { phone, files, origin } = await installOnHost()
  files['/assets/main.js'] = `// ${'main '.repeat(1_000_000)}`
  const devtools = await phone.context().newCDPSession(phone)
  await devtools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1_000_000 })
  expect(await release(phone, files, 'second')).toBe('redundant')
  expect(await phone.evaluate(() => caches.keys())).toEqual([
    'tovrik-app-shell-v27-brand-b-first',
    'tovrik-service-worker-errors-v1',
  ])
})

test('a new release may come without a picture or a sound, which follows at the next start', async () => {
  const { phone, files, network } = await installOnHost()
  delete files['/sounds/film.mp4']
  expect(await release(phone, files, 'second')).toBe('activated')
  files['/sounds/film.mp4'] = 'a film'
  await phone.evaluate(() => navigator.serviceWorker.controller?.postMessage({ type: 'FLUSH_SERVICE_WORKER_ERRORS' }))
  await expect.poll(() => phone.evaluate(async () => Boolean(await caches.match('/sounds/film.mp4')))).toBe(true)
  network.isUp = false
  expect(await get(phone, '/sounds/film.mp4')).toBe('200 a film')
})

test('its failures are delivered again until the page acknowledges them, and it stores files on request', async () => {
  const { phone } = await installOnHost()
  const seen = await phone.evaluate(async () => {
    const { serviceWorker } = navigator
    const send = (message: object, ports: MessagePort[] = []) => serviceWorker.controller?.postMessage(message, ports)
    const flush = () =>
      new Promise<{ id: string; source: string }>((resolve) => {
        serviceWorker.onmessage = ({ data }) => {
          if (data.report.source === 'install.manifest-resources') resolve(first ?? data.report)
          first ??= data.report
        }
        let first: { id: string; source: string } | undefined
        send({ type: 'FLUSH_SERVICE_WORKER_ERRORS' })
      })
    const oldest = [await flush(), await flush()]
    send({ type: 'ACK_SERVICE_WORKER_ERROR', errorId: oldest[0]?.id })
    oldest.push(await flush())

    const { port1, port2 } = new MessageChannel()
    send({ type: 'CACHE_URLS', urls: ['/assets/main.js', '/sync_client', 'https://elsewhere.example/a.js', 7] }, [
      port2,
    ])
    const reply = await new Promise((resolve) => {
      port1.onmessage = ({ data }) => resolve(data)
    })
    return { oldest: oldest.map(({ source }) => source), reply }
  })
  expect(seen).toEqual({
    oldest: ['install.app-shell', 'install.app-shell', 'install.manifest-resources'],
    reply: { cached: 1, requested: 1 },
  })
})
