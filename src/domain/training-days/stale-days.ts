/** The backend's revision of every day of the account, by day id. */
export type DayRevisionIndex = Readonly<Record<string, number>>

export interface RevisionedDay {
  detailLoaded?: boolean
  detailRevision?: number
  revision?: number
}

/** The days whose sets are missing on the device or older than the backend's. None means the history is complete. */
export function listStaleDayIds(
  index: DayRevisionIndex,
  findDay: (dayId: string) => RevisionedDay | null | undefined,
): string[] {
  return Object.keys(index).filter((dayId) => {
    const day = findDay(dayId)
    return !day?.detailLoaded || (day.detailRevision ?? day.revision ?? 0) < (index[dayId] ?? 0)
  })
}
