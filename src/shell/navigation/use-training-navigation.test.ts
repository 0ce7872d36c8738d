import { afterEach, describe, expect, test, vi } from 'vitest'
import { isNavigationFailure } from 'vue-router'
import { useDrillCreationStore } from '../stores/drill-creation-store'
import { useSessionStartOverlayStore } from '../stores/session-start-overlay-store'
import { finishFlow, returnTimeLimitMs } from './finish-flow'
import { type OpenedApp, openAt } from './navigation.fixture'
import { isBypassedByPendingRouteReturn } from './pending-return'
import type { PrimaryTab } from './primary-tabs'
import { noteRefusedStepBack } from './refused-step-back'
import { pushRoute } from './route-moves'
import { usePendingSelection } from './use-pending-selection'
import { usePublicNavigation } from './use-public-navigation'

afterEach(() => vi.useRealTimers())

async function walkTemplateWizard({ go }: OpenedApp) {
  await go.pushRouteToTemplateList()
  await go.pushRouteToTemplateCreate()
  for (const step of ['2', '3', '4']) await go.pushRouteToTemplateCreateStep(step)
}

async function openSelectorInDay({ go, route }: OpenedApp) {
  await go.pushRouteToDay('d1', { readinessMuscleGroupIds: [3] })
  await go.pushRouteToDayDrill('d1', 7)
  await go.pushRouteToDrillSelect(route())
}

async function createDrill({ go, route }: OpenedApp) {
  await go.pushRouteToNewDrill(route(), { createBucket: 'cardio' })
  for (const step of ['2', '3']) await go.pushRouteToNewDrillStep(route(), step)
}

