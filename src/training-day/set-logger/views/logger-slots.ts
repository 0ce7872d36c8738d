import type { RoundModeSlotProps, SetupControls } from '@/training-day/live-deck/core/deck-types'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'

interface SupersetSlotProps {
  setupControls: SetupControls
  /** This exercise's sets, logged and planned. */
  rows: PlannedSetRow[]
  editActive: () => void
}

export interface SetLoggerSlots {
  'after-feedback'?: () => unknown
  /** The table hands it nothing. */
  'after-equipment'?: (props: Partial<RoundModeSlotProps>) => unknown
  'exercise-note'?: () => unknown
  /** On the deck only, as is "setup-superset". */
  'active-warning'?: () => unknown
  'after-set-container'?: () => unknown
  'after-sets'?: () => unknown
  'setup-superset'?: (props: SupersetSlotProps) => unknown
}
