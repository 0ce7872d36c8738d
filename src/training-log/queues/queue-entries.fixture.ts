import type { ProgramStartPayload } from '@/domain/plans/plan-request-types'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import type { DayCreatePayload } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { newExerciseMutationHeader } from './entry-fields'
import type {
  ExerciseSavePayload,
  PendingExerciseAdd,
  PendingExerciseChangeDrill,
  PendingExerciseDelete,
  PendingExerciseReorder,
  PendingExerciseSave,
} from './queue-entries'

const header = (exerciseId: string) => ({ ...newExerciseMutationHeader(createClientMutationId()), exerciseId })

export function addEntry(setId: string, dayId = 'day-1'): PendingExerciseAdd {
  const entry = header(setId)
  const { clientMutationId } = entry
  const payload = { dayId, drillId: 1, repetitions: 10, registeredAt: '2026-03-10T10:30:00.000Z', clientMutationId }
  return { ...entry, kind: 'add', payload }
}

export function saveEntry(setId: string, fields: Partial<ExerciseSavePayload>): PendingExerciseSave {
  const entry = header(setId)
  return { ...entry, kind: 'save', payload: { dayId: 'day-1', ...fields, clientMutationId: entry.clientMutationId } }
}

export function deleteEntry(setId: string, dayId = 'day-1'): PendingExerciseDelete {
  return { ...header(setId), kind: 'delete', dayId, drillId: 1 }
}

export function reorderEntry(drillId: number, exerciseIds: string[]): PendingExerciseReorder {
  return { ...header(`reorder:day-1:${drillId}`), kind: 'reorder', dayId: 'day-1', drillId, exerciseIds }
}

export function moveEntry(sourceDrillId: number, targetDrillId: number, ids: string[]): PendingExerciseChangeDrill {
  const instance = { sourceExerciseInstanceId: `free:${sourceDrillId}`, exerciseIds: ids }
  const payload = { dayId: 'day-1', sourceDrillId, targetDrillId, targetDrillLabel: 'Squat', ...instance }
  return { ...header(`change-drill:day-1:${sourceDrillId}`), kind: 'changeDrill', payload }
}

export function createPayload(dayId: string, fields: Partial<DayCreatePayload> = {}): DayCreatePayload {
  const ownWeight = { value: 80, unit: 'kg' } as const
  return {
    dayId,
    entryMode: 'live',
    registeredAt: '2026-03-10T10:00:00.000Z',
    date: '2026-03-10',
    ownWeight,
    ...fields,
  }
}

/** The first session of the fixtures' program "p1". */
export function runningSession(dayId: string, fields: Partial<ActiveProgramSession> = {}): ActiveProgramSession {
  return {
    programId: 'p1',
    sessionId: 'p1_A',
    dayId,
    label: 'Helkropp A',
    equipmentProfileId: 'gym',
    phase: 'training',
    programDayNumber: 1,
    continuedFromDayId: null,
    continuedAt: null,
    continuedFromCompletedSetCount: null,
    originalPlannedSetCount: null,
    completedAt: null,
    exercises: [activeProgramExerciseFixture()],
    ...fields,
  }
}

export function programStart(dayId: string): ProgramStartPayload {
  const activeProgramSession = runningSession(dayId)
  return { ...createPayload(dayId), programId: 'p1', equipmentProfileId: 'gym', activeProgramSession }
}
