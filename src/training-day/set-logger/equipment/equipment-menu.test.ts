import { getActivePinia } from 'pinia'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { computed, createApp, h, nextTick, shallowReactive } from 'vue'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import { noEquipmentProfileId } from '@/domain/equipment/equipment-profile'
import { normalizeEquipmentLoadSettings } from '@/domain/equipment/normalize-load-settings'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { dayCopy } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillWeightTextsOf } from '@/widgets/drills/drill-weight-texts'
import { testLoggerPrescription } from '../core/logger.fixture'
import type { ExerciseInHand } from '../exercise-in-hand'
import { provideSetLogger, type SetLogger } from '../use-set-logger'
import { arriveAtGym, drillIds, goToDrill, useEquipmentLogger } from './equipment.fixture'
import LoggerEquipmentOverlays from './logger-equipment-overlays.vue'

const poundStack = buildTestStack({ id: 'pounds', minimum: inLb(10), maximum: inLb(300), increment: inLb(10) })
const gymWith = (...setups: ReturnType<typeof buildTestLoadSettings>['setups']) =>
  buildTestLoadSettings('kg', { setups })
const stored = () => useTrainingLogStore().currentPhysicalEquipmentLoadSettings

async function open(drillId: number, settings = buildTestLoadSettings(), hand: ExerciseInHand = {}) {
  await arriveAtGym(settings)
  goToDrill(drillId)
  const opened: ReturnType<typeof useEquipmentLogger>[] = []
  const app = createApp({
    setup() {
      const logger = useEquipmentLogger(shallowReactive(hand))
      opened.push(logger)
      const surfaces = { raisesDialogs: computed(() => false) } as Partial<
        SetLogger['surfaces']
      > as SetLogger['surfaces']
      provideSetLogger({
        setupMenu: logger.setupMenu,
        presetOffer: logger.presetOffer,
        surfaces,
      } as Partial<SetLogger> as SetLogger)
      return () => h(LoggerEquipmentOverlays)
    },
  })
  const pinia = getActivePinia()
  if (pinia) app.use(pinia)
  app.mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
  const [logger] = opened
  if (!logger) throw new Error('The logger did not open')

  const { entryState, loggerDrafts, loadSetups } = logger
  return {
    ...logger,
    type(weight: number, repetitions: number | null = null) {
      const draft = loggerDrafts.getController()?.addManualDraft({ weight, repetitions })
      if (draft) entryState.setActiveDraft(draft.draftId)
    },
    entered: () => `${loggerDrafts.loggerState.value?.drafts[0]?.values.weight} ${loadSetups.weightUnit.value}`,
  }
}

/** Presses the buttons whose names begin like this, one after the other. */
async function press(...names: string[]) {
  for (const name of names) {
    await nextTick()
    const nameOf = (button: Element) => (button.getAttribute('aria-label') ?? button.textContent).trim()
    const buttons = [...document.querySelectorAll<HTMLElement>('button, label')]
    const button =
      buttons.findLast((one) => nameOf(one) === name) ?? buttons.findLast((one) => nameOf(one).startsWith(name))
    if (!button) throw new Error(`No button "${name}" among ${buttons.map(nameOf).join(', ')}`)
    button.click()
  }
  await nextTick()
}

async function changeProfile(change: Partial<UserProfilePayload>) {
  const log = useTrainingLogStore()
  const payload = log.buildUserProfilePayload(change)
  if (payload) await saveUserProfile(log.sharedState(), payload).localPersistence
}

afterEach(() => vi.restoreAllMocks())

