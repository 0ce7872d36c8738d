import { parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { Root } from '../app/app-entry'
import { pickUp } from '../deeds/using-the-app'
import { forgetWhatIsDeleted } from '../older-copies'
import type { Device } from '../world/device'
import { type AccountId, accountIds } from '../world/server'
import { requireNone, Violation, type World } from '../world/world'
import { accountOf, type Diary, diaryOnDevice, diaryOnServer } from './diary'
import { objectionsOnServer } from './objections'

const journalKeyPrefix = 'training-pending-'
const accountEntryKeyPrefix = 'tovrik-account-entry-verified-v1:'

/** Longer than the longest delay of a request, and than the app's longest wait between two tries. */
const calmMs = 65_000

/** An app that has died soon after a sign-in may hold that lifter's changes, though it never came to show them. */
function ownerOf({ disk, browser }: Device): AccountId | null {
  const mark = parseJsonOrNull(String(disk.records.get('owner-mark')))
  return accountIds.find((id) => id === recordOrEmpty(mark).uid) ?? browser.owner
}

function endFaults(device: Device): void {
  device.network.trouble.untilMs = 0
  device.disk.trouble.untilMs = 0
  if (device.disk.isHanging) device.kill()
  if (device.run) device.run.fuse = Infinity
  device.browser.lifter = ownerOf(device) ?? device.browser.lifter
  device.setOnline(true)
}

async function requireOpen(world: World, device: Device): Promise<Root> {
  const root = await pickUp(world, device)
  if (!root) throw new Violation(`${device.name} doesn't open`)
  return root
}

function storedQueues({ disk }: Device): string[] {
  return [...disk.records]
    .filter(([key, text]) => key.startsWith(journalKeyPrefix) && text !== '[]')
    .map(([key, text]) => `${key} ${String(text).slice(0, 600)}`)
}

/** A workout may time out at any moment, also while its life is judged. Its closing then takes a moment to be sent. */
const isTimingOut = ({ replica }: Root) =>
  replica.stores.trainingLog.pendingDayMutations.some(
    (mutation) => mutation.kind === 'completeDay' && mutation.payload.reason === 'inactive_timeout',
  )

async function unsentOn(world: World, device: Device): Promise<string[]> {
  const { replica } = await requireOpen(world, device)
  const inMemory = replica.countPendingEntries() > 0 ? [JSON.stringify(replica.pendingCounts.value)] : []
  return [...inMemory, ...storedQueues(device)]
}

function differences(onDevice: Diary, onServer: Diary): string[] {
  return [...new Set([...onServer.keys(), ...onDevice.keys()])]
    .filter((key) => onDevice.get(key) !== onServer.get(key))
    .map((key) => `${key} is ${onDevice.get(key) ?? 'gone'} here and ${onServer.get(key) ?? 'gone'} there`)
}

/** The lifter comes back to each app now and then, and does nothing: the app must catch up by itself. */
async function letSettle(world: World, devices: readonly Device[]): Promise<void> {
  for (let quietRounds = 0, round = 0; quietRounds < 2 && round < 8; round++) {
    for (const device of devices) {
      device.setVisible(false)
      await pickUp(world, device)
    }
    const isQuiet = devices.every((device) => device.openApp?.root()?.replica.countPendingEntries() === 0)
    quietRounds = isQuiet ? quietRounds + 1 : 0
    await world.clock.pass(calmMs)
  }
}

function requireAgreement(world: World, context: string, root: Root): void {
  requireNone(context, differences(diaryOnDevice(root), diaryOnServer(world.server, accountOf(root))))
}

/** With the faults gone, everything that was shown as saved must be on the server, and on every device. */
export async function judgeLife(world: World, devices: readonly Device[]): Promise<void> {
  world.tell('the faults end')
  world.server.comeBack()
  for (const device of devices) endFaults(device)
  await letSettle(world, devices)

  for (const device of devices) {
    if (isTimingOut(await requireOpen(world, device))) await world.clock.pass(calmMs)
    requireNone(`${device.name} still has queued`, await unsentOn(world, device))
  }
  forgetWhatIsDeleted(world, devices)
  for (const id of accountIds) {
    requireNone('On the server', objectionsOnServer(world.notebooks[id], diaryOnServer(world.server, id)))
  }
  for (const device of devices) {
    requireAgreement(world, `${device.name} differs from the server`, await requireOpen(world, device))
  }
  for (const device of devices) {
    device.kill()
    device.restoreSignIn()
    // A sign-in that a full storage could not note lasts for one visit, and takes the network to repeat.
    device.setOnline(!device.disk.localStorage.values.has(accountEntryKeyPrefix + device.browser.owner))
    await requireOpen(world, device)
    await world.clock.pass(5000)
    // Offline, nobody tells a fast clock that a workout has not timed out yet.
    if (device.browser.clockAheadMs > 0) continue
    const root = await requireOpen(world, device)
    const onDevice = diaryOnDevice(root)
    const onServer = diaryOnServer(world.server, accountOf(root))
    // Nor does the server hear of one that times out just now, and puts what is still planned aside.
    for (const [key, value] of onDevice) {
      if (value !== 'timed out' || onServer.get(key) !== 'open') continue
      const plan = key.replace('state of', 'planned in')
      onServer.set(key, value).set(plan, onDevice.get(plan) ?? '')
    }
    requireNone(`${device.name}, restarted offline, differs`, differences(onDevice, onServer))
  }
}
