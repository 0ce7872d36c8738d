import { clamp, sumOf } from '../basics/numbers'
import type { ConfidenceLabel } from '../muscles/muscle-scores'
import type { UsableEvidenceDay } from './evidence-days'
import type { ScoredDay } from './evidence-weights'
import type { CapacityBand, CapacitySupport } from './prescription-types'

export interface CapacityEstimate extends CapacityBand {
  evidenceOneRm: number
  capacitySupport: CapacitySupport
}

const confidenceEffects = {
  high: { support: 'strong', bandFraction: 0.03, readiness: 1 },
  moderate: { support: 'usable', bandFraction: 0.07, readiness: 0.99 },
  low: { support: 'tentative', bandFraction: 0.15, readiness: 0.97 },
} as const

type AgeSteps = readonly (readonly [maxAgeDays: number, value: number])[]

const strengthKeptByAge: AgeSteps = [
  [28, 1],
  [42, 0.99],
  [56, 0.98],
  [70, 0.97],
  [98, 0.95],
  [140, 0.93],
  [210, 0.9],
  [365, 0.86],
]

/** The share of the loss that training a related drill makes good. */
const relatedShareByAge: AgeSteps = [
  [14, 0.5],
  [28, 0.4],
  [56, 0.25],
  [98, 0.1],
]

function stepAt(steps: AgeSteps, age: number): number | undefined {
  return steps.find(([maxAgeDays]) => age <= maxAgeDays)?.[1]
}

export function countAgesUpTo(ages: readonly number[], maxAgeDays: number): number {
  return ages.filter((age) => age <= maxAgeDays).length
}

export function capacityConfidence(
  dayCount: number,
  observationDaysAgo: number | null,
  ages: readonly number[],
): ConfidenceLabel {
  const age = observationDaysAgo ?? Infinity
  const inTwoWeeks = countAgesUpTo(ages, 14)
  const inFourWeeks = countAgesUpTo(ages, 28)
  if (inFourWeeks >= 3 && age <= 14) return 'high'
  const isModerate =
    (inFourWeeks >= 2 && age <= 28) ||
    (inTwoWeeks >= 1 && dayCount >= 3) ||
    (dayCount >= 4 && age <= 56 && inFourWeeks >= 1)
  return isModerate ? 'moderate' : 'low'
}

/** How much of the proven strength can be counted on today, from 0.8 to 1. */
export function readinessFactor(
  observationDaysAgo: number | null,
  confidence: ConfidenceLabel,
  relatedDaysAgo: number | null = null,
): number {
  let kept = observationDaysAgo === null ? 0.88 : (stepAt(strengthKeptByAge, observationDaysAgo) ?? 0.82)
  if (relatedDaysAgo !== null && relatedDaysAgo < (observationDaysAgo ?? Infinity)) {
    kept += (1 - kept) * (stepAt(relatedShareByAge, relatedDaysAgo) ?? 0)
  }
  return clamp(kept * confidenceEffects[confidence].readiness, 0.8, 1)
}

/** The weighted mean of at least one day, in a band that widens as the days disagree or confidence falls. */
export function estimateCapacity(
  days: readonly ScoredDay<UsableEvidenceDay>[],
  confidence: ConfidenceLabel,
  readiness: number,
): CapacityEstimate {
  const totalScore = sumOf(days, ({ score }) => score)
  const evidenceOneRm = sumOf(days, ({ day, score }) => day.capacityOneRm * score) / totalScore
  const spread = Math.sqrt(
    sumOf(days, ({ day, score }) => score * (day.capacityOneRm - evidenceOneRm) ** 2) / totalScore,
  )
  const { support, bandFraction } = confidenceEffects[confidence]
  const halfWidth = clamp(spread, evidenceOneRm * bandFraction, evidenceOneRm * 0.3)
  return {
    evidenceOneRm,
    capacityOneRm: evidenceOneRm * readiness,
    capacityOneRmMin: Math.max(0.01, (evidenceOneRm - halfWidth) * readiness),
    capacityOneRmMax: (evidenceOneRm + halfWidth) * readiness,
    capacitySupport: support,
  }
}
