/*
 * Checks which profile wins for short strings of letters, each letter being one workout at the
 * location with that id.
 */
import { expect, test } from 'vitest'
import { noEquipmentProfile } from './equipment-profile'
import { mostUsedEquipmentProfile } from './most-used-profile'

const profiles = ['A', 'B', 'C'].map((id) => ({ ...noEquipmentProfile, id }))

/** One letter a workout, latest first; a small letter was never started. */
function daysAt(locations: string) {
  // The first letter falls on 20 March and each next one a day earlier.
  const days = [...locations].map((letter, age) => ({
    startedAt: letter === letter.toUpperCase() ? `2026-03-${20 - age}T10:00:00.000Z` : null,
    equipmentProfileSnapshot: {
      ...noEquipmentProfile,
      sourceProfileId: letter.toUpperCase(),
      sourceProfileName: letter,
      capturedAt: '',
    },
  }))
  // Oldest first, so the tested function has to sort by itself.
  return days.reverse()
}

// In the second case the latest five are A, B, B, A, C, a tie that A wins as the latest; the
// sixth, a B, would tip it.
test.each([
  ['the most used', 'ABB', 5, 'B'],
  ['of equals among the latest five, the one used last', 'ABBACB', 5, 'A'],
  ['not counting unknown locations and unstarted days', 'XXXXXbbC', 5, 'C'],
  ['none with a limit of 0', 'AB', 0, undefined],
])('%s', (_, locations, limit, id) => {
  expect(mostUsedEquipmentProfile(profiles, daysAt(locations), limit)?.id).toBe(id)
})
