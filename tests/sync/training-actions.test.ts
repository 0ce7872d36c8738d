import { expect, onTestFinished, test, vi } from 'vitest'
import { activeProgramExerciseFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { ApiClient } from '@/services/api/api-client'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useWorkoutCompletions } from '@/services/notifications/workout-completions'
import { failLargeCache, planLargeCacheWrites } from '@/services/queues/queue-journal.fixture'
import { typedSetsKeyPrefix } from '@/training-log/store/typed-sets'
import { ownDrillDraft } from '../backend/account.fixture'
import { bench, dumbbellBench, kg, programPayload, programStart, setPayload, slotOf } from '../backend/training.fixture'
import { newPhone, pickUp, startGym } from './device.fixture'
import { mountRoot } from './root.fixture'

async function startApp({ screenWidth = 390, prepare = async (_credential: string) => {} } = {}) {
  const gym = await startGym()
  gym.backend.setNow(Date.now())
  await prepare(gym.lifter.credential)
  vi.stubGlobal('innerWidth', screenWidth)
  pickUp(newPhone())
  gym.backend.signIn(gym.lifter)
  const root = await mountRoot()
  await root.started()
  await root.replica.preparation.prepare()
  const request = {
    date: '2026-03-01',
    weight: 80,
    equipmentProfileId: root.log.userProfile?.defaultEquipmentProfileId ?? null,
  }
  const logSet = (dayId: string, sourceExerciseInstanceId = 'free:bench') =>
    root.shell.addExercise({ dayId, drillId: bench, sourceExerciseInstanceId, repetitions: 8, load: kg(60), rir: 2 })
  return { ...root, gym, request, logSet, notices: () => useNotificationStore().notifications }
}

test.each([
  [390, 'live'],
  [1024, 'historical'],
])('on a screen %i px wide a new workout is %s, and the backend takes it', async (screenWidth, entryMode) => {
  const app = await startApp({ screenWidth })
  const dayId = await app.shell.createFreeSessionWithPendingDrills({
    ...app.request,
    pendingDrillIds: [dumbbellBench, bench, bench, -3],
  })
  expect(app.path()).toBe(`/training/day/${dayId}`)
  await app.shell.synchronizeClientReplica()
  const { day } = await ApiClient.fetchDay(app.gym.lifter.credential, dayId)
  expect(day).toMatchObject({ entryMode, pendingDrillIds: [bench, dumbbellBench] })
})

test('a workout without a body weight, a location or drills is refused, and no day is made', async () => {
  const { shell, request, log } = await startApp()
  await expect(shell.createNewDay({ ...request, weight: null })).rejects.toThrow('bodyWeightRequired')
  await expect(shell.createNewDay({ ...request, equipmentProfileId: ' ' })).rejects.toThrow('equipmentProfileRequired')
  await expect(shell.createFreeSessionWithPendingDrills({ ...request, pendingDrillIds: [0] })).rejects.toThrow(
    'missingSelectedExercises',
  )
  expect(log.days).toEqual([])
})

test('a drill picked outside a workout becomes a favourite; for a past workout it starts one, dated in the profile’s zone', async () => {
  const app = await startApp()
  await app.router.push('/training/drill/select')
  await app.shell.setDrillId(dumbbellBench)
  expect([app.log.pinnedFavoriteDrillIds.includes(dumbbellBench), app.log.days]).toEqual([true, []])

  vi.setSystemTime('2026-03-10T02:00:00Z')
  onTestFinished(() => void vi.useRealTimers())
  await app.router.push(`/training/drill/select?free=1&history=1&equipmentProfileId=${app.request.equipmentProfileId}`)
  await app.shell.setDrillId(bench)
  expect(app.log.getCurrentDay).toMatchObject({ date: '2026-03-09', entryMode: 'historical', ownWeight: kg(70) })
  expect(app.log.routeContext.drillId).toBe(bench)
})

