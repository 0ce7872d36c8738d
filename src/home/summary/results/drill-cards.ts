/*
 * Turns the drill rows of a day's summary into cards with finished texts in the user's language.
 * The day's sets are grouped by drill, and a row becomes a card when one of its sets has weight
 * and repetitions. The row then gives the volumes, scores and previous values, while the sets give
 * the counts and the record. Rows passed through `withoutComparison` first yield cards without
 * trends.
 */
import { groupBy } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { DaySummaryDrill } from '@/domain/summary/day-summary-types'
import { workSetCountsOf } from '@/domain/summary/previous-session'
import { formatWholeNumber } from '@/domain/units/number-format'
import { weightReps } from '@/domain/units/unit-ids'
import { formatWeightExact } from '@/domain/units/weight-format'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import type { ResultContext } from './result-context'
import { countChange, muscleScoreChange, percentTrend, type SummaryChange } from './summary-trends'
import { recordSetLabel, summaryWeightTexts } from './summary-weight'

interface SummaryRecordRow {
  drillId: number
  setLabel: string
}

interface SummarySessionStats {
  setCount: string
  setDiff: SummaryChange | null
  repCount: string
  repDiff: SummaryChange | null
  /** Always in kilograms. */
  volumeLabel: string | null
}

export interface SummaryDrillCard extends DaySummaryDrill {
  drill: DrillRecord | null
  title: string
  subtitle: string
  sessionStats: SummarySessionStats
  volumeTrend: SummaryChange | null
  hssTrend: SummaryChange | null
  /** The count is "2×" for a pair of dumbbells. */
  todayBestOneRmDisplay: { itemCountLabel: string | null; weightLabel: string } | null
  oneRmTrend: SummaryChange | null
  record: SummaryRecordRow | null
}

/**
 * Longest first, as the search below takes the first entry that fits. In another order a text of
 * 18 characters could stop at the entry for 5.
 */
const valueSizes = [
  { from: 18, rem: 0.75 },
  { from: 14, rem: 0.875 },
  { from: 10, rem: 1 },
  { from: 7, rem: 1.125 },
  { from: 5, rem: 1.25 },
] as const

/** A value never wraps, so a long one is set smaller. `extraLength` is the room of an icon beside it. */
export function valueSizeRem(text: string, extraLength = 0): number {
  // Spaces aren't counted: "1,060 kg" has a length of 7 and gets 1.125 rem, and with an
  // `extraLength` of 3 it reaches 10 and gets 1 rem. Under 5 the size is 1.5 rem.
  const length = text.replace(/\s/g, '').length + extraLength
  return valueSizes.find(({ from }) => length >= from)?.rem ?? 1.5
}

function bestRecord(sets: readonly LoggedSet[], context: ResultContext): SummaryRecordRow | null {
  // Of several records the one with the highest one-rep max is shown. A missing value counts as 0,
  // and on a tie the earlier set stays in front. `filter` makes a new array, so the sort leaves
  // the caller's sets in their order.
  const [best] = sets
    .filter(context.isRecord)
    .sort((first, second) => (second.performedOneRm || 0) - (first.performedOneRm || 0))
  return best ? { drillId: best.drillId, setLabel: recordSetLabel(best, context) } : null
}

function sessionStatsOf(row: DaySummaryDrill, sets: readonly LoggedSet[], locale: string): SummarySessionStats {
  const { setCount, repCount } = workSetCountsOf(sets)
  // A missing volume is treated as 0, and the card then shows no volume instead of "0 kg".
  const volumeKg = row.todayVolumeKg ?? 0
  return {
    setCount: formatWholeNumber(setCount, locale),
    setDiff: countChange(setCount, row.previousSessionSetCount, locale),
    repCount: formatWholeNumber(repCount, locale),
    repDiff: countChange(repCount, row.previousSessionRepCount, locale),
    volumeLabel: volumeKg > 0 ? `${formatWholeNumber(volumeKg, locale)} kg` : null,
  }
}

function drillCard(row: DaySummaryDrill, sets: readonly LoggedSet[], context: ResultContext): SummaryDrillCard {
  const { locale, drillLanguage } = context
  const { drillId, todayBestOneRm } = row
  const drill = context.drillOf(drillId)
  const weights = summaryWeightTexts(drillId, context)
  return {
    ...row,
    ...drillTitleParts({
      drill,
      drillLanguage,
      language: locale,
      fallbackTitle: drillDisplayName(drill, drillLanguage),
    }),
    drill,
    sessionStats: sessionStatsOf(row, sets, locale),
    volumeTrend: percentTrend(row.todayVolumeKg, row.previousSessionVolumeKg, locale),
    hssTrend: muscleScoreChange(row.todayHss, row.previousSessionHss, row.dayTrend, locale),
    todayBestOneRmDisplay: isPositiveNumber(todayBestOneRm)
      ? {
          itemCountLabel: weights.itemPrefix || null,
          weightLabel: formatWeightExact(weights.perItem(todayBestOneRm), weights.unit, locale),
        }
      : null,
    oneRmTrend: percentTrend(todayBestOneRm, row.previousSessionBestOneRm, locale),
    record: bestRecord(sets, context),
  }
}

/** A card for each drill that was done with weight and repetitions, in the order of the summary's rows. */
export function buildDrillCards(
  rows: readonly DaySummaryDrill[],
  daySets: readonly LoggedSet[],
  context: ResultContext,
): SummaryDrillCard[] {
  const setsByDrill = groupBy(daySets, (set) => set.drillId)
  return rows.flatMap((row) => {
    const sets = setsByDrill.get(row.drillId) ?? []
    // One such set is enough for a card, and the drill's other sets are then passed on too. An
    // empty array drops the row.
    return sets.some((set) => set.unitId === weightReps) ? drillCard(row, sets, context) : []
  })
}

/** For a workout that was planned to be less than the one before. */
export function withoutComparison(row: DaySummaryDrill): DaySummaryDrill {
  // `dayTrend` has to go as well: `muscleScoreChange` is given it beside the previous score and
  // could still show a change from it alone.
  return {
    ...row,
    previousSessionHss: null,
    previousSessionVolumeKg: null,
    previousSessionBestOneRm: null,
    previousSessionSetCount: null,
    previousSessionRepCount: null,
    dayTrend: null,
  }
}
