import type { Locator, Page } from 'playwright-core'
import { expect } from 'vitest'
import { ghostTapGuardEnded } from './workout'

/** A row of the set editor. */
export const row = (page: Page, index: number) => page.locator('[data-touch-set-row]').nth(index)
/** "Weight 80" is the weight while it holds that. */
export const field = (inRow: Locator, label: string) => inRow.getByRole('button', { name: new RegExp(`^${label}`) })

/** Whether a tap on its lower edge reaches the control. */
export const isUncovered = (control: Locator) =>
  control.evaluate((element) => {
    const { left, width, bottom } = element.getBoundingClientRect()
    return element.contains(document.elementFromPoint(left + width / 2, bottom - 2))
  })

/** Leaves the keypad open. The first digit replaces what the field holds. */
export async function typeInto(inRow: Locator, label: string, digits: string): Promise<void> {
  await field(inRow, label).click()
  const pad = inRow.page().locator('[data-touch-keyboard]')
  await expect.poll(() => isUncovered(field(inRow, label))).toBe(true)
  for (const name of digits) await pad.getByRole('button', { name, exact: true }).click()
}

export async function fillIn(inRow: Locator, values: Record<string, string>): Promise<void> {
  for (const [label, digits] of Object.entries(values)) {
    await typeInto(inRow, label, digits)
    await inRow.page().locator('[data-touch-keyboard]').getByRole('button', { name: 'Use on this field' }).click()
    await ghostTapGuardEnded(inRow.page())
  }
}
