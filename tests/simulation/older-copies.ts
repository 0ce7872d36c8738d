import type { Fault } from './faults'
import { accountOf, diaryOnDevice } from './model/diary'
import type { Device } from './world/device'
import { type AccountId, accountIds } from './world/server'

/** Whether a device can give back a record such as "set s12". Of some workouts it may only have the summary yet. */
function holds({ browser, openApp, disk }: Device, accountId: AccountId, key: string): boolean {
  const root = openApp?.root()
  const isShown = !root || (accountOf(root) === accountId && diaryOnDevice(root).has(key))
  const recordId = key.replace(/^\w+ /, '')
  const isStored = () =>
    [...disk.records].some(([name, text]) => !name.startsWith('home-') && String(text).includes(recordId))
  return browser.owner === accountId && isShown && isStored()
}

const copyServerData: Fault = ({ server, tell }) => {
  tell('the data of the server are copied')
  server.copyData()
}

const setServerBack: Fault = ({ server, tell, notebooks, devices }) => {
  const copiedAtMs = server.setBack()
  if (copiedAtMs === null) return
  tell('the server is set back to the copy of its data')
  for (const id of accountIds) {
    notebooks[id].loseSince(copiedAtMs, (key) => devices.some((device) => holds(device, id, key)))
  }
}

export const olderCopies = { copyServerData, setServerBack }
