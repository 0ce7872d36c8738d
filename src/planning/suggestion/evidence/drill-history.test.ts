/*
 * Checks how a drill's evidence days become a summary with loads, confidence and history status.
 * Most cases go through one helper that fixes the lifter at 80 kg and supplies test equipment; the
 * choice of one work load among several is tested directly on set targets.
 */
import { expect, test } from 'vitest'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { setTargetFixture } from '@/domain/plans/suggestion.fixture'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import { evidenceDay, evidenceReferenceDate } from '@/domain/prescription/prescription.fixture'
import { kgPerLb } from '@/domain/units/load-value'
import { lifts } from '../daily-suggestion.fixture'
import { buildDrillHistorySummary, summarizeWorkLoads } from './drill-history'

function summarize(days: EvidenceDay[], drill = lifts.bench) {
  // The days have to be passed newest first, since the first one's date serves as the latest
  // session and the latest capacity observation.
  const latest = days[0]?.date ?? null
  return buildDrillHistorySummary({
    drill,
    evidenceDays: days,
    totalHistoryDayCount: days.length,
    latestSessionDate: latest,
    latestCapacityObservationDate: latest,
    referenceDate: evidenceReferenceDate,
    ownWeightKg: 80,
    equipmentLoadSettings: buildTestLoadSettings(),
    equipmentCatalog: testEquipmentCatalog,
  })
}

test('steady recent evidence gives sure loads that the bar can make', () => {
  const summary = summarize([2, 5, 8, 11, 14].map((age) => evidenceDay(age)))
  expect(summary).toMatchObject({
    historyStatus: 'ready_with_load',
    loadConfidence: 'high',
    historyQuality: 1,
    lastUsedDaysAgo: 2,
    targetRir: 2,
  })
  // The exact load is left open; what matters is that it is one of these steps of 2.5 kg.
  expect([67.5, 70, 72.5, 75]).toContain(summary.suggestedWeight)
  expect(summary.repLoadSuggestions.map(({ repetitions }) => repetitions)).toEqual([1, 8, 12])
})

// The whole body counts as load, so at 80 kg no suggestion may go below 80. The 1RM of about 104
// is still reported, although no load for a single repetition is offered.
test('a bodyweight drill is never prescribed below the share of the body, and has its 1RM without weights at hand', () => {
  const pullUp = { ...lifts.row, calisthenics: true, percentOwnWeight: 100, equipmentDetails: [] }
  const summary = summarize([evidenceDay(2, { totalWeightKg: 80, capacityOneRm: 107 })], pullUp)
  expect(summary).toMatchObject({ suggestedWeightMin: 80, capacityOneRm: expect.closeTo(104, 0) })
  expect(summary.repLoadSuggestions.some(({ repetitions }) => repetitions === 1)).toBe(false)
})

// A drill done without an RIR counts as new, yet keeps its 4 days since last use. One that was
// never done has null there.
test.each([
  [
    'lighter than the empty bar',
    [evidenceDay(4, { totalWeightKg: 3, capacityOneRm: 4 })],
    'has_history_no_safe_load',
    0.3,
    4,
  ],
  ['only without an RIR', [evidenceDay(4, { capacityOneRm: null })], 'new_to_user', 0, 4],
  ['never', [], 'new_to_user', 0, null],
])('a drill done %s has no load to suggest', (_, days, historyStatus, historyQuality, lastUsedDaysAgo) => {
  expect(summarize(days)).toMatchObject({
    historyStatus,
    historyQuality,
    lastUsedDaysAgo,
    loadConfidence: 'none',
    suggestedWeight: null,
    targetRir: 2,
  })
})

// 60 and 40 are both 10 away from 50, so the lighter one wins. The pound loads tie in the same
// way, except for rounding in the conversion.
test.each([
  [[60, 50, 40], 50],
  [[60, 40], 40],
  [[135 * kgPerLb, 125 * kgPerLb], 125 * kgPerLb],
])('of the work loads %j the suggested one is %d', (loads, suggestedWeight) => {
  const targets = loads.map((load) => setTargetFixture({ suggestedWeightMin: load, suggestedWeightMax: load }))
  // The optional set at 99 must change neither the span nor the choice. The loads are listed
  // heaviest first, so the last is the minimum.
  expect(summarizeWorkLoads([...targets, setTargetFixture({ optional: true, suggestedWeightMax: 99 })])).toEqual({
    suggestedWeight,
    suggestedWeightMin: loads.at(-1),
    suggestedWeightMax: loads[0],
  })
})
