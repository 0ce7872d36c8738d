import type { BodyMetricEntry } from '../health/body-metric'
import type { Injury } from '../health/injury'
import type { ClientMutation } from './shared-wire'

type MeasurementFields = Pick<BodyMetricEntry, 'metricKey' | 'value'> &
  Partial<Pick<BodyMetricEntry, 'measuredAt' | 'side' | 'contextDayId' | 'note' | 'source'>>

export interface SaveBodyMetricRequest extends MeasurementFields, ClientMutation {
  /** The id that the entry has on the device. */
  id?: string
}

export interface UpdateBodyMetricRequest extends MeasurementFields, ClientMutation {
  id: string
}

export interface DeleteByIdRequest extends ClientMutation {
  id: string
}

export interface BodyMetricReply {
  entry: BodyMetricEntry
}

export interface BodyMetricHistoryPage {
  entries: BodyMetricEntry[]
  hasMore: boolean
  nextCursor: string | null
}

export interface SaveInjuryRequest extends Partial<Omit<Injury, 'createdAt' | 'updatedAt'>>, ClientMutation {}

export interface UpdateInjuryRequest extends SaveInjuryRequest {
  id: string
}
