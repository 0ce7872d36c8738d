import type { RestoreRecordsRequest } from '@/domain/api/restore-wire'
import { draftOfDrill } from '@/domain/catalog/draft-of-drill'
import { getClientMutationId } from '@/services/queues/client-mutation'
import type { AccountStores } from '../cache/account-stores'
import { sentSettingsOf } from '../preferences/sent-settings'
import type { PendingDrillMutation } from '../queues/queue-entries'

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

function editsIn<Entry extends { kind: string }>(queue: readonly Entry[], recordIdOf: (entry: Entry) => string) {
  const edits = queue.filter(({ kind }) => kind === 'update')
  return edits.map((entry) => ({ recordId: recordIdOf(entry), editId: getClientMutationId(entry) }))
}

/** The edits that the backend has yet to see. */
function listUnsentEdits(stores: AccountStores) {
  return [
    ...editsIn(stores.bodyMetricsStore.pendingMutations, ({ id }) => id),
    ...editsIn(stores.programStore.pendingMutations, ({ programId }) => programId),
    ...editsIn(stores.sessionTemplateStore.pendingMutations, ({ templateId }) => templateId),
  ]
}

/**
 * The user's own drills. They show their unsent changes, so they are made with them. An unsent edit has no time yet, and
 * counts from its arrival.
 */
function ownDrillsOf({ catalogStore: catalog }: AccountStores, changes: readonly PendingDrillMutation[]) {
  return catalog.drills
    .filter((drill) => !drill.system)
    .map((drill) => {
      const unsent = changes.filter(({ drillId }) => drillId === drill.id)
      const isEdited = unsent.some(({ kind }) => kind === 'update')
      return {
        ...draftOfDrill(drill, catalog.getDrillGroupById(drill.groupId)),
        updatedAt: isEdited ? undefined : drill.updatedAt,
        editIds: unsent.map(getClientMutationId),
      }
    })
}

/** What the device holds of the account beside its workouts. */
export function heldRecordsOf(
  stores: AccountStores,
  drillChanges: readonly PendingDrillMutation[],
): Omit<RestoreRecordsRequest, 'lostSince' | 'deletions'> {
  const { programStore, sessionTemplateStore } = stores
  const unsentIds = listUnsentIds(stores)
  const isSent = ({ id }: { id: string }) => !unsentIds.includes(id)
  const unsentEdits = listUnsentEdits(stores)
  function editsOf({ id, updatedAt }: { id: string; updatedAt?: string }) {
    const editIds = unsentEdits.filter(({ recordId }) => recordId === id).map(({ editId }) => editId)
    // An unsent edit is its queue's to send. By its time, it would here replace what another device has made of the record.
    return { updatedAt: editIds.length > 0 ? undefined : updatedAt, editIds }
  }
  return {
    settings: settingsOf(stores),
    drills: ownDrillsOf(stores, drillChanges),
    bodyMetrics: stores.bodyMetricsStore.entries.filter(isSent).map((entry) => ({ ...entry, ...editsOf(entry) })),
    injuries: stores.injuryStore.injuries.filter(isSent),
    programs: programStore.programs.filter(isSent).map((program) => ({
      programId: program.id,
      ...editsOf(program),
      program,
      sessions: programStore.sessionsByProgramId[program.id] ?? [],
    })),
    templates: Object.values(sessionTemplateStore.templateDetailsById)
      .filter(isSent)
      .map((template) => ({ ...template, templateId: template.id, ...editsOf(template) })),
  }
}
