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
  /** The whole number typed so far, where the field shows only the rest of it. */
  const overflowingTexts = new Map<string, string>()

  const isFresh = (field: NumericField) => freshIds.has(field.id)
  const draftOf = (field: NumericField) => drafts.get(field.id)
  const shownText = (field: NumericField) => (isFresh(field) ? formatFieldValue(field) : (draftOf(field) ?? ''))
  /** What the next key builds on. */
  const typedText = (field: NumericField) => (isFresh(field) ? '' : (draftOf(field) ?? ''))

  function setFresh(field: NumericField, fresh: boolean) {
    overflowingTexts.delete(field.id)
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

  function enter(field: NumericField, text: string) {
    commit(field, text)
    if (field.overflowIsWhole && draftOf(field) !== text) overflowingTexts.set(field.id, text)
  }

  /** The next digit goes on from all that was typed, though the field may show less. */
  function appendDigits(field: NumericField, digits: string) {
    const typed = overflowingTexts.get(field.id) ?? typedText(field)
    enter(field, typed === '0' ? digits : typed + digits)
  }

  function enterFromKeyboard(field: NumericField, text: string) {
    const shown = draftOf(field) ?? ''
    if (!isValidKeyboardEntry(field, text)) write(field, text, null)
    else if (overflowingTexts.has(field.id) && text.startsWith(shown)) appendDigits(field, text.slice(shown.length))
    else enter(field, text)
  }

  /** A field that is left shows what is stored. Only what is no number stays as it was typed. */
  function settle(field: NumericField) {
    const isReadable = field.value.value !== null || finiteOrNull(draftOf(field)?.replace(',', '.')) !== null
    if (isFresh(field) || isReadable) rewrite(field, false)
  }

  function reset(fields: readonly NumericField[]) {
    drafts.clear()
    freshIds.clear()
    for (const field of fields) rewrite(field)
  }

  return {
    isFresh,
    draftOf,
    shownText,
    typedText,
    setFresh,
    rewrite,
    write,
    commit,
    appendDigits,
    enterFromKeyboard,
    settle,
    reset,
  }
}
