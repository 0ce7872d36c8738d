/*
 * Drives a backend started afresh in each test, mostly through the app's own API client and with
 * raw requests where a status code is wanted. Sign-in, the developer's calls, error reports and
 * early access are covered. The purpose given at the start decides which calls are answered, and
 * setNow moves the backend's clock, so expiry and hourly limits need no waiting. Tables are read
 * directly to see what was really stored.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import type { ClientErrorReport } from '@/domain/api/client-error-report'
import { ApiClient } from '@/services/api/api-client'
import { devLogin } from '@/services/api/endpoints/account-endpoints'
import { uidFromCredential } from '@/services/auth/credentials'
import { clientCacheEpoch } from '../../server/account/client-config'
import { keptErrorsPerUser } from '../../server/account/client-errors'
import { signupsPerHour } from '../../server/account/early-access'
import { startBackend } from '../support/backend'

const masks = { male: { 'front:bryst': [[{ x: 1, y: 2 }]] }, female: {} }

function startDevelopmentBackend() {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  // The hook attaches to the running test, so this helper works only when called from inside one.
  // Removal is recursive because the folder holds the database and the mask file.
  onTestFinished(() => rmSync(folder, { recursive: true }))
  return startBackend({
    purpose: 'development',
    dataFile: join(folder, 'diary.db'),
    muscleMaskFile: join(folder, 'polygons.json'),
    ownerEmails: ['Owner@example.com'],
  })
}

test('an ID token is exchanged for a session token that the app can read, and that expires', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  const { credential = '' } = await ApiClient.refreshSessionToken(account.idToken())
  expect([credential, account.idToken()].map(uidFromCredential)).toEqual([account.userId, account.userId])
  // The exchange refuses a session token, so a session cannot prolong itself.
  await expect(ApiClient.refreshSessionToken(credential)).rejects.toMatchObject({ status: 401 })
  await ApiClient.setHiddenDrills(credential, [])
  // That is 31 days of 86,400,000 ms each. The same call succeeded just before, so the 401 comes
  // from the token's age.
  backend.setNow(Date.now() + 31 * 86_400_000)
  await expect(ApiClient.setHiddenDrills(credential, [])).rejects.toMatchObject({ status: 401 })
})

test("a diary answers its configuration, but none of the developer's calls", async () => {
  await startBackend({ purpose: 'diary' })
  expect(await ApiClient.fetchClientConfig()).toEqual({ clientCacheEpoch })
  await expect(devLogin()).rejects.toThrow('404')
  await expect(ApiClient.fetchMuscleMaskReference()).rejects.toThrow('404')
})

test("the developer's sign-in opens no real account, and only the owner saves masks", async () => {
  const backend = await startDevelopmentBackend()
  const owner = backend.createAccount('owner@example.com')
  const { credential = '' } = await devLogin()
  expect(uidFromCredential(credential)).toBe('dev-user')
  await expect(devLogin(owner.userId)).rejects.toThrow('403')
  await expect(ApiClient.saveMuscleMaskReference(credential, masks)).rejects.toThrow('403')
  expect((await ApiClient.saveMuscleMaskReference(owner.credential, masks)).path).toMatch(/\.json$/)
  expect(await ApiClient.fetchMuscleMaskReference()).toEqual(masks)
})

test('every error report is accepted, and only the newest are kept', async () => {
  const backend = await startBackend()
  const { credential } = backend.createAccount()
  // Two batches of 150 make 300 reports. Both are accepted in full, though the table then holds
  // just keptErrorsPerUser of them, ending with the last one sent.
  for (const batch of ['A', 'B']) {
    const events = Array.from({ length: 150 }, (_, index) => ({ errorId: `TVK-${batch}${index}` }) as ClientErrorReport)
    expect(await ApiClient.reportClientErrors(credential, { events })).toEqual({ success: true, accepted: 150 })
  }
  const kept = backend.db.records<ClientErrorReport>('select record from client_errors order by position')
  expect([kept.length, kept.at(-1)?.errorId]).toEqual([keptErrorsPerUser, 'TVK-B149'])
})

test('early access lists a person once, a robot never, and rests for an hour when hammered', async () => {
  const backend = await startBackend()
  const join = (email: string, website = '') =>
    backend.send('POST', '/join_early_access', null, {
      email,
      website,
      platform: 'ios',
      locale: 'en',
      consentVersion: 'early-access-v1',
    })
  expect(join('robot@example.com', 'spam.example').body).toEqual({ success: true })
  // Counting starts at 1 because the robot's call uses up a place too: 1 + (signupsPerHour - 1)
  // calls fill the hour, and the next address gets 429.
  for (let count = 1; count < signupsPerHour; count++) expect(join('Kari@example.com').status).toBe(200)
  expect(join('ola@example.com').status).toBe(429)
  backend.setNow(Date.now() + 3_600_000)
  expect(join('kari@example.com').status).toBe(200)
  // One row remains: 'Kari' and 'kari' count as one person, the robot was told of success without
  // being stored, and ola was turned away.
  expect(backend.db.all('select email from early_access_signups')).toEqual([{ email: 'kari@example.com' }])
})
