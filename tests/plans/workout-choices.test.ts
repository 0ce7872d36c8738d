import { beforeEach, expect, test, vi } from 'vitest'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { useChoiceGeneration } from '@/plans/workouts/wizard/choices/use-choice-generation'
import { useExerciseMoves } from '@/plans/workouts/wizard/use-exercise-moves'
import { useWorkoutDraft } from '@/plans/workouts/wizard/use-workout-draft'
import type { WorkoutKind } from '@/plans/workouts/wizard/workout-kinds'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue } from '../planning/shipped-catalogue.fixture'

const gym = { ...presetLocation('full_gym'), id: 'gym' }
const home = { ...presetLocation('dumbbells_home'), id: 'home' }

beforeEach(() => {
  Object.assign(useCatalogStore(), shippedCatalogue, { isLoaded: true })
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [gym, home] }
})

const draftedIds = () => useSessionTemplateEditorStore().draftExercises.map(({ drillId }) => drillId)

async function openExercises(kind: WorkoutKind = 'push') {
  const { setUp, scope } = await openAt('/training/templates/new/4')
  const draft = setUp(useWorkoutDraft)
  draft.chooseKind(kind)
  draft.chooseLocations(['gym'], false)
  draft.chooseMinutes(45)
  const generation = setUp(useChoiceGeneration)
  if (kind !== 'custom') await generation.ensureChoices()
  return { ...draft, ...generation, scope, moves: setUp(() => useExerciseMoves('4')) }
}

type Step = Awaited<ReturnType<typeof openExercises>>
/** The lifter changes the targets of the first exercise. */
const train = ({ editor }: Step) => editor.updateExercise(0, { sets: 9 })
/** A drill that the suggestion would then put first. */
function giveStar({ editor }: Step) {
  const [, alternative] = editor.createWizard.suggestedExerciseChoices[0]?.options ?? []
  useTrainingLogStore().pinnedFavoriteDrillIds = [alternative?.drillId ?? 0]
}

test.each<[string, boolean, ((step: Step) => unknown)[]]>([
  ['nothing has changed', true, []],
  ['there is a new favourite', false, [giveStar]],
  ['the lifter had changed something before', true, [train, giveStar]],
  ['the favourite was found from here', true, [({ moves }) => moves.openDrillPage(1), giveStar]],
  ['another duration is wanted', false, [train, ({ chooseMinutes }) => chooseMinutes(90)]],
  ['another location is wanted', false, [train, ({ chooseLocations }) => chooseLocations(['gym', 'home'], false)]],
  [
    'a location joins, but the exercises shall stay',
    true,
    [({ chooseLocations }) => chooseLocations(['gym', 'home'], true)],
  ],
])('when %s, the choices stay: %s', async (_, stay, changes) => {
  const step = await openExercises()
  for (const change of changes) change(step)
  const before = draftedIds()
  await step.ensureChoices()
  expect([step.error.value, draftedIds().length > 3]).toEqual(['', true])
  expect(draftedIds().join() === before.join()).toBe(stay)
})

/** Another exercise in place of the first, in the selector. */
function replace({ editor }: Step) {
  const drill = shippedCatalogue.drills.find(({ id }) => !draftedIds().includes(id))
  editor.openSelectorForReplace(0)
  if (drill) editor.applySelectedDrill(drill, 'Press')
}

test.each<[string, boolean, ((step: Step) => unknown)[]]>([
  ['as suggested', false, []],
  ['only looked at', false, [({ moves }) => moves.openDrillPage(1)]],
  ['with other targets', true, [train]],
  ['with an exercise from the selector', true, [({ moves }) => moves.openDrillPage(1), replace]],
  ['given up for another duration', false, [train, ({ chooseMinutes }) => chooseMinutes(90)]],
])('exercises %s are the lifter’s own: %s', async (_, areOwn, changes) => {
  const step = await openExercises()
  for (const change of changes) change(step)
  expect(step.hasOwnExercises()).toBe(areOwn)
})

test('a workout that was put together by hand keeps its exercises at every location', async () => {
  const { editor, chooseLocations, hasOwnExercises } = await openExercises('custom')
  const [drill] = shippedCatalogue.drills
  editor.openSelectorForAdd()
  editor.applySelectedDrills(drill ? [{ drill, drillLabel: 'Press' }] : [])
  for (const ids of [['gym', 'home'], ['home']]) chooseLocations(ids, false)
  expect([draftedIds(), hasOwnExercises()]).toEqual([[drill?.id], true])
})

test('a suggestion that fails says so, and leaves what the lifter had added', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { editor, error, ensureChoices, chooseMinutes } = await openExercises()
  const added = shippedCatalogue.drills.find(({ id }) => !draftedIds().includes(id))
  editor.openSelectorForAdd()
  editor.applySelectedDrills(added ? [{ drill: added, drillLabel: 'Press' }] : [])
  chooseMinutes(60)
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [] }
  await ensureChoices()
  expect([error.value !== '', draftedIds()]).toEqual([true, [added?.id]])
})

test('a suggestion is dropped when the lifter has left the step meanwhile', async () => {
  const { scope, ensureChoices, chooseMinutes } = await openExercises()
  chooseMinutes(60)
  const generating = ensureChoices()
  scope.stop()
  await generating
  expect(draftedIds()).toEqual([])
})
