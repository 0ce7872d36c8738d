/*
 * Takes the mask editor through its steps without a component, and checks the polygons and the
 * active index after each. It starts from the app's own masks, where lats on the male front has
 * two polygons.
 */
import { expect, test } from 'vitest'
import { useMaskEditing } from './use-mask-editing'

const points = [1, 2, 3].map((x) => ({ x, y: 10 }))

test('polygons are added, chosen and removed, and another muscle begins with its first', () => {
  const masks = useMaskEditing()
  masks.muscle.value = 'lats'
  masks.addPolygon()
  expect([masks.polygons.value.length, masks.activeIndex.value]).toEqual([3, 2])
  for (const point of points) masks.addPoint(point)
  masks.movePoint(0, { x: 9, y: 9 })
  // The first point was moved and the third is taken back, which leaves two.
  masks.undoPoint()
  expect(masks.activePolygon.value).toEqual([{ x: 9, y: 9 }, points[1]])
  masks.removePolygon()
  expect(masks.activeIndex.value).toBe(1)
  masks.side.value = 'back'
  expect(masks.activeIndex.value).toBe(0)

  masks.clearMuscle()
  expect(masks.working.value.male).not.toHaveProperty('back:lats')
  // With no polygon left, the first point has to begin one.
  for (const point of points) masks.addPoint(point)
  expect(masks.polygons.value).toEqual([points])
  masks.removePolygon()
  expect([masks.polygons.value, masks.activeIndex.value]).toEqual([[], 0])
})

test('loading from file restores only the body that is shown', () => {
  const masks = useMaskEditing()
  masks.clearBody()
  masks.sex.value = 'female'
  masks.clearBody()
  masks.restoreBody()
  // Both bodies were emptied, but female was shown at the restore, so male stays empty.
  expect(masks.working.value).toEqual({ male: {}, female: masks.loaded.value.female })
})
