import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { createApp, nextTick, shallowReactive } from 'vue'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayCopy } from '@/domain/training-days/training-day.fixture'
import type { WeightUnit } from '@/domain/units/load-value'
import type { CapacityState, ExercisePrescription } from '@/planning/prescription/prescription-types'
import { clearLargeCacheEntry } from '@/services/cache/large-cache'
import { cacheOwnerKey, writeLocalCacheValue } from '@/services/cache/local-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import { lifter } from '@/training-log/profile/profile.fixture'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { askedWorkSetCount } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { testLoggerPrescription, testStepLoad } from './core/logger.fixture'
import { confirmableDraftFields, type SetDraftValues } from './drafts/draft-types'
import { emptyDraftValues } from './drafts/draft-values'
import type { ExerciseInHand } from './exercise-in-hand'
import { isOpenRow } from './rows/logger-rows'
import { type SetLogger, useSetLogger } from './use-set-logger'

const [press, pullUp, plank, dumbbellPress, assistedPullUp, sidePlank] = [1, 2, 3, 4, 5, 6]
const steps = testLoggerPrescription().remainingWorkSteps
const notSaved = 'The set could not be saved locally. Try again.'

// Ten repetitions at 100 kg.
const summary = {
  capacityOneRm: 133.4,
  capacityOneRmMin: 133.4,
  capacityOneRmMax: 133.4,
  capacitySupport: 'strong',
  totalHistoryDayCount: 6,
} as LoadPrescriptionSummary
const drillCapacity: CapacityState = {
  state: 'ready',
  summary,
  evidenceSnapshotKey: null,
  evidenceSourceMutationRevision: null,
}

const loggedSets = () => useTrainingLogStore().getCurrentDay?.exercises ?? []

function goTo(drillId: number) {
  useTrainingLogStore().setRouteContext(
    parseTrainingRouteContext({ params: { dayId: 'day-1', drillId: String(drillId) } }),
  )
  return nextTick()
}

function open(given: ExerciseInHand = {}, day: Partial<TrainingDay> = {}) {
  const log = useTrainingLogStore()
  log.ingest([dayCopy({ exercises: [], trainingGuidance: { defaultMode: 'suggested', drillOverrides: {} } })])
  Object.assign(log.days[0] ?? {}, day)
  const hand = shallowReactive<ExerciseInHand>({
    exercisePrescription: testLoggerPrescription({ remainingWarmupSteps: [] }),
    ...given,
  })
  const addExercise = vi.fn((request: AddExerciseRequest) => log.addExercise(request))
  const opened: SetLogger[] = []
  const app = createApp({
    setup() {
      opened.push(useSetLogger(hand, { onReviewConfirmed() {}, onOptionalLoadChange() {}, onLiveStartCancelled() {} }))
      return () => null
    },
  })
  app.provide(trainingShellKey, { addExercise } as Partial<TrainingShellContext> as TrainingShellContext)
  app.mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
  const [logger] = opened
  if (!logger) throw new Error('The logger did not open')

  const card = logger.cardEntry
  function enter(values: Partial<SetDraftValues>) {
    card.ensureActiveDraft()
    for (const field of confirmableDraftFields)
      if (values[field] !== undefined) card.updateActiveField(field, values[field])
  }
  async function type(...entries: string[]) {
    await nextTick()
    for (const digits of entries) {
      for (const digit of digits) logger?.activeEntry.keypad.padBindings.value.onDigit(digit)
      void logger?.setRegistration.advanceFromKeypad()
      await nextTick()
    }
  }
  const openRows = () => logger.loggerRows.visibleRows.value.filter(isOpenRow)
  return { ...logger, ...logger.setRegistration, addExercise, card, enter, type, openRows }
}

