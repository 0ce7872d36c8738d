import { randomInt } from 'node:crypto'
import * as v from 'valibot'
import type { AddDrillReply, CustomDrillDraft, UpdateDrillsReply } from '@/domain/api/drill-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { ownVariantFamilyId } from '@/domain/catalog/equipment-meta'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { baseEquipmentKey, beforeAnyEdit, buildOwnDrill, buildOwnDrillGroup } from '@/domain/catalog/own-drill'
import { conflict, notFound, notYetKnown } from '../../calls/call-error'
import { defineChange } from '../../calls/define-call'
import type { Change } from '../../calls/user-scope'
import { drillUpdateShape, type EditableDrillFields, newDrillShape } from './own-drill-shapes'
import { readOwnDrillGroups, storeOwnDrill, storeOwnDrillGroup } from './own-drill-store'
import { systemCatalogue } from './system-catalogue'
import { readUserCatalogue, type UserCatalogue } from './user-catalogue'

/** In the form in which the device makes them. */
const newLocalId = ({ nowMs }: Change) => nowMs * 1000 + randomInt(1000)

/** A single row that names unknown equipment would make every device refuse the user's whole catalogue. */
function knownRowsOf(fields: EditableDrillFields, { equipmentCatalog, muscleGroups }: UserCatalogue) {
  return {
    equipmentDetails: fields.equipmentDetails.filter((row) =>
      Object.hasOwn(equipmentCatalog.equipmentMetaByKey, row.equipmentKey),
    ),
    muscleGroups: fields.muscleGroups.filter((row) => muscleGroups.some((group) => group.id === row.muscleGroupId)),
  }
}

/**
 * A variant may overtake the drill that founds its group: it then founds one, until the right one replaces it. A drill that
 * is made again names its group as it is known, and leaves it so.
 */
function foundsGroup(change: Change, { groupTarget }: CustomDrillDraft, { groupId }: DrillRecord): boolean {
  if (systemCatalogue().payload.drill_groups.some((group) => group.id === groupId)) return false
  const known = readOwnDrillGroups(change).find((group) => group.id === groupId)
  return !known || (groupTarget?.kind === 'new_group' && groupTarget.label !== known.label)
}

/** `catalogue` as it was before the change: see `readUserCatalogue`. */
export function createOwnDrill(
  change: Change,
  input: v.InferOutput<typeof newDrillShape>,
  catalogue: UserCatalogue,
): DrillRecord {
  const id = input.clientDrillId ?? newLocalId(change)
  const known = catalogue.drillsById.get(id)
  if (known?.system) throw conflict('drill_id_taken')
  // Made before, it may have been edited since.
  if (known) return known
  const draft: CustomDrillDraft = {
    ...input,
    ...knownRowsOf(input, catalogue),
    desc: input.label,
    clientGroupId: input.clientGroupId ?? newLocalId(change),
  }
  const drill = storeOwnDrill(change, buildOwnDrill(id, draft, catalogue))
  if (foundsGroup(change, draft, drill)) {
    storeOwnDrillGroup(change, buildOwnDrillGroup(draft, drill, catalogue.drillGroups))
  }
  return drill
}

const addDrill = defineChange(
  { method: 'POST', path: '/add_drill', input: newDrillShape },
  (change, input): AddDrillReply => ({
    success: true,
    ...createOwnDrill({ ...change, nowIso: beforeAnyEdit }, input, readUserCatalogue(change)),
  }),
)

/** `catalogue` as it was before the change. */
export function editOwnDrill(
  change: Change,
  update: v.InferOutput<typeof drillUpdateShape>,
  catalogue: UserCatalogue,
): void {
  const stored = catalogue.drillsById.get(update.id)
  // Its create may still be on its way, and a 404 would lose the edit.
  if (!stored) throw notYetKnown('drill')
  if (stored.system) throw notFound('own_drill')
  const fields = { ...update, ...knownRowsOf(update, catalogue) }
  const label = update.desc.trim() || stored.label
  const edited = normalizeDrill({
    ...stored,
    ...fields,
    label,
    desc: label,
    shortdesc: label,
    groupId: catalogue.drillGroups.find((group) => group.id === update.groupId)?.id ?? stored.groupId,
    variantFamilyId: ownVariantFamilyId(stored.id, baseEquipmentKey(fields), catalogue.equipmentCatalog),
    thumbnailVisualSource: update.thumbnailVisualSource ?? stored.thumbnailVisualSource,
    muscleGroups: fields.muscleGroups.map((share, index) => ({ ...share, id: index + 1 })),
  })
  storeOwnDrill(change, edited)
}

const updateDrills = defineChange(
  { method: 'PUT', path: '/update_drills', input: v.object({ drills: v.array(drillUpdateShape) }) },
  (change, { drills }): UpdateDrillsReply => {
    const catalogue = readUserCatalogue(change)
    for (const update of drills) editOwnDrill(change, update, catalogue)
    return { success: true, updatedAt: change.nowIso }
  },
)

export const ownDrillCalls = [addDrill, updateDrills]
