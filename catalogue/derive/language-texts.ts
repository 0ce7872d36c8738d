import { compareText } from '@/domain/basics/lists'
import type { DrillTranslation } from '@/domain/catalog/drill-record'
import type { ExerciseSource, GroupSource } from '../exercise-source'
import type { LanguageSource } from '../languages/language-source'
import type { CatalogueSource } from '../source'
import type { Wording } from '../wording'
import type { ResolvedExercise } from './resolved-exercise'
import { entryOf } from './source-tables'

/** How one language speaks of the exercises, however its source is written. */
export interface LanguageTexts {
  familyName(group: GroupSource): string
  /** Only some families have a description of their own. */
  familyDescription(group: GroupSource): string | undefined
  equipmentWord(exercise: ResolvedExercise): string
  variantWord(exercise: ExerciseSource): string | undefined
  coaching(exercise: ExerciseSource): Pick<DrillTranslation, 'techniqueCue'> & { desc: string; instructions: string[] }
}

/** What a name says that the exercise is done with: "Dumbbells". */
export function equipmentWording({ gear, modality, pair }: ResolvedExercise): Wording {
  if (!gear || modality === 'bodyweight') return ['Bodyweight', 'Kroppsvekt']
  return (pair ? gear.pairTag : undefined) ?? gear.tag ?? gear.name
}

/** The two languages that stand side by side in the exercises' own files. */
function pairedTexts(language: 'en' | 'no'): LanguageTexts {
  const read = (wording: Wording) => wording[language === 'en' ? 0 : 1]
  return {
    familyName: (group) => read(group.name),
    familyDescription: (group) => group.about && read(group.about),
    equipmentWord: (exercise) => read(equipmentWording(exercise)),
    variantWord: (exercise) => exercise.variant && read(exercise.variant),
    coaching({ [language]: { desc, steps, cue } }) {
      return { desc, instructions: [...steps], techniqueCue: cue }
    },
  }
}

function furtherTexts({ words, areas }: LanguageSource): LanguageTexts {
  type ByKey<Entry> = Readonly<Record<string, Entry>>
  const { families, variants, equipment, pairs }: Record<keyof typeof words, ByKey<string>> = words
  const descriptions: ByKey<string> = Object.assign({}, ...Object.values(areas).map((area) => area.families))
  const exercises: ByKey<{ desc: string; steps: readonly string[]; cue: string }> = Object.assign(
    {},
    ...Object.values(areas).map((area) => area.exercises),
  )
  return {
    familyName: (group) => entryOf(families, group.key),
    familyDescription: (group) => group.about && entryOf(descriptions, group.key),
    equipmentWord({ equipment: key, modality, pair }) {
      if (!key || modality === 'bodyweight') return entryOf(equipment, 'bodyweight')
      return entryOf(pair ? pairs : equipment, key)
    },
    variantWord: (exercise) => exercise.variant && entryOf(variants, exercise.key),
    coaching({ key }) {
      const { desc, steps, cue } = entryOf(exercises, key)
      return { desc, instructions: [...steps], techniqueCue: cue }
    },
  }
}

/** By locale, in alphabetical order. */
export function languagesOf({ languages }: CatalogueSource): Record<string, LanguageTexts> {
  const further = Object.entries(languages).map(([locale, source]) => [locale, furtherTexts(source)] as const)
  const all = [['en', pairedTexts('en')], ['no', pairedTexts('no')], ...further] as const
  return Object.fromEntries(all.toSorted(([first], [second]) => compareText(first, second)))
}
