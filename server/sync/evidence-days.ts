import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { recentWindowDays } from '@/planning/suggestion/evidence/recent-days'
import type { ReplicaDay } from '@/planning/suggestion/evidence/replica-day'
import { keptPerUser } from '../calls/kept-per-user'
import type { UserScope } from '../calls/user-scope'
import { timingOfPosition } from '../training/store/day-position'
import type { DayState } from '../training/store/day-store'

interface DayRow {
  dayId: string
  state: DayState
  revision: number
  position: string
  startedAt: string | null
  muscles: string
  sets: string
}

const kept = keptPerUser<{ revision: number; referenceDate: string; days: Map<string, ReplicaDay> }>()

/** One row a day rather than one a set, and muscle scores only where the snapshot lists them: this is the whole log. */
function readChangedDays({ db, userId }: UserScope, sinceRevision: number, recentFrom: string): DayRow[] {
  return db.all(
    `select id as dayId, state, revision, position, started_at as startedAt,
       iif(position >= ?3, muscles, '{}') as muscles,
       (select '[' || coalesce(group_concat(record), '') || ']' from sets where user_id = ?1 and day_id = days.id) as sets
     from days where user_id = ?1 and revision > ?2`,
    userId,
    sinceRevision,
    recentFrom,
  )
}

function toReplicaDay({ dayId, revision, position, startedAt, muscles, sets }: DayRow): ReplicaDay {
  const timing = { ...timingOfPosition(position), startedAt }
  return {
    dayId,
    revision,
    ...timing,
    detailLoaded: true,
    muscleScoresV2: JSON.parse(muscles),
    exercises: JSON.parse(sets),
  }
}

/** Every day of the diary. An unchanged day is the same record as last time, by which its evidence is remembered. */
export function readEvidenceDays(scope: UserScope, revision: number, referenceDate: string): ReplicaDay[] {
  const known = kept.get(scope)
  const base = known && known.referenceDate <= referenceDate ? known : undefined
  const days = base?.days ?? new Map<string, ReplicaDay>()
  for (const row of readChangedDays(scope, base?.revision ?? 0, shiftIsoDate(referenceDate, -recentWindowDays))) {
    if (row.state === 'kept') days.set(row.dayId, toReplicaDay(row))
    else days.delete(row.dayId)
  }
  kept.set(scope, { revision, referenceDate, days })
  return [...days.values()]
}
