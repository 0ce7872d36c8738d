import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { at, bench, dayPayload, kg, setPayload } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { callBackend } from '../support/accounts'
import { button, openAsLifter } from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { field, fillIn, isUncovered, row } from '../support/set-rows'
import { logSet, minutesAgo, openExercise, openWorkout, setsOnBackend } from '../support/workout'

const bandPullUp = 9_001_003_103
const plank = 9_001_008_801
const timedSwing = 9_001_009_602
const farmersWalk = 9_001_010_201
const running = 9_001_010_401

async function save(page: Page): Promise<void> {
  await button(page, 'Save').click()
  await button(page, 'Undo changes').waitFor({ state: 'hidden' })
}

test('a past workout takes sets of all six tracking types, and keeps what was typed for a load that it refuses', async () => {
  const rounds: [drillId: number, values: Record<string, string>][] = [
    [bandPullUp, { Reps: '7' }],
    [running, { Meters: '400', min: '2' }],
    [farmersWalk, { Weight: '8', Meters: '30' }],
    [plank, { sec: '45' }],
    [timedSwing, { Weight: '8', Reps: '9' }],
  ]
  const pendingDrillIds = [bench, ...rounds.map(([drillId]) => drillId)]
  const times = { startedAt: at(5), registeredAt: minutesAgo(1).registeredAt }
  // The note keeps the training home from clearing the day away as empty.
  const pastDay = dayPayload(5, { ...times, entryMode: 'historical', pendingDrillIds, note: 'From my notebook' })
  const { page, account } = await openAsLifter({
    device: smallPhone,
    prepare: (lifter) => callBackend(lifter, 'POST', '/add_day', pastDay),
  })
  await pushRoute(page, `/training/day/d5/drill/${bench}/log`)
  await fillIn(row(page, 0), { Weight: '2001', Reps: '5' })
  await button(page, 'Save').click()
  await row(page, 0).getByRole('alert').waitFor()
  await page.reload()
  await field(row(page, 0), 'Weight 2001').waitFor()
  await fillIn(row(page, 0), { Weight: '90' })
  await save(page)
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  for (const [drillId, values] of rounds) {
    await pushRoute(page, `/training/day/d5/drill/${drillId}/log`)
    await fillIn(row(page, 0), values)
    await save(page)
  }

  const setsByDrill = async () =>
    (await setsOnBackend(account, 'd5')).toSorted(
      (a, b) => pendingDrillIds.indexOf(a.drillId) - pendingDrillIds.indexOf(b.drillId),
    )
  await expect.poll(setsByDrill).toMatchObject([
    { unitId: 1, load: kg(90), repetitions: 5, rir: null },
    { unitId: 4, load: null, repetitions: 7 },
    { unitId: 2, meter: 400, minute: 2 },
    { unitId: 3, load: kg(16), meter: 30 },
    { unitId: 5, second: 45 },
    { unitId: 6, load: kg(8), repetitions: 9 },
  ])

  await page.goto('/training/day/d5')
  await button(page, 'Done').click()
  await button(page, 'Summary').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
})

test("one Save corrects, deletes and adds sets, a comment alone keeps its set's bar, and a set from another phone blocks it", async () => {
  const sourceExerciseInstanceId = freeExerciseInstanceId('d9', bench)
  const { page, account } = await openWorkout({
    device: { ...smallPhone, hasApp: true },
    drillIds: [bench],
    lifted: { [bench]: 80 },
  })
  await openExercise(page, bench)
  await button(page, 'More work sets').click()
  await button(page, 'Start exercise without warm-up').click()
  for (const repetitions of [7, 6, 5]) {
    await logSet(page, { weight: '80 kg', repetitions, rir: 2 })
    if (repetitions > 5) await button(page, 'Continue to next set').click()
  }
  await expect.poll(() => setsOnBackend(account)).toHaveLength(3)
  const [first] = await setsOnBackend(account)
  expect(first?.equipmentLoadSetupSnapshot).toMatchObject({ equipmentKey: 'barbell' })

  const scrollToEditor = () => button(page, 'Add note').evaluate((note) => note.scrollIntoView({ block: 'center' }))
  await button(page, 'Edit sets').click()
  await scrollToEditor()
  await row(page, 0).getByRole('button', { name: 'Note about the set' }).click()
  await row(page, 0).getByRole('textbox').fill('Paused for 2 seconds')
  await fillIn(row(page, 2), { Weight: '75' })
  await row(page, 1).getByRole('button', { name: 'Delete set' }).click()
  await button(page, 'Add set').click()
  await fillIn(row(page, 2), { Reps: '4' })
  await row(page, 2).getByRole('combobox').selectOption('0')
  expect(await button(page, 'Finish exercise').isDisabled()).toBe(true)
  await button(page, 'Save').click()
  await button(page, 'Edit sets').waitFor()
  expect(await button(page, 'Finish exercise').isDisabled()).toBe(false)

  await expect
    .poll(() => setsOnBackend(account))
    .toMatchObject([
      { note: 'Paused for 2 seconds', load: kg(80), equipmentLoadSetupSnapshot: first?.equipmentLoadSetupSnapshot },
      { load: kg(75), repetitions: 5, rir: 2 },
      { load: kg(75), repetitions: 4, rir: 0 },
    ])

  await button(page, 'Edit sets').click()
  await page.addStyleTag({ content: 'html { font-size: 130% }' })
  await scrollToEditor()
  await button(page, 'Add note').focus()
  for (let fieldsAhead = 15; fieldsAhead > 0; fieldsAhead--) {
    await page.keyboard.press('Tab')
    expect(await isUncovered(page.locator(':focus'))).toBe(true)
  }
  await fillIn(row(page, 0), { Reps: '6' })
  const fromElsewhere = { drillId: bench, sourceExerciseInstanceId, registeredAt: minutesAgo(0).registeredAt }
  await callBackend(account, 'POST', '/add_exercise', setPayload(9, 4, fromElsewhere))
  await goOffline(page)
  await goOnline(page)
  await page.getByText('The sets have changed.').waitFor()
  expect(await button(page, 'Save').isDisabled()).toBe(true)
  await button(page, 'Undo changes').click()
  await field(row(page, 3), 'Weight 100').waitFor()
  await field(row(page, 0), 'Reps 7').waitFor()
})
