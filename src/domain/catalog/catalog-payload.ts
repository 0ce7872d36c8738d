import type { UnitId } from '../units/tracking-types'
import type { DrillTranslation, MuscleShare } from './drill-record'
import type { EquipmentCatalog } from './equipment-catalog'

export interface SuperCategory {
  id: number
  labelNo: string
  labelEn: string
  sortOrder?: number
}

export interface PlyoMovementPreset {
  key: string
  sortOrder: number
  labelNo: string
  labelEn: string
  descriptionNo: string
  descriptionEn: string
  muscleGroups: MuscleShare[]
  defaultUnitId: UnitId
}

/** "equipmentPairs" names equipment of which two are used at once, and only searches read it. */
export type CatalogMetadataKind = 'categories' | 'muscleGroups' | 'equipment' | 'equipmentPairs'

/** Labels by locale, then kind, then id. */
export type CatalogMetadataLocales = Record<string, Partial<Record<CatalogMetadataKind, Record<string, string>>>>

/** The texts of one system drill. */
export interface SystemDrillDetail {
  id: string
  data: {
    desc?: string | null
    instructions?: string[] | null
    techniqueCue?: string | null
    translations?: Record<string, DrillTranslation>
  }
}

/** The answer of "/fetch_catalog". Drills, muscle groups and drill groups are raw until normalised. */
export interface CatalogPayload {
  drills: unknown[]
  super_categories?: SuperCategory[]
  muscle_groups: unknown[]
  drill_groups: unknown[]
  metadataLocales?: CatalogMetadataLocales | null
  equipmentCatalog: EquipmentCatalog
  plyoMovementPresets?: PlyoMovementPreset[]
  catalogVersion: string
  catalogSourceHash?: string | null
  /** Sent when the source hash differs from that of the client's built-in texts. */
  systemDrillDetails?: SystemDrillDetail[]
}
