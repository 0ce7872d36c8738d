/*
 * Sends operations of `ApiClient` to a server on the loopback address and checks both directions.
 * The first table looks at what arrives: method, path, bearer credential and JSON body. The second
 * feeds back the smallest replies that must still pass, and the last test follows the three
 * outcomes of a catalogue request.
 */
import { expect, test } from 'vitest'
import { dayPayload, programStart, templateStart } from '../../../tests/backend/training.fixture'
import { ApiClient } from './api-client'
import { replyJson, serveOnLoopback } from './loopback-backend.fixture'

/**
 * Takes 36 hex digits and hyphens, the shape of `randomUUID`; the shorter fallback of time and
 * random text would not match.
 */
const newId = expect.stringMatching(/^[\da-f-]{36}$/)

// Each row holds a title, the call, the endpoint and the part of the body that matters. The two
// drill rows belong together: a share of '0' must arrive as 0, but '' as null.
test.each<[string, () => Promise<unknown>, string, object]>([
  [
    'a change keeps its id',
    () => ApiClient.updateDay('t', { dayId: 'd', clientMutationId: 'm' }),
    'PUT /update_day',
    { clientMutationId: 'm' },
  ],
  [
    'a change without an id gets one',
    () => ApiClient.deleteExercise('t', 'e'),
    'DELETE /remove_exercise',
    { exerciseId: 'e', clientMutationId: newId },
  ],
  [
    'a reset is never a repeat',
    () => ApiClient.resetUserProfile('t', { clientMutationId: 'm' }),
    'POST /reset_user_profile',
    { clientMutationId: newId },
  ],
  [
    'a clean-up says so',
    () => ApiClient.deleteDay('t', 'd', 'm', { onlyIfEmpty: true }),
    'DELETE /delete_day',
    { onlyIfEmpty: true, clientMutationId: 'm' },
  ],
  [
    'a profile gets the time zone',
    () => ApiClient.saveUserProfile('t', { bodyVariant: 'male', birthYear: null }),
    'POST /save_user_profile',
    { timeZone: expect.any(String) },
  ],
  [
    'a draft becomes a drill',
    () => ApiClient.addDrill('t', { desc: ' Dip ', categoryId: 2, calisthenics: true, percentOwnWeight: '0' }),
    'POST /add_drill',
    { label: 'Dip', unitId: null, calisthenics: 1, machine: 0, percentOwnWeight: 0, muscleGroups: [] },
  ],
  [
    'an empty share is none',
    () => ApiClient.addDrill('t', { desc: 'Dip', categoryId: 2, percentOwnWeight: '' }),
    'POST /add_drill',
    { percentOwnWeight: null },
  ],
  [
    'the masks go with a credential',
    () => ApiClient.saveMuscleMaskReference('t', { male: {}, female: {} }),
    'POST /save_muscle_mask_reference',
    { male: {} },
  ],
])('%s', async (_, send, endpoint, body) => {
  const received = await serveOnLoopback((__, response) => replyJson(response, 200, { success: false }))
  // What comes back is for the caller.
  await send().catch(() => {})
  // `toMatchObject` ignores further body fields but compares the length of arrays, so a second
  // request would fail the row.
  expect(
    received.map((request) => [
      `${request.method} ${request.url}`,
      request.headers.authorization,
      JSON.parse(request.body),
    ]),
  ).toMatchObject([[endpoint, 'Bearer t', body]])
})

test.each<[string, () => Promise<unknown>, object]>([
  ['a workout', () => ApiClient.addDay('t', dayPayload(1)), { success: true }],
  ['a saved workout', () => ApiClient.startSessionTemplate('t', templateStart(1)), { success: true }],
  ["a program's workout", () => ApiClient.startProgramSession('t', programStart(1, 'A')), { success: true }],
  ['a deleted measurement', () => ApiClient.deleteBodyMetric('t', { id: 'm' }), {}],
])('%s is confirmed by a reply that says no more than it must', async (_, send, reply) => {
  // The measurement row replies with an empty object, as `deleteBodyMetric` demands no field.
  await serveOnLoopback((__, response) => replyJson(response, 200, reply))
  expect(await send()).toEqual(reply)
})

test('the catalogue comes, is current, or fails with its status', async () => {
  // The end of the URL picks the reply: 304 for "current", 500 for "broken", otherwise a
  // catalogue.
  const received = await serveOnLoopback(({ url }, response) => {
    if (url.endsWith('v=current')) response.writeHead(304).end()
    else replyJson(response, url.endsWith('v=broken') ? 500 : 200, { catalogVersion: 'current', drills: [] })
  })
  // An empty version leaves `v` out of the query, so the URL has to end with the 64 digits of the
  // hash.
  expect(await ApiClient.fetchCatalog('')).toMatchObject({ catalogVersion: 'current' })
  expect(received[0]?.url).toMatch(/^\/fetch_catalog\?bundledSourceHash=[\da-f]{64}$/)
  expect(await ApiClient.fetchCatalog('current')).toBeNull()
  await expect(ApiClient.fetchCatalog('broken')).rejects.toThrow('fetch_catalog failed: 500')
})
