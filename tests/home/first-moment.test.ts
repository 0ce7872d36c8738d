import { expect, onTestFinished, test, vi } from 'vitest'
import { type Component, createApp } from 'vue'
import SessionList from '@/home/log/session-list.vue'
import SessionStart from '@/home/screen/session-start.vue'
import { whenIdle } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import { reducedMotionQuery } from '@/ui/appearance/reduced-motion'
import { dayPayload, setPayload } from '../backend/training.fixture'
import { newPhone, pickUp, startGym, syncUntilSettled } from '../sync/device.fixture'
import { mountRootHalfway, until } from '../sync/root.fixture'

const hourMs = 3_600_000
const dayMs = 24 * hourMs

function workoutAt(number: number, startMs: number, setCount: number) {
  const at = (minute: number) => new Date(startMs + minute * 60_000).toISOString()
  return {
    day: dayPayload(number, { date: at(0).slice(0, 10), registeredAt: at(0) }),
    sets: Array.from({ length: setCount }, (_, index) =>
      setPayload(number, index + 1, { registeredAt: at(3 * index + 3) }),
    ),
  }
}

/**
 * A phone with sixteen workouts from over two months ago, of which six began the program that still runs, twelve of the
 * last weeks, and one of today that the backend has yet to hear of. Its two sets are enough by the lifter's habit alone.
 */
async function closeLongDiary() {
  const gym = await startGym()
  const lifter = gym.backend.createAccount()
  const nowMs = Date.now()
  gym.backend.setNow(nowMs - 70 * dayMs)
  await gym.backend.send('POST', '/seed_history', lifter.credential, { size: 'month' })
  for (let number = 1; number <= 12; number++) {
    const startMs = nowMs - (13 - number) * dayMs
    gym.backend.setNow(startMs + hourMs)
    const { day, sets } = workoutAt(number, startMs, 3)
    await ApiClient.addDay(lifter.credential, day)
    for (const set of sets) await ApiClient.addExercise(lifter.credential, set)
    await gym.backend.send('POST', '/complete_day', lifter.credential, { dayId: day.dayId })
  }
  gym.backend.setNow(nowMs)

  const phone = newPhone()
  const app = await gym.open(phone, lifter)
  await syncUntilSettled(app)
  gym.setOnline(false)
  const { day, sets } = workoutAt(13, nowMs - hourMs, 2)
  app.log.queuePendingDayCreate(day)
  for (const set of sets) await app.log.addExercise(set)
  await app.log.apiCompleteDay({ dayId: day.dayId })
  await idle()
  await app.cache.saveTrainingCache()
  await app.kill()
  pickUp(phone)
  gym.backend.signIn(lifter)
}

const idle = () => new Promise<void>(whenIdle)

/** What a screen says in words, numbers, lengths and colours. */
function figuresOf(screen: Element): string[] {
  return [...screen.querySelectorAll('*')].flatMap((element) => {
    const texts = [...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE)
    const parts = [
      ...texts.map(({ textContent }) => textContent?.trim()),
      ...['aria-label', 'aria-valuenow', 'style', 'fill'].map((name) => element.getAttribute(name)),
    ]
    return parts.some(Boolean) ? parts.filter(Boolean).join(' | ') : []
  })
}

/** The figures that do not follow in `later`, in this order. What has come since may stand between them. */
function listMissing(figures: readonly string[], later: readonly string[]): string[] {
  let next = 0
  return figures.filter((figure) => {
    const position = later.indexOf(figure, next)
    if (position >= 0) next = position + 1
    return position < 0
  })
}

test('right after a start, home and the log show no figure that is another once the whole diary is read', async () => {
  // Else the figures would still be counting up.
  const matchMedia = (query: string) => Object.assign(new EventTarget(), { matches: query === reducedMotionQuery })
  vi.stubGlobal('matchMedia', matchMedia)
  await closeLongDiary()
  const { root, readOn } = await mountRootHalfway()
  const [home, log] = [SessionStart, SessionList].map((screen: Component) => {
    const element = document.createElement('main')
    const app = createApp(screen)
      .use(root.router)
      .provide(trainingShellKey, root.shell as TrainingShellContext)
    app.mount(element)
    onTestFinished(() => app.unmount())
    return element
  })
  if (!home || !log) throw new Error('A screen was not drawn')
  await until(() => home.textContent).toContain('Total volume')
  const atFirst = [home, log].map(figuresOf)
  expect(atFirst[0]).toContain('6 completed, 26 left | 6')

  readOn()
  await root.started()
  await idle()
  expect(root.log.allDays).toHaveLength(29)
  const later = [home, log].map(figuresOf)
  expect(atFirst.map((figures, screen) => listMissing(figures, later[screen] ?? []))).toEqual([[], []])
})
