import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'

/** A barbell in steps of 2.5 kg, dumbbells from 5 to 30 kg and a cable stack from 5 to 100 kg by 5. */
export const gymLoads = {
  equipmentLoadSettings: buildTestLoadSettings(),
  equipmentCatalog: testEquipmentCatalog,
  preferredWeightUnit: 'kg',
} as const

/** One work set for each repetition count, with two in reserve. */
export function performedSets(
  actualWeight: number | null,
  repetitions: number[],
  fields: Partial<ProgramPerformance> = {},
): ProgramPerformance[] {
  return repetitions.map((actualReps, setIndex) => ({
    drillId: 1,
    plannedDrillId: 1,
    equipmentLoadSetupId: null,
    setIndex,
    actualWeight,
    actualReps,
    actualRir: 2,
    ...fields,
  }))
}
