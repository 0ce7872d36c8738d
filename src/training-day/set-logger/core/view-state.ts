import { isFiniteNumber, isOneOf, isPositiveNumber, isRecord, isWholeBetween } from '@/domain/basics/unknown-values'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import { isUnitId } from '@/domain/units/tracking-types'
import { withFirstDayId } from '@/services/day-ids'
import type { SetLoggerContext } from '@/training-day/prescription/logger-context'
import { loadLoggerRecord, removeLoggerRecord, saveLoggerRecord } from '@/training-day/set-logger/drafts/stored-records'
import type { WorkSetStep } from '../goals/setup-controls'

const deckStages = ['weight', 'repetitions', 'duration', 'distance', 'rir', 'summary'] as const
export type DeckStage = (typeof deckStages)[number]
export type EntryStage = Exclude<DeckStage, 'summary'>

const roundLoggingModes = ['stopwatch', 'countdown', 'manual', 'none'] as const
export type RoundLoggingMode = (typeof roundLoggingModes)[number]

export const maxWorkSetTarget = 99
export const maxCountdownMinutes = 1439
export const maxCountdownSeconds = 86_399
const maxGuidedHoldSeconds = 120

/** Where the lifter stands in the deck of one exercise of one day. */
export interface LiveDeckViewState {
  schemaVersion: 1
  contextKey: string
  /** Null before a card is opened and on the summary. */
  activeCardKey: string | null
  stage: DeckStage
  /** The index of the first weight choice of the visible page. */
  weightPage: number
  started: boolean
  /** The number of work sets aimed for in free training. */
  workSetTarget: number | null
  warmupSkipped: boolean
  roundLoggingMode: RoundLoggingMode
  countdownMinutes: number | null
  countdownSeconds: number | null
  guidedHoldSeconds?: number
  /** The logged set after which rest is shown even inside a superset round. */
  restAfterExerciseId: string | null
  savedAt: number
}

/** The fields of a deck that is not started and has no card open. */
const closedDeck = { started: false, activeCardKey: null, stage: 'weight', weightPage: 0 } as const

/** Without the source's revision, so that a re-planned exercise keeps its place in the deck. */
export function liveDeckContextKey(context: Omit<SetLoggerContext, 'sourceRevision'>): string {
  const { dayId, drillId, sourceExerciseInstanceId } = withFirstDayId(context)
  return `live-set-deck:${JSON.stringify([dayId, drillId, sourceExerciseInstanceId])}`
}

export function liveDeckStorageKey(contextKey: string): string {
  return `set-logger-live-deck:v1:${contextKey}`
}

export function countdownTimeOf(seconds: number): { countdownMinutes: number; countdownSeconds: number } {
  return { countdownMinutes: Math.floor(seconds / 60), countdownSeconds: seconds % 60 }
}

export function defaultLiveDeckViewState(
  contextKey: string,
  plannedDurationSeconds?: number | null,
): LiveDeckViewState {
  const fresh: LiveDeckViewState = {
    schemaVersion: 1,
    contextKey,
    ...closedDeck,
    workSetTarget: null,
    warmupSkipped: false,
    roundLoggingMode: 'stopwatch',
    countdownMinutes: null,
    countdownSeconds: null,
    restAfterExerciseId: null,
    savedAt: Date.now(),
  }
  if (!isPositiveNumber(plannedDurationSeconds)) return fresh
  const seconds = Math.min(Math.floor(plannedDurationSeconds), maxCountdownSeconds)
  return { ...fresh, roundLoggingMode: 'countdown', ...countdownTimeOf(seconds) }
}

