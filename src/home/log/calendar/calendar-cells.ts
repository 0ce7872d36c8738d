import { distinct } from '@/domain/basics/lists'
import type { UpcomingProgramSession } from '@/domain/plans/program-run-types'
import { sessionModeKind } from '@/domain/training-days/session-mode'
import type { SessionMode } from '@/domain/training-days/training-day'
import { programWorkoutName } from '@/planning/programs/program-workout-name'
import { shortDateLabel } from '@/services/i18n/date-labels'
import { translate } from '@/services/i18n/translate'
import { getTrainedProgram } from '@/training-log/programs/use-program-overview'
import { sessionModeBadgeKeys } from '../session-mode-looks'
import type { ActivityCalendarDay } from './activity-calendar-month'

export interface CalendarCell extends ActivityCalendarDay {
  modes: SessionMode[]
  markers: SessionMode[]
  isSuggested: boolean
  /** All that the cell shows, in words. */
  label: string
  opensSheet: boolean
}

export function suggestedWorkoutName(suggestion: UpcomingProgramSession): string {
  return programWorkoutName(suggestion, getTrainedProgram(suggestion.program.id), suggestion.session, translate)
}

/** A date with one workout and nothing else opens that workout at once. */
export function needsDateSheet({ sessions, suggestions }: ActivityCalendarDay): boolean {
  return sessions > 1 || suggestions.length > 0
}

function workoutWords({ future, sessions }: ActivityCalendarDay, modes: SessionMode[], isPartial: boolean): string[] {
  if (future && sessions === 0) return []
  if (sessions === 0 && isPartial) return [translate('session.activityCalendar.unknownDay')]
  return [
    translate('session.activityCalendar.sessions', { count: sessions }, sessions),
    ...modes.map((mode) => translate(sessionModeBadgeKeys[mode])),
  ]
}

export function toCalendarCell(day: ActivityCalendarDay, isPartial: boolean): CalendarCell {
  const workoutModes = day.workouts.map((workout) => sessionModeKind(workout.sessionMode))
  const modes = distinct(workoutModes)
  const suggested = day.suggestions.map((suggestion) =>
    translate('session.activityCalendar.programSuggestion', {
      program: suggestion.program.name,
      session: suggestedWorkoutName(suggestion),
    }),
  )
  return {
    ...day,
    modes,
    markers: modes.length > 1 ? modes : workoutModes.slice(0, 3),
    isSuggested: day.suggestions.length > 0,
    label: [shortDateLabel(day.date, true), ...workoutWords(day, modes, isPartial), ...suggested].join(' · '),
    opensSheet: needsDateSheet(day),
  }
}
