import { existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { lockFile } from './process-lock'

const longestBuildMs = 3_600_000

function waitForTurn(file: string): () => void {
  const endTurn = lockFile(file, 'exclusive')
  if (endTurn) return endTurn
  console.log('Waiting for a build that is under way …')
  const endLaterTurn = lockFile(file, 'exclusive', longestBuildMs)
  if (!endLaterTurn) throw new Error('The build that is under way does not end.')
  return endLaterTurn
}

/** Each build has a folder with the app, and a file that whoever uses it keeps locked. */
const appIn = (build: string) => join(build, 'app')
const usersLockIn = (build: string) => join(build, 'in-use')

function removeUnlessUsed(build: string): void {
  if (existsSync(usersLockIn(build))) {
    const unlock = lockFile(usersLockIn(build), 'exclusive')
    if (!unlock) return
    unlock()
  }
  rmSync(build, { recursive: true })
}

/**
 * The folder of the build that `nameBuild` asks for. `make` fills it, unless an earlier process has. It stays as it is
 * while this process runs, and builds that no process uses are removed.
 */
export function useBuild(builds: string, nameBuild: () => string, make: (folder: string) => void): string {
  mkdirSync(builds, { recursive: true })
  const endTurn = waitForTurn(`${builds}.lock`)
  const name = nameBuild()
  const build = join(builds, name)
  if (!existsSync(appIn(build))) {
    // What breaks off leaves no half of an app.
    const draft = join(build, 'draft')
    make(draft)
    renameSync(draft, appIn(build))
  }
  lockFile(usersLockIn(build), 'shared')
  for (const other of readdirSync(builds)) if (other !== name) removeUnlessUsed(join(builds, other))
  endTurn()
  return appIn(build)
}
