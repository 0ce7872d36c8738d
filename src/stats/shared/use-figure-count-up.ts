import type { Ref } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useCountUpOnView } from '@/ui/appearance/use-count-up-on-view'

/** Counts up to a figure of the whole history. While the device lacks some of it, the figure stands as far as known. */
export function useFigureCountUp(element: Readonly<Ref<Element | null>>, figure: () => number) {
  const log = useTrainingLogStore()
  return useCountUpOnView(
    element,
    () => figure() > 0,
    () => log.isHistoryComplete,
  )
}
