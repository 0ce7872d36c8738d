import { isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { compareText } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { parseInstantMs } from '@/domain/time/timestamps'

const daysInWeek = 7
const scheduledDaysPerWeek = [2, 3, 4, 5, 6]

export interface NextProgramDateInput {
  currentDate: string
  daysPerWeek: number
  linkedDays: readonly ProgramLinkedDay[]
  timeZone: string
}

/** A trained day that the schedule can count from. A missing day number is 0. */
interface Anchor {
  date: string
  dayNumber: number
}

/** The days from one program day to the next, spread as evenly over a week as whole days allow. */
export function programSessionSpacingDays(programDayNumber: number, daysPerWeek: number): number {
  const daysUntil = (dayNumber: number) => Math.round((dayNumber * daysInWeek) / daysPerWeek)
  return daysUntil(programDayNumber) - daysUntil(programDayNumber - 1)
}

/** When the next session is due, today at the earliest; null when the days don't tell. */
export function nextProgramSessionDate({
  currentDate,
  daysPerWeek,
  linkedDays,
  timeZone,
}: NextProgramDateInput): string | null {
  if (!isIsoDate(currentDate) || !scheduledDaysPerWeek.includes(daysPerWeek)) return null
  const open = openDayAnchors(linkedDays)
  const ended = latestEndedAnchor(linkedDays, timeZone)
  if (!open || !ended) return null

  const anchor = [...ended, ...open].sort(
    (first, second) => compareText(second.date, first.date) || second.dayNumber - first.dayNumber,
  )[0]
  if (!anchor) return currentDate
  if (anchor.date > currentDate || !isPositiveSafeInteger(anchor.dayNumber)) return null
  const dueDate = shiftIsoDate(anchor.date, programSessionSpacingDays(anchor.dayNumber, daysPerWeek))
  return dueDate < currentDate ? currentDate : dueDate
}

const dayNumberOf = (day: ProgramLinkedDay) => day.activeProgramSession.programDayNumber ?? 0

/** The open days that have work sets; null when one's sets or date are unknown. */
function openDayAnchors(linkedDays: readonly ProgramLinkedDay[]): Anchor[] | null {
  const anchors: Anchor[] = []
  for (const day of linkedDays.filter(({ endedAt }) => !endedAt)) {
    const workSets = day.completedWorkSetSourceExerciseInstanceIds
    if (workSets?.length === 0) continue
    if (!workSets || !isIsoDate(day.date)) return null
    anchors.push({ date: day.date, dayNumber: dayNumberOf(day) })
  }
  return anchors
}

/** The day that ended last, if any, dated where the user lives; null when an end cannot be read. */
function latestEndedAnchor(linkedDays: readonly ProgramLinkedDay[], timeZone: string): Anchor[] | null {
  const ends: { endedMs: number; dayNumber: number }[] = []
  for (const day of linkedDays) {
    if (!day.endedAt) continue
    const endedMs = parseInstantMs(day.endedAt)
    if (endedMs === null) return null
    ends.push({ endedMs, dayNumber: dayNumberOf(day) })
  }
  const latest = ends.sort((first, second) => second.endedMs - first.endedMs || second.dayNumber - first.dayNumber)[0]
  return latest ? [{ date: calendarDateInZone(latest.endedMs, timeZone), dayNumber: latest.dayNumber }] : []
}
