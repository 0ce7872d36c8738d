/*
 * Checks the hand-written catalogue source and lists its mistakes as text instead of stopping at
 * the first. Small checks return arrays that are empty when all is well, so that larger ones can
 * spread and join them for tables, groups and exercises. An exercise is resolved only after the
 * keys it refers to are known to exist. The names in each language are compared last, once the
 * first round has found nothing.
 */
import { sumOf } from '@/domain/basics/numbers'
import { stimulusRoles } from '@/domain/catalog/drill-record'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import { exerciseNames } from './derive/exercise-names'
import { type LanguageTexts, languagesOf } from './derive/language-texts'
import { muscleRecords } from './derive/muscle-records'
import { type ResolvedExercise, resolveExercise } from './derive/resolved-exercise'
import type { Coaching, ExerciseSource, GroupSource, MovementTraits } from './exercise-source'
import type { CatalogueSource } from './source'

/** The words that the search for similar exercises reads as equipment, and so not as a difference in the movement. */
const equipmentWord =
  'barbell|dumbbell|kettlebell|cable|smith|lever|leverage|bodyweight|band|ez|hex|landmine|plate|weighted|assisted'

/**
 * Gives an array of none or one, so that callers can spread it into a longer list. The fault text
 * is built even when the check holds.
 */
const faultUnless = (holds: boolean, fault: string) => (holds ? [] : [fault])
const named = (record: string, faults: string[]) => faults.map((fault) => `${record}: ${fault}`)

/**
 * Keys that are null, undefined or empty pass, so optional fields can be handed in as they are.
 * Object.hasOwn ignores inherited names, so "constructor" counts as unknown unless the table
 * really has it.
 */
function unknownKeys(kind: string, table: object, keys: readonly (string | null | undefined)[]): string[] {
  return keys.flatMap((key) => faultUnless(!key || Object.hasOwn(table, key), `unknown ${kind} "${key}"`))
}

/**
 * A list that is left out passes, because every holds for an empty array, but an empty string
 * within a list fails. Several bad texts in one call give a single fault.
 */
function textFaults(what: string, texts: readonly string[] = []): string[] {
  // The first and last characters must not be white space, and the dot matches no line break: "A"
  // and "Front squat" pass, " Squat" and a text of two lines fail.
  const isOneTrimmedLine = (text: string) => /^\S(.*\S)?$/.test(text)
  return faultUnless(texts.every(isOneTrimmedLine), `${what} is missing, or is not one trimmed line`)
}

/**
 * Reports the second and later holders of a value, each pointing to the first. If a and b both
 * have id 3, the result is "b: the id 3 is taken by a".
 */
function repeats<Entry>(
  what: string,
  entries: readonly Entry[],
  read: (entry: Entry) => [value: unknown, record: string],
): string[] {
  const firstByValue = new Map<unknown, string>()
  return entries.flatMap((entry) => {
    const [value, record] = read(entry)
    const first = firstByValue.get(value)
    if (first) return [`${record}: ${what} ${value} is taken by ${first}`]
    firstByValue.set(value, record)
    return []
  })
}

function muscleModelFaults(source: CatalogueSource): string[] {
  return muscleRecords(source).flatMap((muscle) => {
    try {
      // Built from one muscle at a time, so that an error can be named after its muscle and does
      // not hide the errors of the others.
      buildMuscleModel([muscle])
      return []
    } catch (error) {
      return [`${muscle.muscleKey}: ${error instanceof Error ? error.message : error}`]
    }
  })
}

function muscleWorkFaults(
  source: CatalogueSource,
  { muscles, stimulus = {} }: Pick<MovementTraits, 'muscles' | 'stimulus'>,
): string[] {
  // Flattened across the roles, so a muscle with two roles appears twice and the set of keys below
  // comes out smaller than the list.
  const shares = stimulusRoles.flatMap((role) => Object.entries(muscles[role]))
  const keys = shares.map(([key]) => key)
  // Compared exactly: shares of 60, 30 and 10 pass, while three of 33.3 do not.
  const total = sumOf(shares, ([, percentage]) => percentage)
  return [
    ...unknownKeys('muscle', source.muscles, [...keys, ...Object.keys(stimulus)]),
    ...faultUnless(Object.keys(muscles.primary).length > 0, 'no muscle is primary'),
    ...faultUnless(new Set(keys).size === keys.length, 'a muscle has two roles'),
    ...faultUnless(total === 100, `the muscle shares add up to ${total}, not 100`),
    ...Object.entries(stimulus).flatMap(([key, factor]) =>
      faultUnless(factor > 0 && factor <= 1, `the stimulus factor of ${key} must be above 0 and at most 1`),
    ),
  ]
}

