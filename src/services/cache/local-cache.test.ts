/*
 * Checks that broken or empty text reads as null, and which keys each clearing function leaves
 * behind.
 */
import { expect, test } from 'vitest'
import {
  clearAccountLocalCache,
  clearListedLocalCacheKeys,
  loadLocalCacheJson,
  writeLocalCacheValue,
} from './local-cache'

test.each([
  ['{"step":2}', { step: 2 }],
  ['{', null],
  ['', null],
])('the stored text %j reads as %j', (text, value) => {
  writeLocalCacheValue('draft', text)
  expect(loadLocalCacheJson('draft')).toEqual(value)
})

test.each([
  [
    'a new cache epoch',
    clearListedLocalCacheKeys,
    ['korvu-cache-uid', 'korvu-set-logger-state:v7:a', 'draftWorkoutHelp.dismissed:v1', 'app.language'],
  ],
  ['an account boundary', clearAccountLocalCache, ['app.language']],
])('what survives %s', (_, clear, survivors) => {
  // Full storage names, prefix included, as they are set directly. Of these five, a new epoch
  // lists only korvu-catalog; the account boundary also takes draftWorkoutHelp.dismissed:v1, which
  // has no prefix.
  const keys = [
    'korvu-cache-uid',
    'korvu-catalog',
    'korvu-set-logger-state:v7:a',
    'draftWorkoutHelp.dismissed:v1',
    'app.language',
  ]
  for (const key of keys) localStorage.setItem(key, '1')
  clear()
  expect(keys.filter((key) => localStorage.getItem(key))).toEqual(survivors)
})
