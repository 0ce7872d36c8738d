import { copyFileSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { type BackendRequest, createBackend } from '../../../server/backend'
import { presetLocation } from '../../../server/history/preset-location'
import { createIdentity, findIdentity } from '../../../server/identity/identities'
import { onboardingPayload } from '../../backend/account.fixture'
import type { Clock } from './clock'
import { smallCatalogue } from './small-catalogue'
import type { Answer } from './strangers'

export const accountIds = ['ada', 'bo'] as const
export type AccountId = (typeof accountIds)[number]

export const gymId = 'gym'

export type Server = ReturnType<typeof startServer>

/** The real backend on a file of its own, with two lifters who have been through the onboarding. */
export function startServer(clock: Clock) {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-simulation-'))
  let dataFile = join(folder, 'diary.db')
  const copyFile = join(folder, 'copy.db')
  let copiedAtMs: number | null = null
  let setBackAtMs = Infinity

  function open() {
    const opened = createBackend({ dataFile, purpose: 'diary', clock: clock.now })
    // Only the process is ever stopped here, never the machine.
    opened.db.script('pragma synchronous = off')
    return opened
  }

  let backend = open()
  let downUntilMs = 0
  let cacheEpoch = 1
  let stranger: { answer: Answer; untilMs: number } | null = null

  function identityOf(accountId: AccountId) {
    const identity = findIdentity(backend.db, accountId)
    if (!identity) throw new Error(`There is no account ${accountId}`)
    return identity
  }

  /** A call past the network, which must succeed. */
  function call<Reply>(accountId: AccountId, method: string, path: string, input: object): Reply {
    const bearer = backend.identity.tokens.issueSessionToken(identityOf(accountId))
    const { status, body } = backend.answer({ method, path, bearer, input })
    if (status !== 200) throw new Error(`${path} answered ${status}: ${JSON.stringify(body)}`)
    return body as Reply
  }

  /** What comes from the server's address. Null while nobody answers there. */
  function answer(request: BackendRequest): Answer | null {
    // Whoever answers with any object confirms the deletion of a measurement, so no stranger is asked for one.
    if (stranger && clock.now() < stranger.untilMs)
      return request.path === '/delete_body_metric' ? null : stranger.answer
    if (clock.now() < downUntilMs) return null
    const { status, body, dataPosition } = backend.answer(request)
    const isCatalogue = request.path === '/fetch_catalog' && status === 200
    if (isCatalogue) return { status, body: smallCatalogue(body as CatalogPayload), dataPosition }
    const epoch = body && 'clientCacheEpoch' in body ? { clientCacheEpoch: `epoch ${cacheEpoch}` } : {}
    return { status, body: body && { ...body, ...epoch }, dataPosition }
  }

  const equipmentProfiles = [{ ...presetLocation('full_gym'), id: gymId }]
  const profile = { ...onboardingPayload, equipmentProfiles, defaultEquipmentProfileId: gymId }
  for (const [index, id] of accountIds.entries()) {
    const email = `${id}@example.com`
    createIdentity(backend.db, { id, provider: 'google.com', email, emailVerified: true, createdAt: clock.now() })
    call(id, 'POST', '/save_user_profile', JSON.parse(JSON.stringify({ ...profile, birthYear: 1990 + index })))
  }

  return {
    call,
    answer,
    /** While somebody else answers at its address, it can't be asked either. */
    downUntilMs: () => Math.max(downUntilMs, stranger?.untilMs ?? 0),
    /** The last time; infinity until then. */
    setBackAtMs: () => setBackAtMs,
    idTokenOf: (accountId: AccountId) => backend.identity.tokens.issueIdToken(identityOf(accountId), clock.now()),
    /** It comes back with nothing but its file. */
    restart(downMs: number): void {
      backend.db.close()
      backend = open()
      downUntilMs = clock.now() + downMs
    },
    askForNewCaches: () => void cacheEpoch++,
    /** Somebody else answers at its address. */
    giveWay(answer: Answer, untilMs: number): void {
      stranger = { answer, untilMs }
    },
    comeBack(): void {
      stranger = null
    },
    copyData(): void {
      backend.db.close()
      copyFileSync(dataFile, copyFile)
      copiedAtMs = clock.now()
      backend = open()
    },
    /** Puts the copy in the place of the data, and tells from when it is. Null without a copy. */
    setBack(): number | null {
      if (copiedAtMs === null) return null
      backend.db.close()
      // The driver may let go of the old file only later.
      dataFile = join(folder, `diary-${clock.now()}.db`)
      copyFileSync(copyFile, dataFile)
      backend = open()
      setBackAtMs = clock.now()
      return copiedAtMs
    },
    stop(): void {
      backend.db.close()
      rmSync(folder, { recursive: true })
    },
  }
}
