import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoadMode } from '@/domain/units/load-modes'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { translate } from '@/services/i18n/translate'

/** What a drill's sets are made of. */
export function trackedFieldsOf(trackingMode: TrackingMode, loadMode: LoadMode) {
  const is = (...modes: TrackingMode[]) => modes.includes(trackingMode)
  return {
    load: is('weight_reps', 'weight_distance_time') || (is('reps_time') && loadMode === 'weight'),
    repetitions: is('weight_reps', 'reps_only', 'reps_time'),
    rir: is('weight_reps', 'reps_only'),
    distance: is('time_distance', 'weight_distance_time'),
    time: is('time_distance', 'weight_distance_time', 'time_only', 'reps_time'),
  }
}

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
