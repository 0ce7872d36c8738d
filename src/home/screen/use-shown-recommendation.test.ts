import { expect, test } from 'vitest'
import { ref } from 'vue'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { ClientReplicaSyncState } from '@/ui/status/client-replica-sync-status'
import { useHomeState } from './use-home-state'
import { useShownRecommendation } from './use-shown-recommendation'

async function showAt(state: ClientReplicaSyncState) {
  const presentation = { active: true, isUnderPull: false, state, pendingWriteCount: 0, message: '' }
  const { setUp } = await openAt('/training', { clientReplicaSyncPresentation: ref(presentation) })
  return setUp(() => useShownRecommendation(useHomeState()))
}

test.each<[ClientReplicaSyncState, boolean]>([
  ['idle', true],
  ['syncing', true],
  ['offline', false],
])("a newcomer's home keeps room for the first suggestion while %s: %s", async (state, isAwaited) => {
  const shown = await showAt(state)
  expect([shown.isAwaited.value, shown.isReadinessAwaited.value]).toEqual([isAwaited, isAwaited])
})

test('an offline start keeps room for the suggestion while it still reads what that follows from', async () => {
  const shown = await showAt('offline')
  const log = useTrainingLogStore()
  log.unreadDayIds = ['day-1']
  expect(shown.isAwaited.value).toBe(true)
  log.unreadDayIds = []
  expect(shown.isAwaited.value).toBe(false)
})
