import { plainCopy } from '@/domain/basics/unknown-values'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import type { FreeSessionSource, TrainingDay } from '@/domain/training-days/training-day'
import type { AccountStores } from '@/training-log/cache/account-stores'

type TrainingLog = AccountStores['trainingLog']

/** Throws when a workout that follows a suggestion has no sound one. */
export function freeSessionFields(
  source: FreeSessionSource | null | undefined,
  suggestion: FreeSessionSuggestion | null | undefined,
): Pick<TrainingDay, 'freeSessionSource' | 'freeSessionSuggestion'> {
  if (source !== 'suggestion') {
    return { freeSessionSource: source === 'recovery_filtered' ? source : 'manual', freeSessionSuggestion: null }
  }
  const canonical = validateFreeSessionSuggestion(suggestion)
  if (!canonical) throw new Error('Suggestion-backed free sessions require a canonical suggestion snapshot')
  return { freeSessionSource: source, freeSessionSuggestion: plainCopy(canonical) }
}

/** What a change of drill can alter. Held days are never changed in place, so the parts need no copy. */
export function snapshotDayPlan(day: TrainingDay) {
  return {
    supersets: day.supersets,
    pendingDrillIds: day.pendingDrillIds,
    activeProgramSession: day.activeProgramSession ?? null,
    activeTemplateSession: day.activeTemplateSession ?? null,
    freeSessionSuggestion: day.freeSessionSuggestion,
    freeSessionExerciseSegments: day.freeSessionExerciseSegments,
  }
}

async function writeDayPlan(log: TrainingLog, dayId: string): Promise<void> {
  const day = log.getDayById(dayId)
  if (day) await log.apiUpdateDay({ dayId, ...snapshotDayPlan(day) })
}

/** Queues a day's plan as it then stands. The writes of one day follow one another. */
export function createDayPlanWriter(log: TrainingLog): (dayId: string) => Promise<void> {
  const lastWrites = new Map<string, Promise<void>>()

  return function persistDayPlan(dayId) {
    const write = Promise.resolve(lastWrites.get(dayId))
      .catch((error: unknown) => console.warn('[TrainingActions] Previous day-plan write failed:', error))
      .then(() => writeDayPlan(log, dayId))
    lastWrites.set(dayId, write)
    void write
      .catch((error: unknown) => console.warn('[TrainingActions] Day-plan write cleanup observed a failure:', error))
      .finally(() => lastWrites.get(dayId) === write && lastWrites.delete(dayId))
    return write
  }
}
