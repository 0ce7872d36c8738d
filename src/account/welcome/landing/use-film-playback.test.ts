/*
 * Checks that the film plays only while the button wants it, using a real video element whose play
 * and pause are replaced. A test settles the start itself, so it can act while the start is still
 * pending.
 */
import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { useFilmPlayback } from './use-film-playback'

/** A player whose start succeeds or fails when the test says so. */
function openFilm() {
  const film = document.createElement('video')
  const start = { resolve() {}, reject(_refusal: Error) {} }
  // Each call puts its own resolve and reject into the shared object, so a test settles the latest
  // start.
  film.play = () => new Promise((resolve, reject) => Object.assign(start, { resolve, reject }))
  film.pause = vi.fn()
  // Stopping this scope runs the playback's dispose handler, as leaving the page would.
  const page = effectScope()
  const playback = page.run(() => useFilmPlayback(film))
  if (!playback) throw new Error('The scope has ended.')
  return { film, start, page, ...playback }
}

test('a browser that refuses to play leaves the play button', async () => {
  const { isWanted, toggle, start } = openFilm()
  toggle()
  expect(isWanted.value).toBe(true)
  start.reject(new DOMException('Not allowed', 'NotAllowedError'))
  await expect.poll(() => isWanted.value).toBe(false)
})

test.each<[string, (opened: ReturnType<typeof openFilm>) => void]>([
  ['the page has gone', ({ page }) => page.stop()],
  ['a second press', ({ toggle }) => toggle()],
])('a start that succeeds after %s is stopped', async (_, leave) => {
  const opened = openFilm()
  opened.toggle()
  leave(opened)
  // Leaving has already paused the film once. Clearing that call makes the expected one the pause
  // that follows the late start.
  vi.mocked(opened.film.pause).mockClear()
  opened.start.resolve()
  await expect.poll(() => vi.mocked(opened.film.pause).mock.calls.length).toBe(1)
})

test('what the button did not start is stopped at once', () => {
  const { film } = openFilm()
  film.dispatchEvent(new Event('play'))
  expect(film.pause).toHaveBeenCalledOnce()
})
