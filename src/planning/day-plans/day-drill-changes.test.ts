import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { freeInstanceOf, parsePlannedExercises } from '@/domain/plans/free-segments'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { repsOnly } from '@/domain/units/unit-ids'
import { continueWithOtherDrill, drillIdsNotToSwitchTo, drillIdsOfDay, replaceUnstartedDrill } from './day-drill-switch'
import { dayWithoutDrill } from './day-plan'
import { moveSetsToDrill } from './move-sets-to-drill'

const labelled = (id: number) => ({ id, drill: buildTestDrill({ id }), label: `Drill ${id}` })
const [old, next] = [{ ...labelled(1), askedSetCount: null }, labelled(15)]
const planned = activeProgramExerciseFixture({ sets: 3, plannedSets: 3 })
const { sourceExerciseInstanceId } = planned
const programOf = (...drillIds: number[]) => ({
  activeProgramSession: { exercises: drillIds.map((drillId) => ({ ...planned, drillId })) },
})
const program = programOf(1)
const supersets = [{ id: 's', drillIds: [1, 2], finishedDrillIds: [], createdAt: '2026-03-10T10:00:00.000Z' }]
const now = '2026-03-10T12:00:00.000Z'

const set = (id: string, fields: Partial<LoggedSet> = {}) => daySet({ id, sourceExerciseInstanceId, ...fields })

test.each([
  [
    'a pending drill',
    { pendingDrillIds: [1], supersets },
    { pendingDrillIds: [15], supersets: [{ drillIds: [15, 2] }] },
  ],
  ['a free drill', { exercises: [set('a', { optimisticSyncStatus: 'failed' })] }, { pendingDrillIds: [15] }],
  ['a planned drill', program, { pendingDrillIds: [], activeProgramSession: { exercises: [{ drillId: 15 }] } }],
  ['a drill with a set', { exercises: [set('a')] }, null],
  ['a planned drill by another of the plan', programOf(1, 15), null],
  ['a planned drill by one with sets', { ...program, exercises: [set('a', { drillId: 15 })] }, null],
])('replacing %s', (_, day, plan) => {
  expect({ plan: replaceUnstartedDrill(detailedDay(day), 1, next) }).toMatchObject({ plan })
})

test('a program takes no drill without a strength prescription', () => {
  expect(() => replaceUnstartedDrill(detailedDay(program), 1, { ...next, drill: null })).toThrow(
    'Replacement drill 15 has no strength RIR target',
  )
})

test.each([
  [
    'continued',
    { ...program, exercises: [set('w', { rir: 10 }), set('a'), set('b')] },
    { activeProgramSession: { exercises: [{ sets: 2 }, { drillId: 15, sets: 1 }] } },
  ],
  ['manual_added', { ...program, exercises: [set('a'), set('b'), set('c')] }, { pendingDrillIds: [1, 15] }],
  [
    'already_available',
    { pendingDrillIds: [15], supersets, exercises: [set('a')] },
    { supersets: [{ createdAt: now }] },
  ],
  [
    'continued',
    { exercises: [set('a', { sourceExerciseInstanceId: null })] },
    { freeSessionExerciseSegments: [{ sourceExerciseInstanceId: 'day-1:free:1' }, { drillId: 15 }] },
  ],
])('going on with another drill: %s', (outcome, day, plan) => {
  expect(continueWithOtherDrill(detailedDay(day), old, next, now)).toMatchObject({ outcome, plan })
})

test('a free drill that is continued twice keeps the plan of the day sound', () => {
  const day = detailedDay({ exercises: [set('a')] })
  Object.assign(day, continueWithOtherDrill(day, old, next, now)?.plan)
  const segments = continueWithOtherDrill(day, old, labelled(16), now)?.plan.freeSessionExerciseSegments
  expect(segments).toHaveLength(3)
  expect(parsePlannedExercises(segments)).toEqual(segments)
})

