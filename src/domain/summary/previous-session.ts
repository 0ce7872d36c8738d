import { groupBy } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { resolveSetHss } from '../muscles/hard-set-score'
import { compareDays, isDayBefore } from '../prescription/evidence-days'
import type { LoggedSet } from '../sets/logged-set'
import { isWarmupSet } from '../sets/rir-scale'
import { totalHss } from './drill-totals'

interface SessionTiming {
  date: string
  startedAt?: string | null
  registered?: string | null
}

export interface PreviousSessionQuery {
  currentDay: SessionTiming & { dayId: string }
  /** Logged sets on any days; those of the current day and of later ones are passed over. */
  exercises: readonly LoggedSet[]
  resolveDay: (dayId: string) => SessionTiming | null | undefined
}

export interface SessionSetCounts {
  setCount: number
  repCount: number
}

const placeInLog = (dayId: string, { date, startedAt = null, registered = null }: SessionTiming) => ({
  dayId,
  date,
  startedAt,
  registered,
})

/** The sets of the latest day before the current one that has a set which `counts`. */
function previousSessionSets(
  { currentDay, exercises, resolveDay }: PreviousSessionQuery,
  counts: (set: LoggedSet) => boolean,
): LoggedSet[] | null {
  const current = placeInLog(currentDay.dayId, currentDay)
  let latest: { place: typeof current; sets: LoggedSet[] } | null = null
  for (const [dayId, sets] of groupBy(exercises, (set) => set.dayId)) {
    if (!dayId || dayId === current.dayId || !sets.some(counts)) continue
    const place = placeInLog(dayId, resolveDay(dayId) ?? { date: sets.find((set) => set.date)?.date ?? '' })
    if (!place.date || !isDayBefore(place, current)) continue
    if (!latest || compareDays(place, latest.place) > 0) latest = { place, sets }
  }
  return latest?.sets ?? null
}

/** The HSS of the latest earlier day that has any. `exercises` are the sets of one drill. */
export function previousSessionHss(query: PreviousSessionQuery): number | null {
  const sets = previousSessionSets(query, (set) => resolveSetHss(set) > 0)
  return sets && totalHss(sets)
}

/** All sets of a drill on the latest earlier day on which it had a work set. */
export function previousWorkSession(query: PreviousSessionQuery & { drillId: number }): LoggedSet[] | null {
  const exercises = query.exercises.filter((set) => set.drillId === query.drillId)
  return previousSessionSets({ ...query, exercises }, (set) => !isWarmupSet(set))
}

/** The work sets among the given sets, and their repetitions. */
export function workSetCountsOf(sets: readonly LoggedSet[]): SessionSetCounts {
  const workSets = sets.filter((set) => !isWarmupSet(set))
  return {
    setCount: workSets.length,
    repCount: sumOf(workSets, (set) => Math.max(0, Math.round(set.repetitions || 0))),
  }
}
