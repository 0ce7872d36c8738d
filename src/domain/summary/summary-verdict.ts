import { textOrNull } from '../basics/unknown-values'
import { meetsThreshold } from '../muscles/score-scales'
import type { PlannedExerciseInstance } from '../plans/planned-exercise-types'
import { computeProgramDayCompletion, type ProgramDayCompletion } from '../training-days/program-day-completion'
import { heldPlanMode } from '../training-days/session-mode'
import type { TrainingDay } from '../training-days/training-day'
import { resolveWeeklyVolumeStatus } from './day-figures'
import type { DaySummaryContext, DaySummaryFeedback, DaySummaryMuscle, SummaryHeroKind } from './day-summary-types'

type Verdict = Pick<DaySummaryFeedback, 'kind' | 'tone'>

const balancedWorkSetCount = 6

const heroVerdicts: Readonly<Record<SummaryHeroKind, Verdict>> = {
  program_completed: { kind: 'program_completed', tone: 'positive' },
  program_partial: { kind: 'program_partial', tone: 'neutral' },
  program_detour: { kind: 'program_detour', tone: 'caution' },
  template_completed: { kind: 'template_completed', tone: 'positive' },
  template_partial: { kind: 'template_partial', tone: 'neutral' },
  template_detour: { kind: 'template_detour', tone: 'caution' },
  free_strong: { kind: 'free_strong_stimulus', tone: 'positive' },
  free_balanced: { kind: 'free_balanced_session', tone: 'neutral' },
  free_light: { kind: 'free_light_stimulus', tone: 'caution' },
}

const heldSession = (day: TrainingDay) => day.activeProgramSession ?? day.activeTemplateSession

/** The exercises of the program session or saved workout that a day holds. */
export function heldPlanExercises(day: TrainingDay): PlannedExerciseInstance[] {
  return heldSession(day)?.exercises ?? []
}

export function summaryContext(day: TrainingDay): DaySummaryContext {
  const sourceMode = heldPlanMode(day)
  return {
    sourceMode,
    mode: sourceMode === 'free' ? 'free' : day.sessionMode,
    followingStructuredSession: sourceMode !== 'free' && day.sessionMode === sourceMode,
    label: textOrNull(heldSession(day)?.label),
  }
}

export function summaryCompletion(day: TrainingDay, planned = heldPlanExercises(day)): ProgramDayCompletion {
  return computeProgramDayCompletion(heldPlanMode(day), planned, day.exercises)
}

export function summaryHeroKind(
  context: DaySummaryContext,
  completion: ProgramDayCompletion,
  topMuscles: readonly DaySummaryMuscle[],
  workSetCount: number,
): SummaryHeroKind {
  if (context.sourceMode !== 'free') {
    if (!context.followingStructuredSession) return `${context.sourceMode}_detour`
    return `${context.sourceMode}_${completion.completed ? 'completed' : 'partial'}`
  }
  const adequate = topMuscles.filter((muscle) => meetsThreshold(muscle.normalizedScore, muscle.thresholdPercent))
  if (adequate.length >= 2) return 'free_strong'
  return adequate.length === 1 || workSetCount >= balancedWorkSetCount ? 'free_balanced' : 'free_light'
}

function feedbackOf(
  verdict: Verdict,
  topMuscles: readonly DaySummaryMuscle[],
  { plannedWorkSets, matchedWorkSets, completionPercent }: ProgramDayCompletion,
): DaySummaryFeedback {
  const [primaryMuscle = null, ...secondaryMuscles] = topMuscles.slice(0, 3).map(({ muscle }) => muscle)
  return { ...verdict, primaryMuscle, secondaryMuscles, plannedWorkSets, matchedWorkSets, completionPercent }
}

export function heroFeedback(
  heroKind: SummaryHeroKind,
  topMuscles: readonly DaySummaryMuscle[],
  completion: ProgramDayCompletion,
): DaySummaryFeedback {
  // A stored summary may carry a kind that this version of the app doesn't know.
  return feedbackOf(heroVerdicts[heroKind] ?? heroVerdicts.free_light, topMuscles, completion)
}

/** How the day's main muscles stand over the last seven days. */
export function weeklyFeedback(
  day: TrainingDay,
  topMuscles: readonly DaySummaryMuscle[],
  completion: ProgramDayCompletion,
): DaySummaryFeedback {
  const verdict = resolveWeeklyVolumeStatus({
    programPhase: day.activeProgramSession?.phase ?? null,
    weeklyStatuses: topMuscles.map((muscle) => muscle.weeklyStatus),
  })
  return feedbackOf(verdict, topMuscles, completion)
}
