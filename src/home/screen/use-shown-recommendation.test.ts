import { expect, test } from 'vitest'
import { ref } from 'vue'
import { openAt } from '@/shell/navigation/navigation.fixture'
import type { ClientReplicaSyncState } from '@/ui/status/client-replica-sync-status'
import { useHomeState } from './use-home-state'
import { useShownRecommendation } from './use-shown-recommendation'

test.each<[ClientReplicaSyncState, boolean]>([
  ['idle', true],
  ['syncing', true],
  ['offline', false],
])("a newcomer's home keeps room for the first suggestion while %s: %s", async (state, isAwaited) => {
  const presentation = { active: true, isUnderPull: false, state, pendingWriteCount: 0, message: '' }
  const { setUp } = await openAt('/training', { clientReplicaSyncPresentation: ref(presentation) })
  const shown = setUp(() => useShownRecommendation(useHomeState()))
  expect([shown.isAwaited.value, shown.isReadinessAwaited.value]).toEqual([isAwaited, isAwaited])
})
