import { computed, ref } from 'vue'
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
// At hand before anybody saves: fetched then, a failure would cost what was typed.
import '@/training-log/own-drills/create-drill'

export interface VariantFormEvents {
  cancel: []
  submitting: [isSubmitting: boolean]
  created: [drill: DrillRecord]
}

type EmitCreation = ((event: 'submitting', isSubmitting: boolean) => void) &
  ((event: 'created', drill: DrillRecord) => void)

export function showDrillSaveFailed(): void {
  useNotificationStore().show(translate('drill.variantCreateFailed'), 'error', 5000)
}

/** The saving that both variant forms share. */
export function useVariantCreation(errorSource: string, emit: EmitCreation) {
  const log = useTrainingLogStore()
  const isSubmitting = ref(false)

  function setSubmitting(value: boolean) {
    isSubmitting.value = value
    emit('submitting', value)
  }

  async function create(draft: CustomDrillDraft | null): Promise<void> {
    if (!draft || isSubmitting.value) return
    setSubmitting(true)
    let drill: DrillRecord | null = null
    try {
      drill = await log.addNewDrill(draft)
    } catch (error) {
      captureClientError(error, { source: errorSource, severity: 'warning' })
    }
    setSubmitting(false)
    if (drill) emit('created', drill)
    else showDrillSaveFailed()
  }

  /** The new drill joins the catalogue before its save ends; the form must not rearrange itself around it. */
  function heldWhileSubmitting(drills: () => readonly DrillRecord[]) {
    return computed<readonly DrillRecord[]>((previous) => (isSubmitting.value && previous ? previous : drills()))
  }

  return { isSubmitting, create, heldWhileSubmitting }
}
