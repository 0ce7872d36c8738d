import { isOffline } from '@/services/api/network-status'
import { useTimer } from '@/services/scoped-effects'
import { isDocumentVisible, type ReplicaSession } from './replica-session'

const debounceMs = 750
const pollDelaysMs = [5000, 15_000, 30_000, 60_000, 120_000, 300_000, 600_000]
const longestPollDelayMs = 900_000

/** Varied by up to a quarter either way, so that devices don't ask in step. `random` lies in [0, 1). */
function recommendationPollDelayMs(attempts: number, random: number): number {
  return Math.round((pollDelaysMs[attempts] ?? longestPollDelayMs) * (0.75 + random * 0.5))
}

/**
 * Folds a burst of triggers into one background run; whatever is asked for during that run causes one more. A run that
 * somebody else has begun is waited for: it may have passed the changed queue already.
 */
export function createSyncScheduler(
  session: ReplicaSession,
  isOtherRunning: () => boolean,
  runInBackground: (force: boolean) => Promise<unknown>,
) {
  const debounce = useTimer()
  const poll = useTimer()
  let isForced = false
  let isRunning = false
  let isRerunDue = false
  let pollAttempts = 0

  const canSync = () => session.isMounted.value && session.credential.value !== '' && !isOffline()

  async function runDebounced(): Promise<void> {
    const force = isForced
    isForced = false
    isRunning = true
    try {
      await runInBackground(force)
    } finally {
      isRunning = false
    }
    if (!isRerunDue) return
    isRerunDue = false
    scheduleReplicaSync()
  }

  function scheduleReplicaSync({ forceMutationRetry = false } = {}): void {
    if (!canSync()) return
    isForced ||= forceMutationRetry
    if (isRunning) isRerunDue = true
    else debounce.start(debounceMs, () => (isOtherRunning() ? scheduleReplicaSync() : void runDebounced()))
  }

  /** Asks again, ever more rarely, while the backend is still building the recommendation. */
  function scheduleRecommendationPoll(): void {
    if (!canSync() || poll.isArmed()) return
    poll.start(recommendationPollDelayMs(pollAttempts++, Math.random()), () => {
      if (isDocumentVisible()) scheduleReplicaSync()
    })
  }

  function cancelRecommendationPoll(): void {
    poll.cancel()
    pollAttempts = 0
  }

  return {
    scheduleReplicaSync,
    scheduleRecommendationPoll,
    cancelRecommendationPoll,
    isRunDue: () => isRerunDue || debounce.isArmed(),
  }
}
