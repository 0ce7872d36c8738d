import type { DrillRecord } from '@/domain/catalog/drill-record'
import type {
  ActiveProgramExercise,
  ActiveProgramSession,
  ActiveTemplateExercise,
  ActiveTemplateSession,
} from '@/domain/plans/planned-exercise-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { LoadValue } from '@/domain/units/load-value'
import type { IconKind } from '@/ui/icons/icon-kinds'
import type { SemanticIconKind } from '@/ui/icons/semantic-icon-kinds'
import type { ScoredSetLookup } from '@/widgets/sets/exercise-set-row-props'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'

/** The plan that a day runs: a program's session or a saved workout. */
export type GuidedSession = ActiveProgramSession | ActiveTemplateSession
export type GuidedExercise = ActiveProgramExercise | ActiveTemplateExercise

/** One drill of a workout day, as the day screen lists it. */
export interface DayDrillGroup {
  label: string
  drillId: number
  /** Null when the catalogue lacks it. */
  drill: DrillRecord | null
  dayOwnWeight: LoadValue | null
  unitId: number
  exercises: LoggedSet[]
  /** The logged rows, then the planned ones. */
  rows: PlannedSetRow[]
  note: string | null
  guidedCompleted: boolean
  category: { id: number; desc: string; descEn: string }
  /** The muscle score of its sets. */
  total: string
  exerciseImg: string | null
  image: string | null
  equipmentKey?: string
  groupId: number | null
  movementPattern: string | null
  muscleGroups: DrillRecord['muscleGroups']
  v2Lookup: ScoredSetLookup | null
  /** The exercise begins with a warm-up that the card does not list. */
  warmupOnStart?: boolean
}

/** A tile under the day's title. It shows the first that is set of `iconSrc`, `semanticIcon`, `tovrikIcon` and `icon`. */
export interface DayHeaderStat {
  label: string
  /** Says what its icon shows. */
  spokenLabel?: string
  value: string | number
  iconSrc?: string
  semanticIcon?: SemanticIconKind
  tovrikIcon?: IconKind
  icon?: IconKind
  iconClass?: string
  valueClass?: string
  emphasized?: boolean
}

/** How the day's muscle score stands against the previous sessions of its drills. */
export interface DayScoreComparison {
  label: string
  icon: IconKind
  className: string
}

export interface ClosedProgramProgress {
  label: string
  value: string
}

export type DayFooterSecondaryAction = 'continue_later' | 'finish' | 'discard'
