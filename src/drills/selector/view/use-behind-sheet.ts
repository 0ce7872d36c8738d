import { type Ref, shallowRef, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import type { BrowseState } from '../state/use-browse-state'

/** A value of the page that lies under the sheets. While one is open, a tap is answered there first and here next. */
export function useBehindSheet<Value>(browse: BrowseState, source: () => Value): Readonly<Ref<Value>> {
  const shown = shallowRef(source())
  watch(source, (value, _, onCleanup) => {
    const show = () => (shown.value = value)
    if (browse.openGroupId === null && !browse.isFilterSheetOpen) show()
    else afterPaintUnlessStale(onCleanup, show)
  })
  return shown
}
