/*
 * Checks how the program wizard changes its draft plan through the drill selector, and how the
 * draft outlives a restart. openWizard loads a plan with two exercises; a test then opens the
 * selector with an intent, applies drills and reads the exercises back. A refused choice must
 * leave both the plan and the open selector as they were.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { isReactive, reactive } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { programExerciseFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { useLanguageStore } from '@/services/language/language-store'
import { useProgramWizardStore } from './program-wizard-store'

function openWizard() {
  const store = useProgramWizardStore()
  const alternatives = [2, 3].map((drillId) => programExerciseFixture({ drillId }))
  const exercises = [
    programExerciseFixture({ sets: 4, alternatives, choiceOrder: [1, 2, 3] }),
    programExerciseFixture({ drillId: 5 }),
  ]
  const sessions = [programSessionFixture({ exercises })]
  store.syncDraft(
    reactive({ preview: { recommendedType: 'full_body' as const, calibrationRequired: false, summary: '', sessions } }),
  )
  return { store, exercises: () => store.preview?.sessions[0]?.exercises ?? [] }
}

test('a replacement takes over the slot and its choices, named in the drill language', () => {
  const { store, exercises } = openWizard()
  useLanguageStore().setDrillLanguage('no')
  store.openSelectorForReplace('A', 1, { returnStep: '5' })
  // Drill 2 was an alternative, so it trades places with drill 1: it leaves the alternatives and
  // the choice order, and 1 joins the alternatives. The suggested load goes with the old drill,
  // and calibration becomes required.
  store.applySelectedDrill(buildTestDrill({ id: 2, groupedDisplayNameNo: 'Skråbenk' }))
  expect(exercises()[0]).toMatchObject({
    drillLabel: 'Skråbenk',
    action: 'replace',
    slotLabel: 'Brystpress',
    sets: 4,
    suggestedLoad: null,
    alternatives: [{ drillId: 1 }, { drillId: 3 }],
    choiceOrder: [1, 3],
  })
  expect(store.preview?.sessions[0]?.estimatedMinutes).toBeGreaterThan(8)
  expect([store.preview?.calibrationRequired, store.selectorIntent, isReactive(store.preview)]).toEqual([
    true,
    null,
    false,
  ])
})

test.each([
  [true, [1, 5, 7]],
  [false, [5, 7]],
])('with preserveExisting %s the ticked drills give %j', (preserveExisting, drillIds) => {
  const { store, exercises } = openWizard()
  store.openSelectorForAdd('A', { preserveExisting })
  // The string becomes a number, and the repeated, negative and fractional ids go, which leaves 7
  // and 5. Drill 5 is in the workout already and isn't added twice; without preserveExisting the
  // unticked drill 1 is removed.
  store.setBatchSelectedDrillIds(['7', 5, 5, -1, 1.5])
  store.applySelectedDrills(store.batchSelectedDrillIds.map((id) => buildTestDrill({ id })))
  expect(exercises().map(({ drillId }) => drillId)).toEqual(drillIds)
  expect(store.batchSelectedDrillIds).toEqual([])
})

// The first two use id 7, which isn't in the workout, so their refusal can't come from a
// duplicate.
test.each([
  ['no strength drill', { id: 7, categoryId: 5 }],
  ['done without a load', { id: 7, unitId: 4 as const }],
  ['in the workout already', { id: 5 }],
])('a drill that is %s replaces nothing and leaves the selector open', (_, drill) => {
  const { store, exercises } = openWizard()
  store.openSelectorForReplace('A', 1)
  store.applySelectedDrill(buildTestDrill(drill))
  expect([exercises().map(({ drillId }) => drillId), store.selectorIntent?.mode]).toEqual([[1, 5], 'replace'])
  store.reset()
  expect([store.preview, store.selectorIntent]).toEqual([null, null])
})

test('a new program comes back as it was answered after a restart, until it is given up', async () => {
  const restart = async () => {
    // Gives the store a turn to write the draft before the new Pinia reads it.
    await Promise.resolve()
    setActivePinia(createPinia())
    return useProgramWizardStore()
  }
  openWizard().store.syncDraft({ daysPerWeek: 5, minutesPerSession: 30, typeTouched: true })
  const restored = await restart()
  expect(restored).toMatchObject({ daysPerWeek: 5, minutesPerSession: 30, typeTouched: true })
  expect(restored.preview?.sessions[0]?.exercises).toHaveLength(2)
  restored.reset()
  expect(await restart()).toMatchObject({ daysPerWeek: 3, preview: null })
  // Giving up has to delete the stored draft, not store the default answers in its place.
  expect(localStorage).toHaveLength(0)
})
