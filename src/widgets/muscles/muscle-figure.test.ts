/*
 * Checks the muscle figure from its pure helpers up to the mounted component. The first tests turn
 * scores, stimuli and loads into paint, sizes into a view, and polygon maps into ordered shapes.
 * The later ones mount the indicator and read paths and masks back from its SVG. The mask
 * reference is shared by the whole module, so a test that replaces it first takes a copy and puts
 * that back when it ends.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import { scoreRampColor } from '@/domain/sets/scores/score-ramp'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { figureViewSize } from './figure/figure-geometry'
import { muscleShapesOfSide } from './figure/figure-shapes'
import {
  copyMuscleMaskReference,
  loadLocalMuscleMaskOverride,
  replaceMuscleMaskReference,
} from './figure/muscle-mask-changes'
import { getMuscleMaskReference } from './figure/muscle-mask-reference'
import { muscleHighlightsOf, muscleValuesOf, paintMuscle, strongestMuscles } from './figure/muscle-paint'
import { musclePolygonPath } from './figure/muscle-polygons'
import UiMusclePersonIndicator from './ui-muscle-person-indicator.vue'

/**
 * The 72.64 shows the rounding to one decimal: it becomes 72.6 in the path, while whole numbers
 * gain no decimals.
 */
const triangle = [
  { x: 72.64, y: 190 },
  { x: 1, y: 2 },
  { x: 3, y: 4 },
]
const trianglePath = 'M 72.6,190 L 1,2 L 3,4 Z'

// Each row gives the percentage whose ramp colour is expected. A score wins over a stimulus, and a
// stimulus over a load, but NaN counts as no score, so 55 is used. A load of 30 out of a total of
// 120 gives 25.
test.each<[string, Parameters<typeof muscleValuesOf>[0], number]>([
  ['a score of 0 beats the load', { scores: { ovreRygg: 0 }, loads: { ovreRygg: 30 } }, 0],
  ['the traps add to the upper back', { scores: { traps: 40, ovreRygg: 30 } }, 70],
  [
    'the stimulus beats the load',
    { scores: { ovreRygg: Number.NaN }, stimuli: { ovreRygg: 55 }, loads: { ovreRygg: 5 } },
    55,
  ],
  ['a load is a share of the total', { loads: { ovreRygg: 30 }, totalHss: 120 }, 25],
  ['without a total it is the percentage', { loads: { ovreRygg: 30 } }, 30],
])('%s', (_, given, percent) => {
  expect(paintMuscle('ovreRygg', muscleValuesOf(given), muscleHighlightsOf())).toEqual({
    fill: scoreRampColor(percent, '#f7d7a8', '#c75b24', 1.28),
    fillOpacity: 0.74,
    outlineWidth: 0.8,
  })
})

test('the strongest muscles are those with most of what the figure shows', () => {
  // Biceps has a score of 0, which hides its load of 99 and keeps it out of the top three. Scores
  // above 100 still rank by size: 120 comes before 110.
  const scores = { bryst: 30, lats: 110, biceps: 0, triceps: 120, mage: 5 }
  expect(strongestMuscles(muscleValuesOf({ scores, loads: { biceps: 99 } }), 3)).toEqual(['triceps', 'lats', 'bryst'])
})

test('a given colour shows only on a muscle that is highlighted or has data', () => {
  // Highlighting the traps lights up the upper back, which is painted for both. Lats has a colour
  // but neither a highlight nor data, so it stays invisible.
  const highlights = muscleHighlightsOf(['traps'], { traps: 'red', lats: 'red' })

  expect(paintMuscle('ovreRygg', muscleValuesOf({}), highlights)).toEqual({
    fill: 'red',
    fillOpacity: 0.74,
    outlineWidth: 1.25,
  })
  expect(paintMuscle('lats', muscleValuesOf({}), highlights)).toMatchObject({ fillOpacity: 0, outlineWidth: 0 })
})

// The body keeps its ratio of 105 to 208 inside the given box, and the scale comes after that: 210
// by 104 fits 52.5 by 104, doubled to 105 by 208. A scale of 0 acts like 1. A percentage width
// without a height is passed on as it is.
test.each<[number | string | null, number | string | null, number, object]>([
  [105, 300, 1, { width: 105, height: 208 }],
  ['210', 104, 2, { width: 105, height: 208 }],
  ['100%', 208, 0, { width: 105, height: 208 }],
  ['100%', null, 2, { width: '100%' }],
])('a view of %s by %s at scale %i', (width, height, scale, size) => {
  expect(figureViewSize(width, height, scale)).toEqual(size)
})

