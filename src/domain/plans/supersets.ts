import { compareText, hasRepeats, isPresent } from '../basics/lists'
import { isNonEmptyText, isPositiveSafeInteger, isRecord } from '../basics/unknown-values'
import type { DaySuperset } from './day-plan-types'

const maxSupersetsPerDay = 50
const maxSupersetIdLength = 160

/** What round counting needs to know of a logged set. */
export interface SupersetRoundSet {
  id: string
  drillId: number
  registered: string | null
  warmup: boolean
  failed: boolean
}

/** Copies of a day's stored or received supersets; null when any of them is unsound. A missing value is none. */
export function parseSupersets(value: unknown): DaySuperset[] | null {
  if (value === undefined) return []
  if (!Array.isArray(value) || value.length > maxSupersetsPerDay) return null
  const supersets = Array.from(value, parseSuperset)
  if (!supersets.every(isPresent)) return null
  const overlap = hasRepeats(supersets.map(({ id }) => id)) || hasRepeats(supersets.flatMap(({ drillIds }) => drillIds))
  return overlap ? null : supersets
}

function parseSuperset(value: unknown): DaySuperset | null {
  if (!isRecord(value)) return null
  const { id, drillIds, finishedDrillIds, createdAt } = value
  if (!isNonEmptyText(id) || id.length > maxSupersetIdLength || !isNormalisedInstant(createdAt)) return null
  if (!isDrillPair(drillIds) || !Array.isArray(finishedDrillIds)) return null
  if (hasRepeats(finishedDrillIds) || !finishedDrillIds.every((drillId) => drillIds.includes(drillId))) return null
  return { id, drillIds: [...drillIds], finishedDrillIds: [...finishedDrillIds], createdAt }
}

function isDrillPair(value: unknown): value is [number, number] {
  return Array.isArray(value) && value.length === 2 && value.every(isPositiveSafeInteger)
}

/** Rounds compare instants as texts, which holds only when all are written alike. */
function isNormalisedInstant(value: unknown): value is string {
  return typeof value === 'string' && new Date(value).toJSON() === value
}

export function findSupersetForDrill(
  supersets: readonly DaySuperset[] | null | undefined,
  drillId: number,
): DaySuperset | null {
  return supersets?.find(({ drillIds }) => drillIds.includes(drillId)) ?? null
}

/** The drill to go to next; null once either of the two is finished. */
export function supersetPartnerDrill(superset: DaySuperset | null | undefined, drillId: number): number | null {
  const openDrillIds = superset?.drillIds.filter((id) => !superset.finishedDrillIds.includes(id)) ?? []
  return openDrillIds.includes(drillId) ? (openDrillIds.find((id) => id !== drillId) ?? null) : null
}

/** Whether rest begins after the given set: it ends a round of both drills, or it belongs to no round at all. */
export function isSupersetRoundComplete(
  superset: DaySuperset | null | undefined,
  sets: readonly SupersetRoundSet[],
  setId: string,
): boolean {
  if (!superset || superset.finishedDrillIds.length > 0) return true
  const drillsOfRound = new Set<number>()
  for (const set of setsInRounds(superset, sets)) {
    drillsOfRound.add(set.drillId)
    const isComplete = drillsOfRound.size === superset.drillIds.length
    if (set.id === setId) return isComplete
    if (isComplete) drillsOfRound.clear()
  }
  return true
}

function setsInRounds({ drillIds, createdAt }: DaySuperset, sets: readonly SupersetRoundSet[]): SupersetRoundSet[] {
  const timeOf = (set: SupersetRoundSet) => set.registered ?? ''
  return sets
    .filter((set) => !set.warmup && !set.failed && drillIds.includes(set.drillId) && timeOf(set) >= createdAt)
    .sort((first, second) => compareText(timeOf(first), timeOf(second)) || compareText(first.id, second.id))
}

/** The supersets after a drill gave way to another. When the new drill is paired already, the old one's pair ends. */
export function replaceSupersetDrill(
  supersets: readonly DaySuperset[] | null | undefined,
  oldDrillId: number,
  newDrillId: number,
): DaySuperset[] {
  const isNewDrillPaired = findSupersetForDrill(supersets, newDrillId) !== null
  const renamed = (drillId: number) => (drillId === oldDrillId ? newDrillId : drillId)
  return (supersets ?? []).flatMap<DaySuperset>((superset) => {
    if (!superset.drillIds.includes(oldDrillId)) return [superset]
    if (isNewDrillPaired) return []
    const [first, second] = superset.drillIds
    const finishedDrillIds = superset.finishedDrillIds.filter((drillId) => drillId !== oldDrillId)
    return [{ ...superset, drillIds: [renamed(first), renamed(second)], finishedDrillIds }]
  })
}
