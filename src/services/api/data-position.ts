import { dataPositionHeader } from '@/domain/api/shared-wire'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import { onAccountBoundary } from '../account/account-generation'
import { errorDataOf, errorStatusOf } from './api-error'

export const dataLostStatus = 425

/**
 * How far the backend's data had come by the newest answer that this tab got. Each write to IndexedDB keeps the mark
 * beside the data up with it, so after a crash the device still knows what it holds.
 */
let position: string | null = null
/** The same by the answers to what is given back. The backend would refuse that if it named what the device knows. */
let returnPosition: string | null = null
let lostSince: number | null = null

onAccountBoundary(() => {
  position = null
  returnPosition = null
  lostSince = null
})

const revisionOf = (known: string | null | undefined) => Number.parseInt(known ?? '0', 10)

/** The later of what this tab knows and what lies beside the data, which another tab may have written. */
export function latestDataPosition(stored?: string): string | undefined {
  return position && revisionOf(position) > revisionOf(stored) ? position : stored
}

/** The tab is about to hold the stored data. */
export function adoptDataPosition(stored?: string): void {
  position = latestDataPosition(stored) ?? null
}

const isReturn = (path: string) => path.startsWith('/restore_')

/** Of the backends, only one that says how far its data have come hears of it again. */
export function dataPositionHeaders(path: string): Record<string, string> {
  // The exercises are read again as soon as the backend has them back.
  const isInReturn = isReturn(path) || (path === '/fetch_catalog' && returnPosition !== null)
  const known = isInReturn ? returnPosition : position
  return known ? { [dataPositionHeader]: known } : {}
}

/** An answer may be overtaken by that to a later request. */
export function noteDataPosition(path: string, { headers }: Response): void {
  const given = headers.get(dataPositionHeader)
  if (!given) return
  if (isReturn(path)) returnPosition = given
  else if (lostSince === null && revisionOf(given) > revisionOf(position)) position = given
}

export function noteDataLoss(refusal: unknown): void {
  const { code, lostSince: revision } = errorDataOf(refusal)
  if (errorStatusOf(refusal) !== dataLostStatus || code !== 'data_lost' || !isWholeNumber(revision)) return
  // It may be set back again before it has everything.
  lostSince = Math.min(revision, lostSince ?? revision)
}

/** The last revision that the backend still has, once it has refused a request because it has lost later ones. */
export const dataLostSince = (): number | null => lostSince

export function startDataReturn(): void {
  returnPosition = null
}

/** The backend has back what this device held, and takes its other requests again. */
export function endDataLoss(): void {
  position = returnPosition
  returnPosition = null
  lostSince = null
}
