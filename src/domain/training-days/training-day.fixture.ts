import type { LoggedSet } from '../sets/logged-set'
import { normalizeLoggedSet } from '../sets/normalize-logged-set'
import { normalizeTrainingDay } from './normalize-training-day'
import type { FiguredDay, TrainingDay } from './training-day'

/** Ten repetitions of drill 1 at 50 kg on "day-1". */
export function daySet(fields: Partial<LoggedSet> = {}): LoggedSet {
  const saved = normalizeLoggedSet({
    id: 'set-1',
    dayId: 'day-1',
    date: '2026-03-10',
    ownWeight: 80,
    registered: '2026-03-10T10:30:00.000Z',
    drillId: 1,
    unitId: 1,
    repetitions: 10,
    load: { value: 50, unit: 'kg' },
    rir: 2,
  })
  return { ...saved, ...fields }
}

/** An empty live draft as the backend sends it, not yet normalised. */
export function dayCopy(fields: Record<string, unknown> = {}): Record<string, unknown> {
  return {
    dayId: 'day-1',
    revision: 1,
    ownWeight: 80,
    date: '2026-03-10',
    registered: '2026-03-10T10:00:00.000Z',
    lastActivityAt: '2026-03-10T10:00:00.000Z',
    startedAt: null,
    endedAt: null,
    reopenedAt: null,
    closedAt: null,
    closedReason: null,
    timingLockedAt: null,
    entryMode: 'live',
    ...fields,
  }
}

export function detailedDay(fields: Record<string, unknown> = {}): TrainingDay {
  return normalizeTrainingDay(dayCopy({ detailLoaded: true, ...fields }))
}

/** Such a day beside which no other lies, or with these figures. */
export function figuredDay(fields: Record<string, unknown> = {}): FiguredDay {
  const { v2Weekly = {}, drillProgress = null, daySummary = null } = fields as Partial<FiguredDay>
  return { ...detailedDay(fields), v2Weekly, drillProgress, daySummary }
}

export function summaryDay(fields: Record<string, unknown> = {}): TrainingDay {
  return normalizeTrainingDay(dayCopy({ detailLoaded: false, ...fields }))
}

/** The timing of a workout that was completed at the given instant. */
export function closedTiming(at = '2026-03-10T11:00:00.000Z') {
  return { startedAt: at, endedAt: at, closedAt: at, timingLockedAt: at, closedReason: 'manual' }
}
