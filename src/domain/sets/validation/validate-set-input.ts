import { isWholeBetween, textOrNull } from '../../basics/unknown-values'
import { isUnitId } from '../../units/tracking-types'
import { checkEffort } from './effort-checks'
import { checkLoads } from './load-checks'
import { checkDistance, checkDuration, checkRepetitions, checkTrackedMeasures } from './measure-checks'
import { type SetCheck, startSetCheck } from './set-check'
import { type SetInputRequest, type SetInputValidation, setInputLimits } from './set-input'

function readDumbbellCount(check: SetCheck): number | null {
  const count = check.read('dumbbellCount')
  return isWholeBetween(count, 1) ? count : null
}

/** An update never renumbers a set: only reordering does. */
function checkSetNumber(check: SetCheck): number {
  const isAdd = check.operation === 'add'
  const setNumber = check.read('setNumber') ?? (isAdd ? 1 : null)
  if ((isAdd || !check.provides('setNumber')) && isWholeBetween(setNumber, 1, setInputLimits.setNumber))
    return setNumber
  check.errors.add('invalid_set_number')
  return 1
}

function checkNote(check: SetCheck): string | null {
  const note = check.read('note')
  if (note !== null && typeof note !== 'string') check.errors.add('invalid_note')
  return textOrNull(note)?.slice(0, setInputLimits.noteLength) ?? null
}

/** The gate that every new or changed set passes: its cleaned values, or each of its faults once. Never throws. */
export function validateSetInput(request: SetInputRequest): SetInputValidation {
  const { unitId } = request
  if (!isUnitId(unitId)) return { ok: false, errors: ['invalid_unit'] }

  // The checks run in the order in which their faults are reported.
  const check = startSetCheck(request, unitId)
  const measures = {
    repetitions: checkRepetitions(check),
    ...checkLoads(check),
    dumbbellCount: readDumbbellCount(check),
    meter: checkDistance(check),
    second: checkDuration(check),
  }
  checkTrackedMeasures(check, measures)
  const value = { unitId, ...measures, setNumber: checkSetNumber(check), ...checkEffort(check), note: checkNote(check) }
  return check.errors.size > 0 ? { ok: false, errors: [...check.errors] } : { ok: true, value }
}
