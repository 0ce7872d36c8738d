import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoadMode } from '@/domain/units/load-modes'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { translate } from '@/services/i18n/translate'

export function loadColumnLabelOf(
  trackingMode: TrackingMode,
  loadMode: LoadMode,
  drill: Pick<DrillRecord, 'calisthenics'> | null,
): string {
  if (trackingMode === 'time_distance') return translate('drill.meters')
  if (trackingMode === 'time_only') return translate('drill.setTableTime')
  if (loadMode === 'assisted') return translate('drill.setTableAssistance')
  return translate(drill?.calisthenics ? 'drill.setTableAdditionalWeight' : 'drill.setTableWeight')
}

/** Whether a load is asked for. A bodyweight drill asks only once the lifter has chosen to add load. */
export function requiresLoadEntry(input: {
  /** The tracking type has a load. */
  supportsLoad: boolean
  loadMode: LoadMode
  optionalLoadEquipmentKey?: string | null
  manualOptionalLoad?: boolean
}): boolean {
  const { supportsLoad, loadMode } = input
  if (!supportsLoad || loadMode === 'repetitions' || loadMode === 'timed') return false
  return loadMode !== 'bodyweight' || input.manualOptionalLoad === true || input.optionalLoadEquipmentKey !== null
}
