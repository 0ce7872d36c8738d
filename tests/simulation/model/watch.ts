import type { Root } from '../app/app-entry'
import { forgetNoteOfCleared, owesWorkouts } from '../older-copies'
import type { Device } from '../world/device'
import type { Disk } from '../world/disk'
import { accountIds } from '../world/server'
import { requireNone, Violation, type World } from '../world/world'
import { accountOf, type Diary, diaryOnDevice, recordsOnDevice } from './diary'
import type { Entry } from './notebook'
import { objectionsOnDevice } from './objections'
import { isEditOverRival } from './rival-edits'

/** What a device has saved it goes on showing, through kills and without a network, while its storage holds. */
export function requireOwnChangesShown(world: World, device: Device, root: Root, shown: Diary): void {
  const { name, disk, browser } = device
  const log = root.replica.stores.trainingLog
  if (log.days.some((day) => !day.detailLoaded)) return
  const intactSinceMs = Math.max(disk.lastFailureMs, disk.lastClearedMs)
  const notebook = world.notebooks[accountOf(root)]
  // A save of the diary under way may store what the queue could not. After a crash that shows until the next synchronisation.
  const isRefusedButStored = (key: string) =>
    notebook.refused.some(
      (entry) =>
        entry.key === key && entry.value === shown.get(key) && entry.device === name && entry.run !== device.run,
    )
  // All tabs show what one has yet to send.
  const isExcused = (key: string) =>
    isRefusedButStored(key) || device.tabs.some((tab) => isEditOverRival(notebook, key, shown.get(key), tab.name))
  const objections = objectionsOnDevice(notebook, shown, name, intactSinceMs, browser.clockAheadMs, isExcused)
  requireNone(`${name} shows`, objections)

  // What outlives the app was on the disk, though the app died before it could say so. But a workout that
  // was cleared away as empty is gone in any case: that doesn't tell whether its deletion was stored.
  for (const entry of world.unsent.get(device) ?? []) {
    const hasOutlivedApp = entry.run !== device.run && entry.atMs > intactSinceMs && !entry.restates
    const isShown = notebook.owns(entry.key) && shown.get(entry.key) === entry.value
    const isClearedAway = notebook.clearedDayIds.has(entry.key.replace('day ', ''))
    if (hasOutlivedApp && isShown && !isClearedAway) entry.isSure = !entry.isPossibleOnly
  }
}

const boundDays = ({ records }: Disk) =>
  [...records].flatMap(([key, text]) => (key.startsWith('training-days:') ? [text] : [])).join()

/** A day, or a change of it, has come from the server and is only in memory so far. */
function isAheadOfDisk({ disk }: Device, root: Root): boolean {
  return root.replica.stores.trainingLog.days.some(({ dayId, revision }) => {
    const stored = String(disk.records.get(`training-day:${dayId}`) ?? boundDays(disk))
    return revision > 0 && !stored.includes(`"revision":${revision}`)
  })
}

/**
 * While the storage is full, a tab can't take over the diary. So it may go on showing a workout that another tab has since
 * cleared away as empty. With a set logged there, that starts again as a free workout: its plan is gone.
 */
function excusePlanClearedUnheard({ notebooks }: World, { disk }: Device, root: Root, entries: readonly Entry[]): void {
  if (root.replica.cache.keeper.isKeeper()) return
  const isStored = (dayId: string) =>
    disk.records.has(`training-day:${dayId}`) || boundDays(disk).includes(`"${dayId}"`)
  const cleared = [...notebooks[accountOf(root)].clearedDayIds].filter((dayId) => !isStored(dayId))
  for (const entry of entries) {
    if (cleared.some((dayId) => entry.key === `kind of ${dayId}`)) entry.isPossibleOnly = true
  }
}

/** Changes that build on what the disk lacks. A tab that has not kept the diary ever since starts anew from the disk. */
const aheadOfDisk = new WeakMap<Root, { entry: Entry; keepsDiary: () => boolean }[]>()

/**
 * What a synchronisation brings is shown first and stored afterwards. Killed in between, the app keeps a change that
 * builds on it in the queue, but can't show it until the server has sent the rest again. The same goes for a tab that takes
 * over the diary: another's, or its own if the storage was full when it started.
 */
