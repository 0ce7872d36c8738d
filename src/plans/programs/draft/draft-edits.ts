import { slotTargetSignature } from '@/domain/plans/program-slots'
import type { GeneratedProgramSession, ProgramObjective, ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import type { ProgramWizardAnswers } from '@/planning/drafts/program-draft'
import { shownExercisesOf } from '@/planning/drafts/program-draft-sessions'
import { sessionFeasibility } from '@/planning/program-generator/fit-to-minutes'
import { carryRepRangeToReplacement } from '@/planning/program-generator/rep-ranges'
import { estimateExerciseMinutes, estimateWorkoutMinutes } from '@/planning/time/time-estimate'
import type { RirTargetRange } from '../../exercise-card/target-ladders'
import { slotCandidates } from './slot-choices'

type Session = GeneratedProgramSession

export type TargetChange = { sets: number } | RirTargetRange | RepRange

/** The workout as it is shown and saved: without the slots that are switched off, and with the time it really takes. */
export function shownSession<Shown extends Session>(
  session: Shown,
  {
    hiddenExerciseSectionKeys,
    minutesPerSession,
  }: Pick<ProgramWizardAnswers, 'hiddenExerciseSectionKeys' | 'minutesPerSession'>,
): Shown {
  const exercises = shownExercisesOf(session, hiddenExerciseSectionKeys)
  const estimatedMinutes = estimateWorkoutMinutes(exercises)
  const feasibility = sessionFeasibility(estimatedMinutes, minutesPerSession)
  return { ...session, exercises, estimatedMinutes, feasibility }
}

/** A load was chosen for its targets, so it stays only with them. */
function withTargets(
  exercise: ProgramSessionExercise,
  targets: Partial<ProgramSessionExercise>,
): ProgramSessionExercise {
  const changed = { ...exercise, ...targets }
  const keepsLoad = slotTargetSignature(changed) === slotTargetSignature(exercise)
  return {
    ...changed,
    suggestedLoad: keepsLoad ? exercise.suggestedLoad : null,
    estimatedMinutes: estimateExerciseMinutes(changed),
  }
}

export function withTargetChange(session: Session, drillId: number, change: TargetChange): Session {
  const exercises = session.exercises.map((exercise) =>
    exercise.drillId === drillId ? withTargets(exercise, change) : exercise,
  )
  return { ...session, exercises }
}

export function withoutDrill(session: Session, drillId: number): Session {
  return { ...session, exercises: session.exercises.filter((exercise) => exercise.drillId !== drillId) }
}

/** Puts another of its candidates into a slot, which keeps its sets and, as far as they suit the drill, its targets. */
export function withSlotChoice(
  session: Session,
  slotDrillId: number,
  chosenDrillId: number,
  objective: ProgramObjective,
): Session {
  const slot = session.exercises.find(({ drillId }) => drillId === slotDrillId)
  const candidates = slot ? slotCandidates(slot) : []
  const chosen = candidates.find(({ drillId }) => drillId === chosenDrillId)
  if (!slot || !chosen || session.exercises.some(({ drillId }) => drillId === chosenDrillId)) return session

  const { repMin, repMax } = chosen
  const range = repMin === null || repMax === null ? {} : carryRepRangeToReplacement(chosen, slot, objective)
  const { sets, targetRirMin, targetRirMax } = slot
  const replacement: ProgramSessionExercise = {
    ...withTargets(chosen, { sets, targetRirMin, targetRirMax, ...range }),
    action: 'replace',
    choiceOrder: candidates.map(({ drillId }) => drillId),
    alternatives: candidates.filter((candidate) => candidate !== chosen),
  }
  return { ...session, exercises: session.exercises.map((exercise) => (exercise === slot ? replacement : exercise)) }
}

/**
 * What other training locations make of a draft: a new one, unless the lifter wants to keep it or has changed it.
 * Exercises that stay lose the loads that the old equipment gave.
 */
export function locationConsequences(
  { preview, previewTouched }: Pick<ProgramWizardAnswers, 'preview' | 'previewTouched'>,
  equipmentProfileIds: string[],
  keepsExercises: boolean,
): Partial<ProgramWizardAnswers> {
  if (!preview || !(keepsExercises || previewTouched))
    return { equipmentProfileIds, preview: null, hiddenExerciseSectionKeys: [] }
  const withoutLoad = (exercise: ProgramSessionExercise): ProgramSessionExercise => ({
    ...exercise,
    suggestedLoad: null,
    ...(exercise.alternatives && { alternatives: exercise.alternatives.map(withoutLoad) }),
  })
  const sessions = preview.sessions.map(({ isUnchanged: _, ...session }) => ({
    ...session,
    exercises: session.exercises.map(withoutLoad),
  }))
  return { equipmentProfileIds, preview: { ...preview, sessions, calibrationRequired: true } }
}
