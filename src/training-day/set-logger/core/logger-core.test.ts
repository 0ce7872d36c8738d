import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { createApp, nextTick, ref, shallowReactive, watch } from 'vue'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings, inLb } from '@/domain/equipment/equipment.fixture'
import { closedTiming, dayCopy, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { setLoggerContextKey } from '@/training-day/prescription/logger-context'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { continueDayDrillLocally } from '@/training-log/sets/drill-changes'
import { typedSetsOf } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { persistSetLoggerState, readSetLoggerState } from '../drafts/logger-state'
import type { ExerciseInHand } from '../exercise-in-hand'
import { buildSetAddPayload } from '../payloads/set-payloads'
import { rowDraft } from '../rows/logger-rows'
import { sessionTrendOf } from './drill-figures'
import {
  onStep,
  testDraft,
  testLoggerContext,
  testLoggerPrescription,
  testLoggerState,
  testWeightNotation,
} from './logger.fixture'
import { useDeckRecord } from './use-deck-record'
import { useEntryState } from './use-entry-state'
import { useLoggerDrafts } from './use-logger-drafts'
import { useLoggerDrill } from './use-logger-drill'
import { useLoggerRows } from './use-logger-rows'

const pullUp = 2

const goTo = (drillId: number) =>
  useTrainingLogStore().setRouteContext(
    parseTrainingRouteContext({ params: { dayId: 'day-1', drillId: String(drillId) } }),
  )

function holdDay(fields: Record<string, unknown> = {}) {
  useTrainingLogStore().ingest([
    dayCopy({ exercises: [], trainingGuidance: { defaultMode: 'suggested', drillOverrides: {} }, ...fields }),
  ])
}

function assemble(hand: ExerciseInHand) {
  const machineSetupMissing = ref(false)
  const loggerDrill = useLoggerDrill({ hand })
  const entryState = useEntryState()
  const loggerDrafts = useLoggerDrafts({ hand, loggerDrill })
  const loadSetups = { machineSetupMissing, weightUnit: ref<'kg'>('kg') }
  const loggerRows = useLoggerRows({
    loggerDrill,
    entryState,
    loggerDrafts,
    loadSetups,
    deckRecord: useDeckRecord(loggerDrill),
  })
  const restore = () => loggerDrafts.restore(loggerRows.suggestionsActive.value, testWeightNotation)
  watch(loggerDrill.contextKey, restore, { immediate: true })
  const drafts = () => loggerDrafts.loggerState.value?.drafts
  return { hand, machineSetupMissing, drafts, ...loggerDrill, ...loggerDrafts, ...loggerRows }
}

function open(hand: ExerciseInHand = {}) {
  const opened: ReturnType<typeof assemble>[] = []
  const app = createApp({
    setup() {
      opened.push(assemble(shallowReactive({ exercisePrescription: testLoggerPrescription(), ...hand })))
      return () => null
    },
  })
  app.mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
  const [logger] = opened
  if (!logger) throw new Error('The logger did not open')
  return logger
}

beforeEach(() => {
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
  ]
  goTo(1)
})

test('typed values and a running clock move with the plan, there and back, and are never there twice', async () => {
  holdDay()
  const typed = testDraft('a', { weight: 80 }, onStep('work', 1))
  const timed = testDraft('b', {}, { durationTimerStartedAtMs: 5 })
  const state = testLoggerState({ equipmentLoadSetupId: 'bar', drafts: [typed, timed, testDraft('empty')] })
  persistSetLoggerState(state)
  const logger = open()

  logger.hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'r2' })
  expect([logger.rows.value, logger.getController()]).toEqual([[], null])
  await nextTick()
  expect(readSetLoggerState(logger.contextKey.value ?? '')).toMatchObject({
    drafts: [typed, timed],
    equipmentLoadSetupId: 'bar',
  })

  logger.getController()?.discardDraft('a')
  logger.hand.exercisePrescription = testLoggerPrescription()
  await nextTick()
  expect(logger.drafts()).toEqual([timed])
})

