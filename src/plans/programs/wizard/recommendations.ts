import { type ProgramSplit, splitChoicesForDays } from '@/domain/plans/program-splits'
import type { Instant } from '@/domain/time/timestamps'
import type { ProgramWizardAnswers } from '@/planning/drafts/program-draft'
import { type LifterFacts, lifterAge } from '@/planning/program-generator/program-profile'
import { recommendProgramSplit } from '@/planning/program-generator/splits/split-templates'

export interface RecommendationBasis {
  lifter: LifterFacts | null
  /** How many workouts the log holds. */
  workoutCount: number
  now: Instant
}

export type BasicAnswers = Pick<
  ProgramWizardAnswers,
  'daysPerWeek' | 'minutesPerSession' | 'type' | 'durationWeeks' | 'objective' | 'focusMuscleGroupId'
>
type Followed = Pick<ProgramWizardAnswers, 'type' | 'durationWeeks'>
type Answers = BasicAnswers & Pick<ProgramWizardAnswers, 'typeTouched' | 'durationTouched'>

const knownLifterWorkouts = 12

export function recommendedType(
  { daysPerWeek, minutesPerSession }: Pick<BasicAnswers, 'daysPerWeek' | 'minutesPerSession'>,
  { lifter, now }: RecommendationBasis,
): ProgramSplit {
  return recommendProgramSplit(daysPerWeek, lifter, minutesPerSession, now)
}

/** Eight weeks for who is known to train well and evenly; for anyone else a first review comes sooner. */
export function recommendedDurationWeeks(
  { daysPerWeek, minutesPerSession, objective }: Pick<BasicAnswers, 'daysPerWeek' | 'minutesPerSession' | 'objective'>,
  { lifter, workoutCount, now }: RecommendationBasis,
): 6 | 8 {
  const isExperienced = (lifter?.experienceLevel ?? 'beginner') !== 'beginner'
  const needsCare = objective === 'muscle_focus' && (lifterAge(lifter, now) ?? 0) >= 45
  const isSteady = isExperienced && workoutCount >= knownLifterWorkouts && !needsCare
  return isSteady && daysPerWeek === 4 && minutesPerSession > 45 ? 8 : 6
}

/** The type and the duration, which follow the recommendation until they are chosen. Not every type suits every week. */
export function followedRecommendations(answers: Answers, basis: RecommendationBasis): Followed {
  const { daysPerWeek, type, durationWeeks, typeTouched, durationTouched } = answers
  const keepsType = typeTouched && splitChoicesForDays(daysPerWeek)?.includes(type)
  return {
    type: keepsType ? type : recommendedType(answers, basis),
    durationWeeks: durationTouched ? durationWeeks : recommendedDurationWeeks(answers, basis),
  }
}

const draftAnswers = ['daysPerWeek', 'minutesPerSession', 'type', 'objective', 'focusMuscleGroupId'] as const

/** What a new answer makes of the others. No draft depends on the duration; any other answer asks for another draft. */
export function answerConsequences(
  answers: Answers,
  changes: Partial<Answers>,
  basis: RecommendationBasis,
): Partial<ProgramWizardAnswers> {
  const changed = { ...answers, ...changes }
  if (draftAnswers.every((name) => changed[name] === answers[name])) return changes
  return { ...changes, ...followedRecommendations(changed, basis), preview: null, hiddenExerciseSectionKeys: [] }
}
