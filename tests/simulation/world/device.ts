import type { StartApp } from '../app/app-bundle'
import type { RunningApp } from '../app/app-entry'
import { createDice } from '../dice'
import type { Browser } from './browser'
import type { Process } from './clock'
import { createPage, type Page, StorageEvent } from './page'
import type { Surroundings } from './surroundings'
import { longestLateMs } from './web-storage'

/** One run of the app, from its start to its death. */
export interface Run {
  app: RunningApp
  page: Page
  process: Process
  /** The app dies after this many more of its tasks. */
  fuse: number
}

/** A phone with the app, or another tab in the browser of one. */
export class Device {
  run: Run | null = null
  /** Called after every task of the app. */
  watch = (_: RunningApp) => {}

  constructor(
    readonly name: string,
    readonly browser: Browser,
    /** All tabs of the browser, this one included. The first has the focus. */
    readonly tabs: Device[],
    private readonly around: Surroundings,
    private readonly startApp: StartApp,
  ) {
    tabs.push(this)
  }

  get disk() {
    return this.browser.disk
  }

  get network() {
    return this.browser.network
  }

  /** The app, while it shows an account's training. */
  get openApp(): RunningApp | null {
    const replica = this.run?.app.root()?.replica
    return this.run && replica?.appReady.value && replica.isAccountReady.value ? this.run.app : null
  }

  start(): Run {
    const { browser } = this
    const process: Process = { isAlive: true, afterTask: () => this.afterTask() }
    const settings = {
      clockAheadMs: browser.clockAheadMs,
      timeZone: () => browser.timeZone,
      hasFocus: () => this.tabs[0] === this,
    }
    const tellOtherTabs = (key: string) => this.tellOtherTabs(key)
    const page = createPage(
      this.around,
      { ...browser, ...settings, tellOtherTabs },
      process,
      createDice(browser.dice.seed()),
    )
    this.around.trace(() => 'the app starts')
    this.moveToFront()
    this.run = { app: this.startApp(page, browser.provider), page, process, fuse: Infinity }
    return this.run
  }

  /** Ends the browser, with all its tabs. Local storage goes back to what it was so long ago. */
  kill(lateMs = 0): void {
    for (const tab of this.tabs) tab.end()
    // The next start hears of it again, once an answer of the server gets through.
    if (this.network.isGivingBack) this.network.heardOfLossMs = 0
    this.disk.restart(lateMs)
  }

  close(): void {
    this.end()
    this.disk.turns.endThoseOfTheDead()
  }

  signIn(): void {
    const { provider, lifter } = this.browser
    provider.userId = lifter
    this.browser.isSignedOut = false
    this.run?.app.signIn(provider.idTokenOf(lifter))
  }

  /** The identity provider no longer knows anybody here. The app finds out at its next start or refusal. */
  loseSignIn(): void {
    this.browser.provider.userId = null
  }

  restoreSignIn(): void {
    this.browser.provider.userId = this.browser.owner
  }

  setOnline(isOnline: boolean): void {
    if (this.network.isOnline === isOnline) return
    this.network.isOnline = isOnline
    for (const { run } of this.tabs) run?.page.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
  }

  setVisible(isVisible: boolean): void {
    const document = this.run?.page.document
    if (!document || document.hidden !== isVisible) return
    Object.assign(document, { hidden: !isVisible, visibilityState: isVisible ? 'visible' : 'hidden' })
    document.dispatchEvent(new Event('visibilitychange'))
  }

  /** The lifter turns to this tab. The others stay in view, as windows side by side do. */
  focus(): void {
    if (this.tabs[0] === this) return
    this.moveToFront()
    this.run?.page.dispatchEvent(new Event('focus'))
  }

  private moveToFront(): void {
    this.tabs.splice(this.tabs.indexOf(this), 1)
    this.tabs.unshift(this)
  }

  private end(): void {
    if (!this.run) return
    this.around.trace(() => 'the app dies')
    this.run.process.isAlive = false
    this.run = null
  }

  private tellOtherTabs(key: string): void {
    for (const { run } of this.tabs) {
      if (!run || run === this.run) continue
      this.around.clock.after(1, () => run.page.dispatchEvent(new StorageEvent(key)), run.process)
    }
  }

  private afterTask(): void {
    const { run, openApp } = this
    if (openApp) this.watch(openApp)
    if (run && --run.fuse <= 0) this.kill(this.browser.dice.between(0, longestLateMs))
  }
}