afterEach(() => void vi.restoreAllMocks())
beforeEach(async () => {
  await clearLargeCacheEntry()
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.drills = [
    buildTestDrill(),
    buildTestDrill({
      id: pullUp,
      calisthenics: true,
      percentOwnWeight: 95,
      equipmentDetails: [equipmentRow('pull_up_bar')],
    }),
    buildTestDrill({ id: plank, unitId: 5, equipmentDetails: [] }),
    buildTestDrill({ id: sidePlank, unitId: 5, equipmentDetails: [] }),
    buildTestDrill({ id: assistedPullUp, loadModifier: 'assisted', percentOwnWeight: 95, equipmentDetails: [] }),
    buildTestDrill({ id: dumbbellPress, defaultEquipmentCount: 2, equipmentDetails: [equipmentRow('dumbbell')] }),
  ]
  await goTo(press)
})

test('a set is asked for what it lacks, and logged once by a double tap', async () => {
  const logger = open()
  logger.enter({ weight: 80 })
  await logger.registerActiveSet()
  await logger.type('8')
  const logging = logger.registerActiveSet()
  expect([logger.effortPrompts.rirPadOpen.value, loggedSets()]).toEqual([true, []])

  logger.effortPrompts.chooseRir(2)
  await Promise.all([logging, logger.registerActiveSet()])
  expect(loggedSets()).toMatchObject([{ load: { value: 80, unit: 'kg' }, repetitions: 8, rir: 2, setNumber: 1 }])
  expect(logger.addExercise.mock.lastCall?.[0]).toMatchObject({ prescriptionSnapshot: { steps: { length: 3 } } })
  expect(logger.suggestionValues.completedSets.value[0]?.label).toBe('80 kg × 8 reps')
})

test('a set that lacks nothing is in the log before the first wait, so the summary is drawn only once', () => {
  const logger = open()
  logger.enter({ weight: 80, repetitions: 8, rir: 2 })
  void logger.registerActiveSet()
  expect(loggedSets()).toHaveLength(1)
})

test.each([
  ['sets that turn out to be of another variant are as many as before', true, 2],
  ['a switch to another variant leaves the number to its plan', false, null],
])('%s', async (_, isCorrection, setCount) => {
  const logger = open()
  logger.loggerDrafts.getController()?.extendSuggestions(2)
  logger.leaving.prepareForVariantChange(pullUp, { isCorrection })
  await goTo(pullUp)
  expect(logger.loggerRows.workSetTarget.value).toBe(setCount)
})

test('where nothing is prescribed, the rounds that are left can be changed after a correction of the variant', async () => {
  await goTo(plank)
  const logger = open({ exercisePrescription: null })
  const addRound = () => logger.rowActions.setupControlsOverride.value?.onStep(1)
  for (let round = 0; round < 4; round++) addRound()
  logger.enter({ minute: 1 })
  await logger.registerActiveSet()

  logger.leaving.prepareForVariantChange(sidePlank, { isCorrection: true })
  await goTo(sidePlank)
  expect(logger.loggerRows.workSetTarget.value).toBe(3)
  addRound()
  expect(logger.loggerRows.workSetTarget.value).toBe(4)
  expect(askedWorkSetCount(useTrainingLogStore().days[0] ?? expect.unreachable(), sidePlank)).toBeNull()
})

test('where nothing is prescribed, the rounds can be changed after a return to suggestions', async () => {
  await goTo(plank)
  const trainingGuidance = { defaultMode: 'free', drillOverrides: {} } as const
  const logger = open({ exercisePrescription: null }, { trainingGuidance, detailLoaded: true })
  logger.deckRecord.setFreeWorkSetTarget(4)
  logger.enter({ minute: 1 })
  expect(await logger.rowActions.toggleGuidanceMode()).toBe(true)
  logger.rowActions.setupControlsOverride.value?.onStep(1)
  expect(logger.loggerRows.workSetTarget.value).toBe(5)
})

test.each(['is refused', 'throws'])(
  'when the save %s, the set stays on its card and a second try logs it',
  async (failure) => {
    const logger = open()
    logger.enter({ weight: 80, repetitions: 8, rir: 2 })
    const refusal =
      failure === 'is refused' ? refuseWrites() : logger.addExercise.mockRejectedValueOnce(new Error('broken'))
    expect(await logger.registerActiveSet()).toBe(false)
    expect([logger.entryState.loggerMessage.value, loggedSets()]).toEqual([notSaved, []])
    expect(logger.suggestionValues.liveDeckCards.value[0]).toMatchObject({ weight: 80, repetitions: 8, rir: 2 })

    refusal.mockRestore()
    expect(await logger.registerActiveSet()).toBe(true)
    expect([logger.entryState.loggerMessage.value, loggedSets().length]).toEqual(['', 1])
  },
)

