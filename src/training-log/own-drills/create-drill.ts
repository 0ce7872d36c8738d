import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { findActiveEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { createClientMutationId } from '@/services/api/client-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { createEquipmentGetters } from '../getters/equipment-getters'
import { isDrillHidden, setDrillHidden } from '../preferences/drill-preferences'
import { updateEquipmentProfile } from '../profile/training-locations'
import { coalesceDrillCreate } from '../queues/coalescing/coalesce-drills'
import { newQueueEntry } from '../queues/entry-fields'
import { queuesOf } from '../store/log-queues'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { findMatchingCustomDrill } from './drill-matching'
import { extendEquipmentProfileForDrill } from './extend-location'
import { materializeCustomDrillFromPayload, showOwnDrill } from './materialize-drill'

/** For a drill or a group. It lies far above every id of the system catalogue and is still an exact number. */
function newClientDrillId(): number {
  return Date.now() * 1000 + Math.floor(Math.random() * 1000)
}

function queuePendingDrillCreate(
  state: TrainingLogState,
  drillId: number,
  groupId: number | null,
  payload: CustomDrillDraft,
): Promise<boolean> {
  const queue = coalesceDrillCreate(state.pendingDrillMutations, {
    kind: 'create',
    drillId,
    groupId,
    payload,
    clientMutationId: payload.clientMutationId || createClientMutationId(),
    ...newQueueEntry(),
  })
  return queuesOf(state).drills.enqueue(queue, { rollBack: true })
}

/**
 * Makes an own drill, or finds its equal in its group and brings that back from the archive. Null when it has no name or
 * category, or can't be stored.
 */
export async function apiAddDrill(state: TrainingLogState, input: CustomDrillDraft): Promise<DrillRecord | null> {
  const desc = input.desc.trim()
  if (!desc || !input.categoryId) return null
  const target = input.groupTarget?.kind
  const existing = target === 'existing_group' ? findMatchingCustomDrill(input, useCatalogStore().drills) : null
  if (existing) {
    if (isDrillHidden(state, existing.id)) setDrillHidden(state, existing.id, false)
    return existing
  }

  const clientDrillId = input.clientDrillId ?? newClientDrillId()
  const clientGroupId = input.clientGroupId ?? (target === 'new_group' ? newClientDrillId() : null)
  const draft = { ...plainCopy(input), desc, clientDrillId, clientGroupId }
  const drill = materializeCustomDrillFromPayload(clientDrillId, draft)
  const isSameLog = captureLogGeneration(state)
  const isStored = await queuePendingDrillCreate(state, clientDrillId, clientGroupId, draft)
  return isStored && isSameLog() ? showOwnDrill(draft, drill) : null
}

/** False when the location had to grow and that could not be stored. */
async function offerDrillAt(state: TrainingLogState, locationId: string | null, drill: DrillRecord): Promise<boolean> {
  const location = findActiveEquipmentProfile(state.userProfile?.equipmentProfiles, locationId)
  const { equipmentCatalog, drills } = useCatalogStore()
  if (!location || !equipmentCatalog) return true
  const extended = extendEquipmentProfileForDrill(drill, location, equipmentCatalog, drills)
  const save = extended && updateEquipmentProfile(state, location.id, { ...extended, reviewedAt: null })
  return save?.localPersistence ?? true
}

/**
 * Makes an own drill and gives the training location in use the equipment for it. Null when the drill can't be stored. When
 * only the location can't, the lifter is told so: a second try would make the drill twice.
 */
export async function addNewDrill(state: TrainingLogState, input: CustomDrillDraft): Promise<DrillRecord | null> {
  const locationId =
    state.routeContext.equipmentProfileId ?? createEquipmentGetters(state).currentEquipmentProfileId.value
  const drill = await apiAddDrill(state, input)
  if (drill && !(await offerDrillAt(state, locationId, drill)))
    useNotificationStore().show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
  return drill
}
