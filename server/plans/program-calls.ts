import { randomUUID } from 'node:crypto'
import * as v from 'valibot'
import type { ProgramReply } from '@/domain/api/plan-wire'
import type { SuccessReply } from '@/domain/api/shared-wire'
import { hasRepeats } from '@/domain/basics/lists'
import type { ProgramSessionInput } from '@/domain/plans/plan-request-types'
import type { ProgressionContext } from '@/domain/plans/program-types'
import {
  exercisePreferences,
  type ProgramDetail,
  programObjectives,
  programStatuses,
} from '@/domain/plans/program-types'
import { validateProgressionContext } from '@/planning/progression/slot-states'
import {
  buildCreatedProgram,
  buildProgramRecord,
  buildRestartedProgram,
  buildUpdatedProgram,
  withDeloadChoice,
} from '@/planning/records/program-records'
import { badRequest, notFound } from '../calls/call-error'
import { defineChange } from '../calls/define-call'
import { catalogIdShape, idShape, readOrRefuse } from '../calls/shapes'
import type { Change } from '../calls/user-scope'
import { carriedShape, measureShape } from '../training/value-shapes'
import { storedPrograms, storeProgram } from './plan-store'
import { advancedProgram } from './program-completion'

const target = v.nullish(measureShape, null)

const sessionShape = carriedShape<ProgramSessionInput>({
  id: v.optional(v.pipe(v.string(), v.nonEmpty())),
  weekIndex: v.optional(measureShape),
  sessionKey: v.pipe(v.string(), v.nonEmpty()),
  label: v.string(),
  exercises: v.array(
    v.looseObject({
      drillId: catalogIdShape,
      sets: measureShape,
      repMin: target,
      repMax: target,
      targetRirMin: measureShape,
      targetRirMax: measureShape,
      suggestedLoad: target,
    }),
  ),
})

const editableEntries = {
  name: v.string(),
  status: v.optional(v.picklist(programStatuses)),
  exercisePreference: v.picklist(exercisePreferences),
  minutesPerSession: measureShape,
  durationWeeks: measureShape,
  equipmentProfileIds: v.array(v.string()),
}

export const newProgramShape = v.object({
  programId: v.optional(idShape),
  program: v.object({
    ...editableEntries,
    type: v.picklist(['full_body', 'upper_lower', 'push_pull_legs']),
    objective: v.picklist(programObjectives),
    daysPerWeek: v.pipe(measureShape, v.minValue(1)),
    focusMuscleGroupId: v.nullish(catalogIdShape, null),
    calibrationRequired: v.optional(v.boolean(), false),
  }),
  sessions: v.array(sessionShape),
})

const updateShape = v.object({
  ...v.partial(v.object(editableEntries)).entries,
  programId: idShape,
  focusMuscleGroupId: v.nullish(catalogIdShape),
  sessions: v.optional(v.array(sessionShape)),
})

/** Runs a record builder of the app over the body. Two sessions of one id would share their slots. */
function buildProgram(build: () => ProgramDetail): ProgramDetail {
  const detail = readOrRefuse(build)
  if (hasRepeats(detail.sessions.map((session) => session.id))) throw badRequest('sessions: Two sessions have one id')
  return detail
}

/** The device sends a program that it has repaired as a create again, so a known one is replaced. */
export function saveNewProgram(change: Change, payload: v.InferOutput<typeof newProgramShape>): ProgramDetail {
  const id = payload.programId ?? randomUUID()
  const known = storedPrograms.read(change, id)
  if (known === null) throw notFound('program')
  const created = buildProgram(() => buildCreatedProgram(id, payload, change.nowIso))
  return storeProgram(change, { ...created, program: buildProgramRecord(id, payload, known?.program, change.nowIso) })
}

const createProgram = defineChange({ method: 'POST', path: '/create_program', input: newProgramShape }, saveNewProgram)

export function editProgram(change: Change, update: v.InferOutput<typeof updateShape>): ProgramDetail {
  const current = storedPrograms.require(change, update.programId)
  return storeProgram(
    change,
    buildProgram(() => buildUpdatedProgram(current, update, change.nowIso)),
  )
}

const updateProgram = defineChange({ method: 'PUT', path: '/update_program', input: updateShape }, editProgram)

// The deload choice and the restart are taken in any status: plans are sent before days, so both may arrive
// before the completion that ended the training.
const chooseDeload = defineChange(
  {
    method: 'POST',
    path: '/update_program_deload',
    input: v.object({ programId: idShape, action: v.picklist(['start', 'skip']) }),
  },
  (change, { programId, action }): ProgramReply => {
    const current = storedPrograms.require(change, programId)
    const trainingCompletedAt = current.program.trainingCompletedAt ?? change.nowIso
    const chosen = withDeloadChoice({ ...current.program, trainingCompletedAt }, action, change.nowIso)
    const { program } = storeProgram(change, { ...current, program: advancedProgram(change, chosen, change.nowIso) })
    return { success: true, program }
  },
)

const carriedStateShape = v.object({
  id: v.string(),
  drillId: catalogIdShape,
  lastWeight: target,
  lastReps: target,
  lastRir: target,
  nextSuggestedWeight: target,
  nextRepMin: target,
  nextRepMax: target,
  progressionContext: v.nullish(carriedShape<ProgressionContext>({})),
})

const restartShape = v.object({
  programId: idShape,
  newProgramId: idShape,
  exerciseStates: v.optional(v.array(carriedStateShape), []),
})

const restartProgram = defineChange(
  { method: 'POST', path: '/restart_program', input: restartShape },
  (change, { programId, newProgramId, exerciseStates: carried }) => {
    const known = storedPrograms.read(change, newProgramId)
    if (known === null) throw notFound('program')
    if (known) return known
    const completed = storedPrograms.require(change, programId)
    const restarted = buildProgram(() => buildRestartedProgram(newProgramId, completed, change.nowIso))
    for (const { progressionContext: context } of carried) {
      if (context) readOrRefuse(() => validateProgressionContext(context))
    }
    const exerciseStates = restarted.exerciseStates.map((state) => ({
      ...state,
      ...carried.find(({ id, drillId }) => id === state.id && drillId === state.drillId),
    }))
    return storeProgram(change, { ...restarted, exerciseStates })
  },
)

const deleteProgram = defineChange(
  { method: 'DELETE', path: '/delete_program', input: v.object({ programId: idShape }) },
  (change, { programId }): SuccessReply => {
    storedPrograms.write(change, programId, null)
    return { success: true }
  },
)

export const programCalls = [createProgram, updateProgram, chooseDeload, restartProgram, deleteProgram]
