import { getScopedSetupId, setupsForScope } from '@/domain/equipment/setup-resolution'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { ExerciseInHand } from '../exercise-in-hand'
import { chooseEquipmentLoadSetup } from './choose-setup'
import type { LoggerDrill } from './use-logger-drill'

/** Gives the setup that the exercise can be logged with here: the current one, as long as the location has it. */
export function useUsableSetup(hand: ExerciseInHand, loggerDrill: LoggerDrill) {
  const log = useTrainingLogStore()

  return function usableSetupId(currentSetupId: string | null): string | null {
    const settings = log.currentPhysicalEquipmentLoadSettings
    const equipmentKey = loggerDrill.loadEquipmentKey.value
    const { id: drillId, groupId, variantFamilyId } = loggerDrill.drill.value ?? {}
    const equipmentCatalog = loggerDrill.equipmentCatalog.value
    const chosenId = chooseEquipmentLoadSetup({
      setups: setupsForScope(settings, equipmentKey, variantFamilyId),
      currentSetupId,
      rememberedSetupId: getScopedSetupId({
        settings,
        equipmentKey,
        drillId,
        groupId,
        variantFamilyId,
        equipmentCatalog,
      }),
      preferredUnit: hand.optionalLoadWeightUnit ?? loggerDrill.profileWeightUnit.value,
    })
    return chosenId ?? currentSetupId
  }
}
