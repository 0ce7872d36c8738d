import type { Database } from '../database/database'
import type { GuessLimit } from './guess-limit'
import type { Mailbox } from './mailbox'
import type { Tokens } from './tokens'

/** What the identity service works with. */
export interface IdentityService {
  db: Database
  tokens: Tokens
  mailbox: Mailbox
  guessLimit: GuessLimit
  clock(): number
}

/** A "no" whose message is one of the codes that the provider's web client knows, such as "EMAIL_EXISTS". */
export class IdentityRefusal extends Error {}

export function refuse(code: string): never {
  throw new IdentityRefusal(code)
}