function parseViewState(stored: Record<string, unknown>, contextKey: string): LiveDeckViewState | null {
  const { activeCardKey, stage, weightPage, started, guidedHoldSeconds, savedAt } = stored
  const { warmupSkipped = false, roundLoggingMode = 'stopwatch', restAfterExerciseId = null } = stored
  const { countdownMinutes = null, countdownSeconds = null } = stored
  const isValid =
    stored.schemaVersion === 1 &&
    stored.contextKey === contextKey &&
    (activeCardKey === null || typeof activeCardKey === 'string') &&
    isOneOf(deckStages, stage) &&
    isWholeBetween(weightPage, 0, Infinity) &&
    typeof started === 'boolean' &&
    typeof warmupSkipped === 'boolean' &&
    isOneOf(roundLoggingModes, roundLoggingMode) &&
    (countdownMinutes === null || isWholeBetween(countdownMinutes, 0, maxCountdownMinutes)) &&
    (countdownSeconds === null || isWholeBetween(countdownSeconds, 0, 59)) &&
    (guidedHoldSeconds === undefined || isWholeBetween(guidedHoldSeconds, 1, maxGuidedHoldSeconds)) &&
    (restAfterExerciseId === null || (typeof restAfterExerciseId === 'string' && restAfterExerciseId.trim() !== '')) &&
    isFiniteNumber(savedAt)
  if (!isValid) return null
  return {
    schemaVersion: 1,
    contextKey,
    activeCardKey,
    stage,
    weightPage,
    started,
    workSetTarget: normalizeWorkSetTarget(stored.workSetTarget),
    warmupSkipped,
    roundLoggingMode,
    countdownMinutes,
    countdownSeconds,
    ...(guidedHoldSeconds === undefined ? {} : { guidedHoldSeconds }),
    restAfterExerciseId,
    savedAt,
  }
}

interface ReadOptions {
  /** Seeds the countdown when nothing valid is stored. */
  plannedDurationSeconds?: number | null
  /** Leaves an invalid record in place. */
  readOnly?: boolean
}

export function readLiveDeckViewState(
  contextKey: string,
  { plannedDurationSeconds, readOnly = false }: ReadOptions = {},
): LiveDeckViewState {
  const storageKey = liveDeckStorageKey(contextKey)
  const stored = loadLoggerRecord(storageKey)
  if (isRecord(stored)) {
    const state = parseViewState(stored, contextKey)
    if (state) return state
    if (!readOnly) removeLoggerRecord(storageKey)
  }
  return defaultLiveDeckViewState(contextKey, plannedDurationSeconds)
}

/** False when the device refuses the write. */
export function persistLiveDeckViewState(state: LiveDeckViewState): boolean {
  return saveLoggerRecord(liveDeckStorageKey(state.contextKey), { ...state, savedAt: Date.now() })
}

/** The changed state once it is stored; null when the write is refused. */
export function storeLiveDeckChanges(
  state: LiveDeckViewState,
  changes: Partial<LiveDeckViewState>,
): LiveDeckViewState | null {
  const changed = { ...state, ...changes, savedAt: Date.now() }
  return persistLiveDeckViewState(changed) ? changed : null
}

export function normalizeWorkSetTarget(value: unknown): number | null {
  return isWholeBetween(value, 1, maxWorkSetTarget) ? value : null
}

/** `minimum` is the number of work sets done or under way; a step below it clears the target. */
export function stepWorkSetTarget(target: number | null, step: WorkSetStep, minimum = 0): number | null {
  const current = target ?? 0
  if (step === 1) return Math.min(Math.max(current, minimum) + 1, maxWorkSetTarget)
  return current - 1 < minimum ? null : normalizeWorkSetTarget(current - 1)
}

export function setLiveDeckWorkSetTarget(
  state: LiveDeckViewState,
  step: WorkSetStep,
  minimum: number,
): LiveDeckViewState | null {
  const workSetTarget = stepWorkSetTarget(normalizeWorkSetTarget(state.workSetTarget), step, minimum)
  return storeLiveDeckChanges(state, { workSetTarget })
}

export function skipLiveDeckWarmups(state: LiveDeckViewState): LiveDeckViewState | null {
  return storeLiveDeckChanges(state, { warmupSkipped: true, activeCardKey: null, stage: 'weight', weightPage: 0 })
}

/** Not stored; the caller does that. */
export function resetLiveDeckViewState(state: LiveDeckViewState): LiveDeckViewState {
  return { ...state, ...closedDeck, stage: state.stage === 'summary' ? 'summary' : 'weight', warmupSkipped: false }
}

/** Coming from the superset partner, the lifter wants the next set and not the summary of the last one. */
export function clearSummaryForSupersetEntry(state: LiveDeckViewState): LiveDeckViewState {
  return state.stage === 'summary' ? { ...state, ...closedDeck, restAfterExerciseId: null } : state
}

export function summaryStageView(state: LiveDeckViewState): LiveDeckViewState {
  return { ...state, activeCardKey: null, stage: 'summary' }
}

export type SetLoggerPresentation = 'deck' | 'table'

export function setLoggerPresentationFor(
  entryMode: EntryMode | null | undefined,
  unitId: number | null | undefined,
): SetLoggerPresentation {
  return entryMode !== 'historical' && isUnitId(unitId) ? 'deck' : 'table'
}
