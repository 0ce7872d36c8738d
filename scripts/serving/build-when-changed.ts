import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { loadEnv } from 'vite'
import { readBuildSettings } from '../read-build-settings'
import { useBuild } from './kept-builds'

/** What a build reads. Its style sheet is made from whatever stands in `src`, tests included. */
const sources = [
  'src',
  'public',
  'catalogue',
  'scripts/web-build',
  'scripts/read-build-settings.ts',
  'index.html',
  'vite.config.ts',
  'tsconfig.json',
  'package-lock.json',
]

function filesIn(path: string): string[] {
  if (!existsSync(path)) return []
  return statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path]
}

function sourceStamp(): string {
  const settings = readBuildSettings(loadEnv('diary', '.', 'TOVRIK_'), 'diary')
  const hash = createHash('sha256').update(JSON.stringify(settings))
  for (const file of sources.flatMap(filesIn)) hash.update(file).update(readFileSync(file))
  return hash.digest('hex').slice(0, 16)
}

function build(folder: string): void {
  console.log('Building the app …')
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/vite/bin/vite.js', 'build', '--mode', 'diary', '--logLevel', 'warn', '--outDir', folder],
    { stdio: 'inherit', env: { ...process.env, NODE_ENV: 'production' } },
  )
  if (status !== 0) process.exit(status ?? 1)
}

/** The folder of the local build, which is made anew when a source or a setting has changed. */
export function buildWhenChanged(): string {
  return useBuild('.build/diary', sourceStamp, build)
}
