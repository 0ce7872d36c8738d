import type { SetEntryFields } from '@/domain/api/set-wire'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillRecordsMap } from '@/domain/drill-insights/record-runtime'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import type { SyncClientResponse } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { syncRequestAfter } from '../../backend/training.fixture'
import type { Root } from '../app/app-entry'
import type { AccountId, Server } from '../world/server'
import { firstOwnDrillId, systemDrillIds } from '../world/small-catalogue'

/** An account's data as plain facts: "set s12" is "8 reps, 60 kg". A fact that doesn't hold is absent. */
export type Diary = Map<string, string>

interface Records {
  days: readonly TrainingDay[]
  drills: readonly DrillRecord[]
  weighings: readonly BodyMetricEntry[]
  programs: readonly ProgramRecord[]
  progress: Readonly<Record<string, readonly ProgramExerciseState[]>>
  programDays: Readonly<Record<string, readonly ProgramLinkedDay[]>>
  templates: readonly { id: string; name: string }[]
  bests: DrillRecordsMap
  profile: UserProfile | null | undefined
  favorites: readonly number[]
  hidden: readonly number[]
  neverSuggested: readonly number[]
  drillNotes: Readonly<Record<number, string>>
}

export const drillLists = ['favorites', 'hidden', 'neverSuggested'] as const

/** Both accounts have the same settings, so each names its lifter. */
export const settingKey = (name: string, { birthYear }: Pick<UserProfile, 'birthYear'>) =>
  `setting ${name} of the lifter born in ${birthYear}`

/** What the lifter entered. Beside an assistance or an added weight, the load only follows from the own weight. */
export function setValues(set: SetEntryFields): string {
  const { repetitions, meter, assistanceLoad, addonLoad, rir, note } = set
  const seconds = durationSecondsOf(set)
  const load = assistanceLoad ?? addonLoad ?? set.load
  const sign = (assistanceLoad && '-') ?? (addonLoad && '+') ?? ''
  return [
    repetitions && `${repetitions} reps`,
    seconds && `${seconds} s`,
    meter && `${meter} m`,
    load && `${sign}${load.value} ${load.unit}`,
    typeof rir === 'number' && `RIR ${rir}`,
    note,
  ]
    .filter(Boolean)
    .join(', ')
}

export const supersetsText = (supersets: readonly DaySuperset[]) => supersets.map(({ id }) => id).join(', ') || 'none'

export function kindOfDay({ activeProgramSession, activeTemplateSession, freeSessionSource }: TrainingDay): string {
  return activeProgramSession?.sessionId ?? activeTemplateSession?.templateId ?? String(freeSessionSource)
}

