import { expect, test } from 'vitest'
import { bench, dayPayload, setPayload } from '../backend/training.fixture'
import { type Account, callBackend } from '../support/accounts'
import { button, openAsLifter } from '../support/lifter'
import { pushRoute } from '../support/push-route'
import { minutesAgo, workoutId, workoutPath } from '../support/workout'

const beginWorkout = (account: Account) =>
  callBackend(account, 'POST', '/add_day', dayPayload(9, { ...minutesAgo(5), pendingDrillIds: [bench] }))

test.each([
  ['leave it', workoutPath, 'Continue later', beginWorkout],
  ['start another', '/training/new', /^My gym/, undefined],
])('a finger about to %s does not end the workout in which another phone trains', async (_, path, awaited, prepare) => {
  const { page, account } = await openAsLifter({ prepare })
  await pushRoute(page, path)
  await button(page, awaited).waitFor()
  if (!prepare) await beginWorkout(account)
  await callBackend(account, 'POST', '/add_exercise', setPayload(9, 1, minutesAgo(4)))
  await page.evaluate(() => {
    new MutationObserver((_, observer) => {
      const end = [...document.querySelectorAll('button')].find((control) =>
        control.textContent.includes('End workout'),
      )
      if (!end) return
      observer.disconnect()
      const { x, y, width, height } = end.getBoundingClientRect()
      const touched = document.elementFromPoint(x + width / 2, y + height / 2)
      if (touched instanceof HTMLElement) touched.click()
    }).observe(document.body, { subtree: true, childList: true, characterData: true })
    dispatchEvent(new Event('focus'))
  })
  // Had that press counted, it would be gone.
  await button(page, 'End workout').click()
  await expect
    .poll(async () => (await callBackend<{ day: object }>(account, 'GET', `/fetch_day?dayId=${workoutId}`)).day)
    .toMatchObject({ closedReason: 'manual' })
})
