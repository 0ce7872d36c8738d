import { expect, test } from 'vitest'
import { narrowJsonOf } from './narrow-json'

test.each([
  [
    'a catalogue',
    { version: 'v1', none: null, drills: [{ id: 1, cue: 'Knebøy – 💪' }, { id: 2 }], labels: { 7: '→' } },
  ],
  ['a wide name', { 'Bänk – 1': { 'å–': [1] } }],
  ['what JSON leaves out', { a: undefined, b: () => 1, c: [undefined, 2], d: { e: undefined } }],
  ['what writes itself', [new Date(0), { at: new Date(0) }]],
  ['a bare text', '–'],
])('%s becomes the same JSON in narrow characters', (_, value) => {
  const json = narrowJsonOf(value) ?? ''
  expect(JSON.parse(json)).toEqual(JSON.parse(JSON.stringify(value)))
  expect(json).not.toMatch(/[\u0100-\uffff]/)
})