test('the rest of an exercise follows from drill to drill, and one that was passed over can be chosen again', () => {
  const freeSessionSuggestion = { exercises: [{ drillId: 1, sets: 3 }] }
  const day = Object.assign(detailedDay({ exercises: [set('a')] }), { freeSessionSuggestion })
  Object.assign(day, continueWithOtherDrill(day, old, next, now)?.plan)
  Object.assign(day, replaceUnstartedDrill(day, 15, labelled(16)))
  expect(day.freeSessionExerciseSegments).toMatchObject([
    { drillId: 1, sets: 1 },
    { drillId: 16, sets: 2 },
  ])
  expect(drillIdsOfDay(day)).toEqual([1, 16])
})

test.each([
  ['a program', program],
  ['a free workout', { freeSessionSuggestion: { exercises: [{ drillId: 1, sets: 3 }] } }],
])('in %s, what is left of an exercise goes back to the drill that it was begun with', (_, plan) => {
  const day = Object.assign(detailedDay({ exercises: [set('a')], ...plan }), plan)
  const instances = () => day.activeProgramSession?.exercises ?? day.freeSessionExerciseSegments
  const setsByDrill = () => instances().map(({ drillId, sets }) => [drillId, sets])
  const goOn = () => Object.assign(day, continueWithOtherDrill(day, old, next, now)?.plan)

  goOn()
  expect(drillIdsNotToSwitchTo(day, 15, [])).toEqual([15])
  Object.assign(day, replaceUnstartedDrill(day, 15, labelled(1)))
  expect(setsByDrill()).toEqual([[1, 3]])

  goOn()
  const sourceExerciseInstanceId = instances()[1]?.sourceExerciseInstanceId
  day.exercises = [...day.exercises, set('b', { drillId: 15, sourceExerciseInstanceId })]
  Object.assign(day, continueWithOtherDrill(day, { ...next, askedSetCount: null }, labelled(1), now)?.plan)
  expect(setsByDrill()).toEqual([
    [1, 2],
    [15, 1],
  ])
  expect(parsePlannedExercises(day.freeSessionExerciseSegments)).toEqual(day.freeSessionExerciseSegments)
})

const move = {
  sourceExerciseInstanceId,
  sourceDrillId: 1,
  targetDrillId: 15,
  targetDrillLabel: 'Drill 15',
  exerciseIds: ['b', 'a'],
}

test.each([
  ['freely', null, [{ drillId: 1, sets: null }]],
  ['of three suggested sets', { exercises: [{ drillId: 1, sets: 3 }] }, [{ drillId: 1, plannedSets: 1, sets: 1 }]],
])('a drill that is removed again leaves the exercise that went on with it, %s', (_, freeSessionSuggestion, left) => {
  const sourceExerciseInstanceId = 'day-1:free:1'
  const day = Object.assign(detailedDay({ exercises: [set('a', { sourceExerciseInstanceId })] }), {
    freeSessionSuggestion,
  })
  Object.assign(day, continueWithOtherDrill(day, old, next, now)?.plan)
  Object.assign(day, dayWithoutDrill(day, 15))
  expect(day.freeSessionExerciseSegments).toMatchObject(left)
  expect(parsePlannedExercises(day.freeSessionExerciseSegments)).toEqual(day.freeSessionExerciseSegments)
  const correction = { ...move, sourceExerciseInstanceId, exerciseIds: ['a'] }
  expect(moveSetsToDrill(day, correction, next.drill)?.movedIds).toEqual(['a'])
})

test('a move takes the plan and the superset along, and a second time changes nothing', () => {
  const day = detailedDay({ ...program, supersets, pendingDrillIds: [1, 15, 2], exercises: [set('a'), set('b')] })
  const moved = { ...day, ...moveSetsToDrill(day, move, next.drill)?.changes }
  expect(moved).toMatchObject({
    exercises: [1, 2].map((setNumber) => ({ drillId: 15, setNumber })),
    activeProgramSession: { exercises: [{ drillId: 15 }] },
    supersets: [{ drillIds: [15, 2] }],
    pendingDrillIds: [2],
  })
  const again = moveSetsToDrill(moved, move, next.drill)
  expect([again?.movedIds, { ...moved, ...again?.changes }]).toEqual([['a', 'b'], moved])
})