/** What the workout still plans, and what its end has put aside. */
function planText(day: TrainingDay): string {
  const { activeProgramSession, activeTemplateSession, freeSessionExerciseSegments } = day
  const sessions = [activeProgramSession?.exercises, activeTemplateSession?.exercises, freeSessionExerciseSegments]
  const rows = sessions.flatMap((exercises = []) => exercises.map(({ drillId, sets }) => `${sets} x ${drillId}`))
  const chosen = [day.pendingDrillIds, day.reopenPendingDrillIds].map(toAscendingIds)
  return [day.sessionMode, rows, ...chosen].join('; ')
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

/** Which of two sets an order puts first by listing only that one: it goes before those that the order doesn't list. */
export function firstByPartialOrder(key: string, order: readonly string[]): string | undefined {
  const pair = key.match(/^first of (\S+) and (\S+)$/)?.slice(1)
  const listed = order.filter((id) => pair?.includes(id))
  return listed.length === 1 ? listed[0] : undefined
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
  if (exercises.length > 0) yield [`times of ${dayId}`, [day.startedAt, day.endedAt, day.startTimeSource]]
  yield [`entry mode of ${dayId}`, day.entryMode]
  yield [`own weight of ${dayId}`, day.ownWeight?.value]
  yield [`note of ${dayId}`, day.note || 'none']
  yield [`guidance of ${dayId}`, JSON.stringify(day.trainingGuidance)]
  yield [`planned in ${dayId}`, planText(day)]
  yield [`kind of ${dayId}`, kindOfDay(day)]
  yield [`supersets of ${dayId}`, supersetsText(day.supersets)]
  for (const { id, drillIds } of day.supersets) yield [`drills of ${id}`, drillIds]
  for (const drillId of distinct(exercises.map((set) => set.drillId))) {
    yield [`remark on ${drillId} of ${dayId}`, day.drillNotes[drillId] ?? 'none']
  }
  for (const set of exercises) {
    yield [`set ${set.id}`, setValues(set)]
    yield [`day of ${set.id}`, dayId]
    yield [`drill of ${set.id}`, set.drillId]
    yield [`load of ${set.id}`, set.load?.value]
    yield [`number of ${set.id}`, set.setNumber]
    if (set.optimisticSyncStatus !== 'synced') yield [`status of ${set.id}`, set.optimisticSyncStatus ?? undefined]
  }
  for (const drillId of new Set(exercises.map((set) => set.drillId))) {
    for (const { key, value } of orderFacts(setsOfDrill(day, drillId).map((set) => set.id))) yield [key, value]
  }
}

/** What no deed names, but follows from them. The devices must agree on it, and keep it from the other account. */
function* derivedFacts({ programs, progress, programDays, bests, profile }: Records): Generator<[string, unknown]> {
  for (const { id, status } of programs) {
    yield [`status of ${id}`, status]
    for (const { dayId } of programDays[id] ?? []) yield [`plan of ${dayId}`, id]
    for (const slot of progress[id] ?? []) yield [`progress of ${slot.id}`, [slot.completedSessions, slot.lastWeight]]
  }
  for (const { drillId, reps, weight, dayId } of Object.values(bests).flat()) {
    yield [`best ${reps} reps of drill ${drillId} in ${dayId}`, weight]
  }
  if (profile) yield [`profile weight of the lifter born in ${profile.birthYear}`, profile.ownWeight?.value ?? 'none']
}

function* settingsOf(profile: UserProfile, records: Records): Generator<[string, unknown]> {
  yield ['height', profile.height ?? 'none']
  yield ['display', profile.weightDisplayMode]
  yield ['location', profile.defaultEquipmentProfileId]
  for (const { id, name } of profile.equipmentProfiles) yield [`name of ${id}`, name]
  for (const id of systemDrillIds) {
    yield [`note on ${id}`, records.drillNotes[id] ?? 'none']
    for (const list of drillLists) yield [`${list} ${id}`, records[list].includes(id)]
  }
}

function* factsOf(records: Records): Generator<[string, unknown]> {
  const { days, drills, weighings, programs, templates, profile } = records
  yield* derivedFacts(records)
  if (profile) for (const [name, value] of settingsOf(profile, records)) yield [settingKey(name, profile), value]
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
    progress: stores.programStore.exerciseStatesByProgramId,
    programDays: stores.programStore.startHistoryByProgramId,
    templates: stores.sessionTemplateStore.templates,
    bests: stores.recordsStore.records,
    profile: stores.trainingLog.userProfile,
    favorites: stores.trainingLog.pinnedFavoriteDrillIds,
    hidden: stores.trainingLog.hiddenDrillIds,
    neverSuggested: stores.trainingLog.neverSuggestDrillIds,
    drillNotes: stores.trainingLog.drillNotes,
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
    progress: bundle?.programs?.exerciseStatesByProgramId ?? {},
    programDays: bundle?.programs?.startHistoryByProgramId ?? {},
    templates: bundle?.templates?.templates ?? [],
    bests: bundle?.home?.drill_records ?? {},
    profile: bundle?.core?.userProfile,
    favorites: bundle?.core?.favoriteDrillIds ?? [],
    hidden: bundle?.core?.hiddenDrillIds ?? [],
    neverSuggested: bundle?.core?.neverSuggestDrillIds ?? [],
    drillNotes: bundle?.core?.drillNotes ?? {},
  })
}
