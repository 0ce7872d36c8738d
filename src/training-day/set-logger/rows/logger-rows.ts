import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { isDraftLogged } from '@/domain/sets/typed-set'
import { resolveAllowedWorkSteps } from '@/planning/prescription/allowed-work-steps'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import {
  loggedSetSyncState,
  matchSetLoggerState,
  type SetLoggerContext,
} from '@/training-day/prescription/logger-context'
import type { SetLoggerDraft, SetLoggerState, SuggestionKind } from '../drafts/draft-types'
import { draftHasInput, findSuggestionDraft, isFieldConfirmed, isWarmupDraft } from '../drafts/draft-values'
import type { LoggerDraftRow, LoggerLoggedRow, LoggerOpenRow, LoggerSuggestionRow, SetLoggerRow } from './row-types'

export interface SetLoggerRowsRequest {
  context: SetLoggerContext
  prescription: ExercisePrescription | null
  /** Logged sets of any drill. */
  exercises: readonly LoggedSet[]
  localState: SetLoggerState
  warmupSkipped: boolean
  includeEditorDrafts?: boolean
}

export const loggedRowKey = (setId: string): string => `logged:${setId}`
export const draftRowKey = (draftId: string): string => `draft:${draftId}`
const stepRowKey = (kind: SuggestionKind, setNumber: number): string => `suggestion:${kind}:${kind}:${setNumber}`

/**
 * A set that is being filled in keeps its row's key, and so its card, stage and pads, also when its step goes: switched
 * off, hidden, or logged meanwhile on another phone.
 */
function keyOfDraftRow({ draftId, suggestionKind, suggestionOrdinal }: SetLoggerDraft): string {
  const isOfStep = suggestionKind !== 'manual' && suggestionOrdinal !== null
  return isOfStep ? stepRowKey(suggestionKind, suggestionOrdinal) : draftRowKey(draftId)
}

export function loggedSetsForContext(
  sets: readonly LoggedSet[],
  { dayId, drillId, sourceExerciseInstanceId }: Omit<SetLoggerContext, 'sourceRevision'>,
): LoggedSet[] {
  return sortLoggedSets(
    sets.filter(
      (set) =>
        set.dayId === dayId && set.drillId === drillId && set.sourceExerciseInstanceId === sourceExerciseInstanceId,
    ),
  )
}

function assertOwnInputs({ context, prescription, localState }: SetLoggerRowsRequest): void {
  if (!matchSetLoggerState(localState, context)) throw new Error('Set logger state belongs to another context')
  const identity = ['drillId', 'sourceExerciseInstanceId', 'sourceRevision'] as const
  if (prescription && identity.some((field) => prescription[field] !== context[field])) {
    throw new Error('Exercise prescription belongs to another set logger context')
  }
}

function loggedRowOf(exercise: LoggedSet): LoggerLoggedRow {
  return { rowType: 'logged', key: loggedRowKey(exercise.id), exercise, syncState: loggedSetSyncState(exercise) }
}

/** A set that the lifter has begun on their own stands in for the next suggested one. */
function consumesWorkStep(draft: SetLoggerDraft): boolean {
  const fields = ['weight', 'addonWeight', 'repetitions'] as const
  return draft.suggestionKind === 'manual' && fields.some((field) => isFieldConfirmed(draft, field))
}

/** Begun work sets whose steps another phone has logged. They go on as the next ones of the plan. */
function overtakenDrafts(drafts: readonly SetLoggerDraft[], completedWorkSetCount: number): SetLoggerDraft[] {
  return drafts.filter(
    (draft) =>
      draft.suggestionKind === 'work' &&
      (draft.suggestionOrdinal ?? Infinity) <= completedWorkSetCount &&
      draftHasInput(draft),
  )
}

function suggestionRowsOf(
  { prescription, localState, warmupSkipped }: SetLoggerRowsRequest,
  drafts: readonly SetLoggerDraft[],
): LoggerSuggestionRow[] {
  if (!prescription || !localState.suggestionsEnabled) return []
  const rowOf = <Kind extends SuggestionKind, Step extends { id: string; setNumber: number }>(
    kind: Kind,
    step: Step,
    draft = findSuggestionDraft(drafts, kind, step.setNumber),
  ) => ({
    rowType: 'suggestion' as const,
    key: draft ? keyOfDraftRow(draft) : stepRowKey(kind, step.setNumber),
    suggestionId: step.id,
    suggestionKind: kind,
    ordinal: step.setNumber,
    guidance: step,
    draft,
  })
  const warmups = prescription.remainingWarmupSteps.filter(
    (step) => !warmupSkipped && !localState.hiddenWarmupSuggestionIds.includes(step.id),
  )
  const allowed = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: localState.workSetCountOverride })
  const work = allowed.remainingWorkSteps.slice(drafts.filter(consumesWorkStep).length)
  const overtaken = overtakenDrafts(drafts, prescription.completedWorkSetCount)
  return [
    ...warmups.map((step) => rowOf('warmup', step)),
    ...work.map((step, index) => rowOf('work', step, overtaken[index])),
  ]
}