test('after a move abroad a workout is dated there, also by the backend', async () => {
  const app = await startApp()
  vi.stubEnv('TZ', 'Asia/Tokyo')
  vi.setSystemTime('2026-03-09T20:00:00Z')
  onTestFinished(() => void vi.useRealTimers().unstubAllEnvs())
  const dayId = await app.shell.createNewDay(app.request)
  await app.shell.synchronizeClientReplica()
  await app.logSet(dayId)
  await app.shell.synchronizeClientReplica()
  const { day } = await ApiClient.fetchDay(app.gym.lifter.credential, dayId)
  expect([app.log.getDayById(dayId)?.date, day?.date]).toEqual(['2026-03-10', '2026-03-10'])
})

test('a workout with nothing but a note that is discarded comes back with the late set of another phone', async () => {
  const app = await startApp()
  const dayId = await app.shell.createNewDay(app.request)
  await app.log.apiUpdateDay({ dayId, note: 'Left knee' })
  await app.shell.synchronizeClientReplica()
  await app.shell.deleteDay(dayId)
  await app.shell.synchronizeClientReplica()
  expect(app.log.days).toEqual([])

  const registeredAt = new Date().toISOString()
  await ApiClient.addExercise(app.gym.lifter.credential, setPayload(1, 1, { dayId, registeredAt }))
  await app.shell.synchronizeClientReplica()
  expect(app.log.days).toMatchObject([{ dayId, note: 'Left knee', exercises: [{ drillId: bench }] }])
})

test.each([
  ['without sets is replaced', false, false, /^Switched to/, [dumbbellBench], dumbbellBench],
  ['with sets is continued', true, false, /^Next set:/, [dumbbellBench], dumbbellBench],
  ['stays, with its page, when the change can’t be stored', false, true, /^$/, [bench], bench],
])('a drill %s', async (_, hasSet, isStorageFull, feedback, pendingDrillIds, shownDrillId) => {
  const app = await startApp()
  const dayId = await app.shell.createFreeSessionWithPendingDrills({ ...app.request, pendingDrillIds: [bench] })
  if (hasSet) await app.logSet(dayId)
  await app.router.push(`/training/drill/select?dayId=${dayId}&variantsPicker=1&contextDrillId=${bench}`)
  const restoreStorage = isStorageFull ? failLargeCache('put') : () => {}
  await app.shell.setDrillId(dumbbellBench)
  restoreStorage()

  expect(app.notices().find((notice) => notice.type === 'confirmation')?.message ?? '').toMatch(feedback)
  expect(app.path()).toBe(`/training/day/${dayId}/drill/${shownDrillId}/log`)
  expect((await app.shell.synchronizeClientReplica()).status).toBe('updated')
  expect(app.log.getDayById(dayId)?.pendingDrillIds).toEqual(pendingDrillIds)
})

test('another exercise leaves the body weight that another phone has corrected', async () => {
  const app = await startApp()
  const dayId = await app.shell.createFreeSessionWithPendingDrills({ ...app.request, pendingDrillIds: [bench] })
  await app.shell.synchronizeClientReplica()
  await ApiClient.updateDay(app.gym.lifter.credential, { dayId, ownWeight: kg(82) })
  await app.router.push(`/training/drill/select?dayId=${dayId}&variantsPicker=1&contextDrillId=${bench}`)
  await app.shell.setDrillId(dumbbellBench)
  await app.shell.synchronizeClientReplica()
  const { day } = await ApiClient.fetchDay(app.gym.lifter.credential, dayId)
  expect(day).toMatchObject({ ownWeight: kg(82), pendingDrillIds: [dumbbellBench] })
})

test.each([
  ['in its plan', []],
  ['pending, after it was gone on to', [dumbbellBench]],
])('a program’s drill can’t become one that the day has %s, and the lifter is told so', async (_, pendingDrillIds) => {
  const exercises = [bench, dumbbellBench].map((drillId) =>
    activeProgramExerciseFixture({ drillId, sourceExerciseInstanceId: `slot-${drillId}` }),
  )
  const app = await startApp({
    async prepare(credential) {
      await ApiClient.createProgram(credential, programPayload)
      await ApiClient.startProgramSession(credential, programStart(1, 'A', { exercises }))
    },
  })
  app.log.applyDayPatch('d1', { pendingDrillIds })
  await app.router.push(`/training/drill/select?dayId=d1&variantsPicker=1&contextDrillId=${bench}`)
  await app.shell.setDrillId(dumbbellBench)
  expect(app.notices().map(({ message }) => message)).toEqual(['This exercise cannot be switched right now'])
  expect(app.log.getDayById('d1')?.activeProgramSession?.exercises).toMatchObject([
    { drillId: bench },
    { drillId: dumbbellBench },
  ])
})

