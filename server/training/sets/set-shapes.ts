import * as v from 'valibot'
import type { NewSetFields, UpdateExerciseRequest } from '@/domain/api/set-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import { catalogIdShape, idListShape, idShape, recordShape } from '../../calls/shapes'
import { loadShape, measureShape, momentShape } from '../value-shapes'

const measure = v.nullish(measureShape)
const load = v.nullish(loadShape)
const text = v.nullish(v.string())

/** An absent field stays absent, so that an edit leaves it alone. */
const enteredEntries = {
  repetitions: measure,
  load,
  assistanceLoad: load,
  addonLoad: load,
  dumbbellCount: measure,
  equipmentLoadSetupId: text,
  rir: measure,
  stopReason: text,
  painMuscleGroupIds: v.nullish(v.array(measureShape)),
  anomalyReview: v.nullish(recordShape),
  note: text,
  minute: measure,
  second: measure,
  meter: measure,
}

/** Lists every field that is stored: one that it doesn't know would be dropped without a word. */
export const addSetShape = v.object({
  ...enteredEntries,
  dayId: idShape,
  drillId: catalogIdShape,
  unitId: v.nullish(catalogIdShape),
  clientExerciseId: v.optional(idShape),
  registeredAt: v.nullish(momentShape),
  setNumber: measure,
  sourceExerciseInstanceId: text,
  equipmentLoadSetupSnapshot: v.nullish(recordShape),
} satisfies Record<keyof NewSetFields, unknown>)

/** As complete, but for the set's number: that changes with the order of the sets alone. */
export const editSetShape = v.object({
  ...enteredEntries,
  exerciseId: idShape,
  expectedRevision: measure,
} satisfies Record<keyof Omit<UpdateExerciseRequest, keyof ClientMutation | 'setNumber'>, unknown>)

export const reorderShape = v.object({ dayId: idShape, drillId: catalogIdShape, exerciseIds: idListShape(idShape) })

export const drillChangeShape = v.object({
  dayId: idShape,
  sourceExerciseInstanceId: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  sourceDrillId: catalogIdShape,
  targetDrillId: catalogIdShape,
  targetDrillLabel: v.nullish(v.string(), ''),
  exerciseIds: idListShape(idShape),
})

export type AddSetInput = v.InferOutput<typeof addSetShape>
export type EditSetInput = v.InferOutput<typeof editSetShape>
export type DrillChangeInput = v.InferOutput<typeof drillChangeShape>
export type ReorderInput = v.InferOutput<typeof reorderShape>
