import { isRecord, positiveWholeOrNull, recordOrEmpty, textOrNull } from '../basics/unknown-values'
import { validateFreeSessionSuggestion } from '../plans/suggestion-check'
import type { FreeSessionSuggestion, SuggestedExercise } from '../plans/suggestion-types'
import { normalizeIsoTimestamp } from '../time/timestamps'
import { DayContractError } from './day-load-error'
import type { GuidedDrillPreload } from './training-day'

/** Whether the id was made on a device. */
export function isClientDayId(dayId: string | null | undefined): boolean {
  return dayId?.startsWith('client_day_') ?? false
}

export function requireRegisteredAt(registeredAt: unknown): string {
  const timestamp = normalizeIsoTimestamp(registeredAt)
  if (!timestamp) throw new DayContractError('invalid_lifecycle')
  return timestamp
}

/** The notes that have a text and belong to a real drill id, trimmed. */
export function normalizeDrillNotes(value: unknown): Record<number, string> {
  const notes: Record<number, string> = {}
  for (const [key, text] of Object.entries(recordOrEmpty(value))) {
    const drillId = positiveWholeOrNull(key)
    const note = textOrNull(text)
    if (drillId && note) notes[drillId] = note
  }
  return notes
}

const secondsOrNull = (value: unknown) => (typeof value === 'number' ? value : null)

export function parseGuidedDrillPreload(value: unknown): GuidedDrillPreload {
  const preload: GuidedDrillPreload = {}
  for (const [key, entry] of Object.entries(recordOrEmpty(value))) {
    if (!isRecord(entry)) continue
    const drillId = positiveWholeOrNull(entry.drillId ?? key)
    if (!drillId) continue
    preload[drillId] = {
      drillId,
      recommendedWorkRestSeconds: secondsOrNull(entry.recommendedWorkRestSeconds),
      recommendedWarmupRestSeconds: secondsOrNull(entry.recommendedWarmupRestSeconds),
    }
  }
  return preload
}

function hasWeightWithoutSetTargets(exercise: SuggestedExercise): boolean {
  const weights = [exercise.suggestedWeight, exercise.suggestedWeightMin, exercise.suggestedWeightMax]
  return exercise.setTargets.length === 0 && weights.some((weight) => (weight ?? 0) > 0)
}

/** A valid suggestion that a day can follow: wherever it names a weight, it also has set targets. */
export function parseDayFreeSessionSuggestion(value: unknown): FreeSessionSuggestion | null {
  const suggestion = validateFreeSessionSuggestion(value)
  return suggestion?.exercises.some(hasWeightWithoutSetTargets) ? null : suggestion
}
