import { afterEach, expect, test, vi } from 'vitest'
import { effectScope, nextTick, shallowReactive } from 'vue'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildTestLoadSettings, buildTestStack, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import { type EquipmentProfile, normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { lifter } from '@/training-log/profile/profile.fixture'
import { refuseWrites } from '@/training-log/sets/sets.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { settingsWithStack } from './review-rules'
import { type EquipmentReviewProps, useEquipmentReview } from './use-equipment-review'

afterEach(() => void vi.restoreAllMocks())

function reviewAtNewGym(drillFields: Partial<DrillRecord>, fields: Partial<EquipmentReviewProps> = {}) {
  const log = useTrainingLogStore()
  useCatalogStore().equipmentCatalog = testEquipmentCatalog
  const gym = normalizeEquipmentProfile({
    id: 'gym',
    selectedEquipmentKeys: ['barbell', 'weight_plate', 'bench', 'dumbbell'],
  })
  log.applyUserProfilePayload({ ...lifter, equipmentProfiles: [gym] })
  const drill = buildTestDrill(drillFields)
  const props = shallowReactive<EquipmentReviewProps>({
    enabled: true,
    autoOpen: true,
    dayId: 'day-1',
    drill,
    profileId: 'gym',
    optionalLoadSelection: null,
    ...fields,
  })
  const callbacks = { onDefer: vi.fn(), onComplete: vi.fn(), onOptionalLoadAnswer: vi.fn() }
  const flow = effectScope().run(() => useEquipmentReview(props, callbacks))
  if (!flow) throw new Error('No scope')
  return { ...flow, ...callbacks, props, gym: () => log.userProfile?.equipmentProfiles[0] }
}

const dumbbells = { equipmentDetails: [equipmentRow('dumbbell')] }

test('a barbell asks for bars and then plates, once', async () => {
  const flow = reviewAtNewGym({})
  for (const [key, value] of [
    ['barbell', 15],
    ['weight_plate', 0.5],
  ] as const) {
    expect([flow.subject.value?.equipmentKey, flow.onComplete.mock.calls.length]).toEqual([key, 0])
    flow.goToWeights()
    flow.step.addWeight(inKg(value))
    await flow.confirmEquipmentReviewStep()
  }
  expect(flow.onComplete).toHaveBeenCalledOnce()
  expect(flow.gym()?.equipmentLoadSettings.setups).toContainEqual(expect.objectContaining({ emptyWeight: inKg(15) }))
  expect(flow.requestReview()).toBe(false)
})

test('what another phone has answered is asked no more, and what it opens again waits for the next start', async () => {
  const flow = reviewAtNewGym({})
  async function changeElsewhere(fields: Partial<EquipmentProfile>) {
    const gym = normalizeEquipmentProfile({ ...flow.gym(), ...fields })
    useTrainingLogStore().applyUserProfilePayload({ ...lifter, equipmentProfiles: [gym] })
    await nextTick()
  }
  await changeElsewhere({ reviewedEquipmentKeys: ['barbell'] })
  expect(flow.subject.value?.equipmentKey).toBe('weight_plate')
  await changeElsewhere({ reviewedAt: '2026-03-01T16:00:00Z' })
  expect(flow.isActive.value).toBe(false)
  // The lifter may be in the middle of a set, which a question would close.
  await changeElsewhere({ reviewedAt: null })
  expect([flow.isActive.value, flow.requestReview()]).toEqual([false, true])
})

test('"Later" closes it until a start asks again; a closed day never asks', () => {
  const flow = reviewAtNewGym(dumbbells)
  flow.defer()
  expect([flow.isOpen.value, flow.requestReview(), flow.isOpen.value]).toEqual([false, true, true])
  expect(reviewAtNewGym(dumbbells, { enabled: false }).requestReview()).toBe(false)
})

test('each unit keeps its own selection', () => {
  const { step, goToWeights, goBackToUnit } = reviewAtNewGym(dumbbells)
  const selectionIn = (unit: 'kg' | 'lb') => {
    goBackToUnit()
    step.state.unit = unit
    goToWeights()
    return step.state.selectedValues
  }
  goToWeights()
  step.addWeight(inKg(11))
  expect(selectionIn('lb')).not.toContain(11)
  expect(selectionIn('kg')).toContain(11)
})

test('a step that cannot be stored says so and keeps what was entered', async () => {
  const flow = reviewAtNewGym(dumbbells)
  flow.goToWeights()
  flow.step.addWeight(inKg(11))
  refuseWrites()
  await flow.confirmEquipmentReviewStep()
  await nextTick()
  expect(useNotificationStore().notifications.map(({ message }) => message)).toContain(
    'Could not save equipment selection.',
  )
  expect([flow.isOpen.value, flow.step.state.selectedValues.includes(11), flow.isSaving.value]).toEqual([
    true,
    true,
    false,
  ])
})

test('the question of added weight stays until its answer is stored', async () => {
  const flow = reviewAtNewGym({
    calisthenics: true,
    percentOwnWeight: 100,
    equipmentDetails: [equipmentRow('pull_up_bar')],
  })
  await flow.answerOptionalLoad(null)
  expect(flow.isQuestionPending.value).toBe(true)

  flow.onOptionalLoadAnswer.mockImplementation(() =>
    Object.assign(flow.props, { optionalLoadSelection: { mode: 'none' } }),
  )
  await flow.answerOptionalLoad(null)
  expect([flow.isActive.value, flow.onComplete.mock.calls.length]).toEqual([false, 1])
})

test('a weight stack gets a new revision only when its range changed', () => {
  const stack = buildTestStack()
  const query = {
    settings: buildTestLoadSettings('kg', { setups: [stack] }),
    equipmentKey: 'cable',
    variantFamilyId: null,
    equipmentCatalog: testEquipmentCatalog,
  }
  const revisionAt = (maximum: number) =>
    settingsWithStack(query, stack, { minimum: inKg(5), maximum: inKg(maximum), increment: inKg(5) }).setups[0]
      ?.revision
  expect([revisionAt(100), revisionAt(120)]).toEqual([stack.revision, stack.revision + 1])
})

test.each([
  ['replaces the guessed one', 1, ['lb']],
  ['joins one that the lifter has set up', 2, ['kg', 'lb']],
])('a stack in pounds %s', (_, revision, units) => {
  const query = {
    settings: buildTestLoadSettings('kg', { setups: [buildTestStack({ revision })] }),
    equipmentKey: 'cable',
    variantFamilyId: null,
    equipmentCatalog: testEquipmentCatalog,
  }
  const { setups } = settingsWithStack(query, null, { minimum: inLb(10), maximum: inLb(200), increment: inLb(10) })
  expect(setups).toMatchObject(units.map((unit) => ({ minimum: { unit } })))
})
