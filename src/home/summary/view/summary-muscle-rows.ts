import { positiveOrZero } from '@/domain/basics/unknown-values'
import { meetsThreshold } from '@/domain/muscles/score-scales'
import { untrainedSetEquivalent } from '@/domain/muscles/weekly/weekly-muscle-status'
import type { WeeklyMuscleSummary } from '@/domain/muscles/weekly/weekly-summary'
import { muscleKeyLabel } from '@/domain/naming/muscle-label-keys'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'

type SummaryWeeklyStatus = 'not_trained' | 'understimulated' | 'stimulated' | 'overstimulated'

export interface SummaryMuscleRow {
  muscle: string
  name: string
  sessionScore: number
  /** The score as it is shown: whole, and at most 100. */
  percent: number
  /** 0 when the muscle has no threshold. */
  thresholdPercent: number
  adequate: boolean
  /** Null where the week is not counted: a muscle that was just worked is not "not trained". */
  weeklyStatus: SummaryWeeklyStatus | null
}

function weeklyStatusOf(week: WeeklyMuscleSummary | undefined): SummaryWeeklyStatus | null {
  if (!week) return null
  if (positiveOrZero(week.weeklySetEquivalent) <= untrainedSetEquivalent) return 'not_trained'
  if (week.weeklyStatus === 'likely_understimulated') return 'understimulated'
  return week.weeklyStatus === 'high_volume_possible_diminishing_returns' ? 'overstimulated' : 'stimulated'
}

/** Every muscle that a workout reached, the hardest worked first. */
export function buildSummaryMuscleRows(
  day: Pick<FiguredDay, 'muscleScoresV2' | 'v2Weekly'>,
  locale: string,
): SummaryMuscleRow[] {
  return Object.entries(day.muscleScoresV2)
    .map(([muscle, score]) => {
      const sessionScore = positiveOrZero(score.normalizedScore)
      const thresholdPercent = positiveOrZero(score.adequacyThresholdNormalizedScore)
      return {
        muscle,
        name: muscleKeyLabel(muscle, translate),
        sessionScore,
        percent: Math.min(100, Math.round(sessionScore)),
        thresholdPercent,
        adequate: thresholdPercent > 0 && meetsThreshold(sessionScore, thresholdPercent),
        weeklyStatus: weeklyStatusOf(day.v2Weekly[muscle]),
      }
    })
    .filter((row) => row.sessionScore > 0)
    .sort((first, second) => second.percent - first.percent || first.name.localeCompare(second.name, locale))
}
