import type { TrainingDay } from '../training-days/training-day'
import { buildDaySummary } from './build-day-summary'
import type { DaySummary } from './day-summary-types'
import { metricIfKnown } from './summary-metric'
import { feedbackCompletion, heroFeedback, summaryCompletion, summaryContext, summaryHeroKind } from './summary-verdict'

/**
 * The summary to show: the stored one, else a built one. Sets and session mode can change after the
 * backend made its copy, so what it says about a plan is derived again.
 */
export function resolveDaySummary(day: TrainingDay, nowMs: number): DaySummary | null {
  const stored = day.daySummary
  if (!stored) return buildDaySummary(day, nowMs)
  const context = summaryContext(day)
  if (!day.detailLoaded || context.sourceMode === 'free') return stored

  const completion = summaryCompletion(day)
  const heroKind = summaryHeroKind(context, completion, stored.topMuscles, 0)
  const weeklyEntries = stored.feedback.filter((entry) => entry.kind.startsWith('weekly_'))
  return {
    ...stored,
    context,
    completion,
    heroKind,
    metrics: [
      ...stored.metrics.filter((metric) => metric.key !== 'completion_percent'),
      ...metricIfKnown('completion_percent', completion.completionPercent),
    ],
    feedback: [
      heroFeedback(heroKind, stored.topMuscles, completion),
      ...weeklyEntries.map((entry) => ({ ...entry, ...feedbackCompletion(completion) })),
    ],
  }
}
