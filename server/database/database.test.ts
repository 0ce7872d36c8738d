import { spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'
import { readPreferences } from '../account/preferences'
import { readRevisions } from '../calls/revisions'
import { openDatabase } from './database'
import { migrate } from './migrate'

test('a server that is killed while writing keeps every acknowledged change, and no half of one', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  const file = join(folder, 'diary.db')
  const writer = spawn(process.execPath, ['scripts/run.mjs', 'server/database/endless-writer.fixture.ts', file], {
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  onTestFinished(() => {
    writer.kill('SIGKILL')
    rmSync(folder, { recursive: true })
  })
  let acknowledged = 0
  for await (const line of createInterface(writer.stdout)) {
    acknowledged = Number(line)
    if (acknowledged === 20) writer.kill('SIGKILL')
  }

  const scope = { db: openDatabase(file), userId: 'writer' }
  const notes = Object.keys(readPreferences(scope).drillNotes).length
  expect(notes).toBeGreaterThanOrEqual(Math.max(20, acknowledged))
  expect(readRevisions(scope).revision).toBe(notes)
  expect(scope.db.all('select 1 from replies')).toHaveLength(notes)
  scope.db.close()
}, 60_000)

test('a failed migration leaves no trace, and a newer database is left alone', () => {
  const db = openDatabase(':memory:')
  db.script('pragma user_version = 0')
  const first = 'create table first (id text)'
  expect(() => migrate(db, [first, 'create table second (id text); nonsense'])).toThrow()
  migrate(db, [first, 'create table second (id text)'])
  expect(() => migrate(db, [first])).toThrow('newer version')
})
