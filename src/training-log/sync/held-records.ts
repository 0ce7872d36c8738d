import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { RestoreRecordsRequest } from '@/domain/api/restore-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { AccountStores } from '../cache/account-stores'
import { drillListFields } from '../preferences/settings-overlay'
import type { DrillListKind, PendingDrillList } from '../queues/queue-entries'
import type { TrainingLogState } from '../store/training-log-state'

/** The draft that would make the drill again, with the name of its group in case that is lost too. */
function draftOf(drill: DrillRecord, groupLabel: string): CustomDrillDraft {
  return {
    ...drill,
    groupTarget: { kind: 'new_group', label: groupLabel },
    clientDrillId: drill.id,
    clientGroupId: drill.groupId,
  }
}

function sentDrillNotes({ drillNotes, pendingSettingsMutations: queue }: TrainingLogState): Record<number, string> {
  const notes = { ...drillNotes }
  // Of several changes of a note, the first knows it as it was sent.
  for (const entry of queue.toReversed()) {
    if (entry.kind === 'drillNote' && entry.noteBefore !== undefined) notes[entry.drillId] = entry.noteBefore
  }
  return Object.fromEntries(Object.entries(notes).filter(([, note]) => note))
}

/** As they were before any unsent change: their queue sends those, and the backend must see that they are new. */
function settingsOf({ trainingLog: log }: AccountStores): RestoreRecordsRequest['settings'] {
  if (!log.userProfile) return null
  const queue = log.pendingSettingsMutations
  const unsentProfile = queue.find((entry) => entry.kind === 'userProfile')
  const sentIds = (kind: DrillListKind) =>
    queue.find((entry): entry is PendingDrillList => entry.kind === kind)?.basedOn ?? log[drillListFields[kind]]
  return {
    revision: log.settingsRevision,
    profile: unsentProfile?.payload.basedOn ?? payloadOfProfile(log.userProfile),
    favoriteDrillIds: sentIds('favoriteDrills'),
    hiddenDrillIds: sentIds('hiddenDrills'),
    neverSuggestDrillIds: sentIds('neverSuggestDrills'),
    drillNotes: sentDrillNotes(log),
  }
}

/** The ids of the records that the backend has yet to see. Their queues send them, unless the lifter takes them back. */
function listUnsentIds(stores: AccountStores): string[] {
  return [
    ...[...stores.bodyMetricsStore.pendingMutations, ...stores.injuryStore.pendingMutations]
      .filter(({ kind }) => kind === 'save')
      .map(({ id }) => id),
    ...stores.programStore.pendingMutations
      .filter(({ kind }) => kind === 'create' || kind === 'restart')
      .map(({ programId }) => programId),
    ...stores.sessionTemplateStore.pendingMutations
      .filter(({ kind }) => kind === 'create')
      .map(({ templateId }) => templateId),
  ]
}

/** What the device holds of the account beside its workouts. */
export function heldRecordsOf(stores: AccountStores): Omit<RestoreRecordsRequest, 'lostSince'> {
  const { catalogStore: catalog, programStore, sessionTemplateStore } = stores
  const unsentIds = listUnsentIds(stores)
  const isSent = ({ id }: { id: string }) => !unsentIds.includes(id)
  return {
    settings: settingsOf(stores),
    drills: catalog.drills
      .filter((drill) => !drill.system)
      .map((drill) => draftOf(drill, catalog.getDrillGroupById(drill.groupId)?.label ?? drill.label)),
    bodyMetrics: stores.bodyMetricsStore.entries.filter(isSent),
    injuries: stores.injuryStore.injuries.filter(isSent),
    programs: programStore.programs.filter(isSent).map((program) => ({
      programId: program.id,
      updatedAt: program.updatedAt,
      program,
      sessions: programStore.sessionsByProgramId[program.id] ?? [],
    })),
    templates: Object.values(sessionTemplateStore.templateDetailsById)
      .filter(isSent)
      .map((template) => ({ ...template, templateId: template.id })),
  }
}
