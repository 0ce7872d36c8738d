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
  const visits = days.flatMap(({ startedAt, equipmentProfileSnapshot }) => {
    const profile = profiles.find(({ id }) => id === equipmentProfileSnapshot?.sourceProfileId)
    return profile && startedAt ? { profile, startedAtMs: toEpochMs(startedAt) ?? 0 } : []
  })
  const latest = visits.sort((first, second) => second.startedAtMs - first.startedAtMs).slice(0, Math.max(0, limit))
  const [mostUsed] = [...groupBy(latest, ({ profile }) => profile)].sort(
    ([, first], [, second]) => second.length - first.length,
  )
  return mostUsed?.[0] ?? null
}
