import type { DrillTopSet } from '@/domain/drill-insights/drill-insights-types'
import { bodyweightLoadText } from '@/domain/sets/bodyweight-load-text'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { loggedWeightTexts, type WeighedDrill } from '@/domain/sets/logged-weight-texts'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { loadToleranceKg, totalLoadKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import type { Wording } from '@/locales/message-types'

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

export function loggedSetTexts(
  set: LoggedSet,
  drill: WeighedDrill | null | undefined,
  preferredUnit: WeightUnit | null | undefined,
  wording: Wording,
): LoggedSetTexts {
  const repetitions = set.repetitions ?? 0
  const seconds = durationSecondsOf(set)
  const meters = set.meter ?? 0
  return {
    ...loggedWeightTexts(set, drill, preferredUnit, wording),
    repetitions: repetitions > 0 ? String(repetitions) : null,
    duration: seconds > 0 ? formatDurationSeconds(seconds) : null,
    distance: `${formatNumber(meters, wording.locale)} m`,
    pace: paceText(seconds, meters),
  }
}
