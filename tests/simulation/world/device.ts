import type { StartApp } from '../app/app-bundle'
import type { RunningApp } from '../app/app-entry'
import type { ProviderSession } from '../app/identity-provider'
import { createDice } from '../dice'
import type { Process } from './clock'
import { createDisk } from './disk'
import { createNetwork } from './network'
import { createPage, type Page } from './page'
import type { AccountId } from './server'
import type { Surroundings } from './surroundings'

/** One run of the app, from its start to its death. */
export interface Run {
  app: RunningApp
  page: Page
  process: Process
  /** The app dies after this many more of its tasks. */
  fuse: number
}

export class Device {
  readonly disk
  readonly network
  run: Run | null = null
  /** Thrown anew at every step, so that leaving out one step changes little of the others. */
  dice = createDice(0)
  /** Who signs in when the app asks. */
  lifter: AccountId
  /** How wrong its clock is, for the whole of a life. */
  clockAheadMs = 0
  /** Whose data the storage holds. */
  owner: AccountId | null = null
  /** Called after every task of the app. */
  watch = (_: RunningApp) => {}
  private readonly provider: ProviderSession<AccountId>

  constructor(
    readonly name: string,
    lifter: AccountId,
    private readonly around: Surroundings,
    private readonly startApp: StartApp,
  ) {
    this.lifter = lifter
    this.disk = createDisk(around, () => this.dice)
    this.network = createNetwork(around, () => this.dice)
    this.provider = { userId: null, idTokenOf: around.server.idTokenOf }
  }

  /** The app, while it shows an account's training. */
  get openApp(): RunningApp | null {
    const replica = this.run?.app.root()?.replica
    return this.run && replica?.appReady.value && replica.isAccountReady.value ? this.run.app : null
  }

  start(): Run {
    const process: Process = { isAlive: true, afterTask: () => this.afterTask() }
    const page = createPage(this.around, this, process, createDice(this.dice.seed()))
    this.around.trace(() => 'the app starts')
    this.run = { app: this.startApp(page, this.provider), page, process, fuse: Infinity }
    return this.run
  }

  kill(): void {
    if (!this.run) return
    this.around.trace(() => 'the app dies')
    this.run.process.isAlive = false
    this.run = null
  }

  signIn(): void {
    this.provider.userId = this.lifter
    this.run?.app.signIn(this.provider.idTokenOf(this.lifter))
  }

  /** The identity provider no longer knows anybody here. The app finds out at its next start or refusal. */
  loseSignIn(): void {
    this.provider.userId = null
  }

  restoreSignIn(): void {
    this.provider.userId = this.owner
  }

  setOnline(isOnline: boolean): void {
    if (this.network.isOnline === isOnline) return
    this.network.isOnline = isOnline
    this.run?.page.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
  }

  setVisible(isVisible: boolean): void {
    const document = this.run?.page.document
    if (!document || document.hidden !== isVisible) return
    Object.assign(document, { hidden: !isVisible, visibilityState: isVisible ? 'visible' : 'hidden' })
    document.dispatchEvent(new Event('visibilitychange'))
  }

  private afterTask(): void {
    const { run, openApp } = this
    if (openApp) this.watch(openApp)
    if (run && --run.fuse <= 0) this.kill()
  }
}
