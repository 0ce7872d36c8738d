import { defineStore } from 'pinia'
import { computed, ref, shallowRef, watch } from 'vue'
import { dateKeyOf, isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { isOneOf } from '@/domain/basics/unknown-values'
import {
  loadStatsFilterSelection,
  saveStatsFilterSelection,
  statsGroupings,
  statsPeriodPresets,
  statsPeriods,
  validDateRange,
} from './stats-filter-selection'

/** The start under "All", and that of the dates which a lifter makes of it by choosing only their end. No date to show. */
const startOfAllHistory = '1970-01-01'

const deviceDate = () => dateKeyOf(new Date()) ?? startOfAllHistory

/** The muscle group, grouping and period that all statistics share. It belongs to the device, not to an account. */
export const useTrainingStatsFilterStore = defineStore('trainingStatsFilter', () => {
  const today = ref(deviceDate())
  const saved = loadStatsFilterSelection(today.value)
  const selectedMuscleKey = ref(saved.selectedMuscleKey)
  const selectedType = ref(saved.selectedType)
  const selectedRange = ref(saved.selectedRange)
  const customDates = shallowRef({ start: saved.selectedStartDate, end: saved.selectedEndDate })

  const presetStart = (days: string) => shiftIsoDate(today.value, 1 - Number(days))
  const selectedStartDate = computed(() => {
    if (selectedRange.value === 'all') return startOfAllHistory
    return selectedRange.value === 'custom' ? customDates.value.start : presetStart(selectedRange.value)
  })
  const isFromTheStart = computed(() => selectedStartDate.value === startOfAllHistory)
  const selectedEndDate = computed(() => (selectedRange.value === 'custom' ? customDates.value.end : today.value))

  function refreshToday(): void {
    today.value = deviceDate()
  }

  function setPeriodType(grouping: string): void {
    if (isOneOf(statsGroupings, grouping)) selectedType.value = grouping
  }

  function setRange(period: string): void {
    if (!isOneOf(statsPeriods, period) || period === 'custom') return
    refreshToday()
    selectedRange.value = period
  }

  /** Two dates that equal a preset become that preset, and move with the calendar from then on. */
  function setDateRange(start: string, end: string): void {
    refreshToday()
    const dates = validDateRange(start, end, today.value)
    if (!dates) return
    customDates.value = dates
    selectedRange.value =
      statsPeriodPresets.find((days) => end === today.value && start === presetStart(days)) ?? 'custom'
  }

  function includesDate(date: string | null | undefined): boolean {
    return isIsoDate(date) && date >= selectedStartDate.value && date <= selectedEndDate.value
  }

  watch(
    [selectedMuscleKey, selectedType, selectedRange, customDates],
    () =>
      saveStatsFilterSelection({
        selectedMuscleKey: selectedMuscleKey.value,
        selectedType: selectedType.value,
        selectedRange: selectedRange.value,
        selectedStartDate: selectedStartDate.value,
        selectedEndDate: selectedEndDate.value,
      }),
    { immediate: true, flush: 'sync' },
  )

  return {
    today,
    selectedMuscleKey,
    selectedType,
    selectedRange,
    selectedStartDate,
    isFromTheStart,
    selectedEndDate,
    refreshToday,
    setPeriodType,
    setRange,
    setDateRange,
    includesDate,
  }
})
