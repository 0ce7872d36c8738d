/*
 * Builds the rows of an activity summary, each with a leading column, further columns, daily bars,
 * top muscles and one text to be read aloud. `buildCategoryRows` sorts the groups by unit id and
 * hands each set that is not empty to `categoryRow`, which totals the rounds of both weeks itself.
 * Strength arrives with its totals made and goes through `strengthRow`. Both compare the weeks
 * through `buildActivityColumn`, and both put their texts into the row as finished strings.
 */
import { type ActivityCategoryKey, activityCategoryUnitIds } from '@/domain/activity/activity-categories'
import { activityFormats, formatVolumeKg } from '@/domain/activity/activity-formats'
import { windowTotals } from '@/domain/activity/activity-rounds'
import type { ActivityGroup, DailyActivityTotals, StrengthVolume, StrengthWeek } from '@/domain/activity/activity-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentWording, translate } from '@/services/i18n/translate'
import type { IconKind } from '@/ui/icons/icon-kinds'
import { type ActivityColumn, buildActivityColumn } from './activity-columns'
import { type ActivityRowKey, activityCategoryKeys, activityRowKinds } from './activity-row-kinds'
import { buildDailyBars, type DailyBar } from './daily-bars'
import { type InvolvedMuscle, involvedMusclesOfDrill, musclesFromIds } from './involved-muscles'
import { topCategoryMuscles } from './muscle-ranking'

/** One category's last seven days against the seven before. */
export interface ActivityCategoryRow {
  key: ActivityRowKey
  label: string
  icon: IconKind
  /**
   * For strength this is the total volume; for other categories it depends on which quantity has
   * something to show.
   */
  primaryColumn: ActivityColumn
  secondaryColumns: ActivityColumn[]
  /**
   * Drawn from the same quantity as the primary column.
   */
  dailyBars: DailyBar[]
  topMuscles: InvolvedMuscle[]
  /**
   * The whole row as one text, its parts joined by full stops.
   */
  ariaLabel: string
}

/**
 * Each key must also be a field of what `windowTotals` returns, since `categoryRow` looks its
 * totals up by it. `format` names a formatter of `activityFormats`, and `daily` the field of a
 * day's totals that feeds the bars.
 */
const quantities = {
  duration: { labelKey: 'day.duration', format: 'duration', daily: 'durationSeconds' },
  distance: { labelKey: 'day.summary.activityDistanceLabel', format: 'wholeMeters', daily: 'distanceMeters' },
  loadDistance: { labelKey: 'day.summary.activityLoadDistance', format: 'loadDistance', daily: 'loadDistanceKgMeters' },
  repetitions: { labelKey: 'drill.repetitions', format: 'repetitions', daily: 'repetitions' },
  rounds: { labelKey: 'drill.roundTargetLabel', format: 'count', daily: 'rounds' },
} as const

type Quantity = keyof typeof quantities

/** The columns as they are read out, and the one that leads when it has anything to show. */
const columnsByCategory: Record<ActivityCategoryKey, { columns: [Quantity, Quantity]; leading: Quantity }> = {
  cardio: { columns: ['duration', 'distance'], leading: 'duration' },
  carry: { columns: ['duration', 'loadDistance'], leading: 'loadDistance' },
  repetitions: { columns: ['repetitions', 'rounds'], leading: 'repetitions' },
  static: { columns: ['duration', 'rounds'], leading: 'duration' },
  timedRepetitions: { columns: ['repetitions', 'duration'], leading: 'repetitions' },
}

function headingOf(key: ActivityRowKey) {
  return { key, label: translate(activityRowKinds[key].labelKey), icon: activityRowKinds[key].icon }
}

/**
 * Gives a list so that the caller can spread it: without muscles nothing is added, where an empty
 * string would leave a stray separator in the joined text.
 */
function spokenMuscles(title: string, muscles: readonly InvolvedMuscle[]): string[] {
  return muscles.length > 0 ? [`${title}: ${muscles.map(({ name }) => name).join(', ')}`] : []
}

/**
 * Reads out both weeks and the trend. When there is no trend its title is still spoken, with
 * nothing after it.
 */
function spokenComparison({ label, currentValue, previousValue, trend }: ActivityColumn): string {
  return [
    `${label}: ${translate('hypertrophy.score7dShort')} ${currentValue}`,
    `${translate('hypertrophy.previous7dShort')} ${previousValue}`,
    `${translate('hypertrophy.trend7dShort')} ${trend?.label ?? ''}`,
  ].join(', ')
}

