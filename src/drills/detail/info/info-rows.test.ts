/*
 * Checks the row builders of the drill information and the choice of a base variant. Rows are
 * mostly compared as key and value pairs, so these tests say which rows appear and what they read,
 * but not in what order.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { timeOnly } from '@/domain/units/unit-ids'
import { translate } from '@/services/i18n/translate'
import type { DrillMetadataRow } from '../metadata-row'
import { baseSystemVariantOf } from './base-variant'
import { buildGuidanceRows } from './guidance-rows'
import { buildQualityRows } from './quality-rows'
import { buildReasonRows, trainingRankOf } from './reason-rows'
import { drillTechnicalMetadataRows } from './technical-rows'

/**
 * A row that was dropped has no key here, so toEqual also proves its absence.
 */
const valuesOf = (rows: DrillMetadataRow[]) => Object.fromEntries(rows.map(({ key, value }) => [key, value]))

test.each([
  [120, { 'warmup-rest': '1 min', 'rest-time': '2 min' }],
  [80, { 'warmup-rest': '45 s', 'rest-time': '1 min 20 s' }],
  [null, { 'rest-time': 'Compound exercise with ample rest' }],
])('the advice for a rest of %s seconds', (rest, values) => {
  // Without a rest there is no estimate at all, so the compound profile supplies the text. The
  // warm-up profile "other" has no text, which is why no case expects a warm-up row.
  const timeEstimateProfile = rest ? { setupSeconds: 0, workSecondsPerSet: 0, restSecondsBetweenSets: rest } : null
  expect(
    valuesOf(buildGuidanceRows({ timeEstimateProfile, restProfileKey: 'compound', warmupProfileKey: 'other' })),
  ).toEqual(values)
})

test('the weightiest reason is told, and equal drills rank by id', () => {
  // Both drills have 12 sets, so the ids decide: 4 comes before 9 and has rank 1.
  const runtimes = [9, 4].map((drillId) => ({ drillId, historySetCount: 12 }))
  // The favourite code is first in the exercise, but weekly volume is earlier in the table of
  // reasons and is told. With no muscle groups there is no recovery row, despite the caution, and
  // an unknown availability gives no equipment row.
  const rows = buildReasonRows({
    drill: { muscleGroups: [] },
    exercise: { reasonCodes: ['favorite', 'weekly_volume_low'], recoveryStatus: 'caution' },
    rank: trainingRankOf(runtimes, 4),
    isEquipmentAvailable: null,
  })
  expect(valuesOf(rows)).toEqual({ selection: 'These muscles need more work this week', 'training-rank': 'Rank 1' })
  // A drill that isn't among the runtimes has no rank, not rank 0.
  expect(trainingRankOf(runtimes, 5)).toBeNull()
})

test.each([
  [true, 'No previous workout for this exercise'],
  [false, 'Training history has not synced yet'],
])('the data basis of a drill without evidence, never done %s', (isUntrained, evidence) => {
  const subject = { oneRepMaxText: null, evidence: null, isUntrained, confidence: 'none' } as const
  expect(valuesOf(buildQualityRows({ ...subject, drill: buildTestDrill() }))).toMatchObject({ evidence })
  // A drill logged by time alone has no rows at all, not even those for missing evidence.
  expect(buildQualityRows({ ...subject, drill: buildTestDrill({ unitId: timeOnly }) })).toEqual([])
})

test('a shared picture outweighs shared equipment and name together', () => {
  const own = buildTestDrill({ id: 9, system: false, exerciseImg: 'press', baseLabelEn: 'Press' })
  const namesake = buildTestDrill({ id: 1, system: true, baseLabelEn: 'Press' })
  // The picture scores 4. The namesake can reach 3 at most, with 2 for equipment and 1 for the
  // name, although it comes first in the list.
  const pictured = buildTestDrill({
    id: 2,
    system: true,
    exerciseImg: 'press',
    baseLabelEn: 'Other',
    equipmentDetails: [equipmentRow('cable')],
  })
  expect(baseSystemVariantOf(own, [own, namesake, pictured])).toBe(pictured)
  // A system drill has no base, even with another system drill at hand.
  expect(baseSystemVariantOf(namesake, [namesake, pictured])).toBeNull()
})

test('false is a technical row, blank is not', () => {
  // The alias is a single space, so the list is not empty but has nothing to show.
  const values = valuesOf(
    drillTechnicalMetadataRows(buildTestDrill({ calisthenics: false, searchAliases: [' '] }), translate),
  )
  expect(values.calisthenics).toBe('false')
  expect(values).not.toHaveProperty('search-aliases')
})
