import { computed, ref, watch } from 'vue'
import type { DeckStage, LiveDeckCard } from '../core/deck-types'
import type { DeckCore } from '../core/use-deck-core'
import { skipLiveDeckWarmups } from '../core/view-state'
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
  editing,
}: {
  warmupAvailable: boolean
  warmupSkipped: boolean
  stage: DeckStage
  supportsLoad: boolean
  card: LiveDeckCard | null
  busy: boolean
  editing: boolean
}): boolean {
  if (!warmupAvailable || warmupSkipped || busy || editing) return false
  if (card && (card.repetitions !== null || card.rir !== null || card.stopReason || card.note.trim())) return false
  return stage === 'weight' || stage === 'summary' || (stage === 'repetitions' && !supportsLoad)
}

export function useWarmupSkip(core: DeckCore, flow: StageFlow, registration: Registration) {
  const { props, storedViewState } = core
  const warmupSkipSaveFailed = ref(false)
  const isSkipping = ref(false)

  const canSkipWarmup = computed(() =>
    canSkipWarmups({
      warmupAvailable: props.warmupAvailable,
      warmupSkipped: storedViewState.value.warmupSkipped,
      stage: core.stage.value,
      supportsLoad: props.supportsLoad,
      card: core.activeCard.value,
      busy: core.deckBusy.value || isSkipping.value || props.guidanceSaving || props.supersetBusy,
      editing: props.editingSetKey !== null,
    }),
  )

  async function skipWarmup() {
    if (!canSkipWarmup.value) return
    const skipped = skipLiveDeckWarmups(storedViewState.value)
    warmupSkipSaveFailed.value = skipped === null
    if (!skipped) return

    isSkipping.value = true
    try {
      registration.latestRegisteredSetKey.value = null
      core.emit('dismissCelebration')
      storedViewState.value = skipped
      core.dropSuggestionSnapshot()
      if (!(await core.renderedInSameContext())) return
      if (props.startActive) await flow.startNextCard()
      else core.emit('startRequested')
    } finally {
      isSkipping.value = false
    }
  }

  // Synchronous: the logger must have dropped the warm-up cards by the next render.
  watch(
    [() => storedViewState.value.contextKey, () => storedViewState.value.warmupSkipped],
    ([contextKey, skipped]) => core.emit('warmupSkippedChange', { contextKey, skipped }),
    { immediate: true, flush: 'sync' },
  )
  // A lifter who has gone on would take it for a failure of the set just logged.
  watch([() => props.contextKey, core.stage], () => {
    warmupSkipSaveFailed.value = false
  })

  return { canSkipWarmup, warmupSkipSaveFailed, skipWarmup }
}
