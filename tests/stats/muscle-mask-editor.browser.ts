/*
 * Drives the mask editor with a real mouse, counting the circles in the drawing after each stage,
 * then checks the request body that a save sends. The save is answered by a stub set up before any
 * click, which also records the body.
 */
import { expect, test } from 'vitest'
import type { MuscleMaskReference } from '@/domain/api/account-wire'
import { button } from '../support/lifter'
import { desktop, openGallery } from '../support/phone'

test('clicks draw a polygon, the end of a drag adds no point, and a save sends both bodies', async () => {
  const page = await openGallery('muscle-mask-editor', desktop)
  const saved: MuscleMaskReference[] = []
  await page.route('**/save_muscle_mask_reference', (route) => {
    saved.push(route.request().postDataJSON())
    return route.fulfill({ json: { path: 'polygons.json' } })
  })
  await button(page, 'Tøm aktiv').click()
  const drawing = page.locator('svg').filter({ has: page.getByText('Tegneflate') })
  const handles = drawing.locator('circle')
  await drawing.scrollIntoViewIfNeeded()
  const area = await drawing.boundingBox()
  if (!area) throw new Error('The drawing has no size')
  // Turns fractions of the drawing into mouse coordinates. With a left edge at 100 and a width of
  // 400, 0.4 becomes 260. The box is measured after scrolling, as a later scroll would shift it.
  const at = (x: number, y: number) => [area.x + area.width * x, area.y + area.height * y] as const

  for (const [x, y] of [at(0.4, 0.2), at(0.6, 0.2), at(0.5, 0.3)]) await page.mouse.click(x, y)
  expect(await handles.count()).toBe(3)
  await page.mouse.move(...at(0.5, 0.3))
  await page.mouse.down()
  await page.mouse.move(...at(0.99, 0.35), { steps: 4 })
  await page.mouse.up()
  expect(await handles.count()).toBe(3)
  await page.mouse.click(...at(0.5, 0.35))
  expect(await handles.count()).toBe(4)

  await button(page, 'Lagre til appen').click()
  await page.getByText('Lagret til polygons.json.').waitFor()
  const [reference] = saved
  const [polygon] = reference?.male['front:bryst'] ?? []
  // Three clicks plus the one after the drag make 4; the dragged point keeps index 2.
  expect(polygon).toHaveLength(4)
  // Dragged out of the figure's view, a point stays at its edge or within.
  expect(polygon?.[2]?.x).toBeLessThanOrEqual(205)
  expect(Object.keys(reference?.female ?? {})).toHaveLength(25)
})
