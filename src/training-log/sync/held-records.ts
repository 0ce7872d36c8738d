import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { RestoreRecordsRequest } from '@/domain/api/restore-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { getClientMutationId } from '@/services/queues/client-mutation'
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

function editsIn<Entry extends { kind: string }>(
  queue: readonly Entry[],
  recordIdOf: (entry: Entry) => number | string,
) {
  const edits = queue.filter(({ kind }) => kind === 'update')
  return edits.map((entry) => ({ recordId: recordIdOf(entry), editId: getClientMutationId(entry) }))
}

/** The edits that the backend has yet to see. */
function listUnsentEdits(stores: AccountStores) {
  return [
    ...editsIn(stores.trainingLog.pendingDrillMutations, ({ drillId }) => drillId),
    ...editsIn(stores.bodyMetricsStore.pendingMutations, ({ id }) => id),
    ...editsIn(stores.programStore.pendingMutations, ({ programId }) => programId),
    ...editsIn(stores.sessionTemplateStore.pendingMutations, ({ templateId }) => templateId),
  ]
}

/**
 * The user's own drills. One that was never sent is its queue's alone, as edits still fold into it there. But returned sets
 * that were moved to it are scored by it, so then it goes along.
 */
function ownDrillsOf({ catalogStore: catalog, trainingLog: log }: AccountStores) {
  const creates = log.pendingDrillMutations.filter(({ kind }) => kind === 'create')
  const isTrained = (drillId: number) => log.days.some((day) => day.exercises.some((set) => set.drillId === drillId))
  return catalog.drills
    .filter((drill) => !drill.system)
    .map((drill) => ({ drill, create: creates.find(({ drillId }) => drillId === drill.id) }))
    .filter(({ drill, create }) => !create || !isNeverAttempted(create) || isTrained(drill.id))
}

/** What the device holds of the account beside its workouts. */
export function heldRecordsOf(stores: AccountStores): Omit<RestoreRecordsRequest, 'lostSince' | 'deletions'> {
  const { catalogStore: catalog, programStore, sessionTemplateStore } = stores
  const unsentIds = listUnsentIds(stores)
  const isSent = ({ id }: { id: string }) => !unsentIds.includes(id)
  const unsentEdits = listUnsentEdits(stores)
  function editsOf({ id, updatedAt }: { id: number | string; updatedAt?: string }) {
    const editIds = unsentEdits.filter(({ recordId }) => recordId === id).map(({ editId }) => editId)
    // An unsent edit is its queue's to send. By its time, it would here replace what another device has made of the record.
    return { updatedAt: editIds.length > 0 ? undefined : updatedAt, editIds }
  }
  return {
    settings: settingsOf(stores),
    drills: ownDrillsOf(stores).map(({ drill, create }) => ({
      ...draftOf(drill, catalog.getDrillGroupById(drill.groupId)?.label ?? drill.label),
      // Its edits go by themselves: until the backend has confirmed them, the drill keeps its former name here.
      updatedAt: editsOf(drill).updatedAt,
      editIds: create && !isNeverAttempted(create) ? [create.clientMutationId] : undefined,
    })),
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
