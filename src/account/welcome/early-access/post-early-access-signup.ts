import { recordOrEmpty } from '@/domain/basics/unknown-values'
import type { AppLocale } from '@/locales/manifest'
import { guardNetworkCall } from '@/services/api/network-guard'

const timeLimitMs = 15_000
const consentVersion = 'early-access-v1'

export interface EarlyAccessSignup {
  email: string
  platform: 'ios' | 'android'
  locale: AppLocale
  /** What a robot typed into the field that no person sees. */
  website: string
}

export type SignupOutcome = 'success' | 'rateLimited' | 'error'

async function outcomeOf(response: Response): Promise<SignupOutcome> {
  if (response.status === 429) return 'rateLimited'
  if (!response.ok) return 'error'
  return recordOrEmpty(await response.json()).success === true ? 'success' : 'error'
}

/** Asks the host of the app, not the API, to put somebody on the list of testers. It never rejects. */
export async function postEarlyAccessSignup(
  { email, platform, locale, website }: EarlyAccessSignup,
  leaving: AbortSignal,
): Promise<SignupOutcome> {
  const request: RequestInit = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    credentials: 'omit',
    cache: 'no-store',
    body: JSON.stringify({ email, platform, locale, website, consentVersion }),
  }
  try {
    return await guardNetworkCall(
      async (signal) => outcomeOf(await fetch('/join_early_access', { ...request, signal })),
      timeLimitMs,
      leaving,
    )
  } catch {
    return 'error'
  }
}
