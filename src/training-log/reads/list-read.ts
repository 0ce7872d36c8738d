/*
 * Asks the backend for the list of training days and writes the answer into the shared log state.
 * A request counter and the log's generation are taken before the wait and checked after it, so
 * that only the newest read of the same log writes anything. The answer then goes in by parts:
 * recovery summary, readiness status, settings, the days unless the caller left them out, and the
 * drill records.
 */
import type { FetchAllQuery, FetchAllReply } from '@/domain/api/day-wire'
import { ApiClient } from '@/services/api/api-client'
import type { SessionCredential } from '@/services/auth/credentials'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { installDays } from '../store/day-list'
import { outlivesRefresh } from '../store/day-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { ingestDays, refreshReadinessFrom } from './day-copies'
import { loadErrorToastMs } from './day-load-errors'
import { applyHomeRecords, applyHomeStatus, receiveHomeDays, settingsOfHome } from './home-data'
import { applyServerSettings, watchSettings } from './server-settings'

export interface FetchAllOptions {
  detailLevel?: 'summary' | 'full'
  includeDrillRecords?: boolean
  includeDays?: boolean
  /** Adds the answer's days and records to those held, instead of replacing them. */
  merge?: boolean
}

/**
 * Options are spread last and so win over the same keys in the query. An unset option adds no key,
 * and `includeDays` is sent only when it is false.
 */
function requestQueryOf(query: FetchAllQuery, options: FetchAllOptions): FetchAllQuery {
  return {
    ...query,
    ...(options.detailLevel && { detailLevel: options.detailLevel }),
    ...(options.includeDrillRecords && { includeDrillRecords: 'true' }),
    ...(options.includeDays === false && { includeDays: 'false' }),
  }
}

function showListLoadError(): void {
  const notices = useNotificationStore()
  const message = translate('day.listLoadError')
  const isShowing = notices.notifications.some((notice) => notice.type === 'error' && notice.message === message)
  if (!isShowing) notices.show(message, 'error', loadErrorToastMs)
}

/**
 * Days that outlive a refresh stay although the answer does not list them. The list is installed
 * anew only when a day falls away.
 */
function dropDaysDeletedElsewhere(state: TrainingLogState, allDayIds: readonly string[]): void {
  const listed = new Set(allDayIds.map(String))
  const kept = state.days.filter((day) => listed.has(day.dayId) || outlivesRefresh(state, day))
  if (kept.length < state.days.length) installDays(state, kept)
}

function applyListedDays(state: TrainingLogState, reply: FetchAllReply, options: FetchAllOptions): void {
  const days = receiveHomeDays(state, reply)
  ingestDays(state, days, { merge: options.merge, buildIndexes: options.detailLevel === 'full' })
  refreshReadinessFrom(state, days)
  if (reply.allDayIds) dropDaysDeletedElsewhere(state, reply.allDayIds)
  state.hasFetchedDays = true
}

/** Reads the list of days, with the settings and records. Null when a newer read, a bundle or a reset overtook it. */
export async function apiFetchAll(
  state: TrainingLogState,
  credential: SessionCredential,
  query: FetchAllQuery = {},
  options: FetchAllOptions = {},
): Promise<FetchAllReply | null> {
  const isSameLog = captureLogGeneration(state)
  const version = ++state.fetchAllRequestVersion
  const isNewest = () => isSameLog() && state.fetchAllRequestVersion === version
  // Taken before the request, so that a setting changed or queued during the wait is not
  // overwritten by the older answer.
  const isUnchanged = watchSettings(state)

  const reply = await ApiClient.fetchAll(credential, requestQueryOf(query, options)).catch((error: unknown) => {
    // A failed read that was overtaken ends as null, with neither a toast nor an error for its
    // caller.
    if (!isNewest()) return null
    showListLoadError()
    throw error
  })
  if (!reply || !isNewest()) return null

  // When days were asked for, a missing recovery summary clears the held one; otherwise the held
  // one stays.
  const includesDays = options.includeDays !== false
  if (includesDays || reply.recoverySummary) state.recoverySummary = reply.recoverySummary ?? null
  applyHomeStatus(state, reply)
  applyServerSettings(state, { ...settingsOfHome(reply), userProfile: reply.userProfile ?? null }, isUnchanged)
  if (includesDays) applyListedDays(state, reply, options)
  applyHomeRecords(reply, options.merge === true)
  return reply
}
