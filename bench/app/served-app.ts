/*
 * Puts the built app and its backend on a local server with a database of its own, and closes the
 * server when `use` ends, whether it succeeds or fails.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildWhenChanged } from '../../scripts/serving/build-when-changed'
import { serveFolder } from '../../server/http/static-files'
import { startLocalServer } from '../../server/local-server'
import { unreachableInFlight } from '../../tests/support/flight-mode'
import { type DiarySize, writeDiaries } from './diaries'

/** Serves the built app with an account for each size of diary, for as long as `use` runs. */
export async function withServedApp<Result>(
  sizes: readonly DiarySize[],
  use: (url: string) => Promise<Result>,
): Promise<Result> {
  const serveApp = unreachableInFlight(serveFolder(buildWhenChanged()))
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-bench-'))
  // An exit handler cannot wait, hence the synchronous removal.
  process.once('exit', () => rmSync(folder, { recursive: true }))
  const dataFile = join(folder, 'diary.db')
  await writeDiaries(dataFile, sizes)
  // Port 0 lets the system choose a free one, so runs cannot collide; the accounts are written
  // before the server opens the file.
  const server = await startLocalServer({ port: 0, dataFile, purpose: 'diary', serveApp })
  return use(server.url).finally(() => server.close())
}
