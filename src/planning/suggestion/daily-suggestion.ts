/*
 * Turns a recommendation snapshot and its context into a free session suggestion and a readiness
 * report. The snapshot is prepared once, and both results are built from that one input and the
 * same `generatedAt`, so they speak of the same moment.
 */
import { buildTovrikReadiness, type TovrikReadiness } from '@/domain/muscles/readiness'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { FreeSessionSuggestion, SourceFreshness } from '@/domain/plans/suggestion-types'
import { instantToMs } from '@/domain/time/timestamps'
import { buildSuggestionInput, type PreparedSuggestionInput, type SuggestionContext } from './evidence/suggestion-input'
import { buildFreeSessionSuggestion } from './generator/free-session-suggestion'

export interface DailySuggestionOutput {
  /** Null when no exercise can be suggested. */
  suggestion: FreeSessionSuggestion | null
  tovrikReadiness: TovrikReadiness
}

function generateDailySuggestion(
  input: PreparedSuggestionInput,
  generatedAt: string,
  sourceFreshness: SourceFreshness = 'fresh',
): DailySuggestionOutput {
  const suggestion = buildFreeSessionSuggestion(
    { ...input, recoverySummary: input.recoveryAsOfReferenceDate, sourceFreshness, generatedAt },
    generatedAt,
  )
  const readiness = { ...input.readinessProfile, patterns: input.readinessPatternStats, updatedAt: generatedAt }
  // A suggestion without exercises becomes null here, so callers need no check for an empty one.
  // The readiness is returned in either case.
  return {
    suggestion: suggestion.exercises.length > 0 ? suggestion : null,
    tovrikReadiness: buildTovrikReadiness(readiness, instantToMs(generatedAt)),
  }
}

/**
 * Without a given freshness the source counts as fresh.
 */
export function suggestFromSnapshot(
  snapshot: RecommendationSnapshot,
  context: SuggestionContext,
  generatedAt: string,
  freshness?: SourceFreshness,
): DailySuggestionOutput {
  return generateDailySuggestion(buildSuggestionInput(snapshot, context), generatedAt, freshness)
}