describe('a flow ends where it began', () => {
  test.each<[string, (app: OpenedApp) => Promise<unknown>, string]>([
    [
      'a wizard returns to the list that opened it',
      async (app) => {
        await walkTemplateWizard(app)
        await app.go.finishWizard({ name: 'training-templates' })
      },
      '1 /training/templates',
    ],
    [
      'another target takes the place of the first step',
      async (app) => {
        await walkTemplateWizard(app)
        await app.go.finishWizard('/training/day/d1')
      },
      '2 /training/day/d1',
    ],
    [
      'a picker returns to the saved-workout editor as it was',
      async ({ go, route }) => {
        await go.pushRouteToTemplateCreateFromDayStep('d1')
        await go.pushRouteToDrillSelect(route(), { templateEditor: true })
        await go.pushRouteToDrillInfo(9, route())
        await go.goBackToTemplateCreateStep('4')
      },
      '1 /training/templates/new/4?sourceDayId=d1',
    ],
    [
      'home is where it was once a finished workout has been saved',
      async ({ go }) => {
        await go.pushRouteToDay('d1')
        await go.pushRouteToTrainingRecords()
        await go.pushRouteToTemplateCreateFromDayStep('d1', '3')
        await go.pushRouteToTemplateCreateStep('4')
        await go.finishWizard({ name: 'training-home' })
      },
      '0 /training',
    ],
    [
      'a picker returns to the program wizard as it was',
      async ({ go, route }) => {
        await go.pushRouteToProgramWizardStep('5', 'list')
        await go.pushRouteToDrillSelect(route(), { programWizard: true })
        await go.pushRouteToDrillInfo(9, route())
        await go.finishProgramEditorSelection('5')
      },
      '1 /training/program/new/5?origin=list',
    ],
    [
      'a program wizard that was sent to an earlier step goes back to the step before that one',
      async ({ go }) => {
        for (const step of ['4', '5']) await go.pushRouteToProgramWizardStep(step, 'list')
        await go.replaceRouteToProgramWizardStep('3', 'list')
        await go.goBackToProgramWizardStep('2', 'list')
      },
      '2 /training/program/new/2?origin=list',
    ],
    [
      'a workout made from a day stays with that day where its steps are not in the history',
      async ({ go }) => {
        await go.pushRouteToTemplateCreateFromDayStep('d1', '5')
        await go.goBackToTemplateCreateStep('4')
      },
      '1 /training/templates/new/4?sourceDayId=d1',
    ],
    [
      'a changed drill takes the place of the old one',
      async (app) => {
        await openSelectorInDay(app)
        await createDrill(app)
        await app.go.finishDayDrillChange('d1', 8)
      },
      '2 /training/day/d1/drill/8/log',
    ],
    [
      'a new drill returns to the selector',
      async (app) => {
        await openSelectorInDay(app)
        await createDrill(app)
        await app.go.finishNewDrillFlowToSelect(app.route(), { variantsPicker: true })
      },
      '3 /training/drill/select?dayId=d1&variantsPicker=1',
    ],
    [
      'a drill chosen in the finder returns to the selector that had opened it',
      async (app) => {
        await openSelectorInDay(app)
        const selector = app.route()
        await app.go.pushRouteToExerciseGuide({ openFinder: true })
        await app.go.pushRouteToDrillInfo(9, selector, { exerciseGuideReturn: true })
        await app.go.finishDrillInfoSelection(app.route())
      },
      '3 /training/drill/select?dayId=d1',
    ],
    [
      'one that takes a place in a saved workout returns to its editor',
      async ({ go, route }) => {
        await go.pushRouteToTemplateEdit('t1')
        await go.pushRouteToDrillSelect(route(), { templateEditor: true, contextDrillIdOverride: 7 })
        const selector = route()
        await go.pushRouteToExerciseGuide({ openFinder: true })
        await go.pushRouteToDrillInfo(9, selector, { exerciseGuideReturn: true })
        await go.goBackToTemplateEdit('t1')
      },
      '1 /training/templates/t1/edit',
    ],
    [
      'a new drill begun elsewhere ends in the place of that entry',
      async (app) => {
        await app.go.pushRouteToTrainingRecords()
        await createDrill(app)
        await app.go.finishNewDrillFlowToSelect(app.route())
      },
      '1 /training/drill/select',
    ],
    [
      'a variant that is made of an exercise in the guide returns to its group as that was found',
      async ({ go, route, router }) => {
        await pushRoute(router, '/training/exercise-guide?guideView=muscle&exerciseGuideGroup=4')
        await go.pushRouteToDrillInfo(9, route(), { exerciseGuideReturn: true })
        await go.pushRouteToNewDrill(route(), { createGroupId: 4, seedDrillId: 9 })
        await go.finishDrillCreationInGuide(4)
      },
      '1 /training/exercise-guide?guideView=muscle&exerciseGuideGroup=4',
    ],
    [
      "a variant of a similar exercise, found from there, ends at that one's group",
      async ({ go, route, router }) => {
        await pushRoute(router, '/training/exercise-guide?guideView=muscle&exerciseGuideGroup=4')
        await go.pushRouteToDrillInfo(9, route(), { exerciseGuideReturn: true })
        await go.pushRouteToDrillInfo(12, route())
        await go.pushRouteToNewDrill(route(), { createGroupId: 5, seedDrillId: 12 })
        await go.finishDrillCreationInGuide(5)
      },
      '1 /training/exercise-guide?guideView=muscle&exerciseGuideGroup=5',
    ],
    [
      'the overview comes back with its query',
      async (app) => {
        await openSelectorInDay(app)
        await app.go.returnToDayOverview('d1')
      },
      '1 /training/day/d1?readinessMuscles=3',
    ],
    [
      'the origin of another day counts as none',
      async (app) => {
        await openSelectorInDay(app)
        await app.go.returnToDayOverview('d2')
      },
      '3 /training/day/d2',
    ],
    [
      'browsing similar drills piles up no entries',
      async ({ go, route }) => {
        await go.pushRouteToDrillInfo(1)
        await go.openSimilarExercisesFromDrillInfo(route(), 1)
        await go.pushRouteToDrillInfo(2, route())
        await go.openSimilarExercisesFromDrillInfo(route(), 2)
      },
      '2 /training/drill/select?contextDrillId=2&variantsPicker=1&drillFlow=1',
    ],
    [
      'the onboarding leaves no question behind, however many notice its end',
      async ({ go }) => {
        await go.replaceRouteToOnboardingStep('1')
        for (const step of ['2', '3', '4']) await go.pushRouteToOnboardingStep(step)
        await Promise.all([go.leaveOnboarding(), go.leaveOnboarding()])
      },
      '0 /training',
    ],
    [
      'home is where it was before the workout, also after two taps',
      async ({ go }) => {
        await go.pushRouteToDay('7')
        await go.pushRouteToDayDrill('7', 1)
        await go.pushRouteToTrainingRecords()
        await Promise.all([go.returnToTrainingHome(), go.returnToTrainingHome()])
      },
      '0 /training',
    ],
    [
      'the exercise guide leaves none of its pages behind, also when a heading has led up to its start again',
      async ({ go, route, router }) => {
        await go.pushRouteToTrainingRecords()
        await go.pushRouteToExerciseGuide()
        const { fullPath } = route()
        await pushRoute(router, `${fullPath}&guideView=muscle`)
        await pushRoute(router, fullPath)
        await go.leaveExerciseGuide('/training/records')
      },
      '1 /training/records',
    ],
    [
      'a new exercise whose draft is gone begins again in its first entry',
      async (app) => {
        await createDrill(app)
        await app.go.replaceRouteToNewDrillStep(app.route(), '1')
      },
      '1 /training/drill/new/1?createBucket=cardio',
    ],
    [
      'a second tap on the back arrow leads no page further',
      async ({ go }) => {
        for (const day of ['7', '8', '9']) await go.pushRouteToDay(day)
        await Promise.all([go.goBackOneStep(), go.goBackOneStep()])
        await new Promise((resolve) => setTimeout(resolve))
      },
      '2 /training/day/8',
    ],
    [
      'a tap on the back arrow while a flow ends leads no page further',
      async ({ go }) => {
        await go.pushRouteToDay('7')
        await go.pushRouteToDayDrill('7', 1)
        await Promise.all([go.returnToDayOverview('7'), go.goBackOneStep()])
      },
      '1 /training/day/7',
    ],
    [
      'a workout that is gone by the time its picker returns to it leads on to home',
      async ({ go, router }) => {
        await go.pushRouteToDay('7')
        await go.pushRouteToDayDrill('7', 1)
        const home = new Promise((resolve) => {
          router.afterEach(({ path }) => path === '/training/day/7' && resolve(go.returnToTrainingHome()))
        })
        await go.returnToDayOverview('7')
        await home
      },
      '0 /training',
    ],
  ])('%s', async (_, walk, place) => {
    const app = await openAt('/training')
    await walk(app)
    expect(app.place()).toBe(place)
    expect(isBypassedByPendingRouteReturn(app.router, '/elsewhere')).toBe(false)
  })

  test('on a deep link every return is a replacement', async () => {
    const { router, go, place } = await openAt('/training/templates/new/3')
    await finishFlow(router, { name: 'training-templates' }, 2)
    expect(place()).toBe('0 /training/templates')
    await go.goBackToTrainingHome()
    expect(place()).toBe('0 /training')
  })
})

