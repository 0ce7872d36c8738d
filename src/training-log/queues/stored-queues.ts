import { finiteOrNull, isNonEmptyText, isWholeNumber } from '@/domain/basics/unknown-values'
import { buildProgramSlotId } from '@/domain/plans/program-slots'
import { sessionsPerSplit } from '@/domain/plans/program-splits'
import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import { instantOrQueueTime } from './entry-fields'
import type {
  ExerciseMutationState,
  FollowUpSave,
  PendingDayCreate,
  PendingDayMutation,
  PendingExerciseMutation,
  PendingProgramSessionCompletion,
  PendingSettingsMutation,
} from './queue-entries'

// A queue outlives the release that wrote it. These readers bring entries of older shapes up to date.

/** As a record, so that none can be forgotten: its entries would be lost at the next start. */
const exerciseKinds: Record<PendingExerciseMutation['kind'], true> = {
  add: true,
  save: true,
  delete: true,
  reorder: true,
  changeDrill: true,
}

function storedStateOf({ state, kind }: PendingExerciseMutation): ExerciseMutationState {
  const staysRejected = state === 'rejected_awaiting_refresh' && kind !== 'add' && kind !== 'save'
  return staysRejected || state === 'acknowledged_awaiting_projection' || state === 'refused' ? state : 'pending'
}

function readFollowUp(followUp: FollowUpSave, entry: PendingExerciseMutation): FollowUpSave {
  return {
    ...followUp,
    queuedAtMs: finiteOrNull(followUp.queuedAtMs) ?? entry.queuedAtMs,
    localSequence: finiteOrNull(followUp.localSequence) ?? entry.localSequence,
  }
}

function readExerciseEntry(stored: PendingExerciseMutation): PendingExerciseMutation {
  const queuedAtMs = finiteOrNull(stored.queuedAtMs) ?? 0
  const entry = {
    ...stored,
    queuedAtMs,
    state: storedStateOf(stored),
    localSequence: finiteOrNull(stored.localSequence) ?? queuedAtMs,
    acknowledgedSourceMutationRevision: finiteOrNull(stored.acknowledgedSourceMutationRevision),
    acknowledgedDayRevision: finiteOrNull(stored.acknowledgedDayRevision),
  }
  if (entry.kind === 'add') {
    entry.payload = { ...entry.payload, registeredAt: instantOrQueueTime(entry.payload.registeredAt, entry) }
    entry.postCreateSave &&= readFollowUp(entry.postCreateSave, entry)
  }
  if (entry.kind === 'save') entry.followUpSave &&= readFollowUp(entry.followUpSave, entry)
  return entry
}

export function readPersistedExerciseQueue(stored: readonly PendingExerciseMutation[]): PendingExerciseMutation[] {
  return stored.filter((entry) => Object.hasOwn(exerciseKinds, entry.kind)).map(readExerciseEntry)
}

function fitsItsSlot({ id, sourceExerciseInstanceId, programId, sessionId, sourceIndex }: ProgramExerciseState) {
  if (!isNonEmptyText(programId) || !isNonEmptyText(sessionId)) return false
  if (!isWholeNumber(sourceIndex) || sourceIndex < 0) return false
  const slotId = buildProgramSlotId(programId, sessionId, sourceIndex)
  return id === slotId && sourceExerciseInstanceId === slotId
}

function withPlannedDeload(program: ProgramRecord): ProgramRecord {
  return {
    ...program,
    deload: { ...program.deload, plannedSessions: sessionsPerSplit(program.type, program.daysPerWeek) },
  }
}

function readProgramCompletion(entry: PendingProgramSessionCompletion): PendingProgramSessionCompletion {
  const { program, previousProgram, exerciseStates, previousExerciseStates } = entry.projection
  // The mark must outlast the states it was given for: read again, their empty lists would pass as sound.
  const projectionStale =
    entry.projectionStale === true || ![...exerciseStates, ...previousExerciseStates].every(fitsItsSlot)
  const projection = {
    program: withPlannedDeload(program),
    previousProgram: withPlannedDeload(previousProgram),
    exerciseStates: projectionStale ? [] : exerciseStates,
    previousExerciseStates: projectionStale ? [] : previousExerciseStates,
  }
  return { ...entry, projection, projectionStale }
}

function readDayCreate(stored: PendingDayCreate): PendingDayCreate {
  const registeredAt = instantOrQueueTime(stored.payload.registeredAt, stored)
  const entry = { ...stored, payload: { ...stored.payload, registeredAt } }
  entry.programStartPayload &&= { ...entry.programStartPayload, registeredAt }
  entry.templateStartPayload &&= { ...entry.templateStartPayload, registeredAt }
  return entry
}

function readDayEntry(entry: PendingDayMutation): PendingDayMutation {
  if (entry.kind === 'create') return readDayCreate(entry)
  if (entry.kind === 'completeProgramSession') return readProgramCompletion(entry)
  if (entry.kind !== 'reopenDay') return entry
  const payload = { ...entry.payload }
  delete payload.entryMode
  return { ...entry, payload }
}

export function readPersistedDayQueue(stored: readonly PendingDayMutation[]): PendingDayMutation[] {
  return stored.map(readDayEntry)
}

/** A profile from before there were training locations would erase them, so it is dropped. */
function isOutdatedProfile(entry: PendingSettingsMutation): boolean {
  if (entry.kind !== 'userProfile') return false
  const { payload } = entry
  return (
    !Array.isArray(payload.equipmentProfiles) || 'availableEquipment' in payload || 'onboardingEquipmentKeys' in payload
  )
}

export function readPersistedSettingsQueue(stored: readonly PendingSettingsMutation[]): PendingSettingsMutation[] {
  return stored.filter((entry) => !isOutdatedProfile(entry))
}
