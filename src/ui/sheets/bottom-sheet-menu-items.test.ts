/*
 * Checks which of a menu row's extras becomes its trailing text: meta before badge before count,
 * with 0 written only for one id.
 */
import { expect, test } from 'vitest'
import { menuTrailingText } from './bottom-sheet-menu-items'

test.each([
  [{ id: 'a', meta: '82 kg', badge: 'New', count: 2 }, '82 kg'],
  [{ id: 'a', badge: 'New', count: 2 }, 'New'],
  [{ id: 'a', count: 0 }, ''],
  [{ id: 'equipment', count: 0 }, '0'],
  [{ id: 'equipment' }, ''],
])('the trailing text of %o is "%s"', (item, text) => {
  expect(menuTrailingText({ label: 'Row', ...item })).toBe(text)
})
