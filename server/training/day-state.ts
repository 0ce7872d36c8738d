import { extractDayLifecycle } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { DayStatePatch } from '@/domain/training-days/lifecycle/day-state-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'

/** A day's timing as replies state it. The sessions are left out: the device may be editing them. */
export function dayStateOf(day: TrainingDay): DayStatePatch {
  const { registered: _registered, startTimeSource = null, ...timing } = extractDayLifecycle(day)
  return { dayId: day.dayId, ...timing, startTimeSource }
}
