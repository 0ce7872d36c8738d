import { ref, watch } from 'vue'

type FieldValue = string | number | null | undefined

const textOf = (value: FieldValue) => String(value ?? '')

/** A field's own text. It stays as typed ("Push ", "007") for as long as it means the value that the caller holds. */
export function useTypedText(value: () => FieldValue, parse: (text: string) => FieldValue) {
  const text = ref(textOf(value()))

  watch(value, (held) => {
    if (textOf(parse(text.value)) !== textOf(held)) text.value = textOf(held)
  })

  /** When the typing is over the field shows what was really kept. */
  function settle() {
    if (value() !== undefined) text.value = textOf(value())
  }

  return { text, settle }
}
