/*
 * Sends the fixture's account changes, and the calls that the backend lists, to a backend started
 * anew in each test, and checks rules that hold across calls rather than the result of one.
 * Requests go either straight through backend.send, which gives a status to compare, or through
 * ApiClient, whose promise rejects on a refusal. Writes are judged by a count, by revisions or by
 * a snapshot of an account's rows, so each of these has to be taken before the step under test.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { readRevisions } from '../../server/calls/revisions'
import { startBackend, type TestAccount, type TestBackend } from '../support/backend'
import { accountChanges, ownDrillId } from './account.fixture'
import { damaged, rowsOf, userTables } from './call-checks.fixture'

/**
 * Left out of the forged-token test. A call added to the backend is covered by that test unless
 * its path is put here.
 */
const pathsWithoutSession = ['/fetch_client_config', '/join_early_access', '/refresh_token', '/delete_account']

/**
 * Sends the changes except the last three and stops the test at the first that isn't answered with
 * 200, so a later comparison never runs on a half-filled account.
 */
function fill(backend: TestBackend, { credential }: TestAccount): void {
  for (const [method, path, body] of accountChanges.slice(0, -3)) {
    expect(backend.send(method, path, credential, { ...body, clientMutationId: 'fill' }).status, path).toBe(200)
  }
}

test('a change takes one revision, and its repeat gets the same reply and writes nothing', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  for (const [index, [method, path, body]] of accountChanges.entries()) {
    const send = () => backend.send(method, path, account.credential, { ...body, clientMutationId: `m${index}` })
    const before = readRevisions(account).revision
    const first = send()
    // Counted after the first sending, so the comparison below covers the repeat alone.
    const writes = backend.writeCount()
    expect(first.status, path).toBe(200)
    expect(send(), path).toEqual(first)
    expect(backend.writeCount(), path).toBe(writes)
    // The revision was read before both sendings, so 1 means that the first took one and the
    // repeat none. Error reports go without a revision.
    expect(readRevisions(account).revision - before, path).toBe(path === '/report_client_errors' ? 0 : 1)
  }
  // Each domain holds the account revision of its last change, not a count of its own: health at
  // 13 means that the thirteenth revision was the last to touch it. None of these changes touches
  // training, so it stays at 0.
  expect(readRevisions(account).domainRevisions).toMatchObject({ catalog: 7, health: 13, core: 14, training: 0 })
})

test('a change whose answer was lost does not undo a later one when it is sent again', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  backend.loseNextAnswer('/set_favorite_drills')
  // The client sees a failure although the server has applied the change, as the revision at the
  // end shows.
  await expect(ApiClient.setFavoriteDrills(account.credential, [1], 'lost')).rejects.toThrow()
  await ApiClient.setFavoriteDrills(account.credential, [2])
  expect(await ApiClient.setFavoriteDrills(account.credential, [1], 'lost')).toMatchObject({ drillIds: [1] })
  // One revision is for the lost change and one for the later one. A third would mean that the
  // repeat was applied again and had put [1] over [2].
  expect(readRevisions(account).revision).toBe(2)
})

test('no call takes a forged token or an ID token for a session', async () => {
  const backend = await startBackend()
  const [victim, attacker] = [backend.createAccount(), backend.createAccount()]
  const [head, , signature] = attacker.credential.split('~')
  // The victim's middle part stands between the head and signature of the other account, so each
  // part is genuine and only the combination is not.
  const forged = [head, victim.credential.split('~')[1], signature].join('~')
  const inputs = { drillId: String(ownDrillId) }
  for (const { method, path } of backend.calls.filter((call) => !pathsWithoutSession.includes(call.path))) {
    // These two also answer without a session, so a missing bearer is no error for them. A wrong
    // one still is: it must not pass for a missing one.
    const isOptional = path === '/fetch_catalog' || path === '/fetch_drill'
    for (const bearer of [forged, victim.userId, victim.idToken(), ...(isOptional ? [] : [null])]) {
      expect(backend.send(method, path, bearer, inputs).status, path).toBe(401)
    }
  }
})

