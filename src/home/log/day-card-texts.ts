import { formatVolumeKg } from '@/domain/activity/activity-formats'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { countText } from '@/domain/naming/counted-words'
import { formatDuration } from '@/domain/time/duration-format'
import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isOpenLiveDay, workoutDurationText } from '@/domain/training-days/workout-duration-text'
import { formatWholeNumber } from '@/domain/units/number-format'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { isWorkoutBegun } from '@/training-log/store/typed-sets'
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

/** "Not started", "In progress" or "50 min"; null for a workout that was written down afterwards. */
export function dayDurationText(day: TrainingDay): string | null {
  if (isLiveDraft(day) && !isWorkoutBegun(day)) return translate('day.notStarted')
  if (isOpenLiveDay(day)) return translate('day.durationInProgress')
  return workoutDurationText(day, currentLocale.value)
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
