import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'

export interface SetupChoiceRequest {
  setups: readonly EquipmentLoadSetup[]
  currentSetupId?: string | null
  /** The choice that the training location keeps for the drill. */
  rememberedSetupId?: string | null
  preferredUnit: WeightUnit
}

/** The id of the setup to log with; null when there is none to choose from. */
export function chooseEquipmentLoadSetup({
  setups,
  currentSetupId,
  rememberedSetupId,
  preferredUnit,
}: SetupChoiceRequest): string | null {
  const chosen =
    setups.find(({ id }) => id === currentSetupId) ??
    setups.find(({ id }) => id === rememberedSetupId) ??
    setups.find((setup) => (setupUnit(setup) ?? preferredUnit) === preferredUnit) ??
    setups[0]
  return chosen?.id ?? null
}
