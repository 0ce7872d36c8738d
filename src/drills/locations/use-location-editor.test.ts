import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { createApp, effectScope, ref } from 'vue'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { trainingShellKey } from '@/shell/training-shell'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { installCatalogue, installLifter } from '../selector/selector.fixture'
import { useLocationEditor } from './use-location-editor'

function editHome() {
  installCatalogue()
  installLifter()
  const app = createApp({}).provide(trainingShellKey as symbol, { credential: ref('local-user~lifter') })
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const setUp = () => useLocationEditor({ isOpen: ref(true), isReadOnly: () => false })
  const editor = scope.run(() => app.runWithContext(setUp))
  if (!editor) throw new Error('The editor was not set up')
  editor.showLocation('home')
  return editor
}

afterEach(() => vi.restoreAllMocks())

test('equipment whose loads were set here counts as checked, and what was only added does not', async () => {
  const { current, workingEquipment, saveEquipment } = editHome()
  const { selectedEquipmentKeys } = workingEquipment.value
  workingEquipment.value = { ...workingEquipment.value, selectedEquipmentKeys: [...selectedEquipmentKeys, 'cable'] }
  await saveEquipment()
  await saveEquipment(['dumbbell'])
  expect(current.value?.selectedEquipmentKeys).toContain('cable')
  expect(current.value?.reviewedEquipmentKeys).toEqual(['dumbbell'])
})

test('a change that the phone cannot store says so, and the cards show the equipment as it was', async () => {
  const { workingEquipment, saveEquipment } = editHome()
  const before = workingEquipment.value
  const selectedEquipmentKeys = before.selectedEquipmentKeys.filter((key) => key !== 'dumbbell')
  expect(selectedEquipmentKeys).not.toEqual(before.selectedEquipmentKeys)

  refuseWrites()
  workingEquipment.value = { ...before, selectedEquipmentKeys }
  await saveEquipment()

  expect(useNotificationStore().notifications.map(({ message }) => message)).toContain(
    'Could not save equipment selection.',
  )
  await vi.waitFor(() => expect(workingEquipment.value.selectedEquipmentKeys).toEqual(before.selectedEquipmentKeys))
})
