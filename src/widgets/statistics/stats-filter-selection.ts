import { isIsoDate } from '@/domain/basics/calendar-dates'
import { isOneOf, recordOrEmpty } from '@/domain/basics/unknown-values'

export const statsGroupings = ['session', 'week', 'month'] as const
export const statsPeriodPresets = ['30', '90', '180', '365', '730', '1095'] as const
export const statsPeriods = ['all', ...statsPeriodPresets, 'custom'] as const

type StatsGrouping = (typeof statsGroupings)[number]
/** All history, that many days ending today, or two dates. */
export type StatsPeriod = (typeof statsPeriods)[number]

export interface StatsFilterSelection {
  /** Null for all muscle groups. */
  selectedMuscleKey: string | null
  selectedType: StatsGrouping
  selectedRange: StatsPeriod
  selectedStartDate: string
  selectedEndDate: string
}

const storageKey = 'trainingStats.sharedFilter.v1'
const legacyGroupingKey = 'graph.perType'
const legacyPeriodKey = 'graph.perPeriod'

/** The two dates, when they are in order and not in the future. */
export function validDateRange(start: unknown, end: unknown, today: string): { start: string; end: string } | null {
  return isIsoDate(start) && isIsoDate(end) && start <= end && end <= today ? { start, end } : null
}

function readSavedFields(): Record<string, unknown> {
  try {
    const saved = recordOrEmpty(JSON.parse(localStorage.getItem(storageKey) ?? 'null'))
    const legacyGrouping = localStorage.getItem(legacyGroupingKey)
    return {
      ...saved,
      selectedType: saved.selectedType ?? (legacyGrouping === 'day' ? 'session' : legacyGrouping),
      selectedRange: saved.selectedRange ?? localStorage.getItem(legacyPeriodKey),
    }
  } catch {
    return {}
  }
}

/** What was saved, with the default in place of each field that can't be used. */
export function loadStatsFilterSelection(today: string): StatsFilterSelection {
  const { selectedMuscleKey, selectedType, selectedRange, selectedStartDate, selectedEndDate } = readSavedFields()
  const dates = validDateRange(selectedStartDate, selectedEndDate, today)
  return {
    selectedMuscleKey: typeof selectedMuscleKey === 'string' ? selectedMuscleKey : null,
    selectedType: isOneOf(statsGroupings, selectedType) ? selectedType : 'session',
    selectedRange:
      isOneOf(statsPeriods, selectedRange) && (selectedRange !== 'custom' || dates) ? selectedRange : '180',
    selectedStartDate: dates?.start ?? today,
    selectedEndDate: dates?.end ?? today,
  }
}

export function saveStatsFilterSelection(selection: StatsFilterSelection): void {
  try {
    localStorage.setItem(storageKey, JSON.stringify(selection))
    localStorage.removeItem(legacyGroupingKey)
    localStorage.removeItem(legacyPeriodKey)
  } catch (error) {
    console.warn('[TrainingStatsFilter] Could not save display preferences', error)
  }
}
