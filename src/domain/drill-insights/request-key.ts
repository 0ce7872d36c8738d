import { isOneOf } from '../basics/unknown-values'
import { type DrillInsightParams, insightPerTypes } from './drill-insights-types'

export const insightCacheKeyPrefix = 'drill-insights-v3:'

/** Fills in the defaults, so that a missing field and its default name the same request. */
export function normalizeInsightParams(params?: Partial<DrillInsightParams> | null): DrillInsightParams {
  return {
    perType: params?.perType ?? 'week',
    perPeriod: params?.perPeriod ?? 'all',
    perWeight: params?.perWeight ?? 'all',
    ...(params?.startDate ? { startDate: params.startDate } : {}),
    ...(params?.endDate ? { endDate: params.endDate } : {}),
  }
}

/** What every request key of a drill, and of no other, begins with. */
export function insightKeyPrefix(drillId: number): string {
  return `${drillId}:`
}

export function insightRequestKey(drillId: number, params?: Partial<DrillInsightParams> | null): string {
  const { perType, perPeriod, perWeight, startDate = '', endDate = '' } = normalizeInsightParams(params)
  return insightKeyPrefix(drillId) + [perType, perPeriod, perWeight, startDate, endDate].join(':')
}

/** The params of a request key; null when it is not a key of this drill. */
export function parseInsightRequestKey(drillId: number, key: string): DrillInsightParams | null {
  const prefix = insightKeyPrefix(drillId)
  if (!key.startsWith(prefix)) return null
  const fields = key.slice(prefix.length).split(':')
  const [perType, perPeriod, perWeight, startDate, endDate] = fields
  if (fields.length !== 5 || !isOneOf(insightPerTypes, perType)) return null
  return normalizeInsightParams({ perType, perPeriod, perWeight, startDate, endDate })
}

export function insightCacheKey(requestKey: string): string {
  return insightCacheKeyPrefix + requestKey
}
