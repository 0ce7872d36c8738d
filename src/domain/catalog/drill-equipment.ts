import { distinct } from '../basics/lists'
import { positiveWholeOrNull } from '../basics/unknown-values'
import type { DrillEquipmentDetail, DrillRecord, EquipmentRole } from './drill-record'

/** Anything that lists equipment by role: a drill, a planned exercise or a draft. */
export interface EquippedDrill extends Partial<Pick<DrillRecord, 'calisthenics' | 'defaultEquipmentCount'>> {
  equipmentDetails?: readonly (Pick<DrillEquipmentDetail, 'equipmentKey' | 'role'> & Partial<DrillEquipmentDetail>)[]
}

type MaybeDrill = EquippedDrill | null | undefined

function keysInRoles(drill: MaybeDrill, ...roles: EquipmentRole[]): string[] {
  const rows = drill?.equipmentDetails?.filter((row) => row.equipmentKey && roles.includes(row.role)) ?? []
  return distinct(rows.map((row) => row.equipmentKey))
}

export function primaryEquipmentKey(drill: MaybeDrill): string | null {
  return drill?.equipmentDetails?.find((row) => row.role === 'primary' && row.equipmentKey)?.equipmentKey ?? null
}

/** The lifter's own name for what all these drills are done with; null where some are done with something else. */
export function sharedOwnEquipmentName(drills: readonly Pick<DrillRecord, 'customEquipment'>[]): string | null {
  const [name, ...others] = distinct(drills.map(({ customEquipment }) => customEquipment?.label ?? null))
  return others.length > 0 ? null : (name ?? null)
}

/** The primary equipment and its required supports. */
export function listCoreEquipmentKeys(drill: MaybeDrill): string[] {
  return keysInRoles(drill, 'primary', 'required_support')
}

export function listRequiredSupportKeys(drill: MaybeDrill): string[] {
  return keysInRoles(drill, 'required_support')
}

export function listAttachmentKeys(drill: MaybeDrill): string[] {
  return keysInRoles(drill, 'attachment')
}

/** Everything the drill needs; equipment that only adds load is left out. */
export function listDrillEquipmentKeys(drill: MaybeDrill): string[] {
  return keysInRoles(drill, 'primary', 'required_support', 'attachment')
}

export function isBodyweightOnlyDrill(drill: MaybeDrill): boolean {
  return Boolean(drill?.calisthenics) && listCoreEquipmentKeys(drill).length === 0
}

/** How many items of that equipment the drill uses at a time, such as two dumbbells. */
export function getDrillEquipmentCount(drill: MaybeDrill, equipmentKey: string | null | undefined): number {
  const key = equipmentKey?.trim()
  if (!drill || !key) return 1
  const optionalLoad = drill.equipmentDetails?.find((row) => row.role === 'optional_load' && row.equipmentKey === key)
  const primaryCount = key === primaryEquipmentKey(drill) ? drill.defaultEquipmentCount : null
  return positiveWholeOrNull(optionalLoad?.equipmentCount) ?? positiveWholeOrNull(primaryCount) ?? 1
}
