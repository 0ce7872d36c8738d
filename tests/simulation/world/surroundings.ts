import type { BackendRequest } from '../../../server/backend'
import type { Clock } from './clock'
import type { Server } from './server'

/** What the parts of a device share with the rest of the world. */
export interface Surroundings {
  clock: Clock
  server: Server
  /** The requests that arrived after a later one of the same device. */
  overtaken: BackendRequest[]
  /** Notes a line of what goes on behind the screen. It is only made when somebody reads along. */
  trace(line: () => string): void
}
