import { distinctBy } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { isStrengthCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type {
  GeneratedProgram,
  GeneratedProgramSession,
  ProgramObjective,
  ProgramSessionExercise,
} from '@/domain/plans/program-types'
import { weightReps } from '@/domain/units/unit-ids'
import { needsCalibration } from '../program-generator/generate-program'
import { estimateWorkoutMinutes } from '../time/time-estimate'
import {
  buildProgramDrillExercise,
  carryExerciseAlternatives,
  emptyProgramSlotExercise,
} from './program-draft-exercises'

/** A program plans repetitions with a load, so it takes no other drill: its workout could not be started. */
export function isProgramDrill({ categoryId, unitId }: Pick<DrillRecord, 'categoryId' | 'unitId'>): boolean {
  return isStrengthCategory(categoryId) && unitId === weightReps
}

/** The exercises that fill a slot of the plan, each with the key under which it can be switched off, such as "A:0". */
export function mainSlotsOf({ sessionKey, exercises }: Pick<GeneratedProgramSession, 'sessionKey' | 'exercises'>) {
  return exercises
    .filter(({ action }) => action !== 'add')
    .map((exercise, index) => ({ key: `${sessionKey}:${index}`, exercise }))
}

/** Without the slots that are switched off. What the user added always stays. */
export function shownExercisesOf(
  session: Pick<GeneratedProgramSession, 'sessionKey' | 'exercises'>,
  hiddenSectionKeys: readonly string[],
): ProgramSessionExercise[] {
  const hidden = mainSlotsOf(session).filter(({ key }) => hiddenSectionKeys.includes(key))
  return session.exercises.filter((exercise) => !hidden.some((slot) => slot.exercise === exercise))
}

/** Whether a loaded exercise that is shown has no starting load. */
export function programNeedsCalibration(
  preview: Pick<GeneratedProgram, 'sessions'>,
  hiddenSectionKeys: readonly string[],
): boolean {
  return preview.sessions.some((session) => shownExercisesOf(session, hiddenSectionKeys).some(needsCalibration))
}

type DrillIds = Iterable<number | string>

/** The first drill that the user has archived, unless it is allowed because the plan had it already. */
export function findArchivedDrillAddition(
  drillIds: DrillIds,
  hiddenIds: DrillIds,
  allowedIds: DrillIds = [],
): number | null {
  const hidden = new Set(Array.from(hiddenIds, Number))
  const allowed = new Set(Array.from(allowedIds, Number))
  return (
    Array.from(drillIds, positiveWholeOrNull).find((id) => id !== null && hidden.has(id) && !allowed.has(id)) ?? null
  )
}

/** The session with its minutes worked out anew. Its feasibility is the wizard's to judge. */
function refreshSessionMinutes<Session extends GeneratedProgramSession>(session: Session): Session {
  return { ...session, estimatedMinutes: estimateWorkoutMinutes(session.exercises) }
}

/** What the exercises of a draft are built for. */
export interface DraftExerciseContext {
  objective: ProgramObjective
  drillLanguage: string
}

/** The session with the drills appended that it lacks. Unless `preserveExisting`, all others leave it. */
export function withDrillsAdded(
  session: GeneratedProgramSession,
  drills: readonly DrillRecord[],
  preserveExisting: boolean,
  { objective, drillLanguage }: DraftExerciseContext,
): GeneratedProgramSession {
  const kept = session.exercises.filter(({ drillId }) => preserveExisting || drills.some(({ id }) => id === drillId))
  const added = distinctBy(drills, ({ id }) => id)
    .filter(({ id }) => !kept.some(({ drillId }) => drillId === id))
    .map((drill) => buildProgramDrillExercise(drill, objective, emptyProgramSlotExercise(), drillLanguage))
  return refreshSessionMinutes({ ...session, exercises: [...kept, ...added] })
}

export function withDrillReplaced(
  session: GeneratedProgramSession,
  replacedDrillId: number | null,
  drill: DrillRecord,
  { objective, drillLanguage }: DraftExerciseContext,
): GeneratedProgramSession {
  const exercises = session.exercises.map((old) => {
    if (old.drillId !== replacedDrillId) return old
    const replacement = buildProgramDrillExercise(drill, objective, { ...old, action: 'replace' }, drillLanguage)
    return carryExerciseAlternatives(replacement, old)
  })
  return refreshSessionMinutes({ ...session, exercises })
}
