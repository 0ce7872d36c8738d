import type { ActiveProgramSession, ActiveTemplateSession } from '../../plans/planned-exercise-types'
import { type DayLifecycle, extractDayLifecycle } from './day-lifecycle'

interface ActiveSessions {
  activeProgramSession?: ActiveProgramSession | null
  activeTemplateSession?: ActiveTemplateSession | null
}

/** What the backend says about a day's timing and sessions in its reply to a change. */
export interface DayStatePatch extends Partial<Omit<DayLifecycle, 'registered' | 'startTimeSource'>>, ActiveSessions {
  dayId: string
  startTimeSource?: 'manual' | null
}

/** The fields to spread over the day. A field that the patch holds replaces the stored one, also with null. */
export function applyDayStatePatch(
  day: DayLifecycle & { dayId: string },
  patch: DayStatePatch,
): DayLifecycle & ActiveSessions {
  if (String(patch.dayId) !== day.dayId) throw new Error(`Day state patch ${patch.dayId} does not match ${day.dayId}`)
  const stored = extractDayLifecycle(day)
  const given = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined))
  const result: DayLifecycle & ActiveSessions = extractDayLifecycle({
    ...stored,
    ...given,
    registered: stored.registered,
  })
  // Left out, the day's old source would survive the spread.
  if (stored.startTimeSource && !result.startTimeSource) result.startTimeSource = undefined
  if ('activeProgramSession' in given) result.activeProgramSession = patch.activeProgramSession || null
  if ('activeTemplateSession' in given) result.activeTemplateSession = patch.activeTemplateSession || null
  return result
}
