import { computed, watch } from 'vue'
import type { RoundLoggingMode } from '@/training-day/set-logger/core/view-state'
import { countdownTimeOf } from '@/training-day/set-logger/core/view-state'
import { allowsRoundWithoutTime, defaultRoundDurationSeconds } from '../core/round-mode'
import type { DeckCore } from '../core/use-deck-core'
import type { RoundStage } from '../stages/rounds/use-round-stage'

/** How the time of a round is taken, and the time that each way starts with. */
export function useRoundModeChoice(core: DeckCore, rounds: RoundStage) {
  const { roundMode, hasTimedFields } = core
  const { deckRecord } = core.logger

  function selectRoundLoggingMode(mode: RoundLoggingMode) {
    if (core.deckBusy.value || core.guidedRoundProtocol.value || core.clockInUse.value) return
    if (mode === 'none' && !allowsRoundWithoutTime(core.trackingMode.value)) return
    const choice = {
      roundLoggingMode: mode,
      ...(mode === 'none' && { countdownMinutes: null, countdownSeconds: null }),
    }
    // In any other mode, the time of a round that is done can still be corrected and logged.
    if (mode === 'none' && core.stage.value !== 'summary' && core.durationConfirmed.value) {
      core.updateActiveField('minute', null)
      core.updateActiveField('second', null)
    }
    rounds.closeDurationPad()
    core.move('clock-changed', choice)
  }

  const defaultSeconds = computed(() =>
    defaultRoundDurationSeconds({
      mode: roundMode.value,
      plannedRoundDurationSeconds: core.plannedRoundTarget.value?.durationSeconds ?? null,
      previousRoundDurationSeconds: core.previousRoundDurationSeconds.value,
    }),
  )

  function offerRoundDuration() {
    rounds.offeredTime.value = null
    if (!core.isOnStage('duration')) return
    const { countdownMinutes, countdownSeconds } = core.viewState.value
    const time = countdownTimeOf(defaultSeconds.value)
    if (roundMode.value === 'countdown' && countdownMinutes === null && countdownSeconds === null)
      deckRecord.patch(time)

    const card = core.activeCard.value
    const isTimeEmpty = card?.minute === null && card.second === null && !core.durationConfirmed.value
    if (roundMode.value === 'manual' && isTimeEmpty)
      rounds.offeredTime.value = { minute: time.countdownMinutes, second: time.countdownSeconds }
  }

  // The card's key and not its values, or a time that the lifter has just cleared would come back.
  watch(
    [core.liveDeckContextKey, core.cardKey, () => core.isOnStage('duration'), roundMode, defaultSeconds],
    offerRoundDuration,
    { immediate: true },
  )

  return {
    isOffered: computed(() => core.isOnDeck.value && hasTimedFields.value && !core.guidedRoundProtocol.value),
    selectRoundLoggingMode,
  }
}
