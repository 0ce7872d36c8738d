/** A day made on this device has given way to a live draft that the backend already held. */
export const liveDayDraftConflictEvent = 'korvu:live-day-draft-conflict'

export interface LiveDayDraftConflictDetail {
  draftDayId: string
  rejectedDayId: string
}
