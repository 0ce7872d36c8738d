import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isPresent } from '@/domain/basics/lists'
import { isFiniteNumber, plainCopy } from '@/domain/basics/unknown-values'
import type { ActiveTemplateExercise, ActiveTemplateSession } from '@/domain/plans/planned-exercise-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from '@/domain/plans/template-types'

export interface ActiveTemplateSessionInput {
  dayId: string
  equipmentProfileId: string
  template: SessionTemplateRecord
}

/** The saved workout as a day carries it: a copy, which later edits of the saved workout leave alone. */
export function buildActiveTemplateSession({
  dayId,
  equipmentProfileId,
  template,
}: ActiveTemplateSessionInput): ActiveTemplateSession {
  return {
    templateId: template.id,
    dayId,
    label: template.name,
    equipmentProfileId,
    completedAt: null,
    exercises: plainCopy(template.exercises).map((exercise, index) =>
      planExercise(exercise, `template:${template.id}:${index}`),
    ),
  }
}

function planExercise(exercise: SessionTemplateExercise, instanceId: string): ActiveTemplateExercise {
  return {
    ...exercise,
    sourceExerciseInstanceId: instanceId,
    plannedSourceExerciseInstanceId: instanceId,
    plannedDrillId: exercise.drillId,
    plannedSets: exercise.sets,
    continuedFromSourceExerciseInstanceId: null,
    sourceRevision: canonicalHash({ sourceExerciseInstanceId: instanceId, ...exercise }),
    loadTargetState: hasLoadTarget(exercise) ? 'authoritative' : 'manual_required',
    carriedCompletedWorkSetCount: 0,
  }
}

function hasLoadTarget({
  suggestedWeight,
  suggestedWeightMin,
  suggestedWeightMax,
  setTargets,
}: SessionTemplateExercise): boolean {
  if ([suggestedWeight, suggestedWeightMin, suggestedWeightMax].some(isPresent)) return true
  return (setTargets ?? []).some(
    (target) => isFiniteNumber(target.suggestedWeightMin) && isFiniteNumber(target.suggestedWeightMax),
  )
}
