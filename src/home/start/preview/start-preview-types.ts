import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { PlannedWork } from '@/planning/time/planned-minutes'

export interface SuggestionPreviewTarget {
  kind: 'suggestion'
  suggestion: FreeSessionSuggestion
  /** As they were when the preview opened; a newer suggestion doesn't change them under the lifter's eyes. */
  exercises: readonly SessionTemplateExercise[]
}

export type StartPreviewTarget = SuggestionPreviewTarget | { kind: 'program' | 'template'; id: string }

export interface StartPreviewExercise {
  sourceId: string
  drillId: number
  name: string
  subtitle: string | null
  drill: DrillRecord | null
  prescription: string
  /** What the time is reckoned from. */
  work: PlannedWork
  /** The location has what it takes. */
  available: boolean
}

export interface WorkoutStartPreview {
  kind: StartPreviewTarget['kind']
  title: string
  subtitle: string | null
  /** The start would reopen a day of this location, which can't be changed here. */
  isExistingDay: boolean
  existingDayEquipmentProfileId: string | null
  /** The workout can't be built at the selected location. */
  requiresEquipmentProfile: boolean
  trainingLocationName: string | null
  exercises: StartPreviewExercise[]
  preparationError: string | null
}

/** A suggested exercise has no id of its own before it stands on a day. */
export function suggestionSourceId(index: number, drillId: number): string {
  return `suggestion:${index}:${drillId}`
}
