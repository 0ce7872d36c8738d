import type { Clock } from './clock'
import type { Server } from './server'

/** What the parts of a device share with the rest of the world. */
export interface Surroundings {
  clock: Clock
  server: Server
  /** Notes a line of what goes on behind the screen. It is only made when somebody reads along. */
  trace(line: () => string): void
}
