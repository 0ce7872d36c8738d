/*
 * Runs the equipment question under fake timers against a reactive draft that its listeners write
 * back to, so a choice makes the full round trip through the props. The cases cover the delayed
 * advance of a preset, its cancellation, and the change from a preset to an own selection or to no
 * equipment.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { effectScope, reactive } from 'vue'
import { installOnboardingEquipment } from '@/services/catalog/onboarding/onboarding-equipment.fixture'
import {
  buildEquipmentBranches,
  buildEquipmentPresetOptions,
  buildEquipmentSignalOptions,
} from '@/services/catalog/onboarding/onboarding-options'
import { type EquipmentChoiceProps, useEquipmentChoice } from './use-equipment-choice'

/** The question, wired to a draft as the wizard does it. */
function openQuestion(answers: Partial<EquipmentChoiceProps> = {}) {
  installOnboardingEquipment()
  // Has to come before a preset is chosen, so that the 280 ms wait runs on the fake clock.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const draft = reactive<EquipmentChoiceProps>({
    options: buildEquipmentSignalOptions('en', null),
    presets: buildEquipmentPresetOptions('en', null),
    branches: buildEquipmentBranches('en'),
    selectedSignalIds: [],
    selectedPresetKey: null,
    ...answers,
  })
  const advances: string[][] = []
  // The scope takes the place of a component: stopping it ends the watchers and the pending
  // advance.
  const scope = effectScope()
  const choice = scope.run(() =>
    useEquipmentChoice(draft, {
      onSelection: (selectedSignalIds) => Object.assign(draft, { selectedSignalIds }),
      onPreset: (selectedPresetKey) => Object.assign(draft, { selectedPresetKey }),
      onNext: (ids) => advances.push(ids),
      onDetailsOpened: () => {},
    }),
  )
  if (!choice) throw new Error('The scope has ended')
  return { draft, choice, advances, close: () => scope.stop() }
}

test('of two presets in quick succession only the last moves on, and no list opens for that moment', async () => {
  const { choice, advances } = openQuestion()
  choice.choosePreset('gym')
  // One millisecond short of the wait, so "gym" is still pending when "home" replaces it.
  await vi.advanceTimersByTimeAsync(279)
  choice.choosePreset('home')
  expect(choice.isCustomizing.value).toBe(false)
  await vi.runAllTimersAsync()
  expect(advances).toEqual([['bar']])
})

test('leaving the question cancels the advance', async () => {
  const { choice, advances, close } = openQuestion()
  choice.choosePreset('gym')
  close()
  await vi.runAllTimersAsync()
  expect(advances).toEqual([])
})

test('changing one option of a preset makes the rest of it an own selection, which waits', async () => {
  const { draft, choice, advances } = openQuestion()
  choice.choosePreset('gym')
  choice.customize()
  // "gym" had brought bar, bench and cable. Taking the bench away leaves two of them and clears
  // the preset key.
  choice.toggleOption('bench')
  await vi.runAllTimersAsync()
  expect(draft).toMatchObject({ selectedPresetKey: null, selectedSignalIds: ['bar', 'cable'] })
  expect([choice.isOwnSelection.value, advances]).toEqual([true, []])
})

test('who comes back to a preset with a list finds it open; the preset stays chosen, and emptied it means no equipment', async () => {
  const { draft, choice, advances } = openQuestion({ selectedPresetKey: 'home', selectedSignalIds: ['bar'] })
  expect(choice.isCustomizing.value).toBe(true)
  expect(choice.visibleBranches.value.map(({ id, core }) => [id, core.map((option) => option.id)])).toEqual([
    ['free', ['bar', 'bench']],
  ])
  // The bar is the only selected option, so this toggle empties the selection and "none" takes its
  // place.
  choice.toggleOption('bar')
  await vi.runAllTimersAsync()
  expect(draft).toMatchObject({ selectedPresetKey: 'home', selectedSignalIds: ['none'] })
  expect(advances).toEqual([])
})
