import { assessRirAlignment, type RirAlignment } from '@/planning/prescription/set-checks'

/** Both count from the moment that the set was logged. */
const guidanceCelebrationMs = 10_000
const guidanceFeedbackMs = 15_000

export type GuidanceRirAssessment = Omit<RirAlignment, 'deviation'>

/** The feedback on the set that was logged last. */
export interface ActiveGuidance {
  exerciseId: string
  phase: 'celebration' | 'assessment'
  assessment: GuidanceRirAssessment | null
  /** The muscle whose recommended amount was reached with this set. */
  thresholdMuscleName: string | null
  celebrationEndsAtMs: number
  feedbackEndsAtMs: number
}

export interface InSessionGuidanceState {
  active: ActiveGuidance | null
  /** A crossing that was reported before its set. */
  pendingThreshold: { exerciseId: string; muscleName: string } | null
}

export type InSessionGuidanceEvent =
  | {
      type: 'set_registered'
      exerciseId: string
      registeredAtMs: number
      nowMs: number
      assessment: GuidanceRirAssessment | null
    }
  | { type: 'threshold_crossed'; exerciseId: string; muscleName: string }
  | { type: 'threshold_left'; muscleName: string }
  | { type: 'set_deleted'; exerciseId: string }
  | { type: 'dismissed' | 'context_changed' }
  | { type: 'timer_elapsed'; nowMs: number }

export const emptyInSessionGuidanceState: Readonly<InSessionGuidanceState> = Object.freeze({
  active: null,
  pendingThreshold: null,
})

export function guidanceRirAssessment(...figures: Parameters<typeof assessRirAlignment>): GuidanceRirAssessment | null {
  const alignment = assessRirAlignment(...figures)
  if (!alignment) return null
  const { deviation: _deviation, ...assessment } = alignment
  return assessment
}

function advanceActiveGuidance(active: ActiveGuidance | null, nowMs: number): ActiveGuidance | null {
  if (!active || nowMs >= active.feedbackEndsAtMs) return null
  return active.phase === 'celebration' && nowMs >= active.celebrationEndsAtMs
    ? { ...active, phase: 'assessment' }
    : active
}

export function nextGuidanceDeadline(active: ActiveGuidance | null): number | null {
  if (!active) return null
  return active.phase === 'celebration' ? active.celebrationEndsAtMs : active.feedbackEndsAtMs
}

export function reduceInSessionGuidance(
  state: InSessionGuidanceState,
  event: InSessionGuidanceEvent,
): InSessionGuidanceState {
  const { active, pendingThreshold } = state
  switch (event.type) {
    case 'context_changed':
    case 'dismissed':
      return emptyInSessionGuidanceState
    case 'set_registered': {
      const { exerciseId, assessment, registeredAtMs } = event
      const started: ActiveGuidance = {
        exerciseId,
        phase: 'celebration',
        assessment,
        thresholdMuscleName: pendingThreshold?.exerciseId === exerciseId ? pendingThreshold.muscleName : null,
        celebrationEndsAtMs: registeredAtMs + guidanceCelebrationMs,
        feedbackEndsAtMs: registeredAtMs + guidanceFeedbackMs,
      }
      return { active: advanceActiveGuidance(started, event.nowMs), pendingThreshold: null }
    }
    case 'threshold_crossed': {
      const { exerciseId, muscleName } = event
      return active?.exerciseId === exerciseId
        ? { active: { ...active, thresholdMuscleName: muscleName }, pendingThreshold }
        : { active, pendingThreshold: { exerciseId, muscleName } }
    }
    case 'threshold_left':
      return {
        active: active?.thresholdMuscleName === event.muscleName ? { ...active, thresholdMuscleName: null } : active,
        pendingThreshold: pendingThreshold?.muscleName === event.muscleName ? null : pendingThreshold,
      }
    case 'set_deleted':
      return {
        active: active?.exerciseId === event.exerciseId ? null : active,
        pendingThreshold: pendingThreshold?.exerciseId === event.exerciseId ? null : pendingThreshold,
      }
    case 'timer_elapsed':
      return { active: advanceActiveGuidance(active, event.nowMs), pendingThreshold }
  }
}
