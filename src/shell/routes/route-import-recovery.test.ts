/*
 * Checks how a page recovers when a dynamic import can't fetch its code, both for routes and for
 * on-demand components. The route cases call the marker functions directly, while the component
 * cases mount a sheet whose loader rejects and count the calls of a mocked reload.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { createApp } from 'vue'
import { openAt } from '../navigation/navigation.fixture'
import { defineOnDemandComponent, reloadForMissingPiece } from './on-demand-pieces'
import { armRouteImportReload, resumeRouteImportRecovery, sanitizeRoutePath } from './route-import-recovery'

const lostPiece = new TypeError('Failed to fetch dynamically imported module: /assets/records.js')

// The reload markers live in sessionStorage, and one left by an earlier case would make the next
// refuse to reload.
afterEach(() => {
  vi.restoreAllMocks()
  sessionStorage.clear()
})

// "postcode" stays because the pattern matches "code" only as a whole key. The other two addresses
// fall back to "/": one resolves to another origin, one can't be parsed.
test.each([
  ['/training/day/7?idToken=a&API_KEY=b&code=c&current=d&postcode=0150#set', '/training/day/7?postcode=0150#set'],
  ['//elsewhere.example/training', '/'],
  ['http://[', '/'],
])('%s is stored as %s', (address, path) => {
  expect(sanitizeRoutePath(address)).toBe(path)
})

test.each([
  ['Chromium', lostPiece.message],
  ['Firefox', 'error loading dynamically imported module: https://diary.example/assets/records.js'],
  ['Safari', 'Importing a module script failed.'],
  ['Safari, when the host answers with the page,', "'text/html' is not a valid JavaScript MIME type."],
])('in %s, a lost piece reloads the page once for its path', (_, message) => {
  expect(armRouteImportReload(new TypeError(message), '/training/records')).toBe(true)
  expect(armRouteImportReload(new TypeError(message), '/training/records')).toBe(false)
})

test('no other error reloads the page', () => {
  expect(armRouteImportReload(new Error('A guard broke'), '/training/records')).toBe(false)
})

test('offline it never reloads', () => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  expect(armRouteImportReload(lostPiece, '/training/records')).toBe(false)
})

test.each([
  ['page opens over the one shown', '/training/records', 1],
  ['tab takes the place of the one shown', '/training/all', 0],
])('after the reload the wanted %s, and may be lost again', async (_, path, position) => {
  // Called for its side effect: it stores the path that the resumed recovery reads.
  armRouteImportReload(lostPiece, path)
  const { router, place } = await openAt('/training')
  await resumeRouteImportRecovery(router)
  expect(place()).toBe(`${position} ${path}`)
  expect(armRouteImportReload(lostPiece, path)).toBe(true)
})

test('a sheet that was missed offline reloads the page when the host answers again', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {})
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const host = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  const app = createApp(defineOnDemandComponent(() => Promise.reject(lostPiece)))
  await new Promise((resolve) => {
    app.config.errorHandler = resolve
    app.mount(document.createElement('div'))
  })
  const reconnect = () => window.dispatchEvent(new Event('online'))

  // Must come before the event, since offline the handler returns without asking the host.
  onLine.mockReturnValue(true)
  await vi.waitUntil(() => reconnect() && host.mock.settledResults[0]?.type === 'rejected')
  expect(reload).not.toHaveBeenCalled()

  host.mockResolvedValue(new Response())
  reconnect()
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce())
  app.unmount()
})

test('a sheet whose piece a new release has removed reloads the page, and only once', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {})
  createApp(defineOnDemandComponent(() => Promise.reject(lostPiece))).mount(document.createElement('div'))
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce())
  // The mounted sheet has already stored this release as its marker, so a second attempt is
  // refused.
  expect(reloadForMissingPiece(lostPiece)).toBe(false)
})
