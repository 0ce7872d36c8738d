import { loadLocalCacheJson } from './local-cache'
import { removeTypedRecord, saveTypedRecord } from './typed-records'

/** What is typed in an open text field. It outlives a reload and the app's death, until it is saved or cancelled. */
export function keptText(fieldId: string) {
  const key = `kept-text:${fieldId}`
  return {
    read(): string | null {
      const text = loadLocalCacheJson(key)
      return typeof text === 'string' ? text : null
    },
    keep: (text: string) => saveTypedRecord(key, text),
    forget: () => removeTypedRecord(key),
  }
}

/** What is typed in the editor of a note. */
export const keptNote = (noteId: string) => keptText(`note:${noteId}`)
