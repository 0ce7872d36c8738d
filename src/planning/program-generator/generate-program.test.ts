/*
 * Runs the whole generator on small drill lists and checks which drills end up in which session,
 * and with what loads and effort. A case overrides a few fields of the shared input, and the
 * helpers cut the result down to the first exercise or to the drill ids of the push days. Unless a
 * case sets its own type, it gets push_pull_legs sessions, whose first slot is a chest press that
 * a plain fixture drill fits.
 */
import { describe, expect, test } from 'vitest'
import { equipmentRow, muscleRow } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { capacityEvidenceFixture } from '../programs/capacity-evidence.fixture'
import { gymLoads } from '../progression/progression.fixture'
import { generateProgram } from './generate-program'
import { generatorInputFixture, generatorNow, muscle, programDrillFixture } from './generator.fixture'
import type { ProgramGeneratorInput } from './generator-input'

type Input = Partial<ProgramGeneratorInput>
type Fields = Partial<DrillRecord>

/**
 * Seven days before generatorNow. The two dates belong together: move one without the other and
 * the usage case below no longer describes recent training.
 */
const lastWeek = Date.parse('2026-03-22')
const generate = (fields: Input = {}) => generateProgram(generatorInputFixture(fields), generatorNow)
/**
 * Ids follow the position in the list, from 1, so the numbers expected below point at the first,
 * second or third drill of a case. Each drill is also its own family unless groupId says
 * otherwise; { groupId: 1 } makes it kin to the first.
 */
const drillsOf = (...fields: Fields[]) => fields.map((drill, index) => programDrillFixture(index + 1, drill))
const firstExercise = (fields: Input) => generate(fields).sessions[0]?.exercises[0]
/**
 * A push_pull_legs week has two push days, so the result holds two lists, and a day without
 * exercises stays in it as an empty one.
 */
const pushDays = (fields: Input) =>
  generate(fields)
    .sessions.filter(({ label }) => label.startsWith('Push'))
    .map(({ exercises }) => exercises.map(({ drillId }) => drillId))

test.each([
  ['full_body', 3],
  ['upper_lower', 4],
  ['push_pull_legs', 6],
] as const)('%s fills every slot of its %i sessions, and most of the hour', (type, count) => {
  // Three days a week is kept for all the types, so the session count must come from the type,
  // while the recommendation follows the days. Calibration is required because the fixture gives
  // no capacity evidence.
  const { sessions, recommendedType, calibrationRequired } = generate({ type, daysPerWeek: 3 })
  expect([sessions.length, recommendedType, calibrationRequired]).toEqual([count, 'full_body', true])
  for (const { exercises, estimatedMinutes, feasibility } of sessions) {
    // Counting distinct ids catches both an empty slot and a drill used twice in one session.
    expect(new Set(exercises.map(({ drillId }) => drillId)).size).toBe(6)
    expect([feasibility, estimatedMinutes >= 54]).toEqual(['realistic', true])
  }
})

