import { groupBy } from '../basics/lists'
import { compareDays, isDayBefore, type SessionPosition } from '../prescription/evidence-days'
import type { LoggedSet } from '../sets/logged-set'
import { groupRounds } from './activity-groups'
import { compareRoundsByTime, isQualifyingActivityRound } from './activity-rounds'
import type { ActivityGroup, ActivityUnitId } from './activity-types'

/** The activity of one workout. */
export function buildDayActivityGroups(sets: readonly LoggedSet[]): ActivityGroup[] {
  return groupRounds(sets, []).map(({ drillId, unitId, rounds }) => ({ drillId, unitId, rounds }))
}

/** The drill's rounds in the last workout before `currentDay` that had any. */
export function findPreviousActivitySession({
  drillId,
  unitId,
  currentDay,
  exercises,
  resolveDay,
}: {
  drillId: number
  unitId: ActivityUnitId
  currentDay: SessionPosition
  exercises: readonly LoggedSet[]
  resolveDay: (dayId: string) => Omit<SessionPosition, 'dayId'> | null | undefined
}): ActivityGroup | null {
  const candidates = exercises.filter(
    (set) => set.drillId === drillId && set.unitId === unitId && isQualifyingActivityRound(set, unitId),
  )
  let latest: { position: SessionPosition; rounds: LoggedSet[] } | null = null
  for (const [dayId, rounds] of groupBy(candidates, (set) => set.dayId)) {
    if (!dayId || dayId === currentDay.dayId) continue
    const day = resolveDay(dayId)
    const date = day?.date || rounds[0]?.date
    if (!date) continue
    const position = { dayId, date, startedAt: day?.startedAt, registered: day?.registered ?? rounds[0]?.registered }
    if (isDayBefore(position, currentDay) && (!latest || compareDays(position, latest.position) > 0)) {
      latest = { position, rounds }
    }
  }
  return latest && { drillId, unitId, rounds: latest.rounds.sort(compareRoundsByTime) }
}
