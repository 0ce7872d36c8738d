import { isPresent } from '@/domain/basics/lists'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import { findRirOption, type RirOption, warmupRir } from '@/domain/sets/rir-scale'
import { formatRange } from '@/domain/units/range-format'
import type { Translate } from '@/locales/message-types'
import { currentLocale } from '@/services/i18n/translate'

type RirLabelVariant = 'compact' | 'standard' | 'name' | 'choice' | 'descriptive' | 'remaining'

/** Only the two wordless variants can do without the translation function. */
export type RirLabelOptions =
  { variant: 'compact' | 'standard'; translate?: Translate } | { variant: RirLabelVariant; translate: Translate }

type MaybeRir = number | null | undefined

const compact: RirLabelOptions = { variant: 'compact' }

/** Puts an already formatted RIR text into a variant; only the warm-up row is open-ended. */
function renderRirLabelVariant(text: string, openEnded: boolean, { variant, translate }: RirLabelOptions): string {
  if (variant === 'standard') return `RIR ${text}`
  if (variant === 'compact' || !translate) return text
  if (openEnded && variant !== 'remaining') {
    const warmup = translate('drill.rirWarmupChoiceLabel')
    return variant === 'name' ? warmup : `${warmup} / RIR ${text}`
  }
  if (variant === 'name') return `RIR ${text}`
  if (variant === 'choice') return text
  return translate(text === '1' ? 'drill.rirRepRemaining' : 'drill.rirRepsRemaining', { count: text })
}

/** "2", "5–7" or "8+", in the chosen variant. */
export function formatRirLabel(rir: number, options: RirLabelOptions = compact): string {
  const row = findRirOption(rir)
  if (row?.openEnded) return renderRirLabelVariant(`${row.min}+`, true, options)
  const [min, max] = row && row.min !== row.max ? [row.min, row.max] : [rir, rir]
  const text = formatRange(min, max, currentLocale.value)
  return renderRirLabelVariant(text, false, options)
}

export function formatRirRangeLabel(min: number, max: number, options: RirLabelOptions = compact): string {
  const row = findRirOption(min)
  if (min === max || (row?.openEnded && max <= row.max)) return formatRirLabel(min, options)
  return renderRirLabelVariant(formatRange(min, max, currentLocale.value), false, options)
}

/** The whole number in the middle of a range, halves up; null for an incomplete or reversed range. */
export function rirMidpoint(min: MaybeRir, max: MaybeRir): number | null {
  return isFiniteNumber(min) && isFiniteNumber(max) && min <= max ? Math.round((min + max) / 2) : null
}

export function formatRirMidpointLabel(min: MaybeRir, max: MaybeRir, options: RirLabelOptions = compact): string {
  const midpoint = rirMidpoint(min, max)
  return midpoint === null ? '' : formatRirLabel(midpoint, options)
}

/** Explains how exactly a goal RIR is meant; empty without a goal. */
export function goalRirLabel(min: MaybeRir, max: MaybeRir, translate: Translate): string {
  if (!isPresent(min) || !isPresent(max) || rirMidpoint(min, max) === null) return ''
  if (min === max) return translate('drill.setLoggerGoalRirEstimate')
  return translate('drill.setLoggerGoalRirRange', { range: formatRirRangeLabel(min, max) })
}

/** As it stands in the middle of a sentence. */
export function rirEstimateRangeLabel(min: number, max: number, translate: Translate): string {
  if (max !== warmupRir || min >= max - 1) return formatRirRangeLabel(min, max, { variant: 'standard' })
  return translate('drill.rirConsistencyRangeToWarmupEstimate', { min, max: warmupRir - 1 })
}

/** One choice of a RIR picker. Widened, the choices 1 to 4 read as a range around their value. */
export function rirChoiceLabel(rir: number, translate: Translate, compactChoice: boolean, widen = false): string {
  const row = findRirOption(rir)
  if (widen && row && row.min === row.max && row.value > 0) {
    return formatRirRangeLabel(row.value - 1, row.value + 1, {
      variant: compactChoice ? 'compact' : 'remaining',
      translate,
    })
  }
  return formatRirLabel(rir, { variant: compactChoice ? 'choice' : 'descriptive', translate })
}

/** The sentence about the reserve for a RIR label such as "2" or "1–3". */
export function goalReserveLabel(rirText: string | null | undefined, translate: Translate): string {
  if (!rirText) return ''
  return translate(rirText === '1' ? 'drill.setLoggerGoalReserveOne' : 'drill.setLoggerGoalReserve', { rir: rirText })
}

export function remainingRirLabel(rir: number, translate: Translate): string {
  return formatRirLabel(rir, { variant: 'remaining', translate })
}

const colorClassByRirRow: Readonly<Record<RirOption['id'], string>> = {
  'rir-0': 'text-rir-0',
  'rir-1': 'text-rir-1',
  'rir-2': 'text-rir-2',
  'rir-3': 'text-rir-3',
  'rir-4': 'text-rir-4',
  'high-margin': 'text-rir-high',
  warmup: 'text-rir-warmup',
}

/** The text colour of a RIR value. */
export function rirColorClass(rir: MaybeRir): string {
  const row = findRirOption(rir)
  return row ? colorClassByRirRow[row.id] : 'text-brand'
}
