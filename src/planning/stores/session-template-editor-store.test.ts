/*
 * Runs the editor store through its public methods and checks the draft those leave behind. A
 * restart is played by giving Pinia a new instance while local storage stays, so whatever the new
 * store holds was read back from the cache. Other cases follow the exact loads, the wizard's
 * sections and the selector through selections, additions, removals and replacements.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { buildSessionTemplateRecord } from '../records/template-records'
import { useSessionTemplateEditorStore } from './session-template-editor-store'

/**
 * Carries exact loads of 80 and 75, so that a case can tell whether they were kept or cleared.
 */
const loaded = (drillId: number) =>
  templateExerciseFixture({ drillId, repMin: 5, suggestedWeight: 80, suggestedWeightMin: 75 })
const pick = (id: number) => ({ drill: buildTestDrill({ id }), drillLabel: `Drill ${id}` })

/**
 * Fills the wizard in the order selection, choices, draft. The three location ids come down to the
 * single `gym`; counted as several, they would clear the exact loads that later cases look for.
 */
function openWizard() {
  const store = useSessionTemplateEditorStore()
  store.setCreateWizardSelection({
    selectedKind: 'push',
    selectedMinutes: 45,
    equipmentProfileIds: [' gym ', 'gym', ''],
  })
  store.setCreateWizardSuggestedChoices([
    { exercise: loaded(1), options: [loaded(1)], muscleGroupIds: [], movementPatterns: [] },
  ])
  // The indexes are given out of order and are stored as 0, 2, 5, one for each of the three
  // exercises.
  store.setSuggestedTemplateDraft({
    draftKey: 'create:wizard',
    draftName: 'Push',
    exercises: [1, 2, 3].map(loaded),
    suggestedKind: 'push',
    includedSuggestedChoiceIndexes: [5, 0, 2],
    optionalExerciseIds: [],
    suggestionInputSignature: 'inputs',
  })
  return store
}

/** The draft is written once the tap that changed it has been dealt with. */
async function restart() {
  // Lets the pending write run before the store is replaced; without this wait the new store would
  // read the cache too early.
  await Promise.resolve()
  setActivePinia(createPinia())
  return useSessionTemplateEditorStore()
}

test('the wizard’s draft survives a restart, and is written once for each tap, without its local keys', async () => {
  const write = vi.spyOn(Storage.prototype, 'setItem')
  const { createWizard } = openWizard()
  const restored = await restart()
  // `openWizard` makes three changes in one go, and they share one write.
  expect(write).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(loadLocalCacheJson('session-template-wizard'))).not.toContain('_key')
  expect(restored).toMatchObject({ draftName: 'Push', draftExercises: [1, 2, 3].map(loaded), createWizard })
  // A draft opened under an edit key by `ensureDraft` alone has no `editedVersion`, and the next
  // start finds no active draft.
  restored.ensureDraft('edit:t1', 'Legs', [])
  expect((await restart()).activeDraftKey).toBeNull()
})

test('changes to a saved workout survive a restart, but give way to those of another phone', async () => {
  const monday = buildSessionTemplateRecord('t1', 'Monday', [loaded(1)], ['gym'], null, '2026-01-05T10:00:00.000Z')
  const openChanged = async () => {
    const store = useSessionTemplateEditorStore()
    store.startEditing('edit:t1', monday, ['gym'])
    store.setDraftName('Tuesday')
    return restart()
  }
  // Opening a workout without changing it leaves nothing to restore.
  useSessionTemplateEditorStore().startEditing('edit:t1', monday, ['gym'])
  expect((await restart()).activeDraftKey).toBeNull()

  const restored = await openChanged()
  // A newer `updatedAt` with the same content does not cost the lifter their changes.
  restored.dropOutdatedChanges({ ...monday, updatedAt: '2026-01-06T10:00:00.000Z' })
  expect(restored).toMatchObject({ draftName: 'Tuesday', draftExercises: [loaded(1)], isInlineEditing: true })
  restored.openSelectorForAdd()
  restored.applySelectedDrills([pick(2)])
  restored.dropOutdatedChanges({ ...monday, name: 'Friday' })
  expect((await restart()).activeDraftKey).toBeNull()

  const continued = await openChanged()
  // After the restart `editedWorkout` is null, and this call fills it with Monday. The later
  // record named Friday does not take its place.
  continued.dropOutdatedChanges(monday)
  continued.setDraftName('Wednesday')
  continued.dropOutdatedChanges({ ...monday, name: 'Friday' })
  expect(continued).toMatchObject({ draftName: 'Wednesday', editedWorkout: { name: 'Monday' } })
})

