import type { LoggedSet } from '../sets/logged-set'
import { loggedSetFixture } from '../sets/logged-set.fixture'

/** A round of the given tracking type that holds nothing but `fields`. */
export function roundFixture(unitId: number, fields: Partial<LoggedSet> = {}): LoggedSet {
  return loggedSetFixture({ unitId, repetitions: null, load: null, rir: null, ...fields })
}

export function runFixture(meter: number, second: number, fields: Partial<LoggedSet> = {}): LoggedSet {
  return roundFixture(2, { meter, second, ...fields })
}
