import type { TrainingDay } from '@/domain/training-days/training-day'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Gives whoever asks for a key the outcome of the first call with it. A failure is forgotten. */
function oncePerKey<Result>() {
  const outcomes = new Map<string, Promise<Result>>()
  return (key: string, start: () => Promise<Result>): Promise<Result> => {
    const known = outcomes.get(key)
    if (known !== undefined) return known
    const outcome = start()
    outcomes.set(key, outcome)
    outcome.catch(() => outcomes.delete(key))
    return outcome
  }
}

const revisionKey = ({ dayId, revision }: TrainingDay) => `${dayId}@${revision}`

/**
 * What the summary screen asks of the log. Every answer replaces the day, and every new day starts a load,
 * so an answer that leaves something missing would otherwise be asked for without end.
 */
export function createSummaryDayRequests() {
  const log = useTrainingLogStore()
  const detailOnce = oncePerKey<unknown>()
  const deletions = new Map<string, Promise<boolean>>()

  /** True when the day was deleted. Loads that meet the same empty day share one deletion. */
  function deleteIfEmpty(dayId: string): Promise<boolean> {
    const deletion = deletions.get(dayId) ?? log.deleteDayIfEmpty(dayId).finally(() => deletions.delete(dayId))
    deletions.set(dayId, deletion)
    return deletion
  }

  return {
    deleteIfEmpty,
    loadDetail: (credential: string, day: TrainingDay) =>
      detailOnce(revisionKey(day), () => log.fetchDayById(credential, day.dayId)),
  }
}
