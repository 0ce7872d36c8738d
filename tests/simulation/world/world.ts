import type { StartApp } from '../app/app-bundle'
import { createNotebook, type Entry } from '../model/notebook'
import { createClock } from './clock'
import { Device } from './device'
import { type AccountId, startServer } from './server'
import type { Overtaking } from './surroundings'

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
  const overtakings: Overtaking[] = []
  const stamped = (line: string) => `${((clock.now() - startMs) / 1000).toFixed(3).padStart(10)} s  ${line}`

  function addDevice(name: string, lifter: AccountId): Device {
    const traceDevice = (line: () => string) => trace?.(stamped(`    ${name}: ${line()}`))
    return new Device(name, lifter, { clock, server, overtakings, trace: traceDevice }, startApp)
  }

  function tell(line: string): void {
    story.push(stamped(line))
    trace?.(stamped(line))
  }

  return {
    clock,
    server,
    addDevice,
    /** What a bystander would have seen so far. */
    story,
    tell,
    notebooks: { ada: createNotebook({ clock, overtakings }), bo: createNotebook({ clock, overtakings }) },
    /** By device, the changes that may not have left it yet. */
    unsent: new Map<Device, Entry[]>(),
  }
}
