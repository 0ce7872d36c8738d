/*
 * Suggests the exercises of a single workout by building a whole program and taking one of its
 * sessions. The kind of workout selects the split, the days per week and the session, and the
 * catalog is narrowed to drills that a program can use and name. Each exercise of that session
 * then becomes a choice, with its alternatives as options, in the form that a saved workout has.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { SuggestedTemplateKind, TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { Instant } from '@/domain/time/timestamps'
import { weightReps } from '@/domain/units/unit-ids'
import type { AppLocale } from '@/locales/manifest'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import type { ProgramGeneratorInput } from '@/planning/program-generator/generator-input'
import { hasProgramNames, toProgramDrill } from '@/planning/program-generator/program-drill'
import { buildProgramSessions } from '@/planning/program-generator/session-builder'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'

interface ModelSession {
  type: ProgramSplit
  daysPerWeek: number
  sessionKey: string
}

/** The workout of a program that each kind is made like. */
const modelSessions: Readonly<Record<SuggestedTemplateKind, ModelSession>> = {
  full_body: { type: 'full_body', daysPerWeek: 3, sessionKey: 'A' },
  upper: { type: 'upper_lower', daysPerWeek: 4, sessionKey: 'A' },
  lower: { type: 'upper_lower', daysPerWeek: 4, sessionKey: 'B' },
  push: { type: 'push_pull_legs', daysPerWeek: 6, sessionKey: 'A' },
  pull: { type: 'push_pull_legs', daysPerWeek: 6, sessionKey: 'B' },
  legs: { type: 'push_pull_legs', daysPerWeek: 6, sessionKey: 'C' },
}

/**
 * The omitted fields are set here: the split and days come from the kind, the objective and focus
 * are fixed, and the drills arrive as catalog records that are still to be converted.
 */
export interface SuggestedChoicesRequest
  extends Omit<ProgramGeneratorInput, 'type' | 'daysPerWeek' | 'objective' | 'focusMuscleGroupId' | 'drills'> {
  kind: SuggestedTemplateKind
  drills: readonly DrillRecord[]
  /** In which the exercises are named. */
  language: AppLocale
}

/** The slots of a workout of this kind, each with its candidates. Empty when there is no such workout. */
export function buildSuggestedTemplateChoices(
  { kind, drills, language, ...input }: SuggestedChoicesRequest,
  now: Instant,
): TemplateExerciseChoice[] {
  if (!input.profile.experienceLevel) throw new Error('Experience level is required to build a suggested template')
  // For example, "lower" takes session B of an upper/lower program of four days.
  const { type, daysPerWeek, sessionKey } = modelSessions[kind]
  const sessions = buildProgramSessions(
    {
      ...input,
      type,
      daysPerWeek,
      objective: 'balanced',
      focusMuscleGroupId: null,
      drills: drills
        .filter((drill) => isProgramDrill(drill) && hasProgramNames(drill))
        .map((drill) => toProgramDrill(drill, drillDisplayName(drill, language))),
    },
    now,
  )
  // Without a session of that key the result is an empty list, not an error, so callers have to
  // check for it.
  const session = sessions.find((candidate) => candidate.sessionKey === sessionKey)
  // The suggested exercise comes first among its own options, so it can be picked again after
  // another has replaced it.
  return (session?.exercises ?? []).map((exercise) => ({
    exercise: toTemplateExercise(exercise),
    options: [exercise, ...(exercise.alternatives ?? [])].map(toTemplateExercise),
    muscleGroupIds: exercise.slotMuscleGroupIds,
    movementPatterns: exercise.slotMovementPatterns,
  }))
}

/** Programs take only drills of weight and repetitions, and their sessions have no loads yet. */
function toTemplateExercise(exercise: ProgramSessionExercise): SessionTemplateExercise {
  // A saved workout has one RIR target where a program has a range, so the middle is taken, halves
  // rounded up: 1 to 2 becomes 2. At least one set is kept.
  const { drillId, drillLabel, sets, repMin, repMax, targetRirMin, targetRirMax } = exercise
  return {
    drillId,
    drillLabel,
    unitId: weightReps,
    sets: Math.max(1, sets),
    repMin,
    repMax,
    targetRir: Math.round((targetRirMin + targetRirMax) / 2),
    suggestedWeight: null,
    suggestedRepetitions: null,
    suggestedMeter: null,
    suggestedMinute: null,
    suggestedSecond: null,
  }
}
