import { clamp } from '@/domain/basics/numbers'
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { DraftStore } from './draft-store'
import type {
  DraftField,
  DraftLoadField,
  DraftNumericField,
  SetDraftValues,
  SetLoggerDraft,
  SuggestionKind,
} from './draft-types'
import {
  confirmedValue,
  findSuggestionDraft,
  maxDurationSeconds,
  timeWithSeconds,
  withDraftField,
  withDraftFields,
} from './draft-values'

/** A draft, or a suggestion that gets one. */
export type CopyTarget = { draftId: string } | { kind: SuggestionKind; ordinal: number }

const otherLoadField: Partial<Record<DraftNumericField, DraftLoadField>> = {
  weight: 'addonWeight',
  addonWeight: 'weight',
}

function withoutTimer(draft: SetLoggerDraft): SetLoggerDraft {
  const stopped = { ...draft }
  delete stopped.durationTimerStartedAtMs
  delete stopped.durationTimerElapsedSeconds
  delete stopped.durationTimerPaused
  return stopped
}

/** The controller's operations on what drafts hold. */
export function createValueOperations(store: DraftStore) {
  function draftOfTarget(target: CopyTarget): SetLoggerDraft | null {
    if ('draftId' in target) return store.findDraft(target.draftId)
    return (
      findSuggestionDraft(store.getState().drafts, target.kind, target.ordinal) ??
      store.newDraft(target.kind, target.ordinal)
    )
  }

  return {
    updateField<Field extends DraftField>(draftId: string, field: Field, value: SetDraftValues[Field]): void {
      store.updateDraft(draftId, (draft) => {
        const changed = withDraftField(draft, field, value)
        const { minute, second } = changed.values
        return field === 'second' && (second ?? 0) >= 60
          ? withDraftFields(changed, timeWithSeconds(minute, second))
          : changed
      })
    },

    /** Starts the timer, or goes on from a pause. Null forgets the timer altogether. */
    setDurationTimerStartedAt(draftId: string, startedAtMs: number | null): void {
      store.updateDraft(draftId, (draft) => {
        if (startedAtMs === null) return withoutTimer(draft)
        return {
          ...draft,
          durationTimerStartedAtMs: startedAtMs,
          durationTimerElapsedSeconds: draft.durationTimerPaused ? (draft.durationTimerElapsedSeconds ?? 0) : 0,
          durationTimerPaused: false,
        }
      })
    },

    pauseDurationTimer(draftId: string, elapsedSeconds: number): void {
      store.updateDraft(draftId, (draft) => ({
        ...withoutTimer(draft),
        durationTimerElapsedSeconds: clamp(elapsedSeconds, 0, maxDurationSeconds),
        durationTimerPaused: true,
      }))
    },

    finishDurationTimer(draftId: string, minute: number, second: number): void {
      store.updateDraft(draftId, (draft) => withDraftFields(withoutTimer(draft), { minute, second }))
    },

    /** The drafts that get the value move to the end, in the order of the targets. */
    copyNumericValueToDrafts(field: DraftNumericField, value: number, targets: readonly CopyTarget[]): void {
      if (!isNonNegativeNumber(value)) throw new Error('Copied numeric value must be a non-negative finite value')
      const counterpart = otherLoadField[field]
      const values = { [field]: value, ...(counterpart && { [counterpart]: null }) }
      const updatedAt = store.now().iso
      const copied = new Map<string, SetLoggerDraft>()
      for (const draft of targets.map(draftOfTarget)) {
        if (draft) copied.set(draft.draftId, { ...withDraftFields(draft, values), updatedAt })
      }
      const untouched = store.getState().drafts.filter((draft) => !copied.has(draft.draftId))
      store.commit({ drafts: [...untouched, ...copied.values()] })
    },

    /** Writes every weight anew, as another notation has it. */
    rewriteWeights(rewrite: (weight: number) => number | null): void {
      const rewritten = (weight: number | null) => (weight === null ? null : rewrite(weight))
      store.commit({
        drafts: store.getState().drafts.map((draft) => {
          const { weight, addonWeight } = draft.values
          return withDraftFields(draft, { weight: rewritten(weight), addonWeight: rewritten(addonWeight) })
        }),
      })
    },

    /** Selects the setup and lets every entered load follow it. A load that `convert` can't carry is emptied. */
    transitionEquipmentLoadSetup(
      setupId: string | null,
      field: DraftLoadField,
      convert: (load: number, draft: SetLoggerDraft) => number | null,
    ): void {
      const updatedAt = store.now().iso
      const drafts = store.getState().drafts.map((draft) => {
        const load = confirmedValue(draft, field)
        return load === null ? draft : { ...withDraftField(draft, field, convert(load, draft)), updatedAt }
      })
      store.commit({ drafts, equipmentLoadSetupId: setupId })
    },
  }
}
