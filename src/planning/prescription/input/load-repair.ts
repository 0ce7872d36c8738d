import { distinct } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { SuggestedExercise } from '@/domain/plans/suggestion-types'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import type { SessionMode } from '@/domain/training-days/training-day'

export interface DerivationFacts {
  sessionMode: SessionMode
  hasDirectSuggestion: boolean
  hasExactDrillHistory: boolean
  directSuggestionHasLoad: boolean
  exactDrillHistoryHasLoad: boolean
}

export function suggestionHasLoad(exercise: SuggestedExercise | null): boolean {
  if (!exercise) return false
  return (
    (exercise.suggestedWeight ?? exercise.suggestedWeightMin ?? exercise.suggestedWeightMax) !== null ||
    exercise.setTargets.some(
      (set) => isPositiveNumber(set.suggestedWeightMin) || isPositiveNumber(set.suggestedWeightMax),
    )
  )
}

/** On a free day, a drill's own history plans it when the suggestion lacks the drill, or lacks a load that history has. */
export function shouldDeriveFromDrillHistory(facts: DerivationFacts): boolean {
  if (facts.sessionMode !== 'free' || !facts.hasExactDrillHistory) return false
  return !facts.hasDirectSuggestion || (facts.exactDrillHistoryHasLoad && !facts.directSuggestionHasLoad)
}

/** The first of those that are equally near. */
function nearestSetTargetByReps(repetitions: number, setTargets: readonly SetTarget[]): SetTarget | null {
  const distance = (set: SetTarget) => Math.abs(set.targetReps - repetitions)
  return setTargets.reduce<SetTarget | null>(
    (nearest, set) => (!nearest || distance(set) < distance(nearest) ? set : nearest),
    null,
  )
}

/** At least that many of them; the last one stands for those that lack. */
export function stretchSetTargets(setTargets: readonly SetTarget[], count: number): SetTarget[] {
  const last = setTargets.at(-1)
  return last
    ? Array.from({ length: Math.max(count, setTargets.length) }, (_, index) => ({
        ...(setTargets[index] ?? last),
        setNumber: index + 1,
      }))
    : []
}

/** The suggested exercise's sets and repetitions with the loads of the one that was derived from history. */
export function mergeDerivedSuggestion(suggested: SuggestedExercise, derived: SuggestedExercise): SuggestedExercise {
  const unloaded =
    suggested.setTargets.length > 0 ? suggested.setTargets : stretchSetTargets(derived.setTargets, suggested.sets)
  const setTargets = unloaded.map((set) => {
    const { suggestedWeightMin, suggestedWeightMax, loadDisplay, adjustmentRule } =
      nearestSetTargetByReps(set.targetReps, derived.setTargets) ?? set
    return { ...set, suggestedWeightMin, suggestedWeightMax, loadDisplay, adjustmentRule }
  })
  return {
    ...suggested,
    setTargets,
    optionalLoadEquipmentKey: derived.optionalLoadEquipmentKey,
    suggestedWeight: derived.suggestedWeight,
    suggestedWeightMin: derived.suggestedWeightMin,
    suggestedWeightMax: derived.suggestedWeightMax,
    loadConfidence: derived.loadConfidence,
    historyStatus: derived.historyStatus,
    historyQuality: derived.historyQuality,
    lastUsedDaysAgo: derived.lastUsedDaysAgo,
    confidence: derived.confidence,
    reasonCodes: distinct([...suggested.reasonCodes, ...derived.reasonCodes]),
  }
}
