import { computed, onMounted, watch } from 'vue'
import type { RoundLoggingMode, RoundModeSlotProps } from '../core/deck-types'
import { allowsRoundWithoutTime, defaultRoundDurationSeconds } from '../core/round-mode'
import type { StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { countdownTimeOf } from '../core/view-state'
import { stageAfterWeight } from './stage-rules'

/** How the time of a round is taken, and the time that each way starts with. */
export function useRoundModeChoice(core: DeckCore, rounds: StageControls['rounds']) {
  const { props, roundMode, timedRound, patchViewState } = core

  function stageOfMode(mode: RoundLoggingMode) {
    if (props.supportsLoad && !core.weightStepDone.value) return 'weight'
    return stageAfterWeight({ durationStageRequired: mode !== 'none', distanceBased: props.distanceBased })
  }

  function selectRoundLoggingMode(mode: RoundLoggingMode) {
    if (core.deckBusy.value || props.guidedRoundProtocol || core.clockInUse.value) return
    if (mode === 'none' && !allowsRoundWithoutTime(props)) return
    const choice = {
      roundLoggingMode: mode,
      ...(mode === 'none' && { countdownMinutes: null, countdownSeconds: null }),
    }
    // There may be no card to open after the summary, and an entry stage has no way to finish.
    if (core.stage.value === 'summary') return patchViewState(choice)

    if (mode !== roundMode.value && core.durationConfirmed.value) {
      props.updateActiveField('minute', null)
      props.updateActiveField('second', null)
    }
    rounds.closeDurationPad()
    patchViewState(timedRound.value ? { ...choice, stage: stageOfMode(mode) } : choice)
  }

  const defaultSeconds = computed(() =>
    defaultRoundDurationSeconds({
      mode: roundMode.value,
      plannedRoundDurationSeconds: props.plannedRoundDurationSeconds,
      previousRoundDurationSeconds: props.previousRoundDurationSeconds,
    }),
  )

  function prefillRoundDuration() {
    const { started, stage, countdownMinutes, countdownSeconds } = core.viewState.value
    if (!timedRound.value || props.editingSetKey !== null || !started || stage !== 'duration') return
    const time = countdownTimeOf(defaultSeconds.value)
    if (roundMode.value === 'countdown' && countdownMinutes === null && countdownSeconds === null) patchViewState(time)

    const card = core.activeCard.value
    const isTimeEmpty = card?.minute === null && card.second === null && !core.durationConfirmed.value
    if (roundMode.value === 'manual' && isTimeEmpty) {
      props.updateActiveField('minute', time.countdownMinutes)
      props.updateActiveField('second', time.countdownSeconds)
    }
  }

  onMounted(prefillRoundDuration)
  // The card's key and not its values, or a time that the lifter has just cleared would come back.
  watch(
    [() => props.contextKey, timedRound, core.cardKey, core.started, core.stage, roundMode, defaultSeconds],
    prefillRoundDuration,
    { flush: 'post' },
  )

  return computed<RoundModeSlotProps>(() => ({
    roundLoggingMode: roundMode.value,
    roundLoggingModeLocked: core.clockInUse.value,
    showRoundLoggingMode: timedRound.value && !props.guidedRoundProtocol,
    selectRoundLoggingMode,
  }))
}
