/*
 * Checks how buildCatalogue turns a further language into exercise names, translations and labels,
 * and which faulty languages it refuses. The language under test is derived from the real
 * catalogue by waveLanguage, so expected texts can be worked out from the English instead of being
 * written out. Each build gets the catalogue source with its languages replaced by a single "sv".
 * The accepting tests read the result, while the refusing ones first spoil one entry of a fresh
 * language and expect the build to throw.
 */
import { expect, test } from 'vitest'
import { buildCatalogue } from '../build-catalogue'
import { catalogueSource } from '../source'
import type { LanguageSource } from './language-source'

const { groups } = catalogueSource
/**
 * Flattened in group order, so exercises[0], which a row below reads, is the first exercise of the
 * first group.
 */
const exercises = groups.flatMap((group) => group.exercises)
/**
 * The default turns an absent text into a bare "~" instead of "~undefined". It is also passed
 * straight to map, which hands over the index as a second argument, so a second parameter here
 * would change the expected steps.
 */
const wave = (text = '') => `~${text}`

/**
 * Keys the result by each entry's own key. If two entries shared a key, the later one would win
 * without an error.
 */
function tableOf<Entry extends { key: string }>(entries: readonly Entry[], read: (entry: Entry) => unknown) {
  return Object.fromEntries(entries.map((entry) => [entry.key, read(entry)]))
}

/** Made up: English with a wave before each text, and equipment called by its key. */
function waveLanguage(): LanguageSource {
  // Bodyweight is put in front by hand so that it has a word too, since the exercises' equipment
  // words require one. The keys are wrapped in objects because tableOf reads entry.key.
  const keys = ['bodyweight', ...Object.keys(catalogueSource.equipment)].map((key) => ({ key }))
  // Covers every group and exercise, also groups without a description, which get a bare "~".
  const texts = {
    families: tableOf(groups, ({ about }) => wave(about?.[0])),
    exercises: tableOf(exercises, ({ en }) => ({ desc: wave(en.desc), steps: en.steps.map(wave), cue: wave(en.cue) })),
  }
  // Equipment carries no wave, which lets the tests tell the parts of a name apart: in "~Bench
  // press · Barbell, ~close grip" only the family and the variant come from waved texts. Pairs get
  // "two " in front, so a name shows which of the two tables was read.
  const words = {
    families: tableOf(groups, ({ name }) => wave(name[0])),
    variants: tableOf(exercises, ({ variant }) => wave(variant?.[0])),
    equipment: tableOf(keys, ({ key }) => key),
    pairs: tableOf(keys, ({ key }) => `two ${key}`),
  }
  // Deliberately sparse: only the barbell has a name of its own, so the dumbbell has to fall back
  // on the word the exercises use.
  const equipment = {
    names: { barbell: 'A long bar' },
    sections: { free_weights: { name: 'Free things', about: 'To hold.' } },
    options: { bench: 'Any bench' },
  }
  // All texts sit under push, whatever area their exercise belongs to. The round trip through JSON
  // gives a deep copy that a test may change without touching the shared catalogue, and its
  // untyped result lets this partial language pass as a LanguageSource.
  return JSON.parse(JSON.stringify({ words, equipment, areas: { push: texts } }))
}

// The rows cover a variant after the equipment, two dumbbells used at once, and a name that is the
// family alone. Equipment words are lower case in the tables but open the variant label with a
// capital: "two dumbbell" becomes "Two dumbbell". The face pull has an empty variant label, and
// its name then has no separator either.
test.each([
  ['barbell_close_grip_bench_press', '~Bench press · Barbell, ~close grip', 'Barbell, ~close grip'],
  ['dumbbell_bench_press', '~Bench press · Two dumbbell', 'Two dumbbell'],
  ['cable_face_pull', '~Face pull', ''],
])('%s is named as in English, word by word', (key, label, variantLabel) => {
  const { describedDrills, payload, texts } = buildCatalogue({ ...catalogueSource, languages: { sv: waveLanguage() } })
  const drill = describedDrills.find((described) => described.key === key)
  // An exercise that isn't found gives an empty list and fails here, so the optional chaining
  // below can't hide it. The order counts as well, and "en" and "no" are there although only "sv"
  // was passed in.
  expect(Object.keys(drill?.translations ?? {})).toEqual(['en', 'no', 'sv'])
  expect(drill?.translations?.sv).toMatchObject({ label, variantLabel, instructions: drill?.instructions?.map(wave) })
  // The same translation has to be reachable by the exercise's id in the texts of the language.
  // The 0 only satisfies the type, as a missing drill has already failed above.
  expect(texts.sv?.drills[drill?.id ?? 0]).toEqual(drill?.translations?.sv)
  // An app with these texts has no use for them in the answer.
  expect(JSON.stringify(payload)).not.toContain('~')
})

test('equipment is ticked off under its own name, or else under the word that the exercises use', () => {
  const { texts } = buildCatalogue({ ...catalogueSource, languages: { sv: waveLanguage() } })
  // Two tables are told apart: the barbell stays "barbell" as the exercises' word but is "A long
  // bar" where it is ticked off. A section's name goes in among the equipment names, and its
  // description into a table of its own. The dumbbells option has no text here and takes the word
  // for a dumbbell. Further labels are ignored by toMatchObject.
  expect(texts.sv?.labels).toMatchObject({
    equipment: { barbell: 'barbell' },
    equipmentNames: { barbell: 'A long bar', dumbbell: 'dumbbell', free_weights: 'Free things' },
    equipmentSections: { free_weights: 'To hold.' },
    onboardingOptions: { bench: 'Any bench', dumbbells: 'dumbbell' },
  })
})

// Each row returns the object to spoil and the fields to put over it. In the first, a pair of
// dumbbells is called "barbell", so both bench presses become "~Bench press · Barbell" and the
// second can't have the name. The blank is a trailing one, after "Stång". The last string need
// only be part of the error's message.
test.each<[string, (language: LanguageSource) => [object, object], string]>([
  [
    'two exercises of one name',
    ({ words }) => [words.pairs, { dumbbell: 'barbell' }],
    'dumbbell_bench_press: the name in "sv" ~Bench press · Barbell is taken by barbell_bench_press',
  ],
  ['two families of one name', ({ words }) => [words.families, { squat: '~Bench press' }], 'is taken by bench-press'],
  ['a blank at an edge', ({ words }) => [words.equipment, { barbell: 'Stång ' }], 'a word of its name is missing'],
  [
    'a missing step',
    ({ areas }) => [areas.push.exercises.barbell_bench_press, { steps: ['~Lift.'] }],
    'barbell_bench_press in "sv": it needs 6 steps',
  ],
  [
    'a text that is still English',
    ({ areas }) => [areas.push.exercises.barbell_bench_press, { desc: exercises[0]?.en.desc }],
    'barbell_bench_press in "sv": a text is English',
  ],
])('%s is refused', (_, change, fault) => {
  // Made anew for each row, because the next line changes it in place and a shared one would carry
  // a fault into the following rows.
  const language = waveLanguage()
  // The spread passes the pair as target and source. The target must be an object inside this
  // language, not a copy, or the change would never reach the build.
  Object.assign(...change(language))
  expect(() => buildCatalogue({ ...catalogueSource, languages: { sv: language } })).toThrow(fault)
})
