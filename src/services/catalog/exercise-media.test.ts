/*
 * Checks how picture paths become addresses and what the lookups by exercise image id do with
 * blank, padded and unknown ids. The table is replaced by one entry, so the results don't depend
 * on the pictures that ship.
 */
import { expect, test, vi } from 'vitest'
import { exerciseAlphaAnimationUrl, exerciseAlphaFrameUrls, exerciseAlphaThumbnailUrl } from './exercise-media'
import { resolveMediaUrl } from './media-url'

// Vitest hoists this above the imports. The empty thumbnail is there for the last expectation.
vi.mock('./exercise-alpha-media-table', () => ({
  exerciseAlphaMediaTable: { '0002': { animation: '/a.webp', frames: ['/a-1.webp', '/a-2.webp'], thumbnail: '' } },
}))

// Both leading slashes go and `.JPG` becomes `.webp`; a full address keeps its `.png`; a lone
// slash leaves no path.
test.each([
  ['//img/squat.JPG', `${location.origin}/img/squat.webp`],
  ['https://example.org/squat.png', 'https://example.org/squat.png'],
  ['/', null],
])('the picture %s is served from %s', (path, url) => {
  expect(resolveMediaUrl(path)).toBe(url)
})

test('a blank id has no pictures, a padded one is found, and a broken contract throws', () => {
  expect([exerciseAlphaFrameUrls(' '), exerciseAlphaAnimationUrl(null)]).toEqual([[], ''])
  expect(exerciseAlphaFrameUrls(' 0002 ')).toEqual([`${location.origin}/a-1.webp`, `${location.origin}/a-2.webp`])
  // Ids are trimmed but not padded with zeros, so '2' doesn't find '0002'.
  expect(() => exerciseAlphaAnimationUrl('2')).toThrow("Missing alpha-media contract for exerciseImg '2'.")
  expect(() => exerciseAlphaThumbnailUrl('0002')).toThrow("Missing alpha thumbnail for exerciseImg '0002'.")
})
