import { developmentCalls } from './account/development-calls'
import { createEarlyAccessCall } from './account/early-access'
import { diaryCalls } from './all-calls'
import { CallError } from './calls/call-error'
import { dataPositionOf } from './calls/data-position'
import { type Call, notModified, type OpenCall } from './calls/define-call'
import { startRevisionsAt } from './calls/revisions'
import { type Database, openDatabase } from './database/database'
import { seedHistoryCall } from './history/seed-call'
import { createGuessLimit } from './identity/guess-limit'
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
  /** What the device last got of these with an answer. */
  dataPosition?: string
  /** The query of a GET, else the parsed body. */
  input: unknown
}

export interface BackendAnswer {
  status: number
  body: object | null
  dataPosition?: string
}

/** A request whose body has not been read. */
type RequestHead = Omit<BackendRequest, 'input'>

/** The API and the identity service over one database, without HTTP. */
export interface Backend {
  db: Database
  identity: IdentityService
  calls: readonly Call[]
  /** The refusal of whoever may not make the call, or of an unknown one. Worth asking before a body is read. */
  refusalOf(head: RequestHead): BackendAnswer | null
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
  startRevisionsAt(db, clock())
  const tokens = createTokens(db, clock)
  const mailbox = purpose === 'journeys' ? keptMailbox() : terminalMailbox
  const calls = [
    ...diaryCalls,
    createEarlyAccessCall(),
    ...(purpose === 'development' ? developmentCalls({ ownerEmails, muscleMaskFile }) : []),
    ...(purpose === 'journeys' ? [seedHistoryCall] : []),
  ]

  function openCall({ bearer, dataPosition }: RequestHead): OpenCall {
    const nowMs = clock()
    return { db, tokens, bearer, dataPosition, nowMs, nowIso: new Date(nowMs).toISOString() }
  }

  function positionFor({ bearer }: RequestHead): string | undefined {
    const identity = tokens.readSessionToken(bearer)
    return identity ? dataPositionOf({ db, userId: identity.id }) : undefined
  }

  function findCall({ method, path }: RequestHead): Call {
    const call = calls.find((candidate) => candidate.path === path && candidate.method === method)
    if (!call) throw new CallError(404, 'unknown_call', 'There is no such call.')
    return call
  }

  function refusalOf(head: RequestHead): BackendAnswer | null {
    try {
      findCall(head).admit?.(openCall(head))
      return null
    } catch (error) {
      return failureAnswer(error)
    }
  }

  function answer({ input, ...head }: BackendRequest): BackendAnswer {
    try {
      const reply = findCall(head).answer(openCall(head), input)
      const answered = reply === notModified ? { status: 304, body: null } : { status: 200, body: reply }
      return { ...answered, dataPosition: positionFor(head) }
    } catch (error) {
      return failureAnswer(error)
    }
  }

  const identity = { db, tokens, mailbox, guessLimit: createGuessLimit(clock), clock }
  return { db, identity, calls, refusalOf, answer }
}
