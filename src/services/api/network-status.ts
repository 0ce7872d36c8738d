import { shallowRef, triggerRef } from 'vue'

const connection = shallowRef()

if (typeof window !== 'undefined') {
  for (const change of ['online', 'offline']) window.addEventListener(change, () => triggerRef(connection))
}

const isBackendSilent = shallowRef(false)

/** `isAnswered` is false when nobody answered a request to the backend, or somebody else. */
export function noteBackendAnswer(isAnswered: boolean): void {
  isBackendSilent.value = !isAnswered
}

/** By the latest request. Reactive, like `isOffline`. */
export function isBackendOutOfReach(): boolean {
  return isBackendSilent.value
}

/** True while the device has no usable connection. Reactive: a computed value that asks follows the connection. */
export function isOffline(): boolean {
  // The device is asked afresh each time, because a sleeping page can miss the events.
  void connection.value
  return globalThis.navigator?.onLine === false
}
