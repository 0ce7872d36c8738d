import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { loadEnv } from 'vite'

const sources = ['src', 'public', 'catalogue', 'scripts', 'index.html', 'vite.config.ts', 'package-lock.json']
const folder = '.build/diary'
const stampFile = '.build/diary.stamp'

function filesIn(path: string): string[] {
  if (!existsSync(path)) return []
  return statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path]
}

function sourceStamp(): string {
  const hash = createHash('sha256').update(JSON.stringify(loadEnv('diary', '.', 'TOVRIK_')))
  for (const file of sources.flatMap(filesIn)) hash.update(file).update(readFileSync(file))
  return hash.digest('hex')
}

/** The folder of the local build, which is made anew when a source or a setting has changed. */
export function buildWhenChanged(): string {
  const stamp = sourceStamp()
  if (existsSync(folder) && existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return folder
  console.log('Building the app …')
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/vite/bin/vite.js', 'build', '--mode', 'diary', '--logLevel', 'warn'],
    { stdio: 'inherit', env: { ...process.env, NODE_ENV: 'production' } },
  )
  if (status !== 0) process.exit(status ?? 1)
  writeFileSync(stampFile, stamp)
  return folder
}
