import type { UserProfile } from '../profile/user-profile'
import type { LoadValue } from '../units/load-value'
import type { ClientMutation, SettingsChangeReply } from './shared-wire'

export interface CredentialReply {
  credential?: string
}

export interface ClientConfigReply {
  /** A new epoch wipes the device's caches. */
  clientCacheEpoch?: string
}

export interface SaveUserProfileReply extends SettingsChangeReply {
  profile: UserProfile
}

export interface ResetUserProfileRequest extends ClientMutation {
  /** Programs and saved workouts go too. */
  clearPlanning?: boolean
}

export interface ResetUserProfileReply {
  ownWeight?: LoadValue | null
}

export const deleteAccountConfirmation = 'DELETE_ACCOUNT'

/** The code of the 401 for a credential whose account has gone. */
export const accountDeletedCode = 'account_deleted'

/** Polygons by mask key ("front:bryst"), in figure units. */
export type MuscleMaskMap = Record<string, { x: number; y: number }[][]>

export interface MuscleMaskReference {
  male: MuscleMaskMap
  female: MuscleMaskMap
}

export interface SaveMuscleMaskReply {
  /** The file that the backend wrote. */
  path?: string
}
