import type { MessageKey } from '@/locales/message-types'
import { loggedWorkSetCount } from '@/training-day/set-logger/rows/overview-rows'
import type { LiveDeckCard, LiveDeckCompletedSet } from '../../set-logger/suggestions/card-types'
import type { DeckStartLabelKey } from '../core/value-rules'

function setProgressKey({ warmup, followsPlan, total }: { warmup: boolean; followsPlan: boolean; total: number }) {
  if (warmup) return total === 1 ? 'drill.liveDeckWarmupSet' : 'drill.liveDeckWarmupSetProgress'
  return followsPlan ? 'drill.liveDeckWorkSetProgress' : 'drill.liveDeckUnplannedWorkSetProgress'
}

export interface ProgressInput {
  cards: readonly LiveDeckCard[]
  completedSets: readonly LiveDeckCompletedSet[]
  roundBased: boolean
  suggestionsActive: boolean
  workSetTarget: number | null
  /** The set on the summary; null while a card is shown. */
  summarySet: LiveDeckCompletedSet | null
}

interface ProgressText {
  key: MessageKey
  current: number
  total: number
}

/** A set reads the same on its card and on its summary. */
export function deckProgressText(deck: ProgressInput): ProgressText {
  const { summarySet, workSetTarget } = deck
  const warmup = (summarySet ?? deck.cards[0])?.warmup ?? false
  const logged = deck.completedSets.filter((set) => set.warmup === warmup)
  const hasTarget = !warmup && workSetTarget !== null
  const isRound = !warmup && deck.roundBased

  const loggedCount = hasTarget || isRound ? loggedWorkSetCount(logged) : logged.length
  const current = summarySet ? Math.max(1, logged.indexOf(summarySet) + 1) : loggedCount + 1
  // An extra set would else read "4/3".
  const total = hasTarget
    ? Math.max(workSetTarget, current)
    : logged.length + deck.cards.filter((card) => card.warmup === warmup).length

  const roundKey = hasTarget ? 'drill.liveDeckRoundProgress' : 'drill.liveDeckUnplannedRoundProgress'
  const key = isRound ? roundKey : setProgressKey({ warmup, followsPlan: hasTarget || deck.suggestionsActive, total })
  return { key, current, total }
}

export type ProgressDot = 'completed' | 'active' | 'pending'

/** One dot for each work set, logged or to come. On the summary of the last one, nothing is under way any more. */
export function deckProgressDots({ cards, completedSets, summarySet, workSetTarget }: ProgressInput): ProgressDot[] {
  const active = summarySet ?? cards[0]
  const dotsOf = (sets: readonly { warmup: boolean }[], dot: ProgressDot) =>
    sets.filter((set) => !set.warmup).map((set) => (set === active ? 'active' : dot))
  const dots = [...dotsOf(completedSets, 'completed'), ...dotsOf(cards, 'pending')]
  // In free training the sets up to the target have no cards yet.
  const all = Array.from({ length: Math.max(dots.length, workSetTarget ?? 0) }, (_, index) => dots[index] ?? 'pending')
  return summarySet && !all.includes('pending') ? all.map(() => 'completed') : all
}

/** The start button's text for a drill that is logged in rounds. */
export const roundStartLabelKeys = {
  'drill.liveDeckStartWorkSet': 'drill.liveDeckStartRound',
  'drill.liveDeckResumeWorkSet': 'drill.liveDeckResumeRound',
  'drill.liveDeckStartExtraWorkSet': 'drill.liveDeckStartExtraRound',
  'drill.liveDeckStartWarmupSet': 'drill.liveDeckStartWarmupSet',
  'drill.liveDeckResumeWarmupSet': 'drill.liveDeckResumeWarmupSet',
} as const satisfies Record<DeckStartLabelKey, MessageKey>
