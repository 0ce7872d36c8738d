import { type DayRevisionIndex, listStaleDayIds, type RevisionedDay } from '@/domain/training-days/stale-days'

const batchSize = 12

export interface OfflineHistoryOptions<Day extends { dayId: string }> {
  index: DayRevisionIndex
  getDay: (dayId: string) => RevisionedDay | null | undefined
  fetchDays: (dayIds: string[]) => Promise<Day[]>
  mergeDays: (days: Day[]) => void
  yieldToUi: () => Promise<unknown>
  /** The day has unsent changes, which a download must not touch. */
  isProtected: (dayId: string) => boolean
  isCurrent: () => boolean
  persist: () => Promise<boolean>
  progress: (remaining: number) => void
}

function requireExactly(requestedIds: readonly string[], days: readonly { dayId: string }[]): void {
  const receivedIds = new Set(days.map((day) => String(day.dayId)))
  if (days.length !== requestedIds.length || !requestedIds.every((dayId) => receivedIds.has(dayId))) {
    throw new Error('Offline history response did not contain the requested workouts')
  }
}

/** Downloads the days whose sets are missing or old, storing each batch before it asks for the next. */
export async function downloadOfflineHistory<Day extends { dayId: string }>(
  options: OfflineHistoryOptions<Day>,
): Promise<void> {
  const { isCurrent, isProtected } = options
  const listStale = () => listStaleDayIds(options.index, options.getDay)

  async function persist(): Promise<void> {
    if (!(await options.persist()) && isCurrent()) throw new Error('Offline history could not be saved on this device')
  }

  const staleIds = listStale()
  options.progress(staleIds.length)
  for (let start = 0; start < staleIds.length; start += batchSize) {
    await options.yieldToUi()
    if (!isCurrent()) return
    const dayIds = staleIds.slice(start, start + batchSize).filter((dayId) => !isProtected(dayId))
    if (dayIds.length > 0) {
      const heldWhenAsked = new Map(dayIds.map((dayId) => [dayId, options.getDay(dayId)]))
      const days = await options.fetchDays(dayIds)
      if (!isCurrent()) return
      requireExactly(dayIds, days)
      // A day that was changed or deleted meanwhile has no entry left in the queue once the backend has heard of it.
      const isAsAsked = (dayId: string) => options.getDay(dayId) === heldWhenAsked.get(dayId)
      const untouched = days.filter(({ dayId }) => !isProtected(String(dayId)) && isAsAsked(String(dayId)))
      if (untouched.length > 0) options.mergeDays(untouched)
    }
    await persist()
    if (!isCurrent()) return
    options.progress(listStale().length)
  }
  await persist()
}
