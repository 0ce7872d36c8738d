import { computed, nextTick, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { draftRowKey, loggedRowKey } from '../rows/logger-rows'
import { carryOverSetValues } from './edit-draft'
import type { SetEditorBindings } from './editor-types'
import { forgetEdit, hasKeptEdit } from './kept-edits'
import { useRowHandles, useSetsByRowId } from './use-editor-rows'
import { useSetEditorSession } from './use-set-editor-session'

/** Whether an earlier editor, or the app's death, has left something unsaved. */
export function hasUnsavedSets({ exercises, drafts }: Pick<SetEditorBindings, 'exercises' | 'drafts'>): boolean {
  return exercises.some(hasKeptEdit) || drafts.some(hasConfirmedField)
}

const hasConfirmedField = (draft: SetLoggerDraft) => draft.confirmedFields.size > 0

/** The rows of the set editor, and what its buttons do with them. */
export function useSetEditor(props: SetEditorBindings) {
  const setsByRowId = useSetsByRowId(() => props.exercises)
  const setIdOf = (rowId: string) => setsByRowId.value.get(rowId)?.id ?? rowId
  const isSavingDrafts = ref(false)
  const undoFailed = ref(false)
  const wasLeftUnsaved = ref(hasUnsavedSets(props))
  let runningSave: Promise<boolean> | null = null

  const session = useSetEditorSession({
    exerciseIds: () => [...setsByRowId.value.keys()],
    saveRow: (rowId) => saveRow(loggedRowKey(rowId)),
    async remove(rowId) {
      const isRemoved = await props.removeSet(setIdOf(rowId))
      // The session judges by the props, which follow the log at the next render.
      await nextTick()
      return isRemoved
    },
    saveOrder: (rowIds) => props.saveOrder(rowIds.map(setIdOf)),
  })
  session.open()

  const loggedRows = computed(() =>
    session.visibleOrder.value.flatMap((rowId) => {
      const set = setsByRowId.value.get(rowId)
      return set ? { key: loggedRowKey(rowId), rowId, set } : []
    }),
  )
  const draftRows = computed(() => props.drafts.map((draft) => ({ key: draftRowKey(draft.draftId), draft })))
  const rowKeys = computed(() => [...loggedRows.value, ...draftRows.value].map(({ key }) => key))
  const rows = useRowHandles(() => rowKeys.value)

  const busy = computed(() => props.disabled || isSavingDrafts.value || session.saving.value)
  const isLocked = computed(() => busy.value || session.stale.value || props.dayClosed)
  const hasChanges = computed(() => session.changed.value || props.drafts.some(hasConfirmedField))
  /** Stays true during a save, which locks the editor, too. */
  const canSave = computed(() => hasChanges.value && (busy.value || !isLocked.value))

  const alert = computed(() => {
    // The editor's own deletion is in the list a moment before the session hears of it.
    if (session.stale.value && !session.saving.value) return translate('drill.setOrderChanged')
    if (session.failure.value || undoFailed.value) return translate('drill.setLoggerLocalSaveFailed')
    return wasLeftUnsaved.value && hasChanges.value ? translate('drill.setsNotSavedYet') : ''
  })

  watch(
    () => session.stale.value && !session.changed.value && !session.saving.value,
    (canFollowList) => canFollowList && session.open(),
  )
  watch(hasChanges, (remain) => {
    if (!remain) wasLeftUnsaved.value = false
  })
  watch(
    () => props.disabled,
    (isDisabled) => isDisabled && rows.closeKeyboards(),
  )

  async function saveRow(key: string): Promise<boolean> {
    return (await rows.get(key)?.save()) ?? false
  }

  /** Empty rows between filled ones go; those after the last filled one stay. */
  async function saveDrafts(): Promise<boolean> {
    for (const draft of props.drafts.slice(0, props.drafts.findLastIndex(hasConfirmedField) + 1)) {
      if (hasConfirmedField(draft)) {
        if (!(await saveRow(draftRowKey(draft.draftId)))) return false
      } else {
        props.discardDraft(draft.draftId)
        await nextTick()
      }
    }
    return true
  }

  async function saveAll(): Promise<boolean> {
    undoFailed.value = false
    rows.closeKeyboards()
    isSavingDrafts.value = true
    try {
      if (session.changed.value) {
        if (!(await session.save())) return false
        session.open()
      }
      return await saveDrafts()
    } finally {
      isSavingDrafts.value = false
      runningSave = null
      await nextTick()
      if (!session.changed.value) session.open()
    }
  }

  async function save(): Promise<boolean> {
    if (isLocked.value || !hasChanges.value) return false
    runningSave = saveAll()
    return runningSave
  }

  /**
   * Whether the editor may go: all is saved as by "Save", or nothing can be at present. What is typed then waits on the
   * device for the next opening.
   */
  async function settle(): Promise<boolean> {
    // Who presses "Save" and goes on at once means both.
    await runningSave
    if (busy.value) return false
    return isLocked.value || !hasChanges.value || save()
  }

  function addSet(): void {
    if (isLocked.value) return
    rows.closeKeyboards()
    const source = rows.lastInput()
    props.addDraft(source && carryOverSetValues(source, props.weightUnit, props.assisted ? 1 : props.inputItemCount))
  }

  function undo(): void {
    if (busy.value || !hasChanges.value) return
    rows.closeKeyboards()
    undoFailed.value = !props.discardDrafts(props.drafts.map(({ draftId }) => draftId))
    if (undoFailed.value) return
    // A deleted row comes back, and would bring along what was typed in it.
    props.exercises.forEach(forgetEdit)
    for (const { key } of loggedRows.value) rows.get(key)?.reset()
    session.open()
  }

  return {
    session,
    rows,
    loggedRows,
    draftRows,
    rowKeys,
    busy,
    isLocked,
    hasChanges,
    canSave,
    alert,
    save,
    settle,
    addSet,
    undo,
  }
}
