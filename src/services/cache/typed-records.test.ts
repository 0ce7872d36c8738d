/*
 * Plays through local storage losing its latest changes and getting them back from the large
 * cache. Changes are noted there after a delay, so the tests poll for the note before they
 * restore.
 */
import { expect, test } from 'vitest'
import { loadLargeCacheEntry } from './large-cache'
import { loadLocalCacheJson } from './local-cache'
import { writeFor } from './owner-mark'
import { removeTypedRecord, restoreTypedRecords, saveTypedRecord } from './typed-records'

const untilNoted = (key: string, record: unknown) =>
  expect.poll(() => loadLargeCacheEntry('typed-records')).toMatchObject({ [key]: { record } })

/** Local storage falls back to what it held at the call, as after the death of an app. */
function rememberDisk(): () => void {
  const disk = { ...localStorage }
  return () => {
    localStorage.clear()
    for (const [key, text] of Object.entries(disk)) localStorage.setItem(key, text)
  }
}

test('what was typed and saved in the minute before the app died is as it was', async () => {
  writeFor('ada')
  saveTypedRecord('reps', 7)
  saveTypedRecord('logged', 'typed')
  // The delayed note has not run yet, so this snapshot has reps at 7 and no time of last change.
  // After die() every noted change therefore counts as lost.
  const die = rememberDisk()
  saveTypedRecord('reps', 8)
  saveTypedRecord('note', 'Slept badly')
  removeTypedRecord('logged')
  await untilNoted('logged', null)
  die()

  await restoreTypedRecords(() => true)
  expect(['reps', 'note', 'logged'].map(loadLocalCacheJson)).toEqual([8, 'Slept badly', null])
})

test('a reload right after a key keeps that key, and another account gets nothing', async () => {
  writeFor('ada')
  saveTypedRecord('note', 'Slept')
  await untilNoted('note', 'Slept')
  saveTypedRecord('note', 'Slept well')
  // The noted 'Slept' is no newer than the stored time of change, so it does not overwrite the
  // later text.
  await restoreTypedRecords(() => true)
  expect(loadLocalCacheJson('note')).toBe('Slept well')

  // This removes the time of change too, so only the account check keeps the note from returning.
  localStorage.clear()
  await restoreTypedRecords(() => false)
  expect(loadLocalCacheJson('note')).toBeNull()
})
