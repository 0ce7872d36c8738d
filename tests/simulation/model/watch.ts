import type { Root } from '../app/app-entry'
import type { Device } from '../world/device'
import { accountIds } from '../world/server'
import { requireNone, type World } from '../world/world'
import { accountOf, type Diary, diaryOnDevice, recordsOnDevice } from './diary'

/** What a device has saved it goes on showing, through kills and without a network, while its storage holds. */
export function requireOwnChangesShown(world: World, { name, disk }: Device, root: Root, shown: Diary): void {
  const log = root.replica.stores.trainingLog
  if (log.isReadingHistory || log.days.some((day) => !day.detailLoaded)) return
  const intactSinceMs = Math.max(disk.lastFailureMs, disk.lastClearedMs)
  requireNone(`${name} shows`, world.notebooks[accountOf(root)].objectionsOnDevice(shown, name, intactSinceMs))
}

/** Looks over the lifter's shoulder, after every task of the app, for anything of the other account. */
export function watchDevice(world: World, device: Device): void {
  let lastSeen: unknown[] = []
  let hasChangedHands = false

  device.watch = (app) => {
    const root = app.root()
    if (!root) return
    const accountId = accountOf(root)
    hasChangedHands ||= device.owner !== null && device.owner !== accountId
    device.owner = accountId
    if (root.replica.countPendingWrites() === 0) world.unsent.get(device)?.splice(0, Infinity)

    const seen = [accountId, ...Object.values(recordsOnDevice(root))]
    if (!hasChangedHands || seen.every((part, index) => part === lastSeen[index])) return
    lastSeen = seen
    const isForeign = (key: string) => accountIds.some((id) => id !== accountId && world.notebooks[id].owns(key))
    requireNone(`${device.name} shows ${accountId} another's`, [...diaryOnDevice(root).keys()].filter(isForeign))
  }
}
