import { compareText } from '@/domain/basics/lists'
import { countText } from '@/domain/naming/counted-words'
import { equipmentSnapshotLabel } from '@/domain/naming/training-location-labels'
import { toEpochMs } from '@/domain/time/timestamps'
import { activeWorkoutPolicy } from '@/domain/training-days/active-workout-policy'
import { daySetCount } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { Translate } from '@/locales/message-types'
import { isWorkoutBegun } from '@/training-log/store/typed-sets'

function compareResumableDays(first: TrainingDay, second: TrainingDay): number {
  return (
    compareText(second.date, first.date) ||
    (toEpochMs(second.lastActivityAt) ?? 0) - (toEpochMs(first.lastActivityAt) ?? 0) ||
    second.dayId.localeCompare(first.dayId, 'en', { numeric: true })
  )
}

/** The newest open workout that is worth going back to. */
export function resumableWorkoutDay(days: readonly TrainingDay[]): TrainingDay | null {
  const resumable = days.filter(
    (day) => !day.closedAt && activeWorkoutPolicy(day, daySetCount(day) > 0).home === 'resume',
  )
  return resumable.sort(compareResumableDays)[0] ?? null
}

function titleKeyOf(day: TrainingDay) {
  if (day.entryMode === 'historical') return 'day.registrationInProgress'
  return isWorkoutBegun(day) ? 'day.workoutInProgress' : 'session.activeWorkoutContinue'
}

export function resumeCardTexts(day: TrainingDay, locale: string, translate: Translate) {
  const setCount = daySetCount(day)
  const facts = [
    day.equipmentProfileSnapshot && equipmentSnapshotLabel(day.equipmentProfileSnapshot, translate),
    setCount > 0 && countText('set', setCount, { locale, translate }),
  ].filter(Boolean)
  const noteLines = setCount > 0 ? [] : (day.note ?? '').split(/[\r\n]/)
  return {
    title: translate(titleKeyOf(day)),
    subtitle: facts.join(' · '),
    note: noteLines
      .map((line) => line.trim())
      .filter(Boolean)
      .join(' '),
  }
}
