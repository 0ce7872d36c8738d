import { watch } from 'vue'
import { latestText } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { whenIdle } from '@/services/after-paint'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { withMessages } from '@/services/i18n/message-loading'
import type { TrainingActions } from '@/shell/training-shell'
import type { DeviceReplica } from '@/training-log/sync/device-replica'

/** The end of the last workout that was looked through, so that no notice comes twice. */
const seenUntilKey = 'forgotten-sets-seen-until'
/** Enough for a month. This is asked again at each change of the log, so it doesn't go through the whole diary. */
const newestDayCount = 31

/** A workout that has closed by itself may hold a set that was done and not logged. The lifter is led to it. */
export function useForgottenSets(
  { stores: { trainingLog: log }, isAccountReady }: DeviceReplica,
  { selectDayId }: Pick<TrainingActions, 'selectDayId'>,
): void {
  function listUnseenDays(): TrainingDay[] {
    if (!isAccountReady.value || log.isReadingHistory) return []
    const seenUntil = String(loadLocalCacheJson(seenUntilKey) ?? '')
    return log.days.slice(0, newestDayCount).filter(
      ({ closedAt, closedReason, detailLoaded }) =>
        // Without its sets, a day doesn't tell which exercises it has.
        detailLoaded && closedReason === 'inactive_timeout' && closedAt !== null && closedAt > seenUntil,
    )
  }

  async function lookThrough(): Promise<void> {
    const { showForgottenSetNotice } = await withMessages('whole', import('./forgotten-set-notice'))
    const days = listUnseenDays()
    if (days.length === 0) return
    saveLocalCacheJson(seenUntilKey, latestText(days.map(({ closedAt }) => closedAt)))
    showForgottenSetNotice(days, selectDayId)
  }

  watch(
    () =>
      listUnseenDays()
        .map(({ dayId }) => dayId)
        .join(),
    // What can't be fetched now is looked for after the next start.
    (dayIds) => dayIds && whenIdle(() => void lookThrough().catch(() => {})),
    { immediate: true },
  )
}
