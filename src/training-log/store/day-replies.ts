import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { toDayCounts } from '@/domain/training-days/day-content'
import { parseGuidedDrillPreload } from '@/domain/training-days/day-fields'
import { allPartsAt, fieldsRevisionOf, ownParts, type PartRevisions } from '@/domain/training-days/day-parts'
import { changesRemainder } from '@/domain/training-days/day-update-patch'
import { applyDayStatePatch, type DayStatePatch } from '@/domain/training-days/lifecycle/day-state-patch'
import type { DayRuntimeFigures, TrainingDay } from '@/domain/training-days/training-day'
import { applyDayPatch, type DayPatch } from './day-edits'
import { type DayIdInput, getDayById } from './day-lookups'
import type { TrainingLogState } from './training-log-state'

/**
 * What the backend has answered: an update of the day, the end of a workout or its reopening, a move of sets, which takes
 * the plan along, or a change that leaves the day's own fields alone.
 */
type AnsweredChange = DayUpdatePayload | 'closing' | 'move' | 'other'

/** The other parts may be older than what another device has yet to give back to the backend. */
function raiseParts(parts: PartRevisions, revision: number, answered: AnsweredChange): PartRevisions {
  if (answered === 'other') return parts
  if (answered === 'move') return { ...parts, remainder: revision }
  if (answered === 'closing') return { ...parts, pendingDrillIds: revision, remainder: revision }
  const raised = { ...parts, ...(changesRemainder(answered) && { remainder: revision }) }
  for (const part of ownParts) if (answered[part] !== undefined) raised[part] = revision
  return raised
}

/**
 * Follows the revision of an answer, unless the device knows a later one: a repeated request gets its first answer again.
 * `fieldsRevision` follows only an update of the day. The backend refuses that where another device has changed the day's own
 * fields, so its answer shows that no such change was missed. No other answer does.
 */
export function raiseDayRevision(
  state: TrainingLogState,
  dayId: string,
  revision: number | undefined,
  answered: AnsweredChange,
): void {
  const day = state.dayById.get(dayId)
  if (!day || !revision) return
  const heldFrom = fieldsRevisionOf(day)
  if (revision <= (answered === 'other' ? day.revision : heldFrom)) return
  const raised = {
    revision: Math.max(day.revision, revision),
    fieldsRevision: typeof answered === 'object' ? revision : heldFrom,
    partRevisions: raiseParts({ ...allPartsAt(heldFrom), ...day.partRevisions }, revision, answered),
  }
  applyDayPatch(state, dayId, raised, { historyChanged: false })
}

/** Takes over what a reply says of a day's timing and sessions. */
export function applyReturnedDayState(
  state: TrainingLogState,
  dayState: DayStatePatch | null | undefined,
): TrainingDay | null {
  const day = getDayById(state, dayState?.dayId)
  if (!day || !dayState) return null
  // A late or repeated answer from before the day's latest end or reopening must not undo that.
  const latestChangeAt = dayState.closedAt ? day.reopenedAt : dayState.closedAt === null && day.closedAt
  if (latestChangeAt && (dayState.reopenedAt ?? '') < latestChangeAt) return day
  return applyDayPatch(state, day.dayId, applyDayStatePatch(day, dayState))
}

/** Takes over the figures that a reply holds; the others stay. */
export function applyReturnedDayRuntime(
  state: TrainingLogState,
  dayId: DayIdInput,
  runtime: DayRuntimeFigures | null | undefined,
): TrainingDay | null {
  const { guidedDrillPreload, cardMetrics, daySummary } = runtime ?? {}
  const patch: DayPatch = {}
  if (guidedDrillPreload !== undefined) patch.guidedDrillPreload = parseGuidedDrillPreload(guidedDrillPreload)
  if (cardMetrics !== undefined) patch.cardMetrics = toDayCounts(cardMetrics, daySummary)
  return Object.keys(patch).length > 0 ? applyDayPatch(state, dayId, patch) : getDayById(state, dayId)
}
