/*
 * Sends the fixture's training changes in order and checks what has to hold for them as a series:
 * a repeat writes nothing, accounts stay apart, and damage to one change doesn't break the diary.
 * The changes build up one account's state step by step, so their order matters and a position in
 * the list serves as mutation id, as expected revision and as the place to put damage. Snapshots
 * of an account's rows, taken just before the step under test, tell whether it changed anything.
 */
import fc from 'fast-check'
import { expect, test, vi } from 'vitest'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { ApiClient } from '@/services/api/api-client'
import { readRevisions } from '../../server/calls/revisions'
import { listDayIds } from '../../server/training/store/day-lists'
import { requireDay } from '../../server/training/store/day-store'
import { startBackend, type TestAccount, type TestBackend } from '../support/backend'
import { onboardingPayload } from './account.fixture'
import { damaged, rowsOf } from './call-checks.fixture'
import { bench, heldDay, syncRequestAfter, trainingChanges } from './training.fixture'

/**
 * Gives each change an id by its position in the list that is passed. Replies are ignored, because
 * the isolation test also sends changes that may be refused.
 */
function fill(backend: TestBackend, { credential }: TestAccount, changes = trainingChanges): void {
  for (const [index, [method, path, body]] of changes.entries()) {
    backend.send(method, path, credential, { ...body, clientMutationId: `m${index}` })
  }
}

test('a change takes one revision, and its repeat gets the same reply and writes nothing', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  for (const [index, [method, path, body]] of trainingChanges.entries()) {
    const send = () => backend.send(method, path, account.credential, { ...body, clientMutationId: `m${index}` })
    const first = send()
    const writes = backend.writeCount()
    expect(first, path).toMatchObject({ status: 200, body: { success: true } })
    expect(send(), path).toEqual(first)
    expect(backend.writeCount(), path).toBe(writes)
    // A new account starts at revision 0, so the change at index 0 leaves it at 1. One that took
    // none or two would put all the later ones out of step.
    expect(readRevisions(account).revision, path).toBe(index + 1)
  }
})

test("knowing another account's ids neither shows nor changes its training, and neither does leaving", async () => {
  const backend = await startBackend()
  const [owner, other] = [backend.createAccount(), backend.createAccount()]
  for (const { credential } of [owner, other]) await ApiClient.saveUserProfile(credential, onboardingPayload)
  fill(backend, owner)
  // Syncs before the snapshot, so anything that a sync stores for the owner is already part of it.
  await ApiClient.syncClient(owner.credential, syncRequestAfter())
  const before = rowsOf(backend, owner)

  const { credential } = other
  for (const read of [ApiClient.fetchDay, ApiClient.fetchDayRuntimeMeta]) {
    await expect(read(credential, 'd2')).rejects.toMatchObject({ status: 404 })
  }
  await expect(ApiClient.fetchDayBatch(credential, ['d2'])).rejects.toMatchObject({ status: 404 })
  const seen = [
    await ApiClient.fetchAll(credential, { includeDrillRecords: 'true' }),
    await ApiClient.fetchDrillHistory(credential, bench),
    await ApiClient.fetchTrainingStats(credential),
    await ApiClient.syncClient(credential, syncRequestAfter()),
  ]
  // The quotes make the pattern match whole ids only: d1 is found, d10 is not.
  expect(JSON.stringify(seen)).not.toMatch(/"(d1|d2|p1|t1)"/)

  // Without the first change and backwards, so that a change which needs an earlier one names a
  // record that only the owner has.
  fill(backend, other, trainingChanges.slice(1).toReversed())
  // Leaving is tried by a reset and then by deletion. Both have to go by account, not by ids that
  // the two accounts have in common.
  await ApiClient.resetUserProfile(credential, { clearPlanning: true })
  await ApiClient.deleteAccount(other.idToken())
  expect(rowsOf(backend, owner)).toEqual(before)

  await ApiClient.deleteAccount(owner.idToken())
  expect(rowsOf(backend, owner)).toEqual([])
})

/** Takes the place of the body of the change at that position. */
interface Damage {
  /**
   * Position in trainingChanges, which also decides the call that receives the input.
   */
  index: number
  input: unknown
}

test('a damaged change is refused and changes nothing, or leaves a diary that goes on working', {
  timeout: 60_000,
}, async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const backend = await startBackend()
  // One branch for each change, carrying its index along, so that a failing run tells which call
  // was damaged.
  const damage = fc.oneof(
    ...trainingChanges.map(([, , body], index) => damaged(body).map((input) => ({ index, input }))),
  )
  const property = fc.property(damage, ({ index, input }) => {
    // A new account for each run keeps out what earlier runs stored. Shrinking relies on that too,
    // as the same input has to fail again.
    const account = backend.createAccount()
    backend.send('POST', '/save_user_profile', account.credential, onboardingPayload)
    for (const [position, [method, path, body]] of trainingChanges.entries()) {
      const before = rowsOf(backend, account)
      const { status } = backend.send(method, path, account.credential, position === index ? input : body)
      expect(status, path).not.toBe(500)
      // After an accepted change, damaged or not, the rest of the list follows, so later calls
      // work on what the damage left.
      if (status === 200) continue
      expect(rowsOf(backend, account), path).toEqual(before)
      // When the damaged change itself is refused the account is as it was, and the run is over. A
      // valid change may be refused too, if accepted damage took away what it needs, and then the
      // run goes on.
      if (position === index) return
    }
    // The result isn't used. What counts is that no stored day makes reading or normalizing throw.
    for (const dayId of listDayIds(account).dayIds) normalizeTrainingDay(requireDay(account, dayId))
    expect(backend.send('POST', '/sync_client', account.credential).status).toBe(200)
  })
  // The database refuses what isn't a whole number, be it only too large.
  const index = trainingChanges.findIndex(([, path]) => path === '/restore_day')
  const restoredAt = (revision: number) => ({ ...trainingChanges[index]?.[2], day: { ...heldDay(4), revision } })
  // An example is a list of the property's arguments, here just one. fast-check runs the examples
  // before random inputs, so both revisions are tried each time.
  const examples = [1e308, 0.5].map((revision): [Damage] => [{ index, input: restoredAt(revision) }])
  fc.assert(property, { numRuns: 100, examples })
})
