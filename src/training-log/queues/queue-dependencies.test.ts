import { expect, test } from 'vitest'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { seededRandom, wholeBetween } from '../../../server/history/seeded-random'
import {
  coalesceDayCompletion,
  coalesceDayCreate,
  coalesceDayDelete,
  coalesceDayReopen,
  coalesceDayUpdate,
} from './coalescing/coalesce-days'
import { isDayMutationHeld, isExerciseMutationHeld } from './queue-dependencies'
import type { PendingDayMutation, PendingExerciseMutation } from './queue-entries'
import {
  addEntry,
  createPayload,
  deleteEntry,
  moveEntry,
  programStart,
  reorderEntry,
  runningSession,
  saveEntry,
} from './queue-entries.fixture'

const dayIds = ['day-1', 'day-2', 'day-3']
const days = dayIds.map((dayId) => detailedDay({ dayId, activeProgramSession: runningSession(dayId) }))

/** Sends whatever is free to go, in turns, and gives the order. What waits in a circle stays behind. */
function sendAll(dayQueue: readonly PendingDayMutation[], setQueue: readonly PendingExerciseMutation[]) {
  const left = { days: [...dayQueue], sets: [...setQueue] }
  const sent: string[] = []
  for (let before = -1; before < sent.length; ) {
    before = sent.length
    for (const entry of [...left.days]) {
      if (isDayMutationHeld(entry, left.days, left.sets, days)) continue
      left.days.splice(left.days.indexOf(entry), 1)
      sent.push(`${entry.kind} ${entry.dayId}`)
    }
    for (const entry of [...left.sets]) {
      if (isExerciseMutationHeld(entry, left.sets, left.days, [])) continue
      left.sets.splice(left.sets.indexOf(entry), 1)
      sent.push(`${entry.kind} ${entry.exerciseId}`)
    }
  }
  return { sent, left: [...left.days, ...left.sets] }
}

const create = (dayId: string, fields: object = {}) =>
  coalesceDayCreate([], createPayload(dayId)).map((entry) => ({ ...entry, ...fields }))

test.each([
  {
    about: 'a draft that one tab replaces, and another trains in',
    queue: [
      ...create('new', { replacedDraftDayIds: ['draft'] }),
      ...coalesceDayDelete([], 'draft', { onlyIfEmpty: true }),
      ...create('draft'),
    ],
    expected: ['create draft', 'add a', 'delete draft', 'create new'],
  },
  {
    about: 'a later workout that the backend has, but has not confirmed',
    queue: [...create('new', { awaitedDraftDayId: 'draft' }), ...create('draft')],
    expected: ['create draft', 'add a', 'create new'],
  },
  {
    about: 'the same, when another tab has replaced the later one',
    queue: [
      ...create('new', { awaitedDraftDayId: 'draft' }),
      ...create('draft'),
      ...create('third', { replacedDraftDayIds: ['new'] }),
    ],
    expected: ['create draft', 'add a', 'create new', 'create third'],
  },
  {
    about: 'live workouts in the order in which they began',
    queue: [...create('draft'), ...create('new')],
    expected: ['create draft', 'create new', 'add a'],
  },
])('$about', ({ queue, expected }) => {
  expect(sendAll(queue, [addEntry('a', 'draft')]).sent).toEqual(expected)
})

const acknowledged = { ...addEntry('a'), state: 'acknowledged_awaiting_projection' } as const
const rejected = { ...deleteEntry('z'), state: 'rejected_awaiting_refresh' } as const

test.each<[string, PendingExerciseMutation[], PendingExerciseMutation, boolean]>([
  ['a set of a day whose create is queued', [], addEntry('a', 'new'), true],
  ['a set behind another of its drill', [addEntry('a')], addEntry('b'), true],
  ['a set behind one of another day', [addEntry('a', 'other')], addEntry('b'), false],
  ['a delete behind its add', [addEntry('a')], deleteEntry('a'), true],
  ['a delete behind its acknowledged add', [acknowledged], deleteEntry('a'), false],
  ['a reorder behind an add of its sets', [addEntry('a')], reorderEntry(1, ['b', 'a']), true],
  ['a set behind a refusal on its day', [rejected], addEntry('a'), true],
  ['a set behind a refusal on another day', [rejected], addEntry('a', 'other'), false],
])('%s', (_, earlier, entry, isHeld) => {
  const dayQueue = coalesceDayCreate([], createPayload('new'))
  expect(isExerciseMutationHeld(entry, [...earlier, entry], dayQueue, [])).toBe(isHeld)
})

const starting = (queue: PendingDayMutation[], dayId: string) =>
  coalesceDayCreate(queue, createPayload(dayId), { kind: 'program', payload: programStart(dayId) })

test.each<[string, PendingDayMutation[], PendingExerciseMutation[], boolean]>([
  ['an update of an earlier day', coalesceDayUpdate([], { dayId: 'day-1' }), [], true],
  ['an unsent set of an earlier day', [], [addEntry('a')], true],
  ['an acknowledged set', [], [acknowledged], false],
  ['any earlier delete', coalesceDayDelete([], 'free'), [], true],
  ['an update of a free day', coalesceDayUpdate([], { dayId: 'free' }), [], false],
  ['the sets of a later start', [], [addEntry('a', 'later')], false],
])('a program start and %s', (_, earlier, sets, isHeld) => {
  const days = ['day-1', 'new', 'later'].map((dayId) =>
    detailedDay({ dayId, activeProgramSession: runningSession(dayId) }),
  )
  const queue = starting(starting(earlier, 'new'), 'later')
  const create = queue.find((entry) => entry.dayId === 'new')
  expect(create && isDayMutationHeld(create, queue, sets, days)).toBe(isHeld)
})

test('whatever the tabs have queued, nothing waits in a circle', () => {
  const random = seededRandom(1)
  const pick = <Item>(items: readonly Item[]) => items[wholeBetween(random, 0, items.length - 1)] as Item
  const dayEntry = (): PendingDayMutation[] => {
    const dayId = pick(dayIds)
    const obstacles = { replacedDraftDayIds: [pick(dayIds)], awaitedDraftDayId: pick([undefined, ...dayIds]) }
    const start = pick([undefined, { kind: 'program', payload: programStart(dayId) } as const])
    return pick([
      () => coalesceDayCreate([], createPayload(dayId), start).map((entry) => ({ ...entry, ...obstacles })),
      () => coalesceDayReopen([], { dayId }, obstacles.replacedDraftDayIds),
      () => coalesceDayCompletion([], { dayId, reason: 'manual', closedAt: '2026-03-10T11:00:00.000Z' }),
      () => coalesceDayUpdate([], { dayId }),
      () => coalesceDayDelete([], dayId, { onlyIfEmpty: pick([true, false]) }),
    ])()
  }
  const setEntry = () => {
    const dayId = pick(dayIds)
    return pick([
      () => addEntry(`set of ${dayId}`, dayId),
      () => deleteEntry(`set of ${dayId}`, dayId),
      () => saveEntry('set of day-1', {}),
      () => reorderEntry(1, ['set of day-1', 'other']),
      () => moveEntry(1, 2, ['set of day-1']),
    ])()
  }
  for (let round = 0; round < 300; round++) {
    const dayQueue = Array.from({ length: 6 }, dayEntry).flat()
    const setQueue = Array.from({ length: 4 }, setEntry)
    expect(sendAll(dayQueue, setQueue).left).toEqual([])
  }
})
