import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { isPresent } from '@/domain/basics/lists'
import { noEquipmentProfileId } from '@/domain/equipment/equipment-profile'
import { activeProgramExerciseFixture, programExerciseFixture } from '@/domain/plans/plans.fixture'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { goBackFromDrillFlow } from '../../flow/back-rules'
import { resetSelectorOnSelectEntry } from '../../flow/selector-entry'
import { ids, installCatalogue, installLifter, openSelector } from '../selector.fixture'

const toasts = () => useNotificationStore().notifications.map(({ message }) => message)

beforeEach(() => {
  localStorage.clear()
  installCatalogue()
  useDrillSelectorUiStore().setBrowseVisibilityMode('grouped')
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('for a day', () => {
  const installDay = () =>
    installLifter({
      ...detailedDay({
        exercises: [daySet({ id: 'a' }), daySet({ id: 'b', setNumber: 2 })],
        pendingDrillIds: [ids.plank],
      }),
      activeProgramSession: runningSession('day-1', {
        exercises: [activeProgramExerciseFixture({ drillId: ids.row })],
      }),
    })

  test('logged and planned drills are locked, and only a change can be confirmed', async () => {
    installDay()
    const { selection, confirmation } = await openSelector('dayId=day-1')
    selection.tap(ids.bench)
    selection.tap(ids.row)
    const shown = [ids.bench, ids.row, ids.plank].map((id) => `${selection.stateOf(id)} ${selection.labelOf(id)}`)
    expect([shown, confirmation.isOffered]).toEqual([['locked 2', 'locked P', 'selected null'], false])

    selection.tap(ids.dumbbellBench)
    expect([confirmation.isOffered, confirmation.label]).toEqual([true, 'Update workout (2)'])
    selection.tap(ids.dumbbellBench)
    expect(confirmation.isOffered).toBe(false)
  })

  test('an exercise of the workout that was chosen on its own page changes nothing', async () => {
    installDay()
    useDrillSelectorUiStore().setPendingSelectedDrillIds([ids.bench, ids.row])
    const { selection, confirmation } = await openSelector('dayId=day-1')
    expect([selection.selectedIds, confirmation.isOffered]).toEqual([[ids.plank], false])
  })

  test("an unticked exercise stays so after a look at a drill's page, and while another phone changes the others", async () => {
    const log = installLifter(detailedDay({ pendingDrillIds: [ids.plank, ids.row] }))
    const first = await openSelector('dayId=day-1')
    first.selection.tap(ids.plank)
    first.leave()
    const { selection } = await openSelector('dayId=day-1')
    expect(selection.selectedIds).toEqual([ids.row])
    log.applyDayPatch('day-1', { pendingDrillIds: [ids.bench, ids.plank] })
    await nextTick()
    expect(selection.selectedIds).toEqual([ids.bench])
  })

  test('archiving an exercise takes its tick, but not the exercise from the workout', async () => {
    const log = installDay()
    const { selection } = await openSelector('dayId=day-1')
    selection.tap(ids.dumbbellBench)
    for (const id of [ids.dumbbellBench, ids.plank]) log.setDrillHidden(id, true)
    await nextTick()
    expect(selection.selectedIds).toEqual([ids.plank])
  })

  test('the note on an exercise goes with its tick', async () => {
    const drillNotes = { [ids.plank]: 'Sore', [ids.row]: 'Easy' }
    const log = installLifter(detailedDay({ pendingDrillIds: [ids.plank, ids.row], drillNotes }))
    const { selection, confirmation } = await openSelector('dayId=day-1')
    selection.tap(ids.plank)
    await confirmation.confirm()
    expect(log.getDayById('day-1')?.drillNotes).toEqual({ [ids.row]: 'Easy' })
  })

  test('a day that cannot be stored keeps the screen and the ticks', async () => {
    installDay()
    const { selection, confirmation, router } = await openSelector('dayId=day-1')
    selection.tap(ids.dumbbellBench)
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    refuseWrites()
    await confirmation.confirm()
    expect(toasts()).toContain('Could not update the exercises. Try again.')
    expect([router.currentRoute.value.name, selection.selectedIds]).toEqual(['training-drill-select', [2, 5]])
  })

  test('without equipment, a ticked exercise that needs some stays listed until the lifter leaves it unticked', async () => {
    const query = { free: '1', equipmentProfileId: noEquipmentProfileId }
    installLifter().setRouteContext(parseTrainingRouteContext({ name: 'training-drill-select', query }))
    useDrillSelectorUiStore().selectPendingDrillId(ids.row)
    const first = await openSelector('free=1')
    const listedIds = ({ lists }: typeof first) => lists.alphabetical.map(({ id }) => id)
    expect(listedIds(first)).toEqual([ids.row, ids.plank])
    first.selection.tap(ids.row)
    expect(listedIds(first)).toEqual([ids.row, ids.plank])
    first.leave()
    expect(listedIds(await openSelector('free=1'))).toEqual([ids.plank])
  })

  test('an unknown day selects nothing', async () => {
    installDay()
    const { selection, confirmation, context } = await openSelector('dayId=gone&free=1')
    selection.tap(ids.bench)
    expect([context.modes.rowAction, selection.stateOf(ids.bench), confirmation.isOffered]).toEqual([
      'favorite',
      null,
      false,
    ])
  })

  test('variant swap holds over day selection, and offers nothing that the day has', async () => {
    const log = installDay()
    const { selection, confirmation, host, browse, lists } = await openSelector(
      'dayId=day-1&variantsPicker=1&contextDrillId=1',
    )
    expect([selection.stateOf(ids.bench), selection.labelOf(ids.bench)]).toEqual(['selected', null])
    browse.setOpenGroup(10)
    selection.tap(ids.dumbbellBench)
    await vi.waitFor(() => expect(host.selectDrill).toHaveBeenCalledWith(ids.dumbbellBench))
    expect([browse.openGroupId, confirmation.isOffered]).toEqual([null, false])

    expect(lists.alphabetical.map(({ id }) => id)).toEqual([ids.dumbbellBench])
    log.applyDayPatch('day-1', { pendingDrillIds: [ids.dumbbellBench] })
    expect(lists.alphabetical).toEqual([])
  })
})

describe('for a new workout', () => {
  test.each([
    ['equipmentProfileId=home', 'The workout could not start because body weight is missing.'],
    ['sessionWeight=80', 'Choose a training location before continuing.'],
  ])('only %s is refused', async (query, toast) => {
    installLifter()
    const { selection, confirmation, startSession } = await openSelector(`free=1&${query}`)
    selection.tap(ids.bench)
    await confirmation.confirm()
    expect([toasts(), startSession.mock.calls, selection.selectedIds]).toEqual([[toast], [], [ids.bench]])
  })

  test("it starts once, on the lifter's own date", async () => {
    vi.setSystemTime('2026-03-11T03:00:00Z')
    installLifter()
    const { selection, confirmation, startSession } = await openSelector(
      'free=1&sessionWeight=80&equipmentProfileId=home',
    )
    selection.tap(ids.bench)
    await Promise.all([confirmation.confirm(), confirmation.confirm()])
    expect(startSession.mock.calls).toEqual([
      [{ date: '2026-03-10', weight: 80, equipmentProfileId: 'home', pendingDrillIds: [1], replaceHistory: true }],
    ])
    expect(selection.selectedIds).toEqual([])
  })
})

describe('for a program', () => {
  function draftProgram(preserveExisting: boolean) {
    installLifter()
    const wizard = useProgramWizardStore()
    const exercises = [programExerciseFixture({ drillId: ids.bench })]
    const session = {
      sessionKey: 'A',
      label: 'A',
      categoryId: null,
      estimatedMinutes: 30,
      feasibility: 'realistic' as const,
      exercises,
    }
    wizard.syncDraft({
      equipmentProfileIds: ['home'],
      preview: { recommendedType: 'full_body', calibrationRequired: false, summary: '', sessions: [session] },
    })
    wizard.openSelectorForAdd('A', { preserveExisting })
    return () => wizard.preview?.sessions[0]?.exercises.map(({ drillId }) => drillId)
  }

  test.each([
    [false, 'unselected', [ids.row]],
    [true, 'locked', [ids.bench, ids.row]],
  ])("ticks outlast a visit to a drill's page (existing kept: %s)", async (preserveExisting, benchState, session) => {
    const sessionDrillIds = draftProgram(preserveExisting)
    const first = await openSelector('programWizard=1')
    first.selection.tap(ids.bench)
    first.selection.tap(ids.row)
    first.leave()

    const { selection, confirmation, host } = await openSelector('programWizard=1')
    expect([selection.stateOf(ids.bench), selection.stateOf(ids.row)]).toEqual([benchState, 'selected'])
    await confirmation.confirm()
    expect([sessionDrillIds(), host.goBack.mock.calls.length]).toEqual([session, 1])
  })

  test('confirming leads back to the step that asked, with the picks in its session', async () => {
    const sessionDrillIds = draftProgram(true)
    const { selection, confirmation, host, router, go } = await openSelector('programWizard=1&programReturnStep=5')
    const overlay = { openInfoOverlayOnArrival: vi.fn(), closeInfoOverlay: vi.fn() }
    host.goBack.mockImplementation(() => goBackFromDrillFlow({ route: router.currentRoute.value, nav: go, overlay }))
    selection.tap(ids.row)
    await confirmation.confirm()
    await vi.waitFor(() => expect(router.currentRoute.value.path).toBe('/training/program/new/5'))
    expect(sessionDrillIds()).toEqual([ids.bench, ids.row])
  })

  test('only weight and repetitions are listed, whatever tab was kept', async () => {
    draftProgram(false)
    useDrillSelectorUiStore().setBrowseTab('cardio')
    const { lists } = await openSelector('programWizard=1')
    expect(lists.alphabetical.map(({ id }) => id)).toEqual([1, 4, 2])
  })
})

describe('for a saved workout', () => {
  function draftTemplate(...drillIds: number[]) {
    installLifter()
    const editor = useSessionTemplateEditorStore()
    editor.createWizard = { ...editor.createWizard, equipmentProfileIds: ['home'] }
    editor.openSelectorForAdd()
    const drills = drillIds.map((id) => useCatalogStore().getDrillById(id)).filter(isPresent)
    editor.applySelectedDrills(drills.map((drill) => ({ drill, drillLabel: drill.label })))
    return editor
  }

  test('drafted drills are locked, and the ticked ones are appended', async () => {
    const editor = draftTemplate(ids.bench)
    const { selection, confirmation } = await openSelector('templateEditor=1')
    selection.tap(ids.bench)
    selection.tap(ids.row)
    expect(confirmation.label).toBe('Add exercises (1)')
    await confirmation.confirm()
    expect(editor.draftExercises.map(({ drillLabel }) => drillLabel)).toEqual(['Barbell bench press', 'Barbell row'])
  })

  test('a ticked exercise is listed without its equipment, too', async () => {
    const editor = draftTemplate(ids.bench)
    const { lists } = await openSelector('templateEditor=1')
    editor.selectBatchDrillId(ids.cableBench)
    expect(lists.alphabetical.map(({ id }) => id)).toContain(ids.cableBench)
  })

  test("a replacement fits the slot, is none of the workout's other drills, and is picked once", async () => {
    draftTemplate(ids.bench, ids.plank)
    const { lists, browse, selection, host } = await openSelector('templateEditor=1&contextDrillId=1')
    expect(lists.alphabetical.map(({ id }) => id)).toEqual([1, 2])
    browse.toggleSlotMode()
    await nextTick()
    expect(lists.alphabetical.map(({ id }) => id)).toEqual([1, 4, 2])

    browse.setOpenGroup(20)
    selection.tap(ids.row)
    await vi.waitFor(() => expect(host.selectDrill).toHaveBeenCalled())
    selection.tap(ids.dumbbellBench)
    await nextTick()
    expect([host.selectDrill.mock.calls, selection.stateOf(ids.row), browse.openGroupId]).toEqual([
      [[4]],
      'selected',
      null,
    ])
  })

  test("a look at a drill's page changes nothing in the search for a replacement", async () => {
    draftTemplate(ids.bench, ids.plank)
    const query = 'templateEditor=1&templateReplace=1&contextDrillId=1'
    const first = await openSelector(query)
    first.browse.setVisibility('favorites')
    first.browse.setFilters({ equipment: ['barbell', 'dumbbell'] })
    first.browse.toggleSlotMode()
    first.browse.setOpenGroup(10)
    first.browse.showAllVariants()
    first.leave()
    const { browse } = await openSelector(query)
    expect(browse).toMatchObject({ showsFavorites: true, slotMode: 'all', openGroupId: 10, showsAllVariants: true })
    expect(browse.filters.equipment).toEqual(['barbell', 'dumbbell'])
  })

  test('a run is replaced among the conditioning exercises, or by any strength exercise', async () => {
    draftTemplate(ids.run, ids.bench)
    const query = { templateEditor: '1', templateReplace: '1', contextDrillId: String(ids.run) }
    resetSelectorOnSelectEntry(parseTrainingRouteContext({ name: 'training-drill-select', query }))
    const { lists, browse } = await openSelector(String(new URLSearchParams(query)))
    expect(lists.alphabetical.map(({ id }) => id)).toEqual([ids.run])
    browse.switchTab('strength')
    await nextTick()
    expect(lists.alphabetical.map(({ id }) => id)).toContain(ids.row)
  })
})
