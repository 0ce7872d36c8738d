import { expect, test } from 'vitest'
import { buildTovrikReadiness, type ReadinessInput } from '@/domain/muscles/readiness'
import { listRequirementCards } from './requirement-cards'

const newcomer: ReadinessInput = {
  ownWeightRegistered: false,
  heightRegistered: false,
  birthYearRegistered: false,
  experienceLevelRegistered: false,
  prioritizedMuscleGroupsConfirmed: false,
}

function cardsFor(known: Partial<ReadinessInput>) {
  return listRequirementCards(buildTovrikReadiness({ ...newcomer, ...known }, 0))
}

test('a newcomer is asked for everything, what matters most first', () => {
  const cards = cardsFor({})
  expect(new Set(cards.map(({ progress }) => progress))).toEqual(new Set(['none']))
  expect(cards.map(({ title }) => title)).toEqual([
    'Add training level',
    'Choose priority muscle groups',
    'Log body weight',
    'Add birth year',
    'Log squat',
    'Log hinge',
    'Log horizontal push',
    'Log horizontal pull',
    'Log vertical push',
    'Log vertical pull',
    'Add height',
  ])
})

test.each([
  ['logged without a favourite', { workSetCount: 3 }, 'begun', 'Choose a favorite for squat', /already logged/],
  ['a favourite without a set', { favoriteDrillCount: 1 }, 'begun', 'Log squat', /Your favorite exercise is selected/],
  ['both', { favoriteDrillCount: 1, workSetCount: 1 }, 'done', 'Log squat', /./],
] as const)('a movement: %s', (_, squat, progress, title, body) => {
  const card = cardsFor({ patterns: { squat } }).find(({ key }) => key === 'movement_pattern:squat')
  expect(card).toMatchObject({ progress, title, body: expect.stringMatching(body) })
})
