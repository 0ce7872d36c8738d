import type { PlyoMovementPreset } from '@/domain/catalog/catalog-payload'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale, CatalogLocale } from '@/locales/manifest'
import type { DrillCategory } from '../flow/drill-categories'
import type { DrillEditorContext, DrillFieldPolicy } from './field-policy'
import type { CreateBucket } from './wizard-steps'

export interface DrillEditorProps {
  /** The drill being edited. */
  drill?: DrillRecord
  mode?: 'create' | 'edit'
  /** The edited drill's; when creating, the one that the drill flow shows. */
  category?: DrillCategory
  initialCreateWizardBucket?: CreateBucket | null
  /** The drill from which a new variant takes its equipment. */
  initialSeedDrillId?: number | null
  /** The group that receives a new variant. */
  initialGroupId?: number | null
  /** The host is storing the drill. */
  saving?: boolean
  wizardRouteStep?: string | null
}

/** What the editor's rules read beside the draft. */
export interface EditorSetting {
  kind: DrillEditorContext['kind']
  policy: DrillFieldPolicy
  /** Only in an edit. */
  drill: DrillRecord | null
  hostCategory: DrillCategory | null
  language: AppLocale
  drillLanguage: CatalogLocale
  bodyVariant: BodyVariant | null
  equipment: EquipmentCatalog | null
  groups: readonly DrillGroupRecord[]
  muscleGroups: readonly MuscleGroupRecord[]
  plyoPresets: readonly PlyoMovementPreset[]
  /** The drills that the lifter has not hidden. */
  visibleDrills(): readonly DrillRecord[]
  drillById(id: number | null): DrillRecord | null
  groupById(id: number | null): DrillGroupRecord | null
  categoryById(id: number | null | undefined): DrillCategory | null
}

export function drillEditorContextOf({ mode, drill, initialGroupId }: DrillEditorProps): DrillEditorContext {
  if (mode !== 'create') return { kind: 'edit', drillId: drill?.id ?? null }
  return initialGroupId ? { kind: 'existing_group', groupId: initialGroupId } : { kind: 'new_group' }
}
