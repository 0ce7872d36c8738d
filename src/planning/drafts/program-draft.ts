import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isNonEmptyText, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { ProgramSplit } from '@/domain/plans/program-splits'
import type {
  GeneratedProgram,
  ProgramObjective,
  ProgramRecord,
  ProgramSessionRecord,
  ProgramSettings,
} from '@/domain/plans/program-types'
import type { TemplateSlotFilter } from '@/domain/plans/template-draft-types'

/** How the drill selector narrows its list to one slot. `excludedDrillIds` are the session's other drills. */
interface ProgramSlotFilter extends TemplateSlotFilter {
  categoryId: null
}

/** Why the drill selector is open. */
export interface ProgramSelectorIntent {
  mode: 'add' | 'replace'
  sessionKey: string
  /** The drill to replace; null when adding. */
  drillId: number | null
  returnStep?: '5' | '6'
  /** When adding: keep the session's exercises whatever is ticked. Otherwise the ticked ones become the session. */
  preserveExisting?: boolean
  filterMode?: 'slot'
  slotFilter?: ProgramSlotFilter
}

/** The wizard's answers, and the program made from them. */
export interface ProgramWizardAnswers {
  /** The program that is being edited; null while a new one is drafted. */
  editingProgramId: string | null
  /** The version of that program to which the draft holds changes. */
  editedVersion: string | null
  /** That program as the lifter found it: what has arrived from another phone since is none of their changes. */
  editedSettings: Pick<ProgramSettings, 'name' | 'durationWeeks' | 'equipmentProfileIds'> | null
  /** Empty while the lifter has given no name. */
  customName: string
  daysPerWeek: number
  minutesPerSession: number
  type: ProgramSplit
  durationWeeks: number
  objective: ProgramObjective
  /** 0 while none is chosen. */
  focusMuscleGroupId: number
  equipmentProfileIds: string[]
  /** The user chose it, so it no longer follows the recommendation. */
  typeTouched: boolean
  durationTouched: boolean
  /** Main slots that are switched off, such as "A:0". */
  hiddenExerciseSectionKeys: string[]
  preview: GeneratedProgram | null
  /** The user has changed the preview, so other locations no longer ask for a new one, and other answers ask first. */
  previewTouched: boolean
}

export interface ProgramWizardDraft extends ProgramWizardAnswers {
  selectorIntent: ProgramSelectorIntent | null
  batchSelectedDrillIds: number[]
}

export function createProgramWizardDraft(): ProgramWizardAnswers {
  return {
    editingProgramId: null,
    editedVersion: null,
    editedSettings: null,
    customName: '',
    daysPerWeek: 3,
    minutesPerSession: 60,
    type: 'full_body',
    durationWeeks: 8,
    objective: 'hypertrophy',
    focusMuscleGroupId: 0,
    equipmentProfileIds: [],
    typeTouched: false,
    durationTouched: false,
    hiddenExerciseSectionKeys: [],
    preview: null,
    previewTouched: false,
  }
}

/** A fingerprint of what can be edited in a program. */
export const programVersionOf = (
  { name, durationWeeks, equipmentProfileIds }: ProgramRecord,
  sessions: readonly ProgramSessionRecord[],
) =>
  canonicalHash([
    name,
    durationWeeks,
    equipmentProfileIds,
    sessions.map(({ id, sessionKey, exercises }) => [id, sessionKey, exercises]),
  ])

/** What survives a restart: the answers, but not what the selector was doing. */
export function toStoredProgramDraft(draft: ProgramWizardDraft): ProgramWizardAnswers {
  const { selectorIntent: _, batchSelectedDrillIds: __, ...answers } = draft
  return answers
}

export function isStoredProgramDraft(value: unknown): value is Partial<ProgramWizardAnswers> {
  const { editingProgramId, editedVersion, preview } = recordOrEmpty(value)
  const hasSessions = Array.isArray(recordOrEmpty(preview).sessions)
  if (editingProgramId === null) return hasSessions || preview === null
  return isNonEmptyText(editingProgramId) && isNonEmptyText(editedVersion) && hasSessions
}
