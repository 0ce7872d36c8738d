/*
 * Checks the load settings from two sides: the one-line summaries that `buildLoadSections` makes
 * from plain data, and the mounted editor with a long dumbbell rack. The summary cases run through
 * `summariesOf`, which turns each section into a short string. The editor test works on real DOM
 * buttons and records what the component asks of its host.
 */
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { loadValuesIn } from '@/domain/equipment/catalog-defaults'
import { buildTestLoadSettings, buildTestStack, inKg } from '@/domain/equipment/equipment.fixture'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import EquipmentLoadSettingsEditor from './equipment-load-settings-editor.vue'
import { buildLoadSections } from './sections/load-summaries'

beforeEach(() => {
  useCatalogStore().equipmentCatalog = testEquipmentCatalog
})

/**
 * Adds "(open)" to a section that is not filled, so one string covers key, summary and state.
 */
function summariesOf(equipmentKeys: string[], changes: Partial<EquipmentLoadSettings>) {
  const settings = buildTestLoadSettings('kg', changes)
  const sections = buildLoadSections({
    settings,
    catalog: testEquipmentCatalog,
    equipmentKeys,
    preferredUnit: 'kg',
    bodyVariant: null,
  })
  return sections.map(({ key, summary, isFilled }) => `${key}: ${summary}${isFilled ? '' : ' (open)'}`)
}

/**
 * Gives one plate of 5 kg, two of 10 kg and four of 20 kg. The single 5 kg plate makes no pair, so
 * the expected range starts at 10 kg with 2 weights.
 */
const counted: Partial<EquipmentLoadSettings> = {
  plateLoadingModeByUnit: { kg: 'limited', lb: 'unlimited' },
  plateInventory: [1, 2, 4].map((quantity) => ({ weight: inKg(quantity * 5), quantity })),
}

test.each([
  ['a bar and its plates', ['barbell', 'unknown'], {}, ['bars: 20 kg', 'plates: 1.25–25 kg · 7 weights']],
  ['no bar, and only whole pairs', ['barbell'], { ...counted, setups: [] }, ['plates: 10–20 kg · 2 weights']],
  ['a range', ['cable'], { setups: [buildTestStack()] }, ['cables: 5–100 kg · 5 kg steps']],
  [
    'an open range',
    ['cable'],
    { setups: [buildTestStack({ maximum: undefined })] },
    ['cables: 5 kg–No limit · 5 kg steps'],
  ],
  ['an empty rack', ['dumbbell'], { setups: [] }, ['dumbbells: 0 weights (open)']],
])('%s', (_, keys, changes, expected) => {
  expect(summariesOf(keys, changes)).toEqual(expected)
})

test('the full layout folds a long rack, and asks its host to confirm and to close a section', async () => {
  // Fourteen weights, 1 to 14 kg: nine are listed at first and five stay behind the button.
  const values = loadValuesIn(
    'kg',
    Array.from({ length: 14 }, (_, index) => index + 1),
  )
  const rack = {
    id: 'rack',
    revision: 1,
    equipmentKey: 'dumbbell',
    label: null,
    kind: 'selectable_values',
    values,
  } as const
  const heard: unknown[] = []
  const host = document.createElement('div')
  const app = createApp(() =>
    h(EquipmentLoadSettingsEditor, {
      modelValue: buildTestLoadSettings('kg', { setups: [rack] }),
      equipmentCatalog: testEquipmentCatalog,
      selectedEquipmentKeys: ['dumbbell'],
      preferredWeightUnit: 'kg',
      activeSection: 'dumbbells',
      'onUpdate:activeSection': (section) => heard.push(section),
    }),
  )
  app.mount(host)
  // Registered before the first expectation, so the app is unmounted even when one fails.
  onTestFinished(() => app.unmount())
  const tap = (text: string) =>
    [...host.querySelectorAll('button')].find((button) => button.textContent?.includes(text))?.click()

  expect(host.querySelectorAll('li')).toHaveLength(9)
  tap('Show 5 more')
  // Vue updates the DOM on the next tick; without the wait the list would still have 9 items.
  await nextTick()
  expect(host.querySelectorAll('li')).toHaveLength(14)
  tap('Dumbbells')
  // The host never changes `activeSection` itself; tapping the open section's heading only asks
  // for null, which means no open section.
  expect(heard).toEqual([null])
})
