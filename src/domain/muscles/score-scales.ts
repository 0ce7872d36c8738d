import { clamp, roundTo } from '../basics/numbers'
import { isFiniteNumber } from '../basics/unknown-values'
import type { ConfidenceLabel } from './muscle-scores'

/** Below 1 from the age of 40: older lifters meet diminishing returns after fewer sets. */
export function ageFactor(birthYear: number | null | undefined, currentYear: number): number {
  if (!birthYear) return 1
  const age = currentYear - birthYear
  if (age >= 60) return 0.85
  if (age >= 50) return 0.9
  return age >= 40 ? 0.95 : 1
}

/** Challenging sets on a saturating scale from 0 to 100, where `sessionSmax` sets score 95. */
export function normalizedMuscleScore(value: number, sessionSmax: number): number {
  if (value <= 0) return 0
  return clamp(100 * (1 - Math.exp((-Math.log(20) * value) / Math.max(1, sessionSmax))), 0, 100)
}

/** The model is never quite sure, and never quite at a loss. */
export function clampConfidence(confidence: number): number {
  return clamp(confidence, 0.3, 0.95)
}

export function confidenceLabelFor(confidence: number): ConfidenceLabel {
  // The mean of several sets at 0.85 can come out a hair below it.
  const exact = roundTo(confidence, 9)
  if (exact >= 0.85) return 'high'
  return exact >= 0.65 ? 'moderate' : 'low'
}

/** The mean of some confidences; even odds when there are none. */
export function meanConfidence(confidences: readonly number[]): number {
  return confidences.length > 0 ? confidences.reduce((sum, confidence) => sum + confidence) / confidences.length : 0.5
}

export function meetsThreshold(value: number | null | undefined, threshold: number | null | undefined): boolean {
  return isFiniteNumber(value) && isFiniteNumber(threshold) && value >= threshold
}