/** The logged sets, then the drafts, then what is still suggested. Throws on a state or prescription of another context. */
export function buildSetLoggerRows(request: SetLoggerRowsRequest): SetLoggerRow[] {
  assertOwnInputs(request)
  const { context, exercises, localState, warmupSkipped, includeEditorDrafts = false } = request
  const logged = loggedSetsForContext(exercises, context)
  const drafts = localState.drafts.filter(
    (draft) =>
      !isDraftLogged(draft, logged) &&
      (includeEditorDrafts || !draft.editorOnly) &&
      !(warmupSkipped && draft.suggestionKind === 'warmup'),
  )
  const suggestions = suggestionRowsOf(request, drafts)
  const draftRows = drafts
    .filter((draft) => !suggestions.some((row) => row.draft === draft))
    .map((draft): LoggerDraftRow => ({ rowType: 'draft', key: keyOfDraftRow(draft), draft }))
  return [...logged.map(loggedRowOf), ...draftRows, ...suggestions]
}

export function isPlanFullyLogged(prescription: ExercisePrescription, rows: readonly SetLoggerRow[]): boolean {
  return (
    prescription.projectionState === 'ready' &&
    prescription.completedWorkSetCount > 0 &&
    rows.every((row) => row.rowType === 'logged' && row.syncState !== 'failed')
  )
}

export interface SuggestedPlanRequest {
  dayId: string
  prescription: ExercisePrescription | null | undefined
  state: SetLoggerState | null | undefined
  exercises: readonly LoggedSet[]
  guidanceMode: TrainingMode
  warmupSkipped: boolean
}

export function isSuggestedPlanComplete({
  dayId,
  prescription,
  state,
  exercises,
  guidanceMode,
  warmupSkipped,
}: SuggestedPlanRequest): boolean {
  if (!prescription || guidanceMode === 'free') return false
  const { drillId, sourceExerciseInstanceId, sourceRevision } = prescription
  const context = { dayId, drillId, sourceExerciseInstanceId, sourceRevision }
  const ownState = matchSetLoggerState(state, context)
  if (!ownState) return false
  const localState = { ...ownState, suggestionsEnabled: true }
  const rows = buildSetLoggerRows({ context, prescription, exercises, localState, warmupSkipped })
  return isPlanFullyLogged(prescription, withoutEmptyDrafts(rows))
}

export function isOpenRow(row: SetLoggerRow): row is LoggerOpenRow {
  return row.rowType !== 'logged'
}

/** Beside suggestions, a draft that holds nothing is only what an opened card has left behind. */
export function withoutEmptyDrafts(rows: readonly SetLoggerRow[]): SetLoggerRow[] {
  return rows.filter((row) => row.rowType !== 'draft' || draftHasInput(row.draft))
}

/** An earlier step returns when its set is deleted or refused. What the lifter has begun since then goes before it. */
export function withBegunSetsFirst(rows: readonly SetLoggerRow[]): SetLoggerRow[] {
  const isUntouched = (row: SetLoggerRow) => isOpenRow(row) && !(row.draft && draftHasInput(row.draft))
  return [...rows.filter((row) => !isUntouched(row)), ...rows.filter(isUntouched)]
}

export function firstOpenRow(rows: readonly SetLoggerRow[]): LoggerOpenRow | null {
  return rows.find(isOpenRow) ?? null
}

export function firstSuggestionRow(rows: readonly SetLoggerRow[]): LoggerSuggestionRow | null {
  return rows.find((row) => row.rowType === 'suggestion') ?? null
}

export function rowDraft(row: SetLoggerRow | null | undefined): SetLoggerDraft | null {
  return row && isOpenRow(row) ? row.draft : null
}

export function isWarmupRow(row: SetLoggerRow): boolean {
  if (row.rowType === 'logged') return isWarmupSet(row.exercise)
  return row.rowType === 'draft' ? isWarmupDraft(row.draft) : row.suggestionKind === 'warmup'
}

/** Whether the row will be logged as a warm-up: a chosen RIR overrules what was suggested. */
export function rowWarmupFlag(row: SetLoggerRow): boolean {
  const draft = rowDraft(row)
  return draft && isFieldConfirmed(draft, 'rir') ? isWarmupSet(draft.values) : isWarmupRow(row)
}
