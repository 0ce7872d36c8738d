import type {
  BodyMetricHistoryPage,
  BodyMetricReply,
  DeleteByIdRequest,
  SaveBodyMetricRequest,
  SaveInjuryRequest,
  UpdateBodyMetricRequest,
  UpdateInjuryRequest,
} from '@/domain/api/health-wire'
import type { PageRequest } from '@/domain/api/shared-wire'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiGet } from '../transport'
import { mutation, pageQuery } from './request-parts'

export const healthEndpoints = {
  fetchBodyMetricHistory: (credential: SessionCredential, metricKey: BodyMetricKey, page: PageRequest = {}) =>
    apiGet<BodyMetricHistoryPage>('/fetch_body_metric_history', credential, { metricKey, ...pageQuery(page) }),

  saveBodyMetric: mutation<SaveBodyMetricRequest, BodyMetricReply>('POST', '/save_body_metric'),
  updateBodyMetric: mutation<UpdateBodyMetricRequest, BodyMetricReply>('POST', '/update_body_metric'),
  deleteBodyMetric: mutation<DeleteByIdRequest, unknown>('DELETE', '/delete_body_metric'),

  saveInjuryFromPain: mutation<SaveInjuryRequest, unknown>('POST', '/save_injury_from_pain'),
  updateInjury: mutation<UpdateInjuryRequest, unknown>('POST', '/update_injury'),
  deleteInjury: mutation<DeleteByIdRequest, unknown>('DELETE', '/delete_injury'),
}
