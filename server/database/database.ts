import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import Sqlite from 'libsql'
import { migrate } from './migrate'

/** No booleans and no `undefined`: the driver ends the process on them. */
type SqlValue = string | number | Buffer | null

/** Statements are prepared once and kept, so their text must never hold a value. */
export interface Database {
  all<Row>(sql: string, ...values: SqlValue[]): Row[]
  one<Row>(sql: string, ...values: SqlValue[]): Row | undefined
  /** The parsed JSON of the column `record` of every row. */
  records<Stored>(sql: string, ...values: SqlValue[]): Stored[]
  record<Stored>(sql: string, ...values: SqlValue[]): Stored | undefined
  /** Returns the number of changed rows. */
  run(sql: string, ...values: SqlValue[]): number
  /** Several statements without values. */
  script(sql: string): void
  /** On disk when it returns, undone when it throws. Inside another transaction it is a part of that one. */
  transaction<Result>(work: () => Result): Result
  /** Without this, the log beside the file may hold what was deleted for months. Throws within a transaction. */
  emptyLog(): void
  /** Afterwards the one file holds everything, and may be copied. */
  close(): void
}

const settings = `
  pragma busy_timeout = 5000;
  pragma journal_mode = wal;
  pragma synchronous = full;
  pragma cache_size = -65536;
  pragma temp_store = memory;
  pragma foreign_keys = on;
  pragma secure_delete = on;`

function bindable(values: SqlValue[]): SqlValue[] {
  const isBindable = (value: unknown) =>
    value === null || typeof value === 'string' || typeof value === 'number' || Buffer.isBuffer(value)
  if (!values.every(isBindable)) throw new TypeError('A statement takes only texts, numbers, buffers and null')
  return values
}

function connect(file: string): Database {
  const connection = new Sqlite(file)
  connection.exec(settings)
  const statements = new Map<string, ReturnType<typeof connection.prepare<[SqlValue[]]>>>()
  let depth = 0

  function prepared(sql: string) {
    const statement = statements.get(sql) ?? connection.prepare<[SqlValue[]]>(sql)
    statements.set(sql, statement)
    return statement
  }

  const all = <Row>(sql: string, ...values: SqlValue[]) => prepared(sql).all(bindable(values)) as Row[]
  const records = <Stored>(sql: string, ...values: SqlValue[]) =>
    all<{ record: string }>(sql, ...values).map((row): Stored => JSON.parse(row.record))

  function transaction<Result>(work: () => Result): Result {
    const isOutermost = depth === 0
    connection.exec(isOutermost ? 'begin immediate' : 'savepoint part')
    depth++
    try {
      const result = work()
      connection.exec(isOutermost ? 'commit' : 'release part')
      return result
    } catch (error) {
      // A full disk has rolled the transaction back already.
      if (connection.inTransaction) connection.exec(isOutermost ? 'rollback' : 'rollback to part; release part')
      throw error
    } finally {
      depth--
    }
  }

  const emptyLog = () => void connection.exec('pragma wal_checkpoint(truncate)')

  return {
    all,
    records,
    // The driver's own get() adds a field to the row.
    one: <Row>(sql: string, ...values: SqlValue[]) => all<Row>(sql, ...values)[0],
    record: <Stored>(sql: string, ...values: SqlValue[]) => records<Stored>(sql, ...values)[0],
    run: (sql, ...values) => prepared(sql).run(bindable(values)).changes,
    script: (sql) => void connection.exec(sql),
    transaction,
    emptyLog,
    close() {
      statements.clear()
      emptyLog()
      connection.close()
    },
  }
}

/** Opens the file (or ":memory:") and brings its tables up to date. */
export function openDatabase(file: string): Database {
  if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true, mode: 0o700 })
  const database = connect(file)
  migrate(database)
  return database
}
