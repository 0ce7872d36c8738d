import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { ApiClient } from '@/services/api/api-client'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { draftFieldsOf } from '../queues/coalescing/coalesce-drills'
import type { ReplicaSession } from './replica-session'
import { buildSyncRequest } from './sync-request'

interface AccountWork {
  session: ReplicaSession
  /** Throws when the account has changed. */
  requireCurrent: () => void
}

/** One that the backend refuses must not hold up all the others, and the next synchronisation, for good. */
async function giveBack<Reply>(what: string, send: () => Promise<Reply>): Promise<Reply | null> {
  try {
    return await send()
  } catch (error) {
    if (!isRejectedForGood(error)) throw error
    console.error(`[TovrikSync] The backend does not take back ${what}:`, error)
    return null
  }
}

function draftOf(drill: DrillRecord): CustomDrillDraft {
  const { id: clientDrillId, groupId } = drill
  const groupTarget = { kind: 'existing_group', groupId } as const
  return { ...draftFieldsOf(drill), groupTarget, clientDrillId, clientGroupId: groupId }
}

async function giveBackOwnDrills({ session, requireCurrent }: AccountWork): Promise<void> {
  const ownDrills = session.stores.catalogStore.drills.filter((drill) => !drill.system)
  if (ownDrills.length === 0) return
  const { credential } = session
  const catalog = await ApiClient.fetchCatalog(null, credential.value)
  const knownIds = catalog?.drills.map((drill) => recordOrEmpty(drill).id) ?? []
  for (const drill of ownDrills.filter(({ id }) => !knownIds.includes(id))) {
    requireCurrent()
    await giveBack(`exercise ${drill.id}`, () => ApiClient.addDrill(credential.value, draftOf(drill)))
  }
  requireCurrent()
  // The others are as the backend has them: its version may be that of the catalogue here, without an edit made since.
  await session.stores.catalogStore.fetchCatalog(null, { force: true })
}

/** Without the sets that the backend has refused, and without what it works out itself. */
function copyToGiveBack(day: TrainingDay): Partial<TrainingDay> {
  const { drillProgress, daySummary, cardMetrics, guidedDrillPreload, v2Sets, v2Weekly, muscleScoresV2, ...copy } = day
  return { ...copy, exercises: day.exercises.filter((set) => set.revision || !isFailedSet(set)) }
}

/**
 * The backend was set back to an older copy of its data, which ends at `lastSharedRevision`. What was changed since may be on
 * this device alone, so it gives back all that it holds whole. Cut short, all of this happens again.
 */
export async function giveBackLostTraining(work: AccountWork, lastSharedRevision: number): Promise<void> {
  const { session, requireCurrent } = work
  const { trainingLog: log } = session.stores
  await giveBackOwnDrills(work)
  const changedSince = log.days.filter((day) => day.detailLoaded && day.revision > lastSharedRevision)
  const revisions = new Map<string, number>()
  // Oldest first, as a program goes on from one workout to the next.
  for (const held of changedSince.toReversed()) {
    requireCurrent()
    const request = { day: copyToGiveBack(held), lastSharedRevision }
    const send = () => ApiClient.restoreDay(session.credential.value, request)
    const reply = await giveBack(`workout ${held.dayId}`, send)
    if (reply?.revision) revisions.set(held.dayId, reply.revision)
  }
  requireCurrent()
  if (!(await log.distrustRevisionsAfter(lastSharedRevision, revisions)))
    throw new Error('The set queue could not be stored')
  requireCurrent()
  session.cache.dropClientDataManifest()
}

/**
 * To be asked before changes are sent to a backend that was out of reach: on an older copy of its data, they could take lost
 * sets of their workout along. False without an answer, which says nothing against sending them.
 */
export async function compareWithBackend(work: AccountWork): Promise<boolean> {
  const { stores, cache, credential } = work.session
  const request = buildSyncRequest(stores, cache.getClientDataManifestCursor())
  const reply = await ApiClient.syncClient(credential.value, request).catch(() => null)
  work.requireCurrent()
  if (reply?.lastSharedRevision !== undefined) await giveBackLostTraining(work, reply.lastSharedRevision)
  return reply !== null
}
