import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createBackend } from '../server/backend'
import { createSeededAccount } from '../server/history/seeded-account'

/** Noon of a fixed day, so that every run times the same diary. */
export const referenceNowMs = Date.parse('2026-03-30T10:00:00Z')

function writeReferenceHistory() {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-bench-'))
  process.once('exit', () => rmSync(folder, { recursive: true }))
  const options = { dataFile: join(folder, 'diary.db'), purpose: 'diary', clock: () => referenceNowMs } as const
  const backend = createBackend(options)
  const account = createSeededAccount(backend, { email: 'lifter@example.com' }, { size: 'reference', seed: 1 })
  backend.db.close()
  return { options, ...account }
}

let written: ReturnType<typeof writeReferenceHistory> | undefined

/** A database file with the reference history, written once for all benchmarks of a run: `options` opens it. */
export function referenceHistory() {
  written ??= writeReferenceHistory()
  return written
}
