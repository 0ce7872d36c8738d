import { createPinia, getActivePinia } from 'pinia'
import { onTestFinished, vi } from 'vitest'
import { createApp, nextTick } from 'vue'
import {
  buildTestDrill,
  buildTestDrillGroup,
  equipmentRow,
  muscleRow,
  testEquipmentCatalog,
  testMuscleGroups,
} from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import { installDays } from '@/training-log/store/day-list'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type DrillSelector, useDrillSelector } from './use-drill-selector'

export const ids = { bench: 1, dumbbellBench: 2, cableBench: 3, row: 4, plank: 5, run: 6, stretch: 7 } as const

export function drill(id: number, label: string, fields: Partial<DrillRecord> = {}): DrillRecord {
  return buildTestDrill({ id, label, ...fields })
}

export const on = (equipmentKey: string) => ({ equipmentDetails: [equipmentRow(equipmentKey)] })

/** Three bench presses (group 10), a row (20), a plank (30), a run (40) and a stretch that belongs to no tab. */
export function installCatalogue(extraDrills: DrillRecord[] = []) {
  const catalog = useCatalogStore()
  const categoryMuscleGroups = testMuscleGroups.map(({ id }) => ({ muscleGroupId: id, percentage: 10 }))
  const node = (key: string) => ({
    key,
    labelEn: key,
    labelNo: key,
    equipmentKeys: [key],
    visibleInSelector: true,
    selectableInSelector: true,
  })
  const nodeKeys = ['barbell', 'dumbbell', 'cable']
  catalog.muscleGroups = testMuscleGroups
  catalog.equipmentCatalog = {
    ...testEquipmentCatalog,
    selectorRootKeys: ['all'],
    selectorTreeNodeMetaByKey: {
      all: { ...node('all'), childKeys: nodeKeys },
      ...Object.fromEntries(nodeKeys.map((key) => [key, node(key)])),
    },
  }
  catalog.drillGroups = [
    buildTestDrillGroup({ categoryMuscleGroups }),
    buildTestDrillGroup({ id: 20, label: 'Row', movementPattern: 'horizontal_pull' }),
    buildTestDrillGroup({ id: 30, label: 'Plank', categoryId: 4, movementPattern: null }),
    buildTestDrillGroup({ id: 40, label: 'Running', categoryId: 7, movementPattern: null }),
  ]
  catalog.drills = [
    drill(ids.bench, 'Barbell bench press'),
    drill(ids.dumbbellBench, 'Dumbbell bench press', { ...on('dumbbell'), commonnessLevel: 'common' }),
    drill(ids.cableBench, 'Cable bench press', on('cable')),
    drill(ids.row, 'Barbell row', { groupId: 20, muscleGroups: [muscleRow(3, 80), muscleRow(2, 20, 'stabilizer')] }),
    drill(ids.plank, 'Front plank', {
      groupId: 30,
      categoryId: 4,
      unitId: 5,
      movementPattern: null,
      equipmentDetails: [],
      muscleGroups: [muscleRow(6)],
    }),
    drill(ids.run, 'Trail run', { groupId: 40, categoryId: 7, unitId: 2, equipmentDetails: [] }),
    drill(ids.stretch, 'Stretch', { groupId: 30, categoryId: 9 }),
    ...extraDrills,
  ]
  catalog.isLoaded = true
}

/** A signed-in lifter whose location "home" has no cable. */
export function installLifter(...days: TrainingDay[]) {
  const log = useTrainingLogStore()
  const home = normalizeEquipmentProfile({
    id: 'home',
    selectedEquipmentKeys: ['barbell', 'weight_plate', 'dumbbell', 'bench'],
  })
  log.applyUserProfilePayload({
    bodyVariant: 'male',
    birthYear: null,
    experienceLevel: 'beginner',
    timeZone: 'America/Los_Angeles',
    equipmentProfiles: [home],
  })
  installDays(log, days, 'build')
  useAuthStore().credential = 'local-user~lifter'
  return log
}

/** The selector's logic at "/training/drill/select" with this query. */
export async function openSelector(query = '') {
  const { router, go } = await openAt(`/training/drill/select?${query}`)
  const host = { goBack: vi.fn(), selectDrill: vi.fn(), showDrillInfo: vi.fn() }
  const startSession = vi.fn(async () => 'day-2')
  const shell: Partial<TrainingShellContext> = { createFreeSessionWithPendingDrills: startSession }
  let selector: DrillSelector | undefined
  const app = createApp({
    setup() {
      selector = useDrillSelector({ ...host, dayId: () => null, editedEquipment: () => null })
      return () => null
    },
  })
  app
    .use(getActivePinia() ?? createPinia())
    .use(router)
    .provide(trainingShellKey, shell as TrainingShellContext)
    .mount(document.createElement('div'))
  let isOpen = true
  function leave() {
    if (isOpen) app.unmount()
    isOpen = false
  }
  onTestFinished(leave)
  await nextTick()
  if (!selector) throw new Error('The selector was not set up')
  return { ...selector, host, router, go, startSession, leave }
}

export type OpenedSelector = Awaited<ReturnType<typeof openSelector>>

export async function search({ browse }: OpenedSelector, text: string) {
  browse.setSearchText(text)
  await vi.waitUntil(() => browse.activeQuery === text)
}

/** Each section's id with its drill or group ids. */
export function outlineOf({ lists }: OpenedSelector) {
  return lists.sections.map(
    ({ id, drills, groups }) => `${id}: ${drills?.map((item) => item.id) ?? groups?.map((entry) => entry.groupId)}`,
  )
}
