import { clamp } from '@/domain/basics/numbers'
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import { isClockInUse, type RoundClock } from '@/domain/sets/typed-set'
import { timeWithSeconds } from '@/domain/time/entered-time'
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
  delete stopped.durationTimerLimitSeconds
  return stopped
}

/** A stopwatch that has run for longer was forgotten, and what it shows is no time of a round. */
const longestRunSeconds = 6 * 3600

function settledSecondsOf(clock: RoundClock, nowMs: number): number | null {
  const { durationTimerStartedAtMs = nowMs, durationTimerElapsedSeconds = 0, durationTimerLimitSeconds } = clock
  const seconds = Math.floor(durationTimerElapsedSeconds + (nowMs - durationTimerStartedAtMs) / 1000)
  if (durationTimerLimitSeconds !== undefined) return Math.min(seconds, durationTimerLimitSeconds)
  return seconds > longestRunSeconds ? null : seconds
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
        const { second } = changed.values
        return field === 'second' && (second ?? 0) >= 60
          ? withDraftFields(changed, timeWithSeconds(draft.values, second, maxDurationSeconds))
          : changed
      })
    },

    /** Starts the timer, or goes on from a pause. With a limit, it is a countdown. */
    startDurationTimer(draftId: string, startedAtMs: number, limitSeconds: number | null): void {
      store.updateDraft(draftId, (draft) => ({
        ...withoutTimer(draft),
        durationTimerStartedAtMs: startedAtMs,
        durationTimerElapsedSeconds: draft.durationTimerPaused ? (draft.durationTimerElapsedSeconds ?? 0) : 0,
        durationTimerPaused: false,
        ...(limitSeconds !== null && { durationTimerLimitSeconds: limitSeconds }),
      }))
    },

    pauseDurationTimer(draftId: string, elapsedSeconds: number): void {
      store.updateDraft(draftId, ({ durationTimerLimitSeconds, ...draft }) => ({
        ...withoutTimer(draft),
        ...(durationTimerLimitSeconds !== undefined && { durationTimerLimitSeconds }),
        durationTimerElapsedSeconds: clamp(elapsedSeconds, 0, maxDurationSeconds),
        durationTimerPaused: true,
      }))
    },

    finishDurationTimer(draftId: string, minute: number, second: number): void {
      store.updateDraft(draftId, (draft) => withDraftFields(withoutTimer(draft), { minute, second }))
    },

    /** For a workout that is not logged live any more, and so has no clock: the time that it shows is typed. */
    settleClocks(): void {
      const nowMs = store.now().epochMs
      for (const draft of store.getState().drafts.filter(isClockInUse)) {
        const seconds = settledSecondsOf(draft, nowMs)
        const time = seconds === null ? {} : { minute: Math.floor(seconds / 60), second: seconds % 60 }
        store.updateDraft(draft.draftId, (clocked) => withDraftFields(withoutTimer(clocked), time))
      }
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
