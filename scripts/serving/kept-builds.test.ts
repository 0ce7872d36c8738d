import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'

test('a build is made once for all who start, and stays until the last of them has ended', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'builds-'))
  const builds = join(folder, 'builds')
  const users: ChildProcess[] = []
  onTestFinished(() => {
    for (const user of users) user.kill('SIGKILL')
    rmSync(folder, { recursive: true })
  })
  async function startUser(build: string) {
    const command = ['--expose-gc', 'scripts/run.mjs', 'scripts/serving/build-user.fixture.ts', builds, build]
    const user = spawn(process.execPath, command, { stdio: ['ignore', 'pipe', 'inherit'] })
    users.push(user)
    for await (const line of createInterface(user.stdout)) if (/made|found/.test(line)) return line
  }

  const firstTwo = await Promise.all([startUser('old'), startUser('old')])
  expect(firstTwo.sort()).toEqual(['found', 'made'])
  await startUser('new')
  expect(readdirSync(builds).sort()).toEqual(['new', 'old'])

  for (const user of users.splice(0)) {
    user.kill('SIGKILL')
    await once(user, 'exit')
  }
  expect(await startUser('new')).toBe('found')
  expect(readdirSync(builds)).toEqual(['new'])
})