test('the deck waits for the question about the load: "Change" logs nothing, "Use anyway" stores the review', async () => {
  const logger = open({ drillCapacity })
  logger.enter({ weight: 100, repetitions: 30, rir: 2 })
  const changeValue = vi.fn(() => Promise.resolve(false))
  const changed = logger.registerActiveSet(changeValue)
  logger.loadSanity.change()
  expect([await changed, changeValue.mock.lastCall, loggedSets()]).toEqual([false, ['weight'], []])

  const accepted = logger.registerActiveSet()
  logger.loadSanity.useAnyway()
  logger.loadSanity.useAnyway()
  expect(await accepted).toBe(true)
  expect(logger.addExercise.mock.calls).toMatchObject([
    [{ anomalyReview: { reason: 'far_above_capacity', totalWeightKg: 100, repetitions: 30 } }],
  ])
})

test.each([
  [
    'who has vouched for a weight',
    [
      [200, 8, 2],
      [200, 9, 2],
      [210, 6, 2],
      [300, 8, 2],
    ],
    [true, false, false, true],
  ],
  [
    'who has vouched for a weak day',
    [
      [100, 4, 3],
      [100, 3, 3],
      [95, 4, 2],
      [95, 4, 9],
      [10, 4, 2],
    ],
    [true, false, false, false, true],
  ],
  [
    'who has vouched for an easy set',
    [
      [100, 9, 4],
      [100, 8, 2],
      [100, 6, 0],
    ],
    [true, false, true],
  ],
  [
    'whose sets to failure get shorter',
    [
      [100, 9, 0],
      [100, 8, 0],
      [100, 7, 0],
    ],
    [false, false, false],
  ],
])('%s is not asked about it after each set', async (_, sets, asked) => {
  const logger = open({ drillCapacity })
  const wasAsked: boolean[] = []
  for (const [weight, repetitions, rir] of sets) {
    logger.enter({ weight, repetitions, rir })
    const logging = logger.registerActiveSet()
    wasAsked.push(logger.loadSanity.loadSanityInsight.value !== null)
    logger.loadSanity.useAnyway()
    await logging
  }
  expect(wasAsked).toEqual(asked)
})

test.each([
  ['the first set is', 0, 80, {}, true],
  ['a later one is not', 1, 80, {}, false],
  ['one beyond the plan is not', 3, 80, {}, false],
  ['one of "6–8", as a plan of eight reads, is not', 1, 80, { repMin: 8, repMax: 8 }, false],
  ['one at a weight as it is shown is not', 1, 80, { load: testStepLoad(80.04) }, false],
  ['a later one with less weight is', 1, 60, {}, true],
])(
  'who does what was asked for, and had more left by the history: %s asked about',
  async (_, done, weight, asked, isAsked) => {
    const exercisePrescription = testLoggerPrescription({
      remainingWarmupSteps: [],
      remainingWorkSteps: steps.slice(done).map((step) => ({ ...step, ...asked })),
      completedWorkSetCount: done,
    })
    const { enter, registerActiveSet, loadSanity } = open({ drillCapacity, exercisePrescription })
    enter({ weight, repetitions: 7, rir: 2 })
    void registerActiveSet()
    expect(loadSanity.loadSanityInsight.value !== null).toBe(isAsked)
  },
)

test('who does what an easier week asked for is not told that more was left', () => {
  const activeProgramSession = { phase: 'deload' } as ActiveProgramSession
  const { enter, registerActiveSet, loadSanity } = open({ drillCapacity }, { activeProgramSession })
  enter({ weight: 80, repetitions: 7, rir: 2 })
  void registerActiveSet()
  expect(loadSanity.loadSanityInsight.value).toBeNull()
})

