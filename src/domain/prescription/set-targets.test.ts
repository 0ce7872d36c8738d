import { expect, test } from 'vitest'
import type { EquipmentCatalog } from '../catalog/equipment-catalog'
import { type EquipmentLoadSettings, emptyEquipmentLoadSettings } from '../equipment/load-settings'
import { kgLoad } from '../sets/logged-set.fixture'
import { kgPerLb } from '../units/load-value'
import { buildLoadDisplay } from './load-texts'
import { buildRepLoadSuggestions, type PrescribedDrill } from './set-load-target'
import { pickTargetReps, repSearchOrder } from './set-target-reps'
import { buildSetTargets, type SetTargetsInput } from './set-targets'

const equipmentMetaByKey: EquipmentCatalog['equipmentMetaByKey'] = {
  barbell: { labelNo: 'Stang', labelEn: 'Barbell', load: { setupKind: 'bar', plateLoadingGeometry: 'symmetric' } },
  dumbbell: {
    labelNo: 'Manual',
    labelEn: 'Dumbbell',
    load: { setupKind: 'selectable_values', usesEquipmentCount: true, itemLabelNo: 'manual' },
  },
}
const equipmentCatalog = { equipmentMetaByKey } as EquipmentCatalog

const equipmentLoadSettings: EquipmentLoadSettings = {
  ...emptyEquipmentLoadSettings,
  plateWeights: [1.25, 2.5, 5, 10, 20, 25].map(kgLoad),
  setups: [
    { id: 'bar', revision: 1, label: null, equipmentKey: 'barbell', kind: 'bar', emptyWeight: kgLoad(20) },
    {
      id: 'rack',
      revision: 1,
      label: null,
      equipmentKey: 'dumbbell',
      kind: 'selectable_values',
      values: [20, 30].map(kgLoad),
    },
  ],
}

const barbell: PrescribedDrill = { equipmentKey: 'barbell', equipmentCatalog, equipmentLoadSettings }
const dumbbells: PrescribedDrill = { ...barbell, equipmentKey: 'dumbbell', defaultEquipmentCount: 2 }
const bodyweight: PrescribedDrill = { equipmentCatalog, calisthenics: true, baseLoad: 70, minimumSuggestedWeight: 70 }

function targets(changes: Partial<SetTargetsInput>) {
  return buildSetTargets({
    repMin: 6,
    repMax: 10,
    workSetMin: 2,
    workSetMax: 4,
    evidenceOneRm: 100,
    readinessAdjustedOneRm: 100,
    capacityOneRmMin: 93,
    capacityOneRmMax: 107,
    lastCapacityObservationDaysAgo: 5,
    confidenceLabel: 'moderate',
    targetRirMin: 1,
    targetRirMax: 3,
    targetRirCenter: 2,
    ...changes,
  })
}

test.each<[string, Partial<SetTargetsInput>, number[]]>([
  ['fall to the minimum over the main sets', barbell, [8, 7, 6, 6]],
  ['start higher on thin evidence', { ...barbell, confidenceLabel: 'low' }, [9, 8, 6, 6]],
  ['drop by one after a single main set', { ...barbell, workSetMin: 0, workSetMax: 2 }, [8, 7]],
  ['follow from the body when nothing can be added', { ...bodyweight, repMax: 12 }, [10, 10, 10, 9]],
  ['rise above the range when only light loads exist', dumbbells, [18, 18, 18, 18]],
  [
    'rise as far after a varied history',
    { ...dumbbells, capacityOneRmMin: 75, capacityOneRmMax: 125 },
    [18, 18, 18, 18],
  ],
  [
    'fall below the range when the lighter load would allow too many',
    {
      ...barbell,
      equipmentLoadSettings: { ...equipmentLoadSettings, plateWeights: [kgLoad(20)] },
      readinessAdjustedOneRm: 74,
      capacityOneRmMin: 72,
      capacityOneRmMax: 76,
      repMin: 10,
      repMax: 15,
      targetRirCenter: 1,
      targetRirMax: 1,
    },
    [6, 6, 6, 6],
  ],
  [
    'rise where the next pair allows only two',
    { ...dumbbells, readinessAdjustedOneRm: 62, capacityOneRmMin: 50, capacityOneRmMax: 74 },
    [14, 14, 14, 14],
  ],
  [
    'follow from the heavier load when the lighter one is far too light',
    { ...dumbbells, readinessAdjustedOneRm: 70, capacityOneRmMin: 68, capacityOneRmMax: 72 },
    [5, 5, 5, 5],
  ],
  ['are withheld when no load can be made', { ...dumbbells, defaultEquipmentCount: 1 }, []],
])('repetitions %s', (_, changes, reps) => {
  expect(targets(changes).map((target) => target.targetReps)).toEqual(reps)
})