test('a damaged stored draft opens with what can be read', async () => {
  const createWizard = { selectedKind: 'legs', selectedMinutes: 40, suggestedExerciseChoices: [{}] }
  saveLocalCacheJson('session-template-wizard', {
    activeDraftKey: 'create:wizard',
    draftExercises: [null],
    createWizard,
  })
  // The readable kind stays, while the null exercise and the empty choice are left out and the 40
  // minutes become null.
  expect(await restart()).toMatchObject({
    draftExercises: [],
    createWizard: { selectedKind: 'legs', selectedMinutes: null, suggestedExerciseChoices: [] },
  })
})

// The same location again changes nothing, other minutes cost only the signature, and a second
// location costs the signature and the loads.
test.each([
  [{ equipmentProfileIds: ['gym'] }, 'inputs', true],
  [{ selectedMinutes: 50 }, null, true],
  [{ equipmentProfileIds: ['gym', 'home'] }, null, false],
])('the selection %j leaves the signature %s, and exact loads: %s', (patch, signature, hasLoads) => {
  const store = openWizard()
  store.setCreateWizardSelection(patch)
  expect(store.createWizard.suggestionInputSignature).toBe(signature)
  // Matches a load only where a digit follows, as in `"suggestedWeight":80`; a cleared load reads
  // null. The text covers the draft's exercises and the wizard's choices together.
  expect(/Weight\w*":\d/.test(JSON.stringify([store.draftExercises, store.createWizard]))).toBe(hasLoads)
})

test('adding and removing keep the sections in step with the exercises', () => {
  const store = openWizard()
  store.openSelectorForAdd()
  // An empty pick leaves the selector open, so the next call can still add.
  store.applySelectedDrills([])
  store.applySelectedDrills([1, 8, 9, 8].map(pick))
  // The exercises are now 1, 2, 3, 8, 9. Position 3 takes out drill 8, then position 1 takes out
  // drill 2 and with it the second included index, which turns 0, 2, 5 into 0, 5.
  store.removeExercise(3)
  store.removeExercise(1)
  expect(store.draftExercises.map(({ drillId }) => drillId)).toEqual([1, 3, 9])
  expect(store.createWizard).toMatchObject({ includedSuggestedChoiceIndexes: [0, 5], optionalExerciseIds: [9] })
  expect(store.selectorIntent).toBeNull()
})

// Picking the same drill again keeps its loads and its belt, another drill loses both, and
// `repMin` stays 5 either way.
test.each([
  [1, { suggestedWeight: 80, suggestedWeightMin: 75, optionalLoadEquipmentKey: 'dip_belt' }],
  [9, { suggestedWeight: null, suggestedWeightMin: null, optionalLoadEquipmentKey: null }],
])('replacing drill 1 by drill %i leaves the loads %j', (drillId, loads) => {
  const store = openWizard()
  store.updateExercise(0, { optionalLoadEquipmentKey: 'dip_belt' })
  store.openSelectorForReplace(0)
  store.applySelectedDrill(buildTestDrill({ id: drillId }), 'Press')
  expect(store.draftExercises[0]).toMatchObject({ drillId, drillLabel: 'Press', repMin: 5, ...loads })
})
