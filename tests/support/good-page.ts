import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { scrollsSideways, seriousViolations } from './accessibility'

/** The page keeps nobody out, in either theme, and holds nothing that is wider than the phone. */
export async function expectGoodPage(page: Page): Promise<void> {
  expect([await seriousViolations(page), await scrollsSideways(page)]).toEqual([[], false])
}
