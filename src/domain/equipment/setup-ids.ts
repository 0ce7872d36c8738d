import { textOrNull } from '../basics/unknown-values'
import type { WeightUnit } from '../units/load-value'
import type { EquipmentLoadSettings } from './load-settings'

const setupIdPattern = /^[a-zA-Z0-9][a-zA-Z0-9:_-]{0,79}$/

/** The trimmed id; null when it is not of the form that a setup's id must have. */
export function parseSetupId(raw: unknown): string | null {
  const id = textOrNull(raw)
  return id && setupIdPattern.test(id) ? id : null
}

/** The id of one unit's half of a setup that was stored with both; cut so that it stays a valid id. */
export function unitSetupId(id: string, unit: WeightUnit): string {
  return `${id.slice(0, 76)}:${unit}`
}

/** `baseId`, or when a setup has it, the first free of `baseId`-2, `baseId`-3 and so on. */
export function uniqueSetupIdInSettings(settings: Pick<EquipmentLoadSettings, 'setups'>, baseId: string): string {
  const taken = new Set(settings.setups.map((setup) => setup.id))
  let id = baseId
  for (let suffix = 2; taken.has(id); suffix++) id = `${baseId}-${suffix}`
  return id
}
