import {
  type ClientConfigReply,
  type CredentialReply,
  deleteAccountConfirmation,
  type MuscleMaskReference,
  type ResetUserProfileReply,
  type ResetUserProfileRequest,
  type SaveMuscleMaskReply,
  type SaveUserProfileReply,
} from '@/domain/api/account-wire'
import type { ReportClientErrorsReply, ReportClientErrorsRequest } from '@/domain/api/client-error-report'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { SyncClientRequest, SyncClientResponse } from '@/domain/sync/sync-client'
import type { SessionCredential } from '@/services/auth/credentials'
import { deviceTimeZone } from '@/services/device-time-zone'
import { createClientMutationId } from '../client-ids'
import { apiGet, apiGetRaw, apiPost, apiPostAnonymous } from '../transport'
import { readJsonOrFail, withMutationId } from './request-parts'

/** Only the local backend answers it. It stands apart from `ApiClient`, so that a deployment's build drops it. */
export const devLogin = (uid = 'dev-user') => apiPostAnonymous<CredentialReply>('/dev_login', { uid })

export const accountEndpoints = {
  refreshSessionToken: (idToken: string) => apiGet<CredentialReply>('/refresh_token', idToken),

  /** Only the owner may save. */
  saveMuscleMaskReference: (credential: SessionCredential, reference: MuscleMaskReference) =>
    apiPost<SaveMuscleMaskReply>('/save_muscle_mask_reference', credential, reference),

  fetchMuscleMaskReference: () => apiGet<MuscleMaskReference>('/save_muscle_mask_reference'),

  /** The time in the query keeps every cache from answering. */
  fetchClientConfig: () =>
    apiGetRaw<ClientConfigReply>(
      '/fetch_client_config',
      { _ts: String(Date.now()) },
      { cache: 'no-store', read: (response) => readJsonOrFail('fetch_client_config', response) },
    ),

  syncClient: (credential: SessionCredential, request: SyncClientRequest) =>
    apiPost<SyncClientResponse>('/sync_client', credential, request),

  reportClientErrors: (credential: SessionCredential, request: ReportClientErrorsRequest) =>
    apiPost<ReportClientErrorsReply>('/report_client_errors', credential, request),

  saveUserProfile(credential: SessionCredential, payload: UserProfilePayload) {
    const timeZone = payload.timeZone || deviceTimeZone()
    return apiPost<SaveUserProfileReply>('/save_user_profile', credential, withMutationId({ ...payload, timeZone }))
  },

  resetUserProfile: (credential: SessionCredential, options: ResetUserProfileRequest = {}) =>
    apiPost<ResetUserProfileReply>('/reset_user_profile', credential, {
      ...options,
      clientMutationId: createClientMutationId(),
    }),

  /** Needs a fresh ID token as its credential. */
  deleteAccount: (credential: SessionCredential) =>
    apiPost<unknown>('/delete_account', credential, { confirmation: deleteAccountConfirmation }),
}
