import { beforeEach, expect, test } from 'vitest'
import { groupBy } from '@/domain/basics/lists'
import { activeProgramExerciseFixture, templateExerciseFixture, templateFixture } from '@/domain/plans/plans.fixture'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { buildActiveTemplateSession } from '@/planning/day-plans/active-template-session'
import { orderDayDrills } from '@/planning/day-plans/drill-order'
import { gymCatalog, gymLifter, liftDrill, lifts, sealedSnapshot } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { setLoggerContextForDrill } from '@/training-day/prescription/logger-context'
import {
  liveDeckContextKey,
  persistLiveDeckViewState,
  readLiveDeckViewState,
} from '@/training-day/set-logger/core/view-state'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { inTestScope, openDayScreen } from '../day.fixture'
import { groupDrillsBySuperset, supersetLetterLabel } from '../supersets/superset-rows'
import { useDayDrillGroups } from './use-day-drill-groups'
import { useSuggestedDrillGroups } from './use-suggested-drill-groups'

const { bench, squat } = lifts
const pushUp = liftDrill(90, null, 1, { unitId: 4 })
const plank = liftDrill(91, null, 1, { unitId: 5 })
const weightedPullUp = liftDrill(92, 'vertical_pull', 1, {
  calisthenics: true,
  loadModifier: 'weighted',
  percentOwnWeight: 100,
})
const programDay = {
  sessionMode: 'program',
  activeProgramSession: runningSession('day-1', { exercises: [activeProgramExerciseFixture({ sets: 3 })] }),
} satisfies Partial<TrainingDay>
const plannedSet = daySet({ sourceExerciseInstanceId: 'program:p1:p1_A:0' })

beforeEach(() => {
  localStorage.clear()
  Object.assign(useCatalogStore(), gymCatalog, { drills: [...gymCatalog.drills, pushUp, plank, weightedPullUp] })
  Object.assign(useTrainingLogStore(), { userProfile: gymLifter, homeRecommendationEvidence: sealedSnapshot() })
})

/** Each drill with its rows: "L" for a logged set, the number of a single planned one, "3×" for a plan's row. */
function listOf(day: TrainingDay, ...earlierDays: TrainingDay[]) {
  const { state, guided } = openDayScreen(day, ...earlierDays)
  const plain = useDayDrillGroups({ ...state, ...guided }).getExercisesGroupedByDrill
  const { groups, unavailable } = inTestScope(() => useSuggestedDrillGroups(state.currentDay, plain))
  const rows = () =>
    groups.value.map(({ drillId, rows }) => {
      const marks = rows.map((row) => {
        if (row.kind === 'logged') return 'L'
        return row.planned.individualSet ? row.planned.setNumber : `${row.planned.setCount}×`
      })
      return [`${drillId}:`, ...marks].join(' ')
    })
  return { rows, groups, unavailable }
}

test('drills stand in the order they were begun, then heavy work first, then by the plan', () => {
  const sets = [
    daySet({ drillId: 1, registered: '2026-03-10T10:20:00Z' }),
    daySet({ drillId: 2, registered: '2026-03-10T10:05:00Z' }),
    daySet({ drillId: 7, registered: undefined }),
  ]
  const profiles: Record<number, string> = { 3: 'isolation', 4: 'heavy_lower', 8: 'few_reps', 9: 'few_reps' }
  const findDrill = (id: number) => ({
    restProfileKey: profiles[id] ?? null,
    movementPattern: id === 8 ? 'isolation' : null,
  })
  const order = orderDayDrills(
    [1, 2, 3, 4, 5, 6, 7, 8, 9],
    groupBy(sets, (set) => set.drillId),
    [1, 2, 8, 3, 6, 5, 9, 4],
    findDrill,
  )
  expect(order).toEqual([2, 1, 7, 4, 9, 6, 5, 8, 3])
})

