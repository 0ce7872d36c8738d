/*
 * Takes weights through unit changes: 180 lb shows as 81.65 kg and returns as 180, while a typed
 * 80 kg is converted afresh to 176.37 lb.
 */
import { expect, test } from 'vitest'
import { useOnboardingWizardStore } from './onboarding-wizard-store'

test('a change of unit there and back gives the same number, unless another was typed in between', () => {
  const draft = useOnboardingWizardStore()
  draft.changeWeightUnit('lb')
  draft.ownWeight = 180
  draft.changeWeightUnit('kg')
  expect(draft.ownWeight).toBe(81.65)
  draft.changeWeightUnit('lb')
  expect(draft.ownWeight).toBe(180)

  draft.changeWeightUnit('kg')
  draft.ownWeight = 80
  draft.changeWeightUnit('lb')
  expect(draft.ownWeight).toBe(176.37)
})
