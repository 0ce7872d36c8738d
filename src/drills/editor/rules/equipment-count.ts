import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { modelDrillOf } from './equipment-keys'

export const equipmentCounts = [1, 2] as const

/** As the variant's model counts, else as most of the group do on this equipment, and else most of the catalogue. */
function usualCount(key: string, draft: DrillEditorDraft, setting: EditorSetting): number {
  const model = modelDrillOf(draft, setting)
  if (model) return getDrillEquipmentCount(model, key)
  // A sandbag is filed under the dumbbells, but comes alone.
  if (draft.customEquipmentEnabled) return 1
  const onKey = setting.visibleDrills().filter((drill) => primaryEquipmentKey(drill) === key)
  const ofGroup = onKey.filter(({ groupId }) => groupId === draft.localGroupId)
  const models = ofGroup.length > 0 ? ofGroup : onKey
  const pairs = models.filter((drill) => getDrillEquipmentCount(drill, key) > 1)
  return pairs.length * 2 > models.length ? 2 : 1
}

/** How many dumbbells the exercise takes at a time, or other items; null for equipment that isn't counted. */
export function equipmentCountOf(draft: DrillEditorDraft, setting: EditorSetting): number | null {
  const key = draft.localEquipmentKey
  if (!key || !getEquipmentLoadMeta(key, setting.equipment)?.usesEquipmentCount) return null
  return draft.localEquipmentCount ?? usualCount(key, draft, setting)
}
