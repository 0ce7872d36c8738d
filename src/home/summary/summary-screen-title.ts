import { hasStrengthWork } from '@/domain/activity/activity-rounds'
import { buildDayActivityGroups } from '@/domain/activity/day-activity-groups'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { isRunningProgram } from '@/planning/start/program-local-progress'
import { translate } from '@/services/i18n/translate'
import { summaryHeroTitle } from './summary-hero-title'

/** A run or the like on its own, which a verdict on muscle stimulus would only belittle. */
function isActivityOnly({ daySummary, muscleScoresV2, exercises }: FiguredDay): boolean {
  return (
    daySummary?.context.sourceMode === 'free' &&
    !Object.values(muscleScoresV2).some((score) => score.normalizedScore > 0) &&
    !hasStrengthWork(exercises) &&
    buildDayActivityGroups(exercises).length > 0
  )
}

/** A plan that was not fully done is still in progress only where a later workout takes it up again. */
function isLeftUnfinished(
  { daySummary, closedAt, activeProgramSession }: FiguredDay,
  program: ProgramRecord | null,
): boolean {
  if (daySummary?.heroKind === 'template_partial') return closedAt !== null
  if (daySummary?.heroKind !== 'program_partial') return false
  return Boolean(activeProgramSession?.completedAt) || !program || !isRunningProgram(program)
}

/** `program` is the workout's own; null once it is deleted. */
export function summaryScreenTitle(day: FiguredDay | null, program: ProgramRecord | null): string {
  const hero = day?.daySummary && !isActivityOnly(day) ? summaryHeroTitle(day.daySummary.heroKind, translate) : null
  if (!day || !hero) return translate('day.summary.screenTitle')
  return isLeftUnfinished(day, program) ? hero.session : hero.text
}
