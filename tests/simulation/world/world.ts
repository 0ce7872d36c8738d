import type { StartApp } from '../app/app-bundle'
import { createNotebook, type Entry } from '../model/notebook'
import { createBrowser } from './browser'
import { createClock } from './clock'
import { Device } from './device'
import { type AccountId, startServer } from './server'
import type { Surroundings } from './surroundings'

export type World = ReturnType<typeof createWorld>

export type Trace = (line: string) => void

const startMs = Date.parse('2026-03-02T15:00:00Z')

/** A broken promise of the app, as against a fault of the simulation. */
export class Violation extends Error {}

export function requireNone(context: string, objections: readonly string[]): void {
  if (objections.length > 0) throw new Violation(`${context}: ${objections.slice(0, 5).join('; ')}`)
}

export function createWorld(startApp: StartApp, trace?: Trace) {
  const clock = createClock(startMs)
  const server = startServer(clock)
  const story: string[] = []
  const stamped = (line: string) => `${((clock.now() - startMs) / 1000).toFixed(3).padStart(10)} s  ${line}`

  const devices: Device[] = []

  const surroundingsOf = (name: string): Surroundings => ({
    clock,
    server,
    trace: (line) => trace?.(stamped(`    ${name}: ${line()}`)),
  })

  function addDevice(name: string, lifter: AccountId): Device {
    const around = surroundingsOf(name)
    const device = new Device(name, createBrowser(around, lifter), [], around, startApp)
    devices.push(device)
    return device
  }

  const addTab = (name: string, { browser, tabs }: Device) =>
    new Device(name, browser, tabs, surroundingsOf(name), startApp)

  function tell(line: string): void {
    story.push(stamped(line))
    trace?.(stamped(line))
  }

  return {
    clock,
    server,
    devices,
    addDevice,
    /** Another tab of the browser that this one is in. */
    addTab,
    /** What a bystander would have seen so far. */
    story,
    tell,
    notebooks: { ada: createNotebook(clock), bo: createNotebook(clock) },
    /** By device, the changes that may not have left it yet. */
    unsent: new Map<Device, Entry[]>(),
  }
}
