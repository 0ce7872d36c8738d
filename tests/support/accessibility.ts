import { mkdirSync } from 'node:fs'
import axe from 'axe-core'
import type { Page } from 'playwright-core'
import { inject } from 'vitest'
import { loadAxe } from './axe-script'

/** All that hold: best practices and experiments too, but not what axe has given up, nor the contrast of level AAA. */
const rules = axe
  .getRules()
  .filter(({ tags }) => !tags.some((tag) => ['deprecated', 'wcag2aaa'].includes(tag)))
  .map(({ ruleId }) => ruleId)
const colourRules = ['color-contrast', 'link-in-text-block']
/** A page of the gallery is no page of the app, but a list of its parts. */
const pageRules = ['landmark-one-main', 'page-has-heading-one', 'region']
const galleryRules = rules.filter((rule) => !pageRules.includes(rule))

async function violationsOf(page: Page, runOnly: readonly string[]): Promise<string[]> {
  const options: axe.RunOptions = { resultTypes: ['violations'], runOnly: [...runOnly] }
  // The pages of journeys are transparent, and what is transparent has no contrast to judge. Axe would write down each
  // element that it looks at, with all that it holds, where only the faulty ones are of interest.
  const look = `document.body.style.opacity = 1
    axe.configure({ noHtml: true })
    axe.run(${JSON.stringify(options)}).finally(() => document.body.style.removeProperty('opacity'))`
  const { violations } = await page.evaluate<axe.AxeResults>(look)
  const faults = violations.flatMap(({ id, nodes }) => nodes.map(({ target }) => ({ id, selector: target.join(' ') })))
  if (faults.length === 0) return []
  return page.evaluate(
    (found) =>
      found.map(
        ({ id, selector }) => `${id}: ${document.querySelector(selector)?.outerHTML.slice(0, 160) ?? selector}`,
      ),
    faults,
  )
}

const switchTheme = (page: Page) =>
  page.evaluate(() => {
    const { classList, dataset } = document.documentElement
    const theme = classList.contains('light') ? 'dark' : 'light'
    classList.remove('light', 'dark')
    classList.add(theme)
    dataset.theme = theme
  })

/** "/training/day/d9/drill/12/log" is the same kind of page for every day and exercise. */
const kindOf = (page: Page) => new URL(page.url()).pathname.replace(/[^/]*\d[^/]*/g, '*')

/** Whether nobody has looked at such a page yet, in all of this run's workers. */
function isNewKind(page: Page): boolean {
  try {
    mkdirSync(`${inject('checkedPages')}/${encodeURIComponent(kindOf(page))}`)
    return true
  } catch {
    return false
  }
}

/** What axe-core finds on the page by every rule and in both themes, as readable lines. */
export async function seriousViolations(page: Page): Promise<string[]> {
  isNewKind(page)
  await loadAxe(page)
  const isGallery = page.url().includes('/gallery.html')
  const found = await violationsOf(page, isGallery ? galleryRules : rules)
  await switchTheme(page)
  const foundInOtherTheme = await violationsOf(page, colourRules)
  await switchTheme(page)
  return [...found, ...foundInOtherTheme.map((line) => `in the other theme ${line}`)]
}

/** The same for the page that a journey ends on, unless such a one has been looked at before. */
export async function violationsOnNewKind(page: Page): Promise<string[]> {
  const isApp = page.url().startsWith(inject('appUrl')) && (await page.locator('#app[data-v-app]').count()) > 0
  if (!isApp || !isNewKind(page)) return []
  return (await seriousViolations(page)).map((line) => `${page.url()}: ${line}`)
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
