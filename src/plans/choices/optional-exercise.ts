import type { DrillRecord } from '@/domain/catalog/drill-record'

/** An exercise that the lifter added beside the planned ones, as the wizards list it. */
export interface OptionalExercise {
  drillId: number
  drill: DrillRecord | null
  name: string
  detail?: string | null
  /** Names the button that removes it. */
  removeLabel: string
}
