import { expect, onTestFinished, test, vi } from 'vitest'
import { installBackNavigationGuard } from '@/app/start-up/back-navigation-guard'
import { buildTestDrill, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { goBackFromDrillFlow } from './back-rules'
import { mounted, openFlowAt } from './flow.fixture'
import { isDraftGone, openProgramSelectorIntentFromRoute, resetSelectorOnSelectEntry } from './selector-entry'
import { useDrillFlowView } from './use-drill-flow-view'
import { useDrillInfoOverlay } from './use-drill-info-overlay'
import { useCreationActions, useEditSave } from './use-flow-actions'
import { useFlowLayer } from './use-flow-layer'

async function hostAt(path: string) {
  const app = await openFlowAt(path)
  const { route, nav } = app.services
  const host = mounted(() => {
    const flow = useDrillFlowView(app.services)
    const overlay = useDrillInfoOverlay(() => route.fullPath)
    return { parts: { route, nav, flow, overlay }, layer: useFlowLayer(flow, overlay).topLayer }
  })
  return { ...app, ...host }
}

const selectRoute = (query: Record<string, string>) =>
  parseTrainingRouteContext({ name: 'training-drill-select', query })

test.each([
  ['drill/select?exerciseFinderReturn=1&dayId=d1', 'training-exercise-guide', {}],
  ['drill/select?variantsPicker=1&contextDrillId=2', 'training-drill-info', { drillId: '2' }],
  ['drill/select?variantsPicker=1', 'training-home', {}],
  ['drill/new/1?drillFlow=1&templateEditor=1', 'training-drill-select', {}],
  ['drill/1/edit?drillFlow=1', 'training-drill-select', {}],
  ['drill/select?templateEditor=1', 'training-templates', {}],
  ['drill/select?programWizard=1', 'training-program-new-step', { step: '6' }],
  ['drill/new/details?createGroupId=10', 'training-drill-select', {}],
  ['drill/1/edit?dayId=d1', 'training-home', {}],
  ['drill/select?free=1&history=1', 'training-historical-session-new', {}],
  ['drill/select?free=1&dayId=d1', 'training-day', { dayId: 'd1' }],
  ['equipment', 'training-home', {}],
])('without a history, back from %s leads to %s', async (path, name, params) => {
  const { parts, route } = await hostAt(path)
  await goBackFromDrillFlow(parts)
  expect(route()).toMatchObject({ name, params })
})

test('only an open program or saved workout can wait for a drill', () => {
  const [program, workout] = [selectRoute({ programWizard: '1' }), selectRoute({ templateEditor: '1' })]
  expect([selectRoute({ dayId: 'd1' }), program, workout].map(isDraftGone)).toEqual([false, true, true])

  useSessionTemplateEditorStore().ensureDraft('edit:monday', 'Monday', [])
  useProgramWizardStore().syncDraft({
    preview: { recommendedType: 'full_body', calibrationRequired: false, summary: '', sessions: [] },
  })
  expect([program, workout].map(isDraftGone)).toEqual([false, false])
})

test('back from similar exercises returns to the list and shows the drill over it', async () => {
  const { parts, router, layer, route } = await hostAt('drill/select?dayId=d1')
  installBackNavigationGuard(router)
  await parts.nav.openSimilarExercisesFromDrillInfo(parts.route, 2)
  await goBackFromDrillFlow(parts)

  await expect.poll(() => layer.value).toMatchObject({ kind: 'overlay', drill: { id: 2 } })
  expect(route().query).toEqual({ dayId: 'd1' })
  expect([closeTopOverlay(), layer.value.kind]).toEqual([true, 'selector'])
})

test('an entry keeps the selector once when asked to, and otherwise starts fresh', () => {
  const selectorUi = useDrillSelectorUiStore()
  useTrainingLogStore().pinnedFavoriteDrillIds = [1]
  selectorUi.keepTicksFor(selectRoute({ dayId: 'd1' }))
  selectorUi.selectPendingDrillId(2)
  selectorUi.markPreserveNextSelectEntry()

  resetSelectorOnSelectEntry(selectRoute({ dayId: 'd1' }))
  expect(selectorUi.pendingSelectedDrillIds).toEqual([2])
  resetSelectorOnSelectEntry(selectRoute({ dayId: 'd1' }))
  expect(selectorUi).toMatchObject({ pendingSelectedDrillIds: [], browseVisibilityMode: 'favorites' })
  resetSelectorOnSelectEntry(selectRoute({}))
  expect(selectorUi).toMatchObject({ browseVisibilityMode: 'grouped' })
})

test('a workout opens on all exercises when every favorite is archived, conditioning or trains a resting muscle', () => {
  useCatalogStore().drills = [buildTestDrill({ id: 1 }), buildTestDrill({ id: 3, categoryId: 7 })]
  useTrainingLogStore().pinnedFavoriteDrillIds = [1]
  const modeWithResting = (muscleGroupId: number) => {
    resetSelectorOnSelectEntry(selectRoute({ dayId: 'd1', readinessExcludeMuscles: `${muscleGroupId}` }))
    return useDrillSelectorUiStore().browseVisibilityMode
  }
  expect([modeWithResting(testMuscleIds.quads), modeWithResting(testMuscleIds.chest)]).toEqual(['favorites', 'grouped'])
  useTrainingLogStore().pinnedFavoriteDrillIds = [1, 3]
  useTrainingLogStore().hiddenDrillIds = [1]
  expect(modeWithResting(testMuscleIds.quads)).toBe('grouped')
})

test('the selector of one workout keeps nothing for another', () => {
  const selectorUi = useDrillSelectorUiStore()
  resetSelectorOnSelectEntry(selectRoute({ dayId: 'd1' }))
  selectorUi.selectPendingDrillId(2)
  selectorUi.setSearchQuery('row')
  selectorUi.markPreserveNextSelectEntry()
  resetSelectorOnSelectEntry(selectRoute({ free: '1' }))
  expect(selectorUi).toMatchObject({ pendingSelectedDrillIds: [], searchQuery: '' })
})

test.each<[Record<string, string>, object]>([
  [
    { programSelectorMode: 'add', programReturnStep: '5' },
    { mode: 'add', preserveExisting: true },
  ],
  [
    { programSelectorMode: 'replace', programReplaceDrillId: '2', programSlotFilter: '1' },
    { drillId: 2, returnStep: '6', filterMode: 'slot' },
  ],
])('the route restores the wizard’s intent %#', (query, intent) => {
  openProgramSelectorIntentFromRoute(selectRoute({ programWizard: '1', programSessionKey: 'B', ...query }))
  expect(useProgramWizardStore().selectorIntent).toMatchObject({ sessionKey: 'B', ...intent })
})

test.each([
  ['drill/new/details?seedDrillId=3', '1', 7],
  ['drill/new/1', '7', 7],
  ['drill/new/1', '99', 1],
])('%s after category %s starts in category %i', async (path, stored, id) => {
  localStorage.setItem('lastSelectedCategoryId', stored)
  const { layer } = await hostAt(path)
  expect(layer.value).toMatchObject({ kind: 'creation', category: { id } })
  expect(localStorage.getItem('lastSelectedCategoryId')).toBe(String(id))
})

test('editing an unknown drill offline ends in the page that says so', async () => {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  onTestFinished(() => online.mockRestore())
  const { layer } = await hostAt('drill/99/edit')
  await expect.poll(() => layer.value.kind).toBe('unknown-drill')
})

test('a creation that fails says so, and a second tap meanwhile saves nothing', async () => {
  const { parts, services } = await hostAt('drill/new/details?createGroupId=10')
  services.shell.addNewDrill.mockResolvedValue(false)
  const { saveNewDrill, creating } = useCreationActions(parts)
  const draft = { desc: 'Press', categoryId: 1, groupTarget: { kind: 'existing_group', groupId: 10 } } as const
  await Promise.all([saveNewDrill(draft), saveNewDrill(draft)])

  expect([services.shell.addNewDrill.mock.calls.length, creating.value]).toEqual([1, false])
  expect(useNotificationStore().notifications).toMatchObject([{ type: 'error' }])
})

test('the editor is left only when the edit was saved', async () => {
  const { parts, services, route } = await hostAt('drill/1/edit?drillFlow=1')
  const { saveEdit } = useEditSave(parts)
  services.shell.updateDrills.mockResolvedValueOnce(false)
  await saveEdit({ desc: 'Renamed' })
  expect([route().name, useNotificationStore().notifications.length]).toEqual(['training-drill-edit', 1])

  await saveEdit({ desc: 'Renamed' })
  expect(route().name).toBe('training-drill-select')
  expect(services.shell.updateDrills).toHaveBeenLastCalledWith([expect.objectContaining({ id: 1, desc: 'Renamed' })])
})
