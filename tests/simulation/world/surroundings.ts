import type { BackendRequest } from '../../../server/backend'
import type { Clock } from './clock'
import type { Server } from './server'

/** A request that arrived after `newer` ones of the same device. */
export interface Overtaking {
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
