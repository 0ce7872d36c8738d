import { type BodyMetricEntry, type BodyMetricKey, bodyMetricKeys } from '@/domain/health/body-metric'
import type { ClientSyncBodyMetrics } from '@/domain/sync/sync-client'
import { roundedOwnWeight } from '@/domain/units/body-weight'
import type { Change, UserScope } from '../../calls/user-scope'
import { readProfile, storeProfile } from '../profile/profile-store'

/** A place in the order of a history: newest first, and by id within one moment. */
export interface HistoryPosition {
  measuredAtMs: number
  id: string
}

const unlimited = -1
const beforeAll: HistoryPosition = { measuredAtMs: Number.MAX_SAFE_INTEGER, id: '' }

export function readBodyMetricHistory(
  { db, userId }: UserScope,
  metricKey: BodyMetricKey,
  limit = unlimited,
  after = beforeAll,
): BodyMetricEntry[] {
  return db.records(
    `select record from body_metrics
     where user_id = ? and metric_key = ? and record is not null and (measured_at, id) < (?, ?)
     order by measured_at desc, id desc limit ?`,
    userId,
    metricKey,
    after.measuredAtMs,
    after.id,
    limit,
  )
}

function readLatest(scope: UserScope, metricKey: BodyMetricKey): BodyMetricEntry | null {
  return readBodyMetricHistory(scope, metricKey, 1)[0] ?? null
}

/** Null for a deleted entry, undefined for one that never was. */
export function readBodyMetric({ db, userId }: UserScope, id: string): BodyMetricEntry | null | undefined {
  return db.record(
    "select coalesce(record, 'null') as record from body_metrics where user_id = ? and id = ?",
    userId,
    id,
  )
}

/** The weighing at a workout. */
export function readTrainingBodyweight({ db, userId }: UserScope, dayId: string): BodyMetricEntry | null {
  const entry = db.record<BodyMetricEntry>(
    `select record from body_metrics indexed by body_metrics_by_day
     where user_id = ? and context_day_id = ? and metric_key = 'bodyweight' and record is not null`,
    userId,
    dayId,
  )
  return entry ?? null
}

/** The entries stored after a revision; all of them without one. */
export function readBodyMetricsPart(scope: UserScope, sinceRevision = 0): ClientSyncBodyMetrics {
  return {
    entries: scope.db.records(
      'select record from body_metrics where user_id = ? and revision > ? and record is not null',
      scope.userId,
      sinceRevision,
    ),
    latestByMetricKey: Object.fromEntries(bodyMetricKeys.map((key) => [key, readLatest(scope, key)])),
  }
}

function giveProfileNewestWeight(change: Change): void {
  const profile = readProfile(change)
  const ownWeight = roundedOwnWeight(readLatest(change, 'bodyweight')?.value)
  if (!profile || !ownWeight) return
  const isSame = profile.ownWeight?.value === ownWeight.value && profile.ownWeight.unit === ownWeight.unit
  if (!isSame) storeProfile(change, { ...profile, ownWeight })
}

function bury({ db, userId, revise }: Change, id: string): void {
  db.run("insert or replace into body_metrics values (?, ?, '', 0, null, ?, null)", userId, id, revise('health'))
}

/** A workout has one weighing, so a new one replaces its earlier one. The profile follows the newest body weight. */
export function storeBodyMetric(change: Change, entry: BodyMetricEntry): void {
  const isBodyweight = entry.metricKey === 'bodyweight'
  const earlier = isBodyweight && entry.contextDayId ? readTrainingBodyweight(change, entry.contextDayId) : null
  if (earlier) bury(change, earlier.id)
  change.db.run(
    'insert or replace into body_metrics values (?, ?, ?, ?, ?, ?, ?)',
    change.userId,
    entry.id,
    entry.metricKey,
    Date.parse(entry.measuredAt),
    entry.contextDayId,
    change.revise('health'),
    JSON.stringify(entry),
  )
  if (isBodyweight) giveProfileNewestWeight(change)
}

/** Also one that is not known: a device may yet give it back to a server that has lost it. */
export function removeBodyMetric(change: Change, id: string): void {
  if (readBodyMetric(change, id) !== null) bury(change, id)
}
