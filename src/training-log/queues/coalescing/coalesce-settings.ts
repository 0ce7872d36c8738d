import { distinct, isPresent } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { withSettingsChange } from '@/domain/profile/settings-change'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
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

/**
 * The entry that a change may still be folded into: the last, as another tab may have queued one before it. One that was
 * sent stays, and the change waits behind it.
 */
function findUnsent<Kind extends PendingSettingsMutation['kind']>(queue: SettingsQueue, kind: Kind) {
  return queue.findLast(
    (entry): entry is Extract<PendingSettingsMutation, { kind: Kind }> =>
      entry.kind === kind && isNeverAttempted(entry),
  )
}

interface SettingsChange<Settings> {
  basedOn?: Settings
  changed: Settings
}

/**
 * What a change is based on that takes an `unsent` one along: the settings from just before the later one, but with what the
 * unsent one alone has changed as it was before that. The rest may have come from another device in between, and must not be
 * sent as a change of this one's. A setting that the later one changes back must not pass for unchanged, or a start after a
 * crash would show it as the unsent one has stored it.
 */
function basisOf<Settings>(change: SettingsChange<Settings>, unsent?: SettingsChange<Settings>): Settings | undefined {
  if (!unsent) return change.basedOn
  if (!unsent.basedOn || !change.basedOn) return unsent.basedOn
  const beforeBoth = withSettingsChange(unsent.changed, unsent.basedOn, change.basedOn)
  return withSettingsChange(change.changed, change.basedOn, beforeBoth)
}

function coalesceDrillList(
  queue: SettingsQueue,
  kind: DrillListKind,
  drillIds: number[],
  listBefore: DrillIds | undefined,
): PendingSettingsMutation[] {
  const replaced = findUnsent(queue, kind)
  const basedOn = basisOf(
    { basedOn: listBefore && normalizeDrillIds(listBefore), changed: drillIds },
    replaced && { basedOn: replaced.basedOn, changed: replaced.drillIds },
  )
  const clientMutationId = createClientMutationId()
  return replacing(queue, replaced, { kind, drillIds, basedOn, clientMutationId, ...newQueueEntry(replaced) })
}

const ascending = (drillIds: DrillIds) => normalizeDrillIds(drillIds).sort((first, second) => first - second)

export function coalesceFavoriteDrills(
  queue: SettingsQueue,
  drillIds: DrillIds,
  listBefore?: DrillIds,
): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'favoriteDrills', normalizeDrillIds(drillIds), listBefore)
}

export function coalesceHiddenDrills(
  queue: SettingsQueue,
  drillIds: DrillIds,
  listBefore?: DrillIds,
): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'hiddenDrills', ascending(drillIds), listBefore)
}

export function coalesceNeverSuggestDrills(
  queue: SettingsQueue,
  drillIds: DrillIds,
  listBefore?: DrillIds,
): PendingSettingsMutation[] {
  return coalesceDrillList(queue, 'neverSuggestDrills', ascending(drillIds), listBefore)
}

export function coalesceDrillNote(
  queue: SettingsQueue,
  drillId: number,
  note: string,
  noteBefore?: string,
): PendingSettingsMutation[] {
  const replaced = queue
    .filter((entry) => entry.kind === 'drillNote')
    .find((entry) => entry.drillId === drillId && isNeverAttempted(entry))
  return replacing(queue, replaced, {
    kind: 'drillNote',
    drillId,
    note: normalizeDrillNote(note),
    noteBefore: replaced ? replaced.noteBefore : noteBefore,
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
  const replaced = findUnsent(queue, 'userProfile')
  const payload = {
    ...profile,
    clientMutationId: profile.clientMutationId || createClientMutationId(),
    basedOn: basisOf(
      { basedOn: profile.basedOn, changed: profile },
      replaced && { basedOn: replaced.payload.basedOn, changed: replaced.payload },
    ),
  }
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
