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

/** Whether a load is asked for. */
export function requiresLoadEntry({
  supportsLoad,
  loadMode,
  hasOptionalLoad,
}: {
  /** The tracking type has a load. */
  supportsLoad: boolean
  loadMode: LoadMode
  /** The lifter adds load to a bodyweight drill. */
  hasOptionalLoad: boolean
}): boolean {
  if (!supportsLoad || loadMode === 'repetitions' || loadMode === 'timed') return false
  return loadMode !== 'bodyweight' || hasOptionalLoad
}
