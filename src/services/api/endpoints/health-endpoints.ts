/*
 * Defines the requests for body measurements and injuries. The history is a paged read, while
 * `mutation` builds the changes from a method, a path and the reply fields they need; the
 * resulting functions take a credential and a request.
 */
import type {
  BodyMetricHistoryPage,
  BodyMetricReply,
  DeleteByIdRequest,
  SaveBodyMetricRequest,
  SaveInjuryRequest,
  UpdateBodyMetricRequest,
  UpdateInjuryRequest,
} from '@/domain/api/health-wire'
import type { PageRequest, SuccessReply } from '@/domain/api/shared-wire'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiGet } from '../transport'
import { mutation, pageQuery } from './request-parts'

/**
 * An empty field list, as for `deleteBodyMetric`, accepts even `{}` as confirmation, hence its
 * `Partial` reply type. `deleteInjury` does ask for `success`.
 */
export const healthEndpoints = {
  // Without a page, `pageQuery` gets an empty object.
  fetchBodyMetricHistory: (credential: SessionCredential, metricKey: BodyMetricKey, page: PageRequest = {}) =>
    apiGet<BodyMetricHistoryPage>('/fetch_body_metric_history', ['entries'], credential, {
      metricKey,
      ...pageQuery(page),
    }),

  saveBodyMetric: mutation<SaveBodyMetricRequest, BodyMetricReply>('POST', '/save_body_metric', ['entry']),
  updateBodyMetric: mutation<UpdateBodyMetricRequest, BodyMetricReply>('POST', '/update_body_metric', ['entry']),
  deleteBodyMetric: mutation<DeleteByIdRequest, Partial<SuccessReply>>('DELETE', '/delete_body_metric', []),

  saveInjuryFromPain: mutation<SaveInjuryRequest, SuccessReply>('POST', '/save_injury_from_pain', ['success']),
  updateInjury: mutation<UpdateInjuryRequest, SuccessReply>('POST', '/update_injury', ['success']),
  deleteInjury: mutation<DeleteByIdRequest, SuccessReply>('DELETE', '/delete_injury', ['success']),
}
