/*
 * Drives the prompt through its buttons against the real stores and checks what the locations hold
 * afterwards. `openPrompt` fills the catalogue and the profile, mounts the prompt and opens its
 * dialog; the tests then press buttons by their text. They cover a save that succeeds, one that
 * the device refuses and one whose location has gone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type App, createApp, h, nextTick } from 'vue'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { missingEquipmentByProfile } from '@/planning/locations/missing-equipment'
import { clearLargeCacheExceptPrefixes } from '@/services/cache/large-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { lifter } from '@/training-log/profile/profile.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import EquipmentProfileCompatibilityPrompt from './equipment-profile-compatibility-prompt.vue'

/**
 * Set by `openPrompt`, so each test has to call it before the unmounting below can work.
 */
let app: App
beforeEach(() => clearLargeCacheExceptPrefixes([]))
afterEach(() => app.unmount())

/**
 * Takes the first button whose text contains the words, in document order.
 */
const buttonNamed = (text: string) =>
  [...document.querySelectorAll('button')].find((button) => button.textContent.includes(text))
const dialog = () => document.querySelector('[role="dialog"]')

/**
 * The tick after each click lets the dialog render the button that the next text names. A text
 * without a button is skipped silently, so the expectations that follow have to notice it.
 */
async function press(...texts: string[]) {
  for (const text of texts) {
    buttonNamed(text)?.click()
    await nextTick()
  }
}

/** Two locations that both lack a machine and a band, with issues that follow the store as a screen's do. */
async function openPrompt() {
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.drills = [
    buildTestDrill({ id: 1, variantFamilyId: 11, equipmentDetails: [equipmentRow('machine')] }),
    buildTestDrill({ id: 2, equipmentDetails: [equipmentRow('band')] }),
  ]
  // The locations start without equipment. They are returned as well, so that a test can apply the
  // profile again with fewer of them.
  const equipmentProfiles = ['home', 'cabin'].map((id) => normalizeEquipmentProfile({ id, name: id }))
  log.applyUserProfilePayload({ ...lifter, equipmentProfiles })
  const locations = () => log.userProfile?.equipmentProfiles ?? []
  const events: string[] = []
  // The issues are worked out inside the render function, so a change of the profile in the store
  // passes new ones to the prompt.
  app = createApp(() =>
    h(EquipmentProfileCompatibilityPrompt, {
      issues: missingEquipmentByProfile([1, 2], locations(), catalog.getDrillById, testEquipmentCatalog),
      onAdded: () => events.push('added'),
      onDismissed: () => events.push('dismissed'),
    }),
  )
  app.mount(document.body)
  await press('Add missing equipment')
  // Puts keys and variant families in one list per location: a machine added for family 11 reads
  // `['machine', 11]`.
  const equipment = () =>
    locations().map((profile) => [...profile.selectedEquipmentKeys, ...profile.availableVariantFamilyIds])
  return { log, events, equipment, equipmentProfiles }
}

test('a chosen machine is added in its variant to every location, and Cancel cannot interrupt the save', async () => {
  const { events, equipment } = await openPrompt()
  // Two rows rather than four: what both locations lack is offered once.
  expect(document.querySelectorAll('[aria-pressed]')).toHaveLength(2)
  // Cancel is pressed while the save is still under way; the single "added" event below shows that
  // it had no effect.
  await press('machine', 'Add selected equipment', 'Cancel')
  await vi.waitFor(() => expect(dialog()).toBeNull())
  expect(events).toEqual(['added'])
  expect(equipment()).toEqual([
    ['machine', 11],
    ['machine', 11],
  ])
})

test('a save that the device refuses changes nothing and leaves the dialog open with its error', async () => {
  const { events, equipment } = await openPrompt()
  vi.spyOn(console, 'error').mockImplementation(() => {})
  failLargeCache('put')
  await press('machine', 'band', 'Add selected equipment')
  // The save is asynchronous, so the error has to appear before the events and the equipment are
  // worth checking.
  await vi.waitFor(() => expect(dialog()?.textContent).toContain('could not be saved'))
  expect(events).toEqual([])
  expect(equipment()).toEqual([[], []])
})

test('a location that was removed while the dialog was open stops the save', async () => {
  const { log, equipment, equipmentProfiles } = await openPrompt()
  // Only "home" remains, and the issues passed to the prompt are worked out anew for it alone; the
  // save must be refused all the same.
  log.applyUserProfilePayload({ ...lifter, equipmentProfiles: equipmentProfiles.slice(0, 1) })
  await press('band', 'Add selected equipment')
  // Nothing is waited for here: the error has to show by the tick after the last click.
  expect(dialog()?.textContent).toContain('could not be saved')
  expect(equipment()).toEqual([[]])
})
