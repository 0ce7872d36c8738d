import type { MessageKey } from '@/locales/message-types'
import { loggedWorkSetCount } from '@/training-day/set-logger/rows/overview-rows'
import type { LiveDeckProps } from '../core/deck-props'
import type { DeckPosition, LiveDeckCompletedSet } from '../core/deck-types'
import type { DeckStartLabelKey } from '../core/value-rules'

export function deckPosition(
  deck: Pick<LiveDeckProps, 'startActive' | 'cards' | 'completedSetCount' | 'editingSetKey'>,
): DeckPosition | null {
  const [card] = deck.cards
  if (!deck.startActive || !card) return null
  const newCardCount = deck.cards.length - (deck.editingSetKey === null ? 0 : 1)
  return { current: deck.completedSetCount + 1, total: deck.completedSetCount + newCardCount, label: card.label }
}

export function setProgressKey({
  warmup,
  followsPlan,
  total,
}: {
  warmup: boolean
  followsPlan: boolean
  total: number
}) {
  if (warmup) return total === 1 ? 'drill.liveDeckWarmupSet' : 'drill.liveDeckWarmupSetProgress'
  return followsPlan ? 'drill.liveDeckWorkSetProgress' : 'drill.liveDeckUnplannedWorkSetProgress'
}

export interface ProgressInput
  extends Pick<LiveDeckProps, 'cards' | 'completedSets' | 'roundBased' | 'suggestionsActive'> {
  workSetTarget: number | null
  /** The set on the summary; null while a card is shown. */
  summarySet: LiveDeckCompletedSet | null
}

interface ProgressText {
  key: MessageKey
  current: number
  total: number
}

function progressWithinKind(deck: ProgressInput, warmup: boolean): ProgressText {
  const logged = deck.completedSets.filter((set) => set.warmup === warmup)
  const total = logged.length + deck.cards.filter((card) => card.warmup === warmup).length
  const current = deck.summarySet ? Math.max(1, logged.indexOf(deck.summarySet) + 1) : logged.length + 1
  const isRound = deck.roundBased && !warmup
  const key = isRound
    ? 'drill.liveDeckRoundProgress'
    : setProgressKey({ warmup, followsPlan: deck.suggestionsActive, total })
  return { key, current, total }
}

export function deckProgressText(deck: ProgressInput): ProgressText {
  if (deck.summarySet) return progressWithinKind(deck, deck.summarySet.warmup)
  if (deck.cards[0]?.warmup) return progressWithinKind(deck, true)

  const current = loggedWorkSetCount(deck.completedSets) + 1
  if (deck.workSetTarget !== null) {
    const key = deck.roundBased ? 'drill.liveDeckRoundProgress' : 'drill.liveDeckWorkSetProgress'
    return { key, current, total: deck.workSetTarget }
  }
  if (deck.roundBased) return { key: 'drill.liveDeckUnplannedRoundProgress', current, total: current }
  return progressWithinKind(deck, false)
}

export type ProgressDot = 'completed' | 'active' | 'pending'

/** One dot for each work set, logged or to come. */
export function deckProgressDots({ cards, completedSets, summarySet }: ProgressInput): ProgressDot[] {
  const active = summarySet ?? cards[0]
  const dotsOf = (sets: readonly { warmup: boolean }[], dot: ProgressDot) =>
    sets.filter((set) => !set.warmup).map((set) => (set === active ? 'active' : dot))
  return [...dotsOf(completedSets, 'completed'), ...dotsOf(cards, 'pending')]
}

/** The start button's text for a drill that is logged in rounds. */
export const roundStartLabelKeys = {
  'drill.liveDeckStartWorkSet': 'drill.liveDeckStartRound',
  'drill.liveDeckResumeWorkSet': 'drill.liveDeckResumeRound',
  'drill.liveDeckStartExtraWorkSet': 'drill.liveDeckStartExtraRound',
  'drill.liveDeckStartWarmupSet': 'drill.liveDeckStartWarmupSet',
  'drill.liveDeckResumeWarmupSet': 'drill.liveDeckResumeWarmupSet',
} as const satisfies Record<DeckStartLabelKey, MessageKey>