describe('a return that goes wrong leaves no page frozen', () => {
  test.each<[string, (app: OpenedApp) => void, string]>([
    ['refused by a guard', ({ router }) => router.beforeEach(() => false), '/training/templates/new/4'],
    [
      'redirected by a guard',
      ({ router }) => router.beforeEach((to) => to.params.step !== '1' || '/training/stats'),
      '/training/stats',
    ],
    [
      'failed with an error',
      ({ router }) => {
        vi.spyOn(console, 'warn').mockImplementationOnce(() => {})
        router.beforeEach(() => Promise.reject(new Error('No such chunk')))
      },
      '/training/templates/new/4',
    ],
    ['ignored by the browser', ({ router }) => vi.spyOn(router, 'go').mockReturnValue(), '/training/records'],
  ])('%s', async (_, spoil, path) => {
    const app = await openAt('/training')
    await walkTemplateWizard(app)
    spoil(app)
    vi.useFakeTimers()
    const finished = Promise.allSettled([app.go.finishWizard({ name: 'training-records' })])
    expect(isBypassedByPendingRouteReturn(app.router, '/elsewhere')).toBe(true)
    await vi.advanceTimersByTimeAsync(returnTimeLimitMs)
    await finished
    expect(app.route().path).toBe(path)
    expect(isBypassedByPendingRouteReturn(app.router, '/elsewhere')).toBe(false)
  })
})

test('a second push to the same place adds no entry, and going home supersedes a slow navigation', async () => {
  const { go, router, place } = await openAt('/training')
  await go.pushRouteToNewSession({ sessionDate: '2026-01-02', free: true, history: true, programId: '' })
  await go.pushRouteToNewSession({ history: true, free: true, sessionDate: '2026-01-02' })
  expect(place()).toBe('1 /training/day/new?free=1&sessionDate=2026-01-02')

  await router.replace('/training')
  const slow = go.pushRouteToTrainingRecords()
  await go.replaceRouteToTrainingHome()
  expect(isNavigationFailure(await slow)).toBe(true)
  expect(place()).toBe('1 /training')
})

