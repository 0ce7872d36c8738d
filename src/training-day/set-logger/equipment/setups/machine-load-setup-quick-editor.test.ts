/*
 * Checks that a half-typed weight survives a re-render of the machine editor caused by outside
 * data.
 */
import { expect, test } from 'vitest'
import { h, nextTick, shallowRef } from 'vue'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestStack } from '@/domain/equipment/equipment.fixture'
import { buttonsNamed, mountInPage, tapButton } from '../../mounted.fixture'
import MachineLoadSetupQuickEditor from './machine-load-setup-quick-editor.vue'

test('a synchronisation leaves the weights that are being typed', async () => {
  const setup = shallowRef(buildTestStack())
  mountInPage(() =>
    h(MachineLoadSetupQuickEditor, {
      open: true,
      title: 'Machine setup',
      saveLabel: 'Save',
      equipmentLabel: 'Cable',
      equipmentKey: 'cable',
      equipmentCatalog: testEquipmentCatalog,
      initialSetup: setup.value,
      preferredWeightUnit: 'kg',
    }),
  )
  await tapButton(/^Highest/)
  for (const digit of '140') await tapButton(digit)
  // The spread gives a new object with equal contents, so the render function passes a new
  // initialSetup prop. An editor that refilled its fields on every new prop would lose the typed
  // 140 here.
  setup.value = { ...setup.value }
  await nextTick()
  expect(buttonsNamed(/^Highest/)[0]?.textContent).toContain('140')
})
