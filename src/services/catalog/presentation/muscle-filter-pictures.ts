import { resolveMediaUrl } from '../media-url'
import { muscleKeysByFilterSide } from './muscle-filter-sides'

function muscleFilterSide(muscleKey: string | null | undefined): 'front' | 'back' | null {
  if (!muscleKey) return null
  if (muscleKeysByFilterSide.front.includes(muscleKey)) return 'front'
  return muscleKeysByFilterSide.back.includes(muscleKey) ? 'back' : null
}

/** The picture of a body with this muscle marked; null for a muscle that has none. */
export function muscleFilterIconUrl(muscleKey: string | null | undefined, sex: 'male' | 'female'): string | null {
  const side = muscleFilterSide(muscleKey)
  if (!muscleKey || !side) return null
  return resolveMediaUrl(`app-media/ui/muscle-filters/${sex}-${side}-${muscleKey.toLowerCase()}.png`)
}
