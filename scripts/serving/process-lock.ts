import Sqlite from 'libsql'

/**
 * Locks a file, which is made for it, and gives the way to unlock it; null when others keep it locked for longer than
 * `patienceMs`. The lock ends with the process, even if that is killed: the system keeps it, as for any database.
 */
export function lockFile(file: string, kind: 'shared' | 'exclusive', patienceMs = 0): (() => void) | null {
  const connection = new Sqlite(file)
  connection.exec(`pragma busy_timeout = ${patienceMs}`)
  try {
    connection.exec(kind === 'shared' ? 'begin; select count(*) from sqlite_schema' : 'begin exclusive')
  } catch (error) {
    connection.close()
    if (error instanceof Error && 'code' in error && error.code === 'SQLITE_BUSY') return null
    throw error
  }
  function unlock() {
    process.off('exit', unlock)
    connection.close()
  }
  // A connection that nothing leads to any more is closed, and a module's own variables don't last either.
  process.once('exit', unlock)
  return unlock
}
