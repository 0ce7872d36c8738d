import type { BackendRequest } from '../../../server/backend'
import type { Clock } from './clock'
import type { Server } from './server'

/** A change that first reached the backend after `newer` requests of the same device. */
export interface Overtaking {
  atMs: number
  late: BackendRequest
  newer: BackendRequest[]
}

/** What the parts of a device share with the rest of the world. */
export interface Surroundings {
  clock: Clock
  server: Server
  overtakings: Overtaking[]
  /** Notes a line of what goes on behind the screen. It is only made when somebody reads along. */
  trace(line: () => string): void
}
