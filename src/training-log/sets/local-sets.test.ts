import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { buildTestDrill, muscleRow } from '@/domain/catalog/catalog.fixture'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import { buildTovrikReadiness } from '@/domain/muscles/readiness'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programSessionFixture,
  templateExerciseFixture,
  templateFixture,
} from '@/domain/plans/plans.fixture'
import { suggestionFixture } from '@/domain/plans/suggestion.fixture'
import { readinessProfileFlags } from '@/domain/profile/readiness-flags'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { buildActiveTemplateSession } from '@/planning/day-plans/active-template-session'
import { initialProgramExerciseStates } from '@/planning/programs/program-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { apiDeleteExercise } from '../days/delete-set'
import { runningSession } from '../queues/queue-entries.fixture'
import { hydrateCachedDays } from '../reads/cached-days'
import { getDayById } from '../store/day-lookups'
import { logWith } from '../store/training-log.fixture'
import type { TrainingLogState } from '../store/training-log-state'
import { askedWorkSetCount, typedSetsKeyPrefix } from '../store/typed-sets'
import { muscleWorkHistoryForDay } from './day-scores'
import { continueDayDrillLocally, removeDrillLocally, replaceUnstartedDayDrillLocally } from './drill-changes'
import { reorderExerciseSets, saveExercise } from './edit-sets'
import { markExerciseSyncStatus } from './held-sets'
import { moveDayDrillSetsLocally } from './move-sets'
import { applyPendingExerciseMutationsOverlay } from './queue/set-overlay'
import { showRecordNotice } from './record-notice'
import {
  confirmedAdd,
  flush,
  logSet,
  logWithSets,
  numbersOf,
  queueOf,
  refuseWrites,
  restartWith,
  serve,
  setsOf,
  startWithTwoDrills,
  syncedSet,
} from './sets.fixture'

startWithTwoDrills()

const reorderOf = (...exerciseIds: string[]) => ({ dayId: 'day-1', drillId: 1, exerciseIds })
const move = {
  dayId: 'day-1',
  sourceDrillId: 1,
  targetDrillId: 2,
  sourceExerciseInstanceId: 'press',
  targetDrillLabel: 'Fly',
}

