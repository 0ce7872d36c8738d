import type { EntryMode } from '../../training-days/lifecycle/day-lifecycle'
import type { LoadMode } from '../../units/load-modes'
import type { LoadValue } from '../../units/load-value'
import type { UnitId } from '../../units/tracking-types'
import type { LoggedSet, StopReason } from '../logged-set'

export const setInputLimits = Object.freeze({
  loadKg: 2000,
  assistanceLoadKg: 500,
  addonLoadKg: 500,
  repetitions: 9999,
  setNumber: 999,
  noteLength: 500,
})

export type SetInputError =
  | 'invalid_unit'
  | 'missing_repetitions'
  | 'invalid_repetitions'
  | 'invalid_load'
  | 'load_too_large'
  | 'invalid_assistance_load'
  | 'assistance_load_too_large'
  | 'invalid_addon_load'
  | 'addon_load_too_large'
  | 'assistance_load_not_allowed'
  | 'addon_load_not_allowed'
  | 'missing_assistance_load'
  | 'missing_body_weight_load'
  | 'missing_load'
  | 'invalid_distance'
  | 'invalid_time'
  | 'missing_distance'
  | 'missing_time'
  | 'invalid_set_number'
  | 'invalid_rir'
  | 'rir_not_allowed'
  | 'invalid_stop_reason'
  | 'stop_reason_not_allowed'
  | 'invalid_pain_location'
  | 'pain_location_required'
  | 'pain_location_not_allowed'
  | 'rir_conflicts_with_stop_reason'
  | 'missing_live_rir'
  | 'invalid_note'

export interface SetInputRequest {
  operation: 'add' | 'update'
  /** The fields that the caller gives. On an update null clears a field, and one that is left out stays as stored. */
  input: unknown
  /** The stored set of an update. */
  existing?: Partial<LoggedSet> | null
  unitId: number | null | undefined
  entryMode: EntryMode
  loadMode: LoadMode
  ownWeightKg?: number | null
  percentOwnWeight?: number | null
}

/** The cleaned values of a set, ready to be stored. */
export interface ValidSetInput {
  unitId: UnitId
  repetitions: number
  load: LoadValue | null
  assistanceLoad: LoadValue | null
  dumbbellCount: number | null
  addonLoad: LoadValue | null
  meter: number
  /** The whole duration, minutes included. */
  second: number
  setNumber: number
  rir: number | null
  stopReason: StopReason | null
  painMuscleGroupIds: number[]
  note: string | null
}

export type SetInputValidation = { ok: true; value: ValidSetInput } | { ok: false; errors: SetInputError[] }
