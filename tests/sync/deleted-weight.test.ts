/*
 * Follows a mistyped bodyweight of 182.5 into the workouts that copied it, and checks that
 * deleting, correcting or replacing it brings them back to 80. Each workout holds the number
 * twice, as the lifter's weight and as the load of a pull-up, so both must change, along with the
 * profile. The first test also covers the records and a second phone with an unsent workout of its
 * own; the second covers a lifter with no earlier weight.
 */
import { expect, test } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { useRecordsStore } from '@/services/records/records-store'
import { ownDrillDraft, ownDrillId as pullUp } from '../backend/account.fixture'
import { at, dayPayload, kg, setPayload } from '../backend/training.fixture'
import { type App, newPhone, startGym, stopTimers, syncUntilSettled } from './device.fixture'

async function trainWithPullUps({ log }: App, day: number, ownWeight: number) {
  log.queuePendingDayCreate(dayPayload(day, { ownWeight: kg(ownWeight) }))
  await log.addExercise(setPayload(day, 1, { drillId: pullUp, load: kg(ownWeight) }))
}

/** Of the profile and of the workouts, latest first, each with the load of its pull-up. */
const weights = ({ log }: App) => [
  log.userProfile?.ownWeight?.value,
  ...log.days.map((day) => [day.ownWeight.value, day.exercises[0]?.load?.value]),
]

test.each([
  ['deleted', 'has been sent'],
  ['deleted', 'is unsent'],
  ['corrected', 'has been sent'],
  ['corrected', 'is unsent'],
])(
  'a mistyped weight, %s when it %s, leaves every workout and record, also on another phone',
  async (change, state) => {
    stopTimers()
    const gym = await startGym()
    await ApiClient.addDrill(gym.lifter.credential, { ...ownDrillDraft, calisthenics: true, percentOwnWeight: 100 })
    const [here, there] = [newPhone(), newPhone()]
    const app = await gym.openSynced(here)
    const { bodyMetricsStore: metrics } = app.stores
    await metrics.saveMetric({ id: 'right', metricKey: 'bodyweight', value: 80, measuredAt: at(1) })
    await trainWithPullUps(app, 2, 80)
    await syncUntilSettled(app)
    await metrics.saveMetric({ id: 'mistake', metricKey: 'bodyweight', value: 182.5, measuredAt: at(3) })
    // The mistake goes out before the workout that copies it. In the unsent cases both exist only
    // in this phone's storage when the app is killed.
    if (state === 'has been sent') await syncUntilSettled(app)
    await trainWithPullUps(app, 4, 182.5)
    if (state === 'has been sent') await syncUntilSettled(app)
    await app.kill()

    const other = await gym.openSynced(there)
    // This phone knows of the mistake only if it was sent; otherwise its latest weight is the 80
    // from the first sync. It is killed without another sync, so workout 5 stays unsent until the
    // phone is opened again below.
    await trainWithPullUps(other, 5, state === 'has been sent' ? 182.5 : 80)
    await other.kill()

    const back = await gym.open(here)
    const { deleteMetric, updateMetric } = back.stores.bodyMetricsStore
    if (change === 'deleted') await deleteMetric({ id: 'mistake' })
    else await updateMetric({ id: 'mistake', metricKey: 'bodyweight', value: 80 })
    const right = [80, 80]
    // No sync has run since the change, so workouts 4 and 2 must already be right from local work
    // alone. The restart below shows that this was stored as well.
    expect(weights(back)).toEqual([80, right, right])
    await back.kill()
    const restarted = await gym.open(here)
    expect(weights(restarted)).toEqual([80, right, right])
    await syncUntilSettled(restarted)
    await restarted.kill()

    const late = await gym.open(there)
    await syncUntilSettled(late)
    // Workout 5 comes first and was never on the other phone. Where it was logged with 182.5, it
    // must turn to 80 here.
    expect(weights(late)).toEqual([80, right, right, right])
    expect(late.stores.bodyMetricsStore.entriesForMetric('bodyweight').map(({ value }) => value)).toEqual(
      change === 'deleted' ? [80] : [80, 80],
    )
    // The store belongs to the app opened last, the second phone's. A single 80 means that no
    // record of 182.5 is left.
    expect(
      useRecordsStore()
        .getRuntime(pullUp)
        ?.topOneRm.map(({ weight }) => weight),
    ).toEqual([80])
  },
)

test.each([
  ['at once', 'by itself'],
  ['once the deletion has been sent', 'by itself'],
  ['once the deletion has been sent', 'at a workout'],
])('a first weight, deleted and %s logged anew %s, leaves the workouts that have copied it', async (when, where) => {
  stopTimers()
  const gym = await startGym()
  await ApiClient.addDrill(gym.lifter.credential, { ...ownDrillDraft, calisthenics: true, percentOwnWeight: 100 })
  const app = await gym.openSynced(newPhone())
  const { bodyMetricsStore: metrics } = app.stores
  await metrics.saveMetric({ id: 'mistake', metricKey: 'bodyweight', value: 182.5, measuredAt: at(3) })
  await trainWithPullUps(app, 4, 182.5)
  await trainWithPullUps(app, 5, 182.5)
  await syncUntilSettled(app)
  // No other weight is left to fall back on, so the workouts can only get their 80 from the entry
  // that follows.
  await metrics.deleteMetric({ id: 'mistake' })
  if (when !== 'at once') await syncUntilSettled(app)
  if (where === 'by itself') await metrics.saveMetric({ metricKey: 'bodyweight', value: 80, measuredAt: at(6) })
  else {
    const bodyweightRegistration = { registeredAt: at(6), note: null }
    await app.log.apiUpdateDay({ dayId: app.log.days[0]?.dayId ?? '', ownWeight: kg(80), bodyweightRegistration })
  }
  await syncUntilSettled(app)
  expect(weights(app)).toEqual([80, [80, 80], [80, 80]])
})
