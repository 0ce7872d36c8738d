import type { ProviderSession } from '../app/identity-provider'
import { createDice } from '../dice'
import { createDisk } from './disk'
import { createNetwork } from './network'
import type { AccountId } from './server'
import type { Surroundings } from './surroundings'
import type { TimeZone } from './time-zone'

export type Browser = ReturnType<typeof createBrowser>

/** What the tabs of one device share, and what outlives them. */
export function createBrowser(around: Surroundings, lifter: AccountId) {
  /** Thrown anew at every step, so that leaving out one step changes little of the others. */
  const chance = { dice: createDice(0) }
  const provider: ProviderSession<AccountId> = { userId: null, idTokenOf: around.server.idTokenOf }
  return Object.assign(chance, {
    disk: createDisk(around, () => chance.dice),
    network: createNetwork(around, () => chance.dice),
    provider,
    /** Who signs in when the app asks. */
    lifter,
    /** Whose data the storage holds. */
    owner: null as AccountId | null,
    /** Somebody has signed out here, and nobody has signed in since. */
    isSignedOut: false,
    /** How wrong its clock is, for the whole of a life. */
    clockAheadMs: 0,
    timeZone: 'Europe/Oslo' as TimeZone,
  })
}
