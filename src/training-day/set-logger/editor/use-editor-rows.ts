import { computed } from 'vue'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { DraftNumericField } from '../drafts/draft-types'
import type { EditRowHandle } from './editor-types'

/**
 * The logged sets by row id. A row keeps its id when the backend gives its set another, so that an upload
 * neither counts as a change from elsewhere nor takes away what is being typed.
 */
export function useSetsByRowId(sets: () => readonly LoggedSet[]) {
  const rowIdBySetId = new Map<string, string>()

  function rowIdOf({ id, optimisticClientId }: LoggedSet): string {
    const rowId = rowIdBySetId.get(id) ?? optimisticClientId ?? id
    rowIdBySetId.set(id, rowId)
    return rowId
  }

  return computed(() => new Map(sets().map((set) => [rowIdOf(set), set])))
}

/** The mounted rows of an editor, whose keys are given from top to bottom. */
export function useRowHandles(keys: () => readonly string[]) {
  const handles = new Map<string, EditRowHandle>()
  const handlesOf = (someKeys: readonly string[]) => someKeys.flatMap((key) => handles.get(key) ?? [])

  return {
    get: (key: string) => handles.get(key),
    /** For a row's `ref`, which the framework types as any element or component. */
    hold(key: string, row: unknown): void {
      if (row) handles.set(key, row as EditRowHandle)
      else handles.delete(key)
    },
    closeKeyboards(): void {
      for (const row of handles.values()) row.closeKeyboard()
    },
    lastInput: () =>
      handlesOf(keys())
        .map((row) => row.getInputSnapshot())
        .findLast(({ hasInput }) => hasInput),
    copyBelow(key: string, field: DraftNumericField): void {
      const snapshot = handles.get(key)?.getInputSnapshot()
      if (!snapshot) return
      for (const row of handlesOf(keys().slice(keys().indexOf(key) + 1))) row.applyCopiedNumericField(snapshot, field)
    },
  }
}
