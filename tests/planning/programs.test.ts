/*
 * Generates programs from the shipped catalogue and checks that their slots are filled and that
 * certain exercises turn up. beginnerInput makes the input for a place, split and objective, with
 * drill names in a chosen language. emptySlots then compares the templates for that input with the
 * sessions built from it. The last test swaps the shipped drills for fixture drills that have
 * German names alone.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { cloneEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { generateProgram } from '@/planning/program-generator/generate-program'
import { generatorInputFixture, generatorNow } from '@/planning/program-generator/generator.fixture'
import { type ProgramGeneratorInput, prepareProgramGroundwork } from '@/planning/program-generator/generator-input'
import { toProgramDrill } from '@/planning/program-generator/program-drill'
import { buildProgramSessions } from '@/planning/program-generator/session-builder'
import { presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue, trainingPlaces } from './shipped-catalogue.fixture'

const splits = [
  ['full_body', 3],
  ['upper_lower', 4],
  ['push_pull_legs', 6],
] as const
const objectives = ['balanced', 'hypertrophy'] as const
/** Long enough for nothing to be trimmed. */
const minutesPerSession = 240

/**
 * Takes the locale first, so that the result can be passed straight to map. Names are fixed here,
 * before generation, which is why a locale can affect the outcome at all.
 */
const namedIn = (locale: string) => (drill: DrillRecord) => toProgramDrill(drill, groupedDisplayName(drill, locale))

function emptySlots(input: ProgramGeneratorInput) {
  const sessions = buildProgramSessions(input, generatorNow)
  // Templates and sessions are paired by position, so both must come from the same input and time.
  // A template without a session reports all its slots as empty.
  return prepareProgramGroundwork(input, generatorNow).templates.flatMap(({ key, slots }, place) => {
    const filled = sessions[place]?.exercises.map(({ slotLabel }) => slotLabel) ?? []
    // Each exercise fills one slot: a match is removed from the list. With one exercise labelled A
    // and two slots labelled A, the first slot takes it and the second is reported empty.
    const takeFilled = (label: string) => filled.includes(label) && filled.splice(filled.indexOf(label), 1)
    return slots
      .filter(({ label }) => !takeFilled(label))
      .map(({ label, priority }) => ({ session: key, label, priority }))
  })
}

/**
 * Three places, three splits and two objectives make 18 cases.
 */
const cases = trainingPlaces.flatMap((place) =>
  splits.flatMap(([type, daysPerWeek]) => objectives.map((objective) => ({ place, type, daysPerWeek, objective }))),
)
type Case = (typeof cases)[number]

/**
 * The place goes into the profile alone; the remaining settings are spread into the input under
 * the generator's own names.
 */
function beginnerInput({ place, ...settings }: Case, locale: string): ProgramGeneratorInput {
  return {
    ...shippedCatalogue,
    ...settings,
    minutesPerSession,
    focusMuscleGroupId: null,
    exercisePreference: 'weight',
    profile: { ...presetLocation(place), experienceLevel: 'beginner' },
    drills: shippedCatalogue.drills.map(namedIn(locale)),
  }
}

/**
 * At no_equipment an empty slot of priority 2 still fails the test, while one of priority 3 is
 * accepted. Elsewhere an empty slot of any priority fails it.
 */
function expectFilledSlots(settings: Case): void {
  for (const locale of ['en', 'no']) {
    const empty = emptySlots(beginnerInput(settings, locale))
    // Without equipment there is little isolation work to be had.
    expect(empty.filter(({ priority }) => settings.place !== 'no_equipment' || priority < 3)).toEqual([])
  }
}

test.each(cases)('$place fills the slots of $type for $objective, in English and Norwegian', expectFilledSlots)

test('with dumbbells both push days share their presses, though the second would also take a lateral raise', () => {
  // Of the six sessions the first and the fourth are kept, each cut to its first three exercises;
  // the order of the exercises counts too.
  const [first, , , second] = buildProgramSessions(
    beginnerInput({ place: 'dumbbells_home', type: 'push_pull_legs', daysPerWeek: 6, objective: 'balanced' }, 'en'),
    generatorNow,
  ).map(({ exercises }) => exercises.slice(0, 3).map(({ drillLabel }) => drillLabel))
  // Without this, two equally short lists would pass the comparison below.
  expect(first).toHaveLength(3)
  expect(second).toEqual(first)
})

// The rows differ in the heaviest dumbbell alone, so that is what decides between barbell and
// dumbbells.
test.each([
  [8, 'Romanian deadlift · Barbell'],
  [40, 'Romanian deadlift · Dumbbells'],
])('at a gym with dumbbells up to %d kg, a program for bigger muscles has: %s', (heaviestKg, name) => {
  const settings = { place: 'full_gym', type: 'full_body', daysPerWeek: 3, objective: 'hypertrophy' } as const
  const input = beginnerInput(settings, 'en')
  // The loop below writes to the setups, so it works on a clone and leaves the input's settings as
  // they were.
  const loads = cloneEquipmentLoadSettings(input.profile.equipmentLoadSettings)
  for (const setup of loads.setups)
    if (setup.equipmentKey === 'dumbbell' && setup.kind === 'selectable_values')
      setup.values = setup.values.filter(({ value }) => value <= heaviestKg)
  const profile = { ...input.profile, equipmentLoadSettings: loads }
  const [session] = buildProgramSessions({ ...input, profile }, generatorNow)
  expect(session?.exercises.map(({ drillLabel }) => drillLabel)).toContain(name)
})

test.each([
  ['full_gym', 'Overhead press · Dumbbells'],
  ['home_barbell', 'Overhead press · Barbell'],
] as const)("a beginner's balanced program at a %s has: %s", (place, name) => {
  const settings = { type: 'full_body', daysPerWeek: 3, objective: 'balanced' } as const
  // The input is made for a full gym and its whole profile is then replaced, so the place comes
  // from the second presetLocation.
  const sessions = buildProgramSessions(
    {
      ...beginnerInput({ ...settings, place: 'full_gym' }, 'en'),
      profile: { ...presetLocation(place), experienceLevel: 'beginner' },
    },
    generatorNow,
  )
  // The third of the three sessions is the one that must hold the press.
  expect(sessions[2]?.exercises.map(({ drillLabel }) => drillLabel)).toContain(name)
})

test('German names reach every slot of a program', () => {
  const input = generatorInputFixture({ minutesPerSession })
  // The drills are rebuilt with their ids, patterns, categories and muscles kept, so that they can
  // still match slots, but with German as their one translation.
  const drills = input.drills
    .map(({ id, movementPattern, categoryId, muscleGroups }) =>
      buildTestDrill({
        id,
        groupId: id,
        movementPattern,
        categoryId,
        muscleGroups: muscleGroups.map((row) => ({ ...row, id, drillId: id, stimulusFactor: 1 })),
        translations: { de: { label: `Übung ${id}`, baseLabel: `Übung ${id}` } },
      }),
    )
    .map(namedIn('de'))
  const exercises = generateProgram({ ...input, drills }, generatorNow).sessions.flatMap((session) => session.exercises)
  expect(emptySlots({ ...input, drills })).toEqual([])
  // A missing label is caught as well: the optional call gives undefined, which the negation turns
  // into a hit.
  expect(exercises.filter(({ drillLabel }) => !drillLabel?.startsWith('Übung'))).toEqual([])
})
