import { type ComputedRef, computed, type MaybeRefOrGetter, toValue, watch } from 'vue'
import { buildCapacityState } from '@/planning/prescription/capacity-state'
import type { OptionalLoadChoice } from '@/planning/prescription/prescription-input-types'
import type { CapacityState, ExercisePrescription } from '@/planning/prescription/prescription-types'
import { buildFrozenAnchor, freezeReasonFor } from '@/planning/prescription/targets/frozen-anchor'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePrescriptionAnchorStore } from './anchor-store'
import { useDayEvidenceStore } from './day-evidence-store'
import { readOptionalLoadChoice } from './optional-load'
import {
  type DrillPrescription,
  type LoadChoices,
  type PrescribedInput,
  usePrescribedDrillsStore,
} from './prescribed-drills-store'

export interface ExercisePrescriptionOptions {
  /** A preview writes nothing. */
  previewOnly?: boolean
  /** Whether the page is the one on screen. Targets are frozen only while this is true. */
  active?: MaybeRefOrGetter<boolean>
  /** The drill's usual one where the page doesn't say. */
  equipmentLoadSetupId?: MaybeRefOrGetter<string | null | undefined>
  /** Goes before the stored choice. */
  optionalLoadSelection?: MaybeRefOrGetter<OptionalLoadChoice | null | undefined>
}

export interface ExercisePrescriptions {
  /** Of the route's drill, as are `capacity` and `optionalLoadEquipmentKey`. */
  prescription: ComputedRef<ExercisePrescription | null>
  /** Any drill on the current day. Reactive, and remembered until something that it follows from changes. */
  prescriptionForDrill: (drillId: number) => DrillPrescription | null
  capacity: ComputedRef<CapacityState | null>
  optionalLoadEquipmentKey: ComputedRef<string | null>
}

/** The prescriptions of the current day's drills, kept up to date with the log. */
export function useExercisePrescription(options: ExercisePrescriptionOptions = {}): ExercisePrescriptions {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const dayEvidence = useDayEvidenceStore()
  const anchors = usePrescriptionAnchorStore()
  const prescribedDrills = usePrescribedDrillsStore()

  function storedLoadMode(drillId: number): OptionalLoadChoice['mode'] {
    const [day, drill] = [dayEvidence.currentDay, catalog.getDrillById(drillId)]
    const { equipmentCatalog } = catalog
    if (!day || !drill || !equipmentCatalog) return 'automatic'
    const { previewOnly: readOnly } = options
    return readOptionalLoadChoice(day.dayId, drill, { readOnly, day, days: log.days, equipmentCatalog }).mode
  }

  function prescriptionForDrill(drillId: number): PrescribedInput | null {
    const setupId = toValue(options.equipmentLoadSetupId)
    const choices: LoadChoices = {
      setupId: setupId === undefined ? prescribedDrills.usualSetupIdOf(drillId) : setupId,
      optionalLoadMode: toValue(options.optionalLoadSelection)?.mode ?? storedLoadMode(drillId),
    }
    return prescribedDrills.rememberedPrescription(drillId, choices)
  }

  const current = computed(() => (log.getCurrentDrill ? prescriptionForDrill(log.getCurrentDrill.id) : null))

  function freezeWhenDue(shown: PrescribedInput | null): void {
    if (!shown?.prescription) return
    const reason = freezeReasonFor(shown.prescription, shown.input.frozenAnchor)
    if (reason) anchors.freezeAnchor(shown.anchorKey, buildFrozenAnchor(shown.prescription, shown.input.dayId, reason))
  }

  if (!options.previewOnly) {
    watch(() => (toValue(options.active) ? current.value : null), freezeWhenDue, { immediate: true })
  }

  return {
    prescription: computed(() => current.value?.prescription ?? null),
    prescriptionForDrill,
    capacity: computed(
      () => current.value && (current.value.prescription?.capacity ?? buildCapacityState(current.value.input)),
    ),
    optionalLoadEquipmentKey: computed(() => current.value?.optionalLoadEquipmentKey ?? null),
  }
}
