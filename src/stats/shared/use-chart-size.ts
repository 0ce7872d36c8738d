import { computed, type Ref } from 'vue'
import { useElementWidth } from './use-element-width'

const mostGrowth = 1.6

/**
 * The size in pixels of a drawing that fills its card while its letters stay as they are. A wide one is taller too, up to
 * a limit. Styles decide that, so that what is measured here moves nothing on the page.
 */
export function useChartSize(drawing: Readonly<Ref<Element | null>>, usual: () => { width: number; height: number }) {
  const elementWidth = useElementWidth(drawing)
  const width = computed(() => elementWidth.value || usual().width)
  const height = computed(() => usual().height * Math.min(width.value / usual().width, mostGrowth))
  const style = computed(() => ({
    aspectRatio: `${usual().width} / ${usual().height}`,
    maxHeight: `${usual().height * mostGrowth}px`,
  }))
  return { width, height, style }
}