test('what was typed shows also where the plan changed while the exercise was closed, and only once', () => {
  holdDay()
  const typed = testDraft('a', { weight: 80, repetitions: 8 }, onStep('work', 1))
  const ofExercise = { dayId: 'day-1', drillId: 1, workSetCountOverride: 5, plannedWorkSetCount: 3 }
  persistSetLoggerState(testLoggerState({ ...ofExercise, drafts: [typed], equipmentLoadSetupId: 'pounds' }))
  const changed = { exercisePrescription: testLoggerPrescription({ sourceRevision: 'r2' }) }

  expect(open(changed).loggerState.value).toMatchObject({
    drafts: [typed],
    equipmentLoadSetupId: 'pounds',
    workSetCountOverride: 5,
  })
  expect(open().drafts()).toEqual([typed])
  expect(open(changed).drafts()).toEqual([typed])
  expect(typedSetsOf(detailedDay({ dayId: 'day-1', pendingDrillIds: [1] }))).toHaveLength(1)
})

test('a set that could not be removed from the earlier plan does not write over what was typed since', () => {
  holdDay()
  const ofExercise = { dayId: 'day-1', drillId: 1 }
  const contextKey = setLoggerContextKey({ ...testLoggerContext, sourceRevision: 'r2' })
  const latest = testDraft('a', { weight: 85 }, { updatedAt: '2026-03-10T10:05:00.000Z' })
  persistSetLoggerState(testLoggerState({ ...ofExercise, drafts: [testDraft('a', { weight: 80 })] }))
  persistSetLoggerState(testLoggerState({ ...ofExercise, contextKey, drafts: [latest] }))
  expect(open({ exercisePrescription: testLoggerPrescription({ sourceRevision: 'r2' }) }).drafts()).toEqual([latest])
})

test('the empty set that is open in free training stays open when the plan changes', async () => {
  holdDay({ trainingGuidance: { defaultMode: 'free', drillOverrides: {} } })
  const logger = open()
  const opened = logger.getController()?.addManualDraft()
  logger.hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'r2' })
  await nextTick()
  expect(logger.drafts()).toEqual([opened])
})

test.each([
  ['as many sets as before', 3, 5],
  ['another number of sets', 2, 2],
])("the lifter's five sets under a new plan of %s", async (_, plannedWorkSetCount, target) => {
  holdDay()
  const logger = open()
  logger.getController()?.extendSuggestions(5)
  const effectiveTarget = { ...testLoggerPrescription().effectiveTarget, plannedWorkSetCount }
  logger.hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'r2', effectiveTarget })
  await nextTick()
  expect(logger.workSetTarget.value).toBe(target)
})

test('a stored weight keeps its setup when its plan arrives after the logger has opened', async () => {
  holdDay()
  const early = { ...testLoggerContext, sourceRevision: 'early' }
  persistSetLoggerState(testLoggerState({ contextKey: setLoggerContextKey(early), equipmentLoadSetupId: 'kilograms' }))
  persistSetLoggerState(testLoggerState({ equipmentLoadSetupId: 'pounds', drafts: [testDraft('a', { weight: 225 })] }))
  const logger = open({ exercisePrescription: testLoggerPrescription(early) })
  logger.hand.exercisePrescription = testLoggerPrescription()
  await nextTick()
  expect(logger.setupId.value).toBe('pounds')
})

test('an added weight goes with its field', async () => {
  holdDay()
  goTo(pullUp)
  const planned = (sourceRevision: string) => testLoggerPrescription({ drillId: pullUp, sourceRevision })
  const logger = open({
    exercisePrescription: planned('added'),
    manualOptionalLoad: true,
  })
  logger.getController()?.addManualDraft({ addonWeight: 10, repetitions: 6 })
  expect(logger.bodyweightShareSummary.value).toBe('Bodyweight load: 76 kg (95% of 80 kg)')

  Object.assign(logger.hand, { exercisePrescription: planned('bare'), manualOptionalLoad: false })
  await nextTick()
  expect(logger.drafts()).toMatchObject([{ values: { addonWeight: null, repetitions: 6 } }])
})

