import { isOneOf, isRecord } from '@/domain/basics/unknown-values'
import { isPositiveSafeInteger } from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'
import { type TrainingGuidance, type TrainingMode, trainingModes } from './day-plan-types'

type DayPlan = Partial<Pick<TrainingDay, 'sessionMode' | 'activeProgramSession' | 'activeTemplateSession'>>
type GuidedDay = DayPlan & Partial<Pick<TrainingDay, 'entryMode' | 'trainingGuidance' | 'freeSessionSource'>>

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
