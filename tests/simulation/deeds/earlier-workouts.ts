import { bench, dayPayload, setPayload } from '../../backend/training.fixture'
import type { AccountId } from '../world/server'
import type { World } from '../world/world'
import { loggedSetChanges } from './deed'

/** More, and longer ago, than the home screen needs: a device stores the oldest apart, and reads them after a start. */
const earlierWorkoutCount = 15

/** Puts workouts of January on the server, as a phone of that time did. */
export function recordEarlierWorkouts({ server, notebooks }: World, accountId: AccountId): void {
  const notebook = notebooks[accountId]
  for (let number = 1; number <= earlierWorkoutCount; number++) {
    const date = `2026-01-${String(number).padStart(2, '0')}`
    const registeredAt = `${date}T16:00:00.000Z`
    const day = dayPayload(number, { date, registeredAt })
    const set = setPayload(number, 1, { registeredAt, sourceExerciseInstanceId: `free:${bench}` })
    server.call(accountId, 'POST', '/add_day', day)
    server.call(accountId, 'POST', '/add_exercise', set)
    server.call(accountId, 'POST', '/complete_day', { dayId: day.dayId, closedAt: registeredAt })
    for (const change of loggedSetChanges(String(set.clientExerciseId), set)) {
      Object.assign(notebook.note(change, 'an earlier phone', 0, new Map()), { isSure: true, deliveredAtMs: 1 })
    }
  }
}
