/*
 * Compares what a phone works out for itself without network with what it shows after
 * synchronising and with what the backend returns. Each test starts its own gym, opens a phone
 * that is in step with it, and then cuts the network or lets two phones drift apart. The helpers
 * read a day from the phone's log, draw its sets in a small Vue app, and collect the numbers of
 * the summary. Phones are closed and reopened where a stale copy matters, so the order of opening,
 * logging and synchronising is part of each case.
 */
import { createPinia, getActivePinia } from 'pinia'
import { expect, onTestFinished, test, vi } from 'vitest'
import { createApp, ref } from 'vue'
import { scoreChangePercent } from '@/domain/summary/score-change'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayCardMetricSummary } from '@/home/log/day-card-metrics'
import { dayDurationText } from '@/home/log/day-card-texts'
import { resumableWorkoutDay, resumeCardTexts } from '@/home/screen/resumable-workout'
import { buildDrillCards } from '@/home/summary/results/drill-cards'
import { useSummaryDay } from '@/home/summary/use-summary-day'
import { summaryFigures } from '@/home/summary/view/summary-figures'
import { nextPaint } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { translate } from '@/services/i18n/translate'
import { useDrillRecords } from '@/training-log/records/use-drill-records'
import ExerciseSetTable from '@/widgets/sets/exercise-set-table.vue'
import { dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { type App, newPhone, startGym, syncUntilSettled } from '../sync/device.fixture'

/**
 * The 60 kg counts once in the volume, although there are two dumbbells.
 */
const dumbbells = { drillId: dumbbellBench, sourceExerciseInstanceId: 'free:dumbbells', dumbbellCount: 2, load: kg(60) }

function dayOf({ log }: App, dayId: string) {
  const day = log.getDayById(dayId)
  if (!day) throw new Error(`The phone lacks ${dayId}`)
  return day
}

/** The list of a workout's sets, as it reads at first and then: a record has a cup in place of its number. */
async function shownSets({ exercises }: TrainingDay): Promise<[string | null, string | null]> {
  // The app below takes the active Pinia, so that the table reads the same stores as the phone
  // under test. A new Pinia would know no earlier sets and so no records.
  const rows = exercises.map((exercise) => ({ kind: 'logged', exercise }) as const)
  const app = createApp(ExerciseSetTable, { unitId: 1, rows })
  const list = document.createElement('div')
  app.use(getActivePinia() ?? createPinia()).mount(list)
  onTestFinished(() => app.unmount())
  // This text is read before any paint, the other one after the next paint, when the records have
  // been judged.
  const drawn = list.textContent
  await nextPaint()
  return [drawn, list.textContent]
}

/** The numbers that the summary screen shows. */
function shownFigures(dayId: string) {
  const day = useSummaryDay(ref(dayId)).shownDay.value
  if (!day?.daySummary) throw new Error(`${dayId} has no summary`)
  const { daySummary: summary, drillProgress } = day
  // Only the day and the phone's own records feed the cards, as profile, load settings and
  // equipment are left out. That keeps the figures comparable before and after synchronising.
  const context = {
    drillOf: () => null,
    isRecord: useDrillRecords().isRecord,
    profile: null,
    loadSettings: null,
    equipmentCatalog: null,
    locale: 'en',
    drillLanguage: 'en',
  } as const
  return {
    ...summaryFigures(day, summary),
    scoreChange: scoreChangePercent(day, drillProgress),
    cards: buildDrillCards(summary.topDrills, day.exercises, context).map(
      ({ sessionStats, todayHss, hssTrend, volumeTrend, todayBestOneRmDisplay, oneRmTrend, record }) => ({
        sessionStats,
        todayHss,
        hssTrend,
        volumeTrend,
        todayBestOneRmDisplay,
        oneRmTrend,
        record,
      }),
    ),
  }
}

test('a workout begun offline is offered on the home screen and runs in the log', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  gym.setOnline(false)
  await app.train(5, {}, {}, {}, {}, {})

  const day = dayOf(app, 'd5')
  // The very same object is expected, not a copy of the day.
  expect(resumableWorkoutDay(app.log.days)).toBe(day)
  expect(resumeCardTexts(day, 'en', translate)).toMatchObject({
    title: 'Workout in progress',
    subtitle: expect.stringMatching(/5 sets$/),
  })
  expect(dayDurationText(day)).toBe('In progress')
  // Five sets of 8 repetitions at 100 kg give 4000 kg.
  expect(dayCardMetricSummary(day)).toMatchObject({ setCount: 5, liftedKg: 4000 })
})

