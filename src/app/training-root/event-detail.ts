import { recordOrEmpty } from '@/domain/basics/unknown-values'

/** The fields that a window event carries; none for a plain event. */
export function eventDetailOf(event: Event): Record<string, unknown> {
  return recordOrEmpty(event instanceof CustomEvent ? event.detail : null)
}
