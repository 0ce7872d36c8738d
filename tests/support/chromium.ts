import { execFileSync } from 'node:child_process'
import { createReadStream, createWriteStream, existsSync, mkdirSync, renameSync, statfsSync } from 'node:fs'
import { pipeline } from 'node:stream/promises'
import { createBrotliDecompress } from 'node:zlib'
import { type Browser, chromium } from 'playwright-core'

/** The browser for the tests: the one named by CHROMIUM, else the packaged one, else one on the path. */
export async function chromiumPath(): Promise<string> {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const packed = 'node_modules/@sparticuz/chromium/bin/chromium.br'
  if (process.platform === 'linux' && process.arch === 'x64' && existsSync(packed)) {
    const path = `${process.cwd()}/node_modules/.cache/chromium`
    if (!existsSync(path)) {
      mkdirSync('node_modules/.cache', { recursive: true })
      const part = `${path}.${process.pid}`
      await pipeline(createReadStream(packed), createBrotliDecompress(), createWriteStream(part, { mode: 0o755 }))
      renameSync(part, path)
    }
    return path
  }
  const names = 'chromium google-chrome chrome "Google Chrome"'
  return execFileSync('sh', ['-c', `command -v ${names} | head -1`], { encoding: 'utf8' }).trim()
}

const chromiumArguments = ['--disable-background-networking', '--disable-component-update', '--disable-sync']

/** Without it the driver has the browser's processes share files on the disk, as some containers have no room. */
function hasRoomForSharedMemory(): boolean {
  const folder = '/dev/shm'
  if (!existsSync(folder)) return false
  const { bavail, bsize } = statfsSync(folder)
  return bavail * bsize > 2 ** 30
}

/** On a busy machine a launch can crash before any page exists, so it gets a second try. */
export async function launchChromium(moreArguments: readonly string[] = []): Promise<Browser> {
  const options = {
    executablePath: await chromiumPath(),
    args: [...chromiumArguments, ...moreArguments],
    // Its date fields follow this machine's language, and the journeys type the month first.
    env: { ...process.env, LC_ALL: 'en_US.UTF-8' },
    ignoreDefaultArgs: hasRoomForSharedMemory() ? ['--disable-dev-shm-usage'] : [],
  }
  return chromium.launch(options).catch(() => chromium.launch(options))
}
