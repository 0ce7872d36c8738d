import { computed, nextTick, ref, shallowRef, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type LoadRange,
} from '@/domain/equipment/load-settings'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { type EquipmentReviewRequirement, equipmentReviewRequirements } from '@/training-day/live-deck/equipment/review'
import type { OptionalLoadChoice } from '@/training-day/prescription/input/optional-load'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { takesOptionalLoad } from './review-rules'
import { useReviewStep } from './use-review-step'
import { useReviewWeights } from './use-review-weights'

export interface EquipmentReviewProps {
  enabled: boolean
  /** Opens without being asked for. */
  autoOpen: boolean
  dayId: string
  drill: DrillRecord
  /** The training location. */
  profileId: string | null
  optionalLoadSelection: OptionalLoadChoice | null
}

export interface EquipmentReviewCallbacks {
  onDefer(): void
  onComplete(): void
  onOptionalLoadAnswer(answer: 'manual' | null): void
}

interface CurrentReview {
  profileId: string
  profileName: string
  step: EquipmentReviewRequirement
  remainingSteps: EquipmentReviewRequirement[]
  /** As they were when the step began. */
  settings: EquipmentLoadSettings
}

function reviewOf(
  location: EquipmentProfile,
  [step, ...remainingSteps]: EquipmentReviewRequirement[],
): CurrentReview | null {
  if (!step) return null
  return {
    profileId: location.id,
    profileName: location.name,
    step,
    remainingSteps,
    settings: cloneEquipmentLoadSettings(location.equipmentLoadSettings),
  }
}

/** The questions that a location must have answered before a drill is started there for the first time. */
export function useEquipmentReview(props: EquipmentReviewProps, callbacks: EquipmentReviewCallbacks) {
  const log = useTrainingLogStore()
  const catalogStore = useCatalogStore()
  const notifications = useNotificationStore()
  const step = useReviewStep()

  const location = computed(() => log.userProfile?.equipmentProfiles.find(({ id }) => id === props.profileId) ?? null)
  const catalog = computed(() => catalogStore.equipmentCatalog)
  const loadMode = computed(() => props.optionalLoadSelection?.mode ?? 'automatic')

  const isQuestionPending = ref(false)
  const review = shallowRef<CurrentReview | null>(null)
  const isSaving = ref(false)
  const isDeferred = ref(false)
  const isRequested = ref(false)
  const isActive = computed(() => isQuestionPending.value || review.value !== null)
  const isOpen = computed(() => isActive.value && !isDeferred.value && (props.autoOpen || isRequested.value))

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
  const { isStack, stackSetup, weightChoices, goToWeights, reviewedSettings } = useReviewWeights(subject, step)

  function buildEquipmentReview(): void {
    const { enabled, drill } = props
    step.reset()
    review.value = null
    isQuestionPending.value = enabled && loadMode.value === 'automatic' && takesOptionalLoad(drill)
    if (!enabled || isQuestionPending.value || !location.value || !catalog.value) return
    review.value = reviewOf(
      location.value,
      equipmentReviewRequirements({ drill, profile: location.value, catalog: catalog.value }),
    )
  }

  function requestReview(): boolean {
    if (!isActive.value) buildEquipmentReview()
    if (!isActive.value) return false
    isDeferred.value = false
    isRequested.value = true
    return true
  }

  function refreshReview(): void {
    if (!isSaving.value) buildEquipmentReview()
  }

  function defer(): void {
    if (isSaving.value) return
    isDeferred.value = true
    isRequested.value = false
    step.state.isAddingWeight = false
    callbacks.onDefer()
  }

  /** The page stores the answer; when it can't, the choice doesn't come back and the question stays. */
  async function answerOptionalLoad(answer: 'manual' | null): Promise<void> {
    callbacks.onOptionalLoadAnswer(answer)
    await nextTick()
    if (loadMode.value !== (answer ?? 'none')) return
    buildEquipmentReview()
    if (!isActive.value) callbacks.onComplete()
  }

  function goBackToUnit(draft?: LoadRange | null): void {
    if (!isSaving.value) step.showUnits(draft)
  }

  async function confirmEquipmentReviewStep(draft?: LoadRange): Promise<void> {
    const confirmed = review.value
    if (!confirmed || location.value?.id !== confirmed.profileId || isSaving.value) return
    isSaving.value = true
    try {
      const settings = reviewedSettings(location.value.equipmentLoadSettings, draft)
      if (!settings) return
      const isSaved = await log.confirmEquipmentTypeReview(confirmed.profileId, confirmed.step.equipmentKey, settings)
      if (!isSaved) throw new Error('Equipment review could not be saved locally')
      if (review.value !== confirmed) return
      review.value = reviewOf(location.value, confirmed.remainingSteps)
      step.reset()
      if (!isActive.value) callbacks.onComplete()
    } catch (error) {
      captureClientError(error, { source: 'drill-equipment-review.confirm', severity: 'error' })
      notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
    } finally {
      isSaving.value = false
    }
  }

  watch([() => props.dayId, () => props.drill.id, () => props.profileId], () => {
    isDeferred.value = false
    isRequested.value = false
  })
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

  return {
    step,
    review,
    subject,
    isActive,
    isOpen,
    isQuestionPending,
    isSaving,
    isStack,
    stackSetup,
    weightChoices,
    requestReview,
    refreshReview,
    defer,
    answerOptionalLoad,
    goToWeights,
    goBackToUnit,
    confirmEquipmentReviewStep,
  }
}
