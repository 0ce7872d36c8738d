import { reactive } from 'vue'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import { formatFieldValue, isValidKeyboardEntry, type NumericField, readFieldText } from './numeric-field'

export type NumericDrafts = ReturnType<typeof createNumericDrafts>

/**
 * The text being entered in each field, kept beside its value: the draft may be "12," while the value is 12.
 * A field is fresh from being selected until something is entered; the next digit then starts a new number.
 */
export function createNumericDrafts() {
  const drafts = reactive(new Map<string, string>())
  const freshIds = reactive(new Set<string>())

  const isFresh = (field: NumericField) => freshIds.has(field.id)
  const draftOf = (field: NumericField) => drafts.get(field.id)
  const shownText = (field: NumericField) => (isFresh(field) ? formatFieldValue(field) : (draftOf(field) ?? ''))
  /** What the next key builds on. */
  const typedText = (field: NumericField) => (isFresh(field) ? '' : (draftOf(field) ?? ''))

  function setFresh(field: NumericField, fresh: boolean) {
    if (fresh) freshIds.add(field.id)
    else freshIds.delete(field.id)
  }

  function rewrite(field: NumericField, fresh = isFresh(field)) {
    drafts.set(field.id, formatFieldValue(field))
    setFresh(field, fresh)
  }

  function write(field: NumericField, text: string, value: number | null) {
    setFresh(field, false)
    field.value.value = value
    drafts.set(field.id, text)
  }

  function commit(field: NumericField, text: string) {
    write(field, text, readFieldText(field, text))
    if (field.syncDraftFromModel) rewrite(field)
  }

  function enterFromKeyboard(field: NumericField, text: string) {
    if (isValidKeyboardEntry(field, text)) commit(field, text)
    else write(field, text, null)
  }

  /** For a field that is left: where something else is stored than was typed, as beyond a bound, it says so. */
  function settle(field: NumericField) {
    const typedNumber = finiteOrNull(draftOf(field)?.replace(',', '.'))
    if (isFresh(field) || typedNumber !== field.value.value) rewrite(field, false)
  }

  function reset(fields: readonly NumericField[]) {
    drafts.clear()
    freshIds.clear()
    for (const field of fields) rewrite(field)
  }

  return { isFresh, draftOf, shownText, typedText, setFresh, rewrite, write, commit, enterFromKeyboard, settle, reset }
}
