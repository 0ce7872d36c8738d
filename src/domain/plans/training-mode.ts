import { isPositiveSafeInteger } from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'
import type { TrainingGuidance, TrainingMode } from './day-plan-types'
import { type DayPlan, isPlannedDay } from './training-guidance'

type GuidedDay = DayPlan & Partial<Pick<TrainingDay, 'entryMode' | 'trainingGuidance' | 'freeSessionSource'>>

/** How the day, or one drill of it, is trained. A workout entered afterwards is always free. */
export function resolveTrainingMode(day: GuidedDay, drillId?: number | null): TrainingMode {
  if (day.entryMode === 'historical') return 'free'
  if (isPlannedDay(day)) return 'suggested'
  const guidance = day.trainingGuidance
  if (!guidance) return day.freeSessionSource === 'suggestion' ? 'suggested' : 'free'
  const override = drillId ? guidance.drillOverrides[drillId] : undefined
  return override ?? guidance.defaultMode
}

/** The day's guidance after the user chose a mode for one drill or, without a drill, for the day. */
export function updateTrainingGuidance(day: GuidedDay, mode: TrainingMode, drillId?: number | null): TrainingGuidance {
  if (isPlannedDay(day)) throw new Error('Program and template days follow their plan')
  const drillOverrides = { ...day.trainingGuidance?.drillOverrides }
  if (drillId === undefined || drillId === null) return { defaultMode: mode, drillOverrides }
  if (!isPositiveSafeInteger(drillId)) throw new Error('Invalid guidance drill ID')

  const defaultMode = resolveTrainingMode(day)
  if (mode === defaultMode) delete drillOverrides[drillId]
  else drillOverrides[drillId] = mode
  return { defaultMode, drillOverrides }
}
