/*
 * Settles which pictures a new drill borrows and how a drill's thumbnail is then drawn. A new
 * drill's choice runs through borrowPictures, which labels pictures with the source they came from
 * and turns to initials when there are none. Drawing starts from that stored source: it decides
 * whether equipment is shown, which rows count and whether the base text may serve as caption.
 */
import { distinct } from '../basics/lists'
import { isNonEmptyText, isOneOf } from '../basics/unknown-values'
import { primaryEquipmentKey } from './drill-equipment'
import { type DrillRecord, equipmentRoles, type ThumbnailVisualSource, thumbnailVisualSources } from './drill-record'

export type DrillThumbnailFields = Pick<DrillRecord, 'exerciseImg' | 'exerciseStillImagePath' | 'thumbnailVisualSource'>

export function requireThumbnailVisualSource(value: unknown, context: string): ThumbnailVisualSource {
  if (isOneOf(thumbnailVisualSources, value)) return value
  throw new Error(`${context} requires an explicit thumbnailVisualSource.`)
}

/** The pictures of a new drill: its seed's on the same equipment, else those of a variant in its group. */
export function resolveDrillThumbnail({
  catalogDrills,
  seedDrill,
  groupId,
  equipmentKey,
}: {
  catalogDrills: readonly DrillRecord[]
  seedDrill?: DrillRecord | null
  groupId?: number | null
  equipmentKey?: string | null
}): DrillThumbnailFields {
  if (!equipmentKey) return borrowPictures(null, 'equipment_initials')
  // This return is final: a matching seed without a picture gives initials, not a search for a
  // variant.
  if (seedDrill && primaryEquipmentKey(seedDrill) === equipmentKey) return borrowPictures(seedDrill, 'exact')

  // A group id of 0 counts as missing, so the seed's group is used instead.
  const wantedGroupId = groupId || seedDrill?.groupId
  if (!wantedGroupId) return borrowPictures(null, 'equipment_initials')
  // The first match in catalogue order wins.
  const variant = catalogDrills.find(
    (drill) =>
      drill.groupId === wantedGroupId &&
      drill.id !== seedDrill?.id &&
      primaryEquipmentKey(drill) === equipmentKey &&
      isNonEmptyText(drill.exerciseImg),
  )
  return borrowPictures(variant, 'variant')
}

function borrowPictures(drill: DrillRecord | null | undefined, source: ThumbnailVisualSource): DrillThumbnailFields {
  if (!drill || !isNonEmptyText(drill.exerciseImg)) {
    return { exerciseImg: null, exerciseStillImagePath: null, thumbnailVisualSource: 'equipment_initials' }
  }
  return {
    exerciseImg: drill.exerciseImg,
    exerciseStillImagePath: drill.exerciseStillImagePath,
    thumbnailVisualSource: source,
  }
}

function isEquipmentVisualSource(source: ThumbnailVisualSource | null | undefined): boolean {
  return source === 'equipment_visual'
}

function showsEquipment(source: ThumbnailVisualSource): boolean {
  return isEquipmentVisualSource(source) || source === 'movement_equipment'
}

/** The equipment drawn on the thumbnail of one of the user's own drills. */
export function listThumbnailEquipmentKeys(
  drill: Pick<DrillRecord, 'system' | 'equipmentDetails' | 'customEquipment'>,
  source: ThumbnailVisualSource,
): string[] {
  if (drill.system || !showsEquipment(source)) return []
  // The filter makes a new array, so the sort leaves the drill's own list alone. With
  // "movement_equipment", rows [attachment, primary] give the primary key first; with
  // "equipment_visual" only the attachment's key remains.
  const keys = drill.equipmentDetails
    .filter((row) => row.role !== 'primary' || !isEquipmentVisualSource(source))
    .sort((first, second) => equipmentRoles.indexOf(first.role) - equipmentRoles.indexOf(second.role))
    .map((row) => row.equipmentKey)
  // Equipment that the user described stands in only when no row is left.
  if (keys.length === 0 && source === 'movement_equipment' && drill.customEquipment) {
    return [drill.customEquipment.baseEquipmentKey]
  }
  return distinct(keys)
}

/** The source to draw with: an own drill without a picture falls back to initials. */
export function effectiveThumbnailSource(
  drill: Pick<DrillRecord, 'system' | 'exerciseImg' | 'thumbnailVisualSource'>,
): ThumbnailVisualSource {
  const lacksPicture = !drill.system && !drill.exerciseImg && showsEquipment(drill.thumbnailVisualSource)
  return lacksPicture ? 'equipment_initials' : drill.thumbnailVisualSource
}

export function thumbnailCaption(
  source: ThumbnailVisualSource,
  baseText: string | null | undefined,
  modifierText: string | null | undefined,
): string | null {
  // The modifier text wins for every source, and an empty text counts as none.
  return modifierText || (isEquipmentVisualSource(source) && baseText) || null
}
