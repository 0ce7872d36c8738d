import { roundTo } from '@/domain/basics/numbers'
import type { ClientSyncCore, ClientSyncHome } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { logPerfEvent } from '@/services/api/perf-debug'
import { removeUnlessRefused } from '../days/day-removal'
import { reapplyQueuedTraining } from '../days/queue-overlays'
import { hasUnsentChangesOfDay } from '../queues/unsent-changes'
import { isProtectedDayId, outlivesRefresh, routedDay } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { ingestDays, mergeDays, refreshReadinessFrom } from './day-copies'
import { applyHomeRecords, applyHomeStatus, receiveHomeDays, settingsOfHome } from './home-data'
import { applyServerSettings } from './server-settings'

/** Takes over the backend's preferences, notes and profile. What is still queued stays as the device has it. */
export function applyClientSyncCore(state: TrainingLogState, core: ClientSyncCore): void {
  const settings = {
    favoriteDrills: core.favoriteDrillIds,
    hiddenDrills: core.hiddenDrillIds,
    neverSuggestDrills: core.neverSuggestDrillIds,
  }
  if (!Object.values(settings).every(Array.isArray)) throw new Error('The core part of the bundle lacks a drill list')
  state.drillNotes = { ...core.drillNotes }
  // A setting with an unsent change stays as the device knows it, and so do these.
  if (state.pendingSettingsMutations.length === 0) state.lastSettingChanges = core.lastChanges ?? null
  applyServerSettings(state, { ...settings, userProfile: core.userProfile })
}

/** An entry of the revision index never falls below what the device already knows of the day. */
function raisedRevisions(state: TrainingLogState, revisions: readonly [string, number][]): Record<string, number> {
  const raised = revisions.map(([dayId, revision]): [string, number] => [
    dayId,
    Math.max(revision, state.offlineDayRevisions?.[dayId] ?? 0, state.dayById.get(dayId)?.revision ?? 0),
  ])
  return Object.fromEntries(raised)
}

function forgetReadsOfUnlistedDays(state: TrainingLogState, index: Record<string, number>): void {
  for (const dayId of state.dayReadRequests.keys()) {
    if (index[dayId] === undefined && !isProtectedDayId(state, dayId)) state.dayReadRequests.delete(dayId)
  }
}

function updateRevisionIndex(state: TrainingLogState, home: ClientSyncHome, isDelta: boolean): void {
  if (home.offlineDayRevisions) {
    state.offlineDayRevisions = raisedRevisions(state, Object.entries(home.offlineDayRevisions))
    forgetReadsOfUnlistedDays(state, home.offlineDayRevisions)
  } else if (isDelta && state.offlineDayRevisions) {
    const sent = (home.days ?? []).map((day): [string, number] => [String(day.dayId), day.revision ?? 0])
    const index = { ...state.offlineDayRevisions, ...raisedRevisions(state, sent) }
    for (const dayId of home.deletedDayIds ?? []) delete index[dayId]
    state.offlineDayRevisions = index
  }
}

/** A full picture names no deletions. The day on screen outlives it, unless the backend has had it and has it no more. */
function dropShownDayIfDeleted(
  state: TrainingLogState,
  home: ClientSyncHome,
  shownWhenAsked?: TrainingDay | null,
): void {
  const dayId = routedDay(state)?.dayId
  if (!dayId || !home.offlineDayRevisions || dayId in home.offlineDayRevisions) return
  // A day that was confirmed while the picture was on its way may be newer than it.
  const wasConfirmed = shownWhenAsked?.dayId === dayId && shownWhenAsked.revision > 0
  if (!wasConfirmed && state.offlineDayRevisions?.[dayId] === undefined) return
  if (!hasUnsentChangesOfDay(dayId, state.pendingDayMutations, state.pendingExerciseMutations))
    removeUnlessRefused(state, dayId)
}

/** The held days that know more than the bundle: a higher revision, or sets, also old ones until they are read again. */
function daysBeyondBundle(
  state: TrainingLogState,
  home: ClientSyncHome,
  sent: ReadonlyMap<string, TrainingDay>,
): TrainingDay[] {
  return state.days.filter((day) => {
    const incoming = sent.get(day.dayId)
    const serverRevision = home.offlineDayRevisions?.[day.dayId] ?? incoming?.revision
    if (serverRevision === undefined) return false
    return day.revision > serverRevision || (day.detailLoaded && !incoming?.detailLoaded)
  })
}

/** Replaces the day list, and gives the days that came or were kept for what they know. */
function replaceDays(state: TrainingLogState, home: ClientSyncHome, days: readonly TrainingDay[]): TrainingDay[] {
  const sent = new Map(days.map((day) => [day.dayId, day]))
  const kept = daysBeyondBundle(state, home, sent)
  // The day on screen must not vanish under the user; its sets are read again.
  const shown = routedDay(state)
  if (shown && !sent.has(shown.dayId) && !kept.includes(shown) && !outlivesRefresh(state, shown)) {
    kept.push({ ...shown, detailLoaded: false, exercises: [], v2Sets: [] })
  }
  const next = [...kept, ...days]
  ingestDays(state, next, { buildIndexes: false })
  return next
}

/** Applies the home part of a bundle in one go, so that no screen sees half of it. */
export function applyClientSyncHome(
  state: TrainingLogState,
  home: ClientSyncHome,
  { delta = false, shownWhenAsked }: { delta?: boolean; shownWhenAsked?: TrainingDay | null } = {},
): void {
  const startedAtMs = performance.now()
  state.fetchAllRequestVersion += 1
  const days = receiveHomeDays(state, home)
  state.recoverySummary = home.recoverySummary ?? null
  applyHomeStatus(state, home)
  applyServerSettings(state, settingsOfHome(home))
  dropShownDayIfDeleted(state, home, shownWhenAsked)
  updateRevisionIndex(state, home, delta)
  for (const dayId of home.deletedDayIds ?? []) removeUnlessRefused(state, String(dayId))

  if (delta) {
    mergeDays(state, days)
    reapplyQueuedTraining(state)
    refreshReadinessFrom(state, days)
  } else {
    refreshReadinessFrom(state, replaceDays(state, home, days))
  }
  applyHomeRecords(home, delta)
  state.hasFetchedDays = true

  logPerfEvent('client-sync:home-applied', {
    delta,
    incomingDayCount: home.days?.length ?? 0,
    deletedDayCount: home.deletedDayIds?.length ?? 0,
    retainedDayCount: state.days.length,
    durationMs: roundTo(performance.now() - startedAtMs, 2),
  })
}
