import type { AddExerciseRequest, SetEntryFields } from '../api/set-wire'
import type { ClientMutation } from '../api/shared-wire'
import { textOrNull } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { normalizeIsoTimestamp } from '../time/timestamps'
import type { TrainingDay } from '../training-days/training-day'
import { type LoadModeDrill, resolveLoadMode } from '../units/load-modes'
import { loadValueToKg } from '../units/load-value'
import type { LoggedSet } from './logged-set'
import type { SetInputError, ValidSetInput } from './validation/set-input'
import { validateSetInput } from './validation/validate-set-input'

/** An edit of a set. A field that is absent stays as it is; null clears it. */
export interface SetChanges
  extends SetEntryFields,
    ClientMutation,
    Partial<Pick<AddExerciseRequest, 'dayId' | 'drillId' | 'unitId' | 'equipmentLoadSetupSnapshot'>> {
  /** The set's revision that the edit is based on. */
  expectedRevision?: number
}

type SetPayload = SetChanges & Pick<AddExerciseRequest, 'sourceExerciseInstanceId' | 'registeredAt'>

export type CheckedSetPayload<Payload> = Payload & { dayId: string; drillId: number; unitId: number }

export interface SetChangeRequest<Payload> {
  operation: 'add' | 'update'
  payload: Payload
  day: Pick<TrainingDay, 'dayId' | 'entryMode' | 'ownWeight'>
  drill: LoadModeDrill & Pick<DrillRecord, 'id' | 'unitId'>
  existing?: LoggedSet | null
}

/** `errors` is empty when the values were not even looked at: the payload is not of this day, drill or set. */
export type SetChangeCheck<Payload> =
  { ok: true; payload: CheckedSetPayload<Payload> } | { ok: false; errors: SetInputError[] }

const longestSetupId = 240
const firstPrintableCharacter = ' '

const plainFields = [
  'repetitions',
  'assistanceLoad',
  'addonLoad',
  'dumbbellCount',
  'setNumber',
  'rir',
  'stopReason',
  'note',
  'meter',
] as const

function fitsItsSet({ operation, payload, day, drill, existing }: SetChangeRequest<SetPayload>, unitId: number) {
  if (String(payload.dayId) !== day.dayId || Number(payload.drillId) !== drill.id) return false
  if (Number(payload.unitId ?? unitId) !== unitId) return false
  if (operation === 'update') return existing?.dayId === day.dayId
  return textOrNull(payload.sourceExerciseInstanceId) !== null && normalizeIsoTimestamp(payload.registeredAt) !== null
}

function setupFieldsOf({ equipmentLoadSetupId }: SetPayload): SetChanges {
  if (equipmentLoadSetupId === undefined) return {}
  const id = textOrNull(equipmentLoadSetupId)
  const isUsable = id && id.length <= longestSetupId && [...id].every((sign) => sign >= firstPrintableCharacter)
  return isUsable ? { equipmentLoadSetupId: id } : { equipmentLoadSetupId: null, equipmentLoadSetupSnapshot: null }
}

/** The cleaned values that the change speaks of, and those that follow from them. */
function valueFieldsOf({ operation, payload }: SetChangeRequest<SetPayload>, value: ValidSetInput): SetChanges {
  const has = (...fields: (keyof SetChanges)[]) =>
    operation === 'add' || fields.some((field) => payload[field] !== undefined)
  return {
    ...Object.fromEntries(plainFields.filter((field) => has(field)).map((field) => [field, value[field]])),
    ...(has('load', 'assistanceLoad') && { load: value.load }),
    ...(has('stopReason', 'painMuscleGroupIds') && { painMuscleGroupIds: value.painMuscleGroupIds }),
    ...(has('minute', 'second') && { minute: Math.floor(value.second / 60), second: value.second % 60 }),
  }
}

/** An undefined field would wipe an earlier edit's value when two edits are folded into one. */
function withoutUndefined<Payload extends object>(payload: Payload): Payload {
  return Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined)) as Payload
}

/** Turns a new or edited set into the payload that is queued and sent. Whether the day is open is the caller's test. */
export function checkSetChange<Payload extends SetPayload>(
  request: SetChangeRequest<Payload>,
): SetChangeCheck<Payload> {
  const { operation, payload, day, drill, existing } = request
  const unitId = operation === 'update' && existing ? existing.unitId : drill.unitId
  if (!fitsItsSet(request, unitId)) return { ok: false, errors: [] }

  const validation = validateSetInput({
    operation,
    input: payload,
    existing,
    unitId,
    entryMode: day.entryMode,
    loadMode: resolveLoadMode(drill),
    ownWeightKg: loadValueToKg(day.ownWeight),
    percentOwnWeight: drill.percentOwnWeight,
  })
  if (!validation.ok) return validation

  return {
    ok: true,
    payload: {
      ...withoutUndefined(payload),
      dayId: day.dayId,
      drillId: drill.id,
      unitId,
      ...(operation === 'add' && {
        sourceExerciseInstanceId: textOrNull(payload.sourceExerciseInstanceId),
        registeredAt: normalizeIsoTimestamp(payload.registeredAt),
      }),
      ...setupFieldsOf(payload),
      ...valueFieldsOf(request, validation.value),
    },
  }
}
