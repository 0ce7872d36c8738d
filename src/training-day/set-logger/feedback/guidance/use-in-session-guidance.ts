import { computed, shallowRef } from 'vue'
import {
  emptyInSessionGuidanceState,
  type InSessionGuidanceEvent,
  nextGuidanceDeadline,
  reduceInSessionGuidance,
} from './guidance-state'

/** Holds the guidance state and moves it on when a phase is over. */
export function useInSessionGuidance(clock: () => number = Date.now) {
  const state = shallowRef(emptyInSessionGuidanceState)
  let timer: ReturnType<typeof setTimeout> | undefined
  const dispose = () => clearTimeout(timer)

  function dispatch(event: InSessionGuidanceEvent): void {
    state.value = reduceInSessionGuidance(state.value, event)
    clearTimeout(timer)
    const deadline = nextGuidanceDeadline(state.value.active)
    if (deadline === null) return
    timer = setTimeout(() => dispatch({ type: 'timer_elapsed', nowMs: clock() }), Math.max(0, deadline - clock()))
  }

  return { active: computed(() => state.value.active), dispatch, dispose }
}
