import { hasStrengthWork } from '@/domain/activity/activity-rounds'
import { buildDayActivityGroups } from '@/domain/activity/day-activity-groups'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import type { DayDrillProgress } from '@/domain/summary/day-summary-types'
import { resolveDaySummary } from '@/domain/summary/resolve-day-summary'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'
import { summaryHeroTitle } from './summary-hero-title'

function previousSessionOnly(row: DayDrillProgress): DayDrillProgress {
  const { todayHSS, todayVolumeKg, todayBestOneRm, dayTrend, periodTrend, ...previousSession } = row
  return previousSession
}

/**
 * The day with the summary to show. What the backend last said about it lacks the sets that it has not
 * acknowledged, so while there are any, only its knowledge of the previous sessions is kept.
 */
export function shownDayOf(day: TrainingDay, hasUnsentSets: boolean, nowMs: number): TrainingDay {
  if (!hasUnsentSets || !day.detailLoaded) return { ...day, daySummary: resolveDaySummary(day, nowMs) }
  const local = { ...day, drillProgress: day.drillProgress?.map(previousSessionOnly) ?? null }
  return { ...local, daySummary: buildDaySummary(local, nowMs) }
}

/** A run or the like on its own, which a verdict on muscle stimulus would only belittle. */
function isActivityOnly({ daySummary, muscleScoresV2, exercises }: TrainingDay): boolean {
  return (
    daySummary?.context.sourceMode === 'free' &&
    !Object.values(muscleScoresV2).some((score) => score.normalizedScore > 0) &&
    !hasStrengthWork(exercises) &&
    buildDayActivityGroups(exercises).length > 0
  )
}

export function summaryScreenTitle(day: TrainingDay | null): string {
  const hero = day?.daySummary && !isActivityOnly(day) ? summaryHeroTitle(day.daySummary.heroKind, translate) : null
  return hero?.text ?? translate('day.summary.screenTitle')
}
