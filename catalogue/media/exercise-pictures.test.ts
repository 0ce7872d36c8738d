/*
 * Guards the shipped exercise pictures from several sides: their paths against the catalogue and
 * the media table, the poses against the floor and their targets, and rendered files against size
 * limits and animation settings. The list of pictures is built once and shared; a picture is
 * rendered only when a test asks for it by path.
 */
import sharp from 'sharp'
import { expect, test } from 'vitest'
import { exerciseAlphaMediaTable } from '@/services/catalog/exercise-alpha-media-table'
import { buildCatalogue } from '../build-catalogue'
import { groupPicturePath } from '../picture-paths'
import { exercisePictures } from './exercise-pictures'
import { skeletonAt } from './figure/scene'
import { exerciseScenes } from './poses/exercise-scenes'

const pictures = exercisePictures()

async function rendered(path: string): Promise<Uint8Array> {
  const source = pictures.find((picture) => picture.path === path)
  if (!source) throw new Error(`Nothing is drawn for ${path}.`)
  return source.render()
}

test('the pictures that ship are exactly those that the catalogue and the media table name', () => {
  const { drills, drill_groups: groups } = buildCatalogue().payload
  const named = [
    ...drills.map((drill) => drill.exerciseStillImagePath),
    ...groups.map((group) => groupPicturePath(group.image ?? '')),
    ...Object.values(exerciseAlphaMediaTable).flatMap(({ animation, frames, thumbnail }) => [
      animation,
      thumbnail,
      ...frames,
    ]),
  ]
  // Sorting makes the order irrelevant, but duplicates still count: a path listed twice on one
  // side must be listed twice on the other.
  expect(pictures.map(({ path }) => path).sort()).toEqual(named.sort())
  expect(drills.map((drill) => drill.exerciseImg).sort()).toEqual(Object.keys(exerciseAlphaMediaTable).sort())
})

test('in every key pose hands and feet reach their targets, and no joint is under the floor', () => {
  const faults = Object.entries(exerciseScenes).flatMap(([key, scene]) =>
    scene.poses.flatMap((_, position) => {
      const { left, right } = skeletonAt(scene, position)
      const limbs = [left.arm, left.leg, right.arm, right.leg]
      // Each limb may miss its target by less than 1.5, and its joint and end must stay higher
      // than 1. Failing poses are collected by name, so one run reports them together, counted
      // from 1.
      const isSound = limbs.every(({ gap, joint, end }) => gap < 1.5 && joint[1] > 1 && end[1] > 1)
      return isSound ? [] : [`${key}, pose ${position + 1}`]
    }),
  )
  expect(faults).toEqual([])
})

test.each([
  ['/exercise-stills/lever_outdoor_cycling.webp', 6_000],
  ['/exercise-alpha-thumbs/lever_outdoor_cycling.webp', 6_000],
  ['/exercise-alpha/lever_outdoor_cycling-1.webp', 25_000],
])('the busiest drawing, as %s, weighs under %i bytes', async (path, limit) => {
  expect((await rendered(path)).length).toBeLessThan(limit)
})

test('an animation has its frames in the size of one picture, and loops', async () => {
  const animation = await sharp(await rendered('/exercise-alpha/barbell_squat.webp')).metadata()
  // sharp reads one page unless told otherwise, so the height is that of a single frame and must
  // equal the width. A loop of 0 means endless.
  expect(animation).toMatchObject({ pages: 12, height: animation.width, loop: 0, hasAlpha: true })
})
