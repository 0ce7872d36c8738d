import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { h, reactive } from 'vue'
import { buildTestDrill, muscleRow } from '@/domain/catalog/catalog.fixture'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { dayCopy, daySet } from '@/domain/training-days/training-day.fixture'
import type { UnitId } from '@/domain/units/tracking-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buttonsNamed, mountInPage, tapButton } from '../mounted.fixture'
import DrillAddFeedbackDock from './drill-add-feedback-dock.vue'
import type { FeedbackHelpRequest } from './feedback-types'

let revision = 0

function holdSets(count: number, drillId = 1, unitId: UnitId = 1) {
  const load = unitId === 1 ? kgLoad(60) : null
  const exercises = Array.from({ length: count }, (_, index) =>
    daySet({ id: `set-${index}`, drillId, unitId, setNumber: index + 1, repetitions: 10, load, rir: 1 }),
  )
  useTrainingLogStore().ingest([dayCopy({ exercises, revision: ++revision })])
}

function openDock(unitId: UnitId = 1, keys = { animationPrepareKey: '', animationKey: '' }) {
  const catalog = useCatalogStore()
  catalog.muscleGroups = [muscleGroup(1, 'chest'), muscleGroup(2, 'triceps')]
  catalog.drills = [buildTestDrill({ unitId, muscleGroups: [muscleRow(2, 30, 'secondary'), muscleRow(1, 70)] })]
  useTrainingLogStore().setRouteContext(parseTrainingRouteContext({ params: { dayId: 'day-1', drillId: '1' } }))
  holdSets(0)
  const props = reactive(keys)
  const heard: string[] = []
  const helps: FeedbackHelpRequest[] = []
  mountInPage(() =>
    h(DrillAddFeedbackDock, {
      ...props,
      onThresholdCrossed: ({ muscleName }: { muscleName: string }) => heard.push(`crossed ${muscleName}`),
      onThresholdLeft: ({ muscleName }: { muscleName: string }) => heard.push(`left ${muscleName}`),
      onHelp: (request) => helps.push(request),
    }),
  )
  return { props, heard, helps }
}

const scoreIn = (text: string | null | undefined) => Number(text?.replace(/\D/g, ''))
const shownScore = () => scoreIn(buttonsNamed(/^Muscle score/)[0]?.textContent)
const realScore = () => scoreIn(buttonsNamed(/^Muscle score/)[0]?.getAttribute('aria-label'))
const isCelebrating = () => document.querySelector('.earned') !== null

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test.each([
  [1, 2],
  [4, 1],
  [2, 0],
] as const)('tracking type %d shows %d of the bar and the score', (unitId, count) => {
  openDock(unitId)
  expect(buttonsNamed(/./)).toHaveLength(count)
})

test('before any set, the main muscle stands at 0 with its threshold', async () => {
  const { helps } = openDock()
  await tapButton(/^Chest\. Below recommended work/)
  expect(helps[0]).toMatchObject({ topic: 'stimulus', context: { percentage: 0, adequate: false, muscleScore: null } })
  expect(helps[0]?.context.thresholdPercent).toBeGreaterThan(0)
})

test('the main muscle also stands there when another exercise has worked a minor one', async () => {
  const { helps } = openDock()
  const pushdown = buildTestDrill({ id: 2, muscleGroups: [muscleRow(2)] })
  useCatalogStore().drills = [...useCatalogStore().drills, pushdown]
  holdSets(3, pushdown.id)
  await vi.advanceTimersByTimeAsync(1300)
  await tapButton(/^Chest\. Below recommended work/)
  expect(helps[0]?.context.percentage).toBe(0)
})

test.each([1, 4] as const)(
  'tracking type %d: work heads a scored muscle in place of an unscored one',
  async (unitId) => {
    openDock(unitId)
    useCatalogStore().muscleGroups = [muscleGroup(1, 'chest', { scoringEnabled: false }), muscleGroup(2, 'triceps')]
    await vi.advanceTimersByTimeAsync(50)
    expect(buttonsNamed(/^Chest\./)).toHaveLength(1)
    holdSets(3, 1, unitId)
    await vi.advanceTimersByTimeAsync(1300)
    expect(buttonsNamed(/^Triceps\./)).toHaveLength(1)
  },
)

test('the numbers stand still until the set has landed, and the bar celebrates on reaching its marker', async () => {
  const { props, heard } = openDock(1, { animationPrepareKey: 'set-1', animationKey: '' })
  holdSets(10)
  await vi.advanceTimersByTimeAsync(700)
  expect([shownScore(), isCelebrating(), heard]).toEqual([0, false, ['crossed Chest']])

  props.animationKey = 'set-1'
  await vi.advanceTimersByTimeAsync(60)
  expect(shownScore()).toBeGreaterThan(0)
  expect(shownScore()).toBeLessThan(realScore())
  expect(isCelebrating()).toBe(false)

  await vi.advanceTimersByTimeAsync(1200)
  expect([shownScore(), isCelebrating()]).toEqual([realScore(), true])
})

test('a deletion drops the numbers at once, and a muscle is celebrated only once', async () => {
  const { heard } = openDock()
  holdSets(10)
  await vi.advanceTimersByTimeAsync(1300)
  holdSets(1)
  await vi.advanceTimersByTimeAsync(50)
  expect([shownScore(), isCelebrating()]).toEqual([realScore(), false])

  holdSets(10)
  await vi.advanceTimersByTimeAsync(1300)
  expect([isCelebrating(), heard]).toEqual([false, ['crossed Chest', 'left Chest', 'crossed Chest']])
})
