import type {
  ClientErrorReport,
  ReportClientErrorsReply,
  ReportClientErrorsRequest,
} from '@/domain/api/client-error-report'
import { isOffline } from '@/services/api/network-status'
import { readErrorQueue, saveErrorQueue } from './error-queue'
import { errorReporterHooks } from './reporter-hooks'

type SendReports = (credential: string, request: ReportClientErrorsRequest) => Promise<ReportClientErrorsReply>

const batchSize = 10
const betweenBatchesMs = 50
const firstRetryDelayMs = 5000
const maxRetryDelayMs = 300_000

let sendReports: SendReports | null = null
let timer: ReturnType<typeof setTimeout> | undefined
let isUploading = false
let retryDelayMs = firstRetryDelayMs

/** Lets uploads begin; until then reports only queue. Returns the function that ends them. */
export function enableErrorUpload(send: SendReports): () => void {
  sendReports = send
  retryDelayMs = firstRetryDelayMs
  return () => {
    sendReports = null
    clearTimeout(timer)
  }
}

/** Sets the one upload timer, replacing a pending one. */
export function scheduleErrorUpload(delayMs = 0): void {
  clearTimeout(timer)
  if (sendReports) timer = setTimeout(() => void uploadOldestBatch(), delayMs)
}

async function uploadOldestBatch(): Promise<void> {
  // A running upload schedules its own successor, whatever its outcome.
  if (isUploading) return
  const credential = errorReporterHooks.getCredential()?.trim()
  const batch = readErrorQueue().slice(0, batchSize)
  if (!credential || batch.length === 0) return

  isUploading = true
  const isDelivered = !isOffline() && (await deliver(credential, batch))
  isUploading = false
  if (isDelivered) removeDelivered(batch)
  else backOff()
}

async function deliver(credential: string, events: ClientErrorReport[]): Promise<boolean> {
  try {
    const reply = await sendReports?.(credential, { events })
    return reply?.success === true && reply.accepted === events.length
  } catch {
    // Reporting this failure would only lengthen the queue that cannot be sent.
    return false
  }
}

/** A report that was counted up during the upload differs from what was sent, and goes again. */
function removeDelivered(batch: ClientErrorReport[]): void {
  const sent = new Set(batch.map((report) => JSON.stringify(report)))
  const remaining = readErrorQueue().filter((report) => !sent.has(JSON.stringify(report)))
  saveErrorQueue(remaining)
  retryDelayMs = firstRetryDelayMs
  if (remaining.length > 0) scheduleErrorUpload(betweenBatchesMs)
}

function backOff(): void {
  scheduleErrorUpload(retryDelayMs)
  retryDelayMs = Math.min(retryDelayMs * 2, maxRetryDelayMs)
}
