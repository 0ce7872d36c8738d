/*
 * Tests own drills from the draft to the backend: matching, creation, the overlay on the
 * catalogue, edits, and sending after failures. They run the real stores and queues against a test
 * backend, with cache writes made to fail where needed. Most scenarios queue a drill first, then
 * disturb storage or a request, and finally compare the queue, the catalogue and what the backend
 * holds.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { buildTestDrill, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { clearLargeCacheExceptPrefixes } from '@/services/cache/large-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache, planLargeCacheWrites } from '@/services/queues/queue-journal.fixture'
import { readUserCatalogue } from '../../../server/account/catalogue/user-catalogue'
import { startBackend } from '../../../tests/support/backend'
import { setDrillHidden } from '../preferences/drill-preferences'
import { logWithProfile } from '../profile/profile.fixture'
import { hydratePendingDrillMutations } from '../queue-actions'
import { retryPendingDrillMutations } from '../sending/drill-retry'
import { retryPendingSettingsMutations } from '../sending/settings-retry'
import { resetTrainingLogState } from '../store/training-log-state'
import { addNewDrill, apiAddDrill } from './create-drill'
import { isSameCustomDrill } from './drill-matching'
import { applyPendingDrillMutationsOverlay, materializeCustomDrillFromPayload } from './materialize-drill'
import { apiUpdateDrills } from './update-drills'

// Queues and the catalogue are kept in the large cache, so entries left by one test would
// otherwise be found by the next.
beforeEach(() => clearLargeCacheExceptPrefixes([]))

/**
 * The ids are fixed so that tests can look the drill up again and compare it with the backend's.
 * The spaces around the description must be trimmed away.
 */
const sealRow: CustomDrillDraft = {
  desc: ' Seal row ',
  categoryId: 1,
  clientDrillId: 9_000_001,
  clientGroupId: 9_000_002,
  groupTarget: { kind: 'new_group', label: '' },
  movementPattern: 'horizontal_pull',
  equipmentDetails: [equipmentRow('machine')],
}

const modifier = (label: string) =>
  ({ modifierType: 'grip', labelEn: label, labelNo: label, renderStyle: 'parenthetical', sortOrder: 0 }) as const

/**
 * Describes the drill with id 1 that the test catalogue already has, so adding it must find that
 * drill and make none.
 */
const benchPress: CustomDrillDraft = {
  desc: 'Bench press',
  categoryId: 1,
  groupTarget: { kind: 'existing_group', groupId: 10 },
  equipmentDetails: [equipmentRow('barbell')],
}

/**
 * Reads the catalogue afresh at each call, so it shows the drill as it is after the latest edit,
 * overlay or restart.
 */
function heldSealRow() {
  const drill = useCatalogStore().getDrillById(sealRow.clientDrillId)
  if (!drill) throw new Error('The drill is not in the catalogue')
  return drill
}

// Each row changes one matching draft. The row with the same display name also drops the
// modifiers, which shows that the name outweighs them.
test.each<[string, Partial<CustomDrillDraft>, boolean]>([
  ['modifiers in another order', {}, true],
  ['other modifiers', { nameModifiers: [modifier('Narrow')] }, false],
  ['the same display name', { nameModifiers: [], groupedDisplayNameEn: ' BENCH  press' }, true],
  ['another base label', { baseLabelNo: 'Gulvpress' }, false],
  ['other equipment', { equipmentDetails: [equipmentRow('dumbbell')] }, false],
  ['two bars instead of one', { defaultEquipmentCount: 2 }, false],
  ['another group', { groupTarget: { kind: 'existing_group', groupId: 20 } }, false],
])('a draft with %s', (_, change, isSame) => {
  // The draft below names the same two modifiers in the other order and in lower case, so the
  // unchanged draft must still match.
  const drill = buildTestDrill({ nameModifiers: [modifier('Wide'), modifier('Paused')] })
  const draft = { ...benchPress, nameModifiers: [modifier('paused'), modifier('wide')], ...change }
  expect(isSameCustomDrill(draft, drill)).toBe(isSame)
})

