/*
 * Lays the draft's names, equipment, pictures and category over a base drill, giving a full record
 * that has not been saved. The base fills in whatever the draft does not decide, which is why a
 * preview needs one. The draft and the setting are only read, so this can run again after each
 * change.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type DrillThumbnailFields, resolveDrillThumbnail } from '@/domain/catalog/drill-thumbnail'
import { withGroupName } from '@/domain/naming/own-variant-name'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { buildCustomEquipment, buildEquipmentDetails } from '../rules/custom-equipment'
import { newDrillCategory } from '../rules/draft-category'
import { buildDrillNames, buildTitleBadges, equipmentNames, pickName } from './drill-names'

export interface DrillPreview {
  drill: DrillRecord
  name: string
  subtitle: string
}

function previewPictures(draft: DrillEditorDraft, setting: EditorSetting): DrillThumbnailFields {
  // An existing drill shows its stored pictures, whatever the draft holds. Without an exercise
  // image its thumbnail source is forced to the equipment's initials. For a new drill the picture
  // is resolved from the seed, the group and the equipment.
  if (setting.drill) {
    const { exerciseImg, exerciseStillImagePath, thumbnailVisualSource } = setting.drill
    return {
      exerciseImg,
      exerciseStillImagePath,
      thumbnailVisualSource: exerciseImg ? thumbnailVisualSource : 'equipment_initials',
    }
  }
  return resolveDrillThumbnail({
    catalogDrills: setting.visibleDrills(),
    seedDrill: setting.drillById(draft.createSeedDrillId),
    groupId: draft.localGroupId,
    equipmentKey: draft.localEquipmentKey,
  })
}

function previewEquipment(draft: DrillEditorDraft, setting: EditorSetting) {
  // The chosen visual wins, then the edited drill's own, then null. Since null overwrites too, a
  // new drill does not inherit the visual of the drill it is modelled on.
  const visual = setting.equipment?.equipmentVisualMetaByKey[draft.localEquipmentVisualKey ?? '']
  return {
    equipmentDetails: buildEquipmentDetails(draft, setting, draft.localEquipmentKey),
    customEquipment: buildCustomEquipment(draft, setting, draft.localEquipmentKey),
    equipmentVisualKey: visual?.key ?? setting.drill?.equipmentVisualKey ?? null,
    equipmentImagePath: visual?.imagePath ?? setting.drill?.equipmentImagePath ?? null,
    equipmentImagePathFemale: visual?.imagePathFemale ?? setting.drill?.equipmentImagePathFemale ?? null,
  }
}

/** The drill as a list will show it once saved; null when there is no drill to model it on. */
export function buildDrillPreview(draft: DrillEditorDraft, setting: EditorSetting): DrillPreview | null {
  // The edited drill comes first, then the seed, then the first visible drill of the same group.
  const base =
    setting.drill ??
    setting.drillById(draft.createSeedDrillId) ??
    setting.visibleDrills().find(({ groupId }) => groupId === draft.localGroupId)
  if (!base) return null
  const names = buildDrillNames(draft, setting)
  const label = pickName({ en: names.baseLabelEn, no: names.baseLabelNo }, setting.language)
  // An edit has no new category, so its category comes from the base, and so does its unit unless
  // the draft sets one.
  const category = setting.drill ? null : newDrillCategory(draft, setting)
  // Later entries win, so the order matters: names brings a desc with the qualifier in it, and the
  // label below replaces that with the plain base name. The full name is returned separately.
  // Translations are cleared so that the base's texts do not stay beside the new names, and a new
  // drill gets -1 as a placeholder id.
  const drill: DrillRecord = {
    ...base,
    ...names,
    ...previewEquipment(draft, setting),
    ...previewPictures(draft, setting),
    id: setting.drill?.id ?? -1,
    key: setting.drill?.key ?? 'custom_drill_preview',
    translations: undefined,
    label,
    desc: label,
    shortdesc: label,
    titleBadges: buildTitleBadges(draft, setting),
    groupId: draft.localGroupId ?? base.groupId,
    categoryId: category?.id ?? base.categoryId,
    unitId: draft.createUnitId ?? category?.unitId ?? base.unitId,
    system: false,
  }
  // The record's group id is used and not the draft's, because the draft's may be null and the
  // base's has then filled in.
  const shown = withGroupName(drill, setting.groupById(drill.groupId))
  return { drill: shown, name: names.desc, subtitle: pickName(equipmentNames(draft), setting.language) }
}
