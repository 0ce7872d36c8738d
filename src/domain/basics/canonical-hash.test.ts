import { expect, test } from 'vitest'
import { canonicalHash, canonicalHashInSteps } from './canonical-hash'

test.each([
  [{}, 'v1-5465b825baa9e378'],
  [{ b: 1, a: 2 }, 'v1-af62f0e35013f541'],
  [{ a: 2, b: 1, c: undefined }, 'v1-af62f0e35013f541'],
])('%j hashes to %s', (value, hash) => expect(canonicalHash(value)).toBe(hash))

test('null and the order of a list are content, the order of nested fields is not', () => {
  expect(canonicalHash({ a: null })).not.toBe(canonicalHash({}))
  expect(canonicalHash([1, 2])).not.toBe(canonicalHash([2, 1]))
  expect(canonicalHash([{ x: { a: 1, B: 2 } }])).toBe(canonicalHash([{ x: { B: 2, a: 1 } }]))
})

test('a large value gives the same hash in steps, and pauses on the way', async () => {
  const entries = Array.from({ length: 4000 }, (_, id) => ({ note: 'å "quoted" text', id, absent: undefined }))
  const value = { B: [undefined, null, [1], {}], a: entries, 10: { z: 1, y: [] }, 9: 'nine', absent: undefined }
  let pauses = 0
  expect(await canonicalHashInSteps(value, async () => void pauses++)).toBe(canonicalHash(value))
  expect(pauses).toBeGreaterThan(1)
})
