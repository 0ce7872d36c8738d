import type { DayUpdatePayload } from '../api/day-wire'
import { textOrNull } from '../basics/unknown-values'
import { parsePlannedExercises } from '../plans/free-segments'
import { parseSupersets } from '../plans/supersets'
import { parseTrainingGuidance } from '../plans/training-guidance'
import { normalizeDrillNotes, parseDayFreeSessionSuggestion } from './day-fields'
import { ownParts } from './day-parts'
import { endedByLastSet } from './lifecycle/advance-lifecycle'
import type { DayLifecycle } from './lifecycle/day-lifecycle'
import { applyDayTimingEvent } from './lifecycle/lifecycle-events'
import type { TrainingDay } from './training-day'

type DayPatch = Partial<TrainingDay>

export interface UpdateMoment {
  now: string
  timeZone: string
  /** The update is laid over a fresh copy of the day, which the backend may have closed. */
  isReplay?: boolean
}

export function changesEntryTiming(update: DayUpdatePayload): boolean {
  return Boolean(update.entryMode || update.startedAt)
}

/** The day's timing under the update's entry mode and start. Throws when the day can't take them. */
export function entryTimingAfter(day: TrainingDay, update: DayUpdatePayload, moment: UpdateMoment): DayLifecycle {
  const { closedAt, closedReason, timingLockedAt, lastActivityAt } = day
  if (moment.isReplay && closedAt) {
    const open = { ...day, closedAt: null, closedReason: null }
    const timing = endedByLastSet(entryTimingAfter(open, update, moment), day.exercises)
    return { ...timing, closedAt, closedReason, timingLockedAt, lastActivityAt }
  }
  return applyDayTimingEvent(day, {
    type: 'set_entry_mode',
    entryMode: update.entryMode ?? day.entryMode,
    startedAt: update.startedAt ?? undefined,
    endedAt: update.endedAt ?? undefined,
    date: update.date,
    activityAt: update.entryModeChangedAt ?? moment.now,
    timeZone: moment.timeZone,
  })
}

const contentFields: readonly string[] = [
  'dayId',
  'clientMutationId',
  'expectedRevision',
  'notedDrillIds',
  ...ownParts.filter((part) => part !== 'ownWeight'),
]

/** Whether the update leaves alone everything that the training history is computed from. */
export function isContentOnlyUpdate(update: DayUpdatePayload): boolean {
  return Object.entries(update).every(([field, value]) => value === undefined || contentFields.includes(field))
}

/** Whether the update names more than parts of the day that count by themselves (`ownParts`). */
export function changesRemainder({ ownWeight, bodyweightRegistration, ...others }: DayUpdatePayload): boolean {
  return !isContentOnlyUpdate(others)
}

function sessionFieldsOf(update: DayUpdatePayload): DayPatch {
  const { activeProgramSession, activeTemplateSession, sessionMode, freeSessionSource } = update
  const { freeSessionSuggestion: suggestion, freeSessionExerciseSegments: segments } = update
  return {
    ...(activeProgramSession !== undefined && { activeProgramSession }),
    ...(activeTemplateSession !== undefined && { activeTemplateSession }),
    ...(sessionMode && { sessionMode }),
    ...(freeSessionSource !== undefined && { freeSessionSource }),
    ...(suggestion !== undefined && { freeSessionSuggestion: parseDayFreeSessionSuggestion(suggestion) }),
    ...(segments !== undefined && { freeSessionExerciseSegments: parsePlannedExercises(segments) ?? [] }),
  }
}

function drillNotesAfter(day: TrainingDay, { drillNotes, notedDrillIds }: DayUpdatePayload): Record<number, string> {
  if (!notedDrillIds) return normalizeDrillNotes(drillNotes)
  const changed = notedDrillIds.map((drillId) => [drillId, drillNotes?.[drillId]])
  return normalizeDrillNotes({ ...day.drillNotes, ...Object.fromEntries(changed) })
}

/** Null when the guidance or the supersets are unsound. */
function contentFieldsOf(day: TrainingDay, update: DayUpdatePayload): DayPatch | null {
  const { note, drillNotes, pendingDrillIds } = update
  const trainingGuidance = parseTrainingGuidance(update.trainingGuidance)
  const supersets = parseSupersets(update.supersets)
  if (trainingGuidance === 'invalid' || !supersets) return null
  return {
    ...(note !== undefined && { note: textOrNull(note) }),
    ...(drillNotes !== undefined && { drillNotes: drillNotesAfter(day, update) }),
    ...(pendingDrillIds !== undefined && {
      pendingDrillIds: Array.isArray(pendingDrillIds) ? [...pendingDrillIds] : [],
    }),
    ...(update.trainingGuidance !== undefined && { trainingGuidance }),
    ...(update.supersets !== undefined && { supersets }),
  }
}

/** The fields that an update changes; null when the day would be unsound afterwards. */
export function buildDayUpdatePatch(day: TrainingDay, update: DayUpdatePayload, moment: UpdateMoment): DayPatch | null {
  const content = contentFieldsOf(day, update)
  if (!content) return null
  const patch: DayPatch = {
    lastActivityAt: moment.now,
    ...(update.date && { date: update.date }),
    ...(changesEntryTiming(update) && entryTimingAfter(day, update, moment)),
    // A day without an own weight could not be read back from the cache, so null keeps the one it has.
    ...(update.ownWeight && { ownWeight: update.ownWeight }),
    ...sessionFieldsOf(update),
    ...content,
  }
  const { sessionMode, freeSessionSource, freeSessionSuggestion } = { ...day, ...patch }
  if (sessionMode !== 'free' || freeSessionSource !== 'suggestion') return { ...patch, freeSessionSuggestion: null }
  return freeSessionSuggestion ? patch : null
}
