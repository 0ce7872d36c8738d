/*
 * Checks the question engine on numbered drills, then the whole finder on the system catalogue.
 * Questions built from id ranges over twenty drills let each split be worked out by hand. After
 * that, every system exercise is walked to its results with true answers, and the same answers are
 * replayed from their ids into a second finder. The last test restores a list that holds a choice
 * not on offer.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, buildTestDrillGroup } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { installSystemCatalogue } from '../guide/guide.fixture'
import { useGuideMaterial } from '../guide/use-guide-material'
import { evaluateFinderQuestion, type FinderQuestion, pickNextFinderQuestion } from './finder-engine'
import { answerIdsOf } from './kept-finder-state'
import { useFinderAnswers } from './use-finder-answers'

const twenty = Array.from({ length: 20 }, (_, id) => buildTestDrill({ id }))

/** A question whose choices take the drills from one id up to another. */
function splitting(id: string, ranges: [number, number][], priority = 5): FinderQuestion {
  const choices = ranges.map(([from, to]) => ({
    id: `${from}`,
    label: '',
    imageUrl: null,
    imageStyle: 'popart' as const,
    // The upper bound is exclusive: of the ids 0 to 19, [8, 20] takes twelve. A miss gives null
    // instead of false, but the engine counts only true, so both mean no fit.
    matches: (drill: DrillRecord) => (drill.id >= from && drill.id < to) || null,
  }))
  return { id, priority, prompt: '', choices }
}

test.each<[string, [number, number][], string[] | undefined]>([
  [
    'an empty choice is left out',
    [
      [0, 8],
      [30, 40],
      [8, 20],
    ],
    ['0', '8'],
  ],
  [
    'a drill fits no choice',
    [
      [0, 8],
      [9, 20],
    ],
    undefined,
  ],
  [
    'a drill fits two',
    [
      [0, 9],
      [8, 20],
    ],
    undefined,
  ],
  [
    'all fit the same',
    [
      [0, 20],
      [30, 40],
    ],
    undefined,
  ],
  [
    'five parts',
    [
      [0, 4],
      [4, 8],
      [8, 12],
      [12, 16],
      [16, 20],
    ],
    undefined,
  ],
])('the choices offered when %s', (_, ranges, offered) => {
  // An unusable question evaluates to null, which the optional chaining turns into the undefined
  // of the table.
  expect(evaluateFinderQuestion(twenty, splitting('q', ranges))?.question.choices.map(({ id }) => id)).toEqual(offered)
})

test('the preferred question opens; after any answer the best split wins', () => {
  const equipment = splitting(
    'equipment',
    [
      [0, 9],
      [9, 18],
      [18, 20],
    ],
    0,
  )
  const uneven = splitting(
    'uneven',
    [
      [0, 8],
      [8, 16],
      [16, 20],
    ],
    1,
  )
  // The parts are 8, 6 and 6, against 8, 8 and 4 for "uneven". Both leave 8 at worst, so the
  // expected rest decides: 136 / 20 = 6.8 beats 144 / 20 = 7.2, and priority is never compared.
  const even = splitting('even', [
    [0, 8],
    [8, 14],
    [14, 20],
  ])
  const next = (...skipped: FinderQuestion[]) => {
    const answers = skipped.map((question) => ({ question, choiceId: null }))
    return pickNextFinderQuestion(twenty, [equipment, uneven, even], answers, 'equipment')?.id
  }
  expect([next(), next(equipment), next(even), next(even, uneven, equipment)]).toEqual([
    'equipment',
    'even',
    'uneven',
    undefined,
  ])
})

test('true answers lead to every system exercise, also beside an own one, and when the finder is restored', () => {
  const catalog = installSystemCatalogue()
  const { drills, drillGroups } = catalog
  const own = buildTestDrill({ id: 1, groupId: 1, system: false, categoryId: 1, selectorModalityKey: 'free_weights' })
  // New arrays, so that "drills" still holds only what was installed and the loop below doesn't
  // walk the own exercise.
  catalog.drills = [...drills, own]
  catalog.drillGroups = [...drillGroups, buildTestDrillGroup({ id: 1, finderMotionSignature: null })]
  const material = useGuideMaterial()
  const finder = useFinderAnswers(material)
  const restored = useFinderAnswers(material)
  for (const drill of drills) {
    finder.reset()
    expect(finder.question.value?.id).toBe('equipment')
    while (finder.question.value) {
      const fitting = finder.question.value.choices.filter((choice) => choice.matches(drill))
      expect(fitting, `${drill.key}: ${finder.question.value.id}`).toHaveLength(1)
      finder.answer(fitting[0]?.id ?? null)
    }
    const results = finder.candidates.value.map(({ key }) => key)
    expect(results).toContain(drill.key)
    // More than the engine's eight, as the questions also end when one group is left or when none
    // can split the rest.
    expect(results.length, `${drill.key} among ${results}`).toBeLessThanOrEqual(12)
    restored.restore({ answers: finder.answers.value.map(answerIdsOf), selectedDrillId: drill.id })
    expect(restored.candidates.value.map(({ key }) => key)).toEqual(results)
  }
})

test('restoring drops what is no longer offered, and keeps a follow-up and "not sure"', () => {
  installSystemCatalogue()
  const finder = useFinderAnswers(useGuideMaterial())
  const valid = [
    { questionId: 'equipment', choiceId: null },
    { questionId: 'body_position', choiceId: 'bench' },
    { questionId: 'body_position_detail', choiceId: 'prone_bench' },
  ]
  // The stale answer stands first, to show that those after it survive. The detail question exists
  // only once "bench" is back, so the valid ones must keep this order.
  finder.restore({ answers: [{ questionId: 'equipment_detail', choiceId: 'anvil' }, ...valid], selectedDrillId: 1 })
  expect(finder.answers.value.map(answerIdsOf)).toEqual(valid)
})
