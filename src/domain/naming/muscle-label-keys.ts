import type { Translate } from '@/locales/message-types'

/** The catalogue's Norwegian muscle keys, each with the English one, by which the texts go. */
const englishMuscleKeys = {
  mage: 'abs',
  skraMage: 'obliques',
  bryst: 'chest',
  nedreRygg: 'lowerBack',
  ovreRygg: 'upperBack',
  traps: 'upperBack',
  lats: 'lats',
  biceps: 'biceps',
  triceps: 'triceps',
  underarmer: 'forearms',
  fremreLar: 'quads',
  bakreLar: 'hamstrings',
  legger: 'calves',
  tibialis: 'tibialis',
  rompe: 'glutes',
  adduktorer: 'adductors',
  abduktorer: 'abductors',
  skulder: 'shoulders',
  nakke: 'neck',
} as const

export type EnglishMuscleKey = (typeof englishMuscleKeys)[keyof typeof englishMuscleKeys]
export type MuscleLabelKey = `muscleGroups.${EnglishMuscleKey}`

const englishByMuscleKey = new Map<string, EnglishMuscleKey>(
  Object.entries(englishMuscleKeys).flatMap(([key, english]) => [
    [key, english],
    [english, english],
  ]),
)

export function muscleLabelKey(muscleKey: string | null | undefined): MuscleLabelKey | null {
  const english = englishByMuscleKey.get(muscleKey ?? '')
  return english ? `muscleGroups.${english}` : null
}

/** A muscle's name on screen; a key that has none is shown as it is. */
export function muscleKeyLabel(muscleKey: string, translate: Translate): string {
  const labelKey = muscleLabelKey(muscleKey)
  return labelKey ? translate(labelKey) : muscleKey
}
