import fc from 'fast-check'
import { isRecord } from '@/domain/basics/unknown-values'
import type { TestAccount, TestBackend } from '../support/backend'

const serverTables = [
  'secrets',
  'early_access_signups',
  'identities',
  'deleted_accounts',
  'users',
  'refresh_tokens',
  'mail_codes',
]

export function userTables({ db }: TestBackend): string[] {
  return db
    .all<{ name: string }>("select name from sqlite_schema where type = 'table' and name not like 'sqlite%'")
    .map((table) => table.name)
    .filter((name) => !serverTables.includes(name))
}

export const rowsOf = (backend: TestBackend, { userId }: TestAccount) =>
  userTables(backend).flatMap((table) => backend.db.all(`select * from ${table} where user_id = ?`, userId))

const strangeValue = fc.oneof(
  fc.jsonValue({ maxDepth: 2 }),
  fc.constantFrom(
    '',
    '\0',
    '\ud800',
    '__proto__',
    'constructor',
    "'; drop table users; --",
    -1,
    0.5,
    1e308,
    [null],
    [{}],
  ),
)

/** The body with one value, at any depth, exchanged. */
export function damaged(value: unknown): fc.Arbitrary<unknown> {
  const entries = isRecord(value) || Array.isArray(value) ? Object.entries(value) : []
  const withChild = ([key, child]: [string, unknown]) =>
    damaged(child).map((next) => Object.assign(structuredClone(value ?? {}), { [key]: next }))
  return fc.oneof(strangeValue, ...entries.map(withChild))
}