test('a set that left eight or more is no warm-up where it was meant to be easy', async () => {
  const exercisePrescription = testLoggerPrescription({
    remainingWarmupSteps: [],
    easyWork: { effectiveKg: 80, repetitions: 8 },
  })
  const { enter, registerActiveSet } = open({ exercisePrescription })
  enter({ weight: 80, repetitions: 8, rir: 10 })
  await registerActiveSet()
  expect(loggedSets()).toMatchObject([{ rir: 8 }])
})

test.each([
  ['as heavy as it asks for raises no doubt', 80, false],
  ['heavier than it asks for does', 85, true],
])('where the plan dares more than the history, a first set %s', (_, weight, isAsked) => {
  const weaker = { ...summary, capacityOneRm: 90, capacityOneRmMin: 90, capacityOneRmMax: 90 }
  const { enter, registerActiveSet, loadSanity } = open({ drillCapacity: { ...drillCapacity, summary: weaker } })
  enter({ weight, repetitions: 8, rir: 3 })
  void registerActiveSet()
  expect(loadSanity.loadSanityInsight.value !== null).toBe(isAsked)
})

test('help that carries more than the body leads back to the weight, and is told of until it is less', async () => {
  await goTo(assistedPullUp)
  const logger = open()
  logger.enter({ weight: 90, repetitions: 8, rir: 2 })
  const changeValue = vi.fn(() => Promise.resolve(false))
  expect([await logger.registerActiveSet(changeValue), changeValue.mock.lastCall]).toEqual([false, ['weight']])
  expect(logger.entryState.loggerMessage.value).toBe('Check the values in this set.')
  logger.enter({ weight: 20 })
  expect([logger.entryState.loggerMessage.value, await logger.registerActiveSet()]).toEqual(['', true])
})

test('a set is logged that was lifted with a lighter bar than the one that the location lists', async () => {
  const gym = normalizeEquipmentProfile({
    id: 'gym',
    selectedEquipmentKeys: ['barbell'],
    equipmentLoadSettings: buildTestLoadSettings(),
  })
  await saveUserProfile(useTrainingLogStore().sharedState(), { ...lifter, equipmentProfiles: [gym] }).localPersistence
  const logger = open()
  expect(logger.loadSetups.selectedBarSetup.value?.emptyWeight.value).toBe(20)
  logger.enter({ weight: 15, repetitions: 8, rir: 2 })
  expect(await logger.registerActiveSet()).toBe(true)
})

test('after a break, weight added by hand is judged by the same strength as the body alone', async () => {
  await goTo(pullUp)
  const load = {
    mode: 'bodyweight_addon',
    percentOwnWeight: 95,
    baseLoadKg: 76,
    addonLoadMinKg: 0,
    addonLoadMaxKg: 0,
    suggestedAddonLoadKg: 0,
    equipmentCount: 1,
    weightDisplayMode: 'total',
  } as const
  const logger = open({
    exercisePrescription: testLoggerPrescription({
      drillId: pullUp,
      remainingWarmupSteps: [],
      remainingWorkSteps: steps.map((step) => ({ ...step, load })),
    }),
    drillCapacity: { ...drillCapacity, summary: { ...summary, evidenceOneRm: 110, capacityOneRm: 90 } },
    manualOptionalLoad: true,
  })
  logger.enter({ addonWeight: 2.5 })
  expect(logger.suggestionValues.liveDeckCards.value[0]).toMatchObject({
    suggestedRepetitionsMin: 6,
    suggestedRepetitionsMax: 8,
  })
})

test('a load that was accepted on the keypad is not asked about again after the RIR', async () => {
  const logger = open({ drillCapacity })
  logger.activeEntry.selectRowField(logger.loggerRows.activeRow.value)
  await logger.type('100', '30')
  expect(logger.loadSanity.loadSanityInsight.value?.id).toBe('far_above_capacity')
  logger.loadSanity.useAnyway()
  await expect.poll(() => logger.effortPrompts.rirPadOpen.value).toBe(true)
  logger.effortPrompts.chooseRir(2)
  await expect.poll(loggedSets).toMatchObject([{ repetitions: 30, rir: 2 }])
})