test('100 kg becomes 220 lb on a pound stack, but only once that is confirmed', async () => {
  const { setupMenu, type, entered, events } = await open(drillIds.cable, gymWith(buildTestStack(), poundStack))
  const before = stored()
  type(100)
  setupMenu.openEquipmentSettings()
  await press('lb')
  setupMenu.closeWeightMenu()
  expect([entered(), events]).toEqual(['100 kg', []])
  expect(stored()).toBe(before)

  setupMenu.openEquipmentSettings()
  await press('lb')
  await Promise.all([setupMenu.confirmWeightMenu(), setupMenu.confirmWeightMenu()])
  expect([entered(), events]).toEqual(['220 lb', ['confirmed']])
  expect(stored().setupSelections).toMatchObject([{ scopeId: 10, setupId: 'pounds' }])
  expect(setupMenu.reviewState.value?.required).toBe(false)
})

test('pound plates on the bar convert the draft, also when the save revises the plan', async () => {
  const { setupMenu, hand, type, entered, loadSetups } = await open(drillIds.barbell, undefined, {
    exercisePrescription: testLoggerPrescription(),
  })
  type(100)
  setupMenu.openEquipmentSettings()
  await press('lb')
  const confirmed = setupMenu.confirmWeightMenu()
  hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'r2' })
  await confirmed
  expect(entered()).toBe('219.09 lb')
  expect([loadSetups.equipmentSummary.value, loadSetups.equipmentDetail.value]).toEqual([
    'barbell 20 kg',
    'Weight plates 2.5–45 lbs',
  ])
  const drill = useCatalogStore().getDrillById(drillIds.barbell)
  expect(drill && useDrillWeightTextsOf().value(drill).unit).toBe('lb')
})

test.each([
  ['replace a weight that is still to be lifted', null, '42.5 kg', '94.09 lb'],
  ['leave the weight of a set that was done', 12, '43.5 kg', '95.9 lb'],
])('new plates %s', async (_, repetitions, inKilograms, inPounds) => {
  const { setupMenu, type, entered, loggerDrafts } = await open(drillIds.barbell)
  type(43.5, repetitions)
  setupMenu.openEquipmentSettings()
  await setupMenu.confirmWeightMenu()
  expect(entered()).toBe(inKilograms)
  setupMenu.openEquipmentSettings()
  await press('lb')
  await setupMenu.confirmWeightMenu()
  expect(entered()).toBe(inPounds)
  expect(loggerDrafts.loggerState.value?.drafts[0]?.values.repetitions).toBe(repetitions)
})

test('with the last pound bar deleted, the draft is the same load in kilograms', async () => {
  const { setupMenu, type, entered } = await open(drillIds.barbell, gymWith(buildTestBar(inLb(45))))
  type(225)
  setupMenu.openEquipmentSettings()
  await press('Delete 45 lbs')
  await setupMenu.confirmWeightMenu()
  expect(entered()).toBe('102.06 kg')
})

test('a confirmation that the device refuses leaves the menu, the draft and the location as they were', async () => {
  const { setupMenu, type, entered, events } = await open(drillIds.cable, gymWith(buildTestStack(), poundStack))
  type(100)
  setupMenu.openEquipmentSettings()
  await press('lb')
  refuseWrites()
  await setupMenu.confirmWeightMenu()
  expect(useNotificationStore().notifications.map(({ message }) => message)).toContain(
    'Could not save equipment selection.',
  )
  expect([setupMenu.showWeightRegistrationMenu.value, entered(), stored().setupSelections, events]).toEqual([
    true,
    '100 kg',
    [],
    [],
  ])
})

test('a confirmation that ends in another exercise is saved and applies nothing', async () => {
  const { setupMenu, loggerDrafts, events } = await open(
    drillIds.cable,
    gymWith(buildTestBar(), buildTestStack(), poundStack),
  )
  setupMenu.openEquipmentSettings()
  await press('lb')
  const confirmed = setupMenu.confirmWeightMenu()
  goToDrill(drillIds.barbell)
  await confirmed
  expect([loggerDrafts.setupId.value, events, stored().setupSelections.length]).toEqual(['bar', [], 1])
})

