import { dataPositionHeader } from '@/domain/api/shared-wire'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import { onAccountBoundary } from '../account/account-generation'
import { errorDataOf, errorStatusOf } from './api-error'

export const dataLostStatus = 425

/** What the mark beside the data says of the backend's. */
export interface DataMark {
  /** How far the backend's data had come by the newest answer that the data may hold, if the backend says so. */
  dataPosition?: string
  /** The last revision that the backend still has, until it has back what this device holds. */
  dataLostSince?: number
}

/**
 * How far the backend's data had come by the newest answer that this tab got. Each write to IndexedDB keeps the mark
 * beside the data up with it, so after a crash the device still knows what it holds.
 */
let position: string | null = null
/** The same by the answers to what is given back. The backend would refuse that if it named what the device knows. */
let returnPosition: string | null = null
/** All that `position` has been in this tab. The mark may still show one of these; any other comes from another tab. */
let passedPositions = new Set<string>()
let lostSince: number | null = null
/** What `position` was when the backend said that. */
let lostPosition: string | null = null

onAccountBoundary(() => {
  position = null
  returnPosition = null
  passedPositions = new Set()
  lostSince = null
  lostPosition = null
})

function moveTo(given: string): void {
  position = given
  passedPositions.add(given)
}

/**
 * Gives the position that the mark should say, where it now says `stored`. If that comes from another tab, this one goes on
 * from it, even when its own position is later: the backend may have lost what the other has heard of, and must be asked.
 */
function alignPosition(stored?: string): string | undefined {
  if (stored && (position === null || !passedPositions.has(stored))) moveTo(stored)
  return position ?? undefined
}

/** Gives what the mark should say, where it now says `stored`. A loss counts only beside the position that it was told for. */
export function alignDataMark(stored: DataMark = {}): DataMark {
  const dataPosition = alignPosition(stored.dataPosition)
  const ownLoss = position === lostPosition ? lostSince : null
  const storedLoss = dataPosition === stored.dataPosition ? stored.dataLostSince : undefined
  return { dataPosition, dataLostSince: ownLoss ?? storedLoss }
}

/**
 * Call when this tab opens or takes over the diary, with what the mark says then. If another tab has heard from the backend
 * since this one knew of a loss, it may have given all back. If not, the backend says so again.
 */
export function takeOverDataMark(stored?: DataMark): void {
  const { dataPosition, dataLostSince } = alignDataMark(stored)
  returnPosition = null
  lostSince = dataLostSince ?? null
  lostPosition = dataPosition ?? null
}

const isReturn = (path: string) => path.startsWith('/restore_')

/** What a request tells the backend. Only one that says how far its data have come hears of it again. */
export function dataPositionFor(path: string): string | null {
  // The exercises are read again as soon as the backend has them back.
  const isInReturn = isReturn(path) || (path === '/fetch_catalog' && returnPosition !== null)
  return isInReturn ? returnPosition : position
}

/**
 * `told` is what the request said. An answer to less than this tab knows by now proves nothing: the request may have
 * arrived after the backend was set back.
 */
export function noteDataPosition(path: string, told: string | null, { headers }: Response): void {
  const given = headers.get(dataPositionHeader)
  if (!given) return
  if (isReturn(path)) returnPosition = given
  else if (lostSince === null && told === position) moveTo(given)
}

export function noteDataLoss(refusal: unknown): void {
  const { code, lostSince: revision } = errorDataOf(refusal)
  if (errorStatusOf(refusal) !== dataLostStatus || code !== 'data_lost' || !isWholeNumber(revision)) return
  // It may be set back again before it has everything.
  lostSince = Math.min(revision, lostSince ?? revision)
  lostPosition = position
}

/** The last revision that the backend still has, once it has refused a request because it has lost later ones. */
export const dataLostSince = (): number | null => lostSince

export function startDataReturn(): void {
  returnPosition = null
}

/** The backend has back what this device held, and takes its other requests again. */
export function endDataLoss(): void {
  if (returnPosition) moveTo(returnPosition)
  else position = null
  returnPosition = null
  lostSince = null
}
