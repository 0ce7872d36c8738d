/*
 * Starts the local server for the app that a caller hands in, and has it closed when a signal ends
 * the process. The environment is read once, as the module loads, but the port is checked only
 * when serving begins. A bad or taken port ends the process with a plain message, while other
 * failures to start go on to the caller.
 */
import { loadEnv } from 'vite'
import type { LocalServer } from '../../server/http/listen'
import { type LocalServerOptions, startLocalServer } from '../../server/local-server'
import { readBuildSettings, readList } from '../read-build-settings'

const environment = loadEnv('diary', '.', 'TOVRIK_')

export const localDataFile = environment.TOVRIK_DATA_FILE || 'data/tovrik.db'

export function stop(reason: string): never {
  console.error(reason)
  process.exit(1)
}

function readPort(): number {
  const port = Number(environment.TOVRIK_PORT || 5173)
  // Text such as "abc" becomes NaN and fails the integer check, as does 80.5, while "0" passes.
  return Number.isInteger(port) && port >= 0 && port <= 65_535
    ? port
    : stop('TOVRIK_PORT must be a number up to 65535.')
}

/** Nobody waits for what is under way: a device repeats a request that was not answered. */
function closeOnSignal(server: LocalServer): void {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    // The process exits even when closing fails. Each listener works once, so it does not catch
    // the same signal a second time.
    process.once(signal, () => void server.close().finally(() => process.exit()))
  }
}

/** Serves the app with the local backend and identity service, and says where. */
export async function serveLocally(app: Pick<LocalServerOptions, 'purpose' | 'serveApp'>): Promise<string> {
  const port = readPort()
  const { ownerEmails } = readBuildSettings(environment, 'diary')
  const hostNames = readList(environment.TOVRIK_HOST_NAMES)
  try {
    const server = await startLocalServer({ ...app, port, ownerEmails, hostNames, dataFile: localDataFile })
    closeOnSignal(server)
    console.log(`Tovrik runs at ${server.url}`)
    console.log('No mail is sent: the links that verify an address or reset a password are printed here.')
    return server.url
  } catch (error) {
    // `stop` never returns, so only other errors reach the `throw`.
    if (error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')
      stop(`Port ${port} is taken: stop what uses it, or choose another with TOVRIK_PORT.`)
    throw error
  }
}
