import { formatRange, rangeText } from '@/domain/units/range-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import { formatRirMidpointLabel, remainingRirLabel } from '@/widgets/sets/rir-labels'
import { isWarmupRow } from '../rows/logger-rows'
import type { LoggerOpenRow, RepProjection } from '../rows/row-types'
import { rowTargetRirRange } from '../rows/step-guidance'

export function repetitionsPlaceholderOf({ min, max }: RepProjection): string {
  return min === null || max === null ? '' : formatRange(min, max, currentLocale.value)
}

/** "40–50 kg" from the bounds as they are written, either of which may be empty. */
export function weightRangePlaceholder(minimum: string, maximum: string, unitLabel: string): string {
  const range = rangeText(minimum, maximum)
  return range ? `${range} ${unitLabel}` : '–'
}

export function rirTargetText(row: LoggerOpenRow): string | null {
  const range = rowTargetRirRange(row)
  return range && formatRirMidpointLabel(range.min, range.max)
}

export function intensityLabel(row: LoggerOpenRow, isActiveRow: boolean): string | null {
  if (isWarmupRow(row)) return translate('timer.warmupLabel')
  const chosenRir = row.draft?.values.rir ?? null
  if (isActiveRow && chosenRir !== null) return remainingRirLabel(chosenRir, translate)
  const count = rirTargetText(row)
  return count ? translate(count === '1' ? 'drill.rirRepRemaining' : 'drill.rirRepsRemaining', { count }) : null
}
