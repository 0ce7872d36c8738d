/*
 * Builds the line for a record from the texts of its set. Weight and repetitions are joined into
 * one lift, then distance and duration follow, and parts that are empty drop out with their
 * separators.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { currentWording } from '@/services/i18n/translate'
import { loggedSetTexts } from '@/widgets/sets/logged-set-texts'

/** "2×22 kg × 8 reps" */
export function recordSetText(set: LoggedSet, drill: DrillRecord | null): string {
  const { weight, repetitions, distance, duration } = loggedSetTexts(set, drill, null, currentWording())
  // Other tracking modes may still carry a load, which must not show.
  const hasWeight = ['weight_reps', 'weight_distance_time'].includes(trackingModeForUnit(set))
  const lift = [hasWeight && weight, repetitions && repetitionsText(repetitions, currentWording())]
  // Zero metres count as no distance.
  return [lift.filter(Boolean).join(' × '), set.meter && set.meter > 0 ? distance : null, duration]
    .filter(Boolean)
    .join(' · ')
}
