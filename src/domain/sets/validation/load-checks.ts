import { assistedEffectiveLoad, bodyweightBaseLoadKg } from '../../units/load-modes'
import { type LoadValue, loadValueToKg, parseLoadValue, toLoadValue } from '../../units/load-value'
import { weightDistanceTime, weightReps } from '../../units/unit-ids'
import type { SetCheck } from './set-check'
import { setInputLimits, type ValidSetInput } from './set-input'

const loadFields = {
  load: { limitKg: setInputLimits.loadKg, invalid: 'invalid_load', tooLarge: 'load_too_large' },
  assistanceLoad: {
    limitKg: setInputLimits.assistanceLoadKg,
    invalid: 'invalid_assistance_load',
    tooLarge: 'assistance_load_too_large',
  },
  addonLoad: { limitKg: setInputLimits.addonLoadKg, invalid: 'invalid_addon_load', tooLarge: 'addon_load_too_large' },
} as const

type SetLoads = Pick<ValidSetInput, keyof typeof loadFields>

function checkLoadField(check: SetCheck, field: keyof SetLoads): LoadValue | null {
  const raw = check.read(field)
  if (raw === null) return null
  const { limitKg, invalid, tooLarge } = loadFields[field]
  const load = parseLoadValue(raw)
  const kg = loadValueToKg(load)
  if (kg !== null && kg <= limitKg) return load
  check.errors.add(kg === null ? invalid : tooLarge)
  return null
}

function derivedFromBody(check: SetCheck, kg: number | null): LoadValue | null {
  if (kg === null) check.errors.add('missing_body_weight_load')
  return toLoadValue(kg)
}

/** The load that is stored: the entered one, or what follows from the lifter's own weight. */
function checkStoredLoad(check: SetCheck, entered: SetLoads): LoadValue | null {
  const { loadMode, ownWeightKg, percentOwnWeight } = check
  if (loadMode === 'assisted') {
    if (check.read('assistanceLoad') === null) {
      check.errors.add('missing_assistance_load')
      return null
    }
    const assistanceLoadKg = loadValueToKg(entered.assistanceLoad)
    return derivedFromBody(check, assistedEffectiveLoad({ ownWeightKg, percentOwnWeight, assistanceLoadKg }))
  }
  if (loadMode === 'bodyweight' && check.unitId === weightReps) {
    return derivedFromBody(check, bodyweightBaseLoadKg(ownWeightKg, percentOwnWeight))
  }
  if (loadMode === 'weight' && check.read('load') === null) check.errors.add('missing_load')
  return entered.load
}

export function checkLoads(check: SetCheck): SetLoads {
  const { errors, unitId, isWeightedTimed } = check
  const isAssisted = check.loadMode === 'assisted'
  const allowsLoad = unitId === weightReps || unitId === weightDistanceTime || isWeightedTimed

  const load = checkLoadField(check, 'load')
  if (isWeightedTimed && load?.value === 0) errors.add('invalid_load')
  const assistanceLoad = checkLoadField(check, 'assistanceLoad')
  const addonLoad = checkLoadField(check, 'addonLoad')
  if (assistanceLoad && !isAssisted) errors.add('assistance_load_not_allowed')
  if (addonLoad && (isAssisted || !allowsLoad)) errors.add('addon_load_not_allowed')
  if (load && !allowsLoad) errors.add('invalid_load')

  const entered = { load, assistanceLoad, addonLoad }
  return allowsLoad ? { ...entered, load: checkStoredLoad(check, entered) } : entered
}
