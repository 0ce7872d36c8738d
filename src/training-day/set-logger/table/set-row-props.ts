import type { TrackingMode } from '@/domain/units/tracking-types'
import type { NumericDisplayField } from '@/ui/numbers/numeric-display'

type TouchEntry = Partial<NumericDisplayField> | null

export interface SetRowProps {
  trackingMode: TrackingMode
  weight?: number | null
  addonWeight?: number | null
  repetitions?: number | null
  meter?: number | null
  minute?: number | null
  second?: number | null
  rir?: number | null
  displaySetLabel: string
  /** The first set that is not logged. */
  active?: boolean
  readonly?: boolean
  registerable?: boolean
  /** Distance and time take input also in a read-only row. */
  timedFieldsEditable?: boolean
  isWarmupSet?: boolean
  planned?: boolean
  removable?: boolean
  showConnector?: boolean
  /** The load is weight added to the body's. */
  calisthenics?: boolean
  supportsRir?: boolean
  showLoadColumn?: boolean
  useTouchSetEntryPad?: boolean
  weightInputSuffix: string
  weightInputPlaceholder?: string
  repetitionsPlaceholder?: string
  rirTargetLabel?: string | null
  intensityLabel?: string | null
  touchWeightField?: TouchEntry
  touchAddonWeightField?: TouchEntry
  touchRepetitionsField?: TouchEntry
  touchMeterField?: TouchEntry
  touchMinuteField?: TouchEntry
  touchSecondField?: TouchEntry
  deleteLabel: string
  registerLabel: string
  registerActionIconOnly?: boolean
}
