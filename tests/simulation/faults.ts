import { pickUp, signOut } from './deeds/using-the-app'
import type { Dice } from './dice'
import type { Device } from './world/device'
import { hangingSteps } from './world/disk'
import { networkFaults } from './world/network'
import { strangers } from './world/strangers'
import { timeZones } from './world/time-zone'
import { longestLateMs } from './world/web-storage'
import type { World } from './world/world'

export type Fault = (world: World, device: Device, dice: Dice) => void | Promise<void>

const secondsOf = (durationMs: number) => `${Math.round(durationMs / 1000)} s`

export const goOffline: Fault = ({ tell }, device) => {
  if (device.network.isOnline) tell(`${device.name} goes offline`)
  device.setOnline(false)
}

export const goOnline: Fault = ({ tell }, device) => {
  if (!device.network.isOnline) tell(`${device.name} comes online`)
  device.setOnline(true)
}

export const troubleNetwork: Fault = ({ clock, tell }, device, dice) => {
  const durationMs = dice.between(3000, 200_000)
  const kindShare = dice.chance(0.5) ? 0.25 : 1
  const faults = networkFaults.filter((fault) => dice.chance(typeof fault === 'number' ? kindShare / 2 : kindShare * 2))
  const percent = dice.between(10, 70)
  device.network.trouble = { untilMs: clock.now() + durationMs, share: percent / 100, faults }
  tell(`${device.name}: for ${secondsOf(durationMs)}, ${percent}% of requests meet: ${faults.join(', ')}`)
}

export const troubleStorage: Fault = ({ clock, tell }, device, dice) => {
  const durationMs = dice.between(500, 40_000)
  const isFull = dice.chance(0.5)
  const percent = isFull && dice.chance(0.5) ? 100 : dice.between(5, 50)
  device.disk.trouble = { untilMs: clock.now() + durationMs, share: percent / 100, isFull }
  tell(`${device.name}: for ${secondsOf(durationMs)}, ${percent}% of ${isFull ? 'writes' : 'reads and writes'} fail`)
}

/** It lasts until the lifter has had enough and starts the app again, or for a while. */
export const hangStorage: Fault = ({ clock, tell }, device, dice) => {
  if (device.disk.isHanging) return
  const step = dice.pick(hangingSteps) ?? 'open'
  const durationMs = dice.chance(0.7) ? Infinity : dice.between(500, 60_000)
  device.disk.hang = { untilMs: clock.now() + durationMs, step }
  tell(
    `${device.name}: ${durationMs < Infinity ? `for ${secondsOf(durationMs)}, ` : ''}the storage never ends a ${step}`,
  )
}

const latenessMs = (dice: Dice) => (dice.chance(0.7) ? dice.between(5000, longestLateMs) : 0)

export const killApp: Fault = ({ tell }, device, dice) => {
  const lateMs = latenessMs(dice)
  if (device.run) tell(`${device.name}: the app is killed, with local storage ${secondsOf(lateMs)} behind`)
  device.kill(lateMs)
}

/** The browser and its other tabs live on. */
export const closeTab: Fault = ({ tell }, device) => {
  if (device.run) tell(`${device.name}: its tab is closed`)
  device.close()
}

export const travel: Fault = ({ tell }, { name, browser }, dice) => {
  browser.timeZone = dice.pick(timeZones) ?? browser.timeZone
  tell(`${name} is in the zone ${browser.timeZone}`)
}

/** Reaches every wait of a deed, a synchronisation or a start. */
export const killAppSoon: Fault = ({ tell }, device, dice) => {
  const run = device.run ?? device.start()
  run.fuse = dice.between(1, dice.chance(0.4) ? 20 : 300)
  tell(`${device.name}: the app will be killed after ${run.fuse} more tasks`)
}

export const putAway: Fault = ({ tell }, device) => {
  tell(`${device.name} is put away`)
  device.setVisible(false)
}

export const restartServer: Fault = ({ server, tell }, _, dice) => {
  const downMs = dice.between(0, 20_000)
  tell(`the server restarts, which takes ${secondsOf(downMs)}`)
  server.restart(downMs)
}

/** Every device is to drop what it has cached, and keep what it has yet to send. */
export const askForNewCaches: Fault = ({ server, tell }) => {
  tell('the server asks for new caches')
  server.askForNewCaches()
}

/** Nothing is lost by it: what the app sends meanwhile never reaches the server. */
export const meetStranger: Fault = ({ clock, server, tell }, _, dice) => {
  const durationMs = dice.between(1000, dice.chance(0.3) ? 2_000_000 : 60_000)
  const [name, answer] = dice.pick(Object.entries(strangers)) ?? []
  if (!answer) return
  tell(`for ${secondsOf(durationMs)}, ${name} answers at the server's address`)
  server.giveWay(answer, clock.now() + durationMs)
}

function passToEither({ tell }: World, device: Device, dice: Dice): void {
  device.browser.lifter = dice.chance(0.7) ? 'ada' : 'bo'
  tell(`${device.name}: the next to sign in is ${device.browser.lifter}`)
}

export const signOutAndIn: Fault = async (world, device, dice) => {
  await signOut(world, device, dice.chance(0.3))
  passToEither(world, device, dice)
  if (dice.chance(0.5)) await pickUp(world, device)
}

/** The app is left signed out with its data, unsent changes included, and perhaps in other hands. */
export const loseSignIn: Fault = (world, device, dice) => {
  world.tell(`${device.name}: the sign-in is lost`)
  device.loseSignIn()
  if (dice.chance(0.5)) device.kill(latenessMs(dice))
  else device.network.trouble = { untilMs: world.clock.now() + 10_000, share: 1, faults: [401] }
  passToEither(world, device, dice)
}