test('questions end with their exercise, and with the deck, and the values are there on return', async () => {
  const logger = open({ drillCapacity })
  logger.enter({ weight: 100, repetitions: 30, rir: 2 })
  const waiting = logger.registerActiveSet()
  logger.effortPrompts.openRirEstimate()
  await nextTick()
  await goTo(pullUp)
  expect(await waiting).toBe(false)
  expect([logger.loadSanity.loadSanityInsight.value, logger.effortPrompts.isPromptOpen.value]).toEqual([null, false])

  await goTo(press)
  logger.hand.startActive = true
  await nextTick()
  const waitingOnDeck = logger.registerActiveSet()
  logger.hand.startActive = false
  expect(await waitingOnDeck).toBe(false)
  expect(logger.suggestionValues.liveDeckCards.value[0]).toMatchObject({ weight: 100, repetitions: 30 })
  expect(loggedSets()).toEqual([])
})

test('skipping the RIR is explained until the lifter asks not to be told', async () => {
  writeLocalCacheValue(cacheOwnerKey, 'anna')
  const { enter, effortPrompts, registerActiveSet } = open({ exercisePrescription: null })
  enter({ weight: 80, repetitions: 8 })
  const first = registerActiveSet()
  effortPrompts.requestRirSkip()
  expect([effortPrompts.rirSkipExplanationOpen.value, loggedSets()]).toEqual([true, []])
  effortPrompts.rirSkipDontShowAgain.value = true
  effortPrompts.confirmRirSkip()
  await first

  enter({ weight: 80, repetitions: 7 })
  const second = registerActiveSet()
  effortPrompts.requestRirSkip()
  await second
  expect(loggedSets()).toMatchObject([
    { stopReason: 'skip_rir', setNumber: 1 },
    { stopReason: 'skip_rir', setNumber: 2 },
  ])
})

test('a first pull-up asks for the body weight and is then logged once, also when that changes the plan', async () => {
  await goTo(pullUp)
  const planned = (sourceRevision: string) =>
    testLoggerPrescription({ drillId: pullUp, sourceRevision, remainingWarmupSteps: [] })
  const logger = open({ exercisePrescription: planned('before') }, { ownWeight: { value: 0, unit: 'kg' } })
  logger.enter({ repetitions: 6, rir: 1, addonWeight: 10 })
  const unanswered = logger.registerActiveSet()
  expect(logger.dayBodyweight.isAsked.value).toBe(true)
  logger.dayBodyweight.reset()
  expect([await unanswered, loggedSets()]).toEqual([false, []])

  const logging = logger.registerActiveSet()
  useTrainingLogStore().currentOwnWeight = 80
  logger.hand.exercisePrescription = planned('after')
  expect(await logging).toBe(true)
  expect(loggedSets()).toMatchObject([{ repetitions: 6, load: { value: 76 }, addonLoad: null }])
})

test('a set whose exercise is left while the day gets its body weight stays there, entered and not logged', async () => {
  await goTo(pullUp)
  useTrainingLogStore().currentOwnWeight = 80
  const logger = open({}, { ownWeight: { value: 0, unit: 'kg' } })
  logger.enter({ repetitions: 6, rir: 1 })
  const logging = logger.registerActiveSet()
  await goTo(press)
  expect([await logging, loggedSets()]).toEqual([false, []])
  await goTo(pullUp)
  expect(logger.suggestionValues.liveDeckCards.value[0]).toMatchObject({ repetitions: 6, rir: 1 })
})

test('a clock keeps its set from being logged, and can be stopped after the plan has changed under it', async () => {
  await goTo(plank)
  const planned = (sourceRevision: string) =>
    testLoggerPrescription({ drillId: plank, sourceRevision, remainingWarmupSteps: [] })
  const logger = open({ exercisePrescription: planned('before') })
  expect(logger.card.startDurationTimer(null)).toBe(true)
  logger.activeEntry.changeRowField(logger.openRows()[2] ?? expect.unreachable(), 'second', 20)
  expect([logger.card.startDurationTimer(null), await logger.registerActiveSet()]).toEqual([false, false])

  logger.hand.exercisePrescription = planned('after')
  await nextTick()
  expect([logger.card.finishDurationTimer(75.8), await logger.registerActiveSet()]).toEqual([true, true])
  expect(logger.addExercise.mock.lastCall?.[0]).toMatchObject({ minute: 1, second: 15 })
})

