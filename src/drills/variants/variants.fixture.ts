/*
 * Holds the catalogue, group and drills that variant tests share. It extends the general catalogue
 * fixture, replacing just the parts that decide which equipment is offered.
 */
import {
  buildTestDrill,
  buildTestDrillGroup,
  equipmentRow,
  muscleRow,
  testEquipmentCatalog,
} from '@/domain/catalog/catalog.fixture'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'

/**
 * These keys get a selector node as well as a movement pattern. Cable gets the pattern alone, so
 * it can play equipment that is known but not offered.
 */
const offeredKeys = ['dumbbell', 'barbell', 'pull_up_bar']
const { equipmentMetaByKey } = testEquipmentCatalog

/** Variants can be made on the barbell, on dumbbells, which are counted, and on a bar without a body-weight share. */
export const variantEquipment: EquipmentCatalog = {
  ...testEquipmentCatalog,
  equipmentMetaByKey: {
    ...equipmentMetaByKey,
    pull_up_bar: { labelEn: 'bar', labelNo: 'stang', selectorNodeKey: 'pull_up_bar', modalityKey: 'calisthenics' },
  },
  selectorTreeNodeMetaByKey: Object.fromEntries(
    offeredKeys.map((key) => [
      key,
      { key, labelEn: key, labelNo: key, scope: 'primary', selectableInDrillCreate: true, selectableInSelector: true },
    ]),
  ),
  drillCreateMovementPatternsByEquipmentKey: Object.fromEntries(
    [...offeredKeys, 'cable'].map((key) => [key, ['horizontal_push']]),
  ),
}

/**
 * The spaces around the label let a test show that base labels are trimmed.
 */
export const pressGroup = buildTestDrillGroup({
  defaultBaseLabelNo: ' Benkpress ',
  defaultUnitId: 1,
  defaultMuscleGroups: [muscleRow(1)],
})
export const barbellPress = buildTestDrill({ baseLabelNo: 'Benkpress' })
/**
 * Its own id keeps it apart from barbellPress, which has the default id 1.
 */
export const cablePress = buildTestDrill({ id: 2, equipmentDetails: [equipmentRow('cable')] })
