import type { Ref } from 'vue'
import { isBackendOutOfReach } from '@/services/api/network-status'
import { translate } from '@/services/i18n/translate'
import { useTrainingShell } from '@/shell/training-shell'
import type { DayRefreshResult } from '@/training-log/sync/explicit-refresh'
import type { PullRefreshResult } from '@/ui/scrolling/use-pull-refresh-presentation'

function describeRefresh(result: DayRefreshResult | null): PullRefreshResult {
  switch (result?.status) {
    case 'updated':
      return result.recommendationRefreshPending
        ? { status: 'pending', label: translate('sync.workoutSyncedSuggestionPending') }
        : { status: 'success', label: translate('sync.workoutUpToDate') }
    case 'offline':
      return { status: 'offline', label: translate('sync.offlineCachedData') }
    case 'deferred':
      return { status: 'pending', label: translate('sync.changesWaiting') }
    default:
      return {
        status: 'failed',
        label: translate(isBackendOutOfReach() ? 'sync.serverUnreachable' : 'sync.syncFailed'),
      }
  }
}

/** The pull-to-refresh of a workout's screens. */
export function useDayRefresh(dayId: Readonly<Ref<string | null>>) {
  const shell = useTrainingShell()
  return {
    refreshCurrentDay: async (): Promise<PullRefreshResult> =>
      describeRefresh(dayId.value ? await shell.refreshDayFromBackend(dayId.value) : null),
  }
}
