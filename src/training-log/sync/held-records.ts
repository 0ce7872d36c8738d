import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { RestoreRecordsRequest } from '@/domain/api/restore-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { AccountStores } from '../cache/account-stores'
import { sentSettingsOf } from '../preferences/sent-settings'

/** The draft that would make the drill again, with the name of its group in case that is lost too. */
function draftOf(drill: DrillRecord, groupLabel: string): CustomDrillDraft {
  return {
    ...drill,
    groupTarget: { kind: 'new_group', label: groupLabel },
    clientDrillId: drill.id,
    clientGroupId: drill.groupId,
  }
}

/** As they were before any unsent change: their queue sends those, and the backend must see that they are new. */
function settingsOf({ trainingLog: log }: AccountStores): RestoreRecordsRequest['settings'] {
  const settings = sentSettingsOf(log)
  return settings && { ...settings, revision: log.settingsRevision, lastChanges: log.lastSettingChanges ?? undefined }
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

/** The records with an edit that the backend has yet to see. */
function listEditedIds(stores: AccountStores): (number | string)[] {
  return [
    ...stores.trainingLog.pendingDrillMutations.flatMap((entry) => (entry.kind === 'update' ? entry.drillId : [])),
    ...stores.programStore.pendingMutations.flatMap((entry) => (entry.kind === 'update' ? entry.programId : [])),
    ...stores.sessionTemplateStore.pendingMutations.flatMap((entry) =>
      entry.kind === 'update' ? entry.templateId : [],
    ),
  ]
}

/** What the device holds of the account beside its workouts. */
export function heldRecordsOf(stores: AccountStores): Omit<RestoreRecordsRequest, 'lostSince' | 'deletions'> {
  const { catalogStore: catalog, programStore, sessionTemplateStore } = stores
  const unsentIds = listUnsentIds(stores)
  const isSent = ({ id }: { id: string }) => !unsentIds.includes(id)
  const editedIds = listEditedIds(stores)
  // An unsent edit is its queue's to send. By its time, it would here replace what another device has made of the record.
  const editTimeOf = ({ id, updatedAt }: { id: number | string; updatedAt?: string }) =>
    editedIds.includes(id) ? undefined : updatedAt
  return {
    settings: settingsOf(stores),
    drills: catalog.drills
      .filter((drill) => !drill.system)
      .map((drill) => ({
        ...draftOf(drill, catalog.getDrillGroupById(drill.groupId)?.label ?? drill.label),
        updatedAt: editTimeOf(drill),
      })),
    bodyMetrics: stores.bodyMetricsStore.entries.filter(isSent),
    injuries: stores.injuryStore.injuries.filter(isSent),
    programs: programStore.programs.filter(isSent).map((program) => ({
      programId: program.id,
      updatedAt: editTimeOf(program),
      program,
      sessions: programStore.sessionsByProgramId[program.id] ?? [],
    })),
    templates: Object.values(sessionTemplateStore.templateDetailsById)
      .filter(isSent)
      .map((template) => ({ ...template, templateId: template.id, updatedAt: editTimeOf(template) })),
  }
}
