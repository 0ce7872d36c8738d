/*
 * Starts each row from a fully answered draft, changes some answers, and checks which earlier step
 * the user is sent back to, or null when none is missing.
 */
import { expect, test } from 'vitest'
import { installOnboardingEquipment } from '@/services/catalog/onboarding/onboarding-equipment.fixture'
import { buildEquipmentSignalOptions } from '@/services/catalog/onboarding/onboarding-options'
import { emptyOnboardingDraft, type OnboardingDraft } from './onboarding-draft'
import { firstSkippedStep } from './onboarding-steps'

const answered: OnboardingDraft = {
  ...emptyOnboardingDraft(),
  experienceLevel: 'beginner',
  selectedSignalIds: ['bar'],
  equipmentProfileName: 'Garage',
  bodyVariant: 'female',
  ownWeight: 3,
}

// The weights test the limits after rounding to 0.1 kg: 6.5 lb is 2.948 kg and becomes 2.9, which
// is refused, while 6.51 lb is 2.953 kg and becomes 3.0, which passes.
test.each<[number, Partial<OnboardingDraft>, number | null]>([
  [8, {}, null],
  [2, emptyOnboardingDraft(), null],
  [8, emptyOnboardingDraft(), 2],
  [6, { selectedSignalIds: [] }, 3],
  [5, { equipmentProfileName: ' ' }, 4],
  [7, { bodyVariant: null }, 6],
  [8, { ownWeight: 2.9 }, 7],
  [8, { ownWeight: 816.1 }, 7],
  [8, { ownWeight: 6.5, preferredWeightUnit: 'lb' }, 7],
  [8, { ownWeight: 6.51, preferredWeightUnit: 'lb' }, null],
])('step %i with %j falls back to %s', (step, changes, expected) => {
  installOnboardingEquipment()
  expect(firstSkippedStep(step, { ...answered, ...changes }, buildEquipmentSignalOptions('en', null))).toBe(expected)
})
