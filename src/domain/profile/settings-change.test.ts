import { expect, test } from 'vitest'
import { withSettingsChange } from './settings-change'

const kg = (value: number) => ({ value, unit: 'kg' })
const lb = (value: number) => ({ value, unit: 'lb' })

test.each([
  ['an item more on each side', [5], [5, 3], [5, 8], [5, 8, 3]],
  ['removed here, added there', [5, 3], [5], [5, 3, 8], [5, 8]],
  ['removed there, untouched here', [5, 3], [5, 3, 8], [3], [3, 8]],
  ['the same item from both sides', [], [5], [5], [5]],
  ['a new order', [5, 3, 8], [8, 5, 3], [5, 3, 9], [5, 3, 9]],
  ['one in the place of another', [5, 3, 8], [5, 4, 8], [5, 3, 8, 9], [5, 4, 8, 9]],
  ['a new order of what is left', [5, 3, 8], [8, 5, 3], [5, 8, 9], [8, 5, 9]],
])('lists: %s', (_, known, changed, held, expected) => {
  expect(withSettingsChange(known, changed, held)).toEqual(expected)
})

test('two phones keep each other’s changes, down to the fields of one training location', () => {
  const home = { id: 'home', name: 'Home', selectedEquipmentKeys: ['band'], archivedAt: null as string | null }
  const stack = { id: 'stack', revision: 1, minimum: kg(5), increment: kg(5) }
  const known = {
    theme: 'kg',
    level: 'beginner',
    weight: kg(80),
    locations: [{ ...home, setups: [stack] }],
  }
  const here = {
    ...known,
    level: 'advanced',
    weight: lb(180),
    locations: [
      { ...home, name: 'Garage', selectedEquipmentKeys: ['band', 'bench'], setups: [{ ...stack, increment: lb(10) }] },
      { ...home, id: 'gym', setups: [] },
    ],
  }
  const there = {
    ...known,
    theme: 'lb',
    weight: kg(81),
    locations: [
      { ...home, selectedEquipmentKeys: ['barbell'], archivedAt: 'now', setups: [{ ...stack, minimum: lb(10) }] },
      { ...home, id: 'hotel', setups: [] },
    ],
  }
  expect(withSettingsChange(known, here, there)).toEqual({
    theme: 'lb',
    level: 'advanced',
    weight: lb(180),
    locations: [
      {
        id: 'home',
        name: 'Garage',
        selectedEquipmentKeys: ['barbell', 'bench'],
        archivedAt: 'now',
        setups: [{ ...stack, increment: lb(10) }],
      },
      { ...home, id: 'hotel', setups: [] },
      { ...home, id: 'gym', setups: [] },
    ],
  })
})
