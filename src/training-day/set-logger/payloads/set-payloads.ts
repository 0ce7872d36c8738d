import type { SetEntryFields } from '@/domain/api/set-wire'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { buildLoadSetupSnapshot } from '@/domain/equipment/load-setup-snapshot'
import { warmupRir } from '@/domain/sets/rir-scale'
import type { SetChanges } from '@/domain/sets/set-change'
import { validateSetInput } from '@/domain/sets/validation/validate-set-input'
import { type LoadValue, totalLoadKg } from '@/domain/units/load-value'
import { trackedFieldsOf } from '@/domain/units/tracking-types'
import { weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { storedRirOf } from '@/planning/prescription/easy-work'
import type { DraftField } from '../drafts/draft-types'
import { confirmedValue, isFieldConfirmed } from '../drafts/draft-values'
import type {
  SetAddPayload,
  SetEditPayload,
  SetEditPayloadInput,
  SetPayloadInput,
  SetPayloadResult,
} from './payload-types'

type PayloadInput = Omit<SetPayloadInput, 'registeredAt'>

const positiveCountOrOne = (count: number) => positiveWholeOrNull(count) ?? 1

/** The fields of the set's tracking type, and the lesser rules that go by its unit. */
function shapeOf({ unitId = 1, loadMode }: PayloadInput) {
  const tracked = trackedFieldsOf(unitId, loadMode)
  return {
    ...tracked,
    unitId,
    addonLoad: unitId === weightReps || unitId === weightDistanceTime,
    pain: unitId === weightReps,
  }
}

/** An entered weight times a factor, in the unit it was entered in. */
function enteredLoad(
  { draft, weightUnit }: PayloadInput,
  field: 'weight' | 'addonWeight',
  factor: number,
): LoadValue | null {
  const value = confirmedValue(draft, field)
  return value === null ? null : { value: value * factor, unit: weightUnit }
}

/** What one physical item carries, as it is marked on the equipment. */
function markedLoadOf(input: PayloadInput): LoadValue | null {
  if (input.loadMode === 'assisted') return enteredLoad(input, 'weight', 1)
  const field = input.loadMode === 'bodyweight' ? 'addonWeight' : 'weight'
  const total = enteredLoad(input, field, positiveCountOrOne(input.displayItemCount))
  return total && { ...total, value: total.value / positiveCountOrOne(input.physicalEquipmentCount) }
}

function loadFieldsOf(input: PayloadInput): SetEntryFields {
  const shape = shapeOf(input)
  if (!shape.load) return {}
  if (input.loadMode === 'assisted') return { assistanceLoad: enteredLoad(input, 'weight', 1) }
  const items = positiveCountOrOne(input.displayItemCount)
  const addonLoad = shape.addonLoad ? enteredLoad(input, 'addonWeight', items) : null
  return {
    ...(input.loadMode !== 'bodyweight' && { load: enteredLoad(input, 'weight', items) }),
    ...(addonLoad && { addonLoad }),
  }
}

function measureFieldsOf(input: PayloadInput): SetEntryFields {
  const { distance, time } = shapeOf(input)
  const orZero = (field: 'meter' | 'minute' | 'second') => confirmedValue(input.draft, field) ?? 0
  // A keyboard can enter 60 seconds, or half a minute.
  const seconds = Math.round(orZero('minute') * 60 + orZero('second'))
  return {
    ...(distance && { meter: orZero('meter') }),
    ...(time && { minute: Math.floor(seconds / 60), second: seconds % 60 }),
  }
}

function effortFieldsOf(input: PayloadInput): SetEntryFields {
  const shape = shapeOf(input)
  if (!shape.rir) return {}
  const rir = confirmedValue(input.draft, 'rir')
  const stopReason = confirmedValue(input.draft, 'stopReason')
  // Only its RIR tells a logged warm-up from a work set.
  if (input.draft.suggestionKind === 'warmup' && stopReason === 'skip_rir') return { rir: warmupRir }
  const painIds = shape.pain ? confirmedValue(input.draft, 'painMuscleGroupIds') : null
  return {
    ...(rir !== null && { rir }),
    ...(stopReason && { stopReason }),
    ...(stopReason === 'pain' && { painMuscleGroupIds: painIds ?? [] }),
  }
}

function itemCountFieldOf({ physicalEquipmentCount }: PayloadInput): SetEntryFields {
  const dumbbellCount = positiveCountOrOne(physicalEquipmentCount)
  return dumbbellCount > 1 ? { dumbbellCount } : {}
}

function validateDraft(input: PayloadInput, operation: 'add' | 'update') {
  const { draft, setNumber, entryMode, loadMode, ownWeightKg, percentOwnWeight } = input
  const entered: SetEntryFields = {
    // A count that came along from another variant has no field here in which it could be cleared.
    repetitions: shapeOf(input).repetitions ? (confirmedValue(draft, 'repetitions') ?? 0) : 0,
    ...loadFieldsOf(input),
    ...itemCountFieldOf(input),
    ...measureFieldsOf(input),
    ...(operation === 'add' && { setNumber }),
    ...effortFieldsOf(input),
    ...(isFieldConfirmed(draft, 'note') && { note: draft.values.note }),
  }
  const existing = operation === 'update' ? { setNumber } : null
  const { unitId } = shapeOf(input)
  return validateSetInput({
    operation,
    input: entered,
    existing,
    unitId,
    entryMode,
    loadMode,
    ownWeightKg,
    percentOwnWeight,
  })
}

/** The whole set that a draft's confirmed values make, checked as a new set or as a correction. */
function buildSetPayload(input: SetPayloadInput, operation: 'add' | 'update'): SetPayloadResult<SetAddPayload> {
  const validation = validateDraft(input, operation)
  if (!validation.ok) return validation

  const { draft, equipmentLoadSetup: setup, anomalyReview, easyWork = null } = input
  const { unitId, repetitions, load, assistanceLoad, addonLoad, stopReason, painMuscleGroupIds, note } =
    validation.value
  const done = { rir: validation.value.rir, repetitions, effectiveKg: totalLoadKg(validation.value) }
  const rir = storedRirOf(done, draft.suggestionKind === 'warmup' ? null : easyWork)
  const payload: SetAddPayload = {
    clientExerciseId: draft.draftId,
    clientMutationId: `set-logger-add:${draft.draftId}`,
    registeredAt: input.registeredAt,
    dayId: input.dayId,
    drillId: input.drillId,
    categoryId: input.categoryId,
    unitId,
    sourceExerciseInstanceId: input.sourceExerciseInstanceId,
    equipmentLoadSetupId: setup?.id ?? input.equipmentLoadSetupId ?? null,
    equipmentLoadSetupSnapshot: buildLoadSetupSnapshot({ setup, markedLoad: markedLoadOf(input) }),
    prescriptionSnapshot: input.prescriptionSnapshot ?? null,
    setNumber: input.setNumber,
    repetitions,
    ...measureFieldsOf(input),
    ...(rir !== null && { rir }),
    ...(load && { load }),
    ...(assistanceLoad && { assistanceLoad }),
    ...(addonLoad && { addonLoad }),
    ...itemCountFieldOf(input),
    ...(stopReason && { stopReason }),
    ...(painMuscleGroupIds.length > 0 && { painMuscleGroupIds }),
    ...(isFieldConfirmed(draft, 'note') && { note }),
    ...(anomalyReview && { anomalyReview }),
  }
  return { ok: true, payload }
}

export function buildSetAddPayload(input: SetPayloadInput): SetPayloadResult<SetAddPayload> {
  return buildSetPayload(input, 'add')
}

function changedFieldsOf(input: SetEditPayloadInput, set: SetAddPayload): SetChanges {
  const shape = shapeOf(input)
  const changed = (...fields: DraftField[]) => fields.some((field) => input.draft.changedFields.has(field))
  const hasNewWeight = shape.load && changed('weight')
  const hasNewAddon = shape.addonLoad && changed('addonWeight')
  const { load = null, assistanceLoad = null, addonLoad = null, dumbbellCount = null } = set
  const { rir = null, stopReason = null, painMuscleGroupIds = [], note = null, meter = 0, minute = 0, second = 0 } = set
  return {
    // The snapshot tells what the set was lifted on back then, which today's setup must not overwrite in passing.
    ...((hasNewWeight || hasNewAddon) && {
      equipmentLoadSetupSnapshot: set.equipmentLoadSetupSnapshot,
    }),
    ...(changed('repetitions') && { repetitions: set.repetitions }),
    ...(hasNewWeight && { load, ...(input.loadMode === 'assisted' && { assistanceLoad }), dumbbellCount }),
    ...(hasNewAddon && { addonLoad, dumbbellCount }),
    ...(shape.rir && changed('rir') && { rir }),
    ...(shape.rir && changed('stopReason') && { stopReason }),
    ...(shape.pain && changed('painMuscleGroupIds') && { painMuscleGroupIds }),
    ...(changed('meter') && { meter }),
    ...(changed('minute', 'second') && { minute, second }),
    ...(changed('note') && { note }),
  }
}

/** Saving the same edit twice repeats its mutation id; any further change makes a new one. */
export function buildSetEditPayload(input: SetEditPayloadInput): SetPayloadResult<SetEditPayload> {
  const { exerciseId, expectedRevision, registeredAt, updatedAt } = input.draft
  const whole = buildSetPayload({ ...input, registeredAt, prescriptionSnapshot: null }, 'update')
  if (!whole.ok) return whole
  const { dayId, drillId, categoryId, unitId } = whole.payload
  const payload: SetEditPayload = {
    dayId,
    drillId,
    categoryId,
    unitId,
    expectedRevision,
    clientMutationId: `set-logger-edit:${exerciseId}:${updatedAt}`,
    registeredAt,
    equipmentLoadSetupId: input.equipmentLoadSetupId ?? null,
    ...changedFieldsOf(input, whole.payload),
  }
  return { ok: true, payload }
}
