/*
 * Measures how far a drill's estimated one-rep maximum rose from the first half of a window to the
 * second. Entries are reduced to the best value of each training day and stored per drill as
 * running sums, so the average of any stretch takes one subtraction. The same series can therefore
 * serve several windows, as the headline does. Days must be sorted oldest first and dates be ISO
 * text, because positions are found by comparing dates as strings.
 */
import { daysBetween, isIsoDate, shiftIsoDate } from '../basics/calendar-dates'
import { compareText, countLeading, groupBy, isPresent } from '../basics/lists'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { isWarmupSet } from '../sets/rir-scale'

/**
 * The only lengths accepted when a period is given as a number; a range of dates is held to the
 * two limits below instead.
 */
const progressPeriodDays = [30, 90, 180, 365, 730, 1095] as const
const defaultProgressPeriodDays = 180

const minRangeDays = 30
const maxRangeDays = 1095
const minDaysPerHalf = 2
/**
 * The order matters: when two periods show the same gain, the one named first is taken.
 */
const headlinePeriodDays = [defaultProgressPeriodDays, 90, 365] as const

/** One strength set. */
export interface ProgressEntry {
  dayId: string
  date: string
  drillId: number
  repetitions: number | null
  rir: number | null
  totalWeightKg: number | null
}

/** Both ends count. */
export interface ProgressRange {
  startDate: string
  endDate: string
}

export interface ProgressWindow {
  baselineStart: string
  baselineEnd: string
  recentStart: string
  recentEnd: string
}

/** A drill's training days, oldest first, with the running sum of each day's best maximum, starting at 0. */
interface DrillOneRmSeries {
  dates: string[]
  /**
   * One longer than `dates`: entry n is the sum of the first n days. Bests of 100 and 110 give 0,
   * 100, 210.
   */
  totals: number[]
}

export interface ExerciseProgress {
  drillId: number
  /**
   * Relative to the baseline average: from 100 to 110 is 10. Negative for a loss.
   */
  increasePercent: number
  recentAverageOneRm: number
  baselineAverageOneRm: number
  recentSessionCount: number
  baselineSessionCount: number
}

export interface TopExerciseProgress {
  progress: ExerciseProgress
  window: ProgressRange
  /** Null for the user's own range. */
  periodDays: (typeof headlinePeriodDays)[number] | null
}

interface DayBest {
  dayId: string
  date: string
  oneRm: number
}

/**
 * Both ends count, hence `1 - days`: 30 days ending on 30 June start on 1 June.
 */
function rangeEndingOn(endDate: string, days: number): ProgressRange {
  return { startDate: shiftIsoDate(endDate, 1 - days), endDate }
}

/** An odd day goes to the recent half. */
export function splitInHalves({ startDate, endDate }: ProgressRange): ProgressWindow {
  // For 1 to 31 May the length is 31 and its half rounds down to 15, so the recent half starts on
  // 16 May with 16 days, and the baseline ends the day before.
  const recentStart = shiftIsoDate(startDate, Math.floor((daysBetween(startDate, endDate) + 1) / 2))
  return { baselineStart: startDate, baselineEnd: shiftIsoDate(recentStart, -1), recentStart, recentEnd: endDate }
}

export function buildProgressWindow(
  endDate: string,
  period: number | ProgressRange = defaultProgressPeriodDays,
): ProgressWindow | null {
  if (!isIsoDate(endDate)) return null
  if (typeof period === 'number') {
    return progressPeriodDays.some((days) => days === period) ? splitInHalves(rangeEndingOn(endDate, period)) : null
  }
  if (!isIsoDate(period.startDate) || !isIsoDate(period.endDate) || period.endDate > endDate) return null
  const length = daysBetween(period.startDate, period.endDate) + 1
  // A start after the end gives a length below 1 and is turned away here as well.
  return length >= minRangeDays && length <= maxRangeDays ? splitInHalves(period) : null
}

/** From the repetitions done, like every 1RM that a lifter is shown: an average must not pass the best. */
function performedOneRm(entry: ProgressEntry): number {
  // A 0 can never become a day's best, so warm-ups and sets without repetitions or load add no
  // training day.
  return isWarmupSet(entry) ? 0 : estimateOneRepMax(entry.repetitions ?? 0, entry.totalWeightKg ?? 0)
}

function seriesOf(entries: readonly ProgressEntry[]): DrillOneRmSeries {
  const bestByDay = new Map<string, DayBest>()
  for (const entry of entries) {
    const { dayId, date } = entry
    const oneRm = performedOneRm(entry)
    // Days are told apart by `dayId`, not date, so two sessions on one date count as two.
    if (oneRm > (bestByDay.get(dayId)?.oneRm ?? 0) && isIsoDate(date)) bestByDay.set(dayId, { dayId, date, oneRm })
  }
  const days = [...bestByDay.values()].sort(
    (first, second) => compareText(first.date, second.date) || compareText(first.dayId, second.dayId),
  )
  // Carries the sum from one day to the next inside the `map` below, so the days must be sorted by
  // then.
  let total = 0
  return { dates: days.map(({ date }) => date), totals: [0, ...days.map(({ oneRm }) => (total += oneRm))] }
}