test.each<[string, number, Partial<ExercisePrescription>]>([
  ['another phone logs its step', 1, { completedWorkSetCount: 2, remainingWorkSteps: steps.slice(2) }],
  ['an earlier set is deleted or refused', 3, { completedWorkSetCount: 0, remainingWorkSteps: steps }],
  ['no set is left in the plan', 1, { remainingWorkSteps: [], projectionState: 'target_only' }],
])('the card being filled in stays open when %s, one of the %i left', async (_, count, change) => {
  const planned = (fields: Partial<ExercisePrescription>) =>
    testLoggerPrescription({
      remainingWarmupSteps: [],
      completedWorkSetCount: 1,
      remainingWorkSteps: steps.slice(1),
      ...fields,
    })
  const logger = open({ presentation: 'deck', exercisePrescription: planned({}) })
  logger.enter({ weight: 82.5 })
  const [opened] = logger.suggestionValues.liveDeckCards.value
  logger.hand.exercisePrescription = planned(change)
  await nextTick()
  const cards = logger.suggestionValues.liveDeckCards.value
  expect([cards.length, cards[0]]).toMatchObject([count, { key: opened?.key, weight: 82.5 }])
})

test('the editor logs its drafts in order, without a RIR', async () => {
  const logger = open({}, { entryMode: 'historical', detailLoaded: true })
  logger.editorBindings.value.addDraft(emptyDraftValues())
  const filled = (index: number, weight: number) => {
    const { draftId } = logger.loggerRows.editorDrafts.value[index] ?? expect.unreachable()
    logger.loggerDrafts.updateDraftValues(draftId, { ...emptyDraftValues(), weight, repetitions: 5 })
    return logger.loggerRows.editorDrafts.value[index] ?? expect.unreachable()
  }
  expect(await logger.registerEditorDraft(filled(1, 60))).toBe('Finish or discard the set you already started.')
  expect(await logger.registerEditorDraft(filled(0, 2001))).toBe('Check the values in this set.')
  expect(await logger.registerEditorDraft(filled(0, 50))).toBeNull()
  expect([loggedSets().length, logger.loggerRows.editorDrafts.value[0]?.values.weight]).toEqual([1, 60])
})

test('a weight is copied onward, a set removed, and more are asked for', async () => {
  const { activeEntry, rowActions, openRows, loggerRows } = open()
  const weights = () => openRows().map((row) => row.draft?.values.weight ?? null)
  activeEntry.changeRowField(openRows()[1] ?? expect.unreachable(), 'weight', 70)
  activeEntry.changeRowField(openRows()[0] ?? expect.unreachable(), 'weight', 80)
  await activeEntry.focusField('weight')
  rowActions.copyActiveValueToFollowingDrafts()
  rowActions.removeRow(openRows()[1] ?? expect.unreachable())
  expect(weights()).toEqual([80, 80])

  rowActions.setupControlsOverride.value?.onStep(-1)
  rowActions.setupControlsOverride.value?.onStep(1)
  await rowActions.addSet()
  expect([weights(), loggerRows.activeDraft.value?.suggestionOrdinal]).toEqual([[80, 80, null, null], 4])
})

test('no set is added beyond what an injury allows', async () => {
  const { safety } = testLoggerPrescription()
  const logger = open({
    exercisePrescription: testLoggerPrescription({
      remainingWarmupSteps: [],
      safety: { ...safety, state: 'reload_adjusted' },
    }),
  })
  await logger.rowActions.addSet()
  expect([logger.openRows().length, logger.entryState.loggerMessage.value]).toEqual([
    3,
    expect.stringContaining('safety limit'),
  ])
})

