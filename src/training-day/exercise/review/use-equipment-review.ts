import { computed, nextTick, ref, watch } from 'vue'
import type { LoadRange } from '@/domain/equipment/load-settings'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { confirmEquipmentTypeReview } from '@/training-log/profile/training-locations'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type ReviewedDrill, useOpenQuestions } from './use-open-questions'
import { useReviewStep } from './use-review-step'
import { useReviewWeights } from './use-review-weights'

export interface EquipmentReviewProps extends ReviewedDrill {
  /** Opens without being asked for. */
  autoOpen: boolean
}

export interface EquipmentReviewCallbacks {
  onDefer(): void
  onComplete(): void
  onOptionalLoadAnswer(answer: 'manual' | null): void
}

/** Asks a location's open questions, saves the answers, and lets the lifter put them off. */
export function useEquipmentReview(props: EquipmentReviewProps, callbacks: EquipmentReviewCallbacks) {
  const log = useTrainingLogStore()
  const notifications = useNotificationStore()
  const step = useReviewStep()
  const { location, loadMode, isQuestionPending, review, isActive, nextStep, subject, buildEquipmentReview } =
    useOpenQuestions(props, step)

  const isSaving = ref(false)
  const isDeferred = ref(false)
  const isRequested = ref(false)
  const isOpen = computed(() => isActive.value && !isDeferred.value && (props.autoOpen || isRequested.value))

  const { isStack, stackSetup, weightChoices, goToWeights, reviewedSettings } = useReviewWeights(subject, step)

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
      const isSaved = await confirmEquipmentTypeReview(
        log.sharedState(),
        confirmed.profileId,
        confirmed.step.equipmentKey,
        settings,
      )
      if (!isSaved) throw new Error('Equipment review could not be saved locally')
      if (review.value !== confirmed) return
      buildEquipmentReview()
      if (!isActive.value) callbacks.onComplete()
    } catch (error) {
      captureClientError(error, { source: 'drill-equipment-review.confirm', severity: 'error' })
      notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
    } finally {
      isSaving.value = false
    }
  }

  // Another phone has answered, and what this one suggests must not replace that. A new question waits for the next start.
  watch(
    () => nextStep.value?.equipmentKey,
    (next) => review.value && next !== review.value.step.equipmentKey && refreshReview(),
  )
  watch([() => props.dayId, () => props.drill.id, () => props.profileId], () => {
    isDeferred.value = false
    isRequested.value = false
  })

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
