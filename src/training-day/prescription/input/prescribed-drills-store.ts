import { defineStore } from 'pinia'
import { type ComputedRef, computed } from 'vue'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { resolveLoadSetup } from '@/domain/equipment/setup-resolution'
import { buildExercisePrescription } from '@/planning/prescription/exercise-prescription'
import type { OptionalLoadChoice } from '@/planning/prescription/prescription-input-types'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePrescriptionAnchorStore } from './anchor-store'
import { useDayEvidenceStore } from './day-evidence-store'
import { findLastAddedLoad } from './optional-load'
import { buildPrescriptionInput, type PreparedPrescriptionInput } from './prescription-input'

export interface DrillPrescription {
  prescription: ExercisePrescription | null
  optionalLoadEquipmentKey: string | null
  /** The lifter adds load to a bodyweight drill. */
  hasOptionalLoad: boolean
}

export type PrescribedInput = PreparedPrescriptionInput & DrillPrescription

/** What the lifter lifts with. */
export interface LoadChoices {
  setupId: string | null
  optionalLoadMode: OptionalLoadChoice['mode']
}

/** Prescribes the current day's drills. An exercise's page finds what the day's list has shown, and the other way round. */
export const usePrescribedDrillsStore = defineStore('prescribedDrills', () => {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const dayEvidence = useDayEvidenceStore()
  const anchors = usePrescriptionAnchorStore()
  const byChoices = new Map<string, ComputedRef<PrescribedInput | null>>()

  /** The drills of the workouts that were reopened since today's was suggested. */
  const correctedDrillIds = computed(() => {
    const suggestedAt = dayEvidence.currentDay?.freeSessionSuggestion?.generatedAt
    const corrected = log.days.filter(
      ({ dayId, reopenedAt }) =>
        suggestedAt && reopenedAt && reopenedAt > suggestedAt && dayId !== dayEvidence.currentDay?.dayId,
    )
    return new Set(corrected.flatMap(({ exercises }) => exercises.map((set) => set.drillId)))
  })

  /** The setup that a drill is done with, unless its page says otherwise. */
  function usualSetupIdOf(drillId: number | null): string | null {
    const drill = catalog.getDrillById(drillId)
    const usual = resolveLoadSetup({
      settings: log.currentPhysicalEquipmentLoadSettings,
      equipmentKey: primaryEquipmentKey(drill),
      groupId: drill?.groupId,
      variantFamilyId: drill?.variantFamilyId,
      equipmentCatalog: catalog.equipmentCatalog,
      preferredUnit: log.userProfile?.preferredWeightUnit,
    })
    return usual?.id ?? null
  }

  function prescribe(drillId: number, { setupId, optionalLoadMode }: LoadChoices): PrescribedInput | null {
    const { currentDay: day, context } = dayEvidence
    const drill = catalog.getDrillById(drillId)
    if (!day || !drill || !context) return null
    const prepared = buildPrescriptionInput(drill, {
      day,
      dayEvidence: context,
      injuries,
      equipmentLoadSettings: log.currentPhysicalEquipmentLoadSettings,
      equipmentCatalog: catalog.equipmentCatalog,
      equipmentLoadSetupId: setupId,
      preferredWeightUnit: log.userProfile?.preferredWeightUnit ?? 'kg',
      profileWeightDisplayMode: log.userProfile?.weightDisplayMode ?? null,
      optionalLoadMode,
      lastAddedLoad: optionalLoadMode === 'manual' ? findLastAddedLoad(drillId, day, log.days) : null,
      isHistoryCorrected: correctedDrillIds.value.has(drillId),
      findAnchor: anchors.findAnchor,
      findFrozenSetCount: anchors.findFrozenSetCount,
    })
    return {
      ...prepared,
      prescription: buildExercisePrescription(prepared.input),
      hasOptionalLoad: optionalLoadMode === 'manual',
    }
  }

  /** Reactive, and remembered until something that it follows from changes. */
  function rememberedPrescription(drillId: number, choices: LoadChoices): PrescribedInput | null {
    const key = `${drillId} ${choices.optionalLoadMode} ${choices.setupId}`
    const prescribed = byChoices.get(key) ?? computed(() => prescribe(drillId, choices))
    byChoices.set(key, prescribed)
    return prescribed.value
  }

  return { usualSetupIdOf, rememberedPrescription }
})
