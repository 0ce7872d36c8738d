import { isPresent } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { untilNothingIsHeld, whenIdle } from '@/services/after-paint'
import { targetDayIdOf } from '../queues/queue-entries'
import { attachPackedFigures, supplyFigureTexts } from '../store/packed-figures'
import type { AccountStores } from './account-stores'
import { groupByPack } from './day-packs'
import type { TrainingCacheController } from './training-cache-controller'

type TrainingLog = AccountStores['trainingLog']

const daysPerRead = 64

/** The days that are not packed yet, a few at a time so that the screen stays alive. */
async function readOwnEntries(
  log: TrainingLog,
  cache: TrainingCacheController,
  dayIds: readonly string[],
  isCurrent: () => boolean,
): Promise<TrainingDay[]> {
  const readFrom = (start: number) => cache.loadDays(dayIds.slice(start, start + daysPerRead))
  const days: TrainingDay[] = []
  let reading = readFrom(0)
  for (let start = 0; start < dayIds.length; start += daysPerRead) {
    const current = reading
    // The storage fetches the next days while these are worked on.
    reading = readFrom(start + daysPerRead)
    const copies = await current
    if (!isCurrent()) break
    days.push(...log.prepareCachedDays(copies))
  }
  return days
}

/** A day that is left without its figures counts as old, so that the offline download reads it again. */
async function followWithFigures(
  log: TrainingLog,
  cache: TrainingCacheController,
  days: ReadonlyMap<string, TrainingDay>,
): Promise<void> {
  const awaitedIds = log.dayIdsAwaitingFigures
  const unreadableIds: string[] = []
  await new Promise<void>(whenIdle)
  for (const [pack, dayIds] of groupByPack([...awaitedIds])) {
    await untilNothingIsHeld()
    const textsByDayId = await cache.loadFigurePack(pack)
    if (log.dayIdsAwaitingFigures !== awaitedIds) return
    supplyFigureTexts(dayIds.map((dayId) => days.get(dayId)).filter(isPresent), textsByDayId)
    unreadableIds.push(...dayIds.filter((dayId) => !textsByDayId[dayId]))
  }
  const distrust = (dayId: string) => log.applyDayPatch(dayId, { detailRevision: 0 })
  // A day that was changed meanwhile is a copy, which has kept the stand-ins.
  const changedIds = new Set([...awaitedIds].filter((dayId) => log.dayById.get(dayId) !== days.get(dayId)))
  for (const dayId of changedIds) distrust(dayId)
  // The others are not saved so: the next start may well read their figures.
  const unchangedIds = unreadableIds.filter((dayId) => !changedIds.has(dayId))
  cache.markDaysLoaded(unchangedIds.map(distrust).filter(isPresent))
  log.dayIdsAwaitingFigures = new Set()
}

/** The days that need their figures at once: they are about to be shown, or to have a queued change laid over them. */
function listDayIdsInUse(log: TrainingLog): string[] {
  return [
    log.routeContext.dayId,
    ...log.pendingDayMutations.map((entry) => entry.dayId),
    ...log.pendingExerciseMutations.map(targetDayIdOf),
  ].filter(isPresent)
}

/**
 * Reads the days that the start has left, and adds them in one go, though not before `evidenceRead`: their arrival
 * opens the pages that prescribe. The figures of the packed ones follow afterwards.
 */
export async function hydrateOlderDays(
  log: TrainingLog,
  cache: TrainingCacheController,
  evidenceRead: Promise<void>,
): Promise<void> {
  const dayIds = log.unreadDayIds
  // Else the log was reset, or filled anew.
  const isCurrent = () => log.unreadDayIds === dayIds
  const [found] = await Promise.all([cache.loadPackedDays(dayIds), evidenceRead])
  const packed = new Map<string, TrainingDay>()
  for (const { day, figures } of found) packed.set(day.dayId, attachPackedFigures(day, figures))
  for (const dayId of listDayIdsInUse(log)) packed.delete(dayId)
  await untilNothingIsHeld()
  const otherIds = dayIds.filter((dayId) => !packed.has(dayId))
  const others = isCurrent() ? await readOwnEntries(log, cache, otherIds, isCurrent) : []
  if (!isCurrent()) return

  // In their stored order, which leaves next to nothing to sort.
  const days = [...dayIds.map((dayId) => packed.get(dayId)).filter(isPresent), ...others]
  log.dayIdsAwaitingFigures = new Set(packed.keys())
  log.addOlderCachedDays(days)
  cache.markDaysLoaded(days)
  if (packed.size > 0) void followWithFigures(log, cache, packed)
}
