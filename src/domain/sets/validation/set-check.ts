import { recordOrEmpty } from '../../basics/unknown-values'
import type { UnitId } from '../../units/tracking-types'
import { repsTime } from '../../units/unit-ids'
import type { LoggedSet } from '../logged-set'
import type { SetInputError, SetInputRequest } from './set-input'

/** One run of the validation: what it reads from, and the faults it has found so far. */
export interface SetCheck extends Omit<SetInputRequest, 'input' | 'existing'> {
  unitId: UnitId
  /** Repetitions and time with a load, such as a weighted hold. */
  isWeightedTimed: boolean
  /** Empty for a new set. */
  stored: Partial<LoggedSet>
  errors: Set<SetInputError>
  /** Whether the input speaks of the field at all, also with null. */
  provides(field: keyof LoggedSet): boolean
  /** The input's value, else the stored one; null when there is none. */
  read(field: keyof LoggedSet): unknown
}

export function startSetCheck({ input, existing, ...request }: SetInputRequest, unitId: UnitId): SetCheck {
  const fields = recordOrEmpty(input)
  const stored = request.operation === 'update' ? (existing ?? {}) : {}
  // An undefined field never reaches the backend, which must come to the same verdict.
  const provides = (field: string) => Object.hasOwn(fields, field) && fields[field] !== undefined
  return {
    ...request,
    unitId,
    isWeightedTimed: unitId === repsTime && request.loadMode === 'weight',
    stored,
    errors: new Set(),
    provides,
    read: (field) => (provides(field) ? fields[field] : stored[field]) ?? null,
  }
}