test('a set shows a window of loads that the bar can take, and advice for its place', () => {
  const sets = targets(barbell)
  expect(sets[0]).toMatchObject({
    suggestedWeightMin: 72.5,
    suggestedWeightMax: 77.5,
    loadDisplay: { no: 'Ca. 72,5–77,5 kg', en: 'About 72.5–77.5 kg' },
  })
  expect(sets.map((set) => [set.optional, set.adjustmentRule.en.split(' ')[0]])).toEqual([
    [false, 'Start'],
    [false, 'Build'],
    [false, 'Build'],
    [true, 'Only'],
  ])
  expect(targets(dumbbells)[3]?.adjustmentRule.en).toMatch(/^More repetitions/)
})

const assisted: PrescribedDrill = {
  ...barbell,
  equipmentLoadSettings: { ...equipmentLoadSettings, plateWeights: [2.5, 5, 10, 20].map(kgLoad) },
  loadModel: { mode: 'assisted', baseLoadKg: 102.5 },
}

test.each<[string, Partial<SetTargetsInput>, number[], number[]]>([
  ['lighter', { ...barbell, repMin: 8, confidenceLabel: 'low' }, [70, 70, 70, 70], [77.5, 77.5, 80, 80]],
  ['with more assistance', { ...assisted, repMin: 7 }, [72.5, 72.5, 77.5, 77.5], [77.5, 77.5, 82.5, 82.5]],
])('rounding makes no set %s than the one before', (_, changes, least, most) => {
  const sets = targets(changes)
  expect([sets.map((set) => set.suggestedWeightMin), sets.map((set) => set.suggestedWeightMax)]).toEqual([least, most])
})

test.each<[string, PrescribedDrill, number, number[]]>([
  ['stay at the empty bar', barbell, 26.7, [20, 20, 20, 20]],
  ['take it where the one below is far too light', dumbbells, 70, [60, 60, 60, 60]],
])('while the next weight would leave four repetitions of six, the sets %s', (_, drill, oneRm, loads) => {
  const capacity = { readinessAdjustedOneRm: oneRm, capacityOneRmMin: 0.97 * oneRm, capacityOneRmMax: 1.03 * oneRm }
  expect(targets({ ...drill, ...capacity }).map((target) => target.suggestedWeightMax)).toEqual(loads)
})

test.each([
  [5, 'high', 9],
  [11, 'high', 8],
  [35, 'moderate', 9],
  [70, 'low', 10],
  [null, 'high', 8],
] as const)('6 to 10 repetitions after %s days with %s confidence start at %i', (days, confidence, reps) => {
  expect(pickTargetReps(6, 10, days, confidence)).toBe(reps)
})

test('the search goes outward, then above the range', () => {
  expect(repSearchOrder(8, 6, 10).slice(0, 7)).toEqual([8, 9, 7, 10, 6, 11, 12])
})

test.each<[PrescribedDrill, number, number, string, string]>([
  [barbell, 60, 60, 'Ca. 60 kg', 'About 60 kg'],
  [{ preferredWeightUnit: 'lb' }, 145 * kgPerLb, 135 * kgPerLb, 'Ca. 135–145 lbs', 'About 135–145 lbs'],
  [dumbbells, 24.5, 30, 'Ca. 12,25–15 kg per manual', 'About 12.25–15 kg per item'],
  [bodyweight, 70, 70, 'Kroppsvekt', 'Bodyweight'],
  [bodyweight, 70, 72.5, 'Kroppsvekt til +2,5 kg', 'Bodyweight to +2.5 kg'],
  [bodyweight, 75, 75, 'Ca. +5 kg', 'About +5 kg'],
  [bodyweight, 75, 80, 'Ca. +5 til +10 kg', 'About +5 to +10 kg'],
])('load text %#', (drill, suggestedWeightMin, suggestedWeightMax, no, en) => {
  expect(buildLoadDisplay({ ...drill, suggestedWeightMin, suggestedWeightMax })).toEqual({ no, en })
})

test('each count gets a load that can be made, with the repetitions that load allows', () => {
  const summary = { capacityOneRm: 100, capacityOneRmMin: 93, capacityOneRmMax: 107, targetRirCenter: 2 }
  const suggest = (drill: PrescribedDrill) =>
    buildRepLoadSuggestions({ ...drill, summary, repetitions: [1, 12, 12, 0], targetRir: 0 }).map((each) => [
      each.suggestedWeight,
      each.suggestedRepetitions,
    ])
  expect(suggest(barbell)).toEqual([
    [100, 1],
    [72.5, 11],
  ])
  expect(suggest(dumbbells)).toEqual([])
})
