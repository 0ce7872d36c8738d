// The work behind single presses on the live deck, in Chromium with the reference history, throttled fourfold.
import { launchChromium } from '../tests/support/chromium'
import { deckFigures } from './app/deck-presses'
import { openPhone, throttle } from './app/phone'
import { withServedApp } from './app/served-app'
import type { Figure } from './figures'

export function measure(): Promise<Figure[]> {
  return withServedApp(['reference'], async (url) => {
    const browser = await launchChromium()
    try {
      const page = await openPhone(browser, url, 'reference')
      await throttle(page, 4)
      return await deckFigures(page)
    } finally {
      await browser.close()
    }
  })
}
