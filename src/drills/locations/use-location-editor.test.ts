/*
 * Runs the location editor against a filled catalogue and lifter log, and checks what reaches the
 * saved profile. Each test changes the working copy by replacing its value, or through the
 * equipment cards, and then saves. The result is read from `current`, which comes from the log, or
 * from the copy after the editor has refilled it. Between a change and its check the tests wait a
 * tick where the editor's watcher has to run first.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { createApp, effectScope, nextTick, ref } from 'vue'
import { withSetup } from '@/domain/equipment/edits/setup-replacement'
import { inKg } from '@/domain/equipment/equipment.fixture'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import { templateExerciseFixture, templateFixture } from '@/domain/plans/plans.fixture'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { trainingShellKey } from '@/shell/training-shell'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { newSetupFields } from '../load-settings/dialogs/load-edits'
import { ids, installCatalogue, installLifter } from '../selector/selector.fixture'
import { useEquipmentSelection } from './equipment/use-equipment-selection'
import { type LocationEditor, useLocationEditor } from './use-location-editor'

/**
 * Gives an editor that can save straight away: the catalogue and the lifter are in place before
 * the editor is made, and its copy is already filled from `home`.
 */
function editHome() {
  installCatalogue()
  installLifter()
  // The save checks take the credential from the shell and refuse a save when it is an empty
  // string, so a filled one is provided here.
  const app = createApp({}).provide(trainingShellKey as symbol, { credential: ref('local-user~lifter') })
  const scope = effectScope()
  // The editor's computed values and its watcher belong to this scope. Without the stop, a watcher
  // would live on into the next test.
  onTestFinished(() => scope.stop())
  // With `isOpen` true the watcher refills the copy when the log changes, and with `isReadOnly`
  // false `saveEquipment` gets past its first check.
  const setUp = () => useLocationEditor({ isOpen: ref(true), isReadOnly: () => false })
  const editor = scope.run(() => app.runWithContext(setUp))
  if (!editor) throw new Error('The editor was not set up')
  // The editor's watcher doesn't run at once, so the copy is still empty here. Until it is filled
  // it belongs to no location, and `saveEquipment` would only show an error.
  editor.showLocation('home')
  return editor
}

afterEach(() => vi.restoreAllMocks())

test('equipment whose loads were set here counts as checked, and what was only added does not', async () => {
  const { current, workingEquipment, saveEquipment } = editHome()
  const { selectedEquipmentKeys } = workingEquipment.value
  workingEquipment.value = { ...workingEquipment.value, selectedEquipmentKeys: [...selectedEquipmentKeys, 'cable'] }
  // The first save names no keys, so `cable` is stored without being marked. The second passes
  // `dumbbell`, which is then the only key in `reviewedEquipmentKeys`.
  await saveEquipment()
  await saveEquipment(['dumbbell'])
  expect(current.value?.selectedEquipmentKeys).toContain('cable')
  expect(current.value?.reviewedEquipmentKeys).toEqual(['dumbbell'])
})

test('a change that the phone cannot store says so, and the cards show the equipment as it was', async () => {
  const { workingEquipment, saveEquipment } = editHome()
  const before = workingEquipment.value
  const selectedEquipmentKeys = before.selectedEquipmentKeys.filter((key) => key !== 'dumbbell')
  // Guards the test itself: if the fixture had no dumbbell, the filter would remove nothing and
  // the last check would pass without any undoing.
  expect(selectedEquipmentKeys).not.toEqual(before.selectedEquipmentKeys)

  refuseWrites()
  workingEquipment.value = { ...before, selectedEquipmentKeys }
  await saveEquipment()

  expect(useNotificationStore().notifications.map(({ message }) => message)).toContain(
    'Could not save equipment selection.',
  )
  // The old list comes back through the editor's watcher on the current location, which may run
  // after `saveEquipment` has resolved, so the check is repeated until it holds.
  await vi.waitFor(() => expect(workingEquipment.value.selectedEquipmentKeys).toEqual(before.selectedEquipmentKeys))
})

test('equipment that is taken away and added again has its own weights, not the usual ones', async () => {
  const editor = editHome()
  const { toggleCard } = useEquipmentSelection(editor)
  const { setup: rack } = withSetup(editor.loadSettings.value, {
    ...newSetupFields(editor.loadSettings.value, 'dumbbell'),
    kind: 'selectable_values',
    values: [inKg(7), inKg(11)],
  })
  editor.loadSettings.value = { ...editor.loadSettings.value, setups: [rack] }
  await editor.saveEquipment()

  // The same card is toggled twice. The first pass takes the dumbbell away and expects no setups,
  // the second adds it again and expects the rack of 7 and 11 kg.
  for (const setups of [[], [rack]]) {
    toggleCard({ equipmentKeys: ['dumbbell'] })
    await nextTick()
    const saved = editor.current.value?.equipmentLoadSettings
    expect(listEquipmentSetups(saved, 'dumbbell')).toEqual(setups)
  }
})

test.each<[string, (editor: LocationEditor) => () => unknown, string[]]>([
  [
    'a weight is typed',
    ({ loadSettings, saveEquipment }) => {
      // Edits the loads and leaves the selected keys alone, so the later save has no change of its
      // own to the equipment list.
      loadSettings.value = { ...loadSettings.value, minimumPlateWeight: inKg(0.5) }
      return saveEquipment
    },
    ['barbell', 'weight_plate', 'dumbbell', 'cable', 'bench'],
  ],
  [
    'a removal waits for an answer',
    (editor) => {
      const { toggleCard, pendingRemoval, confirmRemoval } = useEquipmentSelection(editor)
      toggleCard({ equipmentKeys: ['dumbbell'] })
      // The removal stops for an answer only because a template uses the dumbbell at this
      // location, so this also shows that the template was in place.
      expect(pendingRemoval.value?.impacts).toMatchObject([{ name: 'Push' }])
      return confirmRemoval
    },
    ['barbell', 'weight_plate', 'cable', 'bench'],
  ],
])('a machine that another phone adds while %s stays', async (_, begin, expected) => {
  // Each case begins something, the other phone's change comes in between, and the function that
  // `begin` returned finishes it. `cable` has to be in both results, while `dumbbell` is gone only
  // where its removal was confirmed.
  const editor = editHome()
  const exercises = [templateExerciseFixture({ drillId: ids.dumbbellBench })]
  const template = templateFixture({ exercises, equipmentProfileIds: ['home'] })
  useSessionTemplatesStore().applyClientSync({ templates: [template] })
  const finish = begin(editor)
  const selectedEquipmentKeys = [...(editor.current.value?.selectedEquipmentKeys ?? []), 'cable']
  // Writes to the log directly, past the working copy, as a synchronisation would.
  updateEquipmentProfile(useTrainingLogStore().sharedState(), 'home', { selectedEquipmentKeys })
  // Lets the watcher see the added machine before the save. A copy with edits is not refilled, so
  // there `cable` survives only because the save sends nothing but what was edited.
  await nextTick()
  finish()
  await nextTick()
  expect(editor.current.value?.selectedEquipmentKeys.toSorted()).toEqual(expected.toSorted())
})
