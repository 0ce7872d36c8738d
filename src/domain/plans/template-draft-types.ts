import type { MovementPattern } from '../naming/movement-patterns'
import type { SessionTemplateExercise } from './template-types'

export const suggestedTemplateKinds = ['full_body', 'upper', 'lower', 'push', 'pull', 'legs'] as const
export const templateWizardMinuteOptions = [30, 45, 60, 75, 90] as const

export type SuggestedTemplateKind = (typeof suggestedTemplateKinds)[number]
type TemplateWizardMinutes = (typeof templateWizardMinuteOptions)[number]

export interface TemplateDraftExercise extends SessionTemplateExercise {
  /** Identifies the exercise on screen while it is edited; never saved or sent. */
  _key: string
}

/** One suggested slot of a saved workout. */
export interface TemplateExerciseChoice {
  exercise: SessionTemplateExercise
  /** The slot's candidates, the generator's pick first. */
  options: SessionTemplateExercise[]
  muscleGroupIds: number[]
  movementPatterns: MovementPattern[]
}

/** How the drill selector narrows its list when one exercise is replaced. */
export interface TemplateSlotFilter {
  categoryId: number | null
  muscleGroupIds: number[]
  movementPatterns: string[]
  excludedDrillIds: number[]
}

/** Why the drill selector is open. `index` and `slotFilter` are null for "add". */
export interface TemplateSelectorIntent {
  mode: 'add' | 'replace'
  index: number | null
  slotFilter: TemplateSlotFilter | null
}

export interface TemplateCreateWizardState {
  selectedKind: SuggestedTemplateKind | 'custom' | null
  selectedMinutes: TemplateWizardMinutes | null
  equipmentProfileIds: string[]
  /** Identifies the inputs from which the choices were built. */
  suggestionInputSignature: string | null
  suggestedExerciseChoices: TemplateExerciseChoice[]
  /** Ascending positions of the choices that are in the draft; null while undecided. */
  includedSuggestedChoiceIndexes: number[] | null
  /** Drills that the user added beside the choices, in order of adding. */
  optionalExerciseIds: number[]
}

export interface SessionTemplateDraft {
  activeDraftKey: string | null
  /** The version of the saved workout that is being changed; null while a new one is made. */
  editedVersion: string | null
  draftName: string
  draftExercises: TemplateDraftExercise[]
  draftSuggestedKind: SuggestedTemplateKind | null
  isInlineEditing: boolean
  selectorIntent: TemplateSelectorIntent | null
  batchSelectedDrillIds: number[]
  createWizard: TemplateCreateWizardState
}

/** What survives a restart: the creation wizard's draft, or the changes to a saved workout. */
export interface PersistedTemplateWizardDraft
  extends Pick<SessionTemplateDraft, 'draftName' | 'draftSuggestedKind' | 'createWizard' | 'editedVersion'> {
  activeDraftKey: string
  draftExercises: SessionTemplateExercise[]
}
