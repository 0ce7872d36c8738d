import { formatVolumeKg } from '@/domain/activity/activity-formats'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { countText } from '@/domain/naming/counted-words'
import { formatDuration } from '@/domain/time/duration-format'
import { formatWholeNumber } from '@/domain/units/number-format'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import type { IconKind } from '@/ui/icons/icon-kinds'
import { activityRowKinds } from '@/widgets/activity/model/activity-row-kinds'
import type { DayCardMetricSummary } from './day-card-metrics'

export interface DayCardTile {
  key: string
  icon: IconKind
  label: string
  text: string
  /** Spans both columns, where there are two. */
  isWide: boolean
}

export function formatDayDuration(minutes: number | null | undefined, setCount: number): string {
  if (setCount <= 0) return translate('day.notStarted')
  if (!isPositiveNumber(minutes)) return translate('day.durationInProgress')
  return formatDuration(Math.round(minutes) * 60, currentLocale.value)
}

function setsTile({ strength, setCount, liftedKg }: DayCardMetricSummary): DayCardTile {
  const tile = { key: 'sets', isWide: true }
  if (!strength)
    return {
      ...tile,
      icon: 'repeat',
      label: translate('day.sets'),
      text: formatWholeNumber(setCount, currentLocale.value),
    }
  const wording = currentWording()
  const parts = [countText('exercise', strength.exerciseCount, wording), countText('set', strength.setCount, wording)]
  if (isPositiveNumber(liftedKg)) parts.push(formatVolumeKg(liftedKg, wording))
  return { ...tile, icon: 'free-workout', label: translate('day.strengthExercises'), text: parts.join(' · ') }
}

export function dayCardTiles(summary: DayCardMetricSummary): DayCardTile[] {
  const { activities, setCount } = summary
  const durations = activities.map(({ category, seconds }, index) => ({
    key: category,
    icon: activityRowKinds[category].icon,
    label: translate(activityRowKinds[category].labelKey),
    text: formatDuration(seconds, currentLocale.value),
    isWide: activities.length % 2 === 1 && index === activities.length - 1,
  }))
  return setCount > 0 ? [setsTile(summary), ...durations] : durations
}
