import { inject, type Ref, ref, type WatchSource, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { savedScrollTopKey } from './route-page-context'

export interface GradualCountOptions {
  total: () => number
  /** The rows that fill the first screen. */
  first: number
  /** The rows that each later frame adds. */
  step: number
  /** In pixels. A page that comes back scrolled is drawn down to that place at once. */
  lowestRowHeight: number
  /** When one of these changes, another list is read from its top. */
  restartOn?: WatchSource[]
  isPaused?: () => boolean
}

/** How many rows of a long list to draw: what is on screen comes first, the rest follows frame by frame. */
export function useGradualCount(options: GradualCountOptions): Readonly<Ref<number>> {
  const { total, first, step, lowestRowHeight, restartOn = [], isPaused } = options
  const savedScrollTop = inject(savedScrollTopKey, null)?.() ?? 0
  const count = ref(first + Math.ceil(savedScrollTop / lowestRowHeight))

  watch(restartOn, () => {
    count.value = first
  })
  watch(
    () => count.value < total() && !isPaused?.() && count.value + step,
    (next, _previous, onCleanup) => {
      if (next) afterPaintUnlessStale(onCleanup, () => (count.value = next))
    },
    { immediate: true },
  )
  return count
}

/** The groups that hold the first `count` rows. Only a group that `cut` shortens is a new object. */
export function firstRowsOf<Group>(
  groups: readonly Group[],
  count: number,
  sizeOf: (group: Group) => number,
  cut: (group: Group, size: number) => Group,
): Group[] {
  let left = count
  return groups.flatMap((group) => {
    const room = left
    left -= sizeOf(group)
    if (left >= 0) return [group]
    return room > 0 ? [cut(group, room)] : []
  })
}
