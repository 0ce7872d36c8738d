import { shallowRef, triggerRef } from 'vue'

const connection = shallowRef()

if (typeof window !== 'undefined') {
  for (const change of ['online', 'offline']) window.addEventListener(change, () => triggerRef(connection))
}

/** True while the device has no usable connection. Reactive: a computed value that asks follows the connection. */
export function isOffline(): boolean {
  // The device is asked afresh each time, because a sleeping page can miss the events.
  void connection.value
  return globalThis.navigator?.onLine === false
}
