import { afterEach, describe, expect, test } from 'vitest'
import { type App, createApp, shallowReactive } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { testLoggerPrescription } from '@/training-day/set-logger/core/logger.fixture'
import { manualPlannedRows } from '@/training-day/set-logger/rows/overview-rows'
import { askedWorkSetCount } from '@/training-log/store/typed-sets'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'
import { loggedRow, plannedRow } from '@/widgets/sets/set-rows.fixture'
import { interleaveSupersetRows } from './superset-rows'
import { type SupersetPartnerProps, useSupersetPartner } from './use-superset-partner'

const drill = buildTestDrill({ id: 1 })

describe('the order of sets', () => {
  const exercise = (
    position: string,
    mode: TrainingMode,
    rows: PlannedSetRow[],
    workSetTarget: number | null = null,
  ) => ({ drill, position, mode, rows, workSetTarget })
  const suggested = [loggedRow({ rir: 10 }), plannedRow({ warmup: true }), plannedRow(), plannedRow(), plannedRow()]

  test.each([
    [
      'a free partner keeps pace',
      [exercise('A2', 'free', [loggedRow()]), exercise('A1', 'suggested', suggested)],
      'A1-W1 A1-W2 A1-1 A2-1 A1-2 A2-2 A1-3 A2-3',
    ],
    [
      'unless it has a target',
      [exercise('A10', 'suggested', suggested), exercise('A2', 'free', manualPlannedRows([1]), 1)],
      'A10-W1 A10-W2 A2-1 A10-1 A10-2 A10-3',
    ],
    [
      'both free: bare rows are merged and come last',
      [
        exercise('A1', 'free', [loggedRow(), ...manualPlannedRows([2, 3])], 3),
        exercise('A2', 'free', [loggedRow(), loggedRow()]),
      ],
      'A1-1 A2-1 A2-2 A1-2',
    ],
  ])('%s', (_, entries, order) => {
    expect(
      interleaveSupersetRows(entries)
        .map(({ prefix, setLabel }) => `${prefix}-${setLabel}`)
        .join(' '),
    ).toBe(order)
  })
})

describe('the partner', () => {
  let app: App
  afterEach(() => {
    app.unmount()
    localStorage.clear()
  })

  const dayIn = (defaultMode: TrainingMode, fields = {}) =>
    detailedDay({ trainingGuidance: { defaultMode, drillOverrides: {} }, ...fields })

  function openPartner(fields: Partial<SupersetPartnerProps> = {}) {
    const props = shallowReactive({
      day: dayIn('suggested'),
      drill,
      prescription: testLoggerPrescription(),
      optionalLoadEquipmentKey: null,
      hasOptionalLoad: false,
      busy: false,
      ...fields,
    })
    const opened: ReturnType<typeof useSupersetPartner>[] = []
    app = createApp({
      setup() {
        opened.push(useSupersetPartner(props))
        return () => null
      },
    })
    app.mount(document.createElement('div'))
    const [partner] = opened
    if (!partner) throw new Error('The partner did not mount')
    return partner
  }

  function withSafety(state: ExercisePrescription['safety']['state']) {
    const prescription = testLoggerPrescription()
    return { ...prescription, safety: { ...prescription.safety, state } }
  }

  test('steps up although it was never opened, and not below one', () => {
    const { controls, sets, goal } = openPartner()
    controls.value.onStep(1)
    expect(controls.value).toMatchObject({ target: 4, saveFailed: false })
    expect(sets.value.rows).toHaveLength(5)
    expect(goal.value?.workoutGoalWarmupExplanation).toMatch(/You begin/)
    for (let press = 0; press < 5; press++) controls.value.onStep(-1)
    expect(controls.value.target).toBe(1)
    // The day's list counts by it.
    expect(askedWorkSetCount(dayIn('suggested'), drill.id)).toBe(1)
  })

  test('a plan that is cut back for an injury rises to its ceiling and no further', () => {
    const { controls } = openPartner({ prescription: withSafety('reload_adjusted') })
    for (const step of [-1, 1, 1] as const) controls.value.onStep(step)
    expect(controls.value).toMatchObject({ target: 3, saveFailed: false })
  })

  test('a blocked plan refuses more sets, and says so', () => {
    const { controls, sets } = openPartner({ prescription: testLoggerPrescription({ projectionState: 'blocked' }) })
    controls.value.onStep(1)
    expect(controls.value).toMatchObject({ target: 3, saveFailed: true })
    expect(sets.value).toMatchObject({ unavailable: true, rows: [] })
  })

  test.each([
    ['in free training', { day: dayIn('free') }],
    ['that counts repetitions alone', { drill: buildTestDrill({ id: 1, unitId: 4 }), prescription: null }],
    ['that was switched to a round', { drill: buildTestDrill({ id: 1, unitId: 6 }), prescription: null }],
  ])('%s gets empty rows up to its target', (_, fields) => {
    const { controls, sets, goal } = openPartner(fields)
    controls.value.onStep(1)
    controls.value.onStep(1)
    expect(sets.value).toMatchObject({ unavailable: false, rows: manualPlannedRows([1, 2]) })
    expect(goal.value).toBeNull()
  })

  test('on a closed day shows its logged sets only', () => {
    const day = { ...dayIn('suggested', closedTiming()), exercises: [daySet(), daySet({ id: 'other', drillId: 2 })] }
    const { controls, sets, goal } = openPartner({ day })
    expect(sets.value).toMatchObject({ unavailable: false, rows: [{ exercise: { id: 'set-1' } }] })
    expect(controls.value.disabled).toBe(true)
    expect(goal.value).toBeNull()
  })
})
