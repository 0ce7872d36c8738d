import { expect, test } from 'vitest'
import { computed, isReactive, ref } from 'vue'
import { dayCopy, daySet } from '@/domain/training-days/training-day.fixture'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTrainingLogStore } from './training-log-store'

const onDay = (dayId: string, drillId?: string) => parseTrainingRouteContext({ params: { dayId, drillId } })

test('screens hear of a change, although no record is observed', () => {
  const log = useTrainingLogStore()
  log.ingest([dayCopy({ dayId: 7, exercises: [daySet({ dayId: '7' })] })])
  log.setRouteContext(onDay('7'))
  const shown = computed(() => [
    log.getCurrentDay?.note,
    log.getExercisesByDayId(7).length,
    log.getExercisesByDrillId(1).length,
  ])
  expect(shown.value).toEqual([null, 1, 1])
  expect([log.days, log.exercises, ref(log.getCurrentDay).value, ref(log.exercises[0]).value].some(isReactive)).toBe(
    false,
  )

  log.applyDayPatch('7', { note: 'Easy', exercises: [] })
  expect(shown.value).toEqual(['Easy', 0, 0])
  log.$reset()
  expect(shown.value).toEqual([undefined, 0, 0])
  expect(log.routeContext.dayId).toBe('7')
})

test('a day that goes free keeps its session, but no longer follows it', () => {
  const log = useTrainingLogStore()
  const activeProgramSession = { dayId: 'day-1', programId: 'p', sessionId: 's', exercises: [{ drillId: 4 }] }
  log.ingest([dayCopy({ activeProgramSession })])
  log.setRouteContext(onDay('day-1', '4'))
  log.applyProgramSessionCompletionPayload({ dayId: 'day-1', programId: 'p', sessionId: 's', completedAt: 'then' })
  expect(log.getActiveGuidedSessionForCurrentDay).toMatchObject({ programId: 'p', completedAt: 'then' })

  log.setDaySessionMode('day-1', 'free')
  expect(log.getActiveGuidedSessionForCurrentDay).toBeNull()
  expect(log.getStoredProgramSessionForCurrentDay).toMatchObject({ programId: 'p' })
})

test('the day on screen follows its plan as another phone has changed it', () => {
  const log = useTrainingLogStore()
  const planOf = (drillId: number) => ({ dayId: 'day-1', programId: 'p', sessionId: 's', exercises: [{ drillId }] })
  log.ingest([dayCopy({ activeProgramSession: planOf(4) })])
  log.setRouteContext(onDay('day-1'))
  log.applyDayPatch('day-1', { note: 'Easy' })
  log.ingest([dayCopy({ activeProgramSession: planOf(5) })])
  expect(log.getActiveGuidedSessionForCurrentDay).toMatchObject({ exercises: [{ drillId: 5 }] })
})

test('the own weight is the routed day’s, else the present one, else the latest day’s', () => {
  const log = useTrainingLogStore()
  expect(log.getCurrentOwnWeight).toBe(0)
  log.ingest([dayCopy({ dayId: 'old', date: '2026-03-01', ownWeight: 70 }), dayCopy({ ownWeight: 80 })])
  expect(log.getCurrentOwnWeight).toBe(80)
  log.currentOwnWeight = 82
  expect(log.getCurrentOwnWeight).toBe(82)
  log.setRouteContext(onDay('old'))
  expect(log.getCurrentOwnWeight).toBe(70)
})

test('what depends on the clock moves with it', () => {
  const log = useTrainingLogStore()
  const startedAt = '2026-03-10T10:00:00.000Z'
  const startMs = Date.parse(startedAt)
  log.ingest([dayCopy({ startedAt, endedAt: startedAt })])
  log.lastSetTimestamp = startMs
  expect([-5000, 1999, 90_000].map((ms) => log.getElapsedSeconds(startMs + ms))).toEqual([0, 1, 90])
  expect([0, 2].map((days) => log.getRecoverySummary(startMs + days * 86_400_000)?.daysSinceLastSession)).toEqual([
    0, 2,
  ])
})
