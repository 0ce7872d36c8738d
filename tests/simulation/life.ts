import type { StartApp } from './app/app-bundle'
import { recordEarlierWorkouts } from './deeds/earlier-workouts'
import { doDeed } from './deeds/using-the-app'
import { createDice } from './dice'
import { deeds, faults, type LifePlan, type Step } from './life-plan'
import { judgeLife } from './model/verdict'
import { watchDevice } from './model/watch'
import type { Device } from './world/device'
import { createWorld, type Trace, Violation, type World } from './world/world'

export interface Outcome {
  /** What went wrong; null when every promise held. */
  failure: string | null
  story: string[]
  /** Fewer than planned when one of them failed. */
  stepsTaken: number
}

const longestRestMs = 600_000

const isDeed = (kind: string): kind is keyof typeof deeds => kind in deeds

async function takeStep(world: World, devices: readonly Device[], step: Step): Promise<void> {
  const { kind, pauseMs } = step
  const device = devices[step.device]
  if (!device) throw new Error(`There is no device ${step.device}`)
  const dice = createDice(step.seed)
  device.browser.dice = createDice(dice.seed())
  if (isDeed(kind)) await doDeed(world, device, deeds[kind], dice, step.serial)
  else await faults[kind](world, device, dice)
  const isNight = pauseMs > longestRestMs
  if (isNight) for (const each of devices) each.setVisible(false)
  await world.clock.pass(pauseMs)
}

function describe(error: unknown): string {
  return error instanceof Violation ? error.message : `An error: ${error instanceof Error ? error.stack : error}`
}

/** Lives the plan in a world of its own. The same plan always has the same outcome, to the millisecond. */
export async function live(startApp: StartApp, plan: LifePlan, trace?: Trace): Promise<Outcome> {
  const world = createWorld(startApp, trace)
  if (plan.hasEarlierWorkouts) recordEarlierWorkouts(world, 'ada')
  const phone = world.addDevice('phone', 'ada')
  const devices = [phone, world.addDevice('tablet', 'ada'), world.addDevice('spare', 'bo')]
  devices.length = plan.deviceCount
  if (plan.hasSecondTab) devices.splice(1, 1, world.addTab('second tab', phone))
  for (const [index, device] of devices.entries()) {
    if (device !== phone && device.browser === phone.browser) world.tell(`${device.name}: it is one of the phone's`)
    else device.browser.clockAheadMs = plan.clocksAheadMs[index] ?? 0
    const { clockAheadMs } = device.browser
    if (clockAheadMs) world.tell(`${device.name}: its clock is ${clockAheadMs / 3_600_000} h ahead`)
    watchDevice(world, device)
  }

  const errors: unknown[] = []
  const keep = (error: unknown) => void errors.push(error)
  process.on('unhandledRejection', keep)
  let stepsTaken = 0
  try {
    for (const step of plan.steps) {
      stepsTaken++
      await takeStep(world, devices, step)
    }
    await judgeLife(world, devices)
  } catch (error) {
    keep(error)
  }
  process.off('unhandledRejection', keep)
  world.server.stop()
  return { failure: errors.length > 0 ? describe(errors[0]) : null, story: world.story, stepsTaken }
}
