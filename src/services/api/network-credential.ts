import { isLocalIdentity, type SessionCredential, uidFromCredential } from '@/services/auth/credentials'

type CredentialRefresher = () => Promise<SessionCredential | null>

let refreshCredential: CredentialRefresher | null = null

/** The `auth` store hands its refresh over here: it calls the backend itself, so the transport can't import it. */
export function setCredentialRefresher(refresher: CredentialRefresher | null): void {
  refreshCredential = refresher
}

/** The credential that may leave the device: a local identity is swapped for a real one of the same user. */
export async function toNetworkCredential(credential: SessionCredential): Promise<SessionCredential> {
  if (!isLocalIdentity(credential)) return credential
  const fresh = await refreshCredential?.()
  if (fresh && !isLocalIdentity(fresh) && uidFromCredential(fresh) === uidFromCredential(credential)) return fresh
  throw new TypeError('Network authentication is unavailable for the cached Firebase user')
}