describe('logging', () => {
  test('a set shows at once, starts the workout and the rest, and is scored after the paint', async () => {
    const state = logWith(detailedDay({ pendingDrillIds: [1, 2] }))
    const logging = logSet(state, 'a')
    expect(state.days[0]).toMatchObject({ pendingDrillIds: [2], startedAt: setsOf(state)[0]?.registered, v2Sets: [] })
    expect(await logging).toMatchObject({ id: 'a', setNumber: 1, optimisticSyncStatus: 'pending' })
    expect(state).toMatchObject({ lastSetDayId: 'day-1', lastSetDrillId: 1, lastSetType: 'work' })
    await vi.waitFor(() => expect(state.days[0]?.muscleScoresV2).toHaveProperty('chest'))
  })

  test.each([
    ['an unknown day', {}, { dayId: 'other' }],
    ['a closed day', closedTiming(), {}],
    ['no repetitions', {}, { repetitions: 0 }],
    ['a date without a time', {}, { registeredAt: '2026-03-10' }],
    ['another unit', {}, { unitId: 4 }],
  ])('%s is refused', async (_, day, fields) => {
    const state = logWith(detailedDay(day))
    expect(await logSet(state, 'a', fields)).toBeNull()
    expect([setsOf(state), queueOf(state)]).toEqual([[], []])
  })

  test.each([
    ['a work set', 1, {}, { rir: 2 }],
    ['a warm-up', 0, {}, { rir: 10 }],
    ['band work', 0, { unitId: 4 as const }, { load: null }],
  ])('%s counts %i times for its movement pattern', async (_, workSetCount, drillFields, fields) => {
    const catalog = useCatalogStore()
    catalog.drills = catalog.drills.map((drill) => ({ ...drill, ...drillFields }))
    const state = logWithSets()
    state.tovrikReadiness = buildTovrikReadiness(readinessProfileFlags(null, null), 0)
    expect(await logSet(state, 'a', fields)).not.toBeNull()
    expect(state.tovrikReadiness.patterns.horizontal_push).toMatchObject({ workSetCount })
  })

  test('a second tap neither doubles the set nor drops its edit', async () => {
    const state = logWithSets()
    await logSet(state, 'a')
    await saveExercise(state, 'a', { repetitions: 8 })
    const { pendingExerciseMutations, lastSetTimestamp } = state
    expect(await logSet(state, 'a')).toMatchObject({ repetitions: 8 })
    expect(state).toMatchObject({ pendingExerciseMutations, lastSetTimestamp, exercisesFullCount: 1 })
  })

  test('a set stands behind those before it, though the clock was put back since', async () => {
    onTestFinished(() => void vi.useRealTimers())
    const state = logWithSets()
    for (const [id, time] of [
      ['a', '2026-03-10T11:00:00Z'],
      ['b', '2026-03-10T10:03:00Z'],
      ['c', '2026-03-10T10:06:00Z'],
    ] as const) {
      vi.setSystemTime(time)
      await logSet(state, id)
    }
    expect(setsOf(state).map((set) => set.id)).toEqual(['a', 'b', 'c'])
    expect(state).toMatchObject({ lastSetTimestamp: Date.now(), days: [{ startedAt: '2026-03-10T11:00:00.000Z' }] })
  })

  test('when storage refuses two sets at once, nothing of either stays', async () => {
    const state = logWith(detailedDay({ pendingDrillIds: [1, 2] }))
    refuseWrites()
    expect(await Promise.all([logSet(state, 'a'), logSet(state, 'b', { drillId: 2 })])).toEqual([null, null])
    expect(state.days[0]).toMatchObject({ exercises: [], startedAt: null, pendingDrillIds: [1, 2] })
    expect(state).toMatchObject({ pendingExerciseMutations: [], lastSetTimestamp: 0 })
  })

  test('when storage refuses a set of an exercise that is to go on, it still is', async () => {
    const state = logWith(detailedDay({ exercises: [syncedSet('x', 1)], pendingDrillIds: [1, 2] }))
    refuseWrites()
    expect(await logSet(state, 'a')).toBeNull()
    expect(state.days[0]).toMatchObject({ exercises: [{ id: 'x' }], pendingDrillIds: [1, 2] })
  })

  test('once the only set of an exercise is deleted, the exercises still to do keep their order', async () => {
    const state = logWith(detailedDay({ exercises: [syncedSet('x', 1)], pendingDrillIds: [4, 2, 3] }))
    await apiDeleteExercise(state, { exerciseId: 'x' })
    expect(state.days[0]).toMatchObject({ exercises: [], pendingDrillIds: [1, 4, 2, 3] })
  })

  test('a lift that beats a complete history is a possible record until it is deleted', async () => {
    const earlier = detailedDay({ dayId: 'old', exercises: [syncedSet('x', 1, { dayId: 'old' })] })
    const state = logWith(detailedDay(), earlier)
    state.offlineDayRevisions = { old: 1 }
    await logSet(state, 'a', { load: kgLoad(60) })
    const notices = useNotificationStore()
    expect(notices.notifications).toMatchObject([{ recordStatus: 'possible', drillName: 'Press' }])
    await apiDeleteExercise(state, { exerciseId: 'a' })
    expect(notices.notifications).toEqual([])
  })

  test.each([
    ['two dumbbells', 'kg' as const, { weightDisplayMode: 'per_item' as const, defaultEquipmentCount: 2 }, '2×20 kg'],
    ['the body alone', 'kg' as const, { calisthenics: true }, 'BW'],
    ['plates in kilograms of a lifter who uses pounds', 'lb' as const, {}, '40 kg'],
  ])('a record with %s names its weight as the set does', (_, unit, fields, weight) => {
    const set = daySet({ load: kgLoad(40), repetitions: 8 })
    showRecordNotice(set, buildTestDrill(fields), unit, { exerciseId: 'a' })
    expect(useNotificationStore().notifications[0]?.recordDetails?.setValue).toBe(`${weight} × 8 reps`)
  })
})