function coachingFaults(language: string, { desc, steps, cue }: Coaching): string[] {
  return [
    ...textFaults(`the ${language} description`, [desc]),
    ...textFaults(`a step in ${language}`, steps),
    ...textFaults(`the ${language} cue`, [cue]),
    ...faultUnless(steps.length >= 3 && steps.length <= 7, `it needs three to seven steps in ${language}`),
  ]
}

/**
 * Expects known keys, so exerciseFaults calls it only when the equipment, supports, attachment and
 * extra load are all in the table.
 */
function loadFaults(source: CatalogueSource, group: GroupSource, exercise: ExerciseSource): string[] {
  const {
    gear,
    unit,
    isCalisthenics,
    ownWeight = 0,
    pair,
    supports = [],
    attachment,
  } = resolveExercise(source, group, exercise)
  // Calisthenics need a share of the body above 0 and up to 100; other exercises need default
  // loads on their equipment. The answer matters only for unit 1.
  const hasLoad = isCalisthenics ? ownWeight > 0 && ownWeight <= 100 : Boolean(gear?.meta?.load)
  return [
    ...faultUnless(unit !== 1 || hasLoad, 'it is logged with a weight, but has no default loads or share of the body'),
    ...faultUnless(!pair || Boolean(gear?.meta?.load?.usesEquipmentCount), 'its equipment is not counted in pairs'),
    ...supports.flatMap((key) =>
      faultUnless(Boolean(gear?.supports?.includes(key)), `"${key}" is no support of its equipment`),
    ),
    ...faultUnless(
      !attachment || Boolean(gear?.attachments?.includes(attachment)),
      `"${attachment}" does not come with its equipment`,
    ),
  ]
}

function exerciseFaults(source: CatalogueSource, group: GroupSource, exercise: ExerciseSource): string[] {
  const { id, key, equipment, supports = [], attachment, extraLoad, en, no } = exercise
  // For a group keyed split-squat, both bodyweight_split_squat and dumbbell_bulgarian_split_squat
  // fit, as the middle part is optional. The underscore after the equipment word makes "leverage_"
  // match as a whole, although "lever" comes earlier in the list.
  const keyForm = new RegExp(`^(${equipmentWord})_([a-z_]+_)?${group.key.replaceAll('-', '_')}$`)
  const unknown = unknownKeys('equipment', source.equipment, [equipment, ...supports, attachment, extraLoad])
  // Muscle work is checked here only when the exercise overrides some of it, since groupFaults
  // checks the group's own. An exercise that gives muscles but leaves stimulus out is tested
  // against the group's stimulus.
  return named(key, [
    ...faultUnless(/^9001\d{6}$/.test(String(id)), 'its id must be ten digits that begin with 9001'),
    ...faultUnless(keyForm.test(key), "its key must begin with an equipment word and end with its group's key"),
    ...faultUnless(exercise.aliases.length > 0, 'it has no alias'),
    ...textFaults('an alias', exercise.aliases),
    ...textFaults('the variant', exercise.variant),
    ...coachingFaults('English', en),
    ...coachingFaults('Norwegian', no),
    ...faultUnless(en.steps.length === no.steps.length, 'its languages differ in the number of steps'),
    ...(exercise.muscles || exercise.stimulus ? muscleWorkFaults(source, { ...group, ...exercise }) : []),
    ...(unknown.length > 0 ? unknown : loadFaults(source, group, exercise)),
  ])
}

function groupFaults(source: CatalogueSource, group: GroupSource): string[] {
  const unknown = unknownKeys('category', source.categories, [group.category])
  // An unknown category ends the check of this group, so faults in its texts and exercises show up
  // only after the category is put right.
  if (unknown.length > 0) return named(group.key, unknown)
  return [
    ...named(group.key, [
      ...textFaults('the name', group.name),
      ...textFaults('the description', group.about),
      ...muscleWorkFaults(source, group),
    ]),
    ...group.exercises.flatMap((exercise) => exerciseFaults(source, group, exercise)),
  ]
}

/**
 * A missing name or description passes here, because textFaults accepts a list that is left out; a
 * table that demands one must say so in faultsOf.
 */
