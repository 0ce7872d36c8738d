import { toValue } from 'vue'
import { emptyAdvanceText, type NumericField } from './numeric-field'

export type NumericCaret = 'leading' | 'centered' | 'trailing'

/** What a screen binds to a `TouchNumericField`. The optional members come with the desktop keyboard option. */
export interface NumericDisplayField<Id extends string = string> {
  id: Id
  prefix: string
  suffix: string
  value: string
  placeholder: string
  active: boolean
  showSuffix: boolean
  caret: NumericCaret | null
  keyboardInput?: boolean
  inputmode?: 'decimal' | 'numeric'
  'onUpdate:value'?: (text: string | null) => void
  onFocus?: () => void
  onBlur?: () => void
}

export function numericDisplayOf<Id extends string>(
  field: NumericField<Id>,
  { text, active, isFresh }: { text: string; active: boolean; isFresh: boolean },
): NumericDisplayField<Id> {
  const prefix = toValue(field.prefix) ?? ''
  const suffix = toValue(field.suffix) ?? ''
  const placeholder = toValue(field.placeholder) ?? ''
  const hasNumericPlaceholder = field.placeholderShowsSuffix?.(placeholder) ?? /^[\d,.]+$/.test(placeholder)
  const preview = active && !text && toValue(field.previewEmptyAdvanceValue) ? emptyAdvanceText(field) : ''
  const isEmpty = !text && !preview && !hasNumericPlaceholder
  const showsOnlyPrefix = active && isEmpty && prefix !== ''

  function caret(): NumericCaret {
    if (showsOnlyPrefix || preview || (isFresh && !isEmpty)) return 'leading'
    return isEmpty ? 'centered' : 'trailing'
  }

  return {
    id: field.id,
    prefix,
    suffix,
    value: text || preview,
    placeholder: showsOnlyPrefix ? '' : placeholder,
    active,
    showSuffix: suffix !== '' && !isEmpty,
    caret: active ? caret() : null,
  }
}
