/*
 * Turns an untyped muscle group into a MuscleGroupRecord without refusing it for a missing field.
 * Each field is read on its own, so one unusable value doesn't affect the rest. The role and
 * status lists serve both as types and as the run-time check on the raw values.
 */
import { finiteOrNull, isOneOf, recordOrEmpty } from '../basics/unknown-values'
import { choiceOrNull, flagOrNull, optionalField, recordEntries, verbatimTextOrNull } from './catalog-fields'

const stimulusAreaRoles = ['primary_area', 'secondary_area', 'special', 'hidden'] as const
export type StimulusAreaRole = (typeof stimulusAreaRoles)[number]

const fatigueProfileKeys = ['fatigue_resistant', 'standard', 'fatigue_sensitive'] as const
export type FatigueProfileKey = (typeof fatigueProfileKeys)[number]

export const weeklyStatuses = [
  'likely_understimulated',
  'possibly_adequate_but_low',
  'likely_within_practical_hypertrophy_range',
  'high_volume_possible_diminishing_returns',
] as const
export type WeeklyStatus = (typeof weeklyStatuses)[number]

interface MuscleWeeklyThreshold {
  weeklyStatus: WeeklyStatus
  maxWeeklySetEquivalent: number | null
  sortOrder: number
}

export interface MuscleGroupRecord {
  id: number
  muscleKey: string | null
  label: string
  stimulusAreaRole?: StimulusAreaRole
  scoringEnabled?: boolean
  visibleInMainFeedback?: boolean
  selectableAsGoal?: boolean
  visibleInSelector?: boolean
  displayGroupKey: string | null
  sortOrder: number | null
  fatigueProfileKey: FatigueProfileKey | null
  sessionSmax: number | null
  tonnagePerSet: number | null
  reference1Rm: number | null
  weeklyThresholds: MuscleWeeklyThreshold[]
  /** By catalogue locale. */
  translations?: Record<string, { label?: string }>
}

/**
 * The label falls through empty texts as well as missing ones: an empty label with desc "Rygg"
 * gives "Rygg", and with neither text, id 7 gives "Muskelgruppe 7".
 */
export function normalizeMuscleGroup(value: unknown): MuscleGroupRecord {
  const raw = recordOrEmpty(value)
  // Without a usable id the record gets 0, which is then also the number in a fallback label.
  const id = finiteOrNull(raw.id) ?? 0
  return {
    id,
    muscleKey: verbatimTextOrNull(raw.muscleKey),
    label: verbatimTextOrNull(raw.label) || verbatimTextOrNull(raw.desc) || `Muskelgruppe ${id}`,
    ...optionalField('stimulusAreaRole', choiceOrNull(stimulusAreaRoles, raw.stimulusAreaRole)),
    ...optionalField('scoringEnabled', flagOrNull(raw.scoringEnabled)),
    ...optionalField('visibleInMainFeedback', flagOrNull(raw.visibleInMainFeedback)),
    ...optionalField('selectableAsGoal', flagOrNull(raw.selectableAsGoal)),
    ...optionalField('visibleInSelector', flagOrNull(raw.visibleInSelector)),
    displayGroupKey: verbatimTextOrNull(raw.displayGroupKey),
    sortOrder: finiteOrNull(raw.sortOrder),
    fatigueProfileKey: choiceOrNull(fatigueProfileKeys, raw.fatigueProfileKey),
    sessionSmax: finiteOrNull(raw.sessionSmax),
    tonnagePerSet: finiteOrNull(raw.tonnagePerSet),
    reference1Rm: finiteOrNull(raw.reference1Rm),
    weeklyThresholds: recordEntries(raw.weeklyThresholds).flatMap(readThreshold),
    ...optionalField('translations', raw.translations as MuscleGroupRecord['translations']),
  }
}

/**
 * Returns a list of one or none, so that flatMap in normalizeMuscleGroup drops a threshold whose
 * status is unknown. The others keep their incoming order; sortOrder is only stored here, as 0
 * when missing.
 */
function readThreshold(raw: Record<string, unknown>): MuscleWeeklyThreshold[] {
  if (!isOneOf(weeklyStatuses, raw.weeklyStatus)) return []
  return [
    {
      weeklyStatus: raw.weeklyStatus,
      maxWeeklySetEquivalent: finiteOrNull(raw.maxWeeklySetEquivalent),
      sortOrder: finiteOrNull(raw.sortOrder) ?? 0,
    },
  ]
}
