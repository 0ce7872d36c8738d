import { repsOnly, repsTime, timeDistance, weightDistanceTime, weightReps } from '@/domain/units/unit-ids'

export type SetRowTextSize = 'compact' | 'default' | 'large'

export interface SetRowSizeClasses {
  value: string
  rir: string
  badge: string
}

const sizeClasses: Readonly<Record<SetRowTextSize, SetRowSizeClasses>> = {
  large: { value: 'text-[.9375rem]', rir: 'text-[.9375rem]', badge: 'h-9 min-w-9 text-[.9375rem]' },
  compact: { value: 'text-[.8125rem]/[1.23]', rir: 'text-[.8125rem]/[1.23]', badge: 'h-6 min-w-6 text-[.6875rem]' },
  default: { value: 'text-[.8125rem]', rir: 'text-[.8125rem]', badge: 'h-7 min-w-7 text-[.75rem]' },
}

export function setRowSizeClasses(textSize?: string | null): SetRowSizeClasses {
  return sizeClasses[textSize === 'large' || textSize === 'compact' ? textSize : 'default']
}

export interface SetColumns {
  unitId: number
  /** Room for a superset position or a control beside the set badge. */
  wideMarker?: boolean
  showOneRepMax?: boolean
  setActions?: boolean
  showMuscleScore?: boolean
  /** For repetitions and time: the rows begin with a weight. */
  weighted?: boolean
}

const share = (fraction: number) => `minmax(0,${fraction}fr)`

function valueColumns({ unitId, showOneRepMax, setActions, showMuscleScore, weighted }: SetColumns) {
  if (unitId === weightReps) {
    const oneRepMax = showOneRepMax && share(2.6)
    return [share(2.4), share(1.1), oneRepMax, share(1), setActions && '3rem', showMuscleScore && share(0.9)]
  }
  if (unitId === weightDistanceTime) return [share(1), share(1)]
  const count = { [timeDistance]: 3, [repsOnly]: 2, [repsTime]: weighted ? 3 : 2 }[unitId] ?? 1
  return [`repeat(${count},${share(1)})`]
}

/** The width of the first column, in which logged and planned rows line up their badges. */
export function setMarkerWidth(wideMarker?: boolean): string {
  return wideMarker ? '3.5rem' : '2.25rem'
}

/** The grid columns of a set table's header and rows. */
export function setColumnTemplate(columns: SetColumns): string {
  const marker = `var(--set-marker-width,${setMarkerWidth(columns.wideMarker)})`
  return [marker, ...valueColumns(columns)].filter(Boolean).join(' ')
}

export const setRowHeightClasses: Readonly<Record<SetRowTextSize, string>> = {
  compact: 'min-h-9.5',
  default: 'min-h-11',
  large: 'min-h-13',
}
