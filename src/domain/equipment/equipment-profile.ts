import { compareText, distinct, isPresent } from '../basics/lists'
import { isNonEmptyText, listOrEmpty, positiveWholeOrNull, recordOrEmpty, textOrNull } from '../basics/unknown-values'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from './load-settings'
import { copyStoredLoadSettings } from './stored-load-settings'

/** What there is to train with at one place. */
export interface AvailableEquipment {
  selectedEquipmentKeys: string[]
  availableVariantFamilyIds: number[]
}

/** A training location. */
export interface EquipmentProfile extends AvailableEquipment {
  id: string
  name: string
  /** An archived location is never picked or offered. */
  archivedAt: string | null
  equipmentLoadSettings: EquipmentLoadSettings
  /** When the user last confirmed the location as a whole. */
  reviewedAt: string | null
  reviewedSections: string[]
  reviewedEquipmentKeys: string[]
}

/** A training location as it was when a day was created. */
export interface EquipmentProfileSnapshot extends AvailableEquipment {
  sourceProfileId: string
  sourceProfileName: string
  equipmentLoadSettings: EquipmentLoadSettings
  capturedAt: string
}

export const fallbackEquipmentProfileId = 'default'
const defaultEquipmentProfileName = 'Standard'
export const maxProfileNameLength = 40
export const noEquipmentProfileId = 'builtin_no_equipment'

const profileIdPattern = /^[A-Za-z0-9_-]{1,64}$/

/** What a workout without equipment uses. It is never stored in the user's list. */
export const noEquipmentProfile = normalizeEquipmentProfile({ id: noEquipmentProfileId, name: 'No equipment' })

export function normalizeProfileId(value: unknown): string | null {
  const id = textOrNull(value)
  return id && profileIdPattern.test(id) ? id : null
}

/** The distinct ids; null when there are none, or when a single one is invalid. */
export function normalizeProfileIdList(values: unknown): string[] | null {
  const ids = listOrEmpty(values).map(normalizeProfileId)
  return ids.length > 0 && ids.every(isPresent) ? distinct(ids) : null
}

function normalizeProfileName(value: unknown): string | null {
  const name = textOrNull(value)?.replace(/\s+/g, ' ')
  return name && name.length <= maxProfileNameLength ? name : null
}

/** Two names with the same key count as the same name. */
export function profileNameKey(value: unknown): string | null {
  return normalizeProfileName(value)?.toLowerCase() ?? null
}

/** Fills defaults and checks nothing against the catalogue: the load settings are copied, not validated. */
export function normalizeEquipmentProfile(value?: unknown): EquipmentProfile {
  const raw = recordOrEmpty(value)
  const selectedEquipmentKeys = distinctTexts(raw.selectedEquipmentKeys).sort(compareText)
  const familyIds = listOrEmpty(raw.availableVariantFamilyIds).map(positiveWholeOrNull).filter(isPresent)
  return {
    id: normalizeProfileId(raw.id) ?? fallbackEquipmentProfileId,
    name: normalizeProfileName(raw.name) ?? defaultEquipmentProfileName,
    archivedAt: textOrNull(raw.archivedAt),
    selectedEquipmentKeys,
    availableVariantFamilyIds: distinct(familyIds).sort(ascending),
    equipmentLoadSettings: copyStoredLoadSettings(raw.equipmentLoadSettings),
    reviewedAt: textOrNull(raw.reviewedAt),
    reviewedSections: distinctTexts(raw.reviewedSections),
    reviewedEquipmentKeys: distinctTexts(raw.reviewedEquipmentKeys).filter((key) =>
      selectedEquipmentKeys.includes(key),
    ),
  }
}

export function cloneEquipmentProfile(profile: EquipmentProfile): EquipmentProfile {
  return {
    ...profile,
    ...copyEquipment(profile),
    reviewedSections: [...profile.reviewedSections],
    // Locations stored by older versions lack this list.
    reviewedEquipmentKeys: [...(profile.reviewedEquipmentKeys ?? [])],
  }
}

export function cloneEquipmentProfiles(profiles: readonly EquipmentProfile[] | null | undefined): EquipmentProfile[] {
  return (profiles ?? []).map(cloneEquipmentProfile)
}

export function snapshotEquipmentProfile(profile: EquipmentProfile, capturedAt: string): EquipmentProfileSnapshot {
  return { sourceProfileId: profile.id, sourceProfileName: profile.name, ...copyEquipment(profile), capturedAt }
}

/** The equipment that every one of the locations has, in the order of the first. */
export function intersectEquipmentProfiles(profiles: readonly AvailableEquipment[]): AvailableEquipment {
  const [first, ...others] = profiles
  return {
    selectedEquipmentKeys:
      first?.selectedEquipmentKeys.filter((key) =>
        others.every((other) => other.selectedEquipmentKeys.includes(key)),
      ) ?? [],
    availableVariantFamilyIds:
      first?.availableVariantFamilyIds.filter((id) =>
        others.every((other) => other.availableVariantFamilyIds.includes(id)),
      ) ?? [],
  }
}

type ProfileEquipment = AvailableEquipment & Pick<EquipmentProfile, 'equipmentLoadSettings'>

/** Whether two locations hold the same equipment and loads; names and review marks don't count. */
export function equipmentProfilesEqual(first: ProfileEquipment, second: ProfileEquipment): boolean {
  return equipmentSignature(first) === equipmentSignature(second)
}

function equipmentSignature(profile: ProfileEquipment): string {
  const copy = copyEquipment(profile)
  copy.selectedEquipmentKeys.sort(compareText)
  copy.availableVariantFamilyIds.sort(ascending)
  return JSON.stringify(copy)
}

function copyEquipment(profile: ProfileEquipment): ProfileEquipment {
  return {
    selectedEquipmentKeys: [...profile.selectedEquipmentKeys],
    availableVariantFamilyIds: [...profile.availableVariantFamilyIds],
    equipmentLoadSettings: cloneEquipmentLoadSettings(profile.equipmentLoadSettings),
  }
}

function distinctTexts(value: unknown): string[] {
  return distinct(listOrEmpty(value).filter(isNonEmptyText))
}

function ascending(first: number, second: number): number {
  return first - second
}