function categoryRow(
  key: ActivityCategoryKey,
  groups: readonly ActivityGroup[],
  dailyActivity: readonly DailyActivityTotals[],
): ActivityCategoryRow {
  const unitId = activityCategoryUnitIds[key]
  const current = windowTotals(
    unitId,
    groups.flatMap(({ rounds }) => rounds),
  )
  // A group without `previousRounds` adds nothing to the earlier week.
  const previous = windowTotals(
    unitId,
    groups.flatMap(({ previousRounds }) => previousRounds ?? []),
  )
  const formats = activityFormats(currentWording())
  const columnOf = (quantity: Quantity) => {
    const { format, labelKey } = quantities[quantity]
    return buildActivityColumn(quantity, current[quantity], previous[quantity], formats[format], translate(labelKey))
  }

  const { columns, leading } = columnsByCategory[key]
  // The leading quantity is tried first, then the columns in reading order; that it occurs twice
  // changes nothing. This week decides before the last: a carry with a `loadDistance` of 0 and a
  // duration of 600 now leads with duration, even if last week had a `loadDistance`. When both
  // weeks are at 0, the first column is taken, which for carry is duration and not its leading
  // quantity.
  const candidates = [leading, ...columns]
  const primary =
    candidates.find((quantity) => current[quantity] > 0) ??
    candidates.find((quantity) => previous[quantity] > 0) ??
    columns[0]
  const { getDrillById } = useCatalogStore()
  // Only this week's rounds count here, so a category done last week alone is ranked on empty
  // rounds.
  const topMuscles = topCategoryMuscles(
    unitId,
    groups.map(({ drillId, rounds }) => ({ rounds, involvedMuscles: involvedMusclesOfDrill(getDrillById(drillId)) })),
  )
  const heading = headingOf(key)
  // Whichever quantity leads, the text reads the columns in the fixed order of
  // `columnsByCategory`, so only the look of the row changes with the primary one.
  return {
    ...heading,
    primaryColumn: columnOf(primary),
    secondaryColumns: columns.filter((quantity) => quantity !== primary).map(columnOf),
    dailyBars: buildDailyBars(dailyActivity, ({ activities }) => activities[unitId][quantities[primary].daily]),
    topMuscles,
    ariaLabel: [
      heading.label,
      columns.map(columnOf).map(spokenComparison).join(', '),
      ...spokenMuscles(translate('day.summary.activityMostInvolvedMuscleGroups'), topMuscles),
    ].join('. '),
  }
}

/**
 * Shorter than `spokenComparison`: the earlier week is not read out, and a missing percentage
 * leaves no gap.
 */
function spokenVolume({ label, currentValue, percentTrend }: ActivityColumn): string {
  return `${label}: ${currentValue}${percentTrend ? `, ${percentTrend.label}` : ''}`
}

/**
 * Unlike the other categories, strength has a fixed primary column: the total leads even when it
 * is 0 and a part of the body is not.
 */
function strengthRow({ current, previous, daily, topMuscleGroupIds }: StrengthWeek): ActivityCategoryRow {
  const format = (kg: number) => formatVolumeKg(kg, currentWording())
  // `part` picks the same field from both weeks, so the two values compared are of one kind.
  const columnOf = (part: keyof StrengthVolume, label: string) =>
    buildActivityColumn(part, current[part], previous[part], format, label)
  const heading = headingOf('strength')
  const primaryColumn = columnOf('totalKg', translate('day.summary.totalVolumeLabel'))
  const secondaryColumns = [
    columnOf('upperBodyKg', translate('drill.upperBody')),
    columnOf('lowerBodyKg', translate('drill.lowerBody')),
  ]
  const dailyBars = buildDailyBars(daily, ({ totalKg }) => totalKg)
  const topMuscles = musclesFromIds(topMuscleGroupIds)
  // Pairs each bar with the day at the same index, so the bars must keep the order of `daily`. A
  // bar without a day is read as 0.
  const spokenDays = dailyBars.map(({ label }, index) => `${label}: ${format(daily[index]?.totalKg ?? 0)}`)
  const ariaLabel = [
    heading.label,
    spokenVolume(primaryColumn),
    `${translate('hypertrophy.score7dShort')}: ${spokenDays.join(', ')}`,
    ...secondaryColumns.map(spokenVolume),
    ...spokenMuscles(translate('day.summary.activityTopMuscleGroups'), topMuscles),
  ].join('. ')
  return { ...heading, primaryColumn, secondaryColumns, dailyBars, topMuscles, ariaLabel }
}

/** Strength first, then each category that was done in either week. */
export function buildCategoryRows(
  groups: readonly ActivityGroup[],
  dailyActivity: readonly DailyActivityTotals[],
  strengthVolume: StrengthWeek | null | undefined,
): ActivityCategoryRow[] {
  // The order comes from `activityCategoryKeys`, not from the groups. A category without a group
  // gives an empty list, which `flatMap` drops, so `categoryRow` is not called with no groups.
  const activityRows = activityCategoryKeys.flatMap((key) => {
    const ofCategory = groups.filter(({ unitId }) => unitId === activityCategoryUnitIds[key])
    return ofCategory.length > 0 ? [categoryRow(key, ofCategory, dailyActivity)] : []
  })
  // Only a missing week leaves strength out; one whose totals are all 0 still gets its row.
  return strengthVolume ? [strengthRow(strengthVolume), ...activityRows] : activityRows
}