test.each([
  ['taken', daySet(), 0],
  ['refused', null, 1],
])('a set that is %s after the plan changed under its registration', async (_, answer, draftCount) => {
  holdDay()
  persistSetLoggerState(testLoggerState({ drafts: [testDraft('a', { weight: 80, repetitions: 8, rir: 2 })] }))
  const logger = open()
  const addExercise = async () => {
    useTrainingLogStore().applyDayPatch('day-1', {
      exercises: [daySet({ id: 'a', sourceExerciseInstanceId: 'press' })],
    })
    logger.hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'r2' })
    await nextTick()
    if (!answer) useTrainingLogStore().applyDayPatch('day-1', { exercises: [] })
    return answer
  }
  const input = {
    dayId: 'day-1',
    drillId: 1,
    categoryId: 1,
    sourceExerciseInstanceId: 'press',
    setNumber: 1,
    entryMode: 'live',
    weightUnit: 'kg',
    loadMode: 'weight',
    ownWeightKg: 80,
    percentOwnWeight: null,
    physicalEquipmentCount: 1,
    displayItemCount: 1,
  } as const
  const letGo = logger.holdWhileSubmitted('a')
  await logger
    .getController()
    ?.registerDraft('a', (draft, registeredAt) => buildSetAddPayload({ ...input, draft, registeredAt }), addExercise)
  letGo()
  await nextTick()
  expect(logger.drafts()).toHaveLength(draftCount)
})

test('a draft that was logged just before a crash does not come back', () => {
  holdDay({ exercises: [daySet({ id: 'a', sourceExerciseInstanceId: 'press' })] })
  persistSetLoggerState(testLoggerState({ drafts: [testDraft('a', { weight: 80 }), testDraft('b', { weight: 80 })] }))
  expect(open().drafts()).toMatchObject([{ draftId: 'b' }])
})

test('another drill gets nothing but the numbers that are handed over, and they leave the first', async () => {
  holdDay()
  persistSetLoggerState(
    testLoggerState({
      drafts: [
        testDraft('w', { repetitions: 12 }, onStep('warmup', 1)),
        testDraft('a', { weight: 20, repetitions: 8, rir: 2 }),
        testDraft('b', { note: 'x' }),
      ],
    }),
  )
  const logger = open()
  logger.handOverToVariant(pullUp, true)
  const notation = testWeightNotation.value
  testWeightNotation.value = { ...notation, unit: 'lb' }
  onTestFinished(() => {
    testWeightNotation.value = notation
  })
  goTo(pullUp)
  await nextTick()
  expect(logger.drafts()).toMatchObject([
    { ...onStep('work', 1), values: { weight: 44.09, repetitions: 8, rir: null } },
  ])
  goTo(1)
  await nextTick()
  expect(logger.drafts()).toMatchObject([{ draftId: 'w' }, { draftId: 'b' }])
})

test.each([
  ['three planned sets', null, 2],
  ["the lifter's own five", 5, 4],
])('of %s, those that are left go on with another drill', (_, ownSetCount, left) => {
  holdDay({ exercises: [daySet({ sourceExerciseInstanceId: 'press' })] })
  const logger = open()
  if (ownSetCount) logger.getController()?.extendSuggestions(ownSetCount)
  logger.handOverToVariant(pullUp, false)
  const log = useTrainingLogStore()
  continueDayDrillLocally(log.sharedState(), 'day-1', 1, pullUp)

  expect(log.getDayById('day-1')?.freeSessionExerciseSegments).toMatchObject([
    { drillId: 1, sets: 1 },
    { drillId: pullUp, sets: left },
  ])
  expect(readSetLoggerState(logger.contextKey.value ?? '')?.workSetCountOverride).toBeNull()
})

test('a set that went on to a variant is not left in the shortened plan, and is back when the switch is undone', async () => {
  holdDay()
  persistSetLoggerState(testLoggerState({ drafts: [testDraft('a', { repetitions: 8 }, onStep('work', 2))] }))
  const logger = open()
  logger.handOverToVariant(pullUp, false)
  logger.hand.exercisePrescription = testLoggerPrescription({ sourceRevision: 'shortened' })
  await nextTick()
  expect(logger.drafts()).toEqual([])

  logger.hand.exercisePrescription = testLoggerPrescription()
  await nextTick()
  expect(logger.drafts()).toMatchObject([{ draftId: 'a' }])
})

test("a setup that is gone gives way to one in the lifter's unit, at once", () => {
  const equipmentLoadSettings = buildTestLoadSettings('kg', {
    setups: [buildTestBar(inLb(45), 'pounds'), buildTestBar()],
    setupSelections: [],
  })
  holdDay()
  const snapshot = {
    sourceProfileId: 'gym',
    sourceProfileName: 'Gym',
    selectedEquipmentKeys: ['barbell'],
    availableVariantFamilyIds: [],
    equipmentLoadSettings,
    capturedAt: '2026-03-10T10:00:00.000Z',
  }
  useTrainingLogStore().applyDayPatch('day-1', { equipmentProfileSnapshot: snapshot })
  const state = testLoggerState({ equipmentLoadSetupId: 'sold', suggestionsEnabled: true })
  persistSetLoggerState(state)
  open()
  expect(readSetLoggerState(state.contextKey)?.equipmentLoadSetupId).toBe('bar')
})

