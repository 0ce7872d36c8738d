import { isFiniteNumber, isOneOf, isWholeBetween } from '../../basics/unknown-values'
import { unitTracksRir } from '../../units/tracking-types'
import { weightReps } from '../../units/unit-ids'
import { type StopReason, stopReasons } from '../logged-set'
import { warmupRir } from '../rir-scale'
import type { SetCheck } from './set-check'
import type { ValidSetInput } from './set-input'

function checkRir(check: SetCheck): number | null {
  const rir = check.read('rir')
  if (rir !== null && !isWholeBetween(rir, 0, warmupRir)) check.errors.add('invalid_rir')
  if (!isFiniteNumber(rir)) return null
  if (!unitTracksRir(check.unitId)) check.errors.add('rir_not_allowed')
  return rir
}

function checkStopReason(check: SetCheck): StopReason | null {
  const reason = check.read('stopReason')
  if (!isOneOf(stopReasons, reason)) {
    if (reason !== null) check.errors.add('invalid_stop_reason')
    return null
  }
  const isAllowed = reason === 'pain' ? check.unitId === weightReps : unitTracksRir(check.unitId)
  if (!isAllowed) check.errors.add('stop_reason_not_allowed')
  return reason
}

function checkPainLocations(check: SetCheck, stopReason: StopReason | null): number[] {
  // A set that no longer stops for pain loses its stored locations with the reason.
  if (check.provides('stopReason') && stopReason !== 'pain' && !check.provides('painMuscleGroupIds')) return []
  const ids = check.read('painMuscleGroupIds') ?? []
  if (Array.isArray(ids) && ids.every((id) => isWholeBetween(id, 1)) && new Set(ids).size === ids.length)
    return [...ids]
  check.errors.add('invalid_pain_location')
  return []
}

/** How the set ended: with repetitions in reserve or for a reason, never both. */
export function checkEffort(check: SetCheck): Pick<ValidSetInput, 'rir' | 'stopReason' | 'painMuscleGroupIds'> {
  const { errors } = check
  const rir = checkRir(check)
  const stopReason = checkStopReason(check)
  const painMuscleGroupIds = checkPainLocations(check, stopReason)
  if (stopReason === 'pain' && painMuscleGroupIds.length === 0) errors.add('pain_location_required')
  if (stopReason !== 'pain' && painMuscleGroupIds.length > 0) errors.add('pain_location_not_allowed')
  if (rir !== null && stopReason !== null) errors.add('rir_conflicts_with_stop_reason')

  const needsAnswer = check.operation === 'add' && check.entryMode === 'live' && unitTracksRir(check.unitId)
  if (needsAnswer && check.read('rir') === null && check.read('stopReason') === null) errors.add('missing_live_rir')
  return { rir, stopReason, painMuscleGroupIds }
}
