import { durationSecondsOf, type LoggedSet, type StopReason } from '@/domain/sets/logged-set'
import { normalizeRirValue } from '@/domain/sets/rir-scale'
import {
  kgToUnitValue,
  type LoadValue,
  loadValueToKg,
  roundToHundredths,
  unitValueToKg,
  type WeightUnit,
} from '@/domain/units/load-value'
import {
  confirmableDraftFields,
  type DraftField,
  type DraftNumericField,
  draftNumericFields,
  type SetDraftValues,
  type SetEditDraft,
  type SetLoggerDraft,
} from '../drafts/draft-types'
import { copyDraftValues, isConfirmedValue } from '../drafts/draft-values'
import type { SetInputSnapshot } from './editor-types'

export interface EditDraftOptions {
  displayItemCount: number
  /** For a set without a load. */
  weightUnit: WeightUnit
  assisted: boolean
  /** The set's load is the body's own weight, which nobody entered. */
  calisthenics?: boolean
  countsRepetitions: boolean
}

/** A value of the RIR scale, a reason for having none, or nothing. */
export type RirChoice = number | StopReason | ''

/** What the controls of a row hold. */
export interface EditRowInputs extends Pick<SetDraftValues, DraftNumericField | 'note'> {
  rirChoice: RirChoice
}

const editedLoadOf = (set: LoggedSet, assisted: boolean) => (assisted ? set.assistanceLoad : set.load)

/** A set is edited in the unit that it was logged in. */
export function editWeightUnitOf(
  set: LoggedSet,
  { assisted, calisthenics, weightUnit }: Pick<EditDraftOptions, 'assisted' | 'calisthenics' | 'weightUnit'>,
): WeightUnit {
  const enteredLoad = set.addonLoad ?? (calisthenics ? null : editedLoadOf(set, assisted))
  return enteredLoad?.unit ?? weightUnit
}

function weightPerItem(load: LoadValue | null, unit: WeightUnit, itemCount: number): number | null {
  const total = load?.unit === unit ? load.value : kgToUnitValue(loadValueToKg(load), unit)
  return total === null ? null : roundToHundredths(total / itemCount)
}

export function buildLoggedSetEditDraft(set: LoggedSet, options: EditDraftOptions): SetEditDraft {
  const { displayItemCount, assisted, countsRepetitions } = options
  const unit = editWeightUnitOf(set, options)
  const seconds = durationSecondsOf(set)
  const values: SetDraftValues = {
    weight: weightPerItem(editedLoadOf(set, assisted), unit, assisted ? 1 : displayItemCount),
    addonWeight: weightPerItem(set.addonLoad, unit, displayItemCount),
    repetitions: set.repetitions,
    meter: set.meter,
    minute: seconds > 0 ? Math.floor(seconds / 60) : null,
    second: seconds > 0 ? seconds % 60 : null,
    rir: set.rir,
    note: set.note ?? '',
    stopReason: set.stopReason,
    painMuscleGroupIds: [...set.painMuscleGroupIds],
  }
  const confirmed = confirmableDraftFields.filter(
    (field) => isConfirmedValue(field, values[field]) && (countsRepetitions || field !== 'repetitions'),
  )
  const now = new Date().toISOString()
  return {
    draftId: `edit:${set.id}`,
    suggestionKind: 'manual',
    suggestionOrdinal: null,
    exerciseId: set.id,
    expectedRevision: set.revision ?? 0,
    values,
    originalValues: copyDraftValues(values),
    confirmedFields: new Set(confirmed),
    changedFields: new Set(),
    registeredAt: set.registered ?? now,
    createdAt: set.registered ?? now,
    updatedAt: now,
  }
}

export function buildRegistrationEditDraft(draft: SetLoggerDraft): SetEditDraft {
  return {
    ...draft,
    exerciseId: draft.draftId,
    expectedRevision: 0,
    values: copyDraftValues(draft.values),
    originalValues: copyDraftValues(draft.values),
    changedFields: new Set(),
    registeredAt: draft.createdAt,
  }
}

function withMember(fields: ReadonlySet<DraftField>, field: DraftField, isMember: boolean): Set<DraftField> {
  return new Set(isMember ? [...fields, field] : [...fields].filter((other) => other !== field))
}

/** A field is changed as long as it differs from what was logged. */
function trackEditDraftField<Field extends DraftField>(
  draft: SetEditDraft,
  field: Field,
  value: SetDraftValues[Field],
): SetEditDraft {
  const isChanged = JSON.stringify(value) !== JSON.stringify(draft.originalValues[field])
  return {
    ...draft,
    values: { ...draft.values, [field]: value },
    confirmedFields: withMember(draft.confirmedFields, field, value !== null && value !== ''),
    changedFields: withMember(draft.changedFields, field, isChanged),
    updatedAt: new Date().toISOString(),
  }
}

export function rowInputsOf({ values }: SetEditDraft): EditRowInputs {
  const { rir, stopReason, painMuscleGroupIds: _painMuscleGroupIds, ...typed } = values
  return { ...typed, rirChoice: normalizeRirValue(rir) ?? stopReason ?? '' }
}

/** The draft that a row started from, with all that its controls now hold differently. */
export function assembleEditDraft(start: SetEditDraft, inputs: EditRowInputs): SetEditDraft {
  const baseline = rowInputsOf(start)
  let draft = start
  for (const field of [...draftNumericFields, 'note'] as const) {
    if (inputs[field] !== baseline[field]) draft = trackEditDraftField(draft, field, inputs[field])
  }
  const choice = inputs.rirChoice
  if (choice === baseline.rirChoice) return draft

  const rir = typeof choice === 'number' ? choice : null
  draft = trackEditDraftField(draft, 'rir', rir)
  draft = trackEditDraftField(draft, 'stopReason', rir === null && choice !== '' ? 'skip_rir' : null)
  return trackEditDraftField(draft, 'painMuscleGroupIds', [])
}

/** A row's values for another row, whose weights may have another unit and stand for other items. A comment stays with its set. */
export function carryOverSetValues(
  snapshot: SetInputSnapshot,
  weightUnit: WeightUnit,
  itemCount: number,
): SetDraftValues {
  const { values, displayItemCount } = snapshot

  function carried(weight: number | null): number | null {
    if (snapshot.weightUnit === weightUnit && displayItemCount === itemCount) return weight
    const kg = unitValueToKg(weight, snapshot.weightUnit)
    return kg === null ? null : roundToHundredths(kgToUnitValue((kg * displayItemCount) / itemCount, weightUnit))
  }

  return {
    ...values,
    weight: carried(values.weight),
    addonWeight: carried(values.addonWeight),
    note: '',
    stopReason: values.stopReason === 'pain' ? 'interrupted' : values.stopReason,
    painMuscleGroupIds: [],
  }
}
