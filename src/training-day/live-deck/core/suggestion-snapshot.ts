/*
 * Keeps a copy of one card's suggestion, tied to that card by its key, so that later changes to
 * the live card do not move the numbers. A copy is taken from the card, carried along as the load
 * changes, and read back only while suggestions are active. In each of these steps a copy whose
 * key is not the current card's gives way to a fresh one.
 */
import { projectRepsAfterLoadChange } from '@/training-day/set-logger/rows/step-guidance'
import type { CardSuggestion, LiveDeckCard } from '../../set-logger/suggestions/card-types'

/** A card's suggestion as it was when the card opened, so that it does not jump while the lifter enters values. */
export interface CardSuggestionSnapshot extends CardSuggestion {
  cardKey: string
}

export function cardSuggestionSnapshot(card: LiveDeckCard | null): CardSuggestionSnapshot | null {
  if (!card) return null
  return {
    cardKey: card.key,
    suggestedWeight: card.suggestedWeight,
    suggestedWeightMin: card.suggestedWeightMin,
    suggestedWeightMax: card.suggestedWeightMax,
    suggestedRepetitionsMin: card.suggestedRepetitionsMin,
    suggestedRepetitionsMax: card.suggestedRepetitionsMax,
    repetitionSuggestionState: card.repetitionSuggestionState,
    suggestedRirMin: card.suggestedRirMin,
    suggestedRirMax: card.suggestedRirMax,
    targetRir: card.targetRir,
    repetitionProjection: card.repetitionProjection,
  }
}

/** Weight and effort stay as they were; the expected repetitions follow the chosen load. */
export function carrySuggestionSnapshot(
  card: LiveDeckCard | null,
  previous: CardSuggestionSnapshot | null,
): CardSuggestionSnapshot | null {
  // A missing previous copy lands here too, since its undefined key never equals the card's.
  if (!card || previous?.cardKey !== card.key) return cardSuggestionSnapshot(card)
  // Without a projection on both sides nothing can be recalculated, so the repetitions are taken
  // from the live card as they are.
  if (!previous.repetitionProjection || !card.repetitionProjection) {
    const { suggestedRepetitionsMin, suggestedRepetitionsMax, repetitionSuggestionState } = card
    return { ...previous, suggestedRepetitionsMin, suggestedRepetitionsMax, repetitionSuggestionState }
  }
  const { loadConfirmed, selectedLoadKg } = card.repetitionProjection
  // Only the lifter's load comes from the live card; the suggested load and repetition range stay
  // those of the opening, or the projection would start from a moved base.
  const repetitionProjection = { ...previous.repetitionProjection, loadConfirmed, selectedLoadKg }
  const { min, max, state } = projectRepsAfterLoadChange(repetitionProjection)
  return {
    ...previous,
    suggestedRepetitionsMin: min,
    suggestedRepetitionsMax: max,
    repetitionSuggestionState: state,
    repetitionProjection,
  }
}

export function activeSuggestionSnapshot(
  card: LiveDeckCard | null,
  snapshot: CardSuggestionSnapshot | null,
  suggestionsActive: boolean,
): CardSuggestionSnapshot | null {
  if (!suggestionsActive || !card) return null
  return snapshot?.cardKey === card.key ? snapshot : cardSuggestionSnapshot(card)
}