test.each<[string, Partial<TrainingDay>, string[], boolean]>([
  ['a program day shows the sets that are left', { exercises: [plannedSet] }, ['1: L 2 3'], false],
  [
    'drills that get no prescription wait for none',
    { pendingDrillIds: [squat.id, pushUp.id] },
    ['1: 1 2 3', '2:', '90:'],
    false,
  ],
  [
    'an exercise that was given up after its warm-up waits for none',
    {
      activeProgramSession: runningSession('day-1', {
        exercises: [
          activeProgramExerciseFixture({ sets: 0 }),
          activeProgramExerciseFixture({ drillId: squat.id, sourceExerciseInstanceId: 'next', sets: 3 }),
        ],
      }),
      exercises: [{ ...plannedSet, rir: 10 }],
    },
    ['1: L', '2: 1 2 3'],
    false,
  ],
  ['a day without its sets shows the plan', { detailLoaded: false }, ['1: 3×'], false],
  ['a registration shows only what is logged', { entryMode: 'historical', exercises: [plannedSet] }, ['1: L'], false],
  [
    'a closed day drops what was never begun, unless something was noted of it',
    { closedAt: closedTiming().closedAt, pendingDrillIds: [2], drillNotes: { 1: 'Sore' } },
    ['1:'],
    false,
  ],
  [
    'a closed day without its sets passes no drill off as left out',
    { closedAt: closedTiming().closedAt, detailLoaded: false, drillNotes: { 1: 'Sore' } },
    [],
    false,
  ],
  [
    'a suggested drill without a target is not ready',
    { sessionMode: 'free', activeProgramSession: null, freeSessionSource: 'suggestion', pendingDrillIds: [404] },
    ['404:'],
    true,
  ],
])('%s', (_, fields, expected, isUnavailable) => {
  const { rows, unavailable } = listOf({ ...detailedDay(), ...programDay, ...fields })
  expect([rows().sort(), unavailable.value]).toEqual([expected, isUnavailable])
  expect(localStorage.length).toBe(0)
})

test.each([
  [20, 0],
  [100, 1],
])('of three sets with 100 kg, thirty easy repetitions with %i kg make %i', (kg, completed) => {
  const done = { ...plannedSet, load: kgLoad(kg), repetitions: 30, rir: 10 }
  const { guided } = openDayScreen({ ...detailedDay(), ...programDay, exercises: [done] })
  expect(guided.completedGuidedSets.value).toBe(completed)
})

test('who reports no RIR reads the weight that hung on the body the last time, as on the deck', () => {
  const earlierSet = daySet({ drillId: weightedPullUp.id, load: kgLoad(80), addonLoad: kgLoad(20), rir: null })
  const { groups } = listOf(
    detailedDay({
      exercises: [],
      pendingDrillIds: [weightedPullUp.id],
      trainingGuidance: { defaultMode: 'suggested', drillOverrides: {} },
    }),
    detailedDay({ dayId: 'earlier', date: '2026-03-01', exercises: [{ ...earlierSet, dayId: 'earlier' }] }),
  )
  expect(groups.value[0]?.rows[0]).toMatchObject({ planned: { weightLabel: 'BW +20 kg' } })
})

test('of the rounds of a saved workout, those are shown that are left', () => {
  const template = templateFixture({ exercises: [templateExerciseFixture({ drillId: plank.id, unitId: 5, sets: 3 })] })
  const { dayId } = detailedDay()
  const round = daySet({ drillId: plank.id, unitId: 5, sourceExerciseInstanceId: 'template:t1:0' })
  const { rows } = listOf(
    detailedDay({
      sessionMode: 'template',
      activeTemplateSession: buildActiveTemplateSession({ dayId, equipmentProfileId: 'gym', template }),
      exercises: [round],
    }),
  )
  expect(rows()).toEqual(['91: L 2×'])
})

test('free training follows the number of sets chosen on the deck', () => {
  const context = setLoggerContextForDrill(detailedDay(), bench, null)
  const { rows } = listOf(
    detailedDay({ exercises: [daySet({ sourceExerciseInstanceId: context.sourceExerciseInstanceId })] }),
  )
  expect(rows()).toEqual(['1: L'])
  persistLiveDeckViewState({ ...readLiveDeckViewState(liveDeckContextKey(context)), workSetTarget: 4 })
  expect(rows()).toEqual(['1: L 2 3 4'])
})

test('a pair stands in its own order where its first drill would, and half a pair is a single drill', () => {
  const pair = (first: number, second: number) => ({
    id: `s${first}`,
    drillIds: [first, second] as [number, number],
    finishedDrillIds: [],
    createdAt: '',
  })
  const rows = groupDrillsBySuperset(
    [1, 2, 3].map((drillId) => ({ drillId })),
    [pair(2, 9), pair(3, 1)],
  )
  expect(rows.map(({ label, drills }) => [label, ...drills.map(({ drillId }) => drillId)])).toEqual([
    ['B', 3, 1],
    ['', 2],
  ])
  expect([0, 25, 26, 49].map(supersetLetterLabel)).toEqual(['A', 'Z', 'AA', 'AX'])
})
