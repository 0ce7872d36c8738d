import { developmentCalls } from './account/development-calls'
import { createEarlyAccessCall } from './account/early-access'
import { diaryCalls } from './all-calls'
import { CallError } from './calls/call-error'
import { type Call, notModified } from './calls/define-call'
import { type Database, openDatabase } from './database/database'
import { seedHistoryCall } from './history/seed-call'
import type { IdentityService } from './identity/identity-service'
import { keptMailbox, terminalMailbox } from './identity/mailbox'
import { createTokens } from './identity/tokens'

export interface BackendOptions {
  /** The database's file, or ":memory:". */
  dataFile: string
  /** "development" adds the developer's calls; "journeys" lets tests read the mails and ask for a history. */
  purpose: 'diary' | 'development' | 'journeys'
  ownerEmails?: readonly string[]
  /** Where "development" keeps the figure's polygons that the owner has redrawn. */
  muscleMaskFile?: string
  /** The time in milliseconds. */
  clock?: () => number
}

export interface BackendRequest {
  method: string
  path: string
  bearer: string | null
  /** The query of a GET, else the parsed body. */
  input: unknown
}

export interface BackendAnswer {
  status: number
  body: object | null
}

/** The API and the identity service over one database, without HTTP. */
export interface Backend {
  db: Database
  identity: IdentityService
  calls: readonly Call[]
  /** Never throws. What it acknowledges is on disk. */
  answer(request: BackendRequest): BackendAnswer
}

/** A refusal speaks for itself. Anything else is our fault: it is logged, and the caller learns nothing of it. */
export function failureAnswer(error: unknown): BackendAnswer {
  if (error instanceof CallError) return { status: error.status, body: error.body }
  console.error('[server] A call failed:', error)
  return failureAnswer(new CallError(500, 'internal_error', 'The server could not complete the call.'))
}

export function createBackend({
  dataFile,
  purpose,
  ownerEmails = [],
  muscleMaskFile = 'catalogue/figure/saved-polygons.json',
  clock = Date.now,
}: BackendOptions): Backend {
  const db = openDatabase(dataFile)
  const tokens = createTokens(db, clock)
  const mailbox = purpose === 'journeys' ? keptMailbox() : terminalMailbox
  const calls = [
    ...diaryCalls,
    createEarlyAccessCall(),
    ...(purpose === 'development' ? developmentCalls({ ownerEmails, muscleMaskFile }) : []),
    ...(purpose === 'journeys' ? [seedHistoryCall] : []),
  ]

  function answer({ method, path, bearer, input }: BackendRequest): BackendAnswer {
    try {
      const call = calls.find((candidate) => candidate.path === path && candidate.method === method)
      if (!call) throw new CallError(404, 'unknown_call', 'There is no such call.')
      const nowMs = clock()
      const reply = call.answer({ db, tokens, bearer, nowMs, nowIso: new Date(nowMs).toISOString() }, input)
      return reply === notModified ? { status: 304, body: null } : { status: 200, body: reply }
    } catch (error) {
      return failureAnswer(error)
    }
  }

  return { db, identity: { db, tokens, mailbox, clock }, calls, answer }
}