test('sets of an exercise that was added beside a plan move without it', () => {
  const sourceExerciseInstanceId = 'day-1:free:1'
  const added = { exercises: [set('a', { sourceExerciseInstanceId })], pendingDrillIds: [1] }
  const day = detailedDay({ ...programOf(2), ...added, sessionMode: 'program' })
  const correction = { ...move, sourceExerciseInstanceId, exerciseIds: ['a'] }
  const moved = { ...day, ...moveSetsToDrill(day, correction, next.drill)?.changes }
  expect(moved).toMatchObject({ ...programOf(2), exercises: [{ drillId: 15 }], pendingDrillIds: [] })
  expect([15, 1].map((id) => freeInstanceOf(moved, id))).toEqual([sourceExerciseInstanceId, 'day-1:free:1:2'])
  expect(moveSetsToDrill(day, { ...correction, targetDrillId: 2 }, labelled(2).drill)).toBeNull()
  const emptied = { ...day, ...dayWithoutDrill(day, 2) }
  expect(moveSetsToDrill(emptied, correction, next.drill)?.movedIds).toEqual(['a'])
})

test('sets keep their place when the drill that they were moved from is trained after all', () => {
  const sourceExerciseInstanceId = 'day-1:free:1'
  const corrected = detailedDay({ exercises: [set('a', { sourceExerciseInstanceId })] })
  const correction = { ...move, sourceExerciseInstanceId, exerciseIds: ['a'] }
  Object.assign(corrected, moveSetsToDrill(corrected, correction, next.drill)?.changes)
  const newInstanceId = freeInstanceOf(corrected, 1)
  const trained = set('b', { sourceExerciseInstanceId: newInstanceId })
  const day = { ...corrected, exercises: [...corrected.exercises, trained] }
  const third = labelled(16)

  expect(freeInstanceOf(day, 15)).toBe(sourceExerciseInstanceId)
  expect(continueWithOtherDrill(day, old, third, now)?.plan.freeSessionExerciseSegments).toMatchObject(
    [15, 1, 16].map((drillId) => ({ drillId })),
  )
  const again = { ...move, sourceExerciseInstanceId: newInstanceId, targetDrillId: 16, exerciseIds: ['b'] }
  expect(moveSetsToDrill(day, again, third.drill)?.movedIds).toEqual(['b'])
})

test('after a correction of the variant, the next drill gets what is left of the sets that were asked for', () => {
  const day = detailedDay({ exercises: [set('a')] })
  Object.assign(day, moveSetsToDrill(day, { ...move, exerciseIds: ['a'] }, next.drill)?.changes)
  const segments = continueWithOtherDrill(day, { ...next, askedSetCount: 3 }, labelled(16), now)?.plan
    .freeSessionExerciseSegments
  expect(segments).toMatchObject([
    { drillId: 15, sets: 1 },
    { drillId: 16, sets: 2 },
  ])
  expect(parsePlannedExercises(segments)).toEqual(segments)
})

test.each([
  ['a set that is not listed', [set('a'), set('b'), set('c')]],
  ['a listed set missing', [set('a')]],
  ['a set of the target drill', [set('a'), set('b'), set('c', { drillId: 15 })]],
])('a move does not fit a day with %s', (_, exercises) => {
  expect(moveSetsToDrill(detailedDay({ exercises }), move, next.drill)).toBeNull()
})

test("a program's exercise is offered no drill that it can't go on with", () => {
  const drills = [buildTestDrill({ id: 20 }), buildTestDrill({ id: 21, unitId: repsOnly })]
  expect(drillIdsNotToSwitchTo(detailedDay(program), 1, drills)).toEqual([1, 21])
  expect(drillIdsNotToSwitchTo(detailedDay(), 1, drills)).toEqual([])
})
