import { ref } from 'vue'
import { loadLocalCacheJson } from '@/services/cache/local-cache'
import { removeTypedRecord, saveTypedRecord } from '@/services/cache/typed-records'
import { captureClientError } from '@/services/errors/capture-client-error'
import { sweepOldLoggerRecords } from './record-sweep'

// Local storage is not reactive; this lets the day and the superset partner follow what the logger and the deck write.
const writeCount = ref(0)

/** Reads a record of the logger or the deck. Inside a `computed`, it is read again after every write. */
export function loadLoggerRecord(key: string): unknown {
  void writeCount.value
  return loadLocalCacheJson(key)
}

/** Whether the record was stored. A refusal mostly means that storage is full, so room is made for the next write. */
export function saveLoggerRecord(key: string, record: unknown): boolean {
  const isStored = saveTypedRecord(key, record)
  if (isStored) writeCount.value++
  else void sweepOldLoggerRecords()
  return isStored
}

/** For a record that is spent or unusable, and so shown nowhere. */
export function removeLoggerRecord(key: string): void {
  try {
    removeTypedRecord(key)
  } catch (error) {
    captureClientError(error, { source: 'set-logger.remove-record', severity: 'warning' })
  }
}
