/*
 * Fixes the state as the first argument of each given function, so that callers pass only the
 * rest.
 */
import type { TrainingLogState } from './training-log-state'

type StateFunction = (state: TrainingLogState, ...args: never[]) => unknown

type Bound<Functions> = {
  [Name in keyof Functions]: Functions[Name] extends (state: TrainingLogState, ...args: infer Args) => infer Result
    ? (...args: Args) => Result
    : never
}

/** Turns functions that take the state first into members of the store. */
export function bindToState<Functions extends Record<string, StateFunction>>(
  state: TrainingLogState,
  functions: Functions,
): Bound<Functions> {
  const bound = Object.entries(functions).map(([name, run]) => [name, (...args: never[]) => run(state, ...args)])
  // The cast restores the signature of each name, which Object.entries and Object.fromEntries
  // lose.
  return Object.fromEntries(bound) as Bound<Functions>
}
