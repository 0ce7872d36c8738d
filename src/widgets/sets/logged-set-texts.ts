import { twoDigits } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { roundToHundredths, totalLoadKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { displayItemCount } from '@/domain/units/weight-display'
import { formatWeight, formatWeightExact } from '@/domain/units/weight-format'

type WeighedDrill = Pick<DrillRecord, 'calisthenics' | 'defaultEquipmentCount' | 'weightDisplayMode'>

/** The figures of a logged set as its row writes them; null where the set has none. */
export interface LoggedSetTexts {
  weight: string
  oneRepMax: string
  repetitions: string | null
  duration: string | null
  distance: string
  /** Minutes and seconds for a kilometre. */
  pace: string | null
}

function paceText(seconds: number, meters: number): string | null {
  if (seconds <= 0 || meters <= 0) return null
  const perKilometre = Math.round(seconds / (meters / 1000))
  return `${Math.floor(perKilometre / 60)}:${twoDigits(perKilometre % 60)}`
}

/** A set is written in the unit that it was logged in, and a pair of dumbbells as "2×20 kg". */
export function loggedSetTexts(
  set: LoggedSet,
  drill: WeighedDrill | null | undefined,
  preferredUnit: WeightUnit | null | undefined,
  locale: string,
): LoggedSetTexts {
  const unit = (set.assistanceLoad ?? set.addonLoad ?? set.load)?.unit ?? preferredUnit ?? 'kg'
  const itemCount = displayItemCount(set, drill)
  const countPrefix = itemCount > 1 ? `${itemCount}×` : ''
  const totalKg = totalLoadKg(set)
  const repetitions = set.repetitions ?? 0
  const oneRepMaxKg = roundToHundredths(estimateOneRepMax(repetitions, totalKg)) ?? 0
  const seconds = durationSecondsOf(set)
  const meters = set.meter ?? 0
  return {
    weight: countPrefix + formatWeight(totalKg / itemCount, unit, locale),
    oneRepMax: countPrefix + formatWeightExact(oneRepMaxKg / itemCount, unit, locale),
    repetitions: repetitions > 0 ? String(repetitions) : null,
    duration: seconds > 0 ? formatDurationSeconds(seconds) : null,
    distance: `${formatNumber(meters, locale)} m`,
    pace: paceText(seconds, meters),
  }
}
