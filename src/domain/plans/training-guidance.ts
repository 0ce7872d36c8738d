import { isOneOf, isPositiveSafeInteger, isRecord } from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'
import { type TrainingGuidance, type TrainingMode, trainingModes } from './day-plan-types'

export type DayPlan = Partial<Pick<TrainingDay, 'sessionMode' | 'activeProgramSession' | 'activeTemplateSession'>>

/** A copy of a day's stored or received guidance; null when the day has none. */
export function parseTrainingGuidance(value: unknown): TrainingGuidance | null | 'invalid' {
  if (value === null || value === undefined) return null
  if (!isRecord(value)) return 'invalid'
  const { defaultMode, drillOverrides, ...unknownFields } = value
  if (!isOneOf(trainingModes, defaultMode) || !isRecord(drillOverrides) || Object.keys(unknownFields).length > 0)
    return 'invalid'

  const guidance: TrainingGuidance = { defaultMode, drillOverrides: {} }
  for (const [key, mode] of Object.entries(drillOverrides)) {
    const drillId = Number(key)
    if (!isPositiveSafeInteger(drillId) || String(drillId) !== key || !isOneOf(trainingModes, mode)) return 'invalid'
    guidance.drillOverrides[drillId] = mode
  }
  return guidance
}

/** Whether the day runs a program session or a saved workout. */
export function isPlannedDay(day: DayPlan): boolean {
  return (
    day.sessionMode === 'program' ||
    day.sessionMode === 'template' ||
    Boolean(day.activeProgramSession ?? day.activeTemplateSession)
  )
}

/** The guidance that a new day starts with. */
export function defaultTrainingGuidance(day: DayPlan, profileMode?: TrainingMode): TrainingGuidance {
  return {
    defaultMode: isPlannedDay(day) ? 'suggested' : parseDefaultFreeTrainingMode(profileMode),
    drillOverrides: {},
  }
}

export function parseDefaultFreeTrainingMode(value: unknown): TrainingMode {
  if (value === undefined) return 'suggested'
  if (!isOneOf(trainingModes, value)) throw new Error('Invalid defaultFreeTrainingMode')
  return value
}