describe('changing logged sets', () => {
  const synced = () => [syncedSet('x', 1), syncedSet('y', 2), syncedSet('z', 3)]

  test('storage that refuses leaves the day as it was', async () => {
    const state = logWithSets(...synced())
    const [day] = state.days
    refuseWrites()
    expect(await saveExercise(state, 'x', { repetitions: 3 })).toBeNull()
    expect(await reorderExerciseSets(state, reorderOf('y', 'x'))).toBeNull()
    expect(await apiDeleteExercise(state, { exerciseId: 'x' })).toBeNull()
    expect(await moveDayDrillSetsLocally(state, move)).toBe(false)
    expect(state.days[0]).toBe(day)
    expect(queueOf(state)).toEqual([])
  })

  test('reordering works after a cold start, before the indexes are built', async () => {
    const state = logWith()
    hydrateCachedDays(state, [detailedDay({ exercises: synced() })])
    expect(await reorderExerciseSets(state, reorderOf('z', 'other'))).toBeNull()
    await reorderExerciseSets(state, reorderOf('z', 'y'))
    expect(numbersOf(state)).toEqual(['1 z', '2 y', '3 x'])
  })

  test('the sets of a removed drill are still deleted on the backend', async () => {
    const state = logWithSets(syncedSet('x', 1), syncedSet('fly', 1, { drillId: 2 }))
    expect(removeDrillLocally(state, 'day-1', 1).removedExerciseIds).toEqual(['x'])
    await apiDeleteExercise(state, { exerciseId: 'x', dayId: 'day-1', drillId: 1 })
    expect(numbersOf(await restartWith(syncedSet('x', 1), syncedSet('fly', 1, { drillId: 2 })))).toEqual(['1 fly'])
  })

  test.each([
    ['a program', { activeProgramSession: runningSession('day-1') }],
    [
      'a saved workout',
      {
        activeTemplateSession: buildActiveTemplateSession({
          dayId: 'day-1',
          equipmentProfileId: 'gym',
          template: templateFixture({ exercises: [templateExerciseFixture({ suggestedWeight: 60 })] }),
        }),
      },
    ],
    ['a suggestion', { freeSessionSource: 'suggestion', freeSessionSuggestion: suggestionFixture() }],
  ])('in %s, a drill that comes back before its first set is planned as before, also after a restart', (_, plan) => {
    const state = logWith(detailedDay({ pendingDrillIds: [1], ...plan }))
    replaceUnstartedDayDrillLocally(state, 'day-1', 1, 2)
    const restarted = logWith(...state.days)
    replaceUnstartedDayDrillLocally(restarted, 'day-1', 2, 1)
    expect(restarted.days[0]).toMatchObject({ pendingDrillIds: [1], ...plan })
  })

  test.each([
    ['what the day had planned', () => {}, 55],
    ["the program's load on another phone", () => localStorage.clear(), 60],
  ])('a drill that returns after a set of the one in its place is asked for %s', (_, changePhone, load) => {
    const plan = [programSessionFixture({ exercises: [programExerciseFixture({ suggestedLoad: 60 })] })]
    useProgramsStore().setProgramSessions('p1', plan)
    useProgramsStore().setProgramExerciseStates('p1', initialProgramExerciseStates('p1', plan))
    const planned = activeProgramExerciseFixture({ sets: 3, nextSuggestedWeight: 55 })
    const activeProgramSession = runningSession('day-1', { exercises: [planned] })
    const state = logWith(detailedDay({ sessionMode: 'program', activeProgramSession }))
    replaceUnstartedDayDrillLocally(state, 'day-1', 1, 2)
    changePhone()
    const { sourceExerciseInstanceId } = planned
    const exercises = [syncedSet('a', 1, { drillId: 2, sourceExerciseInstanceId })]
    const trained = logWith(...state.days.map((day) => ({ ...day, exercises })))
    continueDayDrillLocally(trained, 'day-1', 2, 1)
    expect(trained.days[0]?.activeProgramSession?.exercises).toMatchObject([
      { drillId: 2, sets: 1 },
      { drillId: 1, sets: 2, nextSuggestedWeight: load, loadTargetState: 'authoritative' },
    ])
  })

  test('a move is refused while one of its sets has failed', async () => {
    const state = logWithSets(syncedSet('x', 1), syncedSet('y', 2, { optimisticSyncStatus: 'failed' }))
    expect(await moveDayDrillSetsLocally(state, move)).toBe(false)
  })

  test.each(Array.from({ length: 25 }, (_, index) => index + 1))(
    'an offline workout looks the same after a kill, whatever the cache held (seed %d)',
    async (seed) => {
      let random = seed * 7919
      const below = (count: number) => {
        random = (random * 48_271) % 2_147_483_647
        return random % count
      }
      const state = logWithSets(...synced())
      let cached = setsOf(state)
      const valuesOf = (log: typeof state) =>
        setsOf(log).map((set) => [set.setNumber, set.id, set.drillId, set.repetitions].join(' '))
      for (let step = 0; step < 14; step++) {
        const ids = setsOf(state).map((set) => set.id)
        const [id = '', drillId] = [ids[below(ids.length || 1)], setsOf(state)[0]?.drillId ?? 1]
        const add = () => logSet(state, `s${step}`, { drillId, registeredAt: `2026-03-10T11:${10 + step}:00Z` })
        const changes = [
          add,
          add,
          () => saveExercise(state, id, { repetitions: 1 + step }),
          () => apiDeleteExercise(state, { exerciseId: id }),
          () => reorderExerciseSets(state, { ...reorderOf(...ids.toReversed()), drillId }),
          () => moveDayDrillSetsLocally(state, { ...move, sourceDrillId: drillId, targetDrillId: 3 - drillId }),
          async () => {
            cached = setsOf(state)
          },
        ]
        await changes[below(changes.length)]?.()
      }
      expect(queueOf(state)).not.toEqual([])
      const shown = valuesOf(state)
      expect(valuesOf(await restartWith(...cached))).toEqual(shown)
      applyPendingExerciseMutationsOverlay(state)
      expect(valuesOf(state)).toEqual(shown)
    },
  )

  test('a move survives a kill, also when one of its unsent sets was deleted afterwards', async () => {
    const state = logWithSets(syncedSet('x', 1))
    await logSet(state, 'a')
    await logSet(state, 'b')
    expect(await moveDayDrillSetsLocally(state, move)).toBe(true)
    await apiDeleteExercise(state, { exerciseId: 'a' })
    const restarted = await restartWith(syncedSet('x', 1))
    expect(setsOf(restarted)).toMatchObject([
      { id: 'x', drillId: 2, setNumber: 1 },
      { id: 'b', drillId: 2, setNumber: 2 },
    ])
    expect(restarted.days[0]?.freeSessionExerciseSegments).toMatchObject([{ plannedDrillId: 1, drillId: 2 }])
  })

  test('a new set has the first number after a kill when the one before it was moved and then deleted, both unsent', async () => {
    const state = logWithSets()
    await logSet(state, 'a')
    await moveDayDrillSetsLocally(state, move)
    await logSet(state, 'b', { drillId: 2 })
    await apiDeleteExercise(state, { exerciseId: 'a' })
    expect(numbersOf(state)).toEqual(['1 b'])
    expect(numbersOf(await restartWith())).toEqual(['1 b'])
  })

  test('sets that were ordered between a move and the move back keep their order after a kill', async () => {
    await serve({ add_exercise: confirmedAdd })
    const state = logWithSets()
    await logSet(state, 'a')
    await logSet(state, 'b')
    await flush(state)
    await moveDayDrillSetsLocally(state, move)
    await logSet(state, 'c', { drillId: 2 })
    await reorderExerciseSets(state, { ...reorderOf('c', 'a', 'b'), drillId: 2 })
    await apiDeleteExercise(state, { exerciseId: 'b' })
    await moveDayDrillSetsLocally(state, { ...move, sourceDrillId: 2, targetDrillId: 1 })
    expect(numbersOf(state)).toEqual(['1 c', '2 a'])
    expect(numbersOf(await restartWith(...setsOf(state)))).toEqual(['1 c', '2 a'])
  })

  test('an order that has arrived stays after a kill, though sent moves before it wait to be seen', async () => {
    await serve({
      add_exercise: (body) => confirmedAdd(body, { setNumber: 2 }),
      change_exercise_drill: (body) => ({
        movedExercises: [syncedSet('a', 1, { drillId: Number(body.targetDrillId), revision: 2 })],
        sourceMutationRevision: 42,
      }),
      reorder_exercise_sets: () => ({}),
    })
    const state = logWithSets(syncedSet('a', 1))
    await moveDayDrillSetsLocally(state, move)
    await flush(state)
    await moveDayDrillSetsLocally(state, { ...move, sourceDrillId: 2, targetDrillId: 1 })
    await logSet(state, 'x')
    await flush(state)
    await reorderExerciseSets(state, reorderOf('x', 'a'))
    await flush(state)
    expect(queueOf(state)).toEqual(['changeDrill acknowledged', 'changeDrill acknowledged', 'add acknowledged'])
    expect(numbersOf(state)).toEqual(['1 x', '2 a'])
    expect(numbersOf(await restartWith(...setsOf(state)))).toEqual(['1 x', '2 a'])
  })

  test('a set that was logged after others were deleted stays behind the rest after a kill, also when all were moved', async () => {
    await serve({ add_exercise: confirmedAdd })
    const state = logWithSets()
    for (const id of ['a', 'b', 'c']) await logSet(state, id)
    await flush(state)
    await reorderExerciseSets(state, reorderOf('b', 'a', 'c'))
    for (const exerciseId of ['a', 'b']) await apiDeleteExercise(state, { exerciseId })
    await logSet(state, 'd')
    await moveDayDrillSetsLocally(state, move)
    expect(numbersOf(state)).toEqual(['1 c', '2 d'])
    expect(numbersOf(await restartWith(...setsOf(state)))).toEqual(['1 c', '2 d'])
  })
})

