// The owner's tools are not translated.

/** In the order of the lab's sliders and the editor's choices. */
export const toolMuscles = [
  { key: 'fremreLar', label: 'Fremre lar' },
  { key: 'bakreLar', label: 'Bakre lar' },
  { key: 'rompe', label: 'Rompe' },
  { key: 'ovreRygg', label: 'Ovre rygg' },
  { key: 'nedreRygg', label: 'Nedre rygg' },
  { key: 'bryst', label: 'Bryst' },
  { key: 'legger', label: 'Bakside legg' },
  { key: 'tibialis', label: 'Forside legg' },
  { key: 'skulder', label: 'Skulder' },
  { key: 'triceps', label: 'Triceps' },
  { key: 'biceps', label: 'Biceps' },
  { key: 'mage', label: 'Mage' },
  { key: 'skraMage', label: 'Skra magemuskler' },
  { key: 'underarmer', label: 'Underarmer' },
  { key: 'nakke', label: 'Nakke' },
  { key: 'adduktorer', label: 'Adduktorer' },
  { key: 'abduktorer', label: 'Abduktorer' },
  { key: 'lats', label: 'Lats' },
] as const

export const sexOptions = [
  { value: 'male', label: 'Mann' },
  { value: 'female', label: 'Kvinne' },
] as const

/**
 * The values are also the first part of a mask key, as in "front:lats", so a change here must
 * follow the keys.
 */
export const sideOptions = [
  { value: 'front', label: 'Forside' },
  { value: 'back', label: 'Bakside' },
] as const

/**
 * A value without an option comes back as it is, so a mask key with an unknown side still gets a
 * readable name in the exported snippets.
 */
export function optionLabel(options: readonly { value: string; label: string }[], value: string): string {
  return options.find((option) => option.value === value)?.label ?? value
}

/**
 * Gives "Bakside legg" for "legger". A key that the list lacks is its own label, so a new muscle
 * shows up under its key rather than as a blank.
 */
export function toolMuscleLabel(muscle: string): string {
  return toolMuscles.find(({ key }) => key === muscle)?.label ?? muscle
}