test.each([
  ['2 sets', null, [0, 1, 1], 'live'],
  ['2 sets, of which the lifter wants 1', 1, [1, 1, 1], 'live'],
  ['2 sets, which is registered long after it', null, [0, 0, 0], 'historical'],
] as const)(
  'of a program day with %s, only the set that fulfils it that day is celebrated',
  async (_, workSetCountOverride, expected, entryMode) => {
    const app = await startApp({
      async prepare(credential) {
        await ApiClient.createProgram(credential, programPayload)
        await ApiClient.startProgramSession(credential, { ...programStart(1, 'A'), entryMode })
      },
    })
    if (entryMode === 'historical') await app.log.apiReopenDay({ dayId: 'd1' })
    const celebrate = vi.spyOn(useWorkoutCompletions(), 'showWorkoutCompletion')
    saveTypedRecord(`${typedSetsKeyPrefix}bench`, { dayId: 'd1', drillId: bench, savedAt: 1, workSetCountOverride })
    const counts: number[] = []
    for (let set = 0; set < 3; set++) {
      await app.logSet('d1', slotOf('A'))
      await vi.dynamicImportSettled()
      counts.push(celebrate.mock.calls.length)
    }
    expect(counts).toEqual(expected)
  },
)

test('a new drill takes the place of its seed in a day, and carries on from one that has sets', async () => {
  const app = await startApp()
  const dayId = await app.shell.createFreeSessionWithPendingDrills({
    ...app.request,
    pendingDrillIds: [bench, dumbbellBench],
  })
  await app.logSet(dayId)
  await app.router.push(`/training/drill/new/details?dayId=${dayId}&seedDrillId=${bench}`)
  expect(await app.shell.addNewDrill({ ...ownDrillDraft, desc: 'Board press' })).toBe(true)
  const boardPress = app.log.routeContext.drillId
  expect(app.log.getCurrentDay?.pendingDrillIds).toEqual([dumbbellBench, bench, boardPress])

  await app.router.push(`/training/drill/new/details?dayId=${dayId}&seedDrillId=${dumbbellBench}`)
  expect(await app.shell.addNewDrill(ownDrillDraft)).toBe(true)
  expect(app.log.getCurrentDrill?.desc).toBe('Seal row')
  expect(app.log.getCurrentDay?.pendingDrillIds).toEqual([app.log.routeContext.drillId, bench, boardPress])
})

test('the lifter is told when only the memory holds a change', async () => {
  const app = await startApp()
  failLargeCache('put')
  app.log.setDrillHidden(bench, true)
  await expect
    .poll(app.notices)
    .toMatchObject([{ message: expect.stringMatching('could not store your latest changes') }])
  expect(app.log.hiddenDrillIds).toEqual([bench])
})

test('a new drill that can’t be stored as a favourite is made all the same', async () => {
  const app = await startApp()
  await app.router.push('/training/drill/new/details')
  planLargeCacheWrites(true, false)
  expect(await app.shell.addNewDrill(ownDrillDraft)).toBe(true)
  expect(app.log.pinnedFavoriteDrillIds).toEqual([])
})

test('a variant that the catalogue has already is shown, and not opened to be edited', async () => {
  const app = await startApp()
  const existing = app.replica.stores.catalogStore.getDrillById(dumbbellBench)
  await app.router.push(`/training/drill/new/details?templateEditor=1&createGroupId=1&seedDrillId=${bench}`)
  const draft = { ...ownDrillDraft, ...existing }
  const groupTarget = { kind: 'existing_group', groupId: existing?.groupId ?? 0 } as const
  expect(await app.shell.addNewDrill({ ...draft, groupTarget })).toBe(true)
  expect(app.path()).toBe(`/training/drill/${dumbbellBench}/info?templateEditor=1`)
})