test('a key press keeps the list of weights', () => {
  const { enter, suggestionValues } = open()
  const options = suggestionValues.weightOptions.value
  enter({ weight: 85 })
  expect(suggestionValues.weightOptions.value).toBe(options)
})

test('a sandbag is offered in its own weights, not in those of the dumbbells that it is filed under', async () => {
  const log = useTrainingLogStore()
  const gym = normalizeEquipmentProfile({
    id: 'gym',
    selectedEquipmentKeys: ['dumbbell'],
    equipmentLoadSettings: buildTestLoadSettings(),
  })
  await saveUserProfile(log.sharedState(), { ...lifter, equipmentProfiles: [gym] }).localPersistence
  const customEquipment = {
    label: 'Sandbag',
    modalityKey: 'free_weights',
    baseEquipmentKey: 'dumbbell',
    filterKey: 'custom:dumbbell:sandbag',
  } as const
  useCatalogStore().upsertDrill(
    buildTestDrill({ id: dumbbellPress, customEquipment, equipmentDetails: [equipmentRow('dumbbell')] }),
  )
  await goTo(dumbbellPress)
  const { enter, suggestionValues } = open()
  enter({ weight: 25 })
  expect(suggestionValues.weightOptions.value.quickChoices).toEqual(expect.arrayContaining([24, 25, 26, 27]))
})

test.each([
  [{ weightDisplayMode: 'total' }, 40],
  [{ preferredWeightUnit: 'lb' }, 44.09],
] as const)('a typed pair of 20 kg stays that through %o, with its exercise open or not', async (change, rewritten) => {
  const log = useTrainingLogStore()
  async function changeProfile(changes: Partial<UserProfilePayload>) {
    const payload = log.buildUserProfilePayload(changes)
    if (payload) await saveUserProfile(log.sharedState(), payload).localPersistence
  }
  await saveUserProfile(log.sharedState(), lifter).localPersistence
  await goTo(dumbbellPress)
  const { loggerDrafts } = open()
  const weight = () => loggerDrafts.loggerState.value?.drafts[0]?.values.weight
  loggerDrafts.getController()?.addManualDraft({ weight: 20 })
  await changeProfile(change)
  expect(weight()).toBe(rewritten)

  await goTo(press)
  await changeProfile({ weightDisplayMode: 'per_item', preferredWeightUnit: 'kg' })
  await goTo(dumbbellPress)
  expect(weight()).toBe(20)
})

test('a typed 20 kg stays that when the dumbbells turn out to be in pounds, and the plan changes with them', async () => {
  const log = useTrainingLogStore()
  await saveUserProfile(log.sharedState(), lifter).localPersistence
  await goTo(dumbbellPress)
  const planned = (sourceRevision: string) => testLoggerPrescription({ drillId: dumbbellPress, sourceRevision })
  const logger = open({ exercisePrescription: planned('before') })
  logger.enter({ weight: 20 })
  const rackIn = (unit: WeightUnit) => ({
    id: `rack-${unit}`,
    revision: 1,
    equipmentKey: 'dumbbell',
    label: null,
    kind: 'selectable_values' as const,
    values: [{ value: 45, unit }],
  })
  async function changeRack(unit: WeightUnit) {
    const { id, equipmentLoadSettings } = log.userProfile?.equipmentProfiles[0] ?? expect.unreachable()
    const setups = [rackIn(unit)]
    const changes = { selectedEquipmentKeys: ['dumbbell'], equipmentLoadSettings: { ...equipmentLoadSettings, setups } }
    await updateEquipmentProfile(log.sharedState(), id, changes)?.localPersistence
  }
  const weight = () => logger.suggestionValues.liveDeckCards.value[0]?.weight
  await changeRack('lb')
  expect(weight()).toBe(44.09)

  const changed = changeRack('kg')
  logger.hand.exercisePrescription = planned('after')
  await changed
  expect(weight()).toBe(20)

  logger.hand.exercisePrescription = planned('later')
  logger.setupMenu.applySetupChoice(rackIn('lb'))
  await nextTick()
  expect(weight()).toBe(20)
})