test('a draft survives the steps of one creation, not a new beginning', async () => {
  const { go, route } = await openAt('/training/drill/new/2')
  const creation = useDrillCreationStore()
  creation.save({ name: 'Zercher squat' })
  await go.pushRouteToNewDrill(route(), { createGroupId: 4 })
  expect([route().params.step, creation.draft]).toEqual(['details', { name: 'Zercher squat' }])
  await go.replaceRouteToTrainingHome()
  await go.pushRouteToNewDrill(route())
  expect(creation.draft).toBeNull()
})

test.each([
  ['/training/all?month=2026-01', '0 /training/all?month=2026-01', 'gym'],
  ['/training/new?free=1#top', '2 /training/new?free=1&equipmentProfileId=gym#top', null],
  ['/training/stats', null, null],
])('a training location is handed back to %s', async (returnPath, landing, overlayLocation) => {
  const { go, place } = await openAt('/training')
  await go.pushRouteToTrainingEquipment({ returnPath })
  await go.pushRouteToTrainingEquipment({ profileId: 'gym' })
  const detailPlace = place()
  await go.replaceRouteToEquipmentReturn('gym')
  expect(place()).toBe(landing ?? detailPlace)
  expect(useSessionStartOverlayStore().equipmentProfileId).toBe(overlayLocation)
})

test('a wizard that waited for a new location goes on in its own entry, and takes the location once', async () => {
  const { go, route, place } = await openAt('/training')
  await go.pushRouteToProgramWizardStep(4, 'list')
  await go.pushRouteToTrainingEquipment({ createProfile: true, returnPath: route().fullPath })
  await go.replaceRouteToEquipmentReturn('gym')
  expect(place()).toBe('1 /training/program/new/4?origin=list&equipmentProfileId=gym')
  await go.consumeNewEquipmentProfile()
  await go.finishWizard({ name: 'training-home' })
  expect(place()).toBe('0 /training')
})

test('a page that is left by the back press that closes its dialog leaves no entry behind', async () => {
  const { go, router, route, place } = await openAt('/training')
  await go.pushRouteToProgramWizardStep(4, 'list')
  await go.pushRouteToTrainingEquipment({ createProfile: true, returnPath: route().fullPath })
  const { history } = router.options
  const step = (delta: number) => new Promise<void>((resolve) => [history.go(delta, false), setTimeout(resolve)])
  await step(-1)
  noteRefusedStepBack(
    router,
    step(0).then(() => step(1)),
  )
  await go.replaceRouteToEquipmentReturn()
  expect(place()).toBe('1 /training/program/new/4?origin=list')
})

test('the language and the entry intent are only rewritten where the address has them', async () => {
  const { go, setUp, route } = await openAt('/training?entry=login&lang=no#top')
  const visitor = setUp(usePublicNavigation)
  await visitor.replaceRouteLanguage('de')
  await visitor.consumeWelcomeEntryIntent(false)
  expect([route().fullPath, route().query]).toStrictEqual(['/training?lang=de#top', { lang: 'de' }])
  await visitor.consumeWelcomeEntryIntent(true)
  expect(route().fullPath).toBe('/training#top')
  await go.replaceRouteToPrimaryTab('stats')
  await visitor.replaceRouteLanguage('fi')
  expect(route().fullPath).toBe('/training/stats')
})

test('a pending selection shows at once, and only the latest one counts', async () => {
  const { go, setUp, route } = await openAt('/training')
  const { selected, navigate } = setUp(() => usePendingSelection<PrimaryTab>('start'))
  const openTab = (tab: PrimaryTab) => navigate(tab, () => go.replaceRouteToPrimaryTab(tab))
  const first = openTab('list')
  expect(selected.value).toBe('list')
  expect(await openTab('list')).toBe(false)
  const second = openTab('stats')
  expect([await first, await second, route().path]).toEqual([false, true, '/training/stats'])

  await expect(navigate('list', () => Promise.reject(new Error('No such chunk')))).rejects.toThrow()
  expect(selected.value).toBe('start')
})