test('nothing is made of a drill that exists, has no name or can’t be stored; an archived one comes back', async () => {
  const state = logWithProfile()
  setDrillHidden(state, 1, true)
  // The elements are evaluated from left to right, so the hidden ids are read only after the drill
  // has been brought back.
  expect([await apiAddDrill(state, benchPress), state.hiddenDrillIds]).toMatchObject([{ id: 1 }, []])
  expect(await apiAddDrill(state, { ...sealRow, desc: ' ' })).toBeNull()
  // From here on cache writes fail, so the drill can't be queued.
  failLargeCache('put')
  expect(await addNewDrill(state, sealRow)).toBeNull()
  // The entry was taken back out of the queue, and the catalogue still has just its two drills.
  expect(state.pendingDrillMutations).toEqual([])
  expect(useCatalogStore().drills).toHaveLength(2)
})

// The reply's id 77 replaces the 1 passed in and also shapes the key. Its `fulldesc` is null and
// so doesn't count as given, which leaves the draft's 'Lie down' in place.
test('the backend’s fields win, and its thumbnail source is required', () => {
  const reply = { id: 77, label: 'Row', fulldesc: null, thumbnailVisualSource: 'exact' }
  const drill = materializeCustomDrillFromPayload(1, { ...sealRow, fulldesc: 'Lie down' }, reply)
  expect(drill).toMatchObject({
    id: 77,
    key: 'user_77',
    desc: 'Row',
    fulldesc: 'Lie down',
    thumbnailVisualSource: 'exact',
  })
  expect(() => materializeCustomDrillFromPayload(1, sealRow, { id: 77 })).toThrow('Custom drill 77 response requires')
})

// The order matters: the settings are retried while the drill is still queued, and must not go out
// before it.
test('a new drill equips the location, whose save waits for it, and both drill and group outlast a restart', async () => {
  const backend = await startBackend()
  const state = logWithProfile()
  await addNewDrill(state, sealRow)
  expect(state.userProfile?.equipmentProfiles[0]).toMatchObject({
    selectedEquipmentKeys: expect.arrayContaining(['band', 'machine']),
    availableVariantFamilyIds: [sealRow.clientDrillId],
    reviewedAt: null,
  })
  // The profile refers to the new drill as a variant family, so no request at all may be made yet.
  await retryPendingSettingsMutations(state, backend.createAccount().credential)
  expect(backend.requestedPaths).toEqual([])

  // Clears the log's state as a restart would. What the new log knows of the drill must then come
  // from the stored queue.
  resetTrainingLogState(state)
  const restarted = logWithProfile()
  await hydratePendingDrillMutations(restarted)
  const group = useCatalogStore().getDrillGroupById(heldSealRow().groupId)
  expect(group).toMatchObject({ label: 'Seal row', movementPattern: 'horizontal_pull' })
})

test('a location’s save waits no longer for a drill that the backend has, though there is no room for it here', async () => {
  const backend = await startBackend()
  const { credential } = backend.createAccount()
  const state = logWithProfile()
  await addNewDrill(state, sealRow)
  // The backend accepts the drill, but the catalogue can't be stored on the device. That must not
  // hold back the profile.
  vi.spyOn(useCatalogStore(), 'persistCatalogCache').mockResolvedValue(false)
  await retryPendingDrillMutations(state, credential)
  await retryPendingSettingsMutations(state, credential)
  expect(backend.requestedPaths).toContain('/save_user_profile')
})

test('a drill whose equipment can’t be stored is made all the same, and the lifter is told what is missing', async () => {
  const state = logWithProfile()
  // Two writes are planned: the first, for the drill's queue, succeeds, and the second, for the
  // equipment, fails.
  planLargeCacheWrites(true, false)
  expect(await addNewDrill(state, sealRow)).toMatchObject({ id: sealRow.clientDrillId })
  expect(state.userProfile?.equipmentProfiles[0]?.selectedEquipmentKeys).not.toContain('machine')
  expect(useNotificationStore().notifications).toMatchObject([{ message: 'Could not save equipment selection.' }])
})

