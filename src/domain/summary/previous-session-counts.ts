import type { TrainingDay } from '../training-days/training-day'

/** Whether the backend has already compared the day's drills with their previous sessions; a null count is an answer. */
export function hasPreviousSessionCounts(day: Pick<TrainingDay, 'drillProgress' | 'daySummary'>): boolean {
  const summaryRows = day.daySummary?.topDrills ?? []
  if (!day.drillProgress || (summaryRows.length > 0 && day.drillProgress.length === 0)) return false
  return [...day.drillProgress, ...summaryRows].every(
    (row) => 'previousSessionSetCount' in row && 'previousSessionRepCount' in row,
  )
}
