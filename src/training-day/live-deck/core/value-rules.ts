/*
 * Holds the rules by which the deck reads a card: which weight to offer, which range to show,
 * which values count as chosen and what the start button says. The functions are pure and keep no
 * state. A value counts as chosen when its field is confirmed and its content passes that field's
 * own test, since a card can hold values that nobody has confirmed. Null stands for a missing
 * value throughout, whereas 0 can be a real weight.
 */
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import { normalizeRirValue } from '@/domain/sets/rir-scale'
import type { LiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import type { DraftLoadField } from '@/training-day/set-logger/drafts/draft-types'
import type { LiveDeckCard } from '../../set-logger/suggestions/card-types'

export interface LoadFieldRange {
  min: number
  max: number
}

/** A missing end takes the other's value. */
function rangeBetween(first: number | null, second: number | null): LoadFieldRange | null {
  // Only null is dropped, so 0 remains a valid end. Taking the smallest and largest also puts
  // reversed bounds in order: 50 and 40 become 40 to 50.
  const ends = [first, second].filter((end) => end !== null)
  return ends.length > 0 ? { min: Math.min(...ends), max: Math.max(...ends) } : null
}

/**
 * A negative weight is treated as missing, not as a bound or a suggestion.
 */
const weightOrNull = (value: number | null) => (isNonNegativeNumber(value) ? value : null)

/** The weight to pre-pick: the suggested one when it is in the range, else the available one nearest the middle. */
export function suggestedWeightInRange(input: {
  suggestedWeight: number | null
  suggestedMin: number | null
  suggestedMax: number | null
  availableWeights: readonly number[]
}): number | null {
  const suggested = weightOrNull(input.suggestedWeight)
  const range = rangeBetween(weightOrNull(input.suggestedMin), weightOrNull(input.suggestedMax))
  // With no bounds there is nothing to check against, so the suggestion stands, even when it is
  // null.
  if (!range) return suggested
  const isInRange = (weight: number) => weight >= range.min && weight <= range.max
  if (suggested !== null && isInRange(suggested)) return suggested

  const middle = (range.min + range.max) / 2
  // Filtering makes a new array, so the sort leaves the caller's list untouched. For the range 40
  // to 50 the middle is 45; 41 and 49 are equally near, and the second comparison picks 41.
  const [nearest] = input.availableWeights
    .filter(isInRange)
    .sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle) || a - b)
  // The middle itself is returned when no available weight is in range, so the result need not be
  // one that the equipment offers. A nearest weight of 0 is kept, as only a missing one falls
  // through.
  return nearest ?? middle
}

export function loadFieldRangeView(input: {
  confirmed: boolean
  selectedValue: number | null
  suggestedValue: number | null
  suggestedMin: number | null
  suggestedMax: number | null
}): { range: LoadFieldRange | null; visualValue: number | null } {
  // An unconfirmed selection is withheld, so the range falls back to the suggested bounds and then
  // to the single suggested value. A confirmed 60 gives the range 60 to 60.
  const visualValue = input.confirmed ? input.selectedValue : null
  const range =
    rangeBetween(visualValue, null) ??
    rangeBetween(input.suggestedMin, input.suggestedMax) ??
    rangeBetween(input.suggestedValue, null)
  return { range, visualValue }
}

export function confirmedRirValue({ confirmed, value }: { confirmed: boolean; value: number | null }): number | null {
  return confirmed ? normalizeRirValue(value) : null
}

/**
 * A suggestion is enough here, unlike in the card's choices, where the load field must be
 * confirmed.
 */
export function hasWeightChoice(input: { hasChosenWeight: boolean; suggestedWeight: number | null }): boolean {
  return input.hasChosenWeight || input.suggestedWeight !== null
}

/** What a card already holds. */
export interface DeckCardChoices {
  weightChoiceMade: boolean
  repetitionChoiceMade: boolean
  distanceChoiceMade: boolean
  durationChoiceMade: boolean
}

export function isDurationConfirmed(card: LiveDeckCard | null): boolean {
  // Either part is enough, since a time may be entered as minutes or seconds alone.
  return card?.confirmedFields.some((field) => field === 'minute' || field === 'second') ?? false
}

export function durationSecondsIn(time: Pick<LiveDeckCard, 'minute' | 'second'> | null): number {
  // A missing part counts as 0: 1 minute and 30 seconds give 90, and no card gives 0.
  return (time?.minute ?? 0) * 60 + (time?.second ?? 0)
}

export function deckCardChoices({
  card,
  loadField,
  supportsLoad,
  weightedTimedRepetitions,
}: {
  card: LiveDeckCard | null
  loadField: DraftLoadField
  supportsLoad: boolean
  weightedTimedRepetitions: boolean
}): DeckCardChoices {
  const confirmed = card?.confirmedFields ?? []
  // A sled may be pushed empty and a body go without added weight, but there is no swinging 0 kg.
  const isWeight = weightedTimedRepetitions ? Boolean(card?.weight) : card?.weight !== null
  // Without a card the checks against null pass, but the confirmed list is empty, so nothing
  // except an unsupported load counts as chosen. An exercise without load has its weight step
  // settled from the start.
  return {
    weightChoiceMade: !supportsLoad || (confirmed.includes(loadField) && isWeight),
    repetitionChoiceMade: confirmed.includes('repetitions') && card?.repetitions !== null,
    distanceChoiceMade: confirmed.includes('meter') && card?.meter !== null,
    durationChoiceMade: isDurationConfirmed(card) && durationSecondsIn(card) > 0,
  }
}

type DeckPlace = Pick<LiveDeckViewState, 'stage' | 'activeCardKey'>

/** The deck stands on the card, or the lifter has put something on it. */
export function isCardOpen(card: LiveDeckCard, { stage, activeCardKey }: DeckPlace): boolean {
  // On the summary the stored key can still name this card, so the key alone does not make it
  // open.
  const isShown = stage !== 'summary' && activeCardKey === card.key
  return isShown || card.confirmedFields.length > 0 || card.note.trim() !== '' || card.stopReason !== null
}

export type DeckStartLabelKey =
  `drill.liveDeck${'Start' | 'Resume'}${'Warmup' | 'Work'}Set` | 'drill.liveDeckStartExtraWorkSet'

export function deckStartLabel({
  card,
  viewState,
  completedWorkSetCount,
  workSetTarget,
}: {
  card: LiveDeckCard | null
  viewState: DeckPlace
  completedWorkSetCount: number
  workSetTarget: number | null
}): { key: DeckStartLabelKey; number: number } {
  // Warm-ups carry the number of the work set they precede: before the first work set that is 1.
  const number = completedWorkSetCount + 1
  const isOpen = card !== null && isCardOpen(card, viewState)
  if (card?.warmup) return { key: isOpen ? 'drill.liveDeckResumeWarmupSet' : 'drill.liveDeckStartWarmupSet', number }
  // Tested ahead of the target, so a set already begun is resumed even when it is an extra one.
  if (isOpen) return { key: 'drill.liveDeckResumeWorkSet', number }
  // With 3 of 3 sets done the next is extra and has number 4; without a target no set is extra.
  const isBeyondTarget = workSetTarget !== null && completedWorkSetCount >= workSetTarget
  return { key: isBeyondTarget ? 'drill.liveDeckStartExtraWorkSet' : 'drill.liveDeckStartWorkSet', number }
}
