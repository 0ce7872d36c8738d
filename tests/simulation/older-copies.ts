import type { Fault } from './faults'
import { accountOf, diaryOnDevice } from './model/diary'
import type { Entry } from './model/notebook'
import type { Device } from './world/device'
import { type AccountId, accountIds } from './world/server'

/** The app does so every half minute. */
const synchronisingMs = 40_000

/** Whether a device can give back a record such as "set s12". Of some workouts it may only have the summary yet. */
function holds({ browser, openApp, disk }: Device, accountId: AccountId, key: string): boolean {
  const root = openApp?.root()
  const isShown = !root || (accountOf(root) === accountId && diaryOnDevice(root).has(key))
  const recordId = key.replace(/^\w+ /, '')
  const isStored = () =>
    [...disk.records].some(([name, text]) => !name.startsWith('home-') && String(text).includes(recordId))
  return browser.owner === accountId && isShown && isStored()
}

/**
 * Whether a device has shown this value, and had the time to synchronise. A tab behind another may show what is gone from
 * the disk, and forgets it when the lifter comes to it.
 */
function shows(
  device: Device,
  accountId: AccountId,
  { key, value, deliveredAtMs = Infinity }: Entry,
  nowMs: number,
): boolean {
  const root = device.openApp?.root()
  const isInFront = device.tabs[0] === device
  if (!root || !isInFront || accountOf(root) !== accountId || nowMs < deliveredAtMs + synchronisingMs) return false
  return diaryOnDevice(root).get(key) === value
}

const copyServerData: Fault = ({ server, tell }) => {
  tell('the data of the server are copied')
  server.copyData()
}

const setServerBack: Fault = ({ clock, server, tell, notebooks, devices }) => {
  const copiedAtMs = server.setBack()
  if (copiedAtMs === null) return
  tell('the server is set back to the copy of its data')
  const namesOf = (fits: (device: Device) => boolean) => devices.filter(fits).map(({ name }) => name)
  for (const id of accountIds) {
    notebooks[id].loseSince(
      copiedAtMs,
      (key) => namesOf((device) => holds(device, id, key)),
      (entry) => namesOf((device) => shows(device, id, entry, clock.now())),
    )
  }
}

export const olderCopies = { copyServerData, setServerBack }
