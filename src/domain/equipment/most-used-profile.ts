/*
 * Finds the location where a lifter trains most, by walking back through started workouts and
 * counting the profiles met.
 */
import { groupBy } from '../basics/lists'
import { toEpochMs } from '../time/timestamps'
import type { TrainingDay } from '../training-days/training-day'
import type { EquipmentProfile } from './equipment-profile'

/** The location of most of the latest started workouts; of two that are used equally, the one used last. */
export function mostUsedEquipmentProfile(
  profiles: readonly EquipmentProfile[],
  days: readonly Pick<TrainingDay, 'startedAt' | 'equipmentProfileSnapshot'>[],
  limit = 5,
): EquipmentProfile | null {
  // A start time that can't be read counts as 0 and so sorts last.
  const latestFirst = days
    .flatMap((day) => (day.startedAt ? { day, startedAtMs: toEpochMs(day.startedAt) ?? 0 } : []))
    .sort((first, second) => second.startedAtMs - first.startedAtMs)
  const visited: EquipmentProfile[] = []
  for (const { day } of latestFirst) {
    if (visited.length >= limit) break
    // Workouts at unknown locations are skipped without using up the limit.
    const profile = profiles.find(({ id }) => id === day.equipmentProfileSnapshot?.sourceProfileId)
    if (profile) visited.push(profile)
  }
  // Groups stand in order of first visit and the sort is stable, so the latest visited wins a tie.
  const [mostUsed] = [...groupBy(visited, (profile) => profile)].sort(
    ([, first], [, second]) => second.length - first.length,
  )
  return mostUsed?.[0] ?? null
}
