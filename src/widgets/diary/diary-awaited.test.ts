import { expect, onTestFinished, test, vi } from 'vitest'
import { createApp, ref } from 'vue'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import type { ClientReplicaSyncState } from '@/ui/status/client-replica-sync-status'
import DiaryAwaited from './diary-awaited.vue'

test.each<[ClientReplicaSyncState, string, retries: number]>([
  ['syncing', 'Loading…', 0],
  ['failed', 'History is not ready on this device yet.', 1],
  ['offline', 'History is not ready on this device yet.', 0],
])('a new phone whose first synchronisation is %s says "%s"', (state, text, retries) => {
  const retryClientReplicaSync = vi.fn()
  const sync = { active: true, isUnderPull: false, state, pendingWriteCount: 0, message: '' }
  const shell: Partial<TrainingShellContext> = { clientReplicaSyncPresentation: ref(sync), retryClientReplicaSync }
  const screen = document.createElement('div')
  const app = createApp(DiaryAwaited).provide(trainingShellKey, shell as TrainingShellContext)
  app.mount(screen)
  onTestFinished(() => app.unmount())

  expect(screen.textContent).toContain(text)
  screen.querySelector('button')?.click()
  expect(retryClientReplicaSync).toHaveBeenCalledTimes(retries)
})
