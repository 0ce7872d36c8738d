import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { metersWord, repetitionsText } from '@/domain/naming/counted-words'
import { durationSecondsOf, isLiftedOnBar, type LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { formatBodyweightRelativeLoad } from '@/domain/units/bodyweight-load-labels'
import { formatNumber, formatQuarterNumber } from '@/domain/units/number-format'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { repsTime, timeDistance, timeOnly } from '@/domain/units/unit-ids'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'
import { latestLoggedSet } from '../rows/last-logged-load'

export interface CompletedSetWording {
  trackingMode: TrackingMode
  /** Which of the set's loads is shown, if any. */
  loadKind: 'load' | 'addonLoad' | 'assistanceLoad' | null
  /** The items that the set's load is shown as. */
  itemCount: number
  locale: string
}

const modesShowingDistance: readonly TrackingMode[] = ['time_distance', 'weight_distance_time']
const modesShowingTime: readonly TrackingMode[] = [...modesShowingDistance, 'time_only', 'reps_time']
const timedRoundUnitIds: readonly number[] = [timeDistance, timeOnly, repsTime]

const relativeKinds = { load: 'external_load', addonLoad: 'bodyweight_addon', assistanceLoad: 'assistance' } as const

function loadPartOf(set: LoggedSet, { loadKind, itemCount, locale }: CompletedSetWording): string | null {
  const load = loadKind && set[loadKind]
  // Of a push of the empty sled, only its distance and time say something.
  if (!load || (loadKind === 'load' && load.value === 0)) return null
  const format = isLiftedOnBar(set) ? formatQuarterNumber : formatNumber
  const weight = format(loadKind === 'assistanceLoad' ? load.value : load.value / itemCount, locale)
  const text = `${itemCount > 1 ? `${itemCount}× ` : ''}${weight} ${weightUnitLabel(load.unit)}`
  return formatBodyweightRelativeLoad(translate, relativeKinds[loadKind], text, load.value)
}

function timePartOf(set: LoggedSet): string | null {
  const seconds = Math.floor(durationSecondsOf(set))
  return seconds > 0 ? formatDurationSeconds(seconds) : null
}

/** "2× 20 kg × 8 reps", "01:35 · 400 meters". */
export function completedSetLabel(set: LoggedSet, wording: CompletedSetWording): string {
  const { trackingMode, locale } = wording
  const showsTime = modesShowingTime.includes(trackingMode)
  const showsRepetitions = !showsTime || trackingMode === 'reps_time'
  const showsDistance = modesShowingDistance.includes(trackingMode)
  const parts = [
    loadPartOf(set, wording),
    showsRepetitions && isPositiveNumber(set.repetitions) && repetitionsText(set.repetitions, { locale, translate }),
    showsTime && timePartOf(set),
    showsDistance &&
      isPositiveNumber(set.meter) &&
      `${formatNumber(set.meter, locale)} ${metersWord(set.meter, locale)}`,
  ]
  return parts.filter(Boolean).join(showsTime ? ' · ' : ' × ') || String(set.setNumber)
}

export function latestRoundDurationSeconds(sets: readonly LoggedSet[]): number | null {
  const latest = latestLoggedSet(
    sets,
    (set) => timedRoundUnitIds.includes(set.unitId) && !isFailedSet(set) && durationSecondsOf(set) > 0,
  )
  return latest && durationSecondsOf(latest)
}
