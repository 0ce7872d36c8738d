/*
 * Follows an exercise's targets from the typed digits to the text that is read. The typing cases
 * run the real touch fields on a one-exercise list, save the result with toSavedExercise and read
 * it through templateSummaryDetail, so they cover the patches, the clean-up on saving and the
 * wording together. The others call the functions for loads, goals and summaries directly.
 */
import { expect, onTestFinished, test } from 'vitest'
import { effectScope, nextTick, shallowRef } from 'vue'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { WeightUnit } from '@/domain/units/load-value'
import { currentWording } from '@/services/i18n/translate'
import { repetitionsTarget, startingTarget } from './conditioning-goals'
import { withFollowingLoads } from './following-loads'
import { toSavedExercise } from './saved-exercise'
import { templateSummaryDetail } from './use-exercise-texts'
import { type TouchFieldName, touchFieldId, useTemplateTouchNumericFields } from './use-template-touch-fields'

/**
 * Laid over the fixture before a case's own fields, so a case can still bring its own range.
 */
const noStrengthTargets = { repMin: null, repMax: null, targetRir: null }
const conditioning = (fields: Partial<SessionTemplateExercise>) =>
  templateExerciseFixture({ ...noStrengthTargets, ...fields })

/** What an exercise aims at once these digits stand in the field. */
async function afterTyping(
  field: TouchFieldName,
  digits: string,
  fields: Partial<SessionTemplateExercise>,
  unit: WeightUnit = 'kg',
) {
  const exercises = shallowRef([{ ...conditioning(fields), _key: 'a' }])
  // The composable runs outside of a component here, so the scope owns its effects and ends them
  // even when an expectation fails.
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const pad = scope.run(() =>
    useTemplateTouchNumericFields({
      exercises: () => exercises.value,
      supportsWeightTarget: ({ unitId }) => unitId === 3,
      // Two items share each weight, so a typed weight is stored doubled.
      itemCountOf: () => 2,
      weightUnitOf: () => unit,
      updateExercise: (_, patch) => {
        // Puts a new array in place, because a shallowRef does not notice a change inside the old
        // one. The position is ignored, as there is only one exercise.
        exercises.value = exercises.value.map((exercise) => ({ ...exercise, ...patch }))
      },
    }),
  )
  pad?.selectField(touchFieldId('a', field))
  // Emptied first so that the digits do not join a number that stood there. With no digits, the
  // emptied field is itself what is tested.
  pad?.clearField()
  for (const digit of digits) pad?.appendDigit(digit)
  await nextTick()
  const [exercise] = exercises.value.map(toSavedExercise)
  return {
    text: exercise && templateSummaryDetail(exercise, currentWording()),
    shown: pad?.displayFieldsForExercise('a'),
  }
}

// The minute that stood there is not added: 90 gives 1:30 and not 2:30.
test.each([
  ['90', '1:30', '1', '30'],
  ['600', '10:00', '10', '0'],
])('%s typed as the seconds of a minute are %s, of which the field shows the seconds', async (...row) => {
  const [digits, time, minutes, seconds] = row
  const { text, shown } = await afterTyping('suggestedSecond', digits, { unitId: 5, suggestedMinute: 1 })
  expect([text, shown?.suggestedMinute?.value, shown?.suggestedSecond?.value]).toEqual([time, minutes, seconds])
})

// The emptied minutes leave a time of zero seconds, which the summary leaves out, and so the text
// is null.
test.each([
  ['a distance ends the time', 'suggestedMeter', '400', { unitId: 2, suggestedMinute: 5 }, '400 m'],
  ['a time ends the distance', 'suggestedMinute', '3', { unitId: 2, suggestedMeter: 400 }, '3:00'],
  ['a time ends the repetitions', 'suggestedSecond', '45', { unitId: 6, suggestedRepetitions: 20 }, '0:45'],
  ['the weight of one of two dumbbells', 'suggestedWeight', '20', { unitId: 3 }, '40 kg'],
  ['an emptied time leaves none', 'suggestedMinute', '', { unitId: 2, suggestedMinute: 5 }, null],
] as const)('%s', async (_, field, digits, exercise, text) => {
  expect(await afterTyping(field, digits, exercise)).toMatchObject({ text })
})

