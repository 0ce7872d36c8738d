import type { NeighbourLoads } from '@/domain/equipment/loads/ladder-neighbours'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { WeightUnit } from '@/domain/units/load-value'
import type { DraftNumericField, SetDraftValues, SetEditDraft, SetLoggerDraft } from '../drafts/draft-types'

/** A control of an editor row. */
export type EditorField = DraftNumericField | 'rir' | 'note'

/** What a row offers to the rows below it. */
export interface SetInputSnapshot {
  values: SetDraftValues
  weightUnit: WeightUnit
  displayItemCount: number
  hasInput: boolean
}

/** What the logger hands to every set editor. `saveEdit` and `registerDraft` give a message when they fail. */
export interface SetEditorBindings {
  exercises: readonly LoggedSet[]
  drafts: readonly SetLoggerDraft[]
  unitId: number
  /** The items that a new row's weight stands for. */
  inputItemCount: number
  weightUnit: WeightUnit
  supportsRir: boolean
  showLoadColumn: boolean
  /** The load is weight added to the body's. */
  calisthenics: boolean
  assisted: boolean
  disabled: boolean
  /** The workout has ended, and takes no changes until it is reopened. */
  dayClosed: boolean
  closable?: boolean
  equipmentCountForExercise: (set: LoggedSet) => number
  saveEdit: (set: LoggedSet, draft: SetEditDraft, weightUnit: WeightUnit) => Promise<string | null>
  removeSet: (setId: string) => Promise<boolean>
  saveOrder: (setIds: readonly string[]) => Promise<boolean>
  registerDraft: (draft: SetEditDraft) => Promise<string | null>
  resolveAdjacentWeights: (value: number | null, unit: WeightUnit, itemCount: number) => NeighbourLoads
  addDraft: (values?: SetDraftValues) => void
  updateDraft: (draft: SetEditDraft) => void
  discardDraft: (draftId: string) => void
  discardDrafts: (draftIds: readonly string[]) => boolean
}

/** A row is either a logged set's (`exercise`) or a draft's (`registrationDraft`). */
export interface EditRowProps {
  /** The number in front: "2", or "W1" for a warm-up. */
  marker?: { label: string; look: 'logged' | 'warmup' | 'planned' }
  exercise?: LoggedSet
  registrationDraft?: SetLoggerDraft
  /** For a draft; a logged set has its own, and that also decides about its RIR. */
  unitId?: number
  supportsRir?: boolean
  showLoadColumn?: boolean
  /** Another row has an added weight. One without keeps its place free. */
  keepsLoadPlace?: boolean
  calisthenics?: boolean
  assisted?: boolean
  displayItemCount: number
  weightUnit: WeightUnit
  showLabels?: boolean
  disabled?: boolean
  /** This is the row that may open its keypad. */
  numericActive?: boolean
  /** There are rows below to copy a value to. */
  copyNumericBelow?: boolean
  saveEdit?: SetEditorBindings['saveEdit']
  registerDraft?: SetEditorBindings['registerDraft']
  resolveAdjacentWeights?: SetEditorBindings['resolveAdjacentWeights']
}

export interface EditRowHandle {
  focus(field: EditorField): Promise<void>
  save(): Promise<boolean>
  reset(): void
  closeKeyboard(): void
  getInputSnapshot(): SetInputSnapshot
  applyCopiedNumericField(snapshot: SetInputSnapshot, field: DraftNumericField): void
}
