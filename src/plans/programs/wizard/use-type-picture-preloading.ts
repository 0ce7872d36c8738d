import { watch } from 'vue'
import { useAppTheme } from '@/ui/appearance/app-theme'
import { programTypePicture } from '../../plan-pictures'

const types = ['full_body', 'upper_lower', 'push_pull_legs'] as const

// Each step is a page of its own, so this outlives the wizard's component.
const requestedUrls = new Set<string>()

/** Fetches the pictures of the program types, in the present theme, before the lifter comes to them. */
export function useTypePicturePreloading(): void {
  const { isDark } = useAppTheme()
  watch(
    isDark,
    (dark) => {
      for (const src of types.map((type) => programTypePicture(type, dark))) {
        if (requestedUrls.has(src)) continue
        requestedUrls.add(src)
        Object.assign(new Image(), { decoding: 'async', src })
      }
    },
    { immediate: true },
  )
}
