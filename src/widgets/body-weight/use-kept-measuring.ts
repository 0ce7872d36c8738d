import { type Ref, watch } from 'vue'
import { isFiniteNumber, isRecord, parseJsonOrNull } from '@/domain/basics/unknown-values'
import { keptText } from '@/services/cache/kept-text'
import type { MeasuringDetails } from './use-measuring-details'

/** Later it is another measuring, which begins with values of its own. */
const keptForMs = 60 * 60_000

/** Keeps what is typed about a measuring until it is saved or cancelled. A tap beside the sheet is no such answer. */
export function useKeptMeasuring(formId: () => string, value: Ref<number | null>, details: MeasuringDetails) {
  let presetForm = ''
  const formNow = () => JSON.stringify({ value: value.value, ...details })
  const kept = () => keptText(`measuring:${formId()}`)

  /** Call once the form shows what it begins with. */
  function recall(): void {
    presetForm = formNow()
    const typed = parseJsonOrNull(kept().read())
    if (!isRecord(typed) || !isFiniteNumber(typed.typedAt) || Date.now() - typed.typedAt > keptForMs) return
    value.value = isFiniteNumber(typed.value) ? typed.value : null
    for (const name of ['date', 'time', 'note'] as const) details[name] = String(typed[name] ?? '')
  }

  watch(formNow, (form) => {
    if (form === presetForm) kept().forget()
    else kept().keep(JSON.stringify({ value: value.value, ...details, typedAt: Date.now() }))
  })

  return { recall, forget: () => kept().forget() }
}
