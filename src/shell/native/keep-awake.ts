import { KeepAwake } from '@/services/native/keep-awake-plugin'
import { isNativeRuntime } from '@/services/native/platform'

/** What the phone last agreed to; unknown at first. */
let acceptedState: boolean | undefined
let lastChange = Promise.resolve()

async function change(enabled: boolean): Promise<void> {
  if (enabled === acceptedState) return
  try {
    await KeepAwake.setEnabled({ enabled })
    acceptedState = enabled
  } catch (error) {
    console.warn('[keepAwake] Failed to update native keep-awake state:', error)
  }
}

/** Keeps the phone's screen on, or lets it sleep. Calls take turns, so the last one holds. Never throws. */
export function keepAwake(enabled: boolean): Promise<void> {
  if (isNativeRuntime()) lastChange = lastChange.then(() => change(enabled))
  return lastChange
}
