// The built app in Chromium, with the reference history. Times are throttled fourfold unless their row says otherwise.
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildWhenChanged } from '../scripts/serving/build-when-changed'
import { serveFolder } from '../server/http/static-files'
import { startLocalServer } from '../server/local-server'
import { writeDiaries } from './app/diaries'
import { measureApp } from './app/measure-app'
import type { Figure } from './figures'

export async function measure(): Promise<Figure[]> {
  const serveApp = serveFolder(buildWhenChanged())
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-bench-'))
  process.once('exit', () => rmSync(folder, { recursive: true }))
  const dataFile = join(folder, 'diary.db')
  await writeDiaries(dataFile)
  const server = await startLocalServer({ port: 0, dataFile, purpose: 'diary', serveApp })
  return measureApp(server.url).finally(() => server.close())
}
