import { randomUUID } from 'node:crypto'
import * as v from 'valibot'
import type { BodyMetricHistoryPage, BodyMetricReply } from '@/domain/api/health-wire'
import { type BodyMetricEntry, bodyMetricKeys, bodyMetricUnit } from '@/domain/health/body-metric'
import { buildBodyMetricEntry } from '@/domain/health/build-body-metric-entry'
import { type HistoryPosition, readBodyMetric, readBodyMetricHistory } from '../../account/health/body-metric-store'
import { notFound } from '../../calls/call-error'
import { defineChange, defineRead } from '../../calls/define-call'
import { idShape, loadValueShape, numberShape, queryNumberShape } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { changeBodyMetric, followFirstWeighing } from './former-weighings'

const maxPageSize = 200

const measurementShape = v.object({
  metricKey: v.picklist(bodyMetricKeys),
  value: v.union([numberShape, loadValueShape]),
  measuredAt: v.nullish(v.string()),
  side: v.nullish(v.string()),
  contextDayId: v.nullish(idShape),
  note: v.nullish(v.string()),
  source: v.optional(v.picklist(['manual', 'training'])),
})

const readableTimeOr = (time: string | null | undefined, otherwise: string) =>
  time && !Number.isNaN(Date.parse(time)) ? time : otherwise

export const newMeasurementShape = v.object({ ...measurementShape.entries, id: v.nullish(idShape) })

export function saveMeasurement(change: Change, input: v.InferOutput<typeof newMeasurementShape>): BodyMetricEntry {
  const id = input.id ?? `body_metric_${randomUUID()}`
  const measuredAt = readableTimeOr(input.measuredAt, change.nowIso)
  const entry = buildBodyMetricEntry({ ...input, id, measuredAt }, change.nowIso)
  const isDeleted = readBodyMetric(change, id) === null
  if (!isDeleted) changeBodyMetric(change, id, entry)
  return entry
}

const saveBodyMetric = defineChange(
  { method: 'POST', path: '/save_body_metric', input: newMeasurementShape },
  (change, input): BodyMetricReply => {
    const entry = saveMeasurement(change, input)
    if (entry.metricKey === 'bodyweight') followFirstWeighing(change)
    return { entry }
  },
)

const updateBodyMetric = defineChange(
  {
    method: 'POST',
    path: '/update_body_metric',
    input: v.object({ ...v.partial(measurementShape).entries, id: idShape }),
  },
  (change, input): BodyMetricReply => {
    const stored = readBodyMetric(change, input.id)
    if (!stored) throw notFound('body_metric')
    const edited = { ...stored, ...input }
    const entry: BodyMetricEntry = {
      ...edited,
      unit: bodyMetricUnit(edited.metricKey),
      measuredAt: readableTimeOr(input.measuredAt, stored.measuredAt),
      updatedAt: change.nowIso,
    }
    changeBodyMetric(change, input.id, entry)
    return { entry }
  },
)

const deleteBodyMetric = defineChange(
  { method: 'DELETE', path: '/delete_body_metric', input: v.object({ id: idShape }) },
  (change, { id }) => {
    changeBodyMetric(change, id, null)
    return { success: true }
  },
)

const cursorOf = (entry: BodyMetricEntry) => `${Date.parse(entry.measuredAt)}:${entry.id}`

const cursorShape = v.pipe(
  v.string(),
  v.regex(/^-?\d{1,16}:/, 'Invalid cursor'),
  v.transform(
    (cursor): HistoryPosition => ({ measuredAtMs: Number.parseInt(cursor, 10), id: cursor.replace(/^.*?:/, '') }),
  ),
)

const fetchBodyMetricHistory = defineRead(
  {
    method: 'GET',
    path: '/fetch_body_metric_history',
    input: v.object({
      metricKey: v.picklist(bodyMetricKeys),
      cursor: v.optional(cursorShape),
      pageSize: v.optional(queryNumberShape),
    }),
  },
  (call, { metricKey, cursor, pageSize = maxPageSize }): BodyMetricHistoryPage => {
    const size = Math.min(pageSize, maxPageSize)
    const found = readBodyMetricHistory(call, metricKey, size + 1, cursor)
    const entries = found.slice(0, size)
    const last = found.length > size ? entries.at(-1) : undefined
    return { entries, hasMore: last !== undefined, nextCursor: last ? cursorOf(last) : null }
  },
)

export const bodyMetricCalls = [saveBodyMetric, updateBodyMetric, deleteBodyMetric, fetchBodyMetricHistory]
