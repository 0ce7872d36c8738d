import {
  isFiniteNumber,
  isNonNegativeNumber,
  isOneOf,
  isPositiveSafeInteger,
  isRecord,
} from '@/domain/basics/unknown-values'
import { firstDayId, presentDayId } from '@/services/day-ids'
import { draftNumericFields, type TransferSetValues } from './draft-types'
import { loadLoggerRecord, removeLoggerRecord, saveLoggerRecord } from './stored-records'

const variantTransferSchemaVersion = 1
const variantTransferMaxAgeMs = 15 * 60_000

/** Carries the numbers of unlogged sets to another variant of the exercise. */
export interface VariantSetTransfer {
  schemaVersion: typeof variantTransferSchemaVersion
  dayId: string
  fromDrillId: number
  targetDrillId: number
  sets: readonly TransferSetValues[]
  savedAt: number
}

function variantTransferKey(dayId: string, targetDrillId: number): string {
  return `set-logger-variant-transfer:v${variantTransferSchemaVersion}:${firstDayId(dayId)}:${targetDrillId}`
}

function isValidTransferSet(value: unknown): value is TransferSetValues {
  const entries = isRecord(value) ? Object.entries(value) : []
  return (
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
  targetDrillId,
  sets,
  savedAt = Date.now(),
}: Omit<VariantSetTransfer, 'schemaVersion' | 'savedAt'> & { savedAt?: number }): boolean {
  const kept = sets.filter(isValidTransferSet)
  if (kept.length === 0 || fromDrillId === targetDrillId) {
    discardVariantSetTransfer(dayId, targetDrillId)
    return false
  }
  const transfer: VariantSetTransfer = {
    schemaVersion: variantTransferSchemaVersion,
    dayId,
    fromDrillId,
    targetDrillId,
    sets: kept,
    savedAt,
  }
  return saveLoggerRecord(variantTransferKey(dayId, targetDrillId), transfer)
}

/** The carried sets, once: the record is removed whatever it holds. */
export function takeVariantSetTransfer(
  dayId: string,
  targetDrillId: number,
  now = Date.now(),
): TransferSetValues[] | null {
  const stored = loadLoggerRecord(variantTransferKey(dayId, targetDrillId))
  discardVariantSetTransfer(dayId, targetDrillId)
  if (!isRecord(stored) || stored.schemaVersion !== variantTransferSchemaVersion) return null

  const { fromDrillId, savedAt, sets } = stored
  const isForThisDrill = presentDayId(String(stored.dayId)) === dayId && stored.targetDrillId === targetDrillId
  const isFromAnother = isPositiveSafeInteger(fromDrillId) && fromDrillId !== targetDrillId
  const isFresh = isFiniteNumber(savedAt) && savedAt <= now && now - savedAt <= variantTransferMaxAgeMs
  const hasValidSets = Array.isArray(sets) && sets.length > 0 && sets.every(isValidTransferSet)
  return isForThisDrill && isFromAnother && isFresh && hasValidSets ? sets : null
}
