import { expect, test } from 'vitest'
import { buildProgramSessions } from '@/planning/program-generator/session-builder'
import { mainMuscleGroupIds } from '@/planning/suggestion/generator/trained-muscles'
import { muscles } from '../../catalogue/muscles'
import { allProgramWishes, brokenPromises, inputForWish, type ProgramWish } from './program-promises'
import { shippedCatalogue } from './shipped-catalogue.fixture'

const threeDays: ProgramWish = {
  place: 'full_gym',
  level: 'intermediate',
  split: 'full_body',
  daysPerWeek: 3,
  minutes: 60,
  objective: 'hypertrophy',
  focus: null,
  priority: null,
}

function exercisesFor(wish: Partial<ProgramWish>, prioritizedMuscleGroupIds: number[] = []) {
  const input = inputForWish({ ...threeDays, ...wish })
  const profile = { ...input.profile, prioritizedMuscleGroupIds }
  return buildProgramSessions({ ...input, profile }, '2026-03-29T12:00:00.000Z').flatMap(({ exercises }) => exercises)
}

test('a sample of what the wizard offers keeps every promise', () => {
  // This step comes by every place, split and length.
  const sample = allProgramWishes().filter((_, index) => index % 3021 === 0)
  expect(sample.map((wish) => ({ wish, broken: brokenPromises(wish) })).filter(({ broken }) => broken[0])).toEqual([])
})

test.each(['Squat · Barbell', 'Overhead press · Dumbbells'])(
  'a trained lifter who wants bigger muscles gets: %s',
  (name) => {
    const names = exercisesFor({ split: 'upper_lower', daysPerWeek: 4 }).map(({ drillLabel }) => drillLabel)
    expect(names).toContain(name)
  },
)

test('a trained lifter with a bar to hang from gets pull-ups, not a pullover', () => {
  const names = exercisesFor({ place: 'home_barbell' }).map(({ drillLabel }) => drillLabel)
  expect(names).toContain('Pull-up')
  expect(names).not.toContain('Pullover · Plate')
})

test('in place of a deadlift, the lifter may choose another kind', () => {
  const deadlift = exercisesFor({}).find(({ movementPattern }) => movementPattern === 'hinge')
  expect(deadlift?.alternatives?.map(({ drillLabel }) => drillLabel)).toContain('Romanian deadlift · Dumbbells')
})

test('without equipment, a beginner gets a program with push-ups that have the hands raised, and may choose others', () => {
  const exercises = exercisesFor({ place: 'no_equipment', level: 'beginner' })
  const names = exercises.map(({ drillLabel }) => drillLabel)
  expect(names).not.toContain('Push-up')
  const raised = exercises[names.indexOf('Incline push-up')]
  expect(raised?.alternatives?.map(({ drillLabel }) => drillLabel)).toContain('Push-up')
})

test.each<Partial<ProgramWish>>([
  { split: 'push_pull_legs', daysPerWeek: 6 },
  { split: 'upper_lower', daysPerWeek: 4 },
  { split: 'full_body', daysPerWeek: 3, objective: 'balanced' },
  { split: 'full_body', daysPerWeek: 3, level: 'intermediate' },
])('calves, core and both sides of the arms have exercises of their own in a program with %o', (wish) => {
  const small = exercisesFor({ level: 'advanced', ...wish }).filter(({ priority }) => priority === 3)
  const drills = shippedCatalogue.drills.filter(({ id }) => small.some(({ drillId }) => drillId === id))
  const trainedIds = drills.flatMap(mainMuscleGroupIds)
  const { legger: calves, mage: abs, skraMage: obliques, biceps, triceps } = muscles
  expect(trainedIds).toEqual(expect.arrayContaining([calves, biceps, triceps].map(({ id }) => id)))
  expect(trainedIds.some((id) => id === abs.id || id === obliques.id)).toBe(true)
})

test('what a long leg workout has room for trains the hamstrings before the calves once more', () => {
  const wish = { split: 'upper_lower', daysPerWeek: 4, minutes: 75, objective: 'balanced' } as const
  const extra = exercisesFor({ ...wish, place: 'dumbbells_home' }).filter(
    ({ slotLabel }) => slotLabel === 'Ekstra isolasjon',
  )
  const [, , ...ofLegDay] = extra.slice(0, 4).map(({ drillLabel }) => drillLabel)
  expect(ofLegDay).toEqual(['Hamstring bridge', 'Standing calf raise · Dumbbell'])
})

test('the focus muscle gets another exercise in each workout', () => {
  const focused = exercisesFor({ objective: 'muscle_focus', focus: 'mage' }).filter(
    ({ slotLabel }) => slotLabel === 'Fokusmuskel',
  )
  expect(new Set(focused.map(({ drillId }) => drillId)).size).toBe(3)
})

test('of several prioritised muscles, none is left out of two short workouts', () => {
  const wanted = [muscles.bryst.id, muscles.underarmer.id, muscles.legger.id]
  const extra = exercisesFor({ daysPerWeek: 2, minutes: 30 }, wanted).filter(({ priority }) => priority === 3)
  expect(extra.map(({ drillLabel }) => drillLabel)).toEqual([
    'Standing calf raise · Machine',
    'Hammer curl · Dumbbells',
  ])
})
