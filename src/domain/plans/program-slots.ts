import type { ProgramExerciseState, ProgressionContext, SlotTargets } from './program-types'

type SlotIdentity = Pick<
  ProgramExerciseState,
  'id' | 'sourceExerciseInstanceId' | 'programId' | 'sessionId' | 'sourceIndex'
>
type NextTargets = Pick<
  ProgramExerciseState,
  'nextSuggestedWeight' | 'nextRepMin' | 'nextRepMax' | 'progressionContext'
>

/** The identity of the exercise at `index` (from 0) in a program's session. */
export function buildProgramSlotId(programId: string, sessionId: string, index: number): string {
  if (!programId || !sessionId || !Number.isInteger(index) || index < 0) {
    throw new Error('Invalid program exercise slot identity')
  }
  return `program:${programId}:${sessionId}:${index}`
}

export function assertProgramSlotIdentity(state: SlotIdentity): void {
  const slotId = buildProgramSlotId(state.programId, state.sessionId, state.sourceIndex)
  if (state.id !== slotId || state.sourceExerciseInstanceId !== slotId) {
    throw new Error(`Program exercise state ${state.id} has inconsistent slot identity`)
  }
}

export function slotTargetSignature(slot: SlotTargets): string {
  return JSON.stringify([slot.repMin, slot.repMax, slot.targetRirMin, slot.targetRirMax])
}

function progressionTargetSignature(state: NextTargets): string {
  return JSON.stringify([state.nextSuggestedWeight, state.nextRepMin, state.nextRepMax])
}

/** Whether the state's next targets are still the ones that its context was recorded with. */
export function hasCurrentProgressionContext(state: NextTargets): boolean {
  return state.progressionContext?.targetSignature === progressionTargetSignature(state)
}

/**
 * The highest `repMin` of an ordinary plan. A higher one was planned for a training location whose heaviest weight is
 * too light for the lifter. Heavier weights take `rangeAboveLightLoads` instead.
 */
const mostPlannedRepMin = 15
const rangeAboveLightLoads = { repMin: 12, repMax: 20 }

/** The slot with the range for weights that are heavy enough. */
export function withUsualRange<Slot extends Pick<SlotTargets, 'repMin' | 'repMax'>>(slot: Slot): Slot {
  return (slot.repMin ?? 0) > mostPlannedRepMin ? { ...slot, ...rangeAboveLightLoads } : slot
}

/** The slot with the range of who is too heavy, with the body alone, for as many repetitions as planned. */
export function withLoweredRange<Slot extends Pick<SlotTargets, 'repMin' | 'repMax'>>(
  slot: Slot,
  { nextRepMin, nextRepMax }: Pick<NextTargets, 'nextRepMin' | 'nextRepMax'>,
): Slot {
  const isLowered = nextRepMax !== null && nextRepMax < (slot.repMin ?? 0)
  return isLowered ? { ...slot, repMin: nextRepMin, repMax: nextRepMax } : slot
}

/** Whether the exercise is to earn its next load with more repetitions than its plan would usually ask for. */
export function hasRaisedRange({ nextRepMax, progressionContext }: NextTargets): boolean {
  const { repMax = null } = progressionContext ? withUsualRange(progressionContext) : {}
  return repMax !== null && (nextRepMax ?? 0) > repMax
}

export function withProgressionContext<State extends NextTargets>(
  state: State,
  { repMin, repMax, targetRirMin, targetRirMax }: SlotTargets,
  lastProgressedAt: string | null,
): State & { progressionContext: ProgressionContext } {
  const targetSignature = progressionTargetSignature(state)
  return {
    ...state,
    progressionContext: { repMin, repMax, targetRirMin, targetRirMax, lastProgressedAt, targetSignature },
  }
}
