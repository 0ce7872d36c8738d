import { finiteOrNull } from '@/domain/basics/unknown-values'
import { numberedSetLabel } from '@/domain/sets/set-labels'
import { unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import type { DraftLoadField } from '../drafts/draft-types'
import { confirmedValue, emptyDraftValues, isFieldConfirmed } from '../drafts/draft-values'
import { inputToEffectiveKg, type LoggerLoadContext } from '../equipment/carry-load'
import { isWarmupRow, rowWarmupFlag } from '../rows/logger-rows'
import type { LoggerOpenRow, RepProjectionInput } from '../rows/row-types'
import {
  projectRepsAfterLoadChange,
  rowTargetRirRange,
  stepGuidance,
  widenedRepetitionRange,
} from '../rows/step-guidance'
import type { CardSuggestion, LiveDeckCard } from './card-types'
import { displayedWeight, midpointOfBounds, type SuggestedLoad } from './suggested-loads'

/** What all cards of an exercise have in common. */
export interface CardSetting {
  loadContext: LoggerLoadContext
  loadField: DraftLoadField
  weightUnit: WeightUnit
  supportsLoad: boolean
  assisted: boolean
  /** The body-weight share that an assistance is taken from. */
  assistanceBaseLoadKg: number | null
  /** The one-repetition maximum that the lifter's sets have shown, today's included. */
  shownOneRm: number | null
}

export function rowSetLabel(row: LoggerOpenRow): string {
  if (row.rowType === 'draft') return '+'
  return numberedSetLabel(row.ordinal, row.suggestionKind === 'warmup', translate)
}

export function repetitionProjectionInput(
  row: LoggerOpenRow,
  load: SuggestedLoad,
  { loadContext, loadField, weightUnit, assisted, assistanceBaseLoadKg, shownOneRm }: CardSetting,
): RepProjectionInput {
  // An assistance stays as it is entered: the projection takes it off the body weight itself.
  const totalOf = (kg: number | null) => (kg === null ? null : finiteOrNull(inputToEffectiveKg(kg, loadContext)))
  const guidance = row.rowType === 'suggestion' ? stepGuidance(row.guidance, row.suggestionKind) : null
  const [repetitionMin, repetitionMax] = widenedRepetitionRange(guidance?.repetitions)
  const rir = rowTargetRirRange(row)
  return {
    loadConfirmed: isFieldConfirmed(row.draft, loadField),
    suggestedLoadKg: totalOf(load.valueKg),
    suggestedLoadMinKg: totalOf(load.minimumKg),
    suggestedLoadMaxKg: totalOf(load.maximumKg),
    selectedLoadKg: totalOf(unitValueToKg(confirmedValue(row.draft, loadField), weightUnit)),
    loadMode: assisted ? 'assisted' : 'weight',
    assistanceBaseLoadKg,
    repetitionMin,
    repetitionMax,
    targetRir: midpointOfBounds(rir?.min, rir?.max),
    kind: isWarmupRow(row) ? 'warmup' : 'work',
    capacityOneRm: assisted || isWarmupRow(row) ? null : shownOneRm,
  }
}

function cardSuggestionOf(row: LoggerOpenRow, load: SuggestedLoad, setting: CardSetting): CardSuggestion {
  const shown = (kg: number | null) => (setting.supportsLoad ? displayedWeight(kg, setting.weightUnit) : null)
  const repetitionProjection = repetitionProjectionInput(row, load, setting)
  const repetitions = projectRepsAfterLoadChange(repetitionProjection)
  const rir = rowTargetRirRange(row)
  return {
    suggestedWeight: shown(load.valueKg),
    suggestedWeightMin: shown(load.minimumKg ?? load.valueKg),
    suggestedWeightMax: shown(load.maximumKg ?? load.valueKg),
    suggestedRepetitionsMin: repetitions.min ?? repetitions.max,
    suggestedRepetitionsMax: repetitions.max ?? repetitions.min,
    repetitionSuggestionState: repetitions.state,
    suggestedRirMin: rir?.min ?? null,
    suggestedRirMax: rir?.max ?? null,
    targetRir: rir && Math.round((rir.min + rir.max) / 2),
    repetitionProjection,
  }
}

export function buildDeckCardOfRow(row: LoggerOpenRow, load: SuggestedLoad, setting: CardSetting): LiveDeckCard {
  const { draft } = row
  const { minute, second, meter, stopReason, painMuscleGroupIds, note } = draft?.values ?? emptyDraftValues()
  return {
    key: row.key,
    label: rowSetLabel(row),
    warmup: rowWarmupFlag(row),
    weight: setting.supportsLoad ? confirmedValue(draft, setting.loadField) : null,
    repetitions: confirmedValue(draft, 'repetitions'),
    rir: confirmedValue(draft, 'rir'),
    minute,
    second,
    meter,
    stopReason,
    painMuscleGroupIds,
    note,
    durationTimerStartedAtMs: draft?.durationTimerStartedAtMs ?? null,
    durationTimerElapsedSeconds: draft?.durationTimerElapsedSeconds ?? 0,
    durationTimerPaused: draft?.durationTimerPaused ?? false,
    confirmedFields: [...(draft?.confirmedFields ?? [])],
    ...cardSuggestionOf(row, load, setting),
  }
}
