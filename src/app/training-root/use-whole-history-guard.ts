import { onScopeDispose } from 'vue'
import { isRouteNamed } from '@/shell/routes/route-names'
import type { RootContext } from './root-context'

/** Only the home screen can do with the leading days. Every other page opens once the start has read them all. */
export function useWholeHistoryGuard({ router, replica }: RootContext): void {
  const { trainingLog: log } = replica.stores
  const removeGuard = router.beforeResolve(async (to) => {
    if (log.isReadingHistory && !isRouteNamed(to, 'training-home')) await log.untilHistoryIsRead()
  })
  onScopeDispose(removeGuard)
}