test('once a new drill has taken a place in a saved workout, the next search begins afresh', async () => {
  const app = await startApp()
  const editor = useSessionTemplateEditorStore()
  editor.ensureDraft('edit:t1', 'Push', [templateExerciseFixture({ drillId: bench })])
  editor.openSelectorForReplace(0)
  const selector = useDrillSelectorUiStore()
  selector.markPreserveNextSelectEntry()
  await app.router.push(`/training/drill/new/details?templateEditor=1&contextDrillId=${bench}&createGroupId=1`)
  expect(await app.shell.addNewDrill(ownDrillDraft)).toBe(true)
  expect(editor.draftExercises[0]?.drillId).not.toBe(bench)
  expect(selector).toMatchObject({ preserveNextSelectEntry: false, openGroupId: null })
})

test('a new drill whose seed is not in the day waits ticked in the selector; one made in the guide waits nowhere', async () => {
  const app = await startApp({
    async prepare(credential) {
      await ApiClient.createProgram(credential, programPayload)
      await ApiClient.startProgramSession(credential, programStart(1, 'A'))
    },
  })
  const selector = useDrillSelectorUiStore()
  await app.router.push(`/training/drill/new/details?createGroupId=1&exerciseFinderReturn=1&exerciseGuideGroup=1`)
  expect([await app.shell.addNewDrill(ownDrillDraft), selector.pendingSelectedDrillIds]).toEqual([true, []])

  await app.router.push(`/training/drill/new/details?dayId=d1&seedDrillId=${dumbbellBench}`)
  expect(await app.shell.addNewDrill({ ...ownDrillDraft, desc: 'Floor row' })).toBe(true)
  expect(app.path()).toBe('/training/drill/select?dayId=d1')
  expect(selector.pendingSelectedDrillIds.map((id) => app.replica.stores.catalogStore.getDrillById(id)?.desc)).toEqual([
    'Floor row',
  ])
})

test.each([
  ['done', {}, null],
  ['written down', { date: '2026-03-10', historicalEntry: true, startedAt: '2026-03-09T19:00:00.000Z' }, null],
  [
    'moved',
    { date: '2026-03-09', historicalEntry: true, startedAt: '2026-03-08T19:00:00.000Z' },
    '2026-03-09T19:00:00.000Z',
  ],
])('a workout that was %s without a connection keeps its date after a flight', async (_, entry, movedTo) => {
  const app = await startApp()
  onTestFinished(() => void vi.useRealTimers().unstubAllEnvs())
  async function trainIn(zone: string, now: string, request = {}) {
    vi.stubEnv('TZ', zone)
    vi.setSystemTime(now)
    app.log.followDeviceTimeZone()
    const dayId = await app.shell.createNewDay({ ...app.request, ...request })
    await app.logSet(dayId)
    if (movedTo && 'startedAt' in request)
      await app.log.apiUpdateDay({ dayId, entryMode: 'historical', startedAt: movedTo })
    await app.log.apiCompleteDay({ dayId })
    return dayId
  }
  app.gym.setOnline(false)
  const dayIds = [
    await trainIn('Pacific/Auckland', '2026-03-09T20:00:00Z', entry),
    await trainIn('Pacific/Honolulu', '2026-03-10T06:00:00Z'),
  ]
  const dates = ['2026-03-10', '2026-03-09']
  const heldDates = () => dayIds.map((dayId) => app.log.getDayById(dayId)?.date)
  expect(heldDates()).toEqual(dates)
  app.gym.setOnline(true)
  await app.shell.synchronizeClientReplica()
  await app.shell.synchronizeClientReplica()
  const days = await Promise.all(dayIds.map((dayId) => ApiClient.fetchDay(app.gym.lifter.credential, dayId)))
  expect([days.map(({ day }) => day.date), heldDates()]).toEqual([dates, dates])
})
