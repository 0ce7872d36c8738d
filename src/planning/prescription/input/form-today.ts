import { distinctBy } from '@/domain/basics/lists'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet, maxTellingRir } from '@/domain/sets/rir-scale'
import { isLaterSet } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg, typedToleranceKg } from '@/domain/units/load-value'
import type { ExercisePrescriptionInput } from '../prescription-input-types'

/** As after a missed workout of a program. */
const shareAfterMiss = 0.95

/**
 * What is left of the strength for an exercise. Who missed repetitions in the first set of an earlier one has a bad day, and
 * need not fail in all the others too. Some always say "0 left", and a load that was a guess, or more than asked for, tells
 * nothing.
 */
function strengthLeft({ exercises, freeSessionSuggestion }: TrainingDay, drillId: number): number {
  const workSets = exercises.filter((set) => !isWarmupSet(set) && !isFailedSet(set))
  const firstSets = distinctBy(workSets, (set) => set.drillId)
  const own = firstSets.find((set) => set.drillId === drillId)
  const missed = firstSets.filter((set) => {
    const plan = freeSessionSuggestion?.exercises.find((exercise) => exercise.drillId === set.drillId)
    const [asked] = plan?.loadConfidence === 'low' ? [] : (plan?.setTargets ?? [])
    if (!asked || (own && !isLaterSet(own, set))) return false
    if (totalLoadKg(set) > asked.suggestedWeightMax + typedToleranceKg) return false
    return (set.rir ?? 0) <= maxTellingRir && (set.repetitions ?? 0) < asked.targetReps - equipmentSlackReps
  })
  return shareAfterMiss ** missed.length
}

/** A suggested exercise on a bad day: as if its loads and what they follow from had been lower all along. */
export function withFormOfToday(input: ExercisePrescriptionInput, day: TrainingDay): ExercisePrescriptionInput {
  const { source, evidenceDays, drill } = input
  const share = strengthLeft(day, drill.id)
  if (share === 1 || source.kind !== 'free_session' || !source.plannedExercise) return input
  const setTargets = source.plannedExercise.setTargets?.map((set) => ({
    ...set,
    suggestedWeightMin: share * set.suggestedWeightMin,
    suggestedWeightMax: share * set.suggestedWeightMax,
  }))
  return {
    ...input,
    source: { ...source, plannedExercise: { ...source.plannedExercise, setTargets } },
    evidenceDays: evidenceDays?.map((each) => ({ ...each, capacityOneRm: share * (each.capacityOneRm ?? 0) })) ?? null,
  }
}
