import { computed, ref, shallowRef, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { equipmentProfileLabel } from '@/domain/naming/training-location-labels'
import type { OptionalLoadChoice } from '@/planning/prescription/prescription-input-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { takesOptionalLoad } from '@/training-day/prescription/input/optional-load'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  type EquipmentReviewRequirement,
  equipmentReviewRequirements,
} from '../../set-logger/equipment/setups/review-requirements'
import type { ReviewStep } from './use-review-step'

export interface ReviewedDrill {
  enabled: boolean
  dayId: string
  drill: DrillRecord
  /** The training location. */
  profileId: string | null
  optionalLoadSelection: OptionalLoadChoice | null
}

interface CurrentReview {
  profileId: string
  profileName: string
  step: EquipmentReviewRequirement
  /** As they were when the step began. */
  settings: EquipmentLoadSettings
}

function reviewOf(location: EquipmentProfile, step: EquipmentReviewRequirement): CurrentReview {
  return {
    profileId: location.id,
    profileName: equipmentProfileLabel(location, translate),
    step,
    settings: cloneEquipmentLoadSettings(location.equipmentLoadSettings),
  }
}

/** The questions that a location must have answered before a drill is started there for the first time. */
export function useOpenQuestions(props: ReviewedDrill, step: ReviewStep) {
  const log = useTrainingLogStore()
  const catalogStore = useCatalogStore()

  const location = computed(() => log.userProfile?.equipmentProfiles.find(({ id }) => id === props.profileId) ?? null)
  const catalog = computed(() => catalogStore.equipmentCatalog)
  const loadMode = computed(() => props.optionalLoadSelection?.mode ?? 'automatic')

  const isQuestionPending = ref(false)
  const review = shallowRef<CurrentReview | null>(null)
  const isActive = computed(() => isQuestionPending.value || review.value !== null)

  /** What the step in hand is about. */
  const subject = computed(() => {
    if (!review.value || !catalog.value) return null
    const { settings, step: requirement } = review.value
    return {
      settings,
      equipmentKey: requirement.equipmentKey,
      variantFamilyId: props.drill.variantFamilyId,
      equipmentCatalog: catalog.value,
    }
  })

  const nextStep = computed(() => {
    if (!location.value || !catalog.value) return undefined
    return equipmentReviewRequirements({ drill: props.drill, profile: location.value, catalog: catalog.value })[0]
  })

  function buildEquipmentReview(): void {
    const { enabled, drill } = props
    step.reset()
    review.value = null
    isQuestionPending.value = enabled && loadMode.value === 'automatic' && takesOptionalLoad(drill)
    if (!enabled || isQuestionPending.value || !location.value || !nextStep.value) return
    review.value = reviewOf(location.value, nextStep.value)
  }

  watch(
    [
      () => props.enabled,
      () => props.dayId,
      () => props.drill.id,
      () => props.drill.calisthenics,
      () => props.drill.loadModifier,
      () => props.drill.unitId,
      loadMode,
      () => location.value?.id,
      // Saving a step may put the keys in another order, which must not begin the review anew.
      () => location.value?.selectedEquipmentKeys.toSorted().join('|'),
      () => Boolean(catalog.value),
    ],
    buildEquipmentReview,
    { immediate: true },
  )

  return { location, loadMode, isQuestionPending, review, isActive, nextStep, subject, buildEquipmentReview }
}
