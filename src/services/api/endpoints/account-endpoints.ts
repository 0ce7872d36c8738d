/*
 * Maps the account, configuration, sync and error-report operations to requests of the transport.
 * Each call hands over a path, the reply fields it relies on and a credential, then the body or
 * query. Calls that work without an account pass null or no credential. Saving and resetting the
 * profile also add a mutation id, each in its own way.
 */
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
import type { SuccessReply } from '@/domain/api/shared-wire'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { SyncClientRequest, SyncClientResponse } from '@/domain/sync/sync-client'
import type { SessionCredential } from '@/services/auth/credentials'
import { deviceTimeZone } from '@/services/device-time-zone'
import { createClientMutationId } from '../client-ids'
import { apiGet, apiPost, errorReportPath } from '../transport'
import { withMutationId, withPlainFailure } from './request-parts'

/** Only the local backend answers it. It stands apart from `ApiClient`, so that a deployment's build drops it. */
export const devLogin = (uid = 'dev-user') => apiPost<CredentialReply>('/dev_login', ['credential'], null, { uid })

export const accountEndpoints = {
  // The ID token stands where other calls pass the session credential, which this reply brings.
  refreshSessionToken: (idToken: string) => apiGet<CredentialReply>('/refresh_token', ['credential'], idToken),

  /** Only the owner may save. */
  saveMuscleMaskReference: (credential: SessionCredential, reference: MuscleMaskReference) =>
    apiPost<SaveMuscleMaskReply>('/save_muscle_mask_reference', ['path'], credential, reference),

  // Reads from the path that the save posts to, and needs no credential.
  fetchMuscleMaskReference: () => apiGet<MuscleMaskReference>('/save_muscle_mask_reference', ['male', 'female']),

  /** The time in the query keeps every cache from answering. */
  fetchClientConfig: () =>
    withPlainFailure(
      'fetch_client_config',
      apiGet<ClientConfigReply>(
        '/fetch_client_config',
        ['clientCacheEpoch'],
        null,
        { _ts: String(Date.now()) },
        { cache: 'no-store' },
      ),
    ),

  // The request goes out as given, without `withMutationId`; ids inside it are up to the caller.
  syncClient: (credential: SessionCredential, request: SyncClientRequest) =>
    apiPost<SyncClientResponse>('/sync_client', ['retryRequired'], credential, request),

  reportClientErrors: (credential: SessionCredential, request: ReportClientErrorsRequest) =>
    apiPost<ReportClientErrorsReply>(errorReportPath, ['success', 'accepted'], credential, request),

  saveUserProfile(credential: SessionCredential, payload: UserProfilePayload) {
    // An empty time zone counts as missing too. The result is spread after the payload, so it
    // replaces the payload's own value.
    const timeZone = payload.timeZone || deviceTimeZone()
    return apiPost<SaveUserProfileReply>(
      '/save_user_profile',
      ['profile'],
      credential,
      withMutationId({ ...payload, timeZone }),
    )
  },

  // The new id comes after the options and so overrides one given there: a call with 'm' still
  // sends a fresh id. `withMutationId` would have kept 'm', and the reset could pass for a repeat
  // of an earlier one.
  resetUserProfile: (credential: SessionCredential, options: ResetUserProfileRequest = {}) =>
    apiPost<ResetUserProfileReply>('/reset_user_profile', ['ownWeight'], credential, {
      ...options,
      clientMutationId: createClientMutationId(),
    }),

  /** Needs a fresh ID token as its credential. */
  deleteAccount: (credential: SessionCredential) =>
    apiPost<SuccessReply>('/delete_account', ['success'], credential, { confirmation: deleteAccountConfirmation }),
}
