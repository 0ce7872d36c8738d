import {
  isFiniteNumber,
  isNonEmptyText,
  isNonNegativeNumber,
  isOneOf,
  isPositiveSafeInteger,
  isRecord,
  isWholeBetween,
} from '@/domain/basics/unknown-values'
import { firstDayId, presentDayId } from '@/services/day-ids'
import { type CarriedSet, draftNumericFields, type WeightNotation } from './draft-types'
import { persistSetLoggerState, readSetLoggerState } from './logger-state'
import { isWeightNotation } from './state-format'
import { loadLoggerRecord, removeLoggerRecord, saveLoggerRecord } from './stored-records'

const variantTransferSchemaVersion = 2
const variantTransferMaxAgeMs = 15 * 60_000

/** Carries the numbers of unlogged sets to another variant of the exercise, and how many work sets are left for it. */
export interface VariantSetTransfer {
  schemaVersion: typeof variantTransferSchemaVersion
  dayId: string
  fromDrillId: number
  /** The logger context in which the sets were begun. */
  fromContextKey: string
  targetDrillId: number
  sets: readonly CarriedSet[]
  /** That of the sets. The variant may be done on a machine with another unit. */
  weightNotation: WeightNotation
  /** Null leaves the number to the variant's own plan. */
  workSetsLeft: number | null
  savedAt: number
}

type TakenTransfer = Pick<VariantSetTransfer, 'fromContextKey' | 'sets' | 'weightNotation' | 'workSetsLeft'>

function variantTransferKey(dayId: string, targetDrillId: number): string {
  return `set-logger-variant-transfer:v${variantTransferSchemaVersion}:${firstDayId(dayId)}:${targetDrillId}`
}

function isValidTransferSet(value: unknown): value is CarriedSet {
  if (!isRecord(value)) return false
  const entries = isRecord(value.values) ? Object.entries(value.values) : []
  return (
    isNonEmptyText(value.draftId) &&
    typeof value.isWarmup === 'boolean' &&
    entries.length > 0 &&
    entries.every(([field, number]) => isOneOf(draftNumericFields, field) && isNonNegativeNumber(number))
  )
}

export function discardVariantSetTransfer(dayId: string, targetDrillId: number): void {
  removeLoggerRecord(variantTransferKey(dayId, targetDrillId))
}

/** Whether a transfer was stored. With nothing to carry, an earlier one is removed. */
export function writeVariantSetTransfer({
  dayId,
  fromDrillId,
  fromContextKey,
  targetDrillId,
  sets,
  weightNotation,
  workSetsLeft,
  savedAt = Date.now(),
}: Omit<VariantSetTransfer, 'schemaVersion' | 'savedAt'> & { savedAt?: number }): boolean {
  const kept = sets.filter(isValidTransferSet)
  if ((kept.length === 0 && workSetsLeft === null) || fromDrillId === targetDrillId) {
    discardVariantSetTransfer(dayId, targetDrillId)
    return false
  }
  const transfer: VariantSetTransfer = {
    schemaVersion: variantTransferSchemaVersion,
    dayId,
    fromDrillId,
    fromContextKey,
    targetDrillId,
    sets: kept,
    weightNotation,
    workSetsLeft,
    savedAt,
  }
  return saveLoggerRecord(variantTransferKey(dayId, targetDrillId), transfer)
}

/** The transfer, once: the record is removed whatever it holds. */
export function takeVariantSetTransfer(dayId: string, targetDrillId: number, now = Date.now()): TakenTransfer | null {
  const stored = loadLoggerRecord(variantTransferKey(dayId, targetDrillId))
  discardVariantSetTransfer(dayId, targetDrillId)
  if (!isRecord(stored) || stored.schemaVersion !== variantTransferSchemaVersion) return null

  const { fromDrillId, fromContextKey, savedAt, sets, weightNotation } = stored
  const workSetsLeft = isWholeBetween(stored.workSetsLeft, 0) ? stored.workSetsLeft : null
  const isForThisDrill = presentDayId(String(stored.dayId)) === dayId && stored.targetDrillId === targetDrillId
  const isFromAnother = isPositiveSafeInteger(fromDrillId) && fromDrillId !== targetDrillId
  const isFresh = isFiniteNumber(savedAt) && savedAt <= now && now - savedAt <= variantTransferMaxAgeMs
  const hasValidSets = Array.isArray(sets) && sets.every(isValidTransferSet)
  const isUsable = isForThisDrill && isFromAnother && isFresh && hasValidSets && isNonEmptyText(fromContextKey)
  return isUsable && isWeightNotation(weightNotation) ? { fromContextKey, sets, weightNotation, workSetsLeft } : null
}

/** Once the sets are stored for the other variant. Left behind as well, they would be there to log a second time. */
export function removeCarriedSets({ fromContextKey, sets }: TakenTransfer): void {
  const former = readSetLoggerState(fromContextKey, { readOnly: true })
  const isCarried = (draftId: string) => sets.some((set) => set.draftId === draftId)
  if (former) persistSetLoggerState({ ...former, drafts: former.drafts.filter(({ draftId }) => !isCarried(draftId)) })
}
