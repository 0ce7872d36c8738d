import { expect, test } from 'vitest'
import { type DatedSettings, laterSettings, withChangeAt } from './last-changes'

const gym = { id: 'gym', name: 'Gym', keys: ['bench', 'rack'] }
const first = { profile: { height: 170, locations: [gym] } as object | null, favorites: [1, 2] }
type Settings = typeof first

/** Each change by the revision that it took. */
function changed(from: DatedSettings<Settings>, changes: Record<number, Partial<Settings>>): DatedSettings<Settings> {
  return Object.entries(changes).reduce(({ settings, changes: noted }, [revision, change]) => {
    const after = { ...settings, ...change }
    return { settings: after, changes: withChangeAt(Number(revision), noted, settings, after) }
  }, from)
}

const copy: DatedSettings<Settings> = { settings: first, changes: { '': 5 } }
const profile = (height: number, ...locations: object[]) => ({ profile: { height, locations } })

test.each<[string, Record<number, Partial<Settings>>, Record<number, Partial<Settings>>, Settings]>([
  [
    'changes of several settings',
    { 10: profile(180, gym), 11: { favorites: [1, 2, 3] } },
    { 20: profile(170, { ...gym, name: 'Club' }), 21: { favorites: [2] } },
    { ...profile(180, { ...gym, name: 'Club' }), favorites: [2, 3] },
  ],
  ['two changes of one', { 10: profile(180, gym) }, { 20: profile(181, gym) }, { ...first, ...profile(181, gym) }],
  [
    'a change that was taken back',
    { 10: { favorites: [1] }, 30: { favorites: [1, 2] } },
    { 20: { favorites: [1] } },
    first,
  ],
  [
    'a removal, and an addition before it',
    { 10: { favorites: [3] }, 11: { favorites: [] } },
    {},
    { ...first, favorites: [] },
  ],
  ['an order', { 10: { favorites: [2, 1] } }, { 9: { favorites: [1, 2, 3] } }, { ...first, favorites: [2, 1, 3] }],
  [
    'a location that was removed',
    { 20: profile(170) },
    { 10: profile(170, { ...gym, name: 'Club' }) },
    { ...first, ...profile(170) },
  ],
  ['a profile that was reset', { 20: { profile: null } }, { 10: profile(180, gym) }, { ...first, profile: null }],
])('of two devices the later change counts, whichever comes first: %s', (_, here, there, expected) => {
  const [one, other] = [changed(copy, here), changed(copy, there)]
  for (const order of [
    [one, other],
    [other, one],
    [one, other, one],
  ])
    expect(order.reduce(laterSettings, copy).settings).toEqual(expected)
})

test('a change whose revision the device has not kept counts, also when older settings come after it', () => {
  const sent = { settings: { ...first, favorites: [2] }, changes: copy.changes }
  const result = [sent, copy].reduce(laterSettings, copy)
  expect(result.settings).toEqual(sent.settings)
  expect(
    laterSettings(result, changed(copy, { 10: { favorites: [] }, 11: { favorites: [1] } })).settings.favorites,
  ).toEqual([1])
})
