import { loadEnv } from 'vite'
import { type LocalServerOptions, startLocalServer } from '../../server/local-server'
import { readBuildSettings } from '../read-build-settings'

const environment = loadEnv('diary', '.', 'TOVRIK_')

export const localDataFile = environment.TOVRIK_DATA_FILE || 'data/tovrik.db'

export function stop(reason: string): never {
  console.error(reason)
  process.exit(1)
}

function readPort(): number {
  const port = Number(environment.TOVRIK_PORT || 5173)
  return Number.isInteger(port) && port >= 0 && port <= 65_535
    ? port
    : stop('TOVRIK_PORT must be a number up to 65535.')
}

/** Serves the app with the local backend and identity service, and says where. */
export async function serveLocally(app: Pick<LocalServerOptions, 'purpose' | 'serveApp'>): Promise<string> {
  const port = readPort()
  const { ownerEmails } = readBuildSettings(environment, 'diary')
  try {
    const { url } = await startLocalServer({ ...app, port, ownerEmails, dataFile: localDataFile })
    console.log(`Tovrik runs at ${url}`)
    console.log('No mail is sent: the links that verify an address or reset a password are printed here.')
    return url
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')
      stop(`Port ${port} is taken: stop what uses it, or choose another with TOVRIK_PORT.`)
    throw error
  }
}
