/*
 * Tests saving against the real stores, filled with a fixture catalogue and lifter. Every test
 * starts from the same valid draft of one bench press at one location; the refusals then spoil a
 * single condition and look at the message and at what was stored.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { gymCatalog, gymLifter, lifts } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { noteFailure } from '@/services/i18n/note-failure'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useWorkoutSaving } from './use-workout-saving'

beforeEach(() => {
  Object.assign(useCatalogStore(), gymCatalog)
  useTrainingLogStore().userProfile = gymLifter
  const editor = useSessionTemplateEditorStore()
  editor.setCreateWizardSelection({ selectedKind: 'custom', equipmentProfileIds: ['gym'] })
  // The spaces around the name are deliberate: the first test expects it trimmed to "Monday".
  editor.ensureDraft('create:wizard', ' Monday ', [templateExerciseFixture({ drillId: lifts.bench.id })])
})

test('a workout is kept under its name, with its exercises as they are saved', () => {
  // The first call sets up the stores and returns the function, the second one saves.
  useWorkoutSaving()()
  const { templates, getTemplateDetail } = useSessionTemplatesStore()
  expect(templates).toMatchObject([{ name: 'Monday', equipmentProfileIds: ['gym'] }])
  expect(getTemplateDetail(templates[0]?.id ?? '')?.exercises).toEqual([
    templateExerciseFixture({ drillId: lifts.bench.id }),
  ])
})

test('the refusal of an archived exercise names it, as its card looks like the others', () => {
  useTrainingLogStore().hiddenDrillIds = [lifts.bench.id]
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Turns the thrown error into the text for the lifter, so that the test sees the drill's name
  // filled in and not just the message key.
  const refusal = () => {
    try {
      return useWorkoutSaving()()
    } catch (cause) {
      return noteFailure('', cause, 'settings.saveError')
    }
  }
  expect(refusal()).toMatch(/^Bench press.*: An archived exercise/)
})

// The second column is matched as part of the error's message. Each change runs inside its test,
// after the shared set-up, which would otherwise overwrite it.
test.each<[string, string, () => unknown]>([
  [
    'its location has been archived',
    'equipmentProfileRequired',
    () => (useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [] }),
  ],
  [
    'an exercise is archived',
    'archivedExerciseUnavailable',
    () => (useTrainingLogStore().hiddenDrillIds = [lifts.bench.id]),
  ],
  ['an exercise is gone', 'unknownExercise', () => (useCatalogStore().drills = [])],
])('nothing is saved when %s', (_, message, change) => {
  change()
  expect(useWorkoutSaving()).toThrow(message)
  expect(useSessionTemplatesStore().templates).toEqual([])
})
