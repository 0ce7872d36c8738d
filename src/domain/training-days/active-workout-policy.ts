import { isNonEmptyText } from '../basics/unknown-values'
import { type DayPlan, isPlannedDay } from '../plans/training-guidance'
import { dayHasContent } from './day-content'
import { isLiveDraft } from './lifecycle/day-lifecycle'
import type { TrainingDay } from './training-day'

/** How the app treats one kind of day, in each place that meets it. */
export interface ActiveWorkoutPolicy {
  /** Leaving the day's screen backwards. */
  readonly back: 'discard' | 'keep'
  /** Starting another workout while this one is open. */
  readonly conflict: 'discard' | 'end'
  /** The footer of the day's screen. */
  readonly footer: 'discard' | 'continue_later' | 'normal'
  /** The home screen's offer to resume, and the clean-up of empty days. */
  readonly home: 'discard' | 'resume' | 'ignore'
}

export const activeWorkoutPolicies = {
  empty_live_draft: { back: 'discard', conflict: 'discard', footer: 'discard', home: 'discard' },
  content_live_draft: { back: 'keep', conflict: 'discard', footer: 'continue_later', home: 'resume' },
  content_non_draft: { back: 'keep', conflict: 'end', footer: 'normal', home: 'resume' },
  empty_non_draft: { back: 'keep', conflict: 'end', footer: 'normal', home: 'ignore' },
} as const satisfies Record<string, ActiveWorkoutPolicy>

type Notes = Partial<Pick<TrainingDay, 'note' | 'drillNotes'>>
type NoteAndPlan = Notes & DayPlan & Partial<Pick<TrainingDay, 'pendingDrillIds' | 'freeSessionSuggestion'>>

/** "Sick, no training" is worth keeping as well. */
export function holdsNote({ note, drillNotes }: Notes): boolean {
  return isNonEmptyText(note) || Object.keys(drillNotes ?? {}).length > 0
}

/** What a lifter can put into a workout before its first set, also by an update of the day. */
export function holdsNoteOrPlan(fields: NoteAndPlan): boolean {
  const { pendingDrillIds, freeSessionSuggestion } = fields
  return (
    holdsNote(fields) ||
    Boolean(pendingDrillIds?.length) ||
    Boolean(freeSessionSuggestion?.exercises.length) ||
    isPlannedDay(fields)
  )
}

/** The policy of a day. `hasLoggedContent` is the caller's own test, usually whether the day has a set. */
export function activeWorkoutPolicy(
  day: TrainingDay | null | undefined,
  hasLoggedContent: boolean,
): ActiveWorkoutPolicy {
  if (!day) return activeWorkoutPolicies.empty_non_draft
  const content = hasLoggedContent || holdsNoteOrPlan(day) ? 'content' : 'empty'
  return activeWorkoutPolicies[`${content}_${isLiveDraft(day) ? 'live_draft' : 'non_draft'}`]
}

/** A day with sets can look like a draft while the backend has yet to see them. */
export function isDraftWithoutSets(day: TrainingDay | null | undefined): boolean {
  return !!day && isLiveDraft(day) && !dayHasContent(day)
}

/** No logged work, note or plan. A day of which nothing is known is never taken for empty. */
export function isEmptyDay(day: TrainingDay): boolean {
  const isKnown = day.detailLoaded || day.cardMetrics !== null
  return isKnown && !dayHasContent(day) && !holdsNoteOrPlan(day)
}

/** An empty live draft may have been opened just now, so it goes only on request. */
export function isDeletableEmptyDay(day: TrainingDay, discardEmptyLiveDrafts = false): boolean {
  return isEmptyDay(day) && (discardEmptyLiveDrafts || !isLiveDraft(day))
}
