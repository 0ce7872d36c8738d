/*
 * Checks which pictures a thumbnail tries, and in what order, by the file names that end their
 * URLs.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { thumbnailPictures } from './thumbnail-pictures'

/**
 * Has both a still and a legacy picture, so the first row also shows that the still wins and the
 * other is not tried after it.
 */
const still = { exerciseStillImagePath: '/exercise-stills/row.webp', image: 'old.png' }

test.each<[string, Partial<DrillRecord>, boolean, string[]]>([
  ['a still follows the primary picture', still, false, ['equipment.webp', 'row.webp']],
  [
    'a legacy picture serves without a still',
    { image: 'old.png', exerciseImg: null },
    false,
    ['equipment.webp', 'old.webp'],
  ],
  ['but not for an animated drill', { image: 'old.png', exerciseImg: '0001' }, false, ['equipment.webp']],
  ['a group has only its own', still, true, ['equipment.webp']],
  ['an own cardio drill shows its group', { ...still, system: false, categoryId: 7 }, false, ['run-female.webp']],
])('%s', (_, drill, isGroup, files) => {
  // Each row is given a group picture as well as one of the equipment; only the last row's drill,
  // which is not a system one, takes the group's.
  const pictures = thumbnailPictures({
    drill: buildTestDrill(drill),
    drillGroup: { image: 'run', imageFemale: 'run-female' },
    bodyVariant: 'female',
    isGroup,
    groupImageUrl: null,
    presentationImageUrl: '/equipment.webp',
  })
  expect(pictures.map(({ url }) => url.split('/').at(-1))).toEqual(files)
})
