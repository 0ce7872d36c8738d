import * as v from 'valibot'
import { equipmentRoles, stimulusRoles, thumbnailVisualSources } from '@/domain/catalog/drill-record'
import { normalizeCustomEquipment } from '@/domain/catalog/normalize-drill'
import { isUnitId, type UnitId } from '@/domain/units/tracking-types'
import { catalogIdShape, numberShape, recordShape } from '../../calls/shapes'

const textOrNullShape = v.nullish(v.string(), null)
const numberOrNullShape = v.nullish(numberShape, null)
const flagShape = v.nullish(
  v.pipe(
    v.union([v.boolean(), v.picklist([0, 1])]),
    v.transform((flag) => Boolean(flag)),
  ),
  false,
)

const listShape = <Item extends v.GenericSchema>(item: Item) => v.nullish(v.array(item), () => [])

/** A row without its texts is no reason to refuse a drill: `normalizeDrill` leaves it out. */
const rowTextShape = v.fallback(v.string(), '')
const labelFields = { labelEn: rowTextShape, labelNo: rowTextShape }

const editableFields = {
  groupedDisplayNameEn: textOrNullShape,
  groupedDisplayNameNo: textOrNullShape,
  baseLabelEn: textOrNullShape,
  baseLabelNo: textOrNullShape,
  fulldesc: textOrNullShape,
  titleBadges: listShape(
    v.object({
      ...labelFields,
      kind: v.fallback(v.picklist(['modifier', 'equipment']), 'equipment'),
      renderStyle: v.fallback(v.nullable(v.literal('parenthetical')), null),
    }),
  ),
  nameModifiers: listShape(
    v.object({
      ...labelFields,
      modifierType: rowTextShape,
      renderStyle: v.fallback(v.literal('parenthetical'), 'parenthetical'),
      sortOrder: v.fallback(numberShape, 0),
    }),
  ),
  calisthenics: flagShape,
  machine: flagShape,
  percentOwnWeight: numberOrNullShape,
  movementPattern: textOrNullShape,
  loadModifier: textOrNullShape,
  customEquipment: v.nullish(
    v.pipe(
      recordShape,
      v.transform((raw) => normalizeCustomEquipment(raw)),
    ),
    null,
  ),
  equipmentDetails: listShape(
    v.object({
      equipmentKey: v.string(),
      role: v.picklist(equipmentRoles),
      equipmentCount: numberOrNullShape,
      usageEn: textOrNullShape,
      usageNo: textOrNullShape,
    }),
  ),
  muscleGroups: listShape(
    v.object({
      muscleGroupId: catalogIdShape,
      percentage: numberShape,
      stimulusFactor: v.pipe(numberShape, v.gtValue(0), v.maxValue(1)),
      stimulusRole: v.fallback(v.optional(v.picklist(stimulusRoles)), undefined),
    }),
  ),
}

export type EditableDrillFields = v.InferOutput<v.ObjectSchema<typeof editableFields, undefined>>

export const newDrillShape = v.object({
  ...editableFields,
  label: v.string(),
  categoryId: catalogIdShape,
  unitId: v.nullish(v.custom<UnitId>(isUnitId, 'Invalid tracking type')),
  image: textOrNullShape,
  defaultEquipmentCount: numberOrNullShape,
  equipmentVisualKey: textOrNullShape,
  groupTarget: v.optional(
    v.variant('kind', [
      v.object({ kind: v.literal('existing_group'), groupId: catalogIdShape }),
      v.object({ kind: v.literal('new_group'), label: v.nullish(v.string(), '') }),
    ]),
  ),
  clientDrillId: v.nullish(catalogIdShape),
  clientGroupId: v.nullish(catalogIdShape),
})

export const drillUpdateShape = v.object({
  ...editableFields,
  id: catalogIdShape,
  desc: v.string(),
  groupId: v.nullish(numberShape),
  thumbnailVisualSource: v.nullish(v.picklist(thumbnailVisualSources)),
})
