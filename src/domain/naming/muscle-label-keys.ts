import type { MessageKey, Translate } from '@/locales/message-types'

const muscleKeysByLabelKey = [
  ['muscleGroups.abs', ['abs', 'mage']],
  ['muscleGroups.obliques', ['obliques', 'skraMage']],
  ['muscleGroups.chest', ['chest', 'bryst']],
  ['muscleGroups.lowerBack', ['lowerBack', 'nedreRygg']],
  ['muscleGroups.upperBack', ['upperBack', 'ovreRygg', 'traps']],
  ['muscleGroups.lats', ['lats']],
  ['muscleGroups.biceps', ['biceps']],
  ['muscleGroups.triceps', ['triceps']],
  ['muscleGroups.forearms', ['forearms', 'underarmer']],
  ['muscleGroups.quads', ['quads', 'fremreLar']],
  ['muscleGroups.hamstrings', ['hamstrings', 'bakreLar']],
  ['muscleGroups.calves', ['calves', 'legger']],
  ['muscleGroups.tibialis', ['tibialis']],
  ['muscleGroups.glutes', ['glutes', 'rompe']],
  ['muscleGroups.adductors', ['adductors', 'adduktorer']],
  ['muscleGroups.abductors', ['abductors', 'abduktorer']],
  ['muscleGroups.shoulders', ['shoulders', 'skulder']],
  ['muscleGroups.neck', ['neck', 'nakke']],
] as const satisfies readonly (readonly [MessageKey, readonly string[]])[]

export type MuscleLabelKey = (typeof muscleKeysByLabelKey)[number][0]

/** English muscle keys and the catalogue's Norwegian ones, side by side. */
const muscleLabelKeyByMuscleKey: Readonly<Record<string, MuscleLabelKey>> = Object.freeze(
  Object.fromEntries(muscleKeysByLabelKey.flatMap(([labelKey, keys]) => keys.map((key) => [key, labelKey]))),
)

export function muscleLabelKey(muscleKey: string | null | undefined): MuscleLabelKey | null {
  if (!muscleKey || !Object.hasOwn(muscleLabelKeyByMuscleKey, muscleKey)) return null
  return muscleLabelKeyByMuscleKey[muscleKey] ?? null
}

/** A muscle's name on screen; a key that has none is shown as it is. */
export function muscleKeyLabel(muscleKey: string, translate: Translate): string {
  const labelKey = muscleLabelKey(muscleKey)
  return labelKey ? translate(labelKey) : muscleKey
}