// Two dumbbells of 50 lb are about 45.36 kg together. The summary rounds that to 45.25, while the
// field divides the unrounded kilograms and comes back to 50.
test('a weight in pounds is shown as it was typed, and stored in kilograms', async () => {
  const { text, shown } = await afterTyping('suggestedWeight', '50', { unitId: 3 }, 'lb')
  expect([shown?.suggestedWeight?.value, shown?.suggestedWeight?.suffix, text]).toEqual(['50', 'lbs', '45.25 kg'])
})

test('a step of the repetitions also ends the range that a logged workout has left', () => {
  // The summary prefers the single number, so a range of 12–12 left beside 13 would go unseen
  // there; the fields themselves are compared instead.
  const logged = conditioning({ unitId: 4, suggestedRepetitions: 12, repMin: 12, repMax: 12 })
  expect({ ...logged, ...repetitionsTarget(13) }).toMatchObject({
    suggestedRepetitions: 13,
    repMin: null,
    repMax: null,
  })
})

// The range 8–12 has its middle at 10, and with 2 in reserve that makes 12 repetitions to failure;
// 3–5 makes 6. The barbell goes from 60 to 72 kg. With assistance, 80 less 20 is the same 60 kg of
// effort, so 72 leaves 8 kg of help. More sets do not alter the repetitions, and the belt's load
// does not follow, so neither gets a new weight.
test.each([
  ['a barbell', { repMin: 3, repMax: 5 }, { mode: 'weight', baseLoadKg: null }, 60, 72],
  ['an assistance', { repMin: 3, repMax: 5 }, { mode: 'assisted', baseLoadKg: 80 }, 20, 8],
  ['more sets', { sets: 5 }, { mode: 'weight', baseLoadKg: null }, 60, undefined],
  ['a belt', { repMin: 3, repMax: 5 }, { mode: 'bodyweight', baseLoadKg: 70 }, 80, undefined],
] as const)('the load of %s follows the repetitions', (_, change, model, suggestedWeight, expected) => {
  const exercise = templateExerciseFixture({ repMin: 8, repMax: 12, targetRir: 2, suggestedWeight })
  const { suggestedWeight: followed } = withFollowingLoads(exercise, change, model)
  expect(followed && Math.round(followed)).toBe(expected)
})

// The missing target is filled in from the change on both sides of the comparison, so the
// repetitions come out equal and the very same change object is returned.
test('targets that an exercise gets for the first time leave its load as it is', () => {
  const bare = templateExerciseFixture({ ...noStrengthTargets, suggestedWeight: 60 })
  for (const change of [{ targetRir: 2 }, { repMin: 4, repMax: 6 }])
    expect(withFollowingLoads(bare, change, { mode: 'weight', baseLoadKg: null })).toBe(change)
})

// The kettle of cases includes a distance of 0, which says nothing by default, and a newly chosen
// time, whose starting target takes off the 20 repetitions laid down before it.
test.each([
  ['8–12 reps', { unitId: 1, repMin: 8, repMax: 12, suggestedWeight: 60 }],
  ['1 rep', { unitId: 1, repMin: 1, repMax: 1 }],
  ['12–15 reps', { unitId: 4, repMin: 12, repMax: 15 }],
  ['40 m · 20.5 kg', { unitId: 3, suggestedMeter: 40, suggestedWeight: 20.41165665 }],
  [null, { unitId: 2, suggestedMeter: 0 }],
  ['1:00', { unitId: 6, suggestedRepetitions: 20, ...startingTarget('time') }],
] as const)('an exercise to be read says %s', (text, fields) => {
  expect(templateSummaryDetail(conditioning(fields), currentWording())).toBe(text)
})
