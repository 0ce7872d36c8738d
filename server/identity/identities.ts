import { createHash, randomBytes } from 'node:crypto'
import type { Database } from '../database/database'
import { randomText } from './secrets'

/** How the account began. Whoever came through Google may choose a password later, and then has both ways in. */
type SignInProvider = 'password' | 'google.com' | 'development'

export interface Identity {
  /** Also the user's id in the diary. */
  id: string
  provider: SignInProvider
  /** In lower case. Only the developer's account has none. */
  email: string | null
  emailVerified: boolean
  passwordHash: string | null
  displayName: string | null
  tokenStamp: string
  createdAt: number
}

export type NewIdentity = Pick<Identity, 'provider' | 'email' | 'emailVerified' | 'createdAt'> &
  Partial<Pick<Identity, 'id' | 'passwordHash' | 'displayName'>>

const selectIdentity = `
  select id, provider, email, email_verified as emailVerified, password_hash as passwordHash,
    display_name as displayName, token_stamp as tokenStamp, created_at as createdAt
  from identities`

function findBy(db: Database, column: 'id' | 'email', value: string): Identity | null {
  const row = db.one<Omit<Identity, 'emailVerified'> & { emailVerified: number }>(
    `${selectIdentity} where ${column} = ?`,
    value,
  )
  return row ? { ...row, emailVerified: row.emailVerified === 1 } : null
}

export function findIdentity(db: Database, id: string): Identity | null {
  return findBy(db, 'id', id)
}

export function findIdentityByEmail(db: Database, email: string): Identity | null {
  return findBy(db, 'email', email.toLowerCase())
}

export function isDeletedAccount(db: Database, id: string): boolean {
  return db.one('select 1 from deleted_accounts where id = ?', id) !== undefined
}

/**
 * A server that was set back, or has lost its data, may not know an account that phones hold a diary of. Whoever opens it anew
 * gets the same id for the same address, so the phones give the diary back. After a deletion nothing may return.
 */
function newIdFor(db: Database, email: string | null): string {
  const id = email && createHash('sha256').update(email.toLowerCase()).digest('hex').slice(0, 28)
  return id && !isDeletedAccount(db, id) ? id : randomBytes(14).toString('hex')
}

/** Makes the identity together with its empty diary. */
export function createIdentity(db: Database, fields: NewIdentity): Identity {
  const identity: Identity = {
    id: newIdFor(db, fields.email),
    passwordHash: null,
    displayName: null,
    ...fields,
    email: fields.email?.toLowerCase() ?? null,
    tokenStamp: randomText(9),
  }
  db.transaction(() => {
    db.run(
      'insert into identities values (?, ?, ?, ?, ?, ?, ?, ?)',
      identity.id,
      identity.provider,
      identity.email,
      Number(identity.emailVerified),
      identity.passwordHash,
      identity.displayName,
      identity.tokenStamp,
      identity.createdAt,
    )
    db.run('insert into users (id) values (?)', identity.id)
  })
  return identity
}

export function markEmailVerified(db: Database, id: string): void {
  db.run('update identities set email_verified = 1 where id = ?', id)
}

/** Signs the account out everywhere: whoever knew the old password is out, and so are the links mailed before. */
export function replacePassword(db: Database, id: string, passwordHash: string): void {
  db.transaction(() => {
    db.run('update identities set password_hash = ?, token_stamp = ? where id = ?', passwordHash, randomText(9), id)
    db.run('delete from refresh_tokens where identity_id = ?', id)
    db.run('delete from mail_codes where identity_id = ?', id)
  })
}

/**
 * Takes every row of the user with it, and with them all tokens lose their holder. Without a verified address it doesn't count
 * as deleted: a stranger may have opened it in the place of one that the server has lost.
 */
export function deleteIdentity(db: Database, id: string): void {
  db.transaction(() => {
    db.run('insert or ignore into deleted_accounts select id from identities where id = ? and email_verified = 1', id)
    db.run('delete from identities where id = ?', id)
  })
  db.emptyLog()
}
