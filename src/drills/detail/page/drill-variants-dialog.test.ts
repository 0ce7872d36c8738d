/*
 * Mounts the variants dialog over a filled catalogue and training day and checks which drills it
 * offers in place of a planned exercise. The address ties the data together: dayId names the day
 * whose program holds drills 1 and 5, contextDrillId the exercise to replace, and drill 2 is the
 * one looked at.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import { buildTestDrill, buildTestDrillGroup, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import type { UnitId } from '@/domain/units/tracking-types'
import { repsOnly, weightReps } from '@/domain/units/unit-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { logWithProfile } from '@/training-log/profile/profile.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import DrillVariantsDialog from './drill-variants-dialog.vue'

test("on the way to replace a program's exercise, no page offers what the workout has or can't go on with", async () => {
  // Same equipment and replacement family for all, and a group of its own for each, so that the
  // unit and the program make the difference.
  const like = (id: number, label: string, unitId: UnitId = weightReps) =>
    buildTestDrill({
      id,
      label,
      unitId,
      groupId: id,
      replacementFamilyKey: 'press',
      equipmentDetails: [equipmentRow('band')],
    })
  const looked = like(2, 'Looked at')
  // Moved into the group of drill 2, so only its place in the program speaks against offering it.
  const variantInUse = { ...like(5, 'Planned as well'), groupId: looked.groupId }
  const { userProfile } = logWithProfile()
  useCatalogStore().$patch({
    drills: [like(1, 'Planned'), looked, like(3, 'Fitting'), like(4, 'Counted', repsOnly), variantInUse],
    drillGroups: [1, 2, 3, 4].map((id) => buildTestDrillGroup({ id })),
  })
  const program = { exercises: [1, 5].map((drillId) => activeProgramExerciseFixture({ drillId })) }
  const day = detailedDay({ dayId: 'd1', activeProgramSession: program })
  useTrainingLogStore().$patch({ userProfile, days: [day] })
  const { router } = await openAt('/training/drill/2/info?dayId=d1&contextDrillId=1&variantsPicker=1')

  // The host element is never attached to the document, so the dialog's text gets into
  // document.body only by being rendered outside that element.
  const app = createApp(() => h(DrillVariantsDialog, { drill: looked, drillTitle: 'Looked at', actionMode: 'select' }))
  app.use(router).mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
  await nextTick()
  // Proves that the list is there, without which the next check would also pass on an empty
  // dialog.
  expect(document.body.textContent).toContain('Fitting')
  expect(document.body.textContent).not.toMatch(/Counted|Planned as well/)
})