function buildDrillOneRmSeries(entries: readonly ProgressEntry[], lastDate: string): Map<number, DrillOneRmSeries> {
  // Cut only at the end. Days before a window stay in, since each window finds its own start in
  // the series.
  const counted = entries.filter(({ drillId, date }) => Number.isInteger(drillId) && drillId > 0 && date <= lastDate)
  const seriesByDrill = new Map<number, DrillOneRmSeries>()
  for (const [drillId, ofDrill] of groupBy(counted, (entry) => entry.drillId)) {
    const series = seriesOf(ofDrill)
    if (series.dates.length > 0) seriesByDrill.set(drillId, series)
  }
  return seriesByDrill
}

/** The recent half's average against the baseline's; null with fewer than two training days in either. */
function measureExerciseProgress(
  drillId: number,
  { dates, totals }: DrillOneRmSeries,
  window: ProgressWindow,
): ExerciseProgress | null {
  // The three counts serve as positions in `totals`. For days with 100, 100, 110 and 110, two in
  // each half, they are 0, 2 and 4; the sums 0, 100, 200, 310, 420 then give averages of 100 and
  // 110.
  const start = countLeading(dates, (date) => date < window.baselineStart)
  const middle = countLeading(dates, (date) => date < window.recentStart)
  const end = countLeading(dates, (date) => date <= window.recentEnd)
  if (middle - start < minDaysPerHalf || end - middle < minDaysPerHalf) return null

  // A position outside the sums gives NaN, which ends as null at the finite check below.
  const averageOver = (from: number, to: number) => ((totals[to] ?? NaN) - (totals[from] ?? NaN)) / (to - from)
  const baseline = averageOver(start, middle)
  const recent = averageOver(middle, end)
  // Running sums leave a residue, which must not show as progress.
  const residue = Number.EPSILON * Math.max(baseline, recent) * dates.length * 4
  const increasePercent = Math.abs(recent - baseline) <= residue ? 0 : ((recent - baseline) / baseline) * 100
  if (!Number.isFinite(increasePercent)) return null
  return {
    drillId,
    increasePercent,
    recentAverageOneRm: recent,
    baselineAverageOneRm: baseline,
    recentSessionCount: end - middle,
    baselineSessionCount: middle - start,
  }
}

/** Best first. */
function compareExerciseProgress(first: ExerciseProgress, second: ExerciseProgress): number {
  // Equal gains go to the drill with more recent sessions, then to the lower id, so the order does
  // not depend on the input.
  return (
    second.increasePercent - first.increasePercent ||
    second.recentSessionCount - first.recentSessionCount ||
    first.drillId - second.drillId
  )
}

function rankDrills(seriesByDrill: ReadonlyMap<number, DrillOneRmSeries>, window: ProgressWindow): ExerciseProgress[] {
  return [...seriesByDrill]
    .map(([drillId, series]) => measureExerciseProgress(drillId, series, window))
    .filter(isPresent)
    .sort(compareExerciseProgress)
}

export function listProgressWithin(entries: readonly ProgressEntry[], window: ProgressWindow): ExerciseProgress[] {
  return rankDrills(buildDrillOneRmSeries(entries, window.recentEnd), window)
}

export function listExerciseProgress(
  entries: readonly ProgressEntry[],
  endDate: string,
  period: number | ProgressRange = defaultProgressPeriodDays,
): ExerciseProgress[] {
  const window = buildProgressWindow(endDate, period)
  return window ? listProgressWithin(entries, window) : []
}

/** A young history is compared as a whole, for none of the headline's periods fits into it. */
export function isYoungHistory({ startDate, endDate }: ProgressRange): boolean {
  // Compares the days between the two dates: 89 is young, 90 is not.
  return daysBetween(startDate, endDate) < Math.min(...headlinePeriodDays)
}

/** The headline for a range: the default period when it shows a gain, else whichever period shows the most. */
export function pickTopExerciseProgress(
  entries: readonly ProgressEntry[],
  { startDate, endDate }: ProgressRange,
): TopExerciseProgress | null {
  if (!isIsoDate(startDate) || !isIsoDate(endDate) || startDate >= endDate) return null
  const seriesByDrill = buildDrillOneRmSeries(entries, endDate)
  // The start date only decides whether the history is young. Otherwise the windows run back from
  // the end date and may begin before it.
  const periods = isYoungHistory({ startDate, endDate }) ? [null] : headlinePeriodDays
  const results = periods.flatMap((periodDays) => {
    const window = periodDays === null ? { startDate, endDate } : rangeEndingOn(endDate, periodDays)
    // Only the leading drill of each period competes, so the periods may put forward different
    // drills. A period in which no drill can be measured is left out.
    const [progress] = rankDrills(seriesByDrill, splitInHalves(window))
    return progress ? { progress, window, periodDays } : []
  })
  if (results.length === 0) return null

  const gainOf = (result: TopExerciseProgress) => result.progress.increasePercent
  const standard = results.find(({ periodDays }) => periodDays === defaultProgressPeriodDays)
  if (standard && gainOf(standard) > 0) return standard
  // The margin keeps rounding from handing a tie to a later period. `reduce` has no starting value
  // and relies on the check for an empty list above.
  const best = results.reduce((leader, result) => (gainOf(result) > gainOf(leader) + 1e-9 ? result : leader))
  // Without a gain the default period is shown even if another lost less; the best of the others
  // stands in only when the default has no result.
  return gainOf(best) > 0 ? best : (standard ?? best)
}