test('a start waits for its machine, which takes no step of 0 and is stored at once', async () => {
  const { setupMenu, loadSetups, events } = await open(drillIds.cable, gymWith(), { startActive: true })
  setupMenu.openSettingsFromDeck()
  await press('Cancel')
  expect([events, setupMenu.hasOpenSurface.value]).toEqual([['start cancelled'], false])

  setupMenu.openSettingsFromDeck()
  await press('Lowest weight', '0', 'Weight step', '0', 'Confirm setup')
  expect(document.querySelector('[role="alert"]')?.textContent).toContain('step must be above zero')
  expect(loadSetups.requiresEquipmentSetupBeforeStart.value).toBe(true)

  await press('3', '-0,5', 'Confirm setup')
  expect(listEquipmentSetups(stored(), 'cable')).toMatchObject([
    { minimum: inKg(0), maximum: inKg(100), increment: inKg(2.5) },
  ])
  expect([loadSetups.requiresEquipmentSetupBeforeStart.value, setupMenu.hasOpenSurface.value]).toEqual([false, false])
  // Or the start would be held up by the question for the very same.
  expect(useTrainingLogStore().userProfile?.equipmentProfiles[0]?.reviewedEquipmentKeys).toEqual(['cable'])
})

test("a family's machine is offered in both units", async () => {
  const { setupMenu } = await open(drillIds.machine)
  setupMenu.openEquipmentSettings()
  expect(setupMenu.weightMenuSections.value[0]?.options).toMatchObject([
    { label: 'machine 1 · kg', detail: '5–100 kg · steps of 5 kg', selected: true },
    { label: 'machine 2 · lbs', selected: false },
  ])
  await setupMenu.confirmWeightMenu()
  expect(stored().setupSelections).toMatchObject([{ scopeKind: 'variant_family', scopeId: 4 }])
})

test('bars and plates are added from the menu, a known bar only once', async () => {
  const { setupMenu, loadSetups } = await open(drillIds.barbell)
  setupMenu.openEquipmentSettings()
  await press('Add bar', 'Add', 'Add bar', '0', '1', '5', 'Add', 'Add weight plate', 'Add', '+0,5', 'Add', '25 kg')
  await setupMenu.confirmWeightMenu()
  expect(listEquipmentSetups(stored(), 'barbell')).toMatchObject([{ emptyWeight: inKg(20) }, { emptyWeight: inKg(15) }])
  expect([loadSetups.equipmentSummary.value, loadSetups.equipmentDetail.value]).toEqual([
    'barbell 15 kg',
    'Weight plates 0.5–20 kg',
  ])
  expect(normalizeEquipmentLoadSettings(stored(), null)).not.toBeNull()
})

test.each([
  ['pound plates', drillIds.barbell, ['25 kg', 'lb', 'kg'], 'Weight plates 1.25–20 kg'],
  ['pound dumbbells', drillIds.dumbbell, ['lb', 'kg', 'lb', 'kg'], '5–30 kg'],
])('a look at %s adds none to the gym, and brings back no plate that it lacks', async (_, drillId, names, detail) => {
  const { setupMenu, loadSetups } = await open(drillId)
  setupMenu.openEquipmentSettings()
  await press(...names)
  await setupMenu.confirmWeightMenu()
  expect(loadSetups.equipmentDetail.value).toBe(detail)
  expect(JSON.stringify(stored())).not.toContain('"unit":"lb"')
})

test("another phone's change that comes while the menu is open stays", async () => {
  const { setupMenu } = await open(drillIds.barbell)
  setupMenu.openEquipmentSettings()
  await press('25 kg')
  const rack = { id: 'rack', revision: 1, equipmentKey: 'dumbbell', label: null, values: [inKg(10)] }
  const setups = [...stored().setups.slice(1), { ...rack, kind: 'selectable_values' as const }]
  const equipmentProfiles = useTrainingLogStore().userProfile?.equipmentProfiles.map((location) => ({
    ...location,
    equipmentLoadSettings: { ...location.equipmentLoadSettings, setups },
  }))
  await changeProfile({ equipmentProfiles })
  await setupMenu.confirmWeightMenu()
  expect(stored().setups).toEqual(setups)
  expect(stored().plateWeights).not.toContainEqual(inKg(25))
})

