/*
 * Checks the result texts of a workout's summary: trends, drill cards, the finale of a program and
 * the next progression. `workout` builds a training day from a number and a few partial sets, and
 * the tests pass such days through the real builders with one shared `context`. Values a test
 * leaves out come from the fixtures, so a set without load and repetitions reads "50 kg × 10
 * reps". One progression test also runs the program's completion step and requires the shown
 * weight to agree with it.
 */
import { describe, expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programFixture,
  programSessionFixture,
} from '@/domain/plans/plans.fixture'
import { buildProgramSlotId, withProgressionContext } from '@/domain/plans/program-slots'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { toFiguredDay } from '@/domain/summary/figured-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { initialProgramExerciseStates } from '@/planning/programs/program-states'
import { gymLoads } from '@/planning/progression/progression.fixture'
import { applyProgramSessionCompletion } from '@/planning/progression/session-completion'
import { sessionWorkOf } from '@/planning/progression/session-work'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { buildDrillCards, withoutComparison } from './drill-cards'
import { completedTrainingDays, isProgramFinished } from './program-days'
import { buildProgramFinaleRows, finaleChange } from './program-finale'
import { buildProgressionRows, movesProgramOn } from './progression-rows'
import type { ResultContext } from './result-context'
import { muscleScoreChange, percentTrend } from './summary-trends'
import { recordSetLabel } from './summary-weight'

const kg = (value: number) => ({ value, unit: 'kg' }) as const
/**
 * The second drill is shown per item with two pieces, so a load of 60 kg reads 2×30 kg; the third
 * is done with body weight. An id without an entry, such as 99, gets null from `drillOf`.
 */
const drills = [
  buildTestDrill(),
  buildTestDrill({
    id: 2,
    weightDisplayMode: 'per_item',
    defaultEquipmentCount: 2,
    equipmentDetails: [equipmentRow('dumbbell')],
  }),
  buildTestDrill({ id: 4, calisthenics: true }),
]
const context: ResultContext = {
  drillOf: (id) => drills.find((drill) => drill.id === id) ?? null,
  isRecord: ({ personalRecord }) => personalRecord === true,
  profile: null,
  loadSettings: buildTestLoadSettings(),
  equipmentCatalog: testEquipmentCatalog,
  locale: 'en',
  drillLanguage: 'en',
}

/**
 * `number` must be a single digit, since it is pasted into the date: 0 gives 2026-03-10 and 3
 * gives 2026-03-13. Passing a session, even an empty one, makes this a program workout; leaving it
 * out makes it a free one. The session's fields are spread last, so `completedAt: null` undoes the
 * default completion.
 */
function workout(number: number, sets: Partial<LoggedSet>[], session?: Partial<ActiveProgramSession>): TrainingDay {
  const place = { dayId: `d${number}`, date: `2026-03-1${number}` }
  const completedAt = closedTiming().closedAt
  return {
    ...detailedDay(place),
    exercises: sets.map((set, index) => daySet({ ...place, setNumber: index + 1, ...set })),
    sessionMode: session ? 'program' : 'free',
    activeProgramSession:
      session &&
      runningSession(place.dayId, {
        programId: 'p',
        sessionId: 'A',
        programDayNumber: number,
        completedAt,
        ...session,
      }),
  }
}

// A change too small to show gives no trend: 500 against 500.2 is −0.04%. The muscle score is
// compared with the previous score when there is one, so 50 against 100 reads −50% despite a day
// trend of 7.34; without one the day trend is used.
test.each([
  [percentTrend(500, 500.2, 'en'), undefined],
  [percentTrend(1000, 800, 'en'), '+25%'],
  [percentTrend(99.8, 100, 'en'), '−0.2%'],
  [percentTrend(0, 100, 'en'), undefined],
  [muscleScoreChange(50, null, 7.34, 'en'), '+7.3%'],
  [muscleScoreChange(50, null, 0.4, 'en'), undefined],
  [muscleScoreChange(50, 100, 7.34, 'en'), '−50%'],
  [muscleScoreChange(0, 100, -100, 'en'), undefined],
])('trend %#', (change, label) => expect(change?.label).toBe(label))