describe('the main chest press', () => {
  const pushUp: Fields = { calisthenics: true, equipmentDetails: [] }
  const withChest = (percentage: number): Fields => ({
    muscleGroups: [muscleRow(muscle.chest, percentage, 'secondary')],
  })
  // Triceps gets only 10 %, well below the 30 % that lets a secondary muscle fill a slot. A
  // resting muscle must rule the drill out even so.
  const withTriceps: Fields = { muscleGroups: [muscleRow(muscle.chest), muscleRow(muscle.triceps, 10, 'secondary')] }

  // Each row gives a name, the drills, other input and the expected drill id, undefined when the
  // slot stays empty. Favourites often sit on the losing drill, to prove that the rule outranks
  // them. Ångström comes before Zercher only in a locale comparison, since plain character codes
  // would put Z first. In the row on fractions the scores are equal only once rounded; the label
  // then decides, and Drill 1 wins.
  test.each<[string, Fields[], Input, number | undefined]>([
    ['of equals, the first by label', [{ label: 'Zercher' }, { label: 'Ångström' }], {}, 2],
    [
      'the same, where their scores are sums of other fractions',
      [
        { muscleGroups: [muscleRow(muscle.chest, 55)] },
        { muscleGroups: [muscleRow(muscle.chest, 40), muscleRow(muscle.triceps, 70, 'secondary')] },
      ],
      {
        objective: 'muscle_focus',
        profile: { selectedEquipmentKeys: ['barbell'], prioritizedMuscleGroupIds: [muscle.chest, muscle.triceps] },
      },
      1,
    ],
    ['a favourite before its equals', [{}, {}], { favoriteDrillIds: ['2'] }, 2],
    [
      'what was done a few times before another of its family',
      [{ groupId: 1 }, { groupId: 1 }],
      { recentDrillIds: [2], usageStatsByDrillId: new Map([[2, { recordCount: 4, mostRecentAt: lastWeek }]]) },
      2,
    ],
    [
      'the level before a favourite',
      [{ difficulty: 'advanced' }, { commonnessLevel: 'uncommon' }],
      { favoriteDrillIds: [1] },
      2,
    ],
    ['above the level when nothing else fits', [{ difficulty: 'advanced' }], {}, 1],
    ['a loaded lift for one who has weights', [pushUp, {}], { favoriteDrillIds: [1] }, 2],
    ['unless the body is preferred', [{}, pushUp], { exercisePreference: 'bodyweight' }, 2],
    [
      'a variant only as a favourite',
      [{ selectorVariantOnly: true }, { selectorVariantOnly: true }],
      { favoriteDrillIds: [2] },
      2,
    ],
    ['a secondary muscle from 30 %', [withChest(25), withChest(30)], { favoriteDrillIds: [1] }, 2],
    ['nothing that loads a resting muscle', [withTriceps, {}], { restInjuryMuscleGroupIds: [muscle.triceps] }, 2],
    [
      'nothing niche, unloaded, unavailable or for another region',
      [{ commonnessLevel: 'niche' }, { unitId: 4 }, { equipmentDetails: [equipmentRow('cable')] }, { categoryId: 2 }],
      {},
      undefined,
    ],
  ])('%s', (_, drills, fields, drillId) => {
    expect(firstExercise({ drills: drillsOf(...drills), ...fields })?.drillId).toBe(drillId)
  })

  test('is repeated in the twin session, as is the support lift', () => {
    // Drill 2 shares a family with drill 1 and is passed over, so the support lift is drill 3.
    // Drill 4 would be free for the second day, but both days share their core picks.
    expect(pushDays({ drills: drillsOf({}, { groupId: 1 }, {}, {}) })).toEqual([
      [1, 3],
      [1, 3],
    ])
  })

  test('offers five alternatives, its own family too, and those above the level last', () => {
    const drills = drillsOf({}, { difficulty: 'advanced' }, { groupId: 1 }, {}, {}, {}, {})
    // Seven drills less the chosen first one leave six for five places. Drill 2 is advanced for an
    // intermediate lifter, so it comes sixth and drops out, favourite or not.
    expect(firstExercise({ drills, favoriteDrillIds: [2] })?.alternatives?.map(({ drillId }) => drillId)).toEqual([
      3, 4, 5, 6, 7,
    ])
  })

  test('stays light for a muscle that is being reloaded, however long the session', () => {
    // Ninety minutes would leave room for more work, which shows that the two sets come from the
    // reload and not from a lack of time.
    expect(firstExercise({ minutesPerSession: 90, reloadInjuryMuscleGroupIds: [muscle.chest] })).toMatchObject({
      sets: 2,
      targetRirMin: 5,
      targetRirMax: 7,
      notes: expect.stringContaining('Test lett'),
    })
  })
})

test('an isolation slot stays empty rather than repeat a family or pass the level', () => {
  const triceps: Fields = { movementPattern: 'isolation', muscleGroups: [muscleRow(muscle.triceps)] }
  // The first push day takes drill 1. On the second, drill 1 would be a repeat, drill 2 is of its
  // family and drill 3 is above the level, so nothing is left.
  expect(
    pushDays({ drills: drillsOf(triceps, { ...triceps, groupId: 1 }, { ...triceps, difficulty: 'advanced' }) }),
  ).toEqual([[1], []])
})

test('a short session keeps the extra exercise for a prioritised muscle', () => {
  // This replaces the fixture's profile as a whole, so the equipment has to be given again, and
  // the lifter has no level.
  const profile = { selectedEquipmentKeys: ['barbell'], prioritizedMuscleGroupIds: [muscle.triceps] }
  expect(generate({ profile, minutesPerSession: 20 }).sessions[0]?.exercises.map(({ slotLabel }) => slotLabel)).toEqual(
    ['Brystpress', 'Skulderpress', 'Ekstra bryst', 'Tilleggsøvelse'],
  )
})

test('history gives loads to exercises and alternatives; only an exercise without one asks for calibration', () => {
  // Evidence covers drills 1 and 2 but not 3, so one alternative is left without a load.
  const { sessions, calibrationRequired } = generate({
    type: 'upper_lower',
    drills: drillsOf({}, {}, {}),
    profile: { ...gymLoads, selectedEquipmentKeys: ['barbell'] },
    drillCapacityEvidenceByDrillId: new Map([1, 2].map((id) => [id, capacityEvidenceFixture()])),
  })
  // An array must match in length too, so this also states that the three chest presses fill just
  // one slot of the session.
  expect(sessions[0]?.exercises).toMatchObject([
    { suggestedLoad: 75, repMin: 6, repMax: 10, alternatives: [{ suggestedLoad: 75 }, { suggestedLoad: null }] },
  ])
  expect(calibrationRequired).toBe(false)
})
