import { distinct, isPresent } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { createClientMutationId } from '@/services/api/client-ids'
import { newQueueEntry } from '../entry-fields'
import type { DrillListKind, PendingSettingsMutation } from '../queue-entries'

type SettingsQueue = readonly PendingSettingsMutation[]
type DrillIds = readonly (number | string)[]

const longestDrillNote = 2000

/** The distinct real drill ids, in the given order. */
export function normalizeDrillIds(drillIds: DrillIds): number[] {
  return distinct(drillIds.map(positiveWholeOrNull).filter(isPresent))
}

export function normalizeDrillNote(note: string): string {
  return note.trim().slice(0, longestDrillNote)
}

function replacing(
  queue: SettingsQueue,
  replaced: PendingSettingsMutation | undefined,
  entry: PendingSettingsMutation,
): PendingSettingsMutation[] {
  return [...queue.filter((queued) => queued !== replaced), entry]
}

function coalesceDrillList(queue: SettingsQueue, kind: DrillListKind, drillIds: number[]): PendingSettingsMutation[] {
  const replaced = queue.find((entry) => entry.kind === kind)
  const clientMutationId = createClientMutationId()
  return replacing(queue, replaced, { kind, drillIds, clientMutationId, ...newQueueEntry(replaced) })
}

const ascending = (drillIds: DrillIds) => normalizeDrillIds(drillIds).sort((first, second) => first - second)

export function coalesceFavoriteDrills(queue: SettingsQueue, drillIds: DrillIds): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'favoriteDrills', normalizeDrillIds(drillIds))
}

export function coalesceHiddenDrills(queue: SettingsQueue, drillIds: DrillIds): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'hiddenDrills', ascending(drillIds))
}

export function coalesceNeverSuggestDrills(queue: SettingsQueue, drillIds: DrillIds): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'neverSuggestDrills', ascending(drillIds))
}

export function coalesceDrillNote(queue: SettingsQueue, drillId: number, note: string): PendingSettingsMutation[] {
  const replaced = queue.find((entry) => entry.kind === 'drillNote' && entry.drillId === drillId)
  return replacing(queue, replaced, {
    kind: 'drillNote',
    drillId,
    note: normalizeDrillNote(note),
    clientMutationId: createClientMutationId(),
    ...newQueueEntry(replaced),
  })
}

const carriedFields = [
  'defaultFreeTrainingMode',
  'equipmentProfiles',
  'defaultEquipmentProfileId',
  'prioritizedMuscleGroupIds',
] as const

const confirmations = ['confirmPrioritizedMuscleGroups', 'acknowledgeTovrikReadinessCompletion'] as const

/** A confirmation that is queued is not lost by a later save. */
export function coalesceUserProfile(queue: SettingsQueue, profile: UserProfilePayload): PendingSettingsMutation[] {
  const replaced = queue.find((entry) => entry.kind === 'userProfile')
  const payload = { ...profile, clientMutationId: profile.clientMutationId || createClientMutationId() }
  for (const field of carriedFields) {
    const value = profile[field] ?? replaced?.payload[field]
    if (isPresent(value)) Object.assign(payload, { [field]: value })
  }
  for (const flag of confirmations) {
    if (profile[flag] || replaced?.payload[flag]) payload[flag] = true
    else Reflect.deleteProperty(payload, flag)
  }
  return replacing(queue, replaced, { kind: 'userProfile', payload, ...newQueueEntry(replaced) })
}