test('a past workout opens with one empty row, which stays away once it is removed', () => {
  holdDay({ entryMode: 'historical', detailLoaded: true })
  const logger = open()
  expect([logger.guidanceAvailable.value, logger.editorDrafts.value.length]).toEqual([false, 1])
  logger.getController()?.discardDraft(rowDraft(logger.activeRow.value)?.draftId ?? '')
  expect(open().editorDrafts.value).toEqual([])
})

test('a past workout whose sets are read late gets no empty row below them', async () => {
  holdDay({ entryMode: 'historical', detailLoaded: false })
  const logger = open()
  holdDay({ entryMode: 'historical', exercises: [daySet({ sourceExerciseInstanceId: 'press' })] })
  await nextTick()
  expect([logger.loggedSets.value.length, logger.editorDrafts.value]).toEqual([1, []])
})

test('an empty draft shows only in free training, and started work sets count', async () => {
  holdDay()
  const drafts = [
    testDraft('empty'),
    testDraft('a', { weight: 80 }, onStep('work', 1)),
    testDraft('light', { rir: 10 }, onStep('work', 2)),
    testDraft('e', { weight: 1 }, { editorOnly: true }),
  ]
  persistSetLoggerState(testLoggerState({ drafts }))
  const logger = open()
  expect([
    logger.activeRow.value?.key,
    logger.warmupAvailable.value,
    logger.countedWorkSets.value,
    logger.workSetTarget.value,
  ]).toEqual(['suggestion:warmup:warmup:1', true, 1, 3])

  useTrainingLogStore().applyDayPatch('day-1', { trainingGuidance: { defaultMode: 'free', drillOverrides: {} } })
  await nextTick()
  expect([logger.activeRow.value?.key, logger.loggerState.value?.suggestionsEnabled]).toEqual(['draft:empty', false])
})

test('a machine without a setup is suggested no load, not even for an extra set, and typing rebuilds only the rows', () => {
  holdDay()
  const logger = open()
  logger.machineSetupMissing.value = true
  const [prescription, sets] = [logger.prescriptionInUse.value, logger.loggedSets.value]
  logger.getController()?.extendSuggestions(4)
  expect(logger.rows.value.map((row) => row.rowType === 'suggestion' && row.guidance.load)).toEqual(Array(5).fill(null))
  expect(logger.prescriptionInUse.value).toBe(prescription)
  expect(logger.loggedSets.value).toBe(sets)
})

test.each([
  [125, 'up', '+25%', {}],
  [100.4, 'equal', '0%', {}],
  [50, 'down', '−50%', {}],
  [125, 'down', '−34%', closedTiming()],
])('a first set of %d against one of 100.4, and in the end against both, is %s', (hss, direction, label, timing) => {
  const exercises = [daySet({ hss }), daySet({ id: 'refused', hss: 1, optimisticSyncStatus: 'failed' })]
  const day = detailedDay({ ...timing, exercises })
  const otherDrill = detailedDay({ exercises: [daySet({ drillId: 2, hss: 5 })] })
  const previous = detailedDay({
    exercises: [
      daySet({ id: 'second', setNumber: 3, hss: 90 }),
      daySet({ id: 'first', setNumber: 2, hss: 100.4 }),
      daySet({ id: 'warm-up', setNumber: 1, rir: 10, hss: 3 }),
    ],
  })
  expect(sessionTrendOf(day, 1, [day, otherDrill, previous])).toEqual({ direction, label })
})

test('neither a warm-up nor an easier workout is compared with the sets of last time, nor these with an easier one', () => {
  const previous = detailedDay({ exercises: [daySet({ hss: 1 })] })
  const warmedUp = detailedDay({ exercises: [daySet({ rir: 10, hss: 1 })] })
  const easier = { ...previous, activeProgramSession: runningSession('day', { phase: 'deload' }) }
  expect([warmedUp, easier].map((day) => sessionTrendOf(day, 1, [day, previous]))).toEqual([null, null])
  const today = detailedDay({ exercises: [daySet({ hss: 2 })] })
  expect(sessionTrendOf(today, 1, [today, easier, detailedDay({ exercises: [daySet({ hss: 4 })] })])?.label).toBe(
    '−50%',
  )
})
