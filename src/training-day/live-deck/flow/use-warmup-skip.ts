import { computed, ref, watch } from 'vue'
import type { DeckStage } from '@/training-day/set-logger/core/view-state'
import { skipLiveDeckWarmups } from '@/training-day/set-logger/core/view-state'
import type { LiveDeckCard } from '../../set-logger/suggestions/card-types'
import type { DeckCore } from '../core/use-deck-core'
import type { Registration } from './use-registration'
import type { StageFlow } from './use-stage-flow'

/** Skipping is offered only until the lifter has put something on the card that it would throw away. */
function canSkipWarmups({
  warmupAvailable,
  warmupSkipped,
  stage,
  supportsLoad,
  card,
  busy,
}: {
  warmupAvailable: boolean
  warmupSkipped: boolean
  stage: DeckStage
  supportsLoad: boolean
  card: LiveDeckCard | null
  busy: boolean
}): boolean {
  if (!warmupAvailable || warmupSkipped || busy) return false
  if (card && (card.repetitions !== null || card.rir !== null || card.stopReason || card.note.trim())) return false
  return stage === 'weight' || stage === 'summary' || (stage === 'repetitions' && !supportsLoad)
}

export function useWarmupSkip(core: DeckCore, flow: StageFlow, registration: Registration) {
  const { deckRecord, guidanceCard, entryState } = core.logger
  const warmupSkipSaveFailed = ref(false)

  const canSkipWarmup = computed(() =>
    canSkipWarmups({
      warmupAvailable: core.warmupAvailable.value,
      warmupSkipped: deckRecord.warmupSkipped.value,
      stage: core.stage.value,
      supportsLoad: core.supportsLoad.value,
      card: core.activeCard.value,
      busy: core.deckBusy.value || core.logger.rowActions.guidanceSaving.value || core.page.supersetBusy,
    }),
  )

  function skipWarmup() {
    if (!canSkipWarmup.value) return
    warmupSkipSaveFailed.value = !deckRecord.adopt(skipLiveDeckWarmups(deckRecord.state.value))
    if (warmupSkipSaveFailed.value) return
    core.page.skipPartnerWarmups()

    registration.latestRegisteredSetKey.value = null
    guidanceCard.dismissCelebration()
    entryState.clearActiveDraft()
    if (core.isActive.value) flow.startNextCard()
    else core.page.start()
  }

  // A lifter who has gone on would take it for a failure of the set just logged.
  watch([core.liveDeckContextKey, core.stage], () => {
    warmupSkipSaveFailed.value = false
  })

  return { canSkipWarmup, warmupSkipSaveFailed, skipWarmup }
}