test('where plates are counted, the exercise names only those that make a pair', async () => {
  const { loadSetups } = await open(drillIds.barbell, {
    ...buildTestLoadSettings(),
    plateLoadingModeByUnit: { kg: 'limited', lb: 'unlimited' },
    plateInventory: [
      { weight: inKg(5), quantity: 4 },
      { weight: inKg(10), quantity: 2 },
      { weight: inKg(20), quantity: 1 },
    ],
  })
  expect(loadSetups.equipmentDetail.value).toBe('Weight plates 5–10 kg')
})

test('the last dumbbell cannot be switched off, and a progression replaces the rack', async () => {
  const rack = { id: 'rack', revision: 1, equipmentKey: 'dumbbell', label: null, values: [inKg(10)] }
  const { setupMenu, loadSetups } = await open(drillIds.dumbbell, gymWith({ ...rack, kind: 'selectable_values' }))
  setupMenu.openEquipmentSettings()
  await press('10 kg')
  expect(loadSetups.setupInUse.value).toMatchObject(rack)
  await press('Steps of 2 kg', '2 kg')
  expect([loadSetups.setupInUse.value?.revision, loadSetups.equipmentDetail.value]).toEqual([3, '4–28 kg'])
})

test.each([
  ['Only add 27.5 kg', 10, 'per_item', 27.5],
  ['Use Steps of 2.5 kg', 14, 'total', 55],
] as const)('a typed dumbbell of another progression: %s', async (answer, rackSize, weightDisplayMode, typed) => {
  const { presetOffer, type } = await open(drillIds.dumbbell)
  await changeProfile({ weightDisplayMode })
  const goOn = vi.fn()
  type(typed)
  presetOffer.leaveLoadField(goOn)
  expect(presetOffer.offerWording.value?.values).toBe('22.5 · 25 · 27.5 · 30 · 32.5 kg')
  await press(answer)
  expect(listEquipmentSetups(stored(), 'dumbbell')[0]).toHaveProperty('values.length', rackSize)
  expect(goOn).toHaveBeenCalledTimes(1)
  presetOffer.leaveLoadField(goOn)
  expect(goOn).toHaveBeenCalledTimes(2)
})

test('a typed dumbbell joins the rack, but not one with a digit too many', async () => {
  const { presetOffer, type } = await open(drillIds.dumbbell)
  const heaviest = () => {
    const [rack] = listEquipmentSetups(stored(), 'dumbbell')
    return rack?.kind === 'selectable_values' && rack.values.at(-1)
  }
  const before = heaviest()
  type(230)
  presetOffer.leaveLoadField(() => {})
  expect(heaviest()).toEqual(before)
  type(43)
  presetOffer.leaveLoadField(() => {})
  expect(heaviest()).toEqual(inKg(43))
})

test('a machine reaches up to the weight that was typed on it, but not to one with a digit too many', async () => {
  const { presetOffer, loadSetups, type } = await open(drillIds.cable, gymWith(buildTestStack()))
  const range = loadSetups.equipmentDetail.value
  for (const weight of [50, 1100]) {
    type(weight)
    presetOffer.leaveLoadField(() => {})
  }
  expect(loadSetups.equipmentDetail.value).toBe(range)
  type(110)
  presetOffer.leaveLoadField(() => {})
  expect(listEquipmentSetups(stored(), 'cable')).toMatchObject([{ maximum: inKg(110), revision: 2 }])
})

