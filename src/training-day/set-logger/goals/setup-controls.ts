import type { TrainingMode } from '@/domain/plans/day-plan-types'

export type WorkSetStep = 1 | -1

/** What the stepper of the number of work sets shows and does. */
export interface SetupControls {
  mode: TrainingMode
  disabled: boolean
  target: number | null
  completedCount: number
  minimumTarget?: number
  saveFailed: boolean
  onStep: (step: WorkSetStep) => void
}