test("knowing another account's ids neither shows nor changes its data", async () => {
  const backend = await startBackend()
  const [owner, other] = [backend.createAccount(), backend.createAccount()]
  fill(backend, owner)
  const before = rowsOf(backend, owner)

  await expect(ApiClient.fetchDrill(ownDrillId, other.credential)).rejects.toMatchObject({ status: 404 })
  expect(JSON.stringify(await ApiClient.fetchCatalog(null, other.credential))).not.toContain(ownDrillId)
  expect((await ApiClient.fetchBodyMetricHistory(other.credential, 'waist')).entries).toEqual([])
  // In reverse, a change that builds on an earlier one is sent while only the owner has the record
  // it names. Replies aren't checked, since a refusal is as good here as a change to the sender's
  // own rows.
  for (const [method, path, body] of accountChanges.toReversed()) {
    backend.send(method, path, other.credential, { ...body, clientMutationId: 'fill' })
  }
  expect(rowsOf(backend, owner)).toEqual(before)
  expect(rowsOf(backend, other)).not.toEqual([])
})

test('deleting an account needs a fresh ID token, ends its sessions and leaves no row of it', async () => {
  const backend = await startBackend()
  const [leaving, staying] = [backend.createAccount(), backend.createAccount()]
  fill(backend, leaving)
  fill(backend, staying)
  const kept = rowsOf(backend, staying)
  // Taken before the clock moves, so it is too old by the time it is used.
  const agedToken = leaving.idToken()
  backend.setNow(Date.now() + 6 * 60_000)
  for (const bearer of [leaving.credential, agedToken]) {
    await expect(ApiClient.deleteAccount(bearer)).rejects.toMatchObject({ status: 401 })
  }

  // A token issued after the clock moved is accepted, so the refusals above were about the age and
  // kind of the bearer, not about the account.
  await ApiClient.deleteAccount(leaving.idToken())
  expect(rowsOf(backend, leaving)).toEqual([])
  expect(rowsOf(backend, staying)).toEqual(kept)
  await expect(ApiClient.setHiddenDrills(leaving.credential, [])).rejects.toMatchObject({ status: 401 })
  await expect(ApiClient.refreshSessionToken(leaving.idToken())).rejects.toMatchObject({ status: 401 })
  // Looks at the schema as well as the rows, as a table that fill leaves empty would pass the
  // comparison above. Each table needs at least one foreign key that cascades.
  for (const table of userTables(backend)) {
    const cascades = backend.db.all("select 1 from pragma_foreign_key_list(?) where on_delete = 'CASCADE'", table)
    expect(cascades, `${table} would outlive its user`).not.toEqual([])
  }
})

test('malformed input is refused with a reason and changes nothing, or is stored readably', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  fill(backend, account)
  for (const { method, path } of backend.calls) {
    const valid = accountChanges.find((change) => change[1] === path)?.[2]
    const property = fc.property(damaged(valid), (input) => {
      // Read anew in each run, because damaged input that was accepted earlier may have written to
      // this same account.
      const writes = backend.writeCount()
      const { status, body } = backend.send(method, path, account.credential, input)
      expect(status, path).not.toBe(500)
      if (status < 400) return
      expect(body, path).toMatchObject({ success: false, code: expect.any(String), message: expect.any(String) })
      expect(backend.writeCount(), path).toBe(writes)
    })
    // A call without a change in the fixture has no valid body to damage, so it gets fewer runs.
    fc.assert(property, { numRuns: valid ? 250 : 25 })
  }
  // Whatever was accepted above is still stored, so a sync and the app's own catalog store must be
  // able to read it.
  expect(backend.send('POST', '/sync_client', account.credential).status).toBe(200)
  backend.signIn(account)
  await expect(useCatalogStore().fetchCatalog()).resolves.not.toBeNull()
})
