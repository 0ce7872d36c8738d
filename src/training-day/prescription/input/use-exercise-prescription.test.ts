import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { buildTestDrill, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildTestLoadSettings, inKg } from '@/domain/equipment/equipment.fixture'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import { activeProgramExerciseFixture, freeSegmentFixture } from '@/domain/plans/plans.fixture'
import type { ProgramPhase } from '@/domain/plans/program-types'
import { suggestedExerciseFixture, suggestionFixture } from '@/domain/plans/suggestion.fixture'
import { evidenceDate } from '@/domain/prescription/prescription.fixture'
import { drillEvidenceFingerprint, drillEvidenceSchemaVersion } from '@/domain/sets/evidence-fingerprint'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { warmupRir } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { buildInjuryContext } from '@/planning/prescription/input/injury-context'
import {
  enteredLoads,
  prescriptionFixture,
  setTargetsOf,
  steadyHistory,
} from '@/planning/prescription/prescription.fixture'
import { buildFrozenAnchor, freezeReasonFor } from '@/planning/prescription/targets/frozen-anchor'
import {
  gymCatalog,
  gymLifter,
  lifts,
  sealedSnapshot,
  suggestionNow,
} from '@/planning/suggestion/daily-suggestion.fixture'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { learnDayId } from '@/services/day-ids'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { installDays } from '@/training-log/store/day-list'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { setLoggerContextForDrill, setLoggerContextKey } from '../logger-context'
import { resolveEvidenceFreshness } from './day-evidence'
import { findLastAddedLoad, readOptionalLoadChoice, writeOptionalLoadChoice } from './optional-load'
import { usePrescriptionPreviewStore } from './prescription-preview-store'
import { type ExercisePrescriptionOptions, useExercisePrescription } from './use-exercise-prescription'

const { bench, squat } = lifts
const anchorsKey = 'exercise-prescription-anchors-v9'
const storedAnchors = () => recordOrEmpty(loadLocalCacheJson(anchorsKey))

const benchHistory = (workSetCount = 3) =>
  sealedSnapshot({
    drillEvidence: [
      {
        drillId: bench.id,
        evidenceSchemaVersion: drillEvidenceSchemaVersion,
        drillEvidenceInputFingerprint: drillEvidenceFingerprint(bench),
        totalWorkSetCount: 6 * workSetCount,
        starterEvidenceDays: steadyHistory.evidenceDays.map((day) => ({ ...day, workSetCount })),
        totalHistoryDayCount: 6,
        latestSessionDate: evidenceDate(3),
        latestCapacityObservationDate: evidenceDate(3),
      },
    ],
  })

function suggesting(kg: number | null) {
  const setTargets = kg ? setTargetsOf([8, kg, kg], [8, kg, kg], [8, kg, kg]) : []
  const exercise = suggestedExerciseFixture({
    suggestedWeight: kg,
    suggestedWeightMin: kg,
    suggestedWeightMax: kg,
    setTargets,
  })
  return { freeSessionSuggestion: suggestionFixture({ exercises: [exercise] }) }
}

function programSessionOf(exercise: Partial<ActiveProgramExercise> = {}, phase: ProgramPhase = 'training') {
  return runningSession('today', { phase, exercises: [activeProgramExerciseFixture(exercise)] })
}

function openDay(fields: Partial<TrainingDay> = suggesting(60), ...earlierDays: TrainingDay[]): void {
  const log = useTrainingLogStore()
  const day = { ...detailedDay({ dayId: 'today', date: evidenceDate(0), entryMode: 'live' }), exercises: [], ...fields }
  installDays(log, [day, ...earlierDays], 'build')
  log.routeContext = { ...log.routeContext, dayId: 'today', drillId: bench.id }
}

function startApp(): void {
  setActivePinia(createPinia())
  Object.assign(useCatalogStore(), gymCatalog)
  Object.assign(useTrainingLogStore(), { userProfile: gymLifter, homeRecommendationEvidence: benchHistory() })
}

function trainAt(equipmentLoadSettings: EquipmentLoadSettings): void {
  const equipmentProfiles = gymLifter.equipmentProfiles.map((location) => ({ ...location, equipmentLoadSettings }))
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles }
}

