/*
 * Puts the catalogue and training log stores in a known state and wires up the part of the logger
 * that deals with equipment, for use in tests. One function fills the stores with drills, a day
 * and a gym profile, and another points the route context at one of those drills. The logger is
 * then assembled from its composables, which share the same drill, drafts and load setups. Its
 * menu callbacks write to an events array that a test can read back in order.
 */
import { ref, watch } from 'vue'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { dayCopy } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { lifter } from '@/training-log/profile/profile.fixture'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDeckRecord } from '../core/use-deck-record'
import { useEntryState } from '../core/use-entry-state'
import { useLoggerDrafts } from '../core/use-logger-drafts'
import { useLoggerDrill } from '../core/use-logger-drill'
import { useLoggerRows } from '../core/use-logger-rows'
import type { ExerciseInHand } from '../exercise-in-hand'
import { useSetupMenu } from './menu/use-setup-menu'
import { useLoadSetups } from './use-load-setups'
import { usePresetOffer } from './use-preset-offer'

/**
 * The barbell drill in arriveAtGym is built without an id, so 1 has to match the id that
 * buildTestDrill gives by default.
 */
export const drillIds = { barbell: 1, dumbbell: 2, cable: 3, machine: 4, pullUp: 5 }

/** The dumbbells come in progressions. */
export function catalogWithPresets(): EquipmentCatalog {
  // Cloned because the presets are written into the catalogue below, and testEquipmentCatalog is
  // shared with whoever else imports it.
  const catalog = structuredClone(testEquipmentCatalog)
  const preset = (step: number) => ({
    key: `by-${step}`,
    unit: 'kg' as const,
    labelEn: `Steps of ${step} kg`,
    labelNo: `Trinn på ${step} kg`,
    values: Array.from({ length: 14 }, (_, index) => (index + 1) * step),
  })
  // Each progression has fourteen weights: 2 to 28 kg and 2.5 to 35 kg. Both contain 10 and 20, so
  // a single weight does not tell which one is in use.
  const load = catalog.equipmentMetaByKey.dumbbell?.load
  if (load) load.selectableValuePresets = [preset(2), preset(2.5)]
  return catalog
}

export function goToDrill(drillId: number): void {
  // The ids go in as strings, the form in which route params arrive.
  useTrainingLogStore().setRouteContext(
    parseTrainingRouteContext({ params: { dayId: 'day-1', drillId: String(drillId) } }),
  )
}

/** A live day at a gym with these load settings. The gym has a cable only when they hold one. */
export async function arriveAtGym(equipmentLoadSettings: EquipmentLoadSettings): Promise<void> {
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = catalogWithPresets()
  catalog.drills = [
    buildTestDrill(),
    buildTestDrill({ id: drillIds.dumbbell, defaultEquipmentCount: 2, equipmentDetails: [equipmentRow('dumbbell')] }),
    buildTestDrill({ id: drillIds.cable, equipmentDetails: [equipmentRow('cable')] }),
    buildTestDrill({ id: drillIds.machine, variantFamilyId: 4, equipmentDetails: [equipmentRow('machine')] }),
    buildTestDrill({
      id: drillIds.pullUp,
      calisthenics: true,
      percentOwnWeight: 95,
      equipmentDetails: [equipmentRow('pull_up_bar')],
    }),
  ]
  const log = useTrainingLogStore()
  const hasCable = equipmentLoadSettings.setups.some(({ equipmentKey }) => equipmentKey === 'cable')
  const gym = normalizeEquipmentProfile({
    id: 'gym',
    name: 'Gym',
    selectedEquipmentKeys: testEquipmentCatalog.profileSelectableEquipmentKeys.filter(
      (key) => key !== 'cable' || hasCable,
    ),
    equipmentLoadSettings,
  })
  // The day starts without exercises, so no drill has anything logged in it yet.
  log.ingest([dayCopy({ exercises: [] })])
  // Only the local write is awaited; callers have to await this function before they rely on the
  // stored gym.
  await saveUserProfile(log.sharedState(), { ...lifter, equipmentProfiles: [gym] }).localPersistence
}

/** The logger as far as its equipment goes. `events` lists what it would tell its host and its keypad. */
export function useEquipmentLogger(hand: ExerciseInHand) {
  const events: string[] = []
  // The outer call fixes the name and the inner one records it. void drops the new length that
  // push returns.
  const report = (name: string) => () => void events.push(name)
  const loggerDrill = useLoggerDrill({ hand })
  const entryState = useEntryState()
  const loggerDrafts = useLoggerDrafts({ hand, loggerDrill })
  const loadSetups = useLoadSetups({ hand, loggerDrill, loggerDrafts })
  const loggerRows = useLoggerRows({
    loggerDrill,
    entryState,
    loggerDrafts,
    loadSetups,
    deckRecord: useDeckRecord(loggerDrill),
  })
  // Takes the place of the keypad: no field ever has focus, and closing or refreshing does
  // nothing.
  const activeEntry = {
    focusedField: ref(null),
    closeKeypad() {},
    refreshFieldText() {},
  }
  const parts = { hand, loggerDrill, entryState, loggerDrafts, loadSetups, loggerRows, activeEntry }
  const setupMenu = useSetupMenu({
    ...parts,
    onReviewConfirmed: report('confirmed'),
    // The choice becomes part of the event, so taking the load away is recorded as "added load:
    // null".
    onOptionalLoadChange: (choice) => events.push(`added load: ${choice}`),
    onLiveStartCancelled: report('start cancelled'),
    onPadClosed() {},
  })
  const presetOffer = usePresetOffer(parts)

  // Runs at once for the first drill and again whenever the context key changes. The menu is reset
  // before the drafts are restored, so each drill begins with both steps in the same order.
  watch(
    loggerDrill.contextKey,
    () => {
      setupMenu.reset()
      loggerDrafts.restore(false, loadSetups.weightNotation)
    },
    { immediate: true },
  )
  return { ...parts, setupMenu, presetOffer, events }
}
