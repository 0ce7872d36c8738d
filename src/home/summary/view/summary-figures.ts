import { distinct } from '@/domain/basics/lists'
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { dayTotalHss } from '@/domain/sets/scores/set-scores'
import type { DaySummary } from '@/domain/summary/day-summary-types'
import { totalVolumeKg } from '@/domain/summary/drill-totals'
import { summaryMetric } from '@/domain/summary/summary-metric'
import { formatDuration } from '@/domain/time/duration-format'
import {
  isUntimedPastWorkout,
  loggedDurationMinutes,
  workoutLengthSeconds,
} from '@/domain/training-days/day-card-metrics'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatPercent } from '@/domain/units/percent-format'
import { programDayProgress } from '@/planning/programs/program-day-progress'
import { currentLocale, translate } from '@/services/i18n/translate'

export const summaryCountUpDurationMs = 1200

export interface SummaryFigures {
  duration: string | null
  exerciseCount: number
  setCount: number
  totalHss: number
  volumeKg: number
}

export interface ProgramChip {
  label: string
  value: string
}

const wholeCount = (value: number) => Math.max(0, Math.round(value))

function formatLength(day: TrainingDay): string | null {
  const seconds = workoutLengthSeconds(day)
  if (seconds === null) return null
  return seconds < 60 ? `< ${formatMinutes(1)}` : formatMinutes(Math.floor(seconds / 60))
}

function formatMinutes(value: number | null | undefined): string | null {
  return isNonNegativeNumber(value) ? formatDuration(Math.round(value) * 60, currentLocale.value) : null
}

function durationOf(day: TrainingDay, summary: DaySummary): string | null {
  if (isUntimedPastWorkout(day)) return null
  return (
    formatLength(day) ??
    formatMinutes(summaryMetric(summary, 'duration_minutes') ?? day.cardMetrics?.durationMinutes) ??
    formatMinutes(loggedDurationMinutes(day))
  )
}

function setCountOf({ cardMetrics, exercises }: TrainingDay, summary: DaySummary): number {
  const workSets = summaryMetric(summary, 'work_set_count')
  const warmups = summaryMetric(summary, 'warmup_set_count')
  if (workSets !== null || warmups !== null) return (workSets ?? 0) + (warmups ?? 0)
  return cardMetrics ? cardMetrics.workSetCount + cardMetrics.warmupSetCount : exercises.length
}

/** The headline numbers: the summary's, else those of the day's card, else what its sets give. */
export function summaryFigures(day: TrainingDay, summary: DaySummary): SummaryFigures {
  const { cardMetrics, exercises } = day
  return {
    duration: durationOf(day, summary),
    exerciseCount: wholeCount(
      summaryMetric(summary, 'exercise_count') ??
        cardMetrics?.exerciseCount ??
        distinct(exercises.map((set) => set.drillId)).length,
    ),
    setCount: wholeCount(setCountOf(day, summary)),
    // The summary's own sums up the sets without their muscles, and would be another score than the log's.
    totalHss: wholeCount(dayTotalHss(day)),
    volumeKg: summaryMetric(summary, 'total_load_kg') ?? totalVolumeKg(exercises),
  }
}

/** Where the workout stands in its program, and how much of its plan was done. */
export function programChips(
  { activeProgramSession: session }: TrainingDay,
  summary: DaySummary,
  program: ProgramRecord | null,
): ProgramChip[] {
  const chips: ProgramChip[] = []
  const progress = programDayProgress(session, program)
  if (progress) {
    const kind = session?.phase === 'deload' ? 'programDeloadDay' : 'programDay'
    chips.push({
      label: translate(`day.summary.${kind}CompletionLabel`),
      value: translate(`day.summary.${kind}CompletionValue`, { ...progress }),
    })
  }
  const percent = summary.completion.completionPercent
  if (percent !== null) {
    chips.push({
      label: translate('day.summary.completionChipLabel'),
      value: translate('day.summary.completionChipValue', { percent: formatPercent(percent, currentLocale.value) }),
    })
  }
  return chips
}
