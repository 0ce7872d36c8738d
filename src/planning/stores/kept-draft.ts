import { isSame } from '@/domain/profile/settings-change'
import { removeTypedRecord, saveTypedRecord } from '@/services/cache/typed-records'
import { notePlanDraftChange } from './plan-draft-changes'

interface PlanDraft {
  /** The version of the saved plan to which the draft holds changes; null while a new one is made. */
  editedVersion: string | null
  selectorIntent: object | null
}

interface KeptDraftOptions<Draft> {
  cacheKey: string
  /** Begins the warning of a failure. */
  logTag: string
  /** What is to survive a restart; null when nothing is. */
  toStored: (draft: Draft) => object | null
}

/** Keeps a draft, as the device has just given it back, on the device. One marked as unchanged only once it is changed. */
export function createKeptDraft<Draft extends PlanDraft>(
  draft: Draft,
  { cacheKey, logTag, toStored }: KeptDraftOptions<Draft>,
) {
  let unchanged: object | null = null
  let hasUnseenChanges = draft.editedVersion !== null
  let isWriteDue = false

  /** Stores the draft. One that is not to survive discards a stored one. */
  function persist() {
    try {
      const record = toStored(draft)
      if (record && !isSame(record, unchanged)) saveTypedRecord(cacheKey, record)
      else removeTypedRecord(cacheKey)
    } catch (error) {
      console.warn(`[${logTag}] Failed to remove the stored draft:`, error)
    }
  }

  /** One write for all that one tap changes. */
  function persistAfterTap() {
    if (isWriteDue) return
    isWriteDue = true
    queueMicrotask(() => {
      isWriteDue = false
      persist()
    })
  }

  /** From now on the restored changes stay, whatever becomes of the saved plan. */
  function acceptRestoredChanges() {
    hasUnseenChanges = false
  }

  return {
    acceptRestoredChanges,
    /** To be called after each change of the draft. */
    noteChange() {
      notePlanDraftChange()
      // A restart in the selector: the lifter picks before they see the plan again.
      if (!draft.selectorIntent) acceptRestoredChanges()
      persistAfterTap()
    },
    /** Nothing would be lost with the draft as it is now. */
    markUnchanged() {
      unchanged = toStored(draft)
    },
    /** Whether another phone has changed the plan since. That may show only some time after a restart. */
    isOutdated: (currentVersion: string) => hasUnseenChanges && draft.editedVersion !== currentVersion,
  }
}
