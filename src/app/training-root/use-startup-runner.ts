import { ref } from 'vue'
import { createSingleFlight } from '@/services/auth/single-flight'

/** Runs the start-up, one at a time. While `failed`, the loader offers to run it again. */
export function useStartupRunner(start: () => Promise<void>) {
  const flight = createSingleFlight<void>()
  const failed = ref(false)
  // From creation: the first run follows the mount.
  const isInProgress = ref(true)

  async function runOnce(): Promise<void> {
    failed.value = false
    isInProgress.value = true
    try {
      await start()
    } catch (error) {
      failed.value = true
      console.error('[TrainingRoot] Startup failed', error)
    } finally {
      isInProgress.value = false
    }
  }

  return { failed, isInProgress, run: (): Promise<void> => flight.run(runOnce) }
}
