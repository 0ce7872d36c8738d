import type { RestoreDayReply, RestoreDayRequest, RestoreRecordsRequest } from '@/domain/api/restore-wire'
import type { SuccessReply } from '@/domain/api/shared-wire'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiPost } from '../transport'
import { addDrillRequestOf } from './drill-endpoints'
import { mutation, withMutationId } from './request-parts'

/** By these, a backend that was set back to an older copy of its data gets the rest again. */
export const restoreEndpoints = {
  restoreDay: mutation<RestoreDayRequest, RestoreDayReply>('POST', '/restore_day', ['success', 'day']),

  restoreRecords(credential: SessionCredential, payload: RestoreRecordsRequest) {
    const { drills, ...request } = withMutationId(payload)
    return apiPost<SuccessReply>('/restore_records', ['success'], credential, {
      ...request,
      drills: drills.map((drill) => ({
        ...addDrillRequestOf(drill),
        updatedAt: drill.updatedAt,
        editIds: drill.editIds,
      })),
    })
  },
}
