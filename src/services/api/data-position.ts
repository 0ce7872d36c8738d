import { dataPositionHeader } from '@/domain/api/shared-wire'
import { isWholeNumber, textOrNull } from '@/domain/basics/unknown-values'
import { onAccountBoundary } from '../account/account-generation'
import { loadLocalCacheJson, saveLocalCacheJson } from '../cache/local-cache'
import { errorDataOf, errorStatusOf } from './api-error'

const storedPositionKey = 'data-position'

/**
 * How far the backend's data had come by the newest answer that this tab got. Another tab may have stored a later one,
 * which says nothing of the data that this tab holds.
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

export function knownDataPosition(): string | null {
  position ??= textOrNull(loadLocalCacheJson(storedPositionKey))
  return position
}

function storePosition(given: string | null): void {
  position = given
  saveLocalCacheJson(storedPositionKey, given)
}

/** After a crash, local storage may know less than what lies beside the data. */
export function restoreDataPosition(stored: string | undefined): void {
  if (stored && revisionOf(stored) > revisionOf(knownDataPosition())) storePosition(stored)
}

/** The device holds something that the backend had at `revision`. */
export function raiseDataPosition(revision: number): void {
  const known = knownDataPosition()
  if (known && revision > revisionOf(known)) storePosition(known.replace(/^\d+/, String(revision)))
}

const isReturn = (path: string) => path.startsWith('/restore_')

const revisionOf = (known: string | null) => Number.parseInt(known ?? '0', 10)

/** Of the backends, only one that says how far its data have come hears of it again. */
export function dataPositionHeaders(path: string): Record<string, string> {
  const known = isReturn(path) ? returnPosition : knownDataPosition()
  return known ? { [dataPositionHeader]: known } : {}
}

/** An answer may be overtaken by that to a later request. */
export function noteDataPosition(path: string, { headers }: Response): void {
  const given = headers.get(dataPositionHeader)
  if (!given) return
  if (isReturn(path)) returnPosition = given
  else if (lostSince === null && revisionOf(given) > revisionOf(knownDataPosition())) storePosition(given)
}

export function noteDataLoss(refusal: unknown): void {
  const { code, lostSince: revision } = errorDataOf(refusal)
  if (errorStatusOf(refusal) !== 425 || code !== 'data_lost' || !isWholeNumber(revision)) return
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
  storePosition(returnPosition)
  lostSince = null
}
