import { readonly, ref } from 'vue'
import { useTimer } from '@/services/scoped-effects'

/** A line that stands until the next one, or for a given time. */
export function usePassingMessage() {
  const text = ref('')
  const timer = useTimer()

  function say(message: string, forMs?: number): void {
    timer.cancel()
    text.value = message
    if (forMs) timer.start(forMs, () => (text.value = ''))
  }

  return { text: readonly(text), say }
}
