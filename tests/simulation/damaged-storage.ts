import { pickUp } from './deeds/using-the-app'
import type { Fault } from './faults'
import type { Entry } from './model/notebook'
import type { Device } from './world/device'
import type { World } from './world/world'

/** Once the app has been open for so long, a new set lies in the queue and in the diary. Either outlives the other. */
const storingMs = 5000

const accountRecord = /^(training|renamed|owner)/
const setOrDayQueue = /^training-pending-(exercise|day)/

/** Only a queue holds what else is unsent. */
function forgetUnsent({ unsent, notebooks }: World, device: Device): void {
  const isNewSet = ({ key, value }: Entry) =>
    key.startsWith('set ') &&
    value !== undefined &&
    Object.values(notebooks).some(({ entriesOf }) => entriesOf(key).length === 1)
  for (const entry of device.tabs.flatMap((tab) => unsent.get(tab) ?? [])) {
    if (!isNewSet(entry)) entry.isSure = false
  }
}

/** One record, mostly a queue, can't be read any more. */
const damageRecord: Fault = async (world, device, dice) => {
  await pickUp(world, device)
  const { disk, openApp } = device
  await world.clock.pass(storingMs)
  if (!openApp || device.openApp !== openApp) return
  device.kill()
  const names = [...disk.records.keys()].filter((name) => accountRecord.test(name) && disk.records.get(name) !== '[]')
  const queues = names.filter((name) => setOrDayQueue.test(name))
  const name = dice.pick(dice.chance(0.6) && queues.length > 0 ? queues : names)
  if (!name) return
  world.tell(`${device.name}: the record ${name} is damaged`)
  disk.records.set(name, '[{')
  disk.lastClearedMs = world.clock.now()
  forgetUnsent(world, device)
}

const loseLocalStorage: Fault = async ({ tell }, device) => {
  device.kill()
  tell(`${device.name}: local storage is lost`)
  device.disk.localStorage.lose()
}

export const damagedStorage = { damageRecord, loseLocalStorage }
