import { expect, test } from 'vitest'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import { gymLifter, sealedSnapshot, suggestionNow, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { buildLocalSuggestion, type LocalSuggestionRequest } from '@/planning/suggestion/local-suggestion'
import { presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue, trainingPlaces } from './shipped-catalogue.fixture'

const profile = { ...gymLifter, equipmentProfiles: trainingPlaces.map((place) => presetLocation(place)) }
const noChoices = {
  favoriteDrillIds: [],
  neverSuggestDrillIds: [],
  restInjuryMuscleGroupIds: [],
  reloadInjuryMuscleGroupIds: [],
}

function suggestAt(equipmentProfileId: string, log: Partial<LocalSuggestionRequest> = {}) {
  const request = {
    ...shippedCatalogue,
    ...noChoices,
    profile,
    equipmentProfileId,
    snapshot: sealedSnapshot(),
    days: [],
    ...log,
  }
  return buildLocalSuggestion(request, suggestionNow)?.suggestion
}

test.each(trainingPlaces)('%s gives a beginner four exercises that can be stored', (place) => {
  expect(validateFreeSessionSuggestion(suggestAt(place))?.exercises).toHaveLength(4)
})

test("a chest workout takes the press out of today's suggestion, and deleting it brings the press back", () => {
  const suggestedPress = (log?: Partial<LocalSuggestionRequest>) =>
    suggestAt('full_gym', log)?.exercises.find(({ movementPattern }) => movementPattern === 'horizontal_push')?.drillId
  const press = shippedCatalogue.drills.find(({ id }) => id === suggestedPress())
  expect(press).toBeDefined()

  const day = trainedDay(0, press, { revision: 0 }, buildMuscleModel(shippedCatalogue.muscleGroups))
  const log = { days: [day], locallyChangedDayIds: [day.dayId] }
  expect(suggestedPress(log)).toBeUndefined()
  expect(suggestedPress({ ...log, deletedDayIds: [day.dayId] })).toBe(press?.id)
})
