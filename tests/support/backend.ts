import { copyFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { onTestFinished } from 'vitest'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { recordAccountEntry } from '@/services/auth/account-entry'
import { useAuthStore } from '@/services/auth/auth-store'
import { legalRecord } from '@/services/auth/legal-record'
import { type Backend, type BackendOptions, createBackend } from '../../server/backend'
import { CallError } from '../../server/calls/call-error'
import type { UserScope } from '../../server/calls/user-scope'
import { listenOnLoopback } from '../../server/http/listen'
import { sendJson } from '../../server/http/replies'
import { createRequestListener } from '../../server/http/request-listener'
import { requestUrl } from '../../server/http/request-url'
import { createIdentity } from '../../server/identity/identities'
import { smallCatalogue } from '../simulation/world/small-catalogue'

/** Also the scope that the server's readers take: `readProfile(account)`. */
export interface TestAccount extends UserScope {
  email: string
  /** A session token. */
  credential: string
  /** A fresh one at every call. */
  idToken(): string
}

/** What happens to one request in place of the usual. `proceed` hands it to the server. */
type Fault = (response: ServerResponse, proceed: () => void) => void

function createFaults() {
  const waitingByPath = new Map<string, Fault[]>()
  const add = (path: string, fault: Fault) => void waitingByPath.set(path, [...(waitingByPath.get(path) ?? []), fault])

  function hold(path: string, divert: (...fault: [...Parameters<Fault>, wait: (goOn: () => void) => void]) => void) {
    let release = () => {}
    const released = new Promise<void>((resolve) => {
      release = resolve
    })
    const arrived = new Promise<void>((resolve) =>
      add(path, (response, proceed) =>
        divert(response, proceed, (goOn) => {
          resolve()
          void released.then(goOn)
        }),
      ),
    )
    return { arrived, release }
  }

  const controls = {
    /** The next request to `path` gets this status and never reaches the server. Calls add up. */
    failNext: (path: string, status: number, details: object = {}) =>
      add(
        path,
        (response) => void sendJson(response, status, new CallError(status, 'injected', 'Injected', details).body),
      ),

    /** The next request to `path` is lost on its way to the server. */
    loseNextRequest: (path: string) => add(path, (response) => response.destroy()),

    /** The next request to `path` is committed, but the connection breaks before the answer. */
    loseNextAnswer: (path: string) =>
      add(path, (response, proceed) => {
        response.end = () => response.destroy()
        proceed()
      }),

    /** The next request to `path` is committed (`arrived` settles), but its answer waits for `release`. */
    holdNextAnswer: (path: string) =>
      hold(path, (response, proceed, wait) => {
        const end = response.end.bind(response)
        response.end = (content?: unknown) => {
          wait(() => end(content))
          return response
        }
        proceed()
      }),

    /** The next request to `path` has left (`arrived` settles), but waits for `release` before it reaches the server. */
    holdNextRequest: (path: string) => hold(path, (_, proceed, wait) => wait(proceed)),

    /** Forgets the faults that no request has met. */
    clearFaults: () => waitingByPath.clear(),
  }
  return { controls, takeNext: (path: string) => waitingByPath.get(path)?.shift() }
}

function withSmallCatalogue(backend: Backend): Backend {
  return {
    ...backend,
    answer(request) {
      const answer = backend.answer(request)
      if (request.path !== '/fetch_catalog' || answer.status !== 200) return answer
      return { ...answer, body: smallCatalogue(answer.body as CatalogPayload) }
    },
  }
}

interface TestBackendOptions extends Partial<BackendOptions> {
  /** For tests in which phones synchronise: reading and storing the hundreds of exercises would be most of their work. */
  hasSmallCatalogue?: boolean
}

/** The real server on an empty database in memory, with the app's `ApiClient` pointed at it, until the test ends. */
export async function startBackend({ hasSmallCatalogue = false, ...options }: TestBackendOptions = {}) {
  // The first start sets where revisions begin: here at 1, so that tests can name them.
  let fixedNowMs: number | undefined = 0
  const clock = () => fixedNowMs ?? Date.now()
  let dataFile = options.dataFile ?? ':memory:'
  let copyCount = 0
  function copyOf(file: string): string {
    const copy = `${options.dataFile}-${++copyCount}`
    copyFileSync(file, copy)
    return copy
  }
  function open() {
    const opened = createBackend({ purpose: 'journeys', clock, ...options, dataFile })
    // Only the process is ever stopped here, never the machine.
    opened.db.script('pragma synchronous = off')
    return hasSmallCatalogue ? withSmallCatalogue(opened) : opened
  }
  let backend = open()
  fixedNowMs = undefined
  let listener = createRequestListener(backend)
  function reopen(file: string): void {
    backend.db.close()
    dataFile = file
    backend = open()
    listener = createRequestListener(backend)
  }
  const faults = createFaults()
  const requestedPaths: string[] = []
  let accountCount = 0

  function receive(request: IncomingMessage, response: ServerResponse): void {
    const path = requestUrl(request).pathname
    requestedPaths.push(path)
    // To compress the answers and unpack them again in the same process would be a twelfth of these tests' work.
    delete request.headers['accept-encoding']
    const proceed = () => listener(request, response)
    const fault = faults.takeNext(path)
    if (fault) fault(response, proceed)
    else proceed()
  }

  /** A verified account, made without a password or a request. */
  function createAccount(email = `lifter${++accountCount}@example.com`): TestAccount {
    const { db, tokens } = backend.identity
    const identity = createIdentity(db, { provider: 'google.com', email, emailVerified: true, createdAt: clock() })
    // Valid wherever a test moves the clock.
    const credential = tokens.issueSessionToken(identity, 100 * 365 * 86_400)
    return {
      get db() {
        return backend.db
      },
      userId: identity.id,
      email,
      credential,
      idToken: () => backend.identity.tokens.issueIdToken(identity, clock()),
    }
  }

  /** Makes the account, a new one by default, the signed-in one of the `auth` store. */
  function signIn(account = createAccount()): TestAccount {
    recordAccountEntry(account.credential, legalRecord.minimumAge, legalRecord.accountEntryDisclosureVersion)
    const auth = useAuthStore()
    void auth.establishSession(account.credential)
    auth.stopAutoRefresh()
    return account
  }

  const server = await listenOnLoopback(0, receive)
  location.href = `${server.url}/`
  onTestFinished(() => server.close().finally(() => backend.db.close()))

  return {
    url: server.url,
    get db() {
      return backend.db
    },
    calls: backend.calls,
    /** The path of every request so far, in order. */
    requestedPaths,
    createAccount,
    signIn,
    ...faults.controls,
    /** Stops the server's clock at that time. */
    setNow(time: string | number): void {
      fixedNowMs = new Date(time).getTime()
    },
    /**
     * Copies the data, which need a file of their own, and gives the way to set the server back to that copy. The accounts
     * of then stay signed in.
     */
    backUp(): () => void {
      if (!options.dataFile) throw new Error('A database in memory has no copy')
      backend.db.emptyLog()
      const copy = copyOf(dataFile)
      // Not put in the place of the file: the driver may let go of that only later.
      return () => reopen(copyOf(copy))
    },
    /** The server comes back without any data. */
    loseData: () => reopen(':memory:'),
    /** How many rows have been written so far. */
    writeCount: () => backend.db.one<{ count: number }>('select total_changes() as count')?.count ?? 0,
    /** A call with any input (the query for GET), without HTTP and past the faults. */
    send: (method: string, path: string, credential: string | null, input: unknown = {}) =>
      backend.answer({ method, path, bearer: credential, input: JSON.parse(JSON.stringify(input)) }),
  }
}

export type TestBackend = Awaited<ReturnType<typeof startBackend>>