test('a card counts warm-ups in its volume only, and is compared with the day before it, not the latest or an easier one', () => {
  const pair = { drillId: 2, hss: 10 }
  // The first set is a warm-up by its `rir` of 10. The volume takes all three sets of the pair, 20
  // × 10 + 50 × 10 + 60 × 6 = 1,060 kg, while the counts take the two work sets with 10 + 6 = 16
  // repetitions.
  const today = workout(2, [
    { ...pair, rir: 10, load: kg(20) },
    { ...pair, performedOneRm: 100, personalRecord: true },
    { ...pair, hss: 20, performedOneRm: 102.5, personalRecord: true, load: kg(60), repetitions: 6 },
    { drillId: 4, hss: 5, personalRecord: true, load: kg(65), repetitions: 9 },
    { drillId: 99, hss: 1 },
    { drillId: 3, unitId: 2 },
  ])
  // Day 3 comes after today and day 1 is a deload, so the comparison goes back to day 0 with its
  // two sets. That gives 2 − 2 = +0 sets, 16 − 20 = −4 repetitions and a score of 30 against 20,
  // or +50%.
  const days = [workout(3, [pair]), today, workout(1, [pair], { phase: 'deload' }), workout(0, [pair, pair])]
  const rows = toFiguredDay(today, days, { profile: null, muscleModel: {}, nowMs: 0 }).daySummary?.topDrills ?? []
  // The arrays must match in length too, so the set of drill 3 in unit 2 may not give a fourth
  // card. The best one-rep max of 102.5 kg is halved to 51.25 kg for the pair.
  expect(buildDrillCards(rows, today.exercises, context)).toMatchObject([
    {
      sessionStats: {
        setCount: '2',
        setDiff: { label: '+0' },
        repCount: '16',
        repDiff: { label: '−4' },
        volumeLabel: '1,060 kg',
      },
      hssTrend: { label: '+50%' },
      todayBestOneRmDisplay: { itemCountLabel: '2×', weightLabel: '51.25 kg' },
      record: { setLabel: '2×30 kg × 6 reps' },
    },
    { record: { setLabel: 'BW × 9 reps' } },
    { title: 'Unknown exercise', subtitle: '', sessionStats: { setDiff: null }, hssTrend: null, record: null },
  ])
  expect(buildDrillCards(rows.map(withoutComparison), today.exercises, context)[0]).toMatchObject({
    sessionStats: { setDiff: null, repDiff: null },
    volumeTrend: null,
    hssTrend: null,
    oneRmTrend: null,
  })
})

test('a record with pound plates on a metric bar reads as in the list of sets', () => {
  const set = daySet({ load: { value: 134.09, unit: 'lb' }, repetitions: 9 })
  const label = recordSetLabel(set, { ...context, loadSettings: buildTestLoadSettings('lb') })
  expect(label).toBe('134 lbs × 9 reps')
})