test('malformed polygons are dropped, and muscles outside the paint order come last', () => {
  const map = {
    'back:biceps': [triangle],
    'back:traps': [triangle],
    'back:ovreRygg': [triangle],
    'back:nakke': [triangle],
    'back:lats': [[]],
    'front:mage': [triangle],
  }

  expect(musclePolygonPath(triangle)).toBe(trianglePath)
  // The list starts with 7, not a point, so it is read as a list of polygons. The second entry
  // loses its text coordinate but keeps three points, the third has only two and is dropped, and
  // the last is whole. Two triangles remain.
  expect(musclePolygonPath([7, [...triangle, { x: '1', y: 1 }], triangle.slice(1), triangle])).toBe(
    `${trianglePath} ${trianglePath}`,
  )
  // Traps gets no shape of its own, lats has no drawable polygon and the stomach is on the front.
  // Biceps comes first in the map but last here.
  expect(muscleShapesOfSide(map, 'back').map(({ muscle }) => muscle)).toEqual(['nakke', 'ovreRygg', 'biceps'])
})

test('figures on one page keep their own body and masks, and follow the live polygons', async () => {
  const original = copyMuscleMaskReference()
  const host = document.createElement('div')
  const shared = { scores: { lats: 50 }, viewMode: 'front' } as const
  const app = createApp(() => [
    h(UiMusclePersonIndicator, shared),
    h(UiMusclePersonIndicator, { ...shared, bodyVariant: 'female_dark' }),
    h(UiMusclePersonIndicator, { ...shared, day: { muscleScoresV2: {} } }),
  ])
  app.mount(host)
  // Registered before the first expectation, so that a failing test also unmounts and restores the
  // shared reference.
  onTestFinished(() => {
    app.unmount()
    replaceMuscleMaskReference(original)
  })
  const latsPaths = () =>
    [...host.querySelectorAll('svg')].map((view) => view.querySelector('[data-muscle=lats]')?.getAttribute('d'))
  // A mask is found by its id, so an id used twice on a page could give one figure the mask of
  // another.
  const ids = [...host.querySelectorAll('[id]')].map(({ id }) => id)

  expect(new Set(ids).size).toBe(ids.length)
  // The third figure has a day without scores, and that day wins over the scores passed beside it.
  expect(latsPaths()).toEqual([expect.any(String), undefined, undefined])

  // The female map holds a bare list of points, which counts as one polygon. The refused call
  // after it must leave this reference in place, as the paths below show.
  replaceMuscleMaskReference({ male: {}, female: { 'front:lats': triangle } })
  expect(() => replaceMuscleMaskReference({ male: original.male, female: [] })).toThrow(
    'must contain male and female maps',
  )
  // Vue updates the DOM in a batch after the change, so the new paths can be read only after a
  // tick.
  await nextTick()
  expect(latsPaths()).toEqual([undefined, trianglePath, undefined])
})

test('a redrawn muscle leaves what it shares with a later one to that', () => {
  const original = copyMuscleMaskReference()
  // Both muscles get the same outline, so they overlap completely. The chest then carries a mask
  // with that outline, and lats, which keeps the shared area, carries none.
  replaceMuscleMaskReference({ male: { 'front:lats': triangle, 'front:bryst': triangle }, female: {} })
  const host = document.createElement('div')
  const app = createApp(UiMusclePersonIndicator, { scores: { lats: 50, bryst: 50 }, viewMode: 'front' })
  app.mount(host)
  onTestFinished(() => {
    app.unmount()
    replaceMuscleMaskReference(original)
  })
  const maskOf = (muscle: string) => host.querySelector(`[data-muscle=${muscle}]`)?.getAttribute('mask')
  // Cutting "url(" and the closing bracket from "url(#id)" leaves "#id", which completes the
  // selector "mask#id".
  const chestMask = host.querySelector(`mask${maskOf('bryst')?.slice('url('.length, -1)}`)

  expect(chestMask?.querySelector('path')?.getAttribute('d')).toBe(trianglePath)
  expect(maskOf('lats')).toBeFalsy()
})

test('a backend without saved polygons is no failure, a broken one is', async () => {
  const statuses = [404, 403]
  await serveOnLoopback((_, response) => replyJson(response, statuses.shift() ?? 403, {}))

  await loadLocalMuscleMaskOverride()
  await expect(loadLocalMuscleMaskOverride()).rejects.toThrow('403')
  // The 404 left the built-in polygons in place. The count also relies on the earlier tests having
  // restored them.
  expect(Object.keys(getMuscleMaskReference().male)).toHaveLength(25)
})
