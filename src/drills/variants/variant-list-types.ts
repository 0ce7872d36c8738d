import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { IconKind } from '@/ui/icons/icon-kinds'

/** What a list of drills is for. */
export type DrillActionMode = 'select' | 'favorite'

/** A locked drill is in the workout already and can't be unticked. */
export type DrillSelectionState = 'selected' | 'unselected' | 'locked'

/** The variants of a group that share their primary equipment. */
export interface VariantEquipmentSection {
  id: string
  equipmentKey: string | null
  /** The empty text draws no heading. */
  label: string
  drills: readonly DrillRecord[]
  /** Some drill of it can be done at the current training location. */
  available: boolean
  /** The drills are of several families, so no new variant is offered with them. */
  isMixed?: boolean
}

/** How the rows of a variant list look and act. */
export interface VariantRowSettings {
  actionMode: DrillActionMode
  isFavorite: (drillId: number) => boolean
  showFavoriteAction?: boolean
  showSelectionAction?: boolean
  showSelectionIndicator?: boolean
  selectionActionIcon?: IconKind | null
  selectionActionLabel?: string | null
  selectionState: (drillId: number) => DrillSelectionState | null
  selectionLabel: (drillId: number) => string | null
  injuryWarningLabel: (drill: DrillRecord) => string | null
  isDrillAvailable: (drill: DrillRecord) => boolean
  /** A tap on the row selects the drill instead of opening its page. */
  selectOnPrimaryAction?: boolean
}

export interface VariantRowEvents {
  openInfo: [drillId: number]
  toggleSelection: [drillId: number]
  toggleFavorite: [drillId: number]
}
