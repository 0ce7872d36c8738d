// Takes the pictures of the README and of the landing from the built app, as the lifter of `npm run seed`.
import { mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { button, signInPhone } from '../bench/app/phone'
import { withServedApp } from '../bench/app/served-app'
import { logSet, summaryPath } from '../bench/app/steps'
import { launchChromium } from '../tests/support/chromium'
import { pushRoute } from '../tests/support/push-route'

const readmeFolder = 'docs'
const landingFolder = 'public/welcome/screenshots'

const phone = { width: 390, height: 844 }
/** Taken at twice the density, this gives the 718 × 1488 pixels that the landing reserves. */
const landingFrame = { width: 359, height: 744 }

/**
 * A page draws its lower part and its pictures some frames after its first, so it is taken when it stands still; one
 * that counts down a rest never does.
 */
async function takeWhenStill(page: Page): Promise<Buffer> {
  let [earlier, picture]: Buffer[] = []
  for (let taken = 0; taken < 10 && !(picture && earlier?.equals(picture)); taken++) {
    await page.waitForTimeout(700)
    earlier = picture
    picture = await page.screenshot()
  }
  return picture ?? page.screenshot()
}

async function saveForReadme(page: Page, name: string): Promise<void> {
  const file = `${readmeFolder}/${name}.webp`
  await sharp(await takeWhenStill(page))
    .resize(585)
    .webp({ quality: 80 })
    .toFile(file)
  console.log(file)
}

async function saveForLanding(page: Page, name: string): Promise<void> {
  const file = `${landingFolder}/${name}.png`
  await page.setViewportSize(landingFrame)
  await sharp(await takeWhenStill(page))
    .png({ palette: true, effort: 10 })
    .toFile(file)
  await page.setViewportSize(phone)
  console.log(file)
}

async function takePictures(page: Page): Promise<void> {
  await saveForReadme(page, 'home')
  await saveForLanding(page, 'home')

  await pushRoute(page, summaryPath('halfYear'))
  await page.getByRole('article').first().waitFor()
  await saveForReadme(page, 'summary')

  await pushRoute(page, '/training/muscle-load')
  await saveForLanding(page, 'muscle-score')
  await pushRoute(page, '/training/stats')
  await saveForReadme(page, 'progress')
  await saveForLanding(page, 'progress')

  await pushRoute(page, '/training')
  await button(page, 'Start new workout').click()
  await page.getByRole('dialog').getByRole('button', { name: 'My gym' }).click()
  await page.getByRole('dialog').getByRole('button', { name: "Today's workout" }).click()
  await button(page, 'Start workout').click()
  await page.waitForURL('**/training/day/*')
  await button(page, 'Got it').click()
  await saveForReadme(page, 'day')

  await page
    .getByRole('button', { name: / (Barbell|Dumbbell|Cable|Machine)/ })
    .first()
    .click()
  await button(page, 'Start exercise without warm-up').waitFor()
  await saveForLanding(page, 'exercise')
  await button(page, 'Start exercise without warm-up').click()
  await button(page, /^Choose \d/).waitFor()
  await saveForReadme(page, 'deck')
  await saveForLanding(page, 'weight')

  await logSet(page, 1, () => {})
  await button(page, 'Continue to next set').click()
  await button(page, /^Choose \d/).click()
  await button(page, 'Equipment ready').click()
  await saveForLanding(page, 'rest')
}

for (const folder of [readmeFolder, landingFolder]) mkdirSync(folder, { recursive: true })
await withServedApp(['halfYear'], async (url) => {
  // Only on a screen as dense as the pictures does the browser place letters between pixels. Else words run together.
  const browser = await launchChromium(['--force-device-scale-factor=2'])
  try {
    const page = await signInPhone(browser, url, 'halfYear', { deviceScaleFactor: 2 })
    await takePictures(page)
  } finally {
    await browser.close()
  }
})
