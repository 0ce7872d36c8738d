import { distinct } from '@/domain/basics/lists'
import { dayMuscleHss } from '@/domain/statistics/day-muscle-scores'
import type { DaySummary } from '@/domain/summary/day-summary-types'
import { totalVolumeKg } from '@/domain/summary/drill-totals'
import { summaryMetric } from '@/domain/summary/summary-metric'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { workoutDurationText } from '@/domain/training-days/workout-duration-text'
import { formatPercent } from '@/domain/units/percent-format'
import { programDayProgress } from '@/planning/programs/program-day-progress'
import { currentLocale, translate } from '@/services/i18n/translate'
import { getTrainedProgram } from '@/training-log/programs/use-program-overview'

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
    duration: workoutDurationText(day, currentLocale.value),
    exerciseCount: wholeCount(
      summaryMetric(summary, 'exercise_count') ??
        cardMetrics?.exerciseCount ??
        distinct(exercises.map((set) => set.drillId)).length,
    ),
    setCount: wholeCount(setCountOf(day, summary)),
    // The summary's own sums up the sets without their muscles, and would be another score than the log's.
    totalHss: dayMuscleHss(day),
    // The summary's own is in whole kilograms. Rounded again it may read 5.4 tonnes, where the log says 5.39.
    volumeKg: (day.detailLoaded ? null : summaryMetric(summary, 'total_load_kg')) ?? totalVolumeKg(exercises),
  }
}

/** Where the workout stands in its program, and how much of its plan was done. */
export function programChips({ activeProgramSession: session }: TrainingDay, summary: DaySummary): ProgramChip[] {
  const chips: ProgramChip[] = []
  const progress = programDayProgress(session, getTrainedProgram(session?.programId))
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
