/*
 * Breaks a group's rounds down by the load as written, and builds the table rows for it. Each
 * round gets a load label, rounds with equal labels are totalled together, and the label then
 * serves as the row's key. listLoads joins the loads of a group with those of its comparison, and
 * the row builders turn totals into text. Here `showZero` decides whether an absent time or
 * distance is written as zero or as a dash.
 */
import { distinct, groupBy } from '../basics/lists'
import type { DrillRecord } from '../catalog/drill-record'
import type { LoggedSet } from '../sets/logged-set'
import { formatDurationSeconds } from '../time/duration-format'
import { displayItemCount } from '../units/weight-display'
import { formatWeight } from '../units/weight-format'
import { activityCategoryUnitIds } from './activity-categories'
import { formatActivityDistance, formatActivityNumber, formatPacePerKm, noFigure } from './activity-formats'
import { isFullyTimed, type RoundTotals, repetitionRate, roundLoadKg, windowTotals } from './activity-rounds'
import type { ActivityGroup, ActivityLoadRow } from './activity-types'

export type ActivityDrill = DrillRecord | null | undefined

/** "24 kg" or "2×12 kg", in the unit that the round was logged in; without a load null, but for an empty sled "0 kg". */
function loadLabelOfRound(round: LoggedSet, drill: ActivityDrill, locale: string): string | null {
  const loadKg = roundLoadKg(round)
  if (loadKg === 0 && round.unitId !== activityCategoryUnitIds.carry) return null
  // The load in kilograms covers all items, so it is divided before writing: 24 kg on two items
  // becomes "2×12 kg".
  const items = displayItemCount(round, drill)
  const weight = formatWeight(
    loadKg / items,
    (round.assistanceLoad ?? round.addonLoad ?? round.load)?.unit ?? 'kg',
    locale,
  )
  return items > 1 ? `${items}×${weight}` : weight
}

/** By load label, in the order in which the loads were first used. */
export function aggregateRoundsByLoad(
  group: ActivityGroup,
  drill: ActivityDrill,
  locale: string,
): Map<string, RoundTotals> {
  const totalsByLoad = new Map<string, RoundTotals>()
  // Grouping is by text, so loads that are written alike share a row, while the same weight logged
  // in two units makes two rows.
  for (const [load, rounds] of groupBy(group.rounds, (round) => loadLabelOfRound(round, drill, locale))) {
    // Rounds without a load label are left out, so the rows may add up to less than the group's
    // totals.
    if (load !== null) totalsByLoad.set(load, windowTotals(group.unitId, rounds))
  }
  return totalsByLoad
}

/**
 * One shared object stands for empty totals here and in the change calculation, so it must not be
 * modified.
 */
export const noRounds: RoundTotals = windowTotals(0, [])

/** The group's loads; with `showZero` also those that only the comparison has. */
export function listLoads(
  group: ActivityGroup,
  drill: ActivityDrill,
  showZero: boolean,
  comparison: ActivityGroup | null | undefined,
  locale: string,
): { load: string; totals: RoundTotals }[] {
  const current = aggregateRoundsByLoad(group, drill, locale)
  // The comparison contributes labels only; its figures are not shown in these rows. With "24 kg"
  // and "16 kg" now and "16 kg" and "20 kg" before, the result is 24, 16 and 20, the last with
  // empty totals.
  const compared = showZero && comparison ? aggregateRoundsByLoad(comparison, drill, locale).keys() : []
  return distinct([...current.keys(), ...compared]).map((load) => ({ load, totals: current.get(load) ?? noRounds }))
}

/** The narrow table has room for a clock's figures only. */
function roundsAndTime({ rounds, duration }: RoundTotals, showZero: boolean, locale: string) {
  return {
    rounds: formatActivityNumber(rounds, locale),
    duration: duration > 0 || showZero ? formatDurationSeconds(duration) : noFigure,
  }
}

export function carryLoadRow(load: string, totals: RoundTotals, showZero: boolean, locale: string): ActivityLoadRow {
  return {
    load,
    ...roundsAndTime(totals, showZero, locale),
    distance: totals.distance > 0 || showZero ? formatActivityDistance(totals.distance, locale) : noFigure,
    pace: isFullyTimed(totals) ? formatPacePerKm(totals.duration, totals.distance) : noFigure,
  }
}

export function weightedRepetitionLoadRows(
  group: ActivityGroup,
  drill: ActivityDrill,
  showZero: boolean,
  comparison: ActivityGroup | null | undefined,
  locale: string,
): ActivityLoadRow[] {
  return listLoads(group, drill, showZero, comparison, locale).map(({ load, totals }) => {
    // Null when no rate can be given, which is written as a dash whatever `showZero` says. The
    // number of repetitions is written in any case, zero included.
    const rate = repetitionRate(totals)
    return {
      load,
      ...roundsAndTime(totals, showZero, locale),
      distance: noFigure,
      pace: noFigure,
      repetitions: formatActivityNumber(totals.repetitions, locale),
      repetitionsPerSecond: rate === null ? noFigure : formatActivityNumber(rate, locale, 2),
    }
  })
}
