import type { LoadValue } from '../units/load-value'
import type { LoggedSet } from './logged-set'
import { normalizeLoggedSet } from './normalize-logged-set'

export const kgLoad = (value: number): LoadValue => ({ value, unit: 'kg' })

/** Five repetitions at 100 kg with two in reserve, unless told otherwise. */
export function loggedSetFixture(fields: Partial<LoggedSet> = {}): LoggedSet {
  const base = { id: 'set', dayId: 'day', date: '2026-03-01', ownWeight: 80, drillId: 1, unitId: 1 }
  return { ...normalizeLoggedSet({ ...base, repetitions: 5, load: kgLoad(100), rir: 2 }), ...fields }
}
