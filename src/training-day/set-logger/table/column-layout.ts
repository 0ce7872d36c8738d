import type { TrackingMode } from '@/domain/units/tracking-types'

export type SetTableColumn =
  'set' | 'prefix' | 'load' | 'repetitions' | 'distance' | 'time' | 'oneRepMax' | 'rir' | 'performed'

/** The same for the header and every row of one table. */
export interface SetTableLayout {
  trackingMode: TrackingMode
  supportsRir?: boolean
  showLoadColumn?: boolean
  showLoadPrefixColumn?: boolean
  showOneRepMaxColumn?: boolean
}

const when = (condition: boolean | undefined, ...columns: SetTableColumn[]) => (condition ? columns : [])

function valueColumnsOf(layout: SetTableLayout): SetTableColumn[] {
  const { supportsRir, showLoadColumn = true } = layout
  const prefix = when(layout.showLoadPrefixColumn, 'prefix')
  const rir = when(supportsRir, 'rir')
  switch (layout.trackingMode) {
    case 'weight_reps':
      if (!showLoadColumn) return ['repetitions', ...rir]
      return [...prefix, 'load', 'repetitions', ...when(supportsRir && layout.showOneRepMaxColumn, 'oneRepMax'), ...rir]
    case 'reps_only':
      return ['repetitions', ...rir]
    case 'reps_time':
      return [...when(showLoadColumn, 'load'), 'repetitions', 'time']
    case 'time_only':
      return ['time']
    case 'time_distance':
      return ['distance', 'time']
    case 'weight_distance_time':
      return [...prefix, 'load', 'distance', ...rir]
  }
}

export function setTableColumns(layout: SetTableLayout): SetTableColumn[] {
  return ['set', ...valueColumnsOf(layout), 'performed']
}

const share = (weight: number) => `minmax(0, ${weight}fr)`

/** The columns at both ends are fixed, so that they line up also in a row that has other cells between them. */
export function setTableTemplate(columns: readonly SetTableColumn[]): string {
  const isCrowded = columns.includes('oneRepMax')
  const widths: Record<SetTableColumn, string> = {
    set: isCrowded ? '2rem' : '2.25rem',
    prefix: isCrowded ? '1.2rem' : '1.35rem',
    load: share(1.55),
    repetitions: share(1),
    distance: share(1.3),
    time: share(2),
    oneRepMax: share(1.7),
    rir: '2rem',
    performed: '4.25rem',
  }
  return columns.map((column) => widths[column]).join(' ')
}