function tableFaults<Entry extends { name?: readonly string[]; about?: readonly string[] }>(
  table: Readonly<Record<string, Entry>>,
  faultsOf: (entry: Entry) => string[] = () => [],
): string[] {
  return Object.entries(table).flatMap(([key, entry]) =>
    named(key, [
      ...textFaults('the name', entry.name),
      ...textFaults('the description', entry.about),
      ...faultsOf(entry),
    ]),
  )
}

function equipmentFaults(source: CatalogueSource): string[] {
  // Options are such a case: one without equipment keys must have a name of its own, while one
  // with keys may leave it out.
  return [
    ...tableFaults(source.sections),
    ...tableFaults(source.branches),
    ...tableFaults(
      source.equipment,
      ({ section, supports = [], attachments = [], requires = [], bringsAlong = [] }) => [
        ...unknownKeys('section', source.sections, [section]),
        ...unknownKeys('equipment', source.equipment, [...supports, ...attachments, ...requires, ...bringsAlong]),
      ],
    ),
    ...tableFaults(source.options, ({ keys, branch, name }) => [
      ...unknownKeys('equipment', source.equipment, keys),
      ...unknownKeys('branch', source.branches, [branch]),
      ...faultUnless(keys.length > 0 || name !== undefined, 'the name is missing'),
    ]),
    ...tableFaults(source.presets, ({ options }) => unknownKeys('option', source.options, options)),
  ]
}

function languageFaults(language: string, source: CatalogueSource, texts: LanguageTexts): string[] {
  // A name depends on the siblings in the group, so the whole group is resolved before its
  // exercises are named. The labels are then compared across all groups.
  const exercises = source.groups.flatMap((group) => {
    const siblings = group.exercises.map((exercise) => resolveExercise(source, group, exercise))
    return siblings.map((exercise) => ({ exercise, names: exerciseNames(exercise, siblings, texts) }))
  })
  // English and Norwegian texts stand in the exercises themselves, where exerciseFaults has
  // already checked them.
  const isTranslated = language !== 'en' && language !== 'no'
  return [
    ...repeats(`the name in "${language}"`, source.groups, (group) => [texts.familyName(group), group.key]),
    ...repeats(`the name in "${language}"`, exercises, ({ exercise, names }) => [names.label, exercise.key]),
    ...exercises.flatMap(({ exercise }) => (isTranslated ? translationFaults(language, exercise, texts) : [])),
  ]
}

function translationFaults(language: string, exercise: ResolvedExercise, texts: LanguageTexts): string[] {
  const { desc, instructions } = texts.coaching(exercise)
  const { en } = exercise
  // A missing variant is allowed: the dash takes its place so that the text check passes. The
  // family description below is treated in the same way.
  const words = [texts.familyName(exercise.group), texts.equipmentWord(exercise), texts.variantWord(exercise) ?? '-']
  // A single text identical to an English one is enough for the last fault, even if it stands at
  // another step.
  return named(`${exercise.key} in "${language}"`, [
    ...textFaults('a word of its name', words),
    ...textFaults('the description', [desc, texts.familyDescription(exercise.group) ?? '-']),
    ...textFaults('a step', instructions),
    ...faultUnless(instructions.length === en.steps.length, `it needs ${en.steps.length} steps, as in English`),
    ...faultUnless(![en.desc, ...en.steps].some((text) => [desc, ...instructions].includes(text)), 'a text is English'),
  ])
}

/** Everything that is wrong with a source, each line beginning with the key of its record. */
export function sourceFaults(source: CatalogueSource): string[] {
  const { groups } = source
  const exercises = groups.flatMap((group) => group.exercises)
  // Groups and exercises share one range of ids and one of keys. A repeated key is reported under
  // the record's id, since the key would not tell the two apart.
  const faults = [
    ...tableFaults(source.muscles),
    ...muscleModelFaults(source),
    ...tableFaults(source.categories, ({ muscles }) => unknownKeys('muscle', source.muscles, Object.keys(muscles))),
    ...equipmentFaults(source),
    ...groups.flatMap((group) => groupFaults(source, group)),
    ...repeats('the id', Object.entries(source.muscles), ([key, { id }]) => [id, key]),
    ...repeats('the id', [...groups, ...exercises], ({ id, key }) => [id, key]),
    ...repeats('the key', [...groups, ...exercises], ({ id, key }) => [key, String(id)]),
  ]
  if (faults.length > 0) return faults
  // Names are made of several records, which must be sound by themselves.
  return Object.entries(languagesOf(source)).flatMap(([language, texts]) => languageFaults(language, source, texts))
}