// With a lost answer the backend may already have the drill; with a lost request it never heard of
// it. The device can't tell the two apart, so sending again must give one drill in both cases.
test.each(['loseNextAnswer', 'loseNextRequest'] as const)(
  'an edit made after %s stays on screen and reaches the one drill',
  async (lose) => {
    const backend = await startBackend()
    const account = backend.createAccount()
    const state = logWithProfile()
    const flush = () => retryPendingDrillMutations(state, account.credential, { force: true })
    await apiAddDrill(state, sealRow)
    backend[lose]('/add_drill')
    await flush()
    await apiUpdateDrills(state, null, [{ ...heldSealRow(), fulldesc: 'Chest on the bench' }])
    // The first of the two flushes below meets the 503 and must keep the entry; the second
    // delivers it.
    backend.failNext('/add_drill', 503)
    await flush()
    await flush()
    expect(state.pendingDrillMutations).toEqual([])
    expect(heldSealRow().fulldesc).toBe('Chest on the bench')
    // System drills are left out, so the comparison also fails if the drill was made twice.
    const ownDrills = readUserCatalogue(account).drills.filter((drill) => !drill.system)
    expect(ownDrills).toMatchObject([{ id: sealRow.clientDrillId, fulldesc: 'Chest on the bench' }])
  },
)

// A 400 is a refusal, unlike the 503 above. The drill stays in the catalogue, and the later edit
// has to create it on the backend, not just update it.
test('the lifter hears of a refused drill, and its next edit makes it again', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  const state = logWithProfile()
  const flush = () => retryPendingDrillMutations(state, account.credential, { force: true })
  await apiAddDrill(state, sealRow)
  backend.failNext('/add_drill', 400)
  await flush()
  expect(useNotificationStore().notifications).toMatchObject([{ message: 'Could not save right now.' }])

  const editedAt = '2026-03-01T08:00:00.000Z'
  // Sets the backend's clock, so that `updatedAt` shows the drill was stored at the time of the
  // edit.
  backend.setNow(editedAt)
  await apiUpdateDrills(state, null, [{ ...heldSealRow(), desc: 'Low row' }])
  await flush()
  expect(state.pendingDrillMutations).toEqual([])
  const ownDrills = readUserCatalogue(account).drills.filter((drill) => !drill.system)
  expect(ownDrills).toMatchObject([{ id: sealRow.clientDrillId, desc: 'Low row', updatedAt: editedAt }])
})

test('a drill or an edit that can’t be queued shows nowhere, so that no later save of the catalogue keeps it', async () => {
  const state = logWithProfile()
  await apiAddDrill(state, sealRow)
  const queue = state.pendingDrillMutations
  failLargeCache('put')
  // Neither call is awaited here, so both are still being stored when the overlay runs.
  const editing = apiUpdateDrills(state, null, [{ ...heldSealRow(), fulldesc: 'Chest on the bench' }])
  const making = apiAddDrill(state, { ...sealRow, clientDrillId: 9_000_003 })
  // As when a catalogue arrives meanwhile.
  applyPendingDrillMutationsOverlay(state)
  expect([await editing, await making]).toMatchObject([{ success: false }, null])
  // The failed edit left no trace: the description is still null, and the queue holds what it held
  // before, the first creation.
  expect([heldSealRow().fulldesc, state.pendingDrillMutations]).toEqual([null, queue])
  expect(useCatalogStore().getDrillById(9_000_003)).toBeNull()
})

test('a sent drill stays queued on a device without a catalogue, until one is stored that has it', async () => {
  const backend = await startBackend()
  const { credential } = backend.signIn()
  const state = logWithProfile()
  const catalog = useCatalogStore()
  const flush = () => retryPendingDrillMutations(state, credential, { force: true })
  await apiAddDrill(state, sealRow)
  // Without a loaded catalogue there is nothing to store the sent drill in, and the 504 keeps one
  // from being fetched during the first flush.
  catalog.isLoaded = false
  backend.failNext('/fetch_catalog', 504)
  await flush()
  // The entry is then the only place on the device that keeps the drill, so it must not be dropped
  // yet.
  expect(state.pendingDrillMutations).toHaveLength(1)
  await flush()
  expect(state.pendingDrillMutations).toEqual([])

  // Empties the store and reads it back from the cache, which proves that the stored catalogue has
  // the drill now that the queue is empty.
  catalog.$reset()
  await catalog.hydrateFromCacheAsync()
  expect(heldSealRow().desc).toBe('Seal row')
})
