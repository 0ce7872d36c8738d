import type { LoggedSet } from '@/domain/sets/logged-set'
import { loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import type { PlannedSet, PlannedSetRow } from './planned/planned-set-rows'

let lastSetId = 0

export function loggedRow(fields: Partial<LoggedSet> = {}): PlannedSetRow {
  lastSetId += 1
  return { kind: 'logged', exercise: loggedSetFixture({ id: `set-${lastSetId}`, ...fields }) }
}

/** One suggested set without any detail, unless told otherwise. */
export function plannedSetFixture(fields: Partial<PlannedSet> = {}): PlannedSet {
  return { setNumber: 1, individualSet: true, origin: 'suggestion', detailLabel: '', ...fields }
}

export function plannedRow(fields: Partial<PlannedSet> = {}): PlannedSetRow {
  return { kind: 'planned', planned: plannedSetFixture(fields) }
}
