import type { Root } from '../app/app-entry'
import type { Dice } from '../dice'
import { accountOf, diaryOnDevice } from '../model/diary'
import type { Change } from '../model/notebook'
import { followChanges, requireOwnChangesShown } from '../model/watch'
import { askBeforeSignOut } from '../older-copies'
import type { Device } from '../world/device'
import { Violation, type World } from '../world/world'
import type { ChooseDeed } from './deed'

const patienceMs = 120_000
const longestTapHoldMs = 2000
/** What the app shows at once must be on a sound disk after this long. */
const storingMs = 1000
/** What one tab does, the others have followed after this long. */
const hearingMs = 1000

/** What the app asks of the lifter before it shows their training. */
function requestOf(device: Device): 'sign in' | 'try again' | null {
  const root = device.run?.app.root()
  if (root?.replica.appReady.value) return root.replica.credential.value ? null : 'sign in'
  return root?.startup.failed.value ? 'try again' : null
}

function restart({ tell }: World, device: Device): void {
  tell(`${device.name}: the lifter ends the app, to start it again`)
  device.kill()
}

/** Starts the app, signs in and tries again, as far as each is needed. Null when the training still doesn't show. */
export async function pickUp(world: World, device: Device): Promise<Root | null> {
  const { clock } = world
  const run = device.run ?? device.start()
  device.setVisible(true)
  device.focus()
  for (let attempt = 0; attempt < 3 && run.process.isAlive && !device.openApp; attempt++) {
    const request = requestOf(device)
    if (request === 'sign in' && !device.network.isOnline) return null
    if (request === 'sign in') device.signIn()
    if (request === 'try again') void run.app.root()?.startup.run()
    await clock.pass(patienceMs, () => !run.process.isAlive || device.openApp !== null || requestOf(device) !== null)
    // Turned away, as when another account's changes are still unsent: then the device goes back to its owner.
    if (request === 'sign in' && !device.openApp) device.browser.lifter = device.browser.owner ?? device.browser.lifter
  }
  // The start offers another try, and the storage still doesn't answer.
  if (!device.openApp && device.disk.isHanging) restart(world, device)
  // Every page but home waits for the older days.
  await clock.pass(patienceMs, () => !device.openApp?.root()?.replica.stores.trainingLog.isReadingHistory)
  // A tap waits for what another tab has stored.
  await clock.pass(longestTapHoldMs, () => device.openApp?.root()?.replica.cache.keeper.isKeeper() !== false)
  return device.openApp?.root() ?? null
}

/** Waits for what a tap has started. Null when the app dies first. */
async function outcomeOf({ clock }: World, device: Device, tap: () => unknown) {
  const { run } = device
  let outcome = null as { result: unknown } | { error: unknown } | null
  new Promise((resolve) => resolve(tap())).then(
    (result) => (outcome = { result }),
    (error: unknown) => (outcome = { error }),
  )
  if (await clock.pass(10 * patienceMs, () => outcome !== null || device.run !== run)) return outcome
  throw new Violation(`${device.name} never answers`)
}

/** Does a deed on the device, and notes in the account's notebook what the lifter was shown. */
export async function doDeed(world: World, device: Device, choose: ChooseDeed, dice: Dice, serial: number) {
  const root = await pickUp(world, device)
  if (!root) return
  const { clock } = world
  const { stores } = root.replica
  // Until its first synchronisation a device has no exercises and no location to train with.
  if (!stores.catalogStore.isLoaded || !stores.trainingLog.hasFetchedDays) return
  const deed = choose({ root, stores, log: stores.trainingLog, dice, serial, now: new Date(clock.now()) })
  if (!deed) return

  const notebook = world.notebooks[accountOf(root)]
  const shown = diaryOnDevice(root)
  const beganMs = clock.now()
  requireOwnChangesShown(world, device, root, shown)
  notebook.claim(shown)
  const note = (change: Change) => notebook.note(change, device.name, beganMs, shown)
  const entries = deed.changes.map(note)
  const isSameAccount = root.replica.captureAccount()
  const process = device.run?.process
  world.tell(`${device.name}: ${accountOf(root)} ${deed.told}`)

  const answer = outcomeOf(world, device, deed.perform)
  entries.push(...(deed.created?.() ?? []).map(note))
  followChanges(world, device, root, entries)
  const outcome = await answer
  if (!outcome || !isSameAccount()) return
  const confirm = () => {
    for (const entry of entries) {
      const { isPossibleOnly } = entry
      entry.isSure = !(typeof isPossibleOnly === 'function' ? isPossibleOnly() : isPossibleOnly)
    }
  }
  if ('error' in outcome || (deed.promise === 'stored' && !outcome.result)) {
    world.tell(`${device.name}: that is refused${'error' in outcome ? ` (${outcome.error})` : ''}`)
    // What hangs in its commit may yet be stored.
    const isStruck = !device.disk.isHanging || device.disk.hang.step !== 'commit'
    if (isStruck) for (const entry of entries) notebook.strike(entry)
    if (device.disk.isHanging && dice.chance(0.5)) restart(world, device)
  } else if (deed.promise === 'stored') confirm()
  else clock.after(storingMs, () => device.disk.lastFailureMs < beganMs && isSameAccount() && confirm(), process)
}

/**
 * Once the other tabs have heard of it, nobody's diary may show here before somebody signs in. But when the storage has
 * refused the mark of it each time, only local storage tells of it, and a crash may take that back.
 */
async function noteSignOut({ clock }: World, { browser, disk }: Device, root: Root): Promise<void> {
  if (accountOf(root)) return
  const isMarkRefused = !disk.records.has('owner-mark') && disk.lastFailureMs > clock.now() - hearingMs
  await clock.pass(hearingMs)
  browser.isSignedOut = !isMarkRefused
}

/** The storage can't clear the data, or tell whose it is. The lifter hears that the sign-out has failed, and stays signed in. */
function isRefusal({ tell }: World, { name }: Device, outcome: Awaited<ReturnType<typeof outcomeOf>>): boolean {
  if (!outcome || !('error' in outcome)) return false
  tell(`${name}: that is refused (${outcome.error})`)
  return true
}

/** Signs out. Asked about unsent changes, the lifter either stays or gives them up. */
export async function signOut(world: World, device: Device, givesUpChanges: boolean): Promise<void> {
  const root = await pickUp(world, device)
  if (!root) return
  world.tell(`${device.name}: ${accountOf(root)} signs out`)
  const { run } = device
  askBeforeSignOut(world, device)
  const outcome = await outcomeOf(world, device, root.signOut.logout)
  // The app may die with the very task that asks the question.
  if (device.run !== run) return
  if (isRefusal(world, device, outcome)) return
  if (root.signOut.unsentCount.value === 0) return noteSignOut(world, device, root)
  world.tell(`${device.name}: asked about unsent changes, ${givesUpChanges ? 'gives them up' : 'stays'}`)
  if (!givesUpChanges) return root.signOut.cancelLogout()
  const givenUp = device.tabs.flatMap((tab) => world.unsent.get(tab) ?? [])
  const finalOutcome = await outcomeOf(world, device, root.signOut.logoutAnyway)
  for (const entry of givenUp) Object.assign(entry, { isSure: false, deliveredAtMs: undefined })
  // What a server that was set back has lost is given up with them.
  device.network.heardOfLossMs = 0
  if (device.run !== run || isRefusal(world, device, finalOutcome)) return
  await noteSignOut(world, device, root)
}
