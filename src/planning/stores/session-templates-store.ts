/*
 * Shows saved workouts at once while their changes wait to be sent. A replica holds the records,
 * and a queue holds the mutations that are still pending. Creating or editing puts a mutation in
 * the queue and the resulting record in the replica, and archiving takes the workout out of the
 * replica. When a sync replaces the replica, the pending mutations are laid over it again, so
 * local changes stay visible.
 */
import { defineStore } from 'pinia'
import { computed } from 'vue'
import { plainCopy, textOrNull } from '@/domain/basics/unknown-values'
import type { PendingTemplateMutation } from '@/domain/plans/plan-mutation-types'
import type { TemplateCreatePayload, TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import type { ClientSyncTemplates } from '@/domain/sync/sync-client'
import { createClientMutationId, createClientTemplateId } from '@/services/api/client-ids'
import { buildSessionTemplateRecord, buildUpdatedTemplate } from '../records/template-records'
import { createPlanQueue } from './plan-queue'
import { overlayTemplateMutations } from './templates/template-overlay'
import {
  isTemplateMutationHeld,
  queueTemplateArchive,
  queueTemplateCreate,
  queueTemplateUpdate,
  templateEditsSince,
} from './templates/template-queue-rules'
import { createTemplateReplica } from './templates/template-replica'
import { sendTemplateMutation } from './templates/template-requests'

/** The user's saved workouts: what the backend last sent, with the changes that wait for it laid on top. */
export const useSessionTemplatesStore = defineStore('sessionTemplates', () => {
  const replica = createTemplateReplica()
  const queue = createPlanQueue<PendingTemplateMutation>({
    key: 'training-pending-session-template-mutations',
    failureWarning: '[sessionTemplateStore] Pending template mutation failed:',
    planIdOf: (entry) => entry.templateId,
    isHeld: isTemplateMutationHeld,
    editsSince: templateEditsSince,
    // The replica goes along because the request gives back a step that files the reply in it.
    send: (entry, credential) => sendTemplateMutation(entry, credential, replica),
    overlay: (entries) => overlayTemplateMutations(replica, entries, new Date().toISOString()),
    removePlan: replica.remove,
    // Builds a create mutation anew from the full record held on the device. A workout known only
    // by its summary has no exercises to send and gives an empty list. Starting from an empty
    // queue, the result is exactly one entry with an id of its own.
    creationOf(templateId) {
      const held = replica.getDetail(templateId)
      if (!held) return []
      const { name, exercises, equipmentProfileIds } = held
      const clientMutationId = createClientMutationId()
      return queueTemplateCreate([], { templateId, name, exercises, equipmentProfileIds, clientMutationId }, Date.now())
    },
  })
  const { pendingMutations, applyPendingMutationsOverlay } = queue.exposed

  // The overlay follows each put, so that changes still waiting for this workout are not hidden by
  // the record.
  function upsertTemplate(record: SessionTemplateRecord) {
    replica.putRecords([record])
    applyPendingMutationsOverlay()
  }

  function applyClientSync({ templates }: ClientSyncTemplates) {
    // Clearing first drops the workouts that the sync no longer lists, and the overlay at the end
    // brings back what is still queued. An empty list also counts as fetched, since `putRecords`
    // sets that flag.
    replica.clear()
    replica.putRecords(templates)
    applyPendingMutationsOverlay()
  }

  function createTemplate(given: TemplateCreatePayload): SessionTemplateRecord {
    // The id is settled here, before anything is sent, so the record, the queue entry and later
    // edits all share it.
    const templateId = textOrNull(given.templateId) ?? createClientTemplateId()
    const input = {
      ...plainCopy(given),
      templateId,
      clientMutationId: given.clientMutationId ?? createClientMutationId(),
    }
    const { name, exercises, equipmentProfileIds } = input
    const now = new Date()
    const record = buildSessionTemplateRecord(templateId, name, exercises, equipmentProfileIds, null, now.toISOString())
    // Not awaited: the caller gets the record without waiting for the journal.
    void queue.journal.enqueue(queueTemplateCreate(pendingMutations.value, input, now.getTime()))
    upsertTemplate(record)
    return record
  }

  /** Edits a saved workout or, with `archivedAt` set, archives it. */
  function updateTemplate(given: TemplateUpdatePayload): SessionTemplateRecord {
    // `queueTemplateUpdate` spreads this input over an earlier unsent edit, so a field that is
    // left alone has to be absent; an undefined one would wipe the earlier value.
    const input = { ...plainCopy(given), clientMutationId: given.clientMutationId ?? createClientMutationId() }
    const { templateId, archivedAt, clientMutationId } = input
    const now = new Date()
    // Has to be built before the archive branch removes the workout from the replica, because it
    // starts from what is known there.
    const record = buildUpdatedTemplate(replica.findKnown(templateId), input, now.toISOString())
    if (archivedAt) {
      replica.remove(templateId)
      const queued = queue.queueForDeletion(templateId)
      // Where the queue still has a create that was never attempted, `queueTemplateArchive` takes
      // out all entries of the workout instead of adding one, so there is nothing to send for it.
      void queue.journal.enqueue(queueTemplateArchive(queued, templateId, archivedAt, clientMutationId, now.getTime()))
    } else {
      // Queued first: the overlay of the former queue would undo this edit.
      void queue.journal.enqueue(queueTemplateUpdate(pendingMutations.value, input, now.getTime()))
      upsertTemplate(record)
    }
    return record
  }

  // Both have to go: entries left in the queue would be laid over the next replica.
  function reset() {
    replica.clear()
    queue.reset()
  }

  return {
    templates: replica.templates,
    templateDetailsById: replica.detailsById,
    hasFetched: replica.hasFetched,
    getTemplates: computed(() => replica.templates.value),
    getHasFetched: computed(() => replica.hasFetched.value),
    getTemplateDetail: replica.getDetail,
    ...queue.exposed,
    applyClientSync,
    createTemplate,
    updateTemplate,
    reset,
  }
})
