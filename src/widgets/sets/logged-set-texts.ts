import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillTopSet } from '@/domain/drill-insights/drill-insights-types'
import { bodyweightLoadText, loadBesideBody } from '@/domain/sets/bodyweight-load-text'
import { durationSecondsOf, isLiftedOnBar, type LoggedSet } from '@/domain/sets/logged-set'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { loadToleranceKg, totalLoadKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { displayItemCount } from '@/domain/units/weight-display'
import { formatWeight, formatWeightExact } from '@/domain/units/weight-format'
import type { Wording } from '@/locales/message-types'

type WeighedDrill = Pick<
  DrillRecord,
  'unitId' | 'calisthenics' | 'loadModifier' | 'defaultEquipmentCount' | 'weightDisplayMode'
>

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
  return formatDurationSeconds(Math.round(seconds / (meters / 1000)))
}

/**
 * "BW +25 lbs" for a record, which knows only the whole load. What was added stands in its set, one of `sets`. Until that
 * has arrived it is "–", since the whole load would look like another record. Null where the body is no part of the load.
 */
export function recordBodyweightLoadText(
  { reps, weight }: DrillTopSet,
  sets: readonly LoggedSet[] | undefined,
  drill: WeighedDrill,
  preferredUnit: WeightUnit,
  wording: Wording,
): string | null {
  const set = sets?.find((each) => each.repetitions === reps && Math.abs(totalLoadKg(each) - weight) < loadToleranceKg)
  if (set) return bodyweightLoadText(set, drill, preferredUnit, wording)
  return relativeLoadKindOf(resolveLoadMode(drill)) === 'external_load' ? null : '–'
}

/** A set is written in the unit that it was logged in, and a pair of dumbbells as "2×20 kg". */
export function loggedSetTexts(
  set: LoggedSet,
  drill: WeighedDrill | null | undefined,
  preferredUnit: WeightUnit | null | undefined,
  wording: Wording,
): LoggedSetTexts {
  const { locale } = wording
  const besideBody = loadBesideBody(set, drill)
  // Nobody has typed the body's share, which is stored in kilograms.
  const typedLoad = besideBody ? besideBody.load : (set.assistanceLoad ?? set.addonLoad ?? set.load)
  const unit = typedLoad?.unit ?? preferredUnit ?? 'kg'
  const itemCount = displayItemCount(set, drill)
  const countPrefix = itemCount > 1 ? `${itemCount}×` : ''
  const totalKg = totalLoadKg(set)
  const repetitions = set.repetitions ?? 0
  const oneRepMaxKg = estimateOneRepMax(repetitions, totalKg)
  const seconds = durationSecondsOf(set)
  const meters = set.meter ?? 0
  return {
    weight:
      bodyweightLoadText(set, drill, preferredUnit, wording) ??
      countPrefix + formatWeight(totalKg / itemCount, unit, locale, isLiftedOnBar(set) ? { roundToQuarter: true } : {}),
    oneRepMax: countPrefix + formatWeightExact(oneRepMaxKg / itemCount, unit, locale),
    repetitions: repetitions > 0 ? String(repetitions) : null,
    duration: seconds > 0 ? formatDurationSeconds(seconds) : null,
    distance: `${formatNumber(meters, locale)} m`,
    pace: paceText(seconds, meters),
  }
}
