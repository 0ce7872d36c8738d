import { randomUUID } from 'node:crypto'
import { inject } from 'vitest'
import { deleteAccountConfirmation } from '@/domain/api/account-wire'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { ClientSyncBundle, SyncClientResponse } from '@/domain/sync/sync-client'
import type { HistoryOptions } from '../../server/history/seed-history'

export const password = 'a long password'

/** A verified account of the journeys' backend. */
export interface Account {
  email: string
  userId: string
  /** A session token for calls that the test makes itself. */
  credential: string
  /** Renews the sign-in at the provider, which works out a key from the password at every other one. */
  refreshToken: string
}

interface ProviderSignIn {
  localId: string
  idToken: string
  refreshToken: string
}

export const newEmail = () => `lifter-${randomUUID().slice(0, 8)}@example.com`

async function send<Reply>(method: string, path: string, bearer: string | null, body?: object): Promise<Reply> {
  const response = await fetch(new URL(path, inject('appUrl')), {
    method,
    headers: { 'Content-Type': 'application/json', ...(bearer && { Authorization: `Bearer ${bearer}` }) },
    body: body && JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`${method} ${path} gave ${response.status}: ${await response.text()}`)
  return response.json()
}

function askProvider<Reply>(operation: string, body: object): Promise<Reply> {
  return send('POST', `/identitytoolkit.googleapis.com/v1/accounts:${operation}`, null, body)
}

/** The link of the newest mail to that address. */
export async function mailedLink(email: string, kind: 'VERIFY_EMAIL' | 'PASSWORD_RESET'): Promise<string> {
  type Mailbox = { oobCodes: { email: string; requestType: string; oobLink: string }[] }
  const { oobCodes } = await send<Mailbox>('GET', '/emulator/v1/projects/tovrik-local/oobCodes', null)
  const mail = oobCodes.findLast((sent) => sent.email === email && sent.requestType === kind)
  if (!mail) throw new Error(`No ${kind} mail was sent to ${email}`)
  return mail.oobLink
}

export async function followVerificationMail(email: string): Promise<void> {
  await fetch(await mailedLink(email, 'VERIFY_EMAIL'))
}

/** A new token of the provider's, which knows whether the address is verified by now. */
export async function renewIdToken(refreshToken: string): Promise<string> {
  const url = new URL('/securetoken.googleapis.com/v1/token', inject('appUrl'))
  const response = await fetch(url, {
    method: 'POST',
    body: new URLSearchParams({ grant_type: 'refresh_token', refresh_token: refreshToken }),
  })
  if (!response.ok) throw new Error(`The sign-in can't be renewed: ${await response.text()}`)
  return (await response.json()).id_token
}

/** The sign-in must know that the address is verified. */
async function signedInAccount(email: string, { localId, idToken, refreshToken }: ProviderSignIn): Promise<Account> {
  const { credential } = await send<{ credential: string }>('GET', '/refresh_token', idToken)
  return { email, userId: localId, credential, refreshToken }
}

/** The account behind an address that has been signed up and verified through the screens. */
export async function accountOf(email: string): Promise<Account> {
  return signedInAccount(email, await askProvider('signInWithPassword', { email, password }))
}

/**
 * A verified account that has not been through the onboarding. It came through Google, whose local pop-up takes any address
 * at its word. The key of a password would cost a tenth of a second of processor time.
 */
export async function createAccount(email = newEmail()): Promise<Account> {
  const requestUri = `/?${new URLSearchParams({ id_token: JSON.stringify({ email }) })}`
  return signedInAccount(email, await askProvider('signInWithIdp', { requestUri }))
}

/** The same for a journey that signs in with `password`. */
export async function createAccountWithPassword(): Promise<Account> {
  const email = newEmail()
  const signIn = await askProvider<ProviderSignIn>('signUp', { email, password })
  await askProvider('sendOobCode', { requestType: 'VERIFY_EMAIL', idToken: signIn.idToken })
  await followVerificationMail(email)
  return signedInAccount(email, { ...signIn, idToken: await renewIdToken(signIn.refreshToken) })
}

/** Somewhere else, through the mailed link. Every sign-in of the account ends, and the next one takes `password`. */
export async function choosePasswordElsewhere({ email }: Account): Promise<void> {
  await askProvider('sendOobCode', { requestType: 'PASSWORD_RESET', email })
  await fetch(await mailedLink(email, 'PASSWORD_RESET'), {
    method: 'POST',
    body: new URLSearchParams({ newPassword: password }),
  })
}

export async function deleteAccountElsewhere({ refreshToken }: Account): Promise<void> {
  await send('POST', '/delete_account', await renewIdToken(refreshToken), { confirmation: deleteAccountConfirmation })
}

/** Any call of the API as that account; a query belongs in `path`. Rejects unless the backend accepts it. */
export function callBackend<Reply = unknown>(
  account: Account,
  method: string,
  path: string,
  body?: object,
): Promise<Reply> {
  return send(method, path, account.credential, body)
}

/** Gives an account that is not onboarded yet a profile, training up to yesterday, a running program and two saved workouts. */
export function seedAccount(account: Account, size: HistoryOptions['size'] = 'month', seed = 1): Promise<unknown> {
  return callBackend(account, 'POST', '/seed_history', { size, seed })
}

/** What the backend would send a new device: profile, recent days with their sets, plans and measurements. */
export async function backendData(account: Account): Promise<ClientSyncBundle> {
  const { bundle } = await callBackend<SyncClientResponse>(account, 'POST', '/sync_client', {
    knownClientDataKey: null,
    knownCatalogVersion: null,
    knownRecommendationSnapshotKey: null,
    knownDomainRevisions: null,
  })
  return bundle ?? {}
}

export async function backendProfile(account: Account): Promise<UserProfile | null> {
  return (await backendData(account)).core?.userProfile ?? null
}
