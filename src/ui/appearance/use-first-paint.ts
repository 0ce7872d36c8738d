import { onMounted, type Ref, ref } from 'vue'
import { afterPaint } from '@/services/after-paint'

/** False in a component's first frame, for what a page can do without until then. */
export function useFirstPaint(): Readonly<Ref<boolean>> {
  const isPainted = ref(false)
  onMounted(() => {
    afterPaint(() => {
      isPainted.value = true
    })
  })
  return isPainted
}
