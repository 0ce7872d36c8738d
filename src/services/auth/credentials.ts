import { parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'

/**
 * The bearer of every call; the empty text when signed out. Its form tells its kind: an ID token of the identity
 * provider, a server session token, or a local identity, which stands for the user offline and is never sent.
 */
export type SessionCredential = string

const localIdentityPrefix = 'local-user~'
const serverSessionPrefix = 'sts1~'

export function isLocalIdentity(credential: SessionCredential): boolean {
  return credential.startsWith(localIdentityPrefix)
}

function isServerSessionToken(credential: SessionCredential): boolean {
  return credential.startsWith(serverSessionPrefix)
}

function isFirebaseIdToken(credential: SessionCredential): boolean {
  return !isLocalIdentity(credential) && !isServerSessionToken(credential) && /^[^.]+\.[^.]+\.[^.]*$/.test(credential)
}

/** A server session token or any other opaque text: it is never refreshed or exchanged. */
export function isServerSessionCredential(credential: SessionCredential): boolean {
  return credential !== '' && !isFirebaseIdToken(credential) && !isLocalIdentity(credential)
}

export function makeLocalIdentity(uid: string): SessionCredential {
  return uid ? localIdentityPrefix + encodeURIComponent(uid) : ''
}

function claimsOf(base64Url = ''): Record<string, unknown> {
  const binary = atob(base64Url.replaceAll('-', '+').replaceAll('_', '/'))
  const json = new TextDecoder().decode(Uint8Array.from(binary, (character) => character.charCodeAt(0)))
  return recordOrEmpty(parseJsonOrNull(json))
}

function claimedUid(credential: SessionCredential): unknown {
  if (isLocalIdentity(credential)) return decodeURIComponent(credential.slice(localIdentityPrefix.length))
  if (isServerSessionToken(credential)) {
    const parts = credential.split('~')
    return parts.length === 3 ? claimsOf(parts[1]).uid : ''
  }
  if (!isFirebaseIdToken(credential)) return credential
  const claims = claimsOf(credential.split('.')[1])
  return claims.sub || claims.user_id
}

/** Whose credential this is, unverified; the empty text when it does not say. */
export function uidFromCredential(credential: SessionCredential | null | undefined): string {
  try {
    const uid = claimedUid(credential ?? '')
    return typeof uid === 'string' ? uid : ''
  } catch {
    return ''
  }
}
