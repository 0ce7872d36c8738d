import type { PendingExerciseMutation } from '@/training-log/queues/queue-entries'
import type { Root } from './app/app-entry'
import type { Fault } from './faults'
import { accountOf, diaryOnDevice } from './model/diary'
import { type Entry, madeByDeeds } from './model/notebook'
import type { Device } from './world/device'
import { type AccountId, accountIds } from './world/server'
import type { World } from './world/world'

/** The app does so every half minute. */
const synchronisingMs = 40_000
/** An answer from before a loss may be on its way for so long. */
const answeringMs = 3000

/** Of these facts, devices give back the later edit to a server that was set back. */
const keptByEdit = /^(set|exercise|measurement|program|template|setting|note of) /

/** Of a record such as "set s12". */
const idOf = (key: string) => key.replace(/^\w+ /, '')

/**
 * Whether a record could be given back from what is stored under this name. Workouts and settings name an exercise by its
 * id, and may be there before the catalogue, which alone knows what it is called.
 */
function mayStore(name: string, key: string): boolean {
  if (key.startsWith('exercise ')) return /^(catalog$|training-pending-drill-mutations)/.test(name)
  return !/^(home-|deleted-records$)/.test(name)
}

/** Answers bring a workout's muscle scores, which name each set, before the device has heard of another's sets. */
const scoredSetIds = /"sourceExerciseId"(:"[^"]*"|,\[[^\]]*\])/g

/** Whether a device can give back a record. Of some workouts it may only have the summary yet. */
function holds({ browser, openApp, disk }: Device, accountId: AccountId, key: string): boolean {
  const root = openApp?.root()
  const isShown = !root || (accountOf(root) === accountId && diaryOnDevice(root).has(key))
  // Another record's random id may hold "s21" too.
  const whole = new RegExp(`\\b${idOf(key)}\\b`)
  const isStored = () =>
    [...disk.records].some(([name, text]) => mayStore(name, key) && whole.test(String(text).replace(scoredSetIds, '')))
  return browser.owner === accountId && isShown && isStored()
}

function remembersDeletion({ browser, disk }: Device, accountId: AccountId, key: string): boolean {
  return browser.owner === accountId && String(disk.records.get('deleted-records')).includes(`"${idOf(key)}"`)
}

/** An answered move stays queued until a synchronisation has brought it back. After a loss it is sent anew. */
function isMoveQueuedOn({ name, disk }: Device, { device, key }: Entry): boolean {
  if (name !== device || !key.startsWith('drill of ')) return false
  const queue: PendingExerciseMutation[] = JSON.parse(
    String(disk.records.get('training-pending-exercise-mutations') ?? '[]'),
  )
  return queue.some(
    (queued) => queued.kind === 'changeDrill' && queued.payload.exerciseIds.includes(key.replace('drill of ', '')),
  )
}

/**
 * While its storage fails, a device may show what the server has sent and forget it in a kill. What was changed on the
 * device itself lies in its queue until it is stored.
 */
function mayOnlyShow({ disk, tabs }: Device, { device, atMs }: Entry, nowMs: number): boolean {
  const isChangedHere = tabs.some(({ name }) => name === device) && atMs > disk.lastClearedMs
  return !isChangedHere && nowMs < disk.lastFailureMs + synchronisingMs
}

/**
 * Whether a device has shown this value, and had the time to synchronise. One that hasn't heard of the change may show the
 * same from before. A tab behind another may show what is gone from the disk, and forgets it when the lifter comes to it.
 */
function shows(device: Device, accountId: AccountId, entry: Entry, nowMs: number): boolean {
  const { key, value, deliveredAtMs = Infinity } = entry
  const root = device.openApp?.root()
  const isInFront = device.tabs[0] === device
  if (!root || !isInFront || accountOf(root) !== accountId || nowMs < deliveredAtMs + synchronisingMs) return false
  const isChangedHere = device.tabs.some(({ name }) => name === entry.device)
  const knowsChange = isChangedHere || device.network.synchronisedMs > deliveredAtMs
  return knowsChange && diaryOnDevice(root).get(key) === value && !mayOnlyShow(device, entry, nowMs)
}

/**
 * The devices that can give a lost change back. A record comes back from one that holds it, and in its last state if one
 * shows that. It is deleted anew by one that remembers its deletion.
 */
