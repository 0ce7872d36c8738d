/*
 * Takes edited drills one of two ways. By default they get a new change time and go to
 * `queuePendingDrillUpdates`, which shows them in the catalogue only once they are stored on the
 * device; nothing is sent from here. With `optimistic` off they are turned into wire form and sent
 * straight away, past both the queue and the catalogue.
 */
import type { DrillUpdate, UpdateDrillsReply } from '@/domain/api/drill-wire'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { ApiClient } from '@/services/api/api-client'
import type { TrainingLogState } from '../store/training-log-state'
import { queuePendingDrillUpdates } from './queue-drill-update'

export interface UpdateDrillsOptions {
  /** False sends the drills now and changes nothing on the device, as the queue's retry does. */
  optimistic?: boolean
  clientMutationId?: string
}

/**
 * Copies field by field, so what is not named here, such as `updatedAt`, never reaches the
 * backend. A share of the own weight goes out only for calisthenics, and an empty `fulldesc` goes
 * as null.
 */
function drillUpdateOf(drill: DrillRecord): DrillUpdate {
  return {
    id: drill.id,
    desc: drill.desc.trim(),
    groupId: drill.groupId,
    groupedDisplayNameEn: drill.groupedDisplayNameEn,
    groupedDisplayNameNo: drill.groupedDisplayNameNo,
    titleBadges: drill.titleBadges,
    baseLabelEn: drill.baseLabelEn,
    baseLabelNo: drill.baseLabelNo,
    nameModifiers: drill.nameModifiers,
    machine: drill.machine,
    calisthenics: drill.calisthenics,
    percentOwnWeight: drill.calisthenics ? drill.percentOwnWeight : null,
    movementPattern: drill.movementPattern,
    thumbnailVisualSource: drill.thumbnailVisualSource,
    equipmentDetails: drill.equipmentDetails,
    customEquipment: drill.customEquipment,
    loadModifier: drill.loadModifier,
    fulldesc: drill.fulldesc || null,
    muscleGroups: drill.muscleGroups.map(({ id, muscleGroupId, percentage, stimulusFactor }) => ({
      id,
      muscleGroupId,
      percentage,
      stimulusFactor,
    })),
  }
}

/** Queues edits of own drills and then shows them, which needs no credential. Null for no drills. */
export async function apiUpdateDrills(
  state: TrainingLogState,
  credential: string | null | undefined,
  drills: readonly DrillRecord[],
  { optimistic = true, clientMutationId }: UpdateDrillsOptions = {},
): Promise<(UpdateDrillsReply & { updated?: number }) | null> {
  if (drills.length === 0) return null
  // `Number.isFinite` converts nothing, so a drill whose id is missing, NaN or text is left out.
  const identified = drills.filter((drill) => Number.isFinite(drill.id))
  if (!optimistic) {
    return credential ? ApiClient.updateDrills(credential, identified.map(drillUpdateOf), clientMutationId) : null
  }
  // One time for the whole batch, so drills edited together carry the same `updatedAt`.
  const updatedAt = new Date().toISOString()
  const edited = identified.map((drill) => normalizeDrill({ ...plainCopy(drill), updatedAt }))
  return { success: await queuePendingDrillUpdates(state, edited), updated: drills.length }
}
