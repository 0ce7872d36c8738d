/*
 * Checks the two kinds of string that tie a progression state to its plan: the slot id, rebuilt
 * from its parts and compared, and the signature of the next targets, which shows whether a
 * recorded context still applies.
 */
import { expect, test } from 'vitest'
import {
  assertProgramSlotIdentity,
  buildProgramSlotId,
  hasCurrentProgressionContext,
  slotTargetSignature,
  withProgressionContext,
} from './program-slots'

test('a state must carry the id of its slot', () => {
  const id = 'program:p1:s2:0'
  const state = { id, sourceExerciseInstanceId: id, programId: 'p1', sessionId: 's2', sourceIndex: 0 }
  expect(() => assertProgramSlotIdentity(state)).not.toThrow()
  // Index 1 builds an id ending in `:1`, while the state still carries the one ending in `:0`.
  expect(() => assertProgramSlotIdentity({ ...state, sourceIndex: 1 })).toThrow(`${id} has inconsistent slot identity`)
  expect(() => buildProgramSlotId('p1', 's2', 1.5)).toThrow('Invalid program exercise slot identity')
})

test('a progression context holds until the next targets change', () => {
  const slot = { repMin: 8, repMax: 12, targetRirMin: 1, targetRirMax: 2 }
  const state = withProgressionContext({ nextSuggestedWeight: null, nextRepMin: 8, nextRepMax: 12 }, slot, null)
  expect(state.progressionContext.targetSignature).toBe('[null,8,12]')
  expect(slotTargetSignature(state.progressionContext)).toBe('[8,12,1,2]')
  expect(hasCurrentProgressionContext(state)).toBe(true)
  // The state now signs as `[60,8,12]`, but its context still holds `[null,8,12]`.
  expect(hasCurrentProgressionContext({ ...state, nextSuggestedWeight: 60 })).toBe(false)
})
