import { distinct } from '@/domain/basics/lists'
import type { SetInputError } from '@/domain/sets/validation/set-input'
import type { SetFieldError } from './payload-types'

const fieldErrors: Record<SetInputError | 'invalid_equipment_count', SetFieldError> = {
  missing_repetitions: 'missing_confirmed_repetitions',
  invalid_repetitions: 'invalid_repetitions',
  missing_load: 'missing_confirmed_weight',
  missing_assistance_load: 'missing_confirmed_weight',
  invalid_load: 'invalid_weight',
  load_too_large: 'invalid_weight',
  invalid_assistance_load: 'invalid_weight',
  assistance_load_too_large: 'invalid_weight',
  assistance_load_not_allowed: 'invalid_weight',
  missing_body_weight_load: 'invalid_weight',
  invalid_equipment_count: 'invalid_weight',
  invalid_addon_load: 'invalid_addon_weight',
  addon_load_too_large: 'invalid_addon_weight',
  addon_load_not_allowed: 'invalid_addon_weight',
  invalid_distance: 'invalid_distance',
  missing_distance: 'missing_distance',
  invalid_time: 'invalid_time',
  missing_time: 'missing_time',
  invalid_rir: 'invalid_rir',
  rir_not_allowed: 'invalid_rir',
  missing_live_rir: 'missing_live_rir',
  rir_conflicts_with_stop_reason: 'rir_conflicts_with_stop_reason',
  pain_location_required: 'pain_location_required',
  invalid_pain_location: 'pain_location_required',
  pain_location_not_allowed: 'pain_location_required',
  // These have no field of their own.
  invalid_unit: 'invalid_weight',
  invalid_set_number: 'invalid_weight',
  invalid_stop_reason: 'invalid_weight',
  stop_reason_not_allowed: 'invalid_weight',
  invalid_note: 'invalid_weight',
}

export function mapSetValidationErrors(errors: readonly (keyof typeof fieldErrors)[]): SetFieldError[] {
  return distinct(errors.map((error) => fieldErrors[error]))
}