let scope = effectScope()
function prescribe(options: ExercisePrescriptionOptions = { active: true }) {
  const prescriptions = scope.run(() => useExercisePrescription(options))
  if (!prescriptions) throw new Error('The scope has stopped')
  return prescriptions
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(suggestionNow) })
  localStorage.clear()
  scope = effectScope()
  startApp()
})

afterEach(() => {
  scope.stop()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('the plan that a drill follows', () => {
  test('the program goes before the suggestion', () => {
    openDay({ ...suggesting(60), sessionMode: 'program', activeProgramSession: programSessionOf() })
    const { prescription, prescriptionForDrill } = prescribe()
    expect(prescription.value).toMatchObject({
      source: 'program',
      sourceRevision: 'v1-planned',
      remainingWorkSetCount: 4,
    })
    expect(prescriptionForDrill(squat.id)?.prescription).toBeNull()
  })

  const corrected = detailedDay({ dayId: 'earlier', reopenedAt: suggestionNow, exercises: [daySet()] })

  test.each([
    ['has no load', suggesting(null), []],
    ['lacks the drill', { freeSessionSuggestion: suggestionFixture({ exercises: [] }) }, []],
    ['rests on sets that were corrected since', suggesting(60), [corrected]],
  ])('history gives the load when the suggestion %s', (_, fields, earlierDays) => {
    openDay(fields, ...earlierDays)
    const prescription = prescribe().prescription.value
    expect(prescription?.sourceRevision).toMatch(/:drill:1:load-repair-v2$/)
    expect(enteredLoads(prescription?.remainingWorkSteps[2]?.load)?.[1]).toBeGreaterThan(60)
  })

  test.each([2, 5])('of three suggested sets, %i are left once exercises were switched', (sets) => {
    openDay({ ...suggesting(60), freeSessionExerciseSegments: [freeSegmentFixture({ sets })] })
    const prescription = prescribe().prescription.value
    expect(prescription).toMatchObject({ sourceExerciseInstanceId: 'free:1', remainingWorkSetCount: sets })
    expect(prescription?.remainingWorkSteps.map(({ load }) => enteredLoads(load)?.[1])).toEqual(Array(sets).fill(60))
  })

  test.each([
    ['few_reps', [8, 12], [8, 12], [3, 5]],
    ['isolation', [3, 5], [3, 5], [10, 15]],
    ['isolation', [6, 8], [6, 8], [6, 8]],
    ['compound', [3, 5], [3, 5], [3, 5]],
    ['compound', [8, 12], [2, 4], [8, 12]],
  ])(
    'a "%s" exercise in the place of one that was planned with %j repetitions, and had come to %j, is asked for %j',
    (restProfileKey, [repMin, repMax], [nextRepMin, nextRepMax], asked) => {
      const catalog = useCatalogStore()
      catalog.drills = catalog.drills.map((drill) => (drill.id === bench.id ? { ...drill, restProfileKey } : drill))
      const range = { repMin, repMax, nextRepMin, nextRepMax, nextSuggestedWeight: null }
      openDay({
        sessionMode: 'program',
        activeProgramSession: programSessionOf({
          ...range,
          plannedDrillId: squat.id,
          loadTargetState: 'manual_required',
        }),
      })
      const [step] = prescribe().prescription.value?.plannedWorkSteps ?? []
      expect([step?.repMin, step?.repMax]).toEqual(asked)
    },
  )

  test('without a plan or evidence there is only the state of the capacity', () => {
    useTrainingLogStore().homeRecommendationEvidence = null
    openDay({})
    const { prescription, capacity } = prescribe()
    expect([prescription.value, capacity.value?.state]).toEqual([null, 'missing'])
  })

  test("a logged set moves the next target, but not the logger's context", async () => {
    openDay()
    const { prescription } = prescribe()
    const contextKey = () =>
      setLoggerContextKey(setLoggerContextForDrill(detailedDay({ dayId: 'today' }), bench, prescription.value))
    const before = contextKey()
    const set = { dayId: 'today', date: evidenceDate(0), drillId: bench.id, sourceExerciseInstanceId: 'today:free:1' }
    openDay({ ...suggesting(60), exercises: [daySet({ ...set, repetitions: 8, load: inKg(75), rir: 2 })] })
    await nextTick()
    expect(enteredLoads(prescription.value?.remainingWorkSteps[0]?.load)).toEqual([75, 75, 75])
    expect(contextKey()).toBe(before)
    expect(Object.keys(storedAnchors())).toHaveLength(1)
  })

  test("a newcomer's second set asks for what was planned, at the load that has just proved right", async () => {
    useTrainingLogStore().homeRecommendationEvidence = sealedSnapshot()
    openDay(suggesting(null))
    const { prescription } = prescribe()
    const planned = prescription.value
    const set = { dayId: 'today', date: evidenceDate(0), drillId: bench.id, sourceExerciseInstanceId: 'today:free:1' }
    openDay({ ...suggesting(null), exercises: [daySet({ ...set, repetitions: 9, load: inKg(70), rir: 2 })] })
    await nextTick()
    const next = prescription.value?.remainingWorkSteps
    expect(next).toMatchObject(
      planned?.remainingWorkSteps.slice(1).map(({ repMin, repMax }) => ({ repMin, repMax })) ?? [],
    )
    expect(enteredLoads(next?.[0]?.load)?.[1]).toBe(70)
    expect(prescription.value?.sourceRevision).toBe(planned?.sourceRevision)
  })

  const missed = { drillId: squat.id, repetitions: 5, rir: 0 }

  test.each<[string, Partial<LoggedSet>[], number]>([
    ['missed repetitions in two earlier exercises', [missed, { ...missed, drillId: lifts.deadlift.id }], 90],
    ['did what was asked and had none left', [{ ...missed, repetitions: 7 }], 100],
    ['stopped early', [{ ...missed, rir: 6 }], 100],
    ['took more weight', [{ ...missed, load: inKg(105) }], 100],
    ['missed them with the asked weight as it is shown', [{ ...missed, load: inKg(100.1) }], 95],
    ['missed them at a load that was a guess', [{ ...missed, drillId: lifts.row.id }], 100],
    ['missed them after the first set of this one', [{ drillId: bench.id }, missed], 100],
  ])('the load of 100 kg that an exercise begins with, for who %s', (_, sets, kg) => {
    const exercises = Object.values(lifts).map(({ id }) =>
      suggestedExerciseFixture({
        drillId: id,
        setTargets: setTargetsOf([8, 100, 100]),
        loadConfidence: id === lifts.row.id ? 'low' : 'high',
      }),
    )
    openDay({
      freeSessionSuggestion: suggestionFixture({ exercises }),
      exercises: sets.map((set, index) => daySet({ setNumber: index + 1, load: inKg(100), ...set })),
    })
    expect(enteredLoads(prescribe().prescription.value?.plannedWorkSteps[0]?.load)?.[1]).toBe(kg)
  })

  test("today's own sets don't change how many are planned, on any equipment or phone", () => {
    useTrainingLogStore().homeRecommendationEvidence = sealedSnapshot()
    const added = { freeSessionSuggestion: suggestionFixture({ exercises: [] }) }
    const countOf = (mode: 'automatic' | 'manual') =>
      prescribe({ previewOnly: true, optionalLoadSelection: { mode } }).prescription.value?.plannedWorkSteps.length
    openDay(added)
    const planned = countOf('automatic')
    const set = { dayId: 'today', date: evidenceDate(0), drillId: bench.id, sourceExerciseInstanceId: 'today:free:1' }
    openDay({ ...added, exercises: [daySet({ ...set, repetitions: 8, load: inKg(75), rir: 2 })] })
    expect([countOf('automatic'), countOf('manual')]).toEqual([planned, planned])
  })

  test('an optional-load choice reaches a preview that is already shown', () => {
    openDay()
    const { prescription } = prescribe({ previewOnly: true })
    const revision = prescription.value?.sourceRevision
    expect(writeOptionalLoadChoice('today', bench.id, { mode: 'manual' })).toBe(true)
    expect(prescription.value?.sourceRevision).toMatch(/:optional-load:manual$/)
    writeOptionalLoadChoice('today', bench.id, { mode: 'automatic' })
    expect(prescription.value?.sourceRevision).toBe(revision)
  })

  test('a preview is there before the open day is opened, serves the exercise page, and is worked out anew after a change', () => {
    openDay()
    const log = useTrainingLogStore()
    const previews = usePrescriptionPreviewStore()
    const showPage = (dayId: string | null) => (log.routeContext = { ...log.routeContext, dayId })
    showPage(null)
    const prepared = previews.prescriptionForDrill(bench.id)
    expect(prepared?.prescription?.remainingWorkSetCount).toBe(3)
    for (const page of ['today', null, 'today']) {
      showPage(page)
      expect(previews.prescriptionForDrill(bench.id)).toBe(prepared)
    }
    expect(prescribe({ equipmentLoadSetupId: 'barbell-default' }).prescription.value).toBe(prepared?.prescription)
    openDay({ ...suggesting(60), freeSessionExerciseSegments: [freeSegmentFixture({ sets: 2 })] })
    expect(previews.prescriptionForDrill(bench.id)?.prescription?.remainingWorkSetCount).toBe(2)
  })

  test('a weighted pull-up starts with added load, until the lifter goes without', () => {
    const pullUp = buildTestDrill({ id: 2, calisthenics: true, loadModifier: 'weighted' })
    const modeOf = (drill: DrillRecord) => readOptionalLoadChoice('today', drill).mode
    expect([modeOf(pullUp), modeOf({ ...pullUp, loadModifier: null })]).toEqual(['manual', 'automatic'])
    const afterSetOfBodyAlone = detailedDay({ exercises: [daySet({ drillId: pullUp.id })] })
    expect(readOptionalLoadChoice('today', pullUp, { day: afterSetOfBodyAlone }).mode).toBe('manual')
    writeOptionalLoadChoice('today', pullUp.id, { mode: 'none' })
    expect(modeOf(pullUp)).toBe('none')
  })

  test('where there are no weights, a push-up is done without added load, until the lifter wants some', () => {
    const pushUp = buildTestDrill({ id: 3, calisthenics: true })
    const dayAt = (selectedEquipmentKeys: string[], fields = {}) =>
      detailedDay({
        equipmentProfileSnapshot: { id: 'here', selectedEquipmentKeys, availableVariantFamilyIds: [] },
        ...fields,
      })
    const modeAt = (keys: string[], ...days: TrainingDay[]) =>
      readOptionalLoadChoice('today', pushUp, { day: dayAt(keys), days, equipmentCatalog: testEquipmentCatalog }).mode
    const withRucksack = dayAt(['band'], {
      dayId: 'earlier',
      date: '2026-01-01',
      exercises: [daySet({ drillId: pushUp.id, addonLoad: inKg(8) })],
    })
    expect([modeAt([]), modeAt(['pull_up_bar', 'band']), modeAt(['band', 'dumbbell'])]).toEqual([
      'none',
      'none',
      'automatic',
    ])
    expect([modeAt(['pull_up_bar'], withRucksack), modeAt(['dumbbell'], withRucksack)]).toEqual(['manual', 'automatic'])
    writeOptionalLoadChoice('today', pushUp.id, { mode: 'manual' })
    expect(modeAt([])).toBe('manual')
  })

  test.each<[string, [addedKg: number, rir: number][], object, string]>([
    ['goes on without added load', [[0, 2]], {}, 'none'],
    [
      'goes on with added load',
      [
        [0, 2],
        [10, 2],
      ],
      {},
      'manual',
    ],
    ['is asked after a mere warm-up', [[0, warmupRir]], {}, 'automatic'],
    ['finds a past workout as it was', [[0, 2]], closedTiming(), 'automatic'],
  ])('who takes another phone to an exercise that was begun %s', (_, sets, fields, mode) => {
    const dip = buildTestDrill({ id: 4, calisthenics: true })
    const exercises = sets.map(([kg, rir]) => daySet({ drillId: dip.id, addonLoad: inKg(kg), rir }))
    const day = detailedDay({ exercises, ...fields })
    expect(readOptionalLoadChoice('today', dip, { day }).mode).toBe(mode)
  })

  describe('a workout begins with added load or without as the last one', () => {
    const pullUp = buildTestDrill({ id: 2, calisthenics: true, percentOwnWeight: 100 })
    const planning = (kg: number, phase?: ProgramPhase) => ({
      activeProgramSession: programSessionOf({ drillId: pullUp.id, nextSuggestedWeight: kg }, phase),
    })
    const dayOf = (date: string, addedKg: number[], fields: object = {}): TrainingDay => ({
      ...detailedDay({ dayId: date, date }),
      exercises: addedKg.map((kg) => daySet({ drillId: pullUp.id, addonLoad: inKg(kg) })),
      ...fields,
    })
    const weighted = dayOf('2026-03-02', [10, 0])
    const nowhere = { id: 'park', selectedEquipmentKeys: [], availableVariantFamilyIds: [] }
    const refused = [daySet({ drillId: pullUp.id, addonLoad: inKg(10), optimisticSyncStatus: 'failed' })]

    test.each<[string, TrainingDay[], object, string]>([
      ['is asked the first time', [dayOf('2026-03-04', [])], {}, 'automatic'],
      ['goes on without', [dayOf('2026-03-04', [0, 0]), weighted], {}, 'none'],
      ['goes on with it, though the last set was without', [weighted, dayOf('2026-02-28', [0])], {}, 'manual'],
      ['counts no refused set', [dayOf('2026-03-04', [], { exercises: refused })], {}, 'automatic'],
      ['passes over an easier week', [dayOf('2026-03-04', [0], planning(0, 'deload')), weighted], {}, 'manual'],
      [
        'passes over a place without weights',
        [dayOf('2026-03-04', [0], { equipmentProfileSnapshot: nowhere }), weighted],
        {},
        'manual',
      ],
      [
        'is asked when the plan begins to add weight',
        [dayOf('2026-03-04', [0], planning(0))],
        planning(5),
        'automatic',
      ],
      ['is not asked again after a no to that', [dayOf('2026-03-04', [0], planning(5))], planning(5), 'none'],
      ['finds a past workout as it was', [weighted], closedTiming(), 'automatic'],
    ])('who %s', (_, earlier, fields, mode) => {
      const day = dayOf('2026-03-05', [], fields)
      expect(readOptionalLoadChoice(day.dayId, pullUp, { day, days: [day, ...earlier] }).mode).toBe(mode)
    })
  })

  test('the last added load is the heaviest of the last weighted work sets before the day', () => {
    const dayOf = (date: string, ...sets: [addedKg: number, rir: number][]) => {
      const exercises = sets.map(([kg, rir]) => daySet({ drillId: 2, addonLoad: inKg(kg), rir }))
      return detailedDay({ dayId: date, date, exercises })
    }
    const today = dayOf('2026-03-05', [30, 2])
    const days = [
      dayOf('2026-03-06', [40, 2]),
      today,
      dayOf('2026-03-04', [5, warmupRir], [0, 2]),
      dayOf('2026-03-02', [10, 2], [20, 2], [5, 1], [0, 2]),
    ]
    expect(findLastAddedLoad(2, today, days)).toEqual(inKg(20))
  })

  test('an outdated choice is removed, but not by a preview', () => {
    const key = 'day-drill-optional-load:v3:today:1'
    saveLocalCacheJson(key, { schemaVersion: 2, mode: 'none' })
    expect(readOptionalLoadChoice('today', bench, { readOnly: true }).mode).toBe('automatic')
    expect(loadLocalCacheJson(key)).not.toBeNull()
    readOptionalLoadChoice('today', bench)
    expect(loadLocalCacheJson(key)).toBeNull()
  })
})

describe('anchors', () => {
  const targetKg = (options?: ExercisePrescriptionOptions) =>
    enteredLoads(prescribe(options).prescription.value?.baseTarget.load)?.[1]

  test('a target is frozen once it is ready and on screen, with one write', async () => {
    const active = ref(false)
    const injuries = useInjuriesStore()
    openDay()
    const preview = prescribe({ previewOnly: true, active: true })
    prescribe({ active })
    injuries.hasLoaded = false
    active.value = true
    await nextTick()
    expect(storedAnchors()).toEqual({})

    const write = vi.spyOn(localStorage, 'setItem')
    injuries.hasLoaded = true
    await nextTick()
    expect(write).toHaveBeenCalledOnce()
    expect(Object.values(storedAnchors())).toMatchObject([{ freezeReason: 'materialized', safetyState: 'clear' }])
    expect(preview.prescription.value?.reasonCodes).toContain('target_frozen')
  })

  test('it outlives a restart, but neither other plates nor the account', () => {
    const preview = { previewOnly: true }
    openDay()
    prescribe()
    startApp()
    openDay(suggesting(70))
    expect(targetKg(preview)).toBe(60)

    const settings = buildTestLoadSettings()
    trainAt({ ...settings, plateWeights: settings.plateWeights.slice(1) })
    expect(targetKg(preview)).toBe(70)
    trainAt({
      ...settings,
      plateWeights: [...settings.plateWeights].reverse(),
      setups: settings.setups.filter(({ kind }) => kind === 'bar'),
    })
    expect(targetKg(preview)).toBe(60)
    raiseAccountGeneration()
    expect(targetKg(preview)).toBe(70)
  })

  test('its number of sets holds on equipment that it was not frozen for', () => {
    const countAt = (settings: EquipmentLoadSettings) => {
      trainAt(settings)
      return prescribe({ previewOnly: true }).prescription.value?.effectiveTarget.plannedWorkSetCount
    }
    useTrainingLogStore().homeRecommendationEvidence = benchHistory(6)
    const settings = buildTestLoadSettings()
    const tooHeavy = { ...settings, setups: settings.setups.map((setup) => ({ ...setup, emptyWeight: inKg(200) })) }
    openDay({ freeSessionSuggestion: suggestionFixture({ exercises: [] }) })
    const planned = countAt(settings)
    expect(countAt(tooHeavy)).not.toBe(planned)
    trainAt(settings)
    prescribe()
    expect(countAt(tooHeavy)).toBe(planned)
  })

  test('it lets go of the sets that went on to another drill', () => {
    openDay()
    const { prescription } = prescribe()
    const revision = prescription.value?.sourceRevision
    const segment = freeSegmentFixture({ sourceExerciseInstanceId: 'today:free:1', sets: 2 })
    openDay({ ...suggesting(60), freeSessionExerciseSegments: [segment] })
    expect(prescription.value).toMatchObject({ effectiveTarget: { plannedWorkSetCount: 2 }, sourceRevision: revision })
  })

  test('it stays when the backend gives the day another id', () => {
    openDay()
    prescribe()
    learnDayId('today', '812')
    openDay({ ...suggesting(70), dayId: '812' })
    expect(targetKg({ previewOnly: true })).toBe(60)
  })

  test('a write drops what is broken, and what other days froze over a week ago', () => {
    const frozen = (dayId: string, daysAgo: number) =>
      buildFrozenAnchor(
        prescriptionFixture(),
        dayId,
        'materialized',
        new Date(Date.now() - daysAgo * millisecondsPerDay).toISOString(),
      )
    const broken = { ...frozen('other', 1), baseTarget: null }
    saveLocalCacheJson(anchorsKey, {
      old: frozen('other', 8),
      recent: frozen('other', 6),
      own: frozen('today', 8),
      broken,
    })
    openDay()
    prescribe()
    expect(Object.keys(storedAnchors())).toEqual([
      'recent',
      'own',
      expect.stringMatching(/^today:today:free:1:revision:/),
    ])
  })

  test('only a stricter safety state replaces an anchor', () => {
    const loaded = { hasLoaded: true, hasLoadedFromBackend: true, errorMessage: null, restMuscleGroupIds: [99] }
    const reloading = (...reloadMuscleGroupIds: number[]) =>
      prescriptionFixture({ injuryContext: buildInjuryContext(bench, { ...loaded, reloadMuscleGroupIds }) })
    const [clear, reload] = [reloading(), reloading(1)]
    expect(freezeReasonFor(reload, buildFrozenAnchor(clear, 'today', 'materialized'))).toBe('first_work_set')
    expect(freezeReasonFor(clear, buildFrozenAnchor(reload, 'today', 'materialized'))).toBeNull()
  })
})

test.each([
  [{}, 'fresh', false],
  [{ offline: true }, 'cached', true],
  [{ startupManifestServerConfirmed: false }, 'cached', true],
  [{ snapshotContentValid: false }, 'cached', false],
  [{ hasSnapshot: false }, 'partial', false],
])('evidence with %o is %s', (changes, sourceFreshness, allowCachedCapacityEvidence) => {
  const trusted = {
    hasSnapshot: true,
    snapshotContentValid: true,
    offline: false,
    matchesStartupManifest: true,
    startupManifestServerConfirmed: true,
  }
  expect(resolveEvidenceFreshness({ ...trusted, ...changes })).toEqual({ sourceFreshness, allowCachedCapacityEvidence })
})
