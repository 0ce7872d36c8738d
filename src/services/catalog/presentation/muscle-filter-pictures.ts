import { resolveMediaUrl } from '../media-url'

/** The side of the body from which each muscle of the catalogue is seen best. */
export const muscleKeysByFilterSide: Readonly<Record<'front' | 'back', readonly string[]>> = {
  front: [
    'bryst',
    'biceps',
    'underarmer',
    'mage',
    'fremreLar',
    'skulder',
    'adduktorer',
    'abduktorer',
    'skraMage',
    'tibialis',
  ],
  back: ['ovreRygg', 'triceps', 'nedreRygg', 'bakreLar', 'rompe', 'legger', 'nakke', 'lats'],
}

export function muscleFilterSide(muscleKey: string | null | undefined): 'front' | 'back' | null {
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