function holdersOf({ clock, devices, notebooks }: World, accountId: AccountId, entry: Entry): string[] {
  const { key, value } = entry
  const entries = notebooks[accountId].entriesOf(key)
  const makesRecord = entry === entries[0] && madeByDeeds.test(key)
  const isLastState = entry === entries.at(-1) && keptByEdit.test(key) && value !== undefined
  const canGiveBack = (device: Device) =>
    (makesRecord && holds(device, accountId, key)) ||
    (isLastState && shows(device, accountId, entry, clock.now())) ||
    (value === undefined && remembersDeletion(device, accountId, key))
  return devices.filter(canGiveBack).map(({ name }) => name)
}

/** What the copy lacks comes back from the devices, if at all. */
function noteLoss(world: World, accountId: AccountId, copiedAtMs: number): void {
  for (const entry of world.notebooks[accountId].allEntries()) {
    const { deliveredAtMs = Infinity } = entry
    entry.arrivesAnew ||= deliveredAtMs === Infinity || world.devices.some((device) => isMoveQueuedOn(device, entry))
    if (deliveredAtMs <= copiedAtMs && !entry.wasMissing) continue
    entry.onlyHeldBy = holdersOf(world, accountId, entry)
    entry.isLost ||= entry.onlyHeldBy.length === 0
    entry.wasMissing ||= deliveredAtMs < Infinity
  }
}

function loseHolder(entry: Entry, name: string): void {
  if (!entry.onlyHeldBy?.includes(name)) return
  entry.onlyHeldBy = entry.onlyHeldBy.filter((holder) => holder !== name)
  entry.isLost ||= entry.onlyHeldBy.length === 0
}

/** Whether the device has yet to give its workouts back, with the edits that are unsent by then. */
export function owesWorkouts({ server }: World, { network }: Device): boolean {
  const setBackAtMs = server.setBackAtMs()
  return setBackAtMs < Infinity && (network.heardOfLossMs <= setBackAtMs || network.isGivingBack)
}

/**
 * A new workout takes the place of one that has no sets left, and of its note, which the device can't give back any more. The
 * server may keep that workout all the same, for sets that were deleted after its copy was made.
 */
export function forgetNoteOfCleared({ server, notebooks }: World, device: Device, root: Root, dayId: string): void {
  const { heardOfLossMs, isGivingBack } = device.network
  const hasGivenBack = server.setBackAtMs() < heardOfLossMs && !isGivingBack
  if (hasGivenBack || root.replica.stores.trainingLog.getDayById(dayId)) return
  for (const entry of notebooks[accountOf(root)].entriesOf(`note of ${dayId}`)) {
    for (const { name } of device.tabs) loseHolder(entry, name)
  }
}

/**
 * After a sign-out, a device can't give back what it held. One that has heard of the loss does so first, unless its storage
 * fails from then on.
 */
export function forgetWhatIsDeleted({ server, notebooks }: World, devices: readonly Device[]): void {
  const lostAtMs = server.setBackAtMs()
  for (const { name, disk, network } of devices) {
    const isStorageFailing = network.heardOfLossMs < disk.lastFailureMs
    const heardOfLossMs = isStorageFailing ? 0 : network.heardOfLossMs
    const hasGivenBack = lostAtMs < heardOfLossMs && heardOfLossMs < disk.lastClearedMs
    if (disk.lastClearedMs < lostAtMs || hasGivenBack) continue
    for (const entry of accountIds.flatMap((id) => notebooks[id].allEntries())) loseHolder(entry, name)
  }
}

/**
 * The app asks the server before it signs out. It can't without a network or a sign-in, nor promise it while a try from a
 * time of trouble is still under way.
 */
export function askBeforeSignOut(world: World, { browser, disk, network, tabs }: Device): void {
  forgetWhatIsDeleted(world, tabs)
  const nowMs = world.clock.now()
  const troubledUntilMs = Math.max(network.trouble.untilMs, disk.trouble.untilMs, disk.lastFailureMs)
  const isCalm = nowMs > Math.max(troubledUntilMs, world.server.downUntilMs()) + synchronisingMs
  if (!isCalm || !network.isOnline || browser.provider.userId === null) return
  network.heardOfLossMs = Math.max(network.heardOfLossMs, nowMs - answeringMs)
}

const copyServerData: Fault = ({ server, tell }) => {
  tell('the data of the server are copied')
  server.copyData()
}

const setServerBack: Fault = (world) => {
  const copiedAtMs = world.server.setBack()
  if (copiedAtMs === null) return
  world.tell('the server is set back to the copy of its data')
  for (const id of accountIds) noteLoss(world, id, copiedAtMs)
}

export const olderCopies = { copyServerData, setServerBack }