describe('the finale', () => {
  const slot = buildProgramSlotId('p', 'A', 0)
  const continued = activeProgramExerciseFixture({
    sourceExerciseInstanceId: 'later',
    plannedSourceExerciseInstanceId: slot,
    plannedDrillId: 1,
  })
  // The program has lost an exercise since that stood before this one.
  const formerSlot = buildProgramSlotId('p', 'A', 1)
  const planned = { ...continued, sourceExerciseInstanceId: formerSlot, plannedSourceExerciseInstanceId: formerSlot }
  const first = workout(1, [{ sourceExerciseInstanceId: formerSlot, performedOneRm: 100 }], { exercises: [planned] })
  // The set with 200 belongs to no planned exercise of the day and must not win. The two with
  // 112.5 tie, so the heavier load of 60 kg decides.
  const last = workout(
    2,
    [
      { sourceExerciseInstanceId: 'extra', performedOneRm: 200 },
      { sourceExerciseInstanceId: 'later', performedOneRm: 112.5, load: kg(55) },
      { sourceExerciseInstanceId: 'later', performedOneRm: 112.5, load: kg(60) },
    ],
    { exercises: [continued] },
  )
  // The days go in newest first and come out oldest first, without the deload of day 3.
  const days = completedTrainingDays([workout(3, [], { phase: 'deload' }), last, first], 'p')

  test('belongs to the last workout of a program that has had them all', () => {
    const program = programFixture({ id: 'p', daysPerWeek: 2, durationWeeks: 1 })
    expect([first, last].map((day) => isProgramFinished(day, program, days))).toEqual([false, true])
    expect(isProgramFinished(last, { ...program, durationWeeks: 2 }, days)).toBe(false)
  })

  test('follows an exercise through its slots and instances, also when only the day knows the plan', () => {
    const session = runningSession('d2', { programId: 'p', sessionId: 'A', exercises: [continued] })
    // Drill 2 now has the slot that drill 1 held on the first day. That day's set must not be
    // taken for drill 2, which therefore reads as not logged. For drill 1, 112.5 against 100 is
    // 12.5% and is shown as +13%.
    const plan = programSessionFixture({
      id: 'A',
      exercises: [1, 2].map((drillId) => programExerciseFixture({ drillId })),
    })
    const bench = { firstLabel: '50 kg × 10 reps', lastLabel: '60 kg × 10 reps', changeLabel: '+13%' }
    const neverDone = { firstLabel: 'Not logged', lastLabel: 'Not logged', changeLabel: '—' }
    expect(buildProgramFinaleRows(session, [plan], days, context)).toMatchObject([bench, neverDone])
    expect(buildProgramFinaleRows(session, [], days, context)).toMatchObject([bench])
  })

  // Without a one-rep max on both sides the repetitions are compared. A gain of 0.04 kg is under
  // the limit of 0.05 and reads as the same; 0.06 kg on 200 is 0.03%, too small for a percentage,
  // so the kilograms are shown.
  test.each([
    [{ repetitions: 8 }, { repetitions: 10 }, '+2 reps'],
    [{ repetitions: 10, performedOneRm: 70 }, { repetitions: 8 }, '−2 reps'],
    [{}, {}, 'Same'],
    [{ performedOneRm: 100 }, { performedOneRm: 100.04 }, 'Same'],
    [{ performedOneRm: 200 }, { performedOneRm: 200.06 }, '+0.06 kg'],
  ])('%o to %o reads %s', (from, to, label) => {
    const withoutOneRm = { performedOneRm: 0 }
    expect(finaleChange(daySet({ ...withoutOneRm, ...from }), daySet({ ...withoutOneRm, ...to }), context).label).toBe(
      label,
    )
  })
})

test.each<[string, ProgramSessionExercise['loadMode'], Partial<LoggedSet>, string]>([
  ['more weight', 'weight', { repetitions: 12 }, '+2.5 kg to 52.5 kg'],
  ['less assistance', 'assisted', { repetitions: 12, assistanceLoad: kg(40) }, '−2.5 kg to BW −37.5 kg'],
  ['more added weight', 'bodyweight', { repetitions: 12, addonLoad: kg(40) }, '+2.5 kg to BW +42.5 kg'],
  ['nothing within the range', 'weight', { repetitions: 9 }, ''],
  ['nothing for more assistance', 'assisted', { repetitions: 3, assistanceLoad: kg(40) }, ''],
])('the next progression shows %s', (_, loadMode, set, text) => {
  const exercise = programExerciseFixture({ sets: 2, loadMode })
  // The warm-up with its 2 repetitions comes on top of the two planned sets and must not hold the
  // progression back.
  const day = workout(1, [{ rir: 10, repetitions: 2 }, set, set], {})
  const rows = buildProgressionRows(day, [programSessionFixture({ id: 'A', exercises: [exercise] })], context)
  expect(rows.map((row) => `${row.changeLabel} to ${row.weightLabel}`).join()).toBe(text)
})

