import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { gymLifter, sealedSnapshot, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { useProgramGeneration } from '@/plans/programs/draft/use-program-generation'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue } from '../planning/shipped-catalogue.fixture'

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  Object.assign(useCatalogStore(), shippedCatalogue)
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [presetLocation('full_gym')] }
  useProgramWizardStore().syncDraft({ equipmentProfileIds: ['full_gym'] })
})
afterEach(() => {
  // Puts back console.error and, where a test replaced it, the getter of navigator.onLine.
  vi.restoreAllMocks()
})

/** The step that asks for the draft, with a synchronisation that does what is given. */
async function openStep(onSync = () => {}) {
  const synchronizeClientReplica = vi.fn(async () => {
    // Runs before the synchronisation resolves, so evidence set here is in the store when the
    // waiting code goes on.
    onSync()
    return { status: 'updated', recommendationRefreshPending: false } as const
  })
  const { setUp, scope } = await openAt('/training/program/new/4', { synchronizeClientReplica })
  return { ...setUp(useProgramGeneration), scope, synchronizeClientReplica }
}

/**
 * Undefined means that there is no draft, which is not the same as a draft without exercises.
 */
const draftedIds = () =>
  useProgramWizardStore().preview?.sessions.flatMap(({ exercises }) => exercises.map(({ drillId }) => drillId))

test('a newcomer gets a draft at once, and a drill without its names does not stand in the way', async () => {
  const catalog = useCatalogStore()
  const { generateProgramPreview, synchronizeClientReplica } = await openStep()
  expect(await generateProgramPreview()).toBe(true)
  // Taken from the first draft, so the drill that loses its name is one the generator is known to
  // pick.
  const [firstId] = draftedIds() ?? []
  catalog.drills = catalog.drills.map((drill) =>
    drill.id === firstId ? { ...drill, groupedDisplayNameNo: '' } : drill,
  )
  expect(await generateProgramPreview()).toBe(true)
  expect(draftedIds()?.length).toBeGreaterThan(10)
  expect(draftedIds()).not.toContain(firstId)
  // Covers both drafts: with no workouts logged, there is no evidence to wait for.
  expect(synchronizeClientReplica).not.toHaveBeenCalled()
})

test.each([
  ['online, and the evidence comes', true, true, 1],
  ['online, and none comes', true, false, 1],
  ['offline', false, false, 0],
])('with workouts but no evidence: %s', async (_, isOnline, isBrought, syncCount) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  const log = useTrainingLogStore()
  // A single logged workout is what sets these cases apart from the newcomer above, who needs no
  // evidence.
  log.days = [trainedDay(1)]
  const { generateProgramPreview, error, synchronizeClientReplica } = await openStep(() => {
    if (isBrought) log.homeRecommendationEvidence = sealedSnapshot()
  })
  // Success and error are compared as a pair, so a failure without a message is caught, and so is
  // a success that leaves one.
  expect([await generateProgramPreview(), error.value !== '']).toEqual([isBrought, !isBrought])
  expect(synchronizeClientReplica).toHaveBeenCalledTimes(syncCount)

  // Once evidence is there, the same step must succeed and clear its old error, even in the
  // offline case.
  log.homeRecommendationEvidence = sealedSnapshot()
  expect([await generateProgramPreview(), error.value]).toEqual([true, ''])
})

test.each<[string, (step: Awaited<ReturnType<typeof openStep>>) => unknown]>([
  ['an answer has changed', () => useProgramWizardStore().syncDraft({ daysPerWeek: 5 })],
  ['the lifter has left the step', ({ scope }) => scope.stop()],
])('a draft is dropped when %s meanwhile', async (_, change) => {
  const step = await openStep()
  // Deliberately not awaited: the change below has to happen while the draft is still being made.
  const generating = step.generateProgramPreview()
  change(step)
  // The call must report false and also leave no preview behind in the store.
  expect([await generating, draftedIds()]).toEqual([false, undefined])
})
