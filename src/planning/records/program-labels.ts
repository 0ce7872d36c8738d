import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isNonEmptyText } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import type { ProgramCreatePayload } from '@/domain/plans/plan-request-types'
import {
  clientProgramIdPrefix,
  type GeneratedProgramSession,
  type ProgramDetail,
  type ProgramExerciseState,
} from '@/domain/plans/program-types'
import { initialProgramExerciseStates } from '../programs/program-states'
import { defaultProgramSessionId, programSettingsOf } from './program-records'

export type DrillLookup = (drillId: number) => DrillRecord | null | undefined

/** The name under which a drill stands in a program. */
export function requireProgramDrillLabel(drill: DrillRecord | null | undefined, language: string): string {
  if (!drill) throw new Error('Program exercise is missing from the synchronized catalog')
  const label = groupedDisplayName(drill, language)
  if (!label) throw new Error(`Drill ${drill.id} is missing its canonical program label`)
  return label
}

function hasUnlabelledExercise(sessions: readonly GeneratedProgramSession[]): boolean {
  return sessions.some(({ exercises }) => exercises.some(({ drillLabel }) => !isNonEmptyText(drillLabel)))
}

/**
 * The create request that gives a program's blank labels their names; null when none is blank.
 * Creating anew would wipe any training, so it throws unless nothing has happened to the program yet.
 */
export function buildProgramLabelRecovery(
  detail: ProgramDetail,
  hasLinkedDays: boolean,
  findDrill: DrillLookup,
  language: string,
): (ProgramCreatePayload & { programId: string }) | null {
  const { program, sessions } = detail
  if (!hasUnlabelledExercise(sessions)) return null
  if (hasLinkedDays || !isUntouchedClientProgram(detail)) {
    throw new Error(`Program ${program.id} needs explicit recovery: existing training state must be preserved`)
  }
  return {
    programId: program.id,
    program: { ...programSettingsOf(program), status: program.status },
    sessions: sessions.map(({ sessionKey, label, categoryId, estimatedMinutes, feasibility, exercises }) => ({
      sessionKey,
      label,
      categoryId,
      estimatedMinutes,
      feasibility,
      exercises: exercises.map((exercise) => ({
        ...exercise,
        drillLabel: isNonEmptyText(exercise.drillLabel)
          ? exercise.drillLabel
          : requireProgramDrillLabel(findDrill(exercise.drillId), language),
      })),
    })),
  }
}

function isUntouchedClientProgram({ program, sessions, exerciseStates }: ProgramDetail): boolean {
  const { id, deload } = program
  const hasBegunToEnd = [
    program.trainingCompletedAt,
    program.completedAt,
    deload.completedSessions,
    deload.startedAt,
    deload.completedAt,
    deload.skippedAt,
  ].some(Boolean)
  return (
    id.startsWith(clientProgramIdPrefix) &&
    program.status === 'active' &&
    !hasBegunToEnd &&
    sessions.every((session) => session.id === defaultProgramSessionId(id, session.sessionKey)) &&
    areSameStates(exerciseStates, initialProgramExerciseStates(id, sessions))
  )
}

function areSameStates(stored: readonly ProgramExerciseState[], expected: readonly ProgramExerciseState[]): boolean {
  const storedById = new Map(stored.map((state) => [state.id, state]))
  return (
    stored.length === expected.length &&
    expected.every((initial) => {
      const state = storedById.get(initial.id)
      // A state that was stored without a context is not held to the expected one.
      const progressionContext = state?.progressionContext ?? initial.progressionContext
      return state !== undefined && canonicalHash({ ...state, progressionContext }) === canonicalHash(initial)
    })
  )
}
