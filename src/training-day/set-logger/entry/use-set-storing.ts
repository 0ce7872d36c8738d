import { onScopeDispose } from 'vue'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingShell } from '@/shell/training-shell'
import type { EntryState } from '../core/use-entry-state'
import type { DraftRegistrationResult, SetAddPayload } from '../payloads/payload-types'
import { createSetBuilder, type SetBuilderDeps } from './create-set-builder'

export interface SetStoringDeps extends SetBuilderDeps {
  entryState: EntryState
}

type SubmissionResult = DraftRegistrationResult | { status: 'failed' }

/** Empty when there is nothing to tell. */
function submissionMessage(result: SubmissionResult): string {
  switch (result.status) {
    case 'invalid':
      return translate('drill.setCorrectionInvalidValues')
    case 'journal_rejected':
    case 'failed':
      return translate('drill.setLoggerLocalSaveFailed')
    case 'accepted':
    case 'empty':
      return ''
  }
}

/** Hands drafts to the training log. */
export function useSetStoring(deps: SetStoringDeps) {
  const { loggerDrill, loggerDrafts, entryState } = deps
  const exerciseKey = loggerDrill.liveDeckContextKey
  const shell = useTrainingShell()
  const notifications = useNotificationStore()
  const buildSet = createSetBuilder(deps)
  let isClosed = false
  onScopeDispose(() => (isClosed = true))

  async function submit(draftId: string, isFromEditor: boolean): Promise<SubmissionResult> {
    const controller = loggerDrafts.getController()
    if (!controller) return { status: 'empty' }
    const letGo = loggerDrafts.holdWhileSubmitted(draftId)
    try {
      return await controller.registerDraft(
        draftId,
        (draft, at) => buildSet(draft, at, isFromEditor),
        shell.addExercise,
      )
    } catch {
      // The shell has reported it. To the lifter it is a set that wasn't saved.
      return { status: 'failed' }
    } finally {
      letGo()
    }
  }

  /** True when the set was stored; else the lifter is told. `onStored` is only for an exercise that is still in hand. */
  return async function storeSet(
    draftId: string,
    { isFromEditor = false, onStored }: { isFromEditor?: boolean; onStored?(payload: SetAddPayload): void } = {},
  ): Promise<boolean> {
    const storedIn = exerciseKey.value
    const result = await submit(draftId, isFromEditor)
    const message = submissionMessage(result)
    if (isClosed || exerciseKey.value !== storedIn) {
      // The card that would tell is gone, and the set has vanished from the day.
      if (message) notifications.show(message, 'error')
    } else {
      entryState.setLoggerMessage(message)
      if (result.status === 'accepted') onStored?.(result.payload)
    }
    return result.status === 'accepted'
  }
}
