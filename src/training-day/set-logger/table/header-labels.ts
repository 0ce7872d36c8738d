import { repetitionsHeading } from '@/domain/naming/repetitions-heading'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { currentWording, translate } from '@/services/i18n/translate'
import type { SetTableColumn } from './column-layout'

export interface SetTableLabels {
  setLabel?: string
  /** Over the first value of a set, and `repsLabel` over the second, whatever they are. */
  weightLabel: string
  repsLabel: string
  timeLabel: string
  rirTargetLabel: string
  performedLabel?: string
  paceLabel: string
}

function secondValueLabel(trackingMode: TrackingMode): string {
  if (trackingMode === 'time_distance' || trackingMode === 'time_only') return translate('drill.setTableTime')
  return trackingMode === 'weight_distance_time' ? translate('drill.meters') : repetitionsHeading(currentWording())
}

export function setTableLabels(
  trackingMode: TrackingMode,
  loadColumnLabel: string,
  supportsLoadField: boolean,
): SetTableLabels {
  return {
    setLabel: translate('drill.setTableSet'),
    weightLabel: loadColumnLabel,
    repsLabel: secondValueLabel(trackingMode),
    timeLabel: translate('drill.setTableTime'),
    rirTargetLabel: translate('drill.setTableRirTarget'),
    performedLabel: supportsLoadField ? translate('drill.setTablePerformed') : '',
    paceLabel: trackingMode === 'time_distance' ? translate('drill.setTablePace') : '',
  }
}

export function columnLabelOf(column: SetTableColumn, trackingMode: TrackingMode, labels: SetTableLabels): string {
  const hasPace = trackingMode === 'time_distance'
  const labelByColumn = {
    set: labels.setLabel,
    prefix: '',
    load: labels.weightLabel,
    repetitions: labels.repsLabel,
    distance: hasPace ? labels.weightLabel : labels.repsLabel,
    time: trackingMode === 'reps_time' ? labels.timeLabel : labels.repsLabel,
    oneRepMax: '1RM',
    rir: labels.rirTargetLabel,
    performed: hasPace ? labels.paceLabel : labels.performedLabel,
  }
  return labelByColumn[column] ?? ''
}
