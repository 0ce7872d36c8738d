/*
 * Tests the correction and deletion of body weights, both of those belonging to a workout and of
 * those logged by themselves. Each test starts from `weighedTwice`, opens a weighing by its place
 * in the list, and saves or removes it. The results are read from the list, the profile, the day
 * and the queue of pending mutations, since one change has to reach several of them.
 */
import { expect, test, vi } from 'vitest'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { startWithEmptyQueues } from '@/training-log/days/day-queue.fixture'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useWeighingEdit } from './use-weighing-edit'
import { useWeighings } from './use-weighings'

startWithEmptyQueues()

const unsent = expect.stringContaining('once you are online')

/** 80 kg at a workout in March and 184 kg, mistyped, by itself in April. */
async function weighedTwice(unit: WeightUnit) {
  // The list is newest first, so index 0 is the 184 of April and index 1 the 80 of the workout.
  const log = useTrainingLogStore()
  saveUserProfile(log.sharedState(), { bodyVariant: 'male', birthYear: 1990, preferredWeightUnit: unit })
  const startedAt = '2026-03-10T10:00:00.000Z'
  log.mergeFetchedDays([detailedDay({ startedAt, endedAt: startedAt })])
  const metrics = useBodyMetricsStore()
  await metrics.registerTrainingBodyweight({ value: 80, contextDayId: 'day-1' })
  await metrics.saveMetric({ metricKey: 'bodyweight', value: 184, measuredAt: '2026-04-01T08:00:00.000Z' })
  const { weighings } = useWeighings()
  const edit = useWeighingEdit()
  function begin(index: number) {
    const weighing = weighings.value[index]
    // An index without a weighing opens nothing, and the edit keeps its former state.
    if (weighing) edit.begin(weighing)
  }
  const ownWeightKg = () => loadValueToKg(log.userProfile?.ownWeight)
  return { log, edit, begin, weights: () => weighings.value.map(({ weight }) => weight), ownWeightKg }
}

test('both kinds of weighing take a correction in pounds, and read as it was entered', async () => {
  const { log, edit, begin, weights, ownWeightKg } = await weighedTwice('lb')
  // 152.1 goes to the April weighing and 182.5 to the workout's.
  for (const [index, pounds] of [152.1, 182.5].entries()) {
    begin(index)
    edit.weight.value = pounds
    await edit.save()
    expect([edit.edited.value, edit.error.value]).toEqual([null, null])
  }
  expect(weights()).toEqual([152.1, 182.5])
  // The workout's correction has to reach its day as well. 182.5 lb is about 82.78 kg, and
  // `toBeCloseTo` compares two decimals, so the kilograms come out rounded to a tenth.
  expect(loadValueToKg(log.getDayById('day-1')?.ownWeight)).toBeCloseTo(82.8)
  // The profile follows the newest weighing: 152.1 lb, or 69 kg.
  expect(ownWeightKg()).toBeCloseTo(69)
})

test('a corrected weight keeps its unit when another phone changes that of the profile', async () => {
  const { log, edit, begin, weights } = await weighedTwice('kg')
  begin(0)
  edit.weight.value = 84
  // The unit changes between `begin` and `save`. Were 84 then taken for pounds, it would be stored
  // as about 38 kg.
  saveUserProfile(log.sharedState(), { bodyVariant: 'male', birthYear: 1990, preferredWeightUnit: 'lb' })
  await edit.save()
  saveUserProfile(log.sharedState(), { bodyVariant: 'male', birthYear: 1990, preferredWeightUnit: 'kg' })
  expect(weights()).toEqual([84, 80])
})

// 501 exceeds `heaviestKg`. 2 is well below it, so it is `weighingOf` that turns that one down, as
// it does null.
test.each([null, 2, 501])('%s kg is refused, and changes nothing', async (kg) => {
  const { edit, begin, weights } = await weighedTwice('kg')
  begin(0)
  edit.weight.value = kg
  await edit.save()
  expect([edit.error.value, weights()]).toEqual(['Check the date and weight.', [184, 80]])
})

test("a deleted weight leaves the profile too; a workout's own stays until it has been sent, and that is said", async () => {
  const { edit, begin, weights, ownWeightKg } = await weighedTwice('kg')
  begin(0)
  await edit.remove()
  // With 184 gone, the profile falls back to the workout's 80.
  expect([weights(), ownWeightKg(), edit.edited.value]).toEqual([[80], 80, null])

  vi.mocked(console.error).mockClear()
  // The workout's weighing has moved up to index 0.
  begin(0)
  await edit.remove()
  // The refused deletion opens the edit again, with its weight and the reason.
  expect([weights(), edit.error.value, edit.edited.value?.weight]).toEqual([[80], unsent, 80])
  // A refusal must not leave a deletion in the queue to be carried out later.
  expect(useBodyMetricsStore().pendingMutations).toEqual([])
})

test("a workout's sent weight cannot be deleted while its correction is on the way, which would bring it back", async () => {
  const { edit, begin, weights } = await weighedTwice('kg')
  const metrics = useBodyMetricsStore()
  // The second entry is the workout's, as the newest comes first.
  const [, sent] = metrics.entriesForMetric('bodyweight')
  // The accepted entry says 79 while the device keeps 80, so one mutation is still pending at the
  // end.
  if (sent) await metrics.acceptTrainingEntry({ ...sent, value: 79 })
  begin(1)
  await edit.remove()
  expect([weights(), edit.error.value, metrics.pendingMutations.length]).toEqual([[184, 80], unsent, 1])
})