test.each([
  ['a raised range that was not reached', { loadKg: 50, nextRepMax: 15, repetitions: 12 }, null],
  ['a raised range that was reached', { loadKg: 50, nextRepMax: 15, repetitions: 15 }, 55],
  ['a long step that is not earned yet', { loadKg: 20, nextRepMax: 12, repetitions: 12 }, null],
  ['a long step that the raised range has earned', { loadKg: 20, nextRepMax: 28, repetitions: 28 }, 25],
  ['a plan edited during the workout', { loadKg: 50, nextRepMax: 12, repetitions: 12, editedRepMax: 10 }, null],
  ['less than planned, as the stack lacks that', { loadKg: 50, plannedKg: 52, nextRepMax: 12, repetitions: 12 }, null],
])('the next progression is what the program gives after %s', (_, fields, nextKg) => {
  // `fields` is spread last, so a case overrides the defaults: the plan's top is 12 repetitions
  // and the planned weight is the lifted one unless the case says otherwise.
  const { loadKg, plannedKg, nextRepMax, repetitions, editedRepMax } = {
    editedRepMax: 12,
    plannedKg: fields.loadKg,
    ...fields,
  }
  const slot = programExerciseFixture({
    sets: 1,
    repMax: editedRepMax,
    suggestedLoad: plannedKg,
    equipmentKeys: ['cable'],
    primaryEquipmentKey: 'cable',
  })
  const plan = programSessionFixture({ exercises: [slot] })
  const aim = { nextRepMin: nextRepMax - 4, nextRepMax }
  const planned = activeProgramExerciseFixture({ sets: 1, nextSuggestedWeight: plannedKg, ...aim })
  // Two exercises of the day share one slot: another drill without a suggested weight, then the
  // planned one under the id `returned`.
  const standIn = { ...planned, drillId: 9, targetRirMin: 0, nextSuggestedWeight: null }
  const exercises = [standIn, { ...planned, sourceExerciseInstanceId: 'returned' }]
  const day = workout(1, [{ load: kg(loadKg), repetitions, rir: 2 }], {
    programId: 'p1',
    sessionId: plan.id,
    exercises,
  })

  const [given] = applyProgramSessionCompletion({
    ...gymLoads,
    program: { id: 'p1' },
    session: plan,
    ...sessionWorkOf([plan], day, [], () => gymLoads.equipmentLoadSettings),
    existingStates: initialProgramExerciseStates('p1', [plan]).map((state) =>
      withProgressionContext({ ...state, ...aim }, slot, null),
    ),
    dayId: day.dayId,
    completedAt: '2026-03-11T18:00:00.000Z',
  }).updatedStates
  // The completion step's weight counts as a progression when it is above the planned one; an
  // equal or lower weight becomes null. The rows must then show that same weight, or be empty.
  const givenKg = given?.nextSuggestedWeight ?? 0
  expect(givenKg > plannedKg ? givenKg : null).toBe(nextKg)
  expect(buildProgressionRows(day, [plan], context).map((row) => row.weightLabel)).toEqual(
    nextKg ? [`${nextKg} kg`] : [],
  )
})

// An ended session counts even at 50%, an unended one needs its sets done, and a deload doesn't
// count even at 100%.
test.each<[string, Partial<ActiveProgramSession>, number, boolean]>([
  ['a session that was ended early', {}, 50, true],
  ['a session that is left to be continued', { completedAt: null }, 50, false],
  ['an unended session with all its sets', { completedAt: null }, 100, true],
  ['an easier workout', { phase: 'deload' }, 100, false],
])('whether %s promises a progression', (_, session, completionPercent, promises) => {
  expect(movesProgramOn(workout(1, [], session), completionPercent)).toBe(promises)
})
