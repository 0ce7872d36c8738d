/*
 * Checks the plain functions behind the wizard: which step an address, a step forward or a step
 * back leads to, and what type and duration follow from the answers. No store or component is set
 * up. The cases lay a few fields over one shared draft and basis, so what they expect also rests
 * on the defaults of createProgramWizardDraft.
 */
import { expect, test } from 'vitest'
import { createProgramWizardDraft } from '@/planning/drafts/program-draft'
import { answerConsequences, followedRecommendations } from './recommendations'
import { nextProgramWizardStep, parseProgramWizardStep, previousProgramWizardStep } from './wizard-steps'

const preview = { recommendedType: 'full_body', calibrationRequired: false, summary: '', sessions: [] } as const
const draft = { ...createProgramWizardDraft(), preview: { ...preview, sessions: [] } }
/**
 * Twelve workouts just reach the threshold for a known lifter, so the case with 11 falls below it.
 */
const basis = {
  lifter: { experienceLevel: 'intermediate', birthYear: 1990 },
  workoutCount: 12,
  now: '2026-03-29',
} as const

// Steps are compared as text, and '2b' sorts before '3', so it needs no draft. An unknown '8'
// falls back to the first step even with a draft.
test.each([
  ['7', false, '3'],
  ['7', true, '7'],
  ['4', false, '4'],
  ['2b', false, '2b'],
  ['8', true, '1'],
  [undefined, false, '1'],
])('the address of step %s leads, with a draft: %s, to step %s', (text, hasDraft, step) => {
  expect(parseProgramWizardStep(text, hasDraft)).toBe(step)
})

test('only a program with a muscle in focus asks for the muscle', () => {
  expect(nextProgramWizardStep('2', 'muscle_focus')).toBe('2b')
  expect(previousProgramWizardStep('3', 'muscle_focus')).toBe('2b')
  expect([nextProgramWizardStep('2', 'balanced'), previousProgramWizardStep('3', 'balanced')]).toEqual(['3', '2'])
})

// Eight weeks need more than 45 minutes, so exactly 45 gives six. A touched duration of 4 stays
// although it is never recommended, while a touched type stays only if the days allow it.
test.each([
  ['three days', {}, {}, 'full_body', 6],
  ['four days of an hour', { daysPerWeek: 4 }, {}, 'upper_lower', 8],
  ['four short days', { daysPerWeek: 4, minutesPerSession: 45 }, {}, 'upper_lower', 6],
  ['four days with a short log', { daysPerWeek: 4 }, { workoutCount: 11 }, 'upper_lower', 6],
  ['four days without a level', { daysPerWeek: 4 }, { lifter: null }, 'upper_lower', 6],
  ['a muscle in focus at 45', { daysPerWeek: 4, objective: 'muscle_focus' }, { now: '2035-01-02' }, 'upper_lower', 6],
  ['six days', { daysPerWeek: 6 }, {}, 'push_pull_legs', 6],
  [
    'what was chosen',
    { daysPerWeek: 4, typeTouched: true, durationTouched: true, durationWeeks: 4 },
    {},
    'full_body',
    4,
  ],
  ['a chosen type that the days rule out', { daysPerWeek: 5, typeTouched: true }, {}, 'push_pull_legs', 6],
] as const)('recommended for %s', (_, answers, known, type, durationWeeks) => {
  const followed = followedRecommendations({ ...draft, ...answers }, { ...basis, ...known })
  expect(followed).toEqual({ type, durationWeeks })
})

test('another duration and a repeated answer keep the draft, any other answer drops it', () => {
  // Looks for the key and not its value, since a dropped draft is written as a preview of null.
  const keepsDraft = (changes: Parameters<typeof answerConsequences>[1]) =>
    !('preview' in answerConsequences(draft, changes, basis))
  expect(keepsDraft({ durationWeeks: 4, durationTouched: true })).toBe(true)
  expect(keepsDraft({ type: draft.type, typeTouched: true })).toBe(true)
  expect(keepsDraft({ minutesPerSession: 45 })).toBe(false)
})