export function followChanges(world: World, device: Device, root: Root, entries: readonly Entry[]): void {
  const isMadeBehind = !root.replica.cache.keeper.isKeeper()
  for (const entry of entries) {
    entry.run = device.run
    entry.isMadeBehind = isMadeBehind
    entry.mayGoBack = owesWorkouts(world, device)
  }
  excusePlanClearedUnheard(world, device, root, entries)
  world.unsent.set(device, [...(world.unsent.get(device) ?? []), ...entries])
  if (!isAheadOfDisk(device, root)) return
  for (const entry of entries) entry.mayHide = true
  const { keeper } = root.replica.cache
  const keepsDiary = keeper.isKeeper() ? keeper.captureTurn() : () => false
  aheadOfDisk.set(root, [...(aheadOfDisk.get(root) ?? []), ...entries.map((entry) => ({ entry, keepsDiary }))])
}

function watchDisk(device: Device, root: Root): void {
  const changes = aheadOfDisk.get(root)
  if (!changes || isAheadOfDisk(device, root)) return
  for (const { entry, keepsDiary } of changes) if (keepsDiary()) entry.mayHide = false
  aheadOfDisk.delete(root)
}

/**
 * A tab has taken a workout for empty, and cleared it away, while another tab's first set of it waits to be sent. It starts
 * again for that set, as a free workout: its plan went with it.
 */
function excuseLostPlan({ unsent }: World, device: Device, clearedDayId: string): void {
  for (const [{ browser }, entries] of unsent) {
    if (browser !== device.browser) continue
    for (const entry of entries) if (entry.key === `kind of ${clearedDayId}`) entry.isSure = false
  }
}

function watchQueues(world: World, device: Device, root: Root): void {
  const { clock, unsent, notebooks } = world
  const { replica } = root
  const entries = unsent.get(device) ?? []
  // Clearing an emptied workout away replaces its unsent note and the like. Another device's set may yet revive it.
  for (const mutation of replica.stores.trainingLog.pendingDayMutations) {
    if (mutation.kind !== 'delete') continue
    const { dayId, onlyIfEmpty } = mutation
    for (const entry of entries) if (entry.mayVanish && entry.key.endsWith(dayId)) entry.isSure = false
    if (!onlyIfEmpty) continue
    notebooks[accountOf(root)].clearedDayIds.add(dayId)
    forgetNoteOfCleared(world, device, root, dayId)
    excuseLostPlan(world, device, dayId)
  }
  if (entries.length === 0 || replica.countPendingWrites() > 0) return
  // A queue is empty before that is stored. When it can't be, an unsent set whose deletion did it is back, and after a kill an
  // answered setting goes again.
  const stored = (queue: string) => String(device.disk.records.get(`training-pending-${queue}-mutations`))
  if (stored('exercise').includes('"state":"pending"') || stored('settings').includes('"clientMutationId"')) return
  for (const entry of entries) if (entry.isSure) entry.deliveredAtMs = clock.now()
  unsent.set(
    device,
    entries.filter((entry) => !entry.isSure),
  )
}

/** Looks over the lifter's shoulder after every task of the app: at its queues, and for the other account's data. */
export function watchDevice(world: World, device: Device): void {
  let lastSeen: unknown[] = []
  let hasChangedHands = false

  device.watch = (app) => {
    const root = app.root()
    if (!root) return
    const accountId = accountOf(root)
    if (device.browser.isSignedOut) throw new Violation(`${device.name} shows ${accountId}'s diary after the sign-out`)
    hasChangedHands ||= device.browser.owner !== null && device.browser.owner !== accountId
    device.browser.owner = accountId
    watchQueues(world, device, root)
    watchDisk(device, root)

    const seen = [accountId, ...Object.values(recordsOnDevice(root))]
    if (!hasChangedHands || seen.every((part, index) => part === lastSeen[index])) return
    lastSeen = seen
    const isForeign = (key: string) => accountIds.some((id) => id !== accountId && world.notebooks[id].owns(key))
    requireNone(`${device.name} shows ${accountId} another's`, [...diaryOnDevice(root).keys()].filter(isForeign))
  }
}
