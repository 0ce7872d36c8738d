/*
 * Mounts the thumbnail in a detached element and plays the loss and return of the network through
 * `navigator.onLine` and events sent by hand.
 */
import { getActivePinia } from 'pinia'
import { expect, onTestFinished, test, vi } from 'vitest'
import { createApp, nextTick } from 'vue'
import DrillThumbnail from './drill-thumbnail.vue'

test('a picture that failed offline is fetched again once the network is back', async () => {
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const host = document.createElement('div')
  const groupImageUrl = '/group-images/row.webp'
  const app = createApp(DrillThumbnail, { isGroup: true, groupImageUrl })
  app.use(getActivePinia() ?? expect.unreachable()).mount(host)
  onTestFinished(() => {
    app.unmount()
    onLine.mockRestore()
  })
  const isShown = () => host.querySelector(`img[src="${groupImageUrl}"]`) !== null
  expect(isShown()).toBe(true)

  // Vue patches the DOM asynchronously, so a tick has to pass before the picture can be seen to
  // go.
  host.querySelector('img')?.dispatchEvent(new Event('error'))
  await nextTick()
  expect(isShown()).toBe(false)

  // The getter must report the network before the event goes out, as a listener may read it at
  // once.
  onLine.mockReturnValue(true)
  window.dispatchEvent(new Event('online'))
  await nextTick()
  expect(isShown()).toBe(true)
})
