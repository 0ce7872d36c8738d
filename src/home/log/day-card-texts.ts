import { computed } from 'vue'
import { formatVolumeKg } from '@/domain/activity/activity-formats'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { countText } from '@/domain/naming/counted-words'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatWholeNumber, toIntlLocale } from '@/domain/units/number-format'
import { parseProgramDayNumber } from '@/planning/programs/program-day'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import type { IconKind } from '@/ui/icons/icon-kinds'
import { activityRowKinds } from '@/widgets/activity/model/activity-row-kinds'
import { formatShortDuration } from '../short-duration'
import type { DayCardMetricSummary } from './day-card-metrics'

export interface DayCardTile {
  key: string
  icon: IconKind
  label: string
  text: string
  /** Spans both columns, where there are two. */
  isWide: boolean
}

type TimeUnit = 'hour' | 'minute' | 'second'

function createFormatters(locale: string) {
  const inUnit = (unit: TimeUnit) => new Intl.NumberFormat(locale, { style: 'unit', unit, unitDisplay: 'short' })
  return {
    hour: inUnit('hour'),
    minute: inUnit('minute'),
    second: inUnit('second'),
  }
}

const formatters = computed(() => createFormatters(toIntlLocale(currentLocale.value)))

export function formatDayDuration(minutes: number | null | undefined, setCount: number): string {
  if (setCount <= 0) return translate('day.notStarted')
  if (!isPositiveNumber(minutes)) return translate('day.durationInProgress')
  return formatShortDuration(Math.round(minutes))
}

/** The two largest units in the language's short words: "1 hr 5 min". */
export function formatDayActivityDuration(duration: number): string {
  const seconds = Math.round(duration)
  const minutes = Math.floor(seconds / 60)
  const word = (unit: TimeUnit, amount: number) => formatters.value[unit].format(amount)
  const rest = (unit: TimeUnit, amount: number) => (amount > 0 ? ` ${word(unit, amount)}` : '')
  if (minutes >= 60) return word('hour', Math.floor(minutes / 60)) + rest('minute', minutes % 60)
  return minutes > 0 ? word('minute', minutes) + rest('second', seconds % 60) : word('second', seconds)
}

function setsTile({ strengthExerciseCount, setCount, liftedKg }: DayCardMetricSummary): DayCardTile {
  const tile = { key: 'sets', isWide: true }
  if (strengthExerciseCount <= 0)
    return {
      ...tile,
      icon: 'repeat',
      label: translate('day.sets'),
      text: formatWholeNumber(setCount, currentLocale.value),
    }
  const wording = currentWording()
  const parts = [countText('exercise', strengthExerciseCount, wording), countText('set', setCount, wording)]
  if (isPositiveNumber(liftedKg)) parts.push(formatVolumeKg(liftedKg, wording))
  return { ...tile, icon: 'free-workout', label: translate('day.strengthExercises'), text: parts.join(' · ') }
}

export function dayCardTiles(summary: DayCardMetricSummary): DayCardTile[] {
  const { activities, setCount } = summary
  const durations = activities.map(({ category, seconds }, index) => ({
    key: category,
    icon: activityRowKinds[category].icon,
    label: translate(activityRowKinds[category].labelKey),
    text: formatDayActivityDuration(seconds),
    isWide: activities.length % 2 === 1 && index === activities.length - 1,
  }))
  return setCount > 0 ? [setsTile(summary), ...durations] : durations
}

function programDayLabel({ activeProgramSession: session }: TrainingDay): string {
  if (!session) return ''
  const number = isPositiveNumber(session.programDayNumber)
    ? Math.round(session.programDayNumber)
    : parseProgramDayNumber(session.label)
  return number === null ? translate('session.programDayFallback') : translate('session.programDayLabel', { number })
}

/** The program or saved workout that a day followed; empty for a free one. */
export function dayPlanLabel(day: TrainingDay, programName = ''): string {
  if (day.sessionMode === 'template')
    return day.activeTemplateSession?.label?.trim() || translate('day.summary.badgeTemplate')
  if (day.sessionMode !== 'program') return ''
  return [programName.trim(), programDayLabel(day)].filter(Boolean).join(' · ') || translate('day.summary.badgeProgram')
}
