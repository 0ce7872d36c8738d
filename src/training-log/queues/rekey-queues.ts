import { withDayRenamed } from '@/services/day-ids'

/** The entries keep their keys, also those that spell out the old id. Gives the very same list when none names the day. */
export function rekeyQueueDayId<Entry>(queue: readonly Entry[], from: string, to: string): readonly Entry[] {
  const changed = queue.map((entry) => withDayRenamed(entry, from, to))
  return changed.some((entry, index) => entry !== queue[index]) ? changed : queue
}
