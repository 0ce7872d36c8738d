import { isPresent } from '../basics/lists'
import {
  type AvailableEquipment,
  type EquipmentProfile,
  noEquipmentProfile,
  noEquipmentProfileId,
  normalizeProfileId,
  normalizeProfileIdList,
} from './equipment-profile'

type Profiles = readonly EquipmentProfile[] | null | undefined
type MaybeId = string | null | undefined

export function activeEquipmentProfiles(profiles: Profiles): EquipmentProfile[] {
  return profiles?.filter((profile) => !profile.archivedAt) ?? []
}

/** Those of the ids whose location is still there and not archived, in their order. */
export function keepActiveProfileIds(profiles: Profiles, ids: readonly string[]): string[] {
  return ids.filter((id) => activeEquipmentProfiles(profiles).some((profile) => profile.id === id))
}

export function isNoEquipmentProfileId(id: MaybeId): boolean {
  return id === noEquipmentProfileId
}

/** Whether a program or saved workout made for the locations `ids` may run at the location `id`. */
export function includesEquipmentProfile(ids: readonly string[] | null | undefined, id: MaybeId): boolean {
  return Boolean(id && !isNoEquipmentProfileId(id) && ids?.includes(id))
}

export function findActiveEquipmentProfile(profiles: Profiles, id: MaybeId): EquipmentProfile | null {
  const wantedId = normalizeProfileId(id)
  return profiles?.find((profile) => profile.id === wantedId && !profile.archivedAt) ?? null
}

/** As `findActiveEquipmentProfile`, but it also knows the built-in location without equipment. */
export function findEquipmentProfile(profiles: Profiles, id: MaybeId): EquipmentProfile | null {
  return isNoEquipmentProfileId(id) ? noEquipmentProfile : findActiveEquipmentProfile(profiles, id)
}

export function hasNoEquipment({ selectedEquipmentKeys }: AvailableEquipment): boolean {
  return selectedEquipmentKeys.length === 0
}

/** Where a workout can take place: the built-in location is only for lifters with no such location of their own. */
export function listWorkoutLocations(active: readonly EquipmentProfile[]): readonly EquipmentProfile[] {
  return active.some(hasNoEquipment) ? active : [noEquipmentProfile, ...active]
}

/** Whether the next workout is expected here too: one without equipment doesn't make a lifter forget their gym. */
export function becomesDefaultLocation(active: readonly EquipmentProfile[], chosenId: string): boolean {
  const chosen = findActiveEquipmentProfile(active, chosenId)
  return chosen !== null && (!hasNoEquipment(chosen) || active.every(hasNoEquipment))
}

/** The preferred location, else the fallback, else the first one that is not archived. */
export function pickEquipmentProfile(
  profiles: Profiles,
  preferredId?: MaybeId,
  fallbackId?: MaybeId,
): EquipmentProfile | null {
  return (
    findActiveEquipmentProfile(profiles, preferredId) ??
    findActiveEquipmentProfile(profiles, fallbackId) ??
    activeEquipmentProfiles(profiles)[0] ??
    null
  )
}

/** The locations of these ids; null as a whole when one is invalid, unknown or archived. */
export function resolveEquipmentProfiles(
  profiles: Profiles,
  ids: readonly string[] | null | undefined,
): EquipmentProfile[] | null {
  const found = normalizeProfileIdList(ids)?.map((id) => findActiveEquipmentProfile(profiles, id))
  return found?.every(isPresent) ? found : null
}
