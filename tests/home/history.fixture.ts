/*
 * Fills a lifter's backend with a past workout through the same calls in a fixed order: the day
 * first, then its sets one after another, and last the completion, unless the workout is to stay
 * open.
 */
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { bench, dayPayload, setPayload } from '../backend/training.fixture'
import { type Account, callBackend } from '../support/accounts'

export interface PastWorkout {
  dayId: string
  hoursAgo: number
  sets?: Partial<AddExerciseRequest>[]
  isOpen?: boolean
  note?: string
}

/** Puts a live workout on the backend: three sets of bench press, unless others are given. */
export async function addWorkout(
  account: Account,
  { dayId, hoursAgo, sets = [{}, {}, {}], isOpen, note }: PastWorkout,
) {
  // Sets follow at minutes 3, 6 and 9, so with hoursAgo 1 the third was logged 51 minutes ago.
  const at = (minute: number) => new Date(Date.now() - hoursAgo * 3_600_000 + minute * 60_000).toISOString()
  const date = calendarDateInZone(at(0), 'Europe/Oslo')
  await callBackend(
    account,
    'POST',
    '/add_day',
    dayPayload(1, { dayId, date, note, registeredAt: at(0), equipmentProfileId: 'default' }),
  )
  for (const [index, set] of sets.entries()) {
    // The set's own fields are spread last, so they win over this identity.
    const identity = { dayId, clientExerciseId: `${dayId}-${index}`, registeredAt: at(3 * index + 3), drillId: bench }
    await callBackend(account, 'POST', '/add_exercise', setPayload(1, index + 1, { ...identity, ...set }))
  }
  if (!isOpen) await callBackend(account, 'POST', '/complete_day', { dayId })
}
