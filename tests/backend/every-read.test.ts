/*
 * Keeps one list of valid read requests and uses it to see that no call is missed by the shared
 * checks, that one account's data leaves another's answers alone, and that damaged requests write
 * nothing. Requests go straight through backend.send, so statuses and bodies can be compared as
 * they are. The changes from the two fixtures supply the data to read, and also count as checked
 * calls in the first test.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { startBackend, type TestAccount, type TestBackend } from '../support/backend'
import { accountChanges, ownDrillId } from './account.fixture'
import { damaged } from './call-checks.fixture'
import { at, bench, dumbbellBench, trainingChanges } from './training.fixture'

const knownDomainRevisions = { core: 1, catalog: 1, training: 1, planning: 1, health: 1 }
const period = { referenceDate: '2026-03-09', progressPeriodDays: '30' }
const page = { since: '2026-03-01', until: '2026-03-09', excludeUntil: 'true', limit: '1', updatedSince: at(1) }

/** One valid request for every call that reads. */
const reads: [method: string, path: string, input: object][] = [
  ['GET', '/fetch_client_config', {}],
  ['GET', '/fetch_catalog', { v: 'old', bundledSourceHash: 'old' }],
  ['GET', '/fetch_drill', { drillId: String(ownDrillId) }],
  ['GET', '/fetch_body_metric_history', { metricKey: 'waist', cursor: '9999999999999:z', pageSize: '1' }],
  ['GET', '/fetch_day', { dayId: 'd1' }],
  ['POST', '/fetch_day', { dayIds: ['d1', 'd2'] }],
  ['GET', '/fetch_day_runtime_meta', { dayId: 'd2' }],
  ['GET', '/fetch_exercises', { detailLevel: 'full', includeDrillRecords: 'true', ...page }],
  ['GET', '/fetch_drill_history', { drillId: String(bench), cursor: '2027', pageSize: '1' }],
  ['GET', '/fetch_drill_history', { drillId: String(dumbbellBench) }],
  ['GET', '/fetch_training_stats', period],
  ['GET', '/fetch_training_stats', { progressStartDate: '2026-03-01', progressEndDate: '2026-03-09' }],
  ['POST', '/sync_client', { knownClientDataKey: 'old', knownCatalogVersion: 'old', knownDomainRevisions }],
  ['POST', '/sync_client', {}],
]

/** These have tests of their own. */
const callsApart = ['/refresh_token', '/delete_account', '/join_early_access', '/seed_history']

/**
 * Ignores the replies, so a change that failed shows only where a read of its record isn't
 * answered with 200.
 */
function fill(backend: TestBackend, { credential }: TestAccount): void {
  for (const [method, path, body] of [...accountChanges.slice(0, -3), ...trainingChanges]) {
    backend.send(method, path, credential, body)
  }
}

test('no call escapes the checks of replay, isolation and damaged input', async () => {
  const { calls } = await startBackend()
  // Method and path together make the key, so GET /fetch_day doesn't cover POST /fetch_day.
  const checked = [...reads, ...accountChanges, ...trainingChanges].map(([method, path]) => `${method} ${path}`)
  const listed = calls.filter(({ path }) => !callsApart.includes(path)).map(({ method, path }) => `${method} ${path}`)
  // A call that is new to the backend fails here until it gets a request in one of the three lists
  // or its path is put in callsApart. Comparing with an empty list makes the failure print the
  // calls concerned.
  expect(listed.filter((call) => !checked.includes(call))).toEqual([])
})

test("no read answers differently for another account's data being there", async () => {
  const backend = await startBackend()
  backend.setNow(at(9))
  const [owner, other] = [backend.createAccount(), backend.createAccount()]
  const readAll = ({ credential }: TestAccount) =>
    reads.map(([method, path, input]) => backend.send(method, path, credential, input))
  // Has to come before the owner's data is filled in. The replies are kept whole, so a 404 that
  // became a 200 would show as well as a changed body.
  const alone = readAll(other)
  fill(backend, owner)
  // Shows that the requests do hit the owner's records. With wrong ids the comparison below would
  // hold for the wrong reason.
  expect(readAll(owner).map(({ status }) => status)).toEqual(reads.map(() => 200))
  expect(readAll(other)).toEqual(alone)
})

test('a damaged read is answered or refused with a reason, and writes nothing', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  fill(backend, account)
  const writes = backend.writeCount()
  // Texts with the shape of a valid value that may still name nothing, such as 2026-02-30, a day
  // that doesn't exist.
  const nearMiss = fc.constantFrom('0', '9007199254740991', '0000-01-01', '1000-01-01', '8999-12-31', '2026-02-30')
  for (const [method, path, valid] of reads) {
    // Picks a parameter to replace, or the unknown name 'other' to add, which is the only choice
    // for a read without parameters. With { dayId: 'd1' } and '0' the request becomes { dayId: '0'
    // }.
    const withNearMiss = fc.tuple(fc.constantFrom('other', ...Object.keys(valid)), nearMiss)
    const input = fc.oneof(
      damaged(valid),
      withNearMiss.map(([name, text]) => ({ ...valid, [name]: text })),
    )
    const property = fc.property(input, (sent) => {
      const { status, body } = backend.send(method, path, account.credential, sent)
      // A 404 is a fair answer, as a damaged id may name nothing. A 500 is not, nor a 401, since
      // the session itself is valid.
      expect([200, 400, 404], path).toContain(status)
      if (status > 200) expect(body, path).toMatchObject({ code: expect.any(String), message: expect.any(String) })
    })
    fc.assert(property, { numRuns: 100 })
  }
  // Compared once after all the reads, as none of them may write, whether it was answered or
  // refused.
  expect(backend.writeCount()).toBe(writes)
})
