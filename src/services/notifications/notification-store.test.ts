import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { raiseAccountGeneration } from '../account/account-generation'
import { useCelebrationCards } from './celebration-cards'
import { setCelebrationSoundsEnabled } from './celebration-cue'
import { useNotificationStore } from './notification-store'
import { useWorkoutCompletions } from './workout-completions'

const squat = { weight: 102.5, reps: 5, unit: 'kg' }
const possible = { exerciseId: 'set-1', status: 'possible' } as const
const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue()
const messages = () => useNotificationStore().notifications.map((notice) => notice.message)

beforeEach(() => {
  vi.useFakeTimers()
  play.mockClear()
  setCelebrationSoundsEnabled(true)
})

afterEach(() => vi.useRealTimers())

test('a repeated error is counted on one toast and does not renew its timer', () => {
  const store = useNotificationStore()
  const id = store.show('Could not save', 'error')
  vi.advanceTimersByTime(2000)
  expect(store.show('Could not save', 'error')).toBe(id)
  store.show('Could not save', 'warning', 0)
  expect(store.notifications.map((notice) => notice.occurrenceCount)).toEqual([2, 1])
  vi.advanceTimersByTime(1000)
  expect(store.notifications.map((notice) => notice.type)).toEqual(['warning'])
})

test('only the latest confirmation shows', () => {
  useNotificationStore().showConfirmation('Saved')
  useNotificationStore().showConfirmation('Deleted')
  expect(messages()).toEqual(['Deleted'])
})

test.each([
  [true, 'New record · Squat · 102.5 kg × 5 reps', 1],
  [false, 'Great job! An earlier set still holds your record. · Squat · 102.5 kg × 5 reps', 0],
])('a possible record settled as %s gets five new seconds', (isRecord, message, sounds) => {
  const celebrations = useCelebrationCards()
  celebrations.showRecord('Squat', squat, 5000, possible)
  vi.advanceTimersByTime(4000)
  expect(play).not.toHaveBeenCalled()
  celebrations.settlePossibleRecord('set-1', isRecord)
  celebrations.dismissPossibleRecord('set-1')
  vi.advanceTimersByTime(4999)
  expect(messages()).toEqual([message])
  expect(play).toHaveBeenCalledTimes(sounds)
  vi.advanceTimersByTime(1)
  expect(messages()).toEqual([])
})

test('the card of a logged set is updated in place and celebrated once', () => {
  const celebrations = useCelebrationCards()
  celebrations.showRecord('Squat', squat, 5000, possible)
  celebrations.showRecord('Squat', squat, 5000, { exerciseId: 'set-1' })
  celebrations.showRecord('Squat', { ...squat, setValue: '105 kg × 5' }, 5000, { exerciseId: 'set-1' })
  expect(messages()).toEqual(['New record · Squat · 105 kg × 5'])
  expect(play).toHaveBeenCalledOnce()
})

test.each([
  ['record', () => useCelebrationCards().showRecord('Squat', squat)],
  ['program', () => useCelebrationCards().showProgramCompletion('Done', 'Deload')],
])('the same %s is not celebrated twice in 30 seconds', (_, show) => {
  show()
  vi.advanceTimersByTime(29_999)
  expect(show()).toBe(-1)
  vi.advanceTimersByTime(1)
  expect(show()).toBe(2)
})

test('a comment on a set, however late, is no second record, but more weight is', () => {
  const celebrate = (setValue: string) =>
    (['possible', 'confirmed'] as const).map((status) =>
      useCelebrationCards().showRecord('Squat', { ...squat, setValue }, 5000, { exerciseId: 'set-1', status }),
    )
  expect(celebrate('100 kg × 5')).toEqual([1, 1])
  vi.advanceTimersByTime(60_000)
  expect(celebrate('100 kg × 5')).toEqual([-1, -1])
  expect(celebrate('105 kg × 5')).toEqual([2, 2])
})

test('a record that the lifter has left for the next set does not come back with its verdict', () => {
  const store = useNotificationStore()
  const celebrations = useCelebrationCards()
  celebrations.showRecord('Squat', squat, 5000, possible)
  for (const notice of store.notifications) celebrations.leaveRecord(notice)
  celebrations.showRecord('Squat', squat, 5000, { exerciseId: 'set-1', status: 'confirmed' })
  expect(messages()).toEqual([])
  celebrations.showRecord('Squat', { ...squat, weight: 105 }, 5000, { exerciseId: 'set-1', status: 'confirmed' })
  expect(messages()).toHaveLength(1)
})

test('completed workouts wait their turn, once a day, and never repeat an encouragement in a row', () => {
  const store = useNotificationStore()
  const celebrations = useCelebrationCards()
  celebrations.showRecord('Squat', squat)
  for (let day = 0; day < 600; day += 1) useWorkoutCompletions().showWorkoutCompletion(`day-${day % 300}`)
  vi.advanceTimersByTime(5000)
  const heard: unknown[] = []
  while (store.notifications.length > 0) {
    heard.push(...store.notifications.map((notice) => notice.workoutDetail))
    vi.advanceTimersByTime(6500)
  }
  expect(heard).toHaveLength(300)
  expect(new Set(heard.slice(10, 20)).size).toBe(10)
  expect(heard.filter((text, index) => text === heard[index - 1])).toEqual([])
})

test('silence leaves the card', () => {
  const store = useNotificationStore()
  setCelebrationSoundsEnabled(false)
  useCelebrationCards().showProgramCompletion('Done', 'Well lifted')
  expect(store.notifications[0]?.programDetail).toBe('Well lifted')
  expect(play).not.toHaveBeenCalled()
})

test('after a clear, nothing of the former account shows up or dismisses a new notice', () => {
  const store = useNotificationStore()
  const celebrations = useCelebrationCards()
  celebrations.showRecord('Squat', squat)
  useWorkoutCompletions().showWorkoutCompletion('day-1')
  raiseAccountGeneration()
  store.clear()
  store.show('Update the app', 'warning', 0, { reportDiagnostic: false })
  store.dismiss(99)
  vi.advanceTimersByTime(5000)
  expect(messages()).toEqual(['Update the app'])
})
