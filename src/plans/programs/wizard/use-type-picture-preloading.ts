import { watch } from 'vue'
import { useAppTheme } from '@/ui/appearance/app-theme'
import { preloadPictures } from '@/ui/media/preload-pictures'
import { programTypePicture } from '../../plan-pictures'

const types = ['full_body', 'upper_lower', 'push_pull_legs'] as const

/** Fetches the pictures of the program types, in the present theme, before the lifter comes to them. */
export function useTypePicturePreloading(): void {
  const { isDark } = useAppTheme()
  watch(isDark, (dark) => preloadPictures(types.map((type) => programTypePicture(type, dark))), { immediate: true })
}
