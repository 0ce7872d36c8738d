import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { programExerciseFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { GeneratedProgramSession } from '@/domain/plans/program-types'
import type { UnitId } from '@/domain/units/tracking-types'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { openFlowAt } from './flow.fixture'
import { useDrillPrimaryAction } from './use-drill-primary-action'

async function actionAt(query: string) {
  const app = await openFlowAt(`drill/2/info?${query}`)
  return { ...app, action: useDrillPrimaryAction({ ...app.services, drill: null }) }
}

const notices = () => useNotificationStore().notifications.map(({ message }) => message)

test.each([
  ['', 'Add to favorites'],
  ['dayId=d1', 'Select exercise'],
  ['dayId=d1&variantsPicker=1', 'Switch exercise'],
  ['free=1', 'Select exercise'],
  ['programWizard=1', 'Add to favorites'],
  ['templateEditor=1&contextDrillId=1', 'Switch exercise'],
])('"%s" offers "%s"', async (query, label) => {
  expect((await actionAt(query)).action.label.value).toBe(label)
})

test('a drill selected for a day is ticked in the selector, which keeps its state and shows the tick', async () => {
  const { action, route } = await actionAt('dayId=d1&drillFlow=1')
  const selectorUi = useDrillSelectorUiStore()
  selectorUi.setOpenGroup(10)
  await action.execute(3)
  expect(selectorUi).toMatchObject({ pendingSelectedDrillIds: [3], preserveNextSelectEntry: true })
  expect(selectorUi).toMatchObject({ openGroupId: 30, showsAllVariants: true })
  expect(route().fullPath).toBe('/training/drill/select?dayId=d1')
})

test.each([
  ['programWizard=1', 'bird', () => useProgramWizardStore().openSelectorForAdd('A')],
  ['templateEditor=1', 'bird', () => useSessionTemplateEditorStore().openSelectorForAdd()],
  ['templateEditor=1&exerciseFinderReturn=1', '', () => useSessionTemplateEditorStore().openSelectorForAdd()],
])(
  'a drill selected for the draft of "%s" is shown in the selector, searched for "%s"',
  async (query, text, askForDrills) => {
    const { action, route } = await actionAt(`${query}&drillFlow=1`)
    const selectorUi = useDrillSelectorUiStore()
    selectorUi.setSearchQuery('bird')
    selectorUi.setOpenGroup(30)
    askForDrills()
    await action.execute(2)
    expect([selectorUi.openGroupId, selectorUi.searchQuery]).toEqual([10, text])
    expect(route().path).toBe('/training/drill/select')
  },
)

test('a double tap switches once, and a failure does not block the next tap', async () => {
  const { action, services } = await actionAt('dayId=d1&variantsPicker=1')
  services.shell.setDrillId.mockRejectedValueOnce(new Error('refused'))
  await Promise.allSettled([action.execute(2), action.execute(2)])
  await action.execute(1)
  expect(services.shell.setDrillId.mock.calls).toEqual([
    [2, { replaceHistory: true }],
    [1, { replaceHistory: true }],
  ])
})

test.each([
  ['a strength drill', 2, [1], 2, ['Switched to Floor press.'], '/training/program/new/5'],
  ['the same drill', 1, [1], 1, [], '/training/program/new/5'],
  ['a drill that programs don’t take', 3, [1], 1, [], '/training/drill/2/info'],
  ['a drill of the same workout', 2, [1, 2], 1, ['Exercise is already added'], '/training/drill/2/info'],
])('replacing in a program with %s', async (_, chosenId, sessionIds, idInSlot, shown, path) => {
  const { action, route } = await actionAt('programWizard=1')
  const wizard = useProgramWizardStore()
  const exercises = sessionIds.map((drillId) => programExerciseFixture({ drillId }))
  const session = { sessionKey: 'A', exercises } as GeneratedProgramSession
  wizard.syncDraft({
    preview: { recommendedType: 'full_body', calibrationRequired: false, summary: '', sessions: [session] },
  })
  wizard.openSelectorForReplace('A', 1)
  await action.execute(chosenId)
  expect([wizard.preview?.sessions[0]?.exercises[0]?.drillId, notices(), route().path]).toEqual([idInSlot, shown, path])
})

test('the page of a drill that programs don’t take offers no switch', async () => {
  const { services } = await openFlowAt('drill/2/info?programWizard=1')
  useProgramWizardStore().openSelectorForReplace('A', 1)
  const labelFor = (unitId: UnitId) =>
    useDrillPrimaryAction({ ...services, drill: buildTestDrill({ unitId }) }).label.value
  expect([labelFor(1), labelFor(4)]).toEqual(['Switch exercise', 'Add to favorites'])
})

test.each([
  ['edit:t1', '/training/templates/t1/edit'],
  ['create', '/training/templates/new/4'],
])('a replacement known only to the route reaches the draft "%s"', async (draftKey, path) => {
  const { action, route } = await actionAt('templateEditor=1&templateReplace=1&contextDrillId=1')
  const editor = useSessionTemplateEditorStore()
  editor.ensureDraft(draftKey, 'Push', [templateExerciseFixture({ drillId: 1 })])
  await action.execute(2)
  expect([editor.draftExercises[0]?.drillId, notices(), route().path]).toEqual([2, ['Switched to Floor press.'], path])
})

test('a replacement for a saved workout that is no longer open leads back', async () => {
  const { action, route } = await actionAt('templateEditor=1&templateReplace=1&contextDrillId=1')
  await action.execute(2)
  expect([notices(), route().path]).toEqual([[], '/training/drill/select'])
})

test('an exercise that the saved workout has already can’t take another one’s place', async () => {
  const { action, route } = await actionAt('templateEditor=1')
  const editor = useSessionTemplateEditorStore()
  editor.ensureDraft(
    'edit:t1',
    'Push',
    [1, 2].map((drillId) => templateExerciseFixture({ drillId })),
  )
  editor.openSelectorForReplace(0)
  await action.execute(2)
  expect(editor.draftExercises.map(({ drillId }) => drillId)).toEqual([1, 2])
  expect([notices(), route().path]).toEqual([['Exercise is already added'], '/training/drill/2/info'])
})
