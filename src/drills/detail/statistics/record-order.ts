import type { DrillTopSet } from '@/domain/drill-insights/drill-insights-types'

const shownOneRepMaxCount = 5

const timeOf = ({ date }: DrillTopSet) => Date.parse(date) || 0

export function rankOneRepMaxRecords(records: readonly DrillTopSet[]): DrillTopSet[] {
  return [...records].sort((first, second) => second.oneRm - first.oneRm).slice(0, shownOneRepMaxCount)
}

export function rankRepetitionRecords(records: readonly DrillTopSet[]): DrillTopSet[] {
  return [...records].sort(
    (first, second) =>
      second.reps - first.reps ||
      second.weight - first.weight ||
      second.oneRm - first.oneRm ||
      timeOf(second) - timeOf(first),
  )
}
