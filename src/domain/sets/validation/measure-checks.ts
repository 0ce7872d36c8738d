import { isFiniteNumber, isWholeBetween } from '../../basics/unknown-values'
import { repsOnly, repsTime, timeDistance, timeOnly, weightDistanceTime, weightReps } from '../../units/unit-ids'
import type { SetCheck } from './set-check'
import { setInputLimits, type ValidSetInput } from './set-input'

export function checkRepetitions(check: SetCheck): number {
  const { unitId } = check
  const isRequired = unitId === weightReps || unitId === repsOnly || check.isWeightedTimed
  const repetitions = check.read('repetitions')
  if (repetitions === null) {
    if (isRequired) check.errors.add('missing_repetitions')
    return 0
  }
  const most = isRequired || unitId === repsTime ? setInputLimits.repetitions : 0
  if (isWholeBetween(repetitions, isRequired ? 1 : 0, most)) return repetitions
  check.errors.add('invalid_repetitions')
  return 0
}

export function checkDistance(check: SetCheck): number {
  const meter = check.read('meter') ?? 0
  if (isFiniteNumber(meter) && meter >= 0) return meter
  check.errors.add('invalid_distance')
  return 0
}

/** An update may give the minutes or the seconds alone; the other part stays as stored. */
function enteredDuration(check: SetCheck): number | null {
  const stored = (check.stored.minute ?? 0) * 60 + (check.stored.second ?? 0)
  if (!check.provides('minute') && !check.provides('second')) return stored
  const minutes = check.provides('minute') ? (check.read('minute') ?? 0) : Math.floor(stored / 60)
  const seconds = check.provides('second') ? (check.read('second') ?? 0) : stored % 60
  return isWholeBetween(minutes, 0) && isWholeBetween(seconds, 0, 59) ? minutes * 60 + seconds : null
}

/** The whole duration in seconds. */
export function checkDuration(check: SetCheck): number {
  const duration = enteredDuration(check)
  if (isWholeBetween(duration, 0)) return duration
  check.errors.add('invalid_time')
  return 0
}

/** Whether the set holds what its tracking type is measured in. */
export function checkTrackedMeasures(
  { errors, unitId, isWeightedTimed }: SetCheck,
  { repetitions, meter, second }: Pick<ValidSetInput, 'repetitions' | 'meter' | 'second'>,
): void {
  if (unitId === repsTime && meter > 0) errors.add('invalid_distance')
  if (unitId === timeDistance && meter === 0) errors.add('missing_distance')
  if (second > 0) return
  if (unitId === timeDistance || unitId === timeOnly) errors.add('missing_time')
  if (unitId === weightDistanceTime && meter === 0) errors.add('missing_distance').add('missing_time')
  if (unitId === repsTime && !isWeightedTimed && repetitions === 0)
    errors.add('missing_repetitions').add('missing_time')
}
