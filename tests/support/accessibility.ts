import axe from 'axe-core'
import type { Page } from 'playwright-core'

/** What axe-core finds serious or critical on the page, as readable lines. */
export async function seriousViolations(page: Page): Promise<string[]> {
  await page.evaluate(axe.source)
  const { violations } = await page.evaluate<axe.AxeResults>('axe.run({ resultTypes: ["violations"] })')
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map((node) => `${id}: ${node.html.slice(0, 160)}`))
}

/** Whether the document, or anything in it that scrolls up and down, holds something wider than itself. */
export function scrollsSideways(page: Page): Promise<boolean> {
  return page.evaluate(() => {
    // A strip of tabs or chips is meant to scroll sideways, and says so with its class.
    const scrollers = [...document.querySelectorAll('body :not(.overflow-x-auto, [inert], [inert] *)')].filter(
      (element) => /auto|scroll/.test(getComputedStyle(element).overflowY),
    )
    return [document.documentElement, ...scrollers].some(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth)
  })
}
