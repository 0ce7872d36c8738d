import { spawn } from 'node:child_process'
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'
import { createBackend } from '../backend'
import { readRevisions } from '../calls/revisions'
import { createIdentity, deleteIdentity, findIdentityByEmail } from '../identity/identities'
import { requireDay } from '../training/store/day-store'
import { readDrillRecords } from '../training/store/drill-records'
import { openDatabase } from './database'
import { migrate } from './migrate'

test('a server that is killed while writing keeps every acknowledged set, no half of one, and its sessions', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  const file = join(folder, 'diary.db')
  const writer = spawn(process.execPath, ['scripts/run.mjs', 'server/database/endless-writer.fixture.ts', file], {
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  onTestFinished(() => {
    writer.kill('SIGKILL')
    rmSync(folder, { recursive: true })
  })
  const lines: string[] = []
  for await (const line of createInterface(writer.stdout)) {
    if (lines.push(line) === 21) writer.kill('SIGKILL')
  }
  const [bearer = '', ...acknowledged] = lines

  const { db, answer } = createBackend({ dataFile: file, purpose: 'diary' })
  const scope = { db, userId: 'writer' }
  const { exercises, v2Sets } = requireDay(scope, 'day')
  const count = exercises.length
  expect(count).toBeGreaterThanOrEqual(Math.max(20, acknowledged.length))
  expect(exercises.map((set) => set.id)).toEqual(Array.from({ length: count }, (_, index) => `set-${index + 1}`))
  expect(v2Sets).toHaveLength(count)
  expect(Object.values(readDrillRecords(scope))).toMatchObject([[{ historySetCount: count, weight: 40 + count }]])
  const firstRevision = db.one<{ value: number }>('select next_revision as value from revision_gaps')?.value ?? 0
  expect(readRevisions(scope).revision).toBe(firstRevision + count)
  expect(db.all('select 1 from replies')).toHaveLength(count)

  expect(answer({ method: 'GET', path: '/fetch_day', bearer, input: { dayId: 'day' } }).status).toBe(200)
  db.close()
}, 60_000)

test('the file of a closed database is a whole copy by itself, and a deleted account leaves nothing in it', () => {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  const [file, copy] = ['diary.db', 'copy.db'].map((name) => join(folder, name)) as [string, string]
  const database = openDatabase(file)
  const identity = { provider: 'google.com', email: 'ada@example.com', emailVerified: true, createdAt: 0 } as const
  const { id } = createIdentity(database, identity)
  database.close()
  copyFileSync(file, copy)

  const copied = openDatabase(copy)
  expect(findIdentityByEmail(copied, 'ada@example.com')?.id).toBe(id)
  const copyFiles = () => readdirSync(folder).filter((name) => name.startsWith('copy.db'))
  const namesAda = (name: string) => readFileSync(join(folder, name)).includes('ada@example.com')
  expect(copyFiles().filter(namesAda)).toEqual(['copy.db'])
  deleteIdentity(copied, id)
  expect(copyFiles().filter(namesAda)).toEqual([])
  copied.close()
})

test('a failed migration leaves no trace, and a newer database is left alone', () => {
  const db = openDatabase(':memory:')
  db.script('pragma user_version = 0')
  const first = 'create table first (id text)'
  expect(() => migrate(db, [first, 'create table second (id text); nonsense'])).toThrow()
  migrate(db, [first, 'create table second (id text)'])
  expect(() => migrate(db, [first])).toThrow('newer version')
})
