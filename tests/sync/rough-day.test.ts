import { expect, onTestFinished, test, vi } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { nextPaint } from '@/services/after-paint'
import { at } from '../backend/training.fixture'
import { newPhone, startGym, stopTimers, syncUntilSettled } from './device.fixture'
import { createRandomLifter, linesOf, seededChoices } from './rough-day.fixture'

const paths = [
  ...['/add_day', '/update_day', '/complete_day', '/reopen_day', '/delete_day', '/sync_client'],
  ...['/add_exercise', '/add_exercise', '/update_exercise', '/remove_exercise'],
  ...['/reorder_exercise_sets', '/change_exercise_drill'],
]
const faults = [503, 429, 426, 401, 'lost', 'lost'] as const

const seeds = [1, 2, 10, 52, 59, 81, 114, 202, 409]

test.each(seeds)(
  'through kills, refusals and lost answers the diary is what the lifter did (seed %i)',
  async (seed) => {
    vi.setSystemTime(at(1))
    onTestFinished(() => void vi.useRealTimers())
    const gym = await startGym()
    stopTimers()
    const choices = seededChoices(seed)
    const lifter = createRandomLifter(choices)
    const phone = newPhone()
    let app = await gym.openSynced(phone)
    await app.cache.saveTrainingCache()
    const story: string[] = []
    const check = (days: readonly TrainingDay[]) => expect(linesOf(days), story.join('; ')).toEqual(lifter.notebook())

    // A run starts saves that it doesn't wait for; they must not race the next step.
    const finishSaves = () => app.cache.saveTrainingCache()

    async function restart() {
      await app.kill()
      app = await gym.open(phone)
      return 'kill'
    }

    async function syncWithFaults() {
      const faulty = Array.from(
        { length: choices.below(6) },
        () => [choices.pick(paths) ?? '', choices.pick(faults)] as const,
      )
      for (const [path, fault] of faulty) {
        if (typeof fault === 'number') gym.backend.failNext(path, fault)
        else gym.backend.loseNextAnswer(path)
      }
      await app.cache.saveTrainingCache()
      const from = gym.backend.requestedPaths.length
      await app.sync()
      await finishSaves()
      gym.backend.clearFaults()
      // A 401 that no refresh mends ends the sign-in, and the lifter signs in again.
      if (!app.isAccountReady.value) await restart()
      const asked = gym.backend.requestedPaths.slice(from)
      return `sync(${faulty.filter(([path]) => asked.includes(path)).map((fault) => fault.join(' '))})`
    }

    async function interruptSync() {
      const path = choices.pick(paths) ?? ''
      await app.cache.saveTrainingCache()
      const answer = gym.backend.holdNextAnswer(path)
      const run = app.sync()
      const isHeld = await Promise.race([answer.arrived.then(() => true), run.then(() => false)])
      await finishSaves()
      const meanwhile = isHeld ? await (choices.below(2) ? lifter.act(app) : restart()) : ''
      answer.release()
      await run
      await finishSaves()
      gym.backend.clearFaults()
      return isHeld ? `${meanwhile} while ${path} is answered` : 'sync()'
    }

    const steps = [
      ...Array.from({ length: 12 }, () => () => lifter.act(app)),
      syncWithFaults,
      syncWithFaults,
      interruptSync,
      () => app.cache.saveTrainingCache().then(() => 'save'),
      restart,
    ]
    for (let count = 0; count < 40; count++) {
      story.push((await choices.pick(steps)?.()) ?? '')
      await nextPaint()
      check(app.log.days)
    }

    story.push('sync to the end')
    await syncUntilSettled(app)
    check(app.log.days)
    expect(app.countPendingEntries()).toBe(0)
    await app.kill()
    story.push('a new phone')
    check((await gym.openSynced()).log.days)
  },
)
