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

/** What only the languages besides English and Norwegian have, as for those two the catalogue's records hold it. */
export type WrittenLabelKind =
  /** Equipment of which two are used at once. */
  | 'equipmentPairs'
  /** The equipment and its sections, as they are called where a lifter ticks them off. */
  | 'equipmentNames'
  /** What belongs to a section. */
  | 'equipmentSections'
  | 'onboardingOptions'
  | 'loadPresets'

/** "equipment" is the word that the exercises' names use. */
export type CatalogMetadataKind = 'categories' | 'muscleGroups' | 'equipment' | WrittenLabelKind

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
