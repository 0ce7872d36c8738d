import { type EquipmentProfile, maxProfileNameLength, profileNameKey } from '@/domain/equipment/equipment-profile'

type NamedLocations = readonly Pick<EquipmentProfile, 'id' | 'name'>[]

export function tidyLocationName(text: string): string {
  return text.trim().replace(/\s+/g, ' ').slice(0, maxProfileNameLength).trimEnd()
}

/** Archived locations count too. `ownId` is the location that is being renamed. */
export function isLocationNameTaken(name: string, locations: NamedLocations, ownId?: string): boolean {
  const key = profileNameKey(name)
  return key !== null && locations.some((location) => location.id !== ownId && profileNameKey(location.name) === key)
}

/** The name itself when it is free, else the first free of "name 2", "name 3" and so on. */
export function uniqueLocationName(proposed: string, locations: NamedLocations, fallback: string): string {
  const name = tidyLocationName(proposed) || fallback
  let candidate = name
  for (let number = 2; isLocationNameTaken(candidate, locations); number++) {
    const suffix = ` ${number}`
    candidate = name.slice(0, maxProfileNameLength - suffix.length).trimEnd() + suffix
  }
  return candidate
}
