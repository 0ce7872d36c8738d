import type { DumbbellPreset } from '../equipment/default-loads'
import type { EquipmentKey } from '../equipment/equipment'
import type { equipmentSections } from '../equipment/equipment-source'
import type { onboardingOptions } from '../equipment/onboarding'
import type { ExerciseSource } from '../exercise-source'
import type { ExerciseArea, exerciseAreas } from '../exercises/exercise-groups'

type GroupIn<Area extends ExerciseArea> = (typeof exerciseAreas)[Area][number]
type ExerciseIn<Area extends ExerciseArea> = GroupIn<Area>['exercises'][number]
type Exercise = ExerciseIn<ExerciseArea>

type EquipmentIn<Entry> = Entry extends { equipment: infer Key extends string } ? Key : never
type KeysWhere<Table, Field extends object> = {
  [Key in keyof Table]: Table[Key] extends Field ? Key : never
}[keyof Table]
type KeyWith<Field extends string, Entry extends { key: string }> =
  Entry extends Record<Field, unknown> ? Entry['key'] : never

/** As many steps as in English. */
type SameSteps<Steps extends ExerciseSource['en']['steps']> = { readonly [Step in keyof Steps]: string }

/** The words that the exercises' names are made of: "Bench press · Dumbbells, close grip". */
export interface ExerciseWords {
  /** "Bench press", by the group's key. */
  families: Readonly<Record<GroupIn<ExerciseArea>['key'], string>>
  /** "close grip", in lower case, by the exercise's key. It follows the equipment and a comma, or stands alone. */
  variants: Readonly<Record<KeyWith<'variant', Exercise>, string>>
  /** How a name says what the exercise is done with: "Barbell", "Machine". Searches read it too. */
  equipment: Readonly<Record<EquipmentIn<Exercise> | 'bodyweight', string>>
  /** The same where two are used at once: "Dumbbells". */
  pairs: Readonly<Record<EquipmentIn<Extract<Exercise, { pair: true }>>, string>>
}

type EquipmentWithWord = keyof ExerciseWords['equipment']

/** What the equipment is called where it is ticked off, apart from any exercise. */
export interface EquipmentTexts {
  /** Where the exercises' word for it would be missing, too short, or say one of what comes in many. */
  names: Readonly<Record<Exclude<EquipmentKey, EquipmentWithWord>, string> & Partial<Record<EquipmentWithWord, string>>>
  sections: Readonly<
    Record<
      Exclude<keyof typeof equipmentSections, KeysWhere<typeof equipmentSections, { hidden: true }>>,
      { name: string; about: string }
    >
  >
  /** Of the onboarding's options that stand for more than one piece of equipment, or for none. */
  options: Readonly<Record<KeysWhere<typeof onboardingOptions, { name: unknown }>, string>>
  loadPresets: Readonly<Record<DumbbellPreset, string>>
}

/** What the exercises of one area of the body say of themselves. */
export interface AreaTexts<Area extends ExerciseArea> {
  /** Of the families that have a description of their own, by the group's key. */
  families: Readonly<Record<KeyWith<'about', GroupIn<Area>>, string>>
  exercises: {
    readonly [Key in ExerciseIn<Area>['key']]: {
      desc: string
      steps: SameSteps<Extract<ExerciseIn<Area>, { key: Key }>['en']['steps']>
      /** One sentence to keep in mind during the set. */
      cue: string
    }
  }
}

/** The catalogue in a further language. */
export interface LanguageSource {
  words: ExerciseWords
  equipment: EquipmentTexts
  areas: { readonly [Area in ExerciseArea]: AreaTexts<Area> }
}
