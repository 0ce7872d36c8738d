/*
 * Checks that `validateFreeSessionSuggestion` returns a sound suggestion untouched and answers
 * null for a broken one. The cases start from the fixtures, and four helpers replace fields at one
 * depth: the suggestion, its exercise, that exercise's set target or the muscle coverage.
 */
import { expect, test } from 'vitest'
import {
  muscleCoverageFixture,
  setTargetFixture,
  suggestedExerciseFixture,
  suggestionFixture,
} from './suggestion.fixture'
import { validateFreeSessionSuggestion } from './suggestion-check'

/**
 * Typing the fields as a plain `object` lets a case put in values that the real types would not
 * allow, such as sets as text.
 */
const suggestion = (fields: object) => ({ ...suggestionFixture(), ...fields })
const exercise = (fields: object) => suggestion({ exercises: [{ ...suggestedExerciseFixture(), ...fields }] })
const target = (fields: object) => exercise({ setTargets: [{ ...setTargetFixture(), ...fields }] })
const coverage = (fields: object) => suggestion({ muscleCoverage: { ...muscleCoverageFixture(), ...fields } })

// Several of these sit right on a limit: a load of 2000 is still allowed, and four warnings fit
// because there are four warning codes, even when one code is repeated.
test.each([
  ['a whole suggestion', suggestionFixture()],
  ['no exercises', suggestion({ exercises: [] })],
  ['explicit nulls', exercise({ targetRir: null, suggestedWeightMin: null, movementPattern: null })],
  ['the heaviest load', exercise({ suggestedWeight: 2000 })],
  ['a repeated warning', suggestion({ warnings: Array(4).fill('limited_candidates') })],
  ['a muscle left short', coverage({ status: 'insufficient', insufficientMuscleGroupIds: [1] })],
])('hands back the same record for %s', (_, value) => {
  // `toBe` compares identity, so an equal copy would fail.
  expect(validateFreeSessionSuggestion(value)).toBe(value)
})

// Each row departs from a sound suggestion in one respect, or isn't a record at all. In the last
// row the status and the list agree, but muscle group 2 is not among the targets, which hold just
// group 1.
test.each([
  ['nothing', undefined],
  ['a list', []],
  ['an unreadable time', suggestion({ generatedAt: 'soon' })],
  ['a label that is not the mode', suggestion({ suggestionLabel: 'partial_ready' })],
  ['five warnings', suggestion({ warnings: Array(5).fill('limited_candidates') })],
  ['a repeated target muscle', suggestion({ targetMuscles: ['bryst', 'bryst'] })],
  ['a hole among the exercises', suggestion({ exercises: [null] })],
  ['the same drill twice', suggestion({ exercises: [suggestedExerciseFixture(), suggestedExerciseFixture()] })],
  ['a missing RIR', exercise({ targetRir: undefined })],
  ['sets as text', exercise({ sets: '3' })],
  ['repetitions upside down', exercise({ repMin: 8, repMax: 6 })],
  ['loads upside down', exercise({ suggestedWeightMin: 60, suggestedWeightMax: 50 })],
  ['a load beyond the limit', exercise({ suggestedWeight: 2000.1 })],
  ['an unknown reason', exercise({ reasonCodes: ['luck'] })],
  ['two first sets', exercise({ setTargets: [setTargetFixture(), setTargetFixture()] })],
  ['set 31', target({ setNumber: 31 })],
  ['a set text in one language', target({ loadDisplay: { en: '50 kg' } })],
  ['"insufficient" without a muscle', coverage({ status: 'insufficient' })],
  ['"complete" with a muscle left short', coverage({ insufficientMuscleGroupIds: [1] })],
  ['a short muscle that is no target', coverage({ status: 'insufficient', insufficientMuscleGroupIds: [2] })],
])('refuses %s', (_, value) => {
  expect(validateFreeSessionSuggestion(value)).toBeNull()
})