test.each([
  ['three planned sets', null, 2],
  ['the two that the lifter wanted', 2, 1],
  ['a single one that the lifter wanted', 1, 2],
])('after one of %s, another drill takes over what is left', (_, workSetCountOverride, left) => {
  const planned = activeProgramExerciseFixture({ drillId: 1, sets: 3 })
  const exercises = [syncedSet('a', 1, { sourceExerciseInstanceId: planned.sourceExerciseInstanceId })]
  for (const plan of ['activeProgramSession', 'activeTemplateSession'] as const) {
    saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId: 'day-1', drillId: 1, savedAt: 1, workSetCountOverride })
    // From before its sets were moved to the press.
    saveTypedRecord(`${typedSetsKeyPrefix}fly`, { dayId: 'day-1', drillId: 2, savedAt: 1, workSetCountOverride: 5 })
    const state = logWith(detailedDay({ [plan]: { exercises: [planned] }, exercises }))
    continueDayDrillLocally(state, 'day-1', 1, 2)
    expect(getDayById(state, 'day-1')?.[plan]?.exercises).toMatchObject([{ sets: 1 }, { sets: left }])
    expect(askedWorkSetCount(detailedDay(), 2)).toBeNull()
  }
})

test('the work history holds the 28 days before a day, and is incomplete with a day that it cannot score', () => {
  const dayOn = (date: string, drillId = 1) =>
    detailedDay({ dayId: date, date, exercises: [syncedSet(date, 1, { drillId })] })
  const historyOf = (...days: ReturnType<typeof dayOn>[]) =>
    muscleWorkHistoryForDay({ ...logWith(...days), offlineDayRevisions: {} }, { dayId: 'today', date: '2026-03-30' })
  expect(historyOf(dayOn('2026-03-30'), dayOn('2026-03-02'), dayOn('2026-03-01'))).toMatchObject({
    complete: true,
    sessions: [{ dayId: '2026-03-02', muscles: { chest: {} } }],
  })
  expect(historyOf(dayOn('2026-03-20', 99))).toMatchObject({ complete: false, sessions: [] })
})

test.each<[string, (state: TrainingLogState) => unknown]>([
  ['an edited set', (state) => saveExercise(state, 'a', { repetitions: 3 })],
  ['a deleted set', (state) => apiDeleteExercise(state, { exerciseId: 'a' })],
  ['a refused set', (state) => markExerciseSyncStatus(state, 'a', 'failed', 'Refused')],
  [
    'an exercise that now trains another muscle',
    () => {
      const catalog = useCatalogStore()
      catalog.upsertDrill({ ...catalog.getDrillById(1), muscleGroups: [muscleRow(2)] })
    },
  ],
])('the work history of later days follows %s', async (_, change) => {
  const catalog = useCatalogStore()
  catalog.muscleGroups = [muscleGroup(1, 'chest'), muscleGroup(2, 'lats')]
  const state = logWithSets(syncedSet('a', 1), syncedSet('b', 2))
  const laterDay = { dayId: 'later', date: shiftIsoDate(state.days[0]?.date ?? '', 2) }
  const earlierWork = () => muscleWorkHistoryForDay(state, laterDay).sessions.map(({ muscles }) => muscles)
  const before = earlierWork()
  expect(before).toHaveLength(1)
  await change(state)
  expect(earlierWork()).not.toEqual(before)
})