test.each([
  ['a sandbag: no dumbbell is added', drillIds.dumbbell, 43, { revision: 1 }],
  ["the lifter's own machine: its stack reaches up to it", drillIds.machine, 110, { revision: 2, maximum: inKg(110) }],
])('a weight typed for %s', async (_, drillId, weight, setup) => {
  const ownStack = buildTestStack({ equipmentKey: 'machine', variantFamilyId: drillIds.machine })
  const { setups } = buildTestLoadSettings()
  const { presetOffer, loadSetups, loggerDrill, type } = await open(drillId, gymWith(...setups, ownStack))
  const customEquipment = {
    label: 'My own',
    modalityKey: 'other',
    baseEquipmentKey: 'any',
    filterKey: 'custom:my-own',
  } as const
  if (loggerDrill.drill.value) useCatalogStore().upsertDrill({ ...loggerDrill.drill.value, customEquipment })
  type(weight)
  presetOffer.leaveLoadField(() => {})
  expect(loadSetups.setupInUse.value).toMatchObject(setup)
})

test('the lifter is told when a typed dumbbell can’t be added to the rack', async () => {
  const { presetOffer, type } = await open(drillIds.dumbbell)
  refuseWrites()
  type(23)
  presetOffer.leaveLoadField(() => {})
  await expect
    .poll(() => useNotificationStore().notifications)
    .toMatchObject([{ message: 'Could not save equipment selection.' }])
})

test("a day at a location that is gone never writes over another location's equipment", async () => {
  const { presetOffer, type } = await open(drillIds.dumbbell)
  const log = useTrainingLogStore()
  const equipmentProfileSnapshot = { ...log.buildEquipmentProfileSnapshot('gym'), sourceProfileId: 'hotel' }
  log.ingest([dayCopy({ exercises: [], revision: 9, equipmentProfileSnapshot })])
  expect(log.currentEquipmentProfileId).toBe('hotel')
  const before = log.userProfile
  type(23)
  presetOffer.leaveLoadField(() => {})
  expect(log.userProfile).toBe(before)
})

test('a workout without equipment waits for no machine setup, which it has no location to keep in', async () => {
  const { loadSetups } = await open(drillIds.cable, gymWith())
  expect(loadSetups.requiresEquipmentSetupBeforeStart.value).toBe(true)
  const log = useTrainingLogStore()
  const equipmentProfileSnapshot = log.buildEquipmentProfileSnapshot(noEquipmentProfileId)
  log.ingest([dayCopy({ exercises: [], revision: 9, equipmentProfileSnapshot })])
  expect([loadSetups.requiresEquipmentSetupBeforeStart.value, loadSetups.settingsActionable.value]).toEqual([
    false,
    false,
  ])
})

test('a change to total weights doubles a drafted pair, and a change of drill does not', async () => {
  const { type, entered } = await open(drillIds.dumbbell)
  type(20)
  for (const drillId of [drillIds.barbell, drillIds.dumbbell]) {
    goToDrill(drillId)
    await nextTick()
  }
  expect(entered()).toBe('20 kg')
  await changeProfile({ weightDisplayMode: 'total' })
  expect(entered()).toBe('40 kg')
})

test('a bodyweight drill only chooses whether load is added', async () => {
  const { setupMenu, events } = await open(drillIds.pullUp)
  const before = stored()
  setupMenu.openEquipmentSettings()
  await press('With added load', 'Save')
  expect(events).toEqual(['added load: manual', 'confirmed'])
  expect(stored()).toBe(before)
})

test("the lifter's own sandbag goes by its name, and is called no machine", async () => {
  const { setupMenu } = await open(drillIds.machine)
  const catalog = useCatalogStore()
  const equipment = structuredClone(testEquipmentCatalog)
  Object.assign(equipment.equipmentMetaByKey.machine ?? {}, { modalityKey: 'free' })
  const sandbag = { label: 'Sandbag', modalityKey: 'free_weights', baseEquipmentKey: 'machine', filterKey: 'sandbag' }
  catalog.equipmentCatalog = equipment
  catalog.drills = catalog.drills.map((drill) => ({ ...drill, customEquipment: sandbag }) as typeof drill)
  setupMenu.openEquipmentSettings()
  await nextTick()
  expect(document.body.textContent).toMatch(/Sandbag.*Select equipment/)
  expect(document.body.textContent).not.toMatch(/machine/i)
})
