// Takes the README's pictures from the built app, as the lifter of `npm run seed`.
import { mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { button, signInPhone } from '../bench/app/phone'
import { withServedApp } from '../bench/app/served-app'
import { summaryPath } from '../bench/app/steps'
import { launchChromium } from '../tests/support/chromium'
import { pushRoute } from '../tests/support/push-route'

const folder = 'docs'

/** A page draws its lower part and its pictures some frames after its first, so it is taken when it stands still. */
async function save(page: Page, name: string): Promise<void> {
  let [earlier, picture]: Buffer[] = []
  do {
    await page.waitForTimeout(700)
    earlier = picture
    picture = await page.screenshot()
  } while (!earlier?.equals(picture))
  await sharp(picture).resize(585).webp({ quality: 80 }).toFile(`${folder}/${name}.webp`)
  console.log(`${folder}/${name}.webp`)
}

async function takePictures(page: Page): Promise<void> {
  await save(page, 'home')

  await pushRoute(page, summaryPath('halfYear'))
  await page.getByRole('article').first().waitFor()
  await save(page, 'summary')

  await pushRoute(page, '/training')
  await button(page, 'Start new workout').click()
  await page.getByRole('dialog').getByRole('button', { name: 'My gym' }).click()
  await page.getByRole('dialog').getByRole('button', { name: "Today's workout" }).click()
  await button(page, 'Start workout').click()
  await page.waitForURL('**/training/day/*')
  await button(page, 'Got it').click()
  await save(page, 'day')

  await page
    .getByRole('button', { name: / (Barbell|Dumbbell|Cable|Machine)/ })
    .first()
    .click()
  await button(page, 'Start exercise without warm-up').click()
  await button(page, /^Choose \d/).waitFor()
  await save(page, 'deck')
}

mkdirSync(folder, { recursive: true })
await withServedApp(['halfYear'], async (url) => {
  const browser = await launchChromium()
  try {
    const page = await signInPhone(browser, url, 'halfYear', { deviceScaleFactor: 2 })
    await takePictures(page)
  } finally {
    await browser.close()
  }
})
