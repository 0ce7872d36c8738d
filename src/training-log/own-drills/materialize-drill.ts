import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { isPresent } from '@/domain/basics/lists'
import { finiteOrNull, positiveWholeOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { requireThumbnailVisualSource } from '@/domain/catalog/drill-thumbnail'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { buildOwnDrill, buildOwnDrillGroup } from '@/domain/catalog/own-drill'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'

const isText = (value: unknown) => typeof value === 'string'

/** The fields in which the backend's drill wins over the draft, each when its value passes the test. */
const backendFields = {
  groupedDisplayNameEn: isText,
  groupedDisplayNameNo: isText,
  baseLabelEn: isText,
  baseLabelNo: isText,
  exerciseImg: isText,
  titleBadges: Array.isArray,
  nameModifiers: Array.isArray,
  equipmentDetails: Array.isArray,
  translations: isPresent,
  fulldesc: isPresent,
  groupId: isPresent,
  variantFamilyId: isPresent,
  replacementFamilyKey: isPresent,
  categoryId: isPresent,
  image: isPresent,
  exerciseStillImagePath: isPresent,
  equipmentVisualKey: isPresent,
  equipmentImagePath: isPresent,
  equipmentImagePathFemale: isPresent,
  instructions: isPresent,
  customEquipment: isPresent,
  defaultEquipmentCount: isPresent,
  updatedAt: isText,
} satisfies Partial<Record<keyof DrillRecord, (value: unknown) => boolean>>

/** The catalogue record of a draft. Throws when the backend's drill, if there is one, names no thumbnail source. */
export function materializeCustomDrillFromPayload(
  drillId: number,
  draft: CustomDrillDraft,
  backendDrill?: object,
): DrillRecord {
  const catalog = useCatalogStore()
  if (!backendDrill) return buildOwnDrill(drillId, draft, catalog)
  const backend = recordOrEmpty(backendDrill)
  const id = finiteOrNull(backend.id) ?? drillId
  const given = Object.entries(backendFields)
    .filter(([field, isUsable]) => isUsable(backend[field]))
    .map(([field]) => [field, backend[field]])
  const desc = isText(backend.label) ? backend.label : draft.desc
  const equipmentVisualKey = isText(backend.equipmentVisualKey) ? backend.equipmentVisualKey : draft.equipmentVisualKey
  const drill = normalizeDrill({
    ...buildOwnDrill(id, { ...draft, desc, equipmentVisualKey }, catalog),
    ...Object.fromEntries(given),
    thumbnailVisualSource: requireThumbnailVisualSource(backend.thumbnailVisualSource, `Custom drill ${id} response`),
  })
  return isConditioningCategory(drill.categoryId) ? { ...drill, image: null } : drill
}

function upsertOptimisticDrillGroup(draft: CustomDrillDraft, drill: DrillRecord): void {
  const catalog = useCatalogStore()
  if (positiveWholeOrNull(drill.groupId) === null || catalog.getDrillGroupById(drill.groupId)) return
  catalog.drillGroups = [...catalog.drillGroups, buildOwnDrillGroup(draft, drill, catalog.drillGroups)]
}

/** Puts a new drill into the catalogue, with its group when that is new too. */
export function showOwnDrill(draft: CustomDrillDraft, drill: DrillRecord): DrillRecord {
  upsertOptimisticDrillGroup(draft, drill)
  return useCatalogStore().upsertDrill(drill, { detailed: true })
}

/**
 * Lays the unsent drills and edits over the catalogue. One that is still being stored shows only afterwards: were it taken
 * back, nothing would remove it from the catalogue, and the backend would never hear of it.
 */
export function applyPendingDrillMutationsOverlay(state: TrainingLogState): void {
  for (const entry of queuesOf(state).drills.settledEntries()) {
    if (entry.kind === 'update') useCatalogStore().upsertDrill(entry.drill, { detailed: true })
    else showOwnDrill(entry.payload, materializeCustomDrillFromPayload(entry.drillId, entry.payload))
  }
}
