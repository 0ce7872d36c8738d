import { type MaybeRefOrGetter, toValue, watch } from 'vue'
import { useEasedNumber } from './use-eased-number'

/** A number that runs up from 0 to its source, at the start and again whenever the source changes. */
export function useCountUp(source: MaybeRefOrGetter<number>, durationMs: number) {
  const { value, easeTo } = useEasedNumber(durationMs)
  watch(
    () => toValue(source),
    (target) => easeTo(target, 0),
    { immediate: true },
  )
  return value
}
