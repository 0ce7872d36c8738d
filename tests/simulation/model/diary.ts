import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SyncClientResponse } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { syncRequestAfter } from '../../backend/training.fixture'
import type { Root } from '../app/app-entry'
import type { AccountId, Server } from '../world/server'
import { firstOwnDrillId } from '../world/small-catalogue'

/** An account's data as plain facts: "set s12" is "8 reps, 60 kg". A fact that doesn't hold is absent. */
export type Diary = Map<string, string>

interface Records {
  days: readonly TrainingDay[]
  drills: readonly DrillRecord[]
  weighings: readonly BodyMetricEntry[]
  programs: readonly { id: string; name: string }[]
  templates: readonly { id: string; name: string }[]
}

type SetValues = Partial<Pick<LoggedSet, 'unitId' | 'repetitions' | 'second' | 'load' | 'note'>>

export function setValues({ unitId, repetitions, second, load, note }: SetValues): string {
  const amount = unitId === 5 ? `${second} s` : `${repetitions} reps`
  return [amount, unitId === 1 && `${load?.value} ${load?.unit}`, note].filter(Boolean).join(', ')
}

/** For any two of these sets, which comes first. */
export function orderFacts(ids: readonly string[]) {
  return ids.flatMap((first, index) =>
    ids.slice(index + 1).map((second) => {
      const pair = [first, second].sort()
      return { key: `first of ${pair.join(' and ')}`, value: first, pair }
    }),
  )
}

export function setsOfDrill(day: TrainingDay, drillId: number): LoggedSet[] {
  return day.exercises.filter((set) => set.drillId === drillId).sort((a, b) => a.setNumber - b.setNumber)
}

function stateOf({ closedAt, closedReason }: TrainingDay): string {
  if (!closedAt) return 'open'
  return closedReason === 'inactive_timeout' ? 'timed out' : 'finished'
}

function* factsOfDay(day: TrainingDay): Generator<[string, unknown]> {
  const { dayId, exercises } = day
  yield [`day ${dayId}`, 'kept']
  yield [`state of ${dayId}`, stateOf(day)]
  // A live workout takes its date from its first set.
  if (exercises.length > 0) yield [`date of ${dayId}`, day.date]
  yield [`own weight of ${dayId}`, day.ownWeight?.value]
  yield [`note of ${dayId}`, day.note || 'none']
  for (const set of exercises) {
    yield [`set ${set.id}`, setValues(set)]
    yield [`day of ${set.id}`, dayId]
    yield [`drill of ${set.id}`, set.drillId]
    yield [`number of ${set.id}`, set.setNumber]
    if (set.optimisticSyncStatus !== 'synced') yield [`status of ${set.id}`, set.optimisticSyncStatus ?? undefined]
  }
  for (const drillId of new Set(exercises.map((set) => set.drillId))) {
    for (const { key, value } of orderFacts(setsOfDrill(day, drillId).map((set) => set.id))) yield [key, value]
  }
}

function* factsOf({ days, drills, weighings, programs, templates }: Records): Generator<[string, unknown]> {
  for (const day of days) yield* factsOfDay(day)
  for (const { id, desc } of drills) if (id >= firstOwnDrillId) yield [`exercise ${id}`, desc]
  for (const { id, value, contextDayId } of weighings) {
    const key = contextDayId ? `weighing at ${contextDayId}` : `measurement ${id}`
    yield [key, typeof value === 'object' ? value.value : value]
  }
  for (const { id, name } of programs) yield [`program ${id}`, name]
  for (const { id, name } of templates) yield [`template ${id}`, name]
}

function diaryOf(records: Records): Diary {
  const diary: Diary = new Map()
  for (const [key, value] of factsOf(records)) {
    if (value !== undefined) diary.set(key, diary.has(key) ? 'there twice' : String(value))
  }
  return diary
}

export const accountOf = (root: Root) => root.replica.readyAccountId.value as AccountId

export function recordsOnDevice({ replica: { stores } }: Root): Records {
  return {
    days: stores.trainingLog.days,
    drills: stores.catalogStore.drills,
    weighings: stores.bodyMetricsStore.entries,
    programs: stores.programStore.programs,
    templates: stores.sessionTemplateStore.templates,
  }
}

export const diaryOnDevice = (root: Root): Diary => diaryOf(recordsOnDevice(root))

export function diaryOnServer({ call }: Server, accountId: AccountId): Diary {
  const { bundle } = call<SyncClientResponse>(accountId, 'POST', '/sync_client', syncRequestAfter())
  const readDay = (dayId: string) => call<{ day: TrainingDay }>(accountId, 'GET', '/fetch_day', { dayId }).day
  const history = { metricKey: 'bodyweight', pageSize: '200' }
  return diaryOf({
    days: Object.keys(bundle?.home?.offlineDayRevisions ?? {}).map(readDay),
    drills: call<{ drills: DrillRecord[] }>(accountId, 'GET', '/fetch_catalog', {}).drills,
    weighings: call<{ entries: BodyMetricEntry[] }>(accountId, 'GET', '/fetch_body_metric_history', history).entries,
    programs: bundle?.programs?.programs ?? [],
    templates: bundle?.templates?.templates ?? [],
  })
}