test('a workout deleted offline is not taken for one that the phone lacks', async () => {
  const gym = await startGym()
  for (const day of [1, 2]) await gym.trainElsewhere(day, 8)
  const { log } = await gym.openSynced()
  gym.setOnline(false)
  await log.apiDeleteDay('d1')
  // One of two days is left, yet the history still counts as complete: the unsent deletion
  // explains the difference from the backend.
  expect([log.days.length, log.isHistoryComplete, log.hasFullHistoryLoaded]).toEqual([1, true, true])
})

test('the clean-up of a phone that saw a workout empty loses none of the sets that another logged in it', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(5)
  const idlePhone = newPhone()
  // This phone is closed while the day is still empty, so its stored copy knows nothing of the
  // sets logged next.
  await (await gym.openSynced(idlePhone)).kill()

  const busyPhone = newPhone()
  const busy = await gym.openSynced(busyPhone)
  for (const number of [1, 2]) await busy.log.addExercise(setPayload(5, number))
  await syncUntilSettled(busy)
  await busy.kill()

  // Opened without waiting for synchronisation, or the phone would learn of the sets before it
  // cleans up.
  const idle = await gym.open(idlePhone)
  await idle.log.deleteEmptyDays({ discardEmptyLiveDrafts: true })
  expect(idle.diary()).toEqual([])
  // The phone has dropped the day, but synchronising brings it back with both sets of 8
  // repetitions.
  await syncUntilSettled(idle)
  expect(idle.diary()).toEqual(['d5: 8 8'])
  await idle.kill()
  expect((await gym.openSynced(busyPhone)).diary()).toEqual(['d5: 8 8'])
})

test("a summary holds the sets logged offline, stays the same once they are sent, and equals the backend's", async () => {
  const gym = await startGym()
  // Day 1 gives both exercises something earlier to be compared with: two sets with the barbell,
  // and then one with dumbbells.
  await gym.trainElsewhere(1, 8, 6)
  await ApiClient.addExercise(gym.lifter.credential, setPayload(1, 3, { ...dumbbells, setNumber: 1 }))
  const app = await gym.openSynced()
  // These two sets are sent before the network goes, so the summary has to join sent and unsent
  // sets.
  await app.train(5, { rir: 10, load: kg(60) }, { load: kg(105) })
  await syncUntilSettled(app)

  gym.setOnline(false)
  await app.log.addExercise(setPayload(5, 3, { load: kg(105), repetitions: 7 }))
  await app.log.addExercise(setPayload(5, 4, { ...dumbbells, setNumber: 1, repetitions: 10 }))
  await app.log.apiCompleteDay({ dayId: 'd5' })
  // The day is scored after the next paint.
  await vi.waitFor(() => expect(dayOf(app, 'd5').v2Sets).toHaveLength(4))
  const offline = shownFigures('d5')
  // The volume is 60 × 8 + 105 × 8 + 105 × 7 + 60 × 10, that is 480 + 840 + 735 + 600 = 2655 kg.
  expect(offline).toMatchObject({ exerciseCount: 2, setCount: 4, volumeKg: 2655 })
  const [drawn, judged] = await shownSets(dayOf(app, 'd5'))
  // "Log set" draws such a list, and must not wait for that.
  expect(judged).not.toBe(drawn)

  gym.setOnline(true)
  await syncUntilSettled(app)
  expect(shownFigures('d5')).toEqual(offline)
  // Now the records are known at the first drawing, so both readings give the judged text.
  expect(await shownSets(dayOf(app, 'd5'))).toEqual([judged, judged])

  const { v2Weekly, drillProgress, daySummary } = (await ApiClient.fetchDay(gym.lifter.credential, 'd5')).day
  expect(daySummary?.topDrills).toHaveLength(2)
  // The screen shows the phone's own day with the backend's weekly figures, progress and summary
  // laid over it. Only the time at which the summary was made may differ.
  expect(useSummaryDay(ref('d5')).shownDay.value).toEqual({
    ...dayOf(app, 'd5'),
    v2Weekly,
    drillProgress,
    daySummary: { ...daySummary, generatedAt: expect.any(String) },
  })
})
