import { computed, onScopeDispose } from 'vue'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { daysText } from '@/domain/naming/counted-words'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { shortDateLabel } from '@/services/i18n/date-labels'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { StatsPeriod } from './stats-filter-selection'
import { useTrainingStatsFilterStore } from './training-stats-filter-store'

export const statsGroupingLabelKeys = {
  session: 'graphs.perSession',
  week: 'graphs.perWeek',
  month: 'graphs.perMonth',
} as const

/** What `selectedMuscleKey` holds for the group. */
export function statsMuscleKeyOf(group: MuscleGroupRecord): string {
  return group.muscleKey || String(group.id)
}

/** "Jul 3 – Sep 30, 2026". It may take two lines, and none of them should begin in the middle of a date. */
export function datesLabel({ startDate, endDate }: { startDate: string; endDate: string }, withYear = true): string {
  return [startDate, endDate].map((date) => shortDateLabel(date, withYear).replaceAll(' ', '\u00a0')).join(' – ')
}

function buildPeriodOptions(): { value: StatsPeriod; label: string }[] {
  return [
    { value: 'all', label: translate('graphs.all') },
    ...(['30', '90', '180'] as const).map((value) => ({ value, label: daysText(Number(value), currentLocale.value) })),
    { value: '365', label: translate('graphs.year1') },
    { value: '730', label: translate('graphs.year2') },
    { value: '1095', label: translate('graphs.year3') },
  ]
}

/** The shared statistics filter with its texts, for a screen. Keeps "today" true while the screen is open. */
export function useTrainingStatsFilter() {
  const filters = useTrainingStatsFilterStore()
  const catalog = useCatalogStore()

  const refreshToday = () => filters.refreshToday()
  refreshToday()
  window.addEventListener('focus', refreshToday)
  document.addEventListener('visibilitychange', refreshToday)
  onScopeDispose(() => {
    window.removeEventListener('focus', refreshToday)
    document.removeEventListener('visibilitychange', refreshToday)
  })

  const periodOptions = computed(buildPeriodOptions)
  const periodLabel = computed(() => {
    const { selectedRange, selectedStartDate: startDate, selectedEndDate: endDate } = filters
    const option = periodOptions.value.find(({ value }) => value === selectedRange)
    if (option) return option.label
    if (filters.isFromTheStart) return translate('graphs.untilDate', { date: shortDateLabel(endDate, true) })
    return datesLabel({ startDate, endDate })
  })
  const filterLabel = computed(
    () => `${translate(statsGroupingLabelKeys[filters.selectedType])} · ${periodLabel.value}`,
  )
  const muscleLabel = computed(() => {
    const key = filters.selectedMuscleKey
    if (!key) return translate('session.liftedVolumeAllMuscles')
    const group = catalog.muscleGroups.find((candidate) => statsMuscleKeyOf(candidate) === key)
    return group ? muscleGroupLabel(group, currentLocale.value, key) : key
  })

  return { filters, periodOptions, periodLabel, filterLabel, muscleLabel }
}
